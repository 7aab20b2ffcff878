import { Collect } from './_collect';

export default <Collect title="城建" icon="城建" />;
