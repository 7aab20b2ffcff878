import { Tactics } from './_tactics';

export default <Tactics w={92} open="已开" locked="未开" />;
