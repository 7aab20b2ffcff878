/*
 * Page of skill fragments, with the grid's default item; when empty it points to the shop.
 */
import { Page } from './_grid';

export default <Page empty="还没有技能碎片" way="去商店" />;
