import { auction } from './_auction';

/** Hero auction rows, edition 4. */
export default auction(4);
