import { isHeld } from '#app/ref/goodsRules';
import { timers } from './rooms';
import { STOCKS } from './player/goods';
import type { Role, State } from './state';
import type { Turn } from './Turn';

/**
 * What must hold after every turn, whichever handler ran: only `spend` and `grant` have moved goods, no amount is
 * below zero, and each new timer has its function. A handler that breaks it reports a fault and changes nothing.
 */
export function checkTurn(before: State, after: State, turn: Turn): void {
    for (const id in after.roles) {
        const role = after.roles[id]!;
        const old = before.roles[id];
        if (role === old) continue;
        checkGoods(turn, role, old);
        checkTimers(role.timers, old?.timers);
    }
    checkTimers(after.world.timers, before.world.timers);
}

function checkGoods(turn: Turn, role: Role, old?: Role): void {
    const compare = (resId: string | number, was: string | number = 0, is: string | number = 0): void => {
        const moved = turn.moved[`${role.CmdRole.id} ${resId}`] ?? 0n;
        if (BigInt(is) < 0n || BigInt(is) - BigInt(was) !== moved) {
            throw new Error(`goods ${resId}: ${was} became ${is}, but spend and grant moved ${moved}`);
        }
    };
    for (const { id, key } of turn.ref.RefMgrroleProperty.getRefAll()) {
        if (isHeld(key)) compare(id, old?.CmdRole[key], role.CmdRole[key]);
    }
    for (const type of STOCKS) {
        const is = role[type];
        const was = old?.[type] ?? {};
        if (is === was) continue;
        for (const id in { ...was, ...is }) if (is[id] !== was[id]) compare(id, was[id]?.number, is[id]?.number);
    }
}

function checkTimers(is: Role['timers'], was: Role['timers'] = {}): void {
    if (is === was) return;
    for (const [key, timer] of Object.entries(is)) {
        if (timer !== was[key] && !Object.hasOwn(timers, timer.name)) throw new Error(`no timer named ${timer.name}`);
    }
}
