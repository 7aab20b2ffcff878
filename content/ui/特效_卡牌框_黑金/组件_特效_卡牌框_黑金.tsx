import { Light } from '../公用0组件/_light';

export default <Light w={168} h={236} color="gold" />;
