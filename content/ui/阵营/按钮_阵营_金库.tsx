/*
 * The wide button to the treasury, 344 across, with a line beneath its title.
 */
import { functionButton } from './_function';

export default functionButton({ title: '阵营金库', picture: '金库', desc: '大城的钻石、红包和每年的分红' });
