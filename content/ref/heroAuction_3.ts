import { auction } from './_auction';

/** Hero auction rows, edition 3. */
export default auction(3);
