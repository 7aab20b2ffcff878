import { ageAdvice } from './_agreements';

/** The age-rating notice for players of the channel sarnika. */
export default ageAdvice();
