import { Chance } from './_round';

// Leads to the city of which the player is the castellan.
export default <Chance title="城市" icon="城市" />;
