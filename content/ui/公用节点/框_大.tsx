import { GoodsRoom } from '../公用0组件/_goods';
import { BIG } from '../公用0组件/_slot';

export default <GoodsRoom w={BIG} isBig />;
