import { GoodsPlace } from './_goods';

export default <GoodsPlace isBig named="below" />;
