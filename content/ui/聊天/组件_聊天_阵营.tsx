/*
 * Channel of the player's own force: the shared tab, another notice.
 */
import { ChatTab } from './_tab';

export default <ChatTab none="阵营里静悄悄的" />;
