import { type GameOrder, isMark } from '#app/game/model/world/orderRules';
import { serverDay } from '#app/utils/dayRules';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { CmdWorldCityOrder } from '#protobuf/messages';
import { tellOnce } from '../player/news';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';

/* What officers order their force, and the marks that they write over cities. */

/** The player's post, if it has one of these rights, which he uses now. */
export function postWith(
    { role, ref, now }: Turn,
    right: 'broadcastForceOrder' | 'modifySign' | 'modifyNotice' | 'commissionCastellan',
    least = 1,
): RefRows['officer'] {
    const post = ref.RefMgrofficer.getRef('id', role.CmdRole.nobility);
    if (!post || post[right] < least) refuse('noRight');
    role.ruledAt = now;
    return post;
}

/** What holds in a city for one force at a moment. */
export const ordersOf = ({ state, now }: Turn, force: number, cityId: number): CmdWorldCityOrder[] =>
    (state.world.forces[force]?.CmdWorldCity[cityId]?.tlCmdWorldCityOrder ?? []).filter(({ endTime }) => endTime > now);

/** What is over goes with each writing. Orders stand before marks, since screens look at the first. */
export function writeOrders(
    { state }: Turn,
    force: number,
    cityId: number,
    orders: readonly CmdWorldCityOrder[],
): void {
    const tlCmdWorldCityOrder = orders.toSorted((a, b) => Number(isMark(a)) - Number(isMark(b)));
    const { CmdWorldCity } = state.world.forces[force]!;
    if (orders.length) CmdWorldCity[cityId] = { tlCmdWorldCityOrder };
    else delete CmdWorldCity[cityId];
}

/** Every member who plays reads of an order. */
export function announce(turn: Turn, force: number, cityId: number, type: GameOrder): void {
    for (const id of turn.present) {
        if (turn.before.roles[id]?.CmdRole.force !== force) continue;
        tellOnce(turn.as(id), { name: 'CmdWorldCityOrderBroMsg', message: { type, cityId } });
    }
}

// ---- the order to train faster

export const isTrainingOrdered = ({ role, state, now }: Turn): boolean =>
    (state.world.forces[role.CmdRole.force]?.training.endTime ?? 0) > now;

/** How often a force was ordered to train today, and until when it does. */
export function trainingOrder({ role, state, now }: Turn): { num: number; endTime: number } {
    const { day, times, endTime } = state.world.forces[role.CmdRole.force]?.training ?? {
        day: 0,
        times: 0,
        endTime: 0,
    };
    return { num: day === serverDay(now, state.startDate, state.timeZone) ? times : 0, endTime };
}

export function orderTraining(turn: Turn): void {
    const { role, state, now, ref, present, before } = turn;
    const { num, endTime } = trainingOrder(turn);
    const { force } = role.CmdRole;
    if (endTime > now) refuse('orderHolds');
    if (num >= ref.RefMgrgameConfig.getRef('key', 'produceOrderMaxNum').value) refuse('noMoreOrders');
    state.world.forces[force]!.training = {
        day: serverDay(now, state.startDate, state.timeZone),
        times: num + 1,
        endTime: now + ref.RefMgrgameConfig.getRef('key', 'produceOrderTime').value,
    };
    for (const id of present) {
        if (before.roles[id]?.CmdRole.force === force) turn.push('CmdForceProduceOrderBroMsg', trainingOrder(turn), id);
    }
}
