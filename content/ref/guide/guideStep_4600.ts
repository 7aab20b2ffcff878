/*
 * The same visit as section 3800, with talks 1 to 3 of section 4600.
 */
import { visit } from './_steps';

export default visit(4600);
