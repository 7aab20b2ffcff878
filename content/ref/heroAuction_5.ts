import { auction } from './_auction';

/** Hero auction rows, edition 5. */
export default auction(5);
