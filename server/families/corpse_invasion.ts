/*
 * Answers the requests around a run against waves of corpses that goes on without the player. A
 * role has one run at a time in role.invasion.run: choosing heroes begins it, time or watching
 * ends it, and the reward marks it as paid. Only then may the next run begin if there was
 * something to take. How kills and ends are worked out is left to modes/invasion.
 */
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { isRunOver, MOST_HEROES, periodOf } from '#app/game/model/duplicate/invasionRules';
import { grant, spend } from '../player/goods';
import {
    beginRun,
    endOf,
    endRun,
    invasionRanking,
    isInvasionOpen,
    isUnpaid,
    killsNow,
    triesLeft,
    watchRun,
} from '../modes/invasion';
import { chosen } from '../modes/lineUps';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';
import type { Family } from '.';

export const corpseInvasion: Family = {
    CorpseInvasionHome(turn) {
        const { role, roleId, calendar, now, ref } = turn;
        const { maxKill, totalKill, bought } = role.invasion;
        // Somebody missing from the ranking gives an index of -1, which the + 1 below turns into
        // 0, meaning no place; the first gets 1.
        return {
            times: triesLeft(turn),
            purchaseTimes: bought,
            maxKill,
            totalKill,
            ranking: invasionRanking(turn).findIndex(({ role: { CmdRole } }) => CmdRole.id === roleId) + 1,
            periods: periodOf(now, calendar, ref),
        };
    },

    CorpseInvasionPurchase(turn) {
        needInvasion(turn);
        const { role, ref } = turn;
        const valueOf = (key: 'purchaseTimes' | 'consumeDiamonds') =>
            ref.RefMgrcorpseInvasionConfig.getRef('key', key).value;
        if (role.invasion.bought >= valueOf('purchaseTimes')) refuse('noPurchasesToday');
        spend(turn, [{ resId: roleProperty.diamond, number: valueOf('consumeDiamonds') }]);
        // Raised before the tries are counted again, so that the answer already holds the new one.
        role.invasion.bought++;
        return { times: triesLeft(turn) };
    },

    /** How the run goes; asked once a second while the screen is open. */
    CorpseInvasionChallenge(turn) {
        const { run } = turn.role.invasion;
        // Without a run both numbers are 0, which the client gets instead of a refusal.
        return run ? { endTime: endOf(run), defectNumber: killsNow(turn, run) } : { endTime: 0, defectNumber: 0 };
    },

    CorpseInvasionChoice(turn, { heroResId }) {
        needInvasion(turn);
        const { run } = turn.role.invasion;
        // The new run takes the place of the old one, so that one must be over and its reward
        // taken, or the kills would be lost.
        if (run && turn.now < endOf(run)) refuse('isInvading');
        if (run && isUnpaid(run)) refuse('takeRewardFirst');
        if (!triesLeft(turn)) refuse('noTriesLeft');
        // The line-up is checked before the try is counted.
        const heroes = chosen(turn, heroResId, MOST_HEROES);
        turn.role.invasion.used++;
        beginRun(turn, heroes);
        return { tlCmdBattleWrap: watchRun(turn) };
    },

    /** Whoever has seen how it goes doesn't wait for the end. */
    CorpseInvasionWatch(turn) {
        // The battles are fetched while the run is still as it was; endRun comes after.
        const tlCmdBattleWrap = watchRun(turn);
        endRun(turn);
        return { tlCmdBattleWrap };
    },

    /** Pays for the waves of the run that is over, once. */
    CorpseInvasionReward(turn) {
        const { role, ref, now } = turn;
        const { run } = role.invasion;
        if (!run || !isUnpaid(run)) refuse('nothingToTake');
        if (!isRunOver(endOf(run), now)) refuse('isInvading');
        // The row is found by the number of kills and holds the whole reward: 12 waves are paid
        // from row 12 alone, not from rows 1 to 12.
        const { reward } = ref.RefMgrcorpseInvasion.getRef('id', run.kills)!;
        // The run stays stored after payment, and this mark is what makes a second request find
        // nothing to take.
        run.isPaid = true;
        return { tlCmdGoods: grant(turn, reward), defectNumber: 0 };
    },
};

function needInvasion(turn: Turn): void {
    if (!isInvasionOpen(turn)) refuse('invasionClosed');
}
