import { Tactics } from './_tactics';

export default <Tactics w={60} open="已开放" locked="未开放" />;
