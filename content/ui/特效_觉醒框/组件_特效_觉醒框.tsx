import { Light } from '../公用0组件/_light';

export default <Light w={120} h={120} color="cyan" />;
