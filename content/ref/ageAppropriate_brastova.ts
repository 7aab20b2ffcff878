import { ageAdvice } from './_agreements';

/** The age-rating notice for players of the channel brastova. */
export default ageAdvice();
