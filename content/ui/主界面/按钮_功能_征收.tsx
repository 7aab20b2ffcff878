import { Collect } from './_collect';

export default <Collect title="征收" icon="征收" />;
