import { auction } from './_auction';

/** Hero auction rows, edition 1. */
export default auction(1);
