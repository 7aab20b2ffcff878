/*
 * A small button, grayed and with a dim title, because it is `closed`.
 */
import { functionButton } from './_function';

export default functionButton({ title: '阵营任务', picture: '任务', closed: true });
