/*
 * The small button to the officers, with the picture 功能_官员.
 */
import { functionButton } from './_function';

export default functionButton({ title: '阵营官员', picture: '官员' });
