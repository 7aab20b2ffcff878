import type { RefRows } from '#app/generated/refGen/RefBase';
import type { CmdTriggerGiftInfo } from '#protobuf/messages';
import { priceOf } from './payRules';

type Gift = Pick<RefRows['rechargeTriggerGift_1'], 'payChannelKey' | 'recharegeDiamond'>;

/** What can be taken already comes first, then what ends first; of those that end together the cheapest. */
export function sortTriggerGifts(
    gifts: readonly CmdTriggerGiftInfo[],
    rowOf: (id: number) => Gift,
): CmdTriggerGiftInfo[] {
    const isOpen = ({ id, activityDiamond = 0 }: CmdTriggerGiftInfo): number =>
        Number(activityDiamond < rowOf(id).recharegeDiamond);
    const costOf = ({ id }: CmdTriggerGiftInfo): number => {
        const { payChannelKey, recharegeDiamond } = rowOf(id);
        return recharegeDiamond || priceOf(payChannelKey);
    };
    return gifts.toSorted((a, b) => isOpen(a) - isOpen(b) || a.endTime - b.endTime || costOf(a) - costOf(b));
}
