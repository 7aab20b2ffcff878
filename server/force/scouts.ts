import { FORCES, NOBODY } from '#app/game/model/world/cityRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { CmdScoutInfo } from '#protobuf/messages';
import { remind } from '../reminders';
import type { Turn } from '../Turn';

/** What scouts report to a force: who is before one of its cities, or has taken it. */
export interface Scouted {
    id: number;
    cityId: number;
    /** Who attacks; 4: the dead. */
    force: number;
    isLost: boolean;
    time: number;
}

/** So much of it is kept. */
const KEPT = 50;

/** Something happens to a city that a force holds. */
export function scout(turn: Turn, cityId: number, holder: number, attacker: number, isLost: boolean): void {
    const { state, before, present, now } = turn;
    const force = state.world.forces[holder];
    if (!force) return;
    const one = { id: ++force.lastScouted, cityId, force: attacker, isLost, time: now };
    force.scouted = [...force.scouted, one].slice(-KEPT);
    // Whoever plays sees it at once.
    for (const id of present) if (before.roles[id]?.CmdRole.force === holder) turn.as(id);
}

/** The newest first. The player has seen them then. */
export function readScouted(turn: Turn): CmdScoutInfo[] {
    const { role, state, ref } = turn;
    const force = state.world.forces[role.CmdRole.force];
    if (!force) return [];
    if (role.lastScouted !== force.lastScouted) role.lastScouted = force.lastScouted;
    return force.scouted.toReversed().map(({ cityId, force: attacker, isLost, time }) => {
        const city = ref.RefMgrcity.getRef('id', cityId)!.name;
        const enemy = attacker === NOBODY ? '丧尸' : ref.RefMgrforce.getRef('id', attacker)!.name;
        return {
            title: isLost ? `${city}失守` : `${city}遇袭`,
            content: isLost ? `${enemy}已占领${city}，原驻军撤回主城。` : `${enemy}正在城下集结，需要支援。`,
            cityId,
            actForce: attacker,
            sendTime: time,
            flag: Number(isLost),
        };
    });
}

export function remindOfScouted(turn: Turn): void {
    const { lastScouted, CmdRole } = turn.role;
    const all = FORCES.includes(CmdRole.force) ? turn.state.world.forces[CmdRole.force]!.scouted : [];
    remind(turn, CmdRemindType.scout_force_info, all.filter(({ id }) => id > lastScouted).length);
}
