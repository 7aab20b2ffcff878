import { Chance } from './_round';

// Finds the next city that a team could attack.
export default <Chance title="攻城" icon="攻城" />;
