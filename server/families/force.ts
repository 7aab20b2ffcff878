import { FORCES } from '#app/game/model/world/cityRules';
import { GameOrder } from '#app/game/model/world/orderRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { DAY } from '#app/utils/dayRules';
import type { Family } from '.';
import { membersOf } from '../force/members';
import { officials } from '../force/posts';
import { type Feat, inPower, ranked } from '../force/rankings';
import { pageOf } from '../pages';
import { forceBuffs } from '../player/city';
import { claim } from '../player/claim';
import { GOAL, goalsOf, remindOfGoals } from '../world/goals';
import { grant, spend } from '../player/goods';
import { orderTraining, postWith, trainingOrder } from '../world/orders';
import { refuse } from '../Refusal';
import type { State } from '../state';

export const force: Family = {
    ForceList: ({ before }) => ({ forceId: recommendedForce(before) }),

    // ---- the members

    ForceOfficerList: (turn) => ({ tlCmdForceOfficial: officials(turn, turn.role.CmdRole.force) }),

    /** Ranked by what the type says. */
    ForceMemberList(turn, { type, ...asked }) {
        const feat = FEATS[type] ?? refuse('没有找到该对象');
        const { rows, totalPage } = pageOf(turn, ranked(turn, membersOf(turn, turn.role.CmdRole.force), feat), asked);
        return {
            tlCmdRankPower: feat === 'power' ? rows.map(inPower) : [],
            tlCmdRankKill: feat === 'kills' ? rows : [],
            tlCmdRankDie: feat === 'losses' ? rows : [],
            tlCmdRankOnline: [],
            totalPage,
        };
    },

    ForceBuffInfo: (turn) => ({
        tlBuffId: forceBuffs(turn, turn.now),
        tlNextBuffId: forceBuffs(turn, turn.now + DAY),
    }),

    ForcePlayingCity: ({ state }) => ({ tlCmdForceBuffCity: state.world.warCities }),

    // ---- the order to train faster

    ForceProduceOrderInfo: trainingOrder,

    ForcePublishProduceOrder(turn) {
        const { ref } = turn;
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
        return { cityId: waiting, tlCityId: rewarded };
    },

    ForceTakeCityReward(turn, { cityId }) {
        const { role, ref } = turn;
        if (goalsOf(turn).waiting !== cityId) refuse('该城池暂无可领取的奖励');
        claim(turn, GOAL, cityId);
        remindOfGoals(turn);
        const tlCmdGoods = grant(turn, ref.RefMgrforce.getRef('id', role.CmdRole.force)!.reward);
        return { cityId: goalsOf(turn).waiting, tlCmdGoods };
    },
};

const FEATS: Record<number, Feat> = { 1: 'power', 2: 'kills', 3: 'losses' };

/** What `broadcastForceOrder` of an officer says who may give it. */
const TRAINING_RIGHT = 3;

/** New players are asked to join the smallest force. */
export function recommendedForce({ roles }: State): number {
    const members = FORCES.map((id) => Object.values(roles).filter(({ CmdRole }) => CmdRole.force === id).length);
    return members.indexOf(Math.min(...members)) + 1;
}
