/*
 * Turns the soldiers beaten in a world battle into merit, and clears that merit by a timer on
 * winter days. The payment adds up kills per player, applies the bonuses, and grants the result in
 * each player's own turn, so the battle must still be among the live ones. Planning only books the
 * timer; the settlement ranks everybody first, then pays and resets them one by one.
 */
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { GameOrder } from '#app/game/model/world/orderRules';
import { eventHours, hourAt, hourOfDay } from '#app/utils/eventRules';
import { rewardOfPlace } from '#app/ref/goodsRules';
import { type Fight, kills } from '../battle/fight';
import { rankedBy } from '../force/rankings';
import { grant } from '../player/goods';
import { sendRewards } from '../player/mail';
import { settleLadder } from './meritTracks';
import { nationalWar } from './nationalWar';
import { ordersOf } from './orders';
import type { Timers } from '../rooms';
import type { Turn } from '../Turn';

/** Players get merit for the soldiers whom they have beaten in a battle of the world, more for those of players. */
export function payMerit(turn: Turn, cityId: number, { batches, sides }: Fight): void {
    const { ref, state, now } = turn;
    const valueOf = (key: 'roleRatio' | 'npcRatio'): number => ref.RefMgrgameConfig.getRef('key', key).value;
    // One side led by a negative roleId is enough to put the whole batch under npcRatio.
    const ofNobody = batches.filter(({ heroes }) => heroes.some(([hero]) => hero!.roleId < 0));
    const ofPlayers = batches.filter((batch) => !ofNobody.includes(batch));
    const merit = new Map<number, number>();
    for (const [some, ratio] of [
        [ofNobody, valueOf('npcRatio')],
        [ofPlayers, valueOf('roleRatio')],
    ] as const) {
        for (const [roleId, beaten] of kills(some)) {
            // Ratios are in thousandths, and a player may have kills in both groups. Fractions
            // stay until the final rounding.
            merit.set(roleId, (merit.get(roleId) ?? 0) + (beaten * ratio) / 1000);
        }
    }
    const [first, last] = ref.RefMgrgameConfig.getRef('key', 'double_combat_merit_open').value as [number, number];
    const hour = hourAt(now, state.timeZone);
    // The last hour is excluded: with 20 and 22, merit doubles from 20:00 until just before 22:00.
    const isDouble = hour >= first && hour < last;
    const inWar = nationalWar(turn).isOn ? ref.RefMgrplayingConfig.getRef('key', 'achievementRate').value / 1000 : 0;
    for (const [roleId, plain] of merit) {
        const role = state.roles[roleId];
        // Ids without a role, and roles with a script, earn nothing.
        if (!role || role.script) continue;
        const { force } = role.CmdRole;
        // Only an order that fits the player's side counts: siege for the first side's force,
        // garrison for others.
        const wanted = force === sides[0].force ? GameOrder.SIEGE : GameOrder.GARRISON;
        const isOrdered = ordersOf(turn, force, cityId).some(({ type }) => type === wanted);
        const more = isOrdered ? ref.RefMgrgameOrder.getRef('type', wanted)!.effect / 1000 : 0;
        const own = turn.as(roleId);
        const rate = own.rights.magnificationOfSoldierDeath / 1000;
        // The bonuses multiply: 10,000 plain at rate 1.5, with an order of 200 thousandths in a
        // double hour, gives 36,000.
        const number = Math.round(plain * rate * (1 + more) * (1 + inWar) * (isDouble ? 2 : 1));
        if (!number) continue;
        const goods = [{ resId: roleProperty.achievement, number }];
        state.world.liveBattles[cityId]!.rewards[roleId] = grant(own, goods);
    }
}

/** Plans the settlement, where the day is one of winter. */
export function planMerit(turn: Turn): void {
    const { now, state } = turn;
    if (turn.yearSeason) return;
    turn.later('meritSettles', hourOfDay(now, eventHours.meritSettled, state.timeZone));
}

export const meritTimers = {
    /** Each player is paid for his place among all, and everybody begins at 0 again. */
    meritSettles(turn) {
        const { now, ref, before } = turn;
        // The places are fixed before the loop, so resetting one role can't move up the next.
        const places = new Map(rankedBy(turn.at(now - 1), 'merit').map(({ roleId, index }) => [roleId, index]));
        for (const { CmdRole, merit } of Object.values(before.roles)) {
            if (!merit) continue;
            const own = turn.as(CmdRole.id);
            // The ladder is settled while the role still has its merit; the next line clears it.
            settleLadder(own);
            own.role.merit = 0;
            // Infinity puts a role without a place behind every ranked one.
            const place = places.get(CmdRole.id) ?? Infinity;
            sendRewards(
                own,
                rewardOfPlace(place, ref.RefMgrachievementSeasonRank.getRefAll()),
                '战功结算',
                `这一年的战功点清了，你排在第${place}名。`,
            );
        }
    },
} satisfies Timers;
