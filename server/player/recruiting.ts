import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { FIRST_POD } from '#app/game/model/hero/podRules';
import { MORE_DRAWS } from '#app/game/model/hero/recruitRules';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { Goods } from '#app/ref/goodsRules';
import { pick, roll } from '../chance';
import { count } from './counts';
import { grant, held, spend } from './goods';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Turn } from '../Turn';

/* Drawing heroes and their fragments. */

/** How often a way of recruiting can be used today; 0 for no limit. */
export function drawsPerDay({ ref, rights }: Turn, type: number): number {
    const { limitTimes } = ref.RefMgrdrawcardType.getRef('type', type)!;
    return limitTimes && limitTimes + (rights.drawcard ? MORE_DRAWS : 0);
}

/** One draw: paid with tickets, else with its price. Everything is given at once. */
export function draw(turn: Turn, id: number): ReturnType<typeof grant> {
    const { role, ref, rights } = turn;
    const row = ref.RefMgrdrawcard.getRef('id', id) ?? refuse('notFound');
    const before = (role.draws[id] ??= { today: 0, total: 0, without: 0 });
    const limit = drawsPerDay(turn, id);
    if (limit && before.today >= limit) {
        refuse(rights.drawcard ? 'noMoreRecruits' : 'moreRecruitsByRank');
    }
    const [ticket] = row.itemConsume;
    if (held(turn, ticket!.resId) >= BigInt(ticket!.number)) spend(turn, [ticket!]);
    else spend(turn, [{ resId: row.priceType, number: row.priceValue }]);

    const won = results(turn, row, before.without + 1 >= row.round);
    const isLucky = won.some(({ resId }) => row.heroList.includes(resId));
    Object.assign(before, {
        today: before.today + 1,
        total: before.total + 1,
        without: isLucky ? 0 : before.without + 1,
    });
    count(turn, enumCondition.recruits);
    grant(turn, row.rewardGoods);
    return grant(turn, won);
}

/** What a draw brings. Whoever has gone without the best for long enough meets one of them. */
export function results(turn: Turn, { poolRefId, times, heroList }: RefRows['drawcard'], isSure = false): Goods[] {
    const pool = poolOf(turn, poolRefId);
    const won = Array.from({ length: times }, () => pickFrom(turn, pool));
    if (!isSure || won.some(({ resId }) => heroList.includes(resId))) return won;
    const best = pool.filter(({ goodsId }) => heroList.includes(goodsId));
    return [...won.slice(1), pickFrom(turn, best)];
}

/** Runs after every turn: tells how many ways of recruiting the player has tickets for, and draws left today. */
export function remindOfRecruits(turn: Turn): void {
    const { draws, CmdItem } = turn.role;
    const open = turn.ref.RefMgrdrawcard.getRefAll().filter(({ id, itemConsume: [ticket] }) => {
        if ((CmdItem[ticket!.resId]?.number ?? 0) < Number(ticket!.number)) return false;
        const limit = drawsPerDay(turn, id);
        return !limit || (draws[id]?.today ?? 0) < limit;
    });
    remind(turn, CmdRemindType.drawcard, open.length);
}

export const podCount = ({ ref }: Turn): number =>
    Math.max(...ref.RefMgrdrawcardPool.getRefAll().map(({ poolId }) => poolId)) - FIRST_POD + 1;

/** Everything in a sleep pod. */
export function inPod(turn: Turn, pod: number): Goods[] {
    return poolOf(turn, FIRST_POD + pod).map(({ goodsId: resId, number: [least] }) => ({ resId, number: least! }));
}

const poolOf = ({ ref }: Turn, id: number): RefRows['drawcardPool'][] =>
    ref.RefMgrdrawcardPool.getRefAll().filter(({ poolId }) => poolId === id);

function pickFrom({ role }: Turn, pool: readonly RefRows['drawcardPool'][]): Goods {
    const { goodsId: resId, number } = pick(role, pool, ({ weight }) => weight);
    const [least, most] = number as [number, number];
    return { resId, number: least + Math.floor(roll(role) * (most - least + 1)) };
}
