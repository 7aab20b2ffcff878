/*
 * A small button shown as not yet open: gray picture, dim title.
 */
import { functionButton } from './_function';

export default functionButton({ title: '阵营目标', picture: '目标', closed: true });
