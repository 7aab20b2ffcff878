import { DI } from '#app/controller/DI';
import type { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import { inTurnOf, type Offer } from '#app/game/model/activity/offerRules';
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
    /** Whether it is on for the player who opens its window now; always where it is left out. */
    isOn?: () => boolean;
    /** Nobody finds it in the window; who asks for it by name gets it. */
    isUnlisted?: boolean;
}

/** While a run of an offer lasts. */
export const whileOn = (offer: Offer) => (): boolean => !!DI.ModelMgr.ModelActivity.runOf(offer);

/** On servers that have the feature, in their first season. */
export const inFirstSeason = (key: enumActivityOpen) => (): boolean => {
    const { ModelServer } = DI.ModelMgr;
    return ModelServer.serverSeasons <= 1 && ModelServer.getIsSeverActivityOpen(key);
};

/** The round of the gifts for days with a purchase. */
export function continuityRound(): number {
    const { run } = DI.ModelMgr.ModelActivity.runOf('continuityGift')!;
    return inTurnOf(run, 2);
}

export function isTabOn({ isOn, hideFuncKeys = [] }: ActivityTabData): boolean {
    const isHidden = hideFuncKeys.some((key) => DI.ModelMgr.ModelPublicData.isFuncHide(key));
    return !isHidden && (isOn?.() ?? true);
}
