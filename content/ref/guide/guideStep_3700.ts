/*
 * A section without steps: its table exists, but has no rows.
 */
import { steps } from './_steps';

export default steps(3700, []);
