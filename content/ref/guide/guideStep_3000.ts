import { act, finish, steps, taskOf } from './_steps';

export default steps(3000, [[act('clickGun', { taskId: taskOf(3000) }), finish]]);
