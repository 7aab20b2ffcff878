/*
 * Its only step sets id 2 itself; counting by place would make it 1.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(2800, [{ id: 2, script: [act('pveProfit', finger), finish] }]);
