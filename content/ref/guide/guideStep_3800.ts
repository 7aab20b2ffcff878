/*
 * Takes both steps from visit, so talks 1 to 3 of section 3800 are needed.
 */
import { visit } from './_steps';

export default visit(3800);
