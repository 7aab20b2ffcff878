import { SMALL } from '../公用0组件/_slot';

// The room of small goods.
export default <com w={SMALL} h={SMALL} />;
