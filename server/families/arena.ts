/*
 * Answers the requests of the ring contest: looking, guessing the dark horse, buying tries and
 * fighting for a ring. A handler first gets the evening's rings, or refuses if there are none, and
 * then the player's own entry in them, which it changes in place. Guesses count only in the
 * preview, purchases and challenges only while the fighting lasts. Rings are numbered from 1 in
 * requests but stored from 0.
 */
import { ArenaState, arenaState, MAX_TIMES, priceOfTry } from '#app/game/model/arena/arenaRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { grant, spend } from '../player/goods';
import { chosen } from '../modes/lineUps';
import { refuse } from '../Refusal';
import { contenderOf, goForRing, ringInfo, ringsOf, type Rings } from '../modes/rings';
import type { Turn } from '../Turn';
import type { Family } from '.';

const MINUTE = 60_000;

export const arena: Family = {
    ArenaActivity(turn) {
        const evening = needRings(turn);
        const { tries, bought, guess } = contenderOf(turn, evening);
        return {
            tlCmdArenaSelfInfo: evening.rings.map((_, i) => ringInfo(turn, evening, i + 1)),
            guessArenaId: guess,
            challengeNumber: tries,
            buyNumber: bought,
            // Before the fighting it would give the guess away.
            arenaId: stateOf(turn) === ArenaState.preview ? 0 : evening.darkHorse,
        };
    },

    GuessUnexpectedArena(turn, { arenaId }) {
        const evening = needRings(turn);
        const own = contenderOf(turn, evening);
        if (!evening.rings[arenaId - 1]) refuse('notFound');
        // A guess of 0 means none yet, so a player who comes too late without one gets 0 back.
        if (own.guess || stateOf(turn) !== ArenaState.preview) return { flag: 0, arenaId: own.guess };
        own.guess = arenaId;
        return { flag: 1, arenaId };
    },

    BuyNumber(turn) {
        const evening = needFighting(turn);
        const own = contenderOf(turn, evening);
        const most = turn.ref.RefMgrarenaConfig.getRef('key', 'buyMax').value;
        const isFree = own.tries < MAX_TIMES && own.bought < most;
        if (isFree) {
            // The price depends on how many were bought before, so it is worked out before the
            // count goes up.
            spend(turn, [{ resId: roleProperty.diamond, number: priceOfTry(own.bought, turn.ref) }]);
            own.tries++;
            own.bought++;
        }
        return { flag: Number(isFree), challengeNumber: own.tries, buyNumber: own.bought };
    },

    Challenge(turn, { arenaId, tlHeroIds }) {
        const evening = needFighting(turn);
        const { now, roleId, ref } = turn;
        const config = ref.RefMgrarenaConfig;
        const own = contenderOf(turn, evening);
        const ring = evening.rings[arenaId - 1] ?? refuse('notFound');
        if (ring.owner?.roleId === roleId) refuse('ownRing');
        if (!own.tries) refuse('noTriesLeft');
        // The pause is set in minutes. With 2, a fight at 20:00:00 leaves 120 seconds at once and
        // none at 20:02:00 sharp. Rounding up keeps a last part of a second from showing as 0.
        const rest = own.foughtAt + config.getRef('key', 'challengeCD').value * MINUTE - now;
        if (rest > 0) refuse('ringNeedsPause', Math.ceil(rest / 1000));
        chosen(turn, tlHeroIds, config.getRef('key', 'battleMax').value);
        // The try is spent only after the checks above, so a refused challenge costs neither a try
        // nor a new pause.
        own.tries--;
        own.foughtAt = now;
        const { isWon, loot, battle } = goForRing(turn, evening, arenaId, tlHeroIds);
        // An empty ring is won without a battle, and then there is no award.
        const award = battle ? config.getRef('key', isWon ? 'successAward' : 'failAward').value : [];
        const tlCmdGoods = grant(turn, loot ? [...award, { resId: roleProperty.power, number: loot }] : award);
        // The report carries the goods, so they have to be granted first.
        return { tlCmdBattleWrap: battle?.report({ goods: tlCmdGoods }) ?? [], tlCmdGoods, flag: Number(isWon) };
    },

    SelectBattle: (turn) => ({ tlCmdArenaRoleBattle: needRings(turn).reports }),
};

const stateOf = ({ now, calendar, ref }: Turn): ArenaState => arenaState(now, calendar, ref);

const needRings = (turn: Turn): Rings => ringsOf(turn) ?? refuse('activityNotOpen');

function needFighting(turn: Turn): Rings {
    const state = stateOf(turn);
    // Relies on the order of the states: over and whatever is numbered above it count as too late,
    // and what remains besides fighting as not open.
    if (state >= ArenaState.over) refuse('activityOver');
    if (state !== ArenaState.fighting) refuse('activityNotOpen');
    return needRings(turn);
}
