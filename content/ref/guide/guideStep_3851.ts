/*
 * Has the item with the three plans used, then finishes.
 */
import { BLUEPRINTS } from './_things';
import { act, finger, finish, steps } from './_steps';

export default steps(3851, [[act('useItem', { resId: BLUEPRINTS, ...finger }), finish]]);
