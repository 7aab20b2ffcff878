import { GoodsRoom } from '../公用0组件/_goods';
import { SMALL } from '../公用0组件/_slot';

export default <GoodsRoom w={SMALL} />;
