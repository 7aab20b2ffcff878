import { Collect } from './_collect';

export default <Collect title="城建收益" icon="城建" />;
