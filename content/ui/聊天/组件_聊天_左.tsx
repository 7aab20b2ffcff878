/*
 * Message of somebody else: without isOwn, portrait and name stand left.
 */
import { Message } from './_tab';

export default <Message />;
