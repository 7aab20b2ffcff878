import { auction } from './_auction';

/** Hero auction rows, edition 2. */
export default auction(2);
