/*
 * Answers the requests about the line battle: its fight, its team of heroes, its gun and its
 * income. The lasting state is in `role.line` and `role.gun`; the fight itself is run by the line
 * mode, which is restarted here whenever the team changes. Income is not stored as it grows but
 * worked out from the section and the time since it was last taken. Replies about team and gun are
 * built by `teamOf` and `gunOf` after the change, so they show the new state.
 */
import { LINE_PLACES, lineIncome, whyNotRaiseGun } from '#app/game/model/pve/lineRules';
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import type { CmdPveHeroInfo, CmdPveWeaponInfo } from '#protobuf/messages';
import type { Family } from '.';
import { count, countOf } from '../player/counts';
import { grant, spend } from '../player/goods';
import { fire, fireLater, leaveLine, lookAtLine, remindOfIncome, restartLine } from '../modes/line';
import { refuse } from '../Refusal';
import { timerKey } from '../timerKey';
import type { Turn } from '../Turn';

export const pveBattle: Family = {
    // ---- the battlefield

    /** Begins the fight, unless it is on. Whoever asks with no battlefield open, as the gun's screen may, says `PveOutBattle` after. */
    PveInfo(turn) {
        const cmdPveBattle = lookAtLine(turn);
        return { cmdPveBattle, tlCmdPveHeroInfo: teamOf(turn), cmdPveWeaponInfo: gunOf(turn) };
    },

    PveOutBattle: leaveLine,

    PveAttack: (turn) => ({ cmdPveBattleWeaponAttack: fire(turn) }),

    // ---- the team

    PveFromationUp(turn, { heroResId, order }) {
        const { team } = turn.role.line;
        const place = placeOf(order);
        turn.own('CmdHero', heroResId);
        const before = team.indexOf(heroResId);
        // A hero who already has a place swaps with whoever stands in the new one, so nobody is
        // listed twice: in [A, B, 0], moving B to order 1 gives [B, A, 0], and moving A to order 3
        // gives [0, B, A].
        if (before >= 0) team[before] = team[place]!;
        team[place] = heroResId;
        restartLine(turn);
        return { tlCmdPveHeroInfo: teamOf(turn) };
    },

    PveFromationDown(turn, { order }) {
        const { team } = turn.role.line;
        const place = placeOf(order);
        // Looks for a hero in another place than the one to be emptied. Emptying a place that is
        // empty already passes as long as somebody stands elsewhere.
        if (!team.some((id, i) => id && i !== place)) refuse('keepOneHero');
        team[place] = 0;
        restartLine(turn);
        return { tlCmdPveHeroInfo: teamOf(turn) };
    },

    // ---- the gun

    PveWeaponInfo: (turn) => ({ cmdPveWeaponInfo: gunOf(turn), tlCmdPveHeroInfo: teamOf(turn) }),

    PveWeaponLevelUp(turn) {
        const { role, ref, rights } = turn;
        const earned = countOf(role, enumCondition.goldEarned);
        const reason = whyNotRaiseGun(role.gun.level, earned, rights.maxPveWeaponLevel, ref);
        if (reason) refuse(reason);
        // The gold earned is a threshold and not a price: nothing is spent on the raise.
        role.gun.level++;
        return { cmdPveWeaponInfo: gunOf(turn) };
    },

    /** The gun fires by itself for a while; another item adds its time. */
    PveOpenAutoAttack(turn, { resId }) {
        const { role, ref, now } = turn;
        turn.need('autoGun');
        const { continueTime } = ref.RefMgrpveItem.getRef('id', resId) ?? refuse('notUsable');
        spend(turn, [{ resId, number: 1 }]);
        role.gun.itemResId = resId;
        // Adds to the time left, or starts from now if it has run out. With 600 seconds more, an
        // end of 100,000 becomes 700,000 at time 40,000, but 750,000 at time 150,000.
        role.gun.endTime = Math.max(role.gun.endTime, now) + continueTime * 1000;
        fireLater(turn);
        return { cmdPveWeaponInfo: gunOf(turn) };
    },

    PveBuyItem(turn, { itemResId, number }) {
        const { cost } = turn.ref.RefMgrpveItem.getRef('id', itemResId) ?? refuse('notFound');
        // Must come before spending, since a number below 1 would make the price zero or negative.
        if (number < 1) refuse('wrongNumber');
        spend(turn, [{ resId: roleProperty.diamond, number: cost * number }]);
        return { tlCmdGoods: grant(turn, [{ resId: itemResId, number }]) };
    },

    // ---- what it earns

    PveProduceInfo(turn) {
        const { sectionId, takenAt } = turn.role.line;
        const goods = lineIncome(sectionId, takenAt, turn.now, turn.ref);
        const tlCmdGoods = goods.map(({ resId, number }) => ({ id: resId, number: String(number) }));
        remindOfIncome(turn);
        return { lastTakeTime: takenAt, tlCmdGoods, sectionId };
    },

    PveProduceCollect(turn) {
        const { line } = turn.role;
        const goods = lineIncome(line.sectionId, line.takenAt, turn.now, turn.ref);
        if (!goods.length) refuse('noIncomeYet');
        // Moves only after the goods are worked out, as they depend on the old time. Whatever time
        // lay beyond the income's limit is lost here too.
        line.takenAt = turn.now;
        count(turn, enumCondition.lineIncome);
        // This timer belongs to the income just taken, so it goes before `remindOfIncome` looks at
        // the line again.
        delete turn.role.timers[timerKey('lineIncomeWaits')];
        remindOfIncome(turn);
        return { tlCmdGoods: grant(turn, goods) };
    },
};

/**
 * Turns the client's order, counted from 1, into an index of the team; 0 and orders above
 * `LINE_PLACES` are refused.
 */
const placeOf = (order: number): number => (order >= 1 && order <= LINE_PLACES ? order - 1 : refuse('notFound'));

const teamOf = ({ role }: Turn): CmdPveHeroInfo[] =>
    role.line.team.map((heroResId, i) => ({ order: i + 1, heroResId }));

/**
 * `goldCollect` is all the gold ever counted as earned, the figure that raising the gun is
 * measured by, not the gold in hand.
 */
const gunOf = ({ role }: Turn): CmdPveWeaponInfo => ({
    ...role.gun,
    goldCollect: String(countOf(role, enumCondition.goldEarned)),
});
