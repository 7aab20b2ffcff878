import { TacticDetails } from './_details';

// A tactic of a hero.
export default <TacticDetails />;
