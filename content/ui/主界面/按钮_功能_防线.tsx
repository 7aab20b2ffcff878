import { Collect } from './_collect';

export default <Collect title="挂机收益" icon="防线" />;
