import { Question } from './_question';

// Questions and notices of all features.
export default <Question />;
