/*
 * Sells a one-time fund for diamonds and turns progress at the defence line into rewards: buyFund
 * sets role.hasFund, and without that flag no step of the track counts as earned.
 */
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { spend } from '../player/goods';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';
import { paid } from './ledger';
import type { Track } from './tracks';

/** Whoever has bought the fund has something for every fiftieth section of the defence line that he has reached. */
export const superFund: Track = {
    name: 'superFund',
    title: '超级基金',
    // `earned` is a boolean and the track has no `run`, so each row can be taken once. Sections
    // reached before the purchase count as well.
    steps: ({ role, ref }) =>
        ref.RefMgrsuperFundReward.getRefAll().map(({ id, pveSectionId, reward }) => ({
            id,
            earned: role.hasFund && role.line.sectionId >= pveSectionId,
            rewards: reward,
        })),
    badge: CmdRemindType.super_fund,
};

export function buyFund(turn: Turn): void {
    const { role, ref } = turn;
    const { RefMgrsuperFundConfig } = ref;
    if (role.hasFund) refuse('isBought');
    if (paid(role).rmb < RefMgrsuperFundConfig.getRef('key', 'buyNeedPayAmount').value) refuse('fundNeedsRecharge');
    const { value: number } = RefMgrsuperFundConfig.getRef('key', 'buyConsume');
    spend(turn, [{ resId: roleProperty.diamond, number }]);
    role.hasFund = true;
}
