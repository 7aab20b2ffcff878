import { steps } from './_steps';

export default steps(10023, []);
