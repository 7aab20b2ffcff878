/*
 * `closed` grays the picture 功能_战场 and dims the title beneath it.
 */
import { functionButton } from './_function';

export default functionButton({ title: '阵营战场', picture: '战场', closed: true });
