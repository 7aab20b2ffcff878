import { buildingNamed } from '../_buildings';
import { heroes } from '../_heroes';
import item from '../item';
import tech from '../tech';

/* What the tutorial gives, or leads to. */

export const FIRST_HERO = heroes.石守桥.resId;
export const SECOND_HERO = heroes.雪莉.resId;
export const boxNamed = (name: '破旧宝箱' | '青铜宝箱' | '黄金宝箱'): number =>
    item.rows.find((row) => row.name === name)!.resId;
/** The box for nothing, in which the first two heroes lie. */
export const FREE_BOX = boxNamed('黄金宝箱');
/** Three plans, of which the player takes one. */
export const BLUEPRINTS = item.rows.find(({ name }) => name === '图纸筒')!.resId;
export const BANK = buildingNamed('银行').resId;
/** Own cities beside the main ones, by force: the way there is short. */
export const NEIGHBOURS = [130, 603, 39];
/** What the institute can look into first. */
export const FIRST_TECH = tech.rows[0]!.resId;
