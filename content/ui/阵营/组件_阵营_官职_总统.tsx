/*
 * The president's plate on its own, with the page 形状 for its two shapes.
 */
import { President } from './_office';

export default <President />;
