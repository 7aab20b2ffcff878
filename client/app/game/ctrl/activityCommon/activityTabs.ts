import { DI } from '#app/controller/DI';
import { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import type { RedDotType } from '#app/game/redDot/RedDotType';
import type { GameTabProxy } from '#app/game/uiBase/GameTabProxy';

/** The kinds of tabs in the windows of activities and welfare. */
export enum AcivityType {
    DAY_Gift,
    SUPER_FUND,
    MONTH_CARD,
    WEEK_CARD,
    PERMANENT_CARD,
    RECHARGE,
    TOTAL_RECHARGE,
    SUPER,
    CONTINITY_GIFT,
    DAY_SIGN,
    AIR_DROP,
    FREE_SHOP,
    TOTAL_COST,
    DISCOUNT,
    DIAMOND_SUPPLY,
    SELFSELECT_GIFT,
    TREASURE,
    FABULOUSLY,
    WorldEnd_GIFT,
}

/** One tab of such a window. Others open it by the name of its proxy. */
export interface ActivityTabData {
    name: string;
    type: AcivityType;
    cls: (new () => GameTabProxy<any>) & { readonly __cname: string };
    /** A picture of the package 活动. */
    tabIcon: string;
    rd?: RedDotType;
    /** The tab isn't there where the channel's backstage hides one of these. */
    hideFuncKeys?: readonly string[];
    /** Nobody finds it in the window; who asks for it by name gets it. */
    isUnlisted?: boolean;
}

type Rule = () => boolean | Promise<boolean>;

const isOpenHere = (key: enumActivityOpen): boolean => DI.ModelMgr.ModelServer.getIsSeverActivityOpen(key);
const isFirstSeason = (): boolean => DI.ModelMgr.ModelServer.serverSeasons <= 1;

/** When a tab is on. Those without a line always are. */
const rules: { readonly [Type in AcivityType]?: Rule } = {
    [AcivityType.DAY_Gift]: () => isFirstSeason() && isOpenHere(enumActivityOpen.dailyGift),
    [AcivityType.SUPER]: () => isFirstSeason() && isOpenHere(enumActivityOpen.activitySuper),
};

/** Whether a tab is on for the player who opens its window now. */
export async function isTabOn({ type, hideFuncKeys = [] }: ActivityTabData): Promise<boolean> {
    const isHidden = hideFuncKeys.some((key) => DI.ModelMgr.ModelPublicData.isFuncHide(key));
    return !isHidden && ((await rules[type]?.()) ?? true);
}
