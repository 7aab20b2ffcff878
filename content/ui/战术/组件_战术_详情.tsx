import { TacticDetails } from './_details';

// The tactic that somebody fights with.
export default <TacticDetails />;
