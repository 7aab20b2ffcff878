/*
 * World channel: the shared tab with its own notice for silence.
 */
import { ChatTab } from './_tab';

export default <ChatTab none="还没有人说话" />;
