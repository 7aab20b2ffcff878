import { Collect } from './_collect';

export default <Collect title="防线" icon="副本" />;
