import { FW } from '#framework/FW';
import { DI } from '../../../controller/DI';
import type { RefRows } from '../../../generated/refGen/RefBase';

type Open = (tabName: string) => unknown;

const tip = (text: string): Open => () => DI.showTip(FW.G_W(text));
/** The player finds it himself, once no screen is in the way. */
const onlyClose: Open = () => {};

/**
 * What each row of the table `goto` opens, after all screens have been closed. Each feature has its lines here; a row
 * without one is refused.
 */
export const gotoTargets: { readonly [Key in RefRows['goto']['key']]?: Open } = {
    shopPlanC: tip('活动未开启！'),
    chapter: tip('获得未开启'),
    industry: onlyClose,
    discountShop: onlyClose,
    limitFreeShop: onlyClose,
    singleCharge: onlyClose,
    totalCharge: onlyClose,
    rechargeContinuityGift2: onlyClose,
};
