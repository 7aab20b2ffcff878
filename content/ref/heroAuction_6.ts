import { auction } from './_auction';

/** Hero auction rows, edition 6: servers that start with it sell less at first. */
export default auction(6, (day) => 100 + 50 * Math.floor(day / 2));
