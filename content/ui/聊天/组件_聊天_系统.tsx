/*
 * Tab for the game's own announcements, with its own empty notice.
 */
import { ChatTab } from './_tab';

export default <ChatTab none="今天还没有大事" />;
