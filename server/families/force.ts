/*
 * Answers what members ask about their force: its notice, rankings, buffs, treasury, training
 * order and the cities it strives for. `forcePosts` adds its own requests to the same family.
 * Rules and stored state live in the modules under `force` and `world`, and the handlers combine
 * them into replies. Those that change something check first, then pay or claim, and read the
 * state for the reply last.
 */
import { LONGEST_NOTICE } from '#app/game/model/main/postRules';
import { FORCES } from '#app/game/model/world/cityRules';
import { GameOrder } from '#app/game/model/world/orderRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { DAY } from '#app/utils/dayRules';
import { isBlank } from '#app/utils/textRules';
import type { CmdForce } from '#protobuf/messages';
import type { Family } from '.';
import { candidates } from '../force/castellans';
import { membersOf } from '../force/members';
import { type Feat, inPower, ranked } from '../force/rankings';
import { storageOf, takeDividend, takeRedPackets } from '../force/treasury';
import { readScouted } from '../force/scouts';
import { readReports } from '../world/reports';
import { pageOf } from '../pages';
import { forceBuffs } from '../player/city';
import { claim } from '../player/claim';
import { GOAL, goalsOf, remindOfGoals } from '../world/goals';
import { grant, spend } from '../player/goods';
import { orderTraining, postWith, trainingOrder } from '../world/orders';
import { refuse } from '../Refusal';
import type { State } from '../state';
import type { Turn } from '../Turn';
import { forcePosts } from './forcePosts';

export const force: Family = {
    ...forcePosts,

    ForceList: ({ before }) => ({ forceId: recommendedForce(before) }),

    ForceInfo: (turn) => ({ cmdForce: infoOf(turn) }),

    ForceModifyNotice(turn, { notice: typed }) {
        postWith(turn, 'modifyNotice');
        // Trimmed before both checks, so spaces at the ends neither count towards the length nor
        // pass as text.
        const notice = typed.trim();
        if (isBlank(notice)) refuse('noticeEmpty');
        if (notice.length > LONGEST_NOTICE) refuse('noticeTooLong', LONGEST_NOTICE);
        turn.state.world.forces[turn.role.CmdRole.force]!.notice = notice;
        return { cmdForce: infoOf(turn) };
    },

    /** Ranked by what the type says. */
    ForceMemberList(turn, { type, cityId, ...asked }) {
        // Types are 1 to 3 as listed in `FEATS`; a type of 4 finds nothing and is refused before
        // any ranking is made.
        const feat = FEATS[type] ?? refuse('notFound');
        const { force } = turn.role.CmdRole;
        // With a city, only those who can govern it.
        const all = ranked(turn, cityId ? candidates(turn, force) : membersOf(turn, force), feat);
        const { rows, totalPage } = pageOf(turn, all, asked);
        // Just one of the three lists is filled, the one that fits the type; the others stay
        // empty.
        return {
            tlCmdRankPower: feat === 'power' ? rows.map(inPower) : [],
            tlCmdRankKill: feat === 'kills' ? rows : [],
            tlCmdRankDie: feat === 'losses' ? rows : [],
            // The player himself, wherever he stands.
            tlCmdRankOnline: all.filter(({ roleId }) => roleId === turn.roleId).map(inPower),
            totalPage,
        };
    },

    // The same calculation twice, for now and for one day later, tells which buffs are to come.
    ForceBuffInfo: (turn) => ({
        tlBuffId: forceBuffs(turn, turn.now),
        tlNextBuffId: forceBuffs(turn, turn.now + DAY),
    }),

    ForcePlayingCity: ({ state }) => ({ tlCmdForceBuffCity: state.world.warCities }),

    // ---- the treasury

    ForceStorageInfo: (turn) => ({ cmdForceStorage: storageOf(turn) }),

    ForceTakeRedPacket: (turn) => ({ tlCmdGoods: takeRedPackets(turn) }),

    ForceTakeTreasureReward(turn) {
        // Taken before the storage is read, so that the reply shows it after the payout.
        const tlCmdGoods = takeDividend(turn);
        return { tlCmdGoods, cmdForceStorage: storageOf(turn) };
    },

    // ---- the order to train faster

    ForceProduceOrderInfo: trainingOrder,

    /** The player's own battles, and what scouts have to tell to all members. */
    ForceMailBattleInfo: (turn) => ({ tlCmdForceMailBattle: readReports(turn) }),
    ScoutForce: (turn) => ({ tlCmdScoutInfo: readScouted(turn) }),

    ForcePublishProduceOrder(turn) {
        const { ref } = turn;
        // The right to give the order is checked before the diamonds are spent. The reward comes
        // after the order is given, and the reply reads the order anew.
        postWith(turn, 'broadcastForceOrder', TRAINING_RIGHT);
        const { value: number } = ref.RefMgrgameConfig.getRef('key', 'produceOrderCostDiamond');
        spend(turn, [{ resId: roleProperty.diamond, number }]);
        orderTraining(turn);
        grant(turn, ref.RefMgrgameOrder.getRef('type', GameOrder.TRAINING)!.reward);
        return trainingOrder(turn);
    },

    // ---- cities that the force strives for

    ForceCityInfo(turn) {
        const { rewarded, waiting } = goalsOf(turn);
        // Only the first waiting city is offered; with none waiting, `cityId` is undefined.
        return { cityId: waiting[0], tlCityId: rewarded };
    },

    ForceTakeCityReward(turn, { cityId }) {
        const { role, ref } = turn;
        // Rewards are taken in the order of the queue: with cities 3 and 5 waiting, a request for
        // 5 is refused until 3 is done.
        if (goalsOf(turn).waiting[0] !== cityId) refuse('noRewardHere');
        // The claim is noted before the reminder is renewed and the goals are read again, so both
        // leave this city out and the reply names the next one.
        claim(turn, GOAL, cityId);
        remindOfGoals(turn);
        const tlCmdGoods = grant(turn, ref.RefMgrforce.getRef('id', role.CmdRole.force)!.reward);
        return { cityId: goalsOf(turn).waiting[0], tlCmdGoods };
    },
};

const FEATS: Record<number, Feat> = { 1: 'power', 2: 'kills', 3: 'losses' };

/** What members know of their force. */
function infoOf(turn: Turn): CmdForce {
    const { state, ref, role } = turn;
    const { id, name, desc } = ref.RefMgrforce.getRef('id', role.CmdRole.force) ?? refuse('chooseForce');
    // An empty notice gives way to the description from the reference data.
    return { id, name, notice: state.world.forces[id]!.notice || desc, memberNumber: membersOf(turn, id).length };
}

/** What `broadcastForceOrder` of an officer says who may give it. */
const TRAINING_RIGHT = 3;

/** New players are asked to join the smallest force. */
export function recommendedForce({ roles }: State): number {
    const members = FORCES.map((id) => Object.values(roles).filter(({ CmdRole }) => CmdRole.force === id).length);
    // Turns a position into an id, which needs `FORCES` to be 1, 2, 3 and so on in order. With 5,
    // 2 and 2 members the smallest count is first found at position 1, so force 2 is recommended;
    // a tie goes to the lower id.
    return members.indexOf(Math.min(...members)) + 1;
}
