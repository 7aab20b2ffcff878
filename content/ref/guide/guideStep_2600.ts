import { act, finish, steps, taskOf } from './_steps';

export default steps(2600, [[act('clickGun', { taskId: taskOf(2600) }), finish]]);
