import type { RefBase } from '#app/generated/refGen/RefBase';
import type { MilitaryInfos } from '#app/game/model/militaryRank/rankRules';

/** Heroes who can explore together. */
export const SEATS = 2;

/** How often heroes can set out in a day. */
export const explorationsADay = (
    { heroExplore }: Pick<MilitaryInfos, 'heroExplore'>,
    { RefMgrexploreConfig }: RefBase,
): number => RefMgrexploreConfig.getRef('key', 'times').value + heroExplore;

/** Whether so many heroes set out for diamonds: the second one does, unless the player has paid for the season pass. */
export const costsDiamonds = (heroes: number, hasPass: boolean): boolean => heroes === SEATS && !hasPass;
