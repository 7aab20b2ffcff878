/*
 * The small button to the governors of cities, in its lit state.
 */
import { functionButton } from './_function';

export default functionButton({ title: '执政官', picture: '执政官' });
