import { GoodsPlace } from './_goods';

export default <GoodsPlace named="beside" />;
