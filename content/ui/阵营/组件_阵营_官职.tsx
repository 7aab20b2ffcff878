/*
 * The plate of an ordinary post, as `Office` draws it, ready for use by address.
 */
import { Office } from './_office';

export default <Office />;
