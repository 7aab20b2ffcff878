import { Collect } from './_collect';

export default <Collect title="防线收益" icon="副本" />;
