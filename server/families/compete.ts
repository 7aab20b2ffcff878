/*
 * Answers the requests of an arena where players fight for numbered places, 1 being the best. What
 * a player was shown is kept in role.ladder.rivals as place and holder, and a battle or a sweep is
 * possible only against a place noted there. Before a fight both places are compared with the
 * present ladder, and a client with an old view is told so instead of fighting. Tries, purchases,
 * swept people and the best place reached are kept in role.ladder too, while the handling of the
 * ladder itself comes from modes/ladder.
 */
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import { climbRewards, endOfLadder, openPlaces, priceOfChallenge } from '#app/game/model/duplicateArena/ladderRules';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { resultOf } from '../battle/resultOf';
import { count } from '../player/counts';
import { grant, spend } from '../player/goods';
import {
    challengesLeft,
    defenders,
    fightFor,
    findRivals,
    holderOf,
    isOpen,
    placeOf,
    rivalRows,
    rowOn,
} from '../modes/ladder';
import { chosen } from '../modes/lineUps';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';
import type { Family } from '.';

/** Places at the top that everybody can look at. */
const TOP = 30;

export const compete: Family = {
    CompeteIndex(turn) {
        needLadder(turn);
        const tlCmdCompeteRefreshInfo = rivalRows(turn);
        return {
            challengeTimes: challengesLeft(turn),
            ranking: placeOf(turn),
            purchaseTimes: turn.role.ladder.bought,
            tlSweepRole: turn.role.ladder.swept,
            tlCmdCompeteRoleInfo: topRows(turn),
            tlCmdCompeteRefreshInfo,
        };
    },

    CompeteRefresh(turn) {
        needLadder(turn);
        // New rivals have to be found before the rows are made, or the player would see the old
        // ones again.
        findRivals(turn);
        const tlCmdCompeteRefreshInfo = rivalRows(turn);
        return { tlCmdCompeteRoleInfo: topRows(turn), tlCmdCompeteRefreshInfo };
    },

    CompeteChallenge(turn, { rankIng, myRanking }) {
        needLadder(turn);
        if (hasChanged(turn, rankIng, myRanking)) return { isNpc: 0, tlCmdCompeteHeroInfo: [], isChange: 1 };
        const holder = holderOf(turn, rankIng);
        // A negative holder is a neutral line-up with no role behind it, so there are no heroes to
        // list.
        if (holder < 0) return { isNpc: 1, tlCmdCompeteHeroInfo: [], isChange: 0 };
        const tlCmdCompeteHeroInfo = defenders(turn, holder).map(({ resId, level, infactPower, grade }) => {
            const { quality } = turn.ref.RefMgrhero.getRef('resId', resId)!;
            return { resId, level, infactPower, grade, quality };
        });
        return { isNpc: 0, tlCmdCompeteHeroInfo, isChange: 0 };
    },

    CompeteBattle(turn, { tlHeroResId, rankIng, myRanking }) {
        needLadder(turn);
        // Stands before useChallenge, so that a ladder which has moved meanwhile costs the player
        // no try.
        if (hasChanged(turn, rankIng, myRanking)) return { tlCmdBattleWrap: [], tlCmdGoods: [], isChange: 1 };
        useChallenge(turn);
        const { role, ref } = turn;
        chosen(turn, tlHeroResId, openPlaces(role.CmdRole.militaryRank, ref));
        role.ladder.lineUp = tlHeroResId;

        const { fight, up } = fightFor(turn, rankIng, tlHeroResId);
        // The best place is 0 until the first climb, and then the end of the ladder stands in for
        // it. Climbing is paid only beyond the best so far: with a best of 990, winning place 995
        // brings the prize alone, while winning 980 also pays for the way from 990 to 980.
        const best = role.ladder.best || endOfLadder(ref);
        const isMax = up > 0 && rankIng < best;
        if (isMax) role.ladder.best = rankIng;
        count(turn, enumCondition.competes);
        const goods = [
            ...prize(turn, fight.winner === BattleFightType.atk),
            ...(isMax ? climbRewards(best, rankIng, ref) : []),
        ];
        // Granted before the answer is put together, because the battle report shows the same
        // goods.
        const tlCmdGoods = grant(turn, goods);
        return {
            tlCmdBattleWrap: fight.report({ goods: tlCmdGoods }),
            tlCmdGoods,
            competeBattleInfo: { ...resultOf(fight), upRanking: up, isMax: Number(isMax) },
            isChange: 0,
        };
    },

    /** Whoever stands below is beaten without a fight, once a day. */
    CompeteSweep(turn, { Ranking }) {
        needLadder(turn);
        const { ladder } = turn.role;
        if (!Object.hasOwn(ladder.rivals, Ranking)) refuse('ladderMoved');
        // A higher number is a lower place. The player's own place is refused as well.
        if (Ranking <= placeOf(turn)) refuse('sweepOnlyBelow');
        const rival = holderOf(turn, Ranking);
        // Checked by holder and not by place, so somebody who has moved can't be swept a second
        // time under another number.
        if (ladder.swept.includes(rival)) refuse('hasSwept');
        // Sweeps draw on the same daily tries as battles.
        useChallenge(turn);
        ladder.swept.push(rival);
        count(turn, enumCondition.competes);
        return { tlCmdGoods: grant(turn, prize(turn, true)), tlSweepRole: ladder.swept };
    },

    CompeteReport: ({ role }) => ({ tlCmdCompeteReport: role.ladder.reports }),

    CompeteBuy(turn) {
        needLadder(turn);
        const { role, ref } = turn;
        if (role.ladder.bought >= ref.RefMgrcompeteConfig.getRef('key', 'purchaseTimes').value) {
            refuse('noPurchasesToday');
        }
        spend(turn, [{ resId: roleProperty.diamond, number: priceOfChallenge(role.ladder.bought, ref) }]);
        // The price above was taken with the old count, so the first purchase is priced at 0
        // bought; only then does the count go up.
        return { purchaseTimes: ++role.ladder.bought };
    },
};

function needLadder(turn: Turn): void {
    if (!isOpen(turn)) refuse('ladderClosed');
}

/**
 * Places count from 1, indexes from 0: the rows are those of places 1 to 30.
 */
const topRows = (turn: Turn) => Array.from({ length: TOP }, (_, i) => rowOn(turn, i + 1));

/** Whether others stand where the player has seen his rival and himself. */
function hasChanged(turn: Turn, place: number, ownPlace: number): boolean {
    const { rivals } = turn.role.ladder;
    // The player's own row can be among those shown, so a fight against himself has to be ruled
    // out here.
    if (place === ownPlace || !Object.hasOwn(rivals, place)) return true;
    return rivals[place] !== holderOf(turn, place) || ownPlace !== placeOf(turn);
}

function useChallenge(turn: Turn): void {
    if (!challengesLeft(turn)) refuse('noTriesToday');
    turn.role.ladder.fought++;
}

/**
 * A lost fight is paid as well, from a row of its own.
 */
const prize = ({ ref }: Turn, isWin: boolean) =>
    ref.RefMgrcompeteConfig.getRef('key', isWin ? 'winReward' : 'failReward').value;
