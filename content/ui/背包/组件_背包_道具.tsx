/*
 * Page of ordinary items, with the grid's default item and the shop as the way out when empty.
 */
import { Page } from './_grid';

export default <Page empty="背包空空如也" way="去商店" />;
