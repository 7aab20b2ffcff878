/*
 * Without a `desc`, this becomes the small button, 224 by 136.
 */
import { functionButton } from './_function';

export default functionButton({ title: '阵营成员', picture: '成员' });
