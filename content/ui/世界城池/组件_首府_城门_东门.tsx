import { gate } from './_city';

export default gate();
