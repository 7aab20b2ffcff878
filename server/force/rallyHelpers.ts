import { bosses, bossOf } from '#app/game/model/main/rallyRules';
import { FORCES } from '#app/game/model/world/cityRules';
import { pick } from '../chance';
import type { Turn } from '../Turn';
import { membersOf } from './members';
import { isInRally, join, rallyAt, setting, whereIs } from './rallies';

/* The people whom nobody plays come to rallies, and begin some themselves. */

/** So many places they take. */
const HELPERS = 8;

/** The strongest heroes who may join and aren't anywhere else, as many of each member as may come. */
function helpers(turn: Turn, force: number, level: number): { roleId: number; heroId: number }[] {
    const { minPower } = bossOf(level, turn.ref)!;
    const { heroes } = rallyAt(turn, force, level);
    const most = setting(turn, 'maxPlayerNum');
    return membersOf(turn, force)
        .flatMap(({ script, CmdRole: { id: roleId }, CmdHero }) => {
            if (!script || heroes.filter((one) => one.roleId === roleId).length >= most) return [];
            return Object.values(CmdHero).flatMap(({ resId: heroId, infactPower }) => {
                const power = Number(infactPower);
                return power > minPower && !isInRally(turn, roleId, heroId) ? { roleId, heroId, power } : [];
            });
        })
        .toSorted((a, b) => b.power - a.power);
}

export const helperTimers = {
    rallyHelp(turn: Turn, place: number): void {
        const { force, level } = whereIs(place);
        const { heroes, battleId } = rallyAt(turn, force, level);
        const there = heroes.filter(({ roleId }) => turn.before.roles[roleId]!.script).length;
        if (!heroes.length || battleId || there >= HELPERS) return;
        const [next] = helpers(turn, force, level);
        if (next) join(turn.as(next.roleId), level, [next.heroId]);
    },
};

/** As long as somebody of their force plays, there is always a rally that he can join. */
export function beginRallies(turn: Turn, from: number): void {
    // They have yet to come into the world themselves.
    if (!from) return;
    for (const force of FORCES) {
        const isSeen = [...turn.present].some((id) => turn.before.roles[id]?.CmdRole.force === force);
        const levels = isSeen ? bosses(turn.ref).map(({ id }) => id) : [];
        if (levels.some((level) => rallyAt(turn, force, level).heroes.length)) continue;
        const open = levels.filter((level) => helpers(turn, force, level).length >= setting(turn, 'minStartTeam'));
        if (!open.length) continue;
        const level = pick(turn.state.world, open, () => 1);
        const [first] = helpers(turn, force, level);
        join(turn.as(first!.roleId), level, [first!.heroId]);
    }
}
