import { bosses, bossOf } from '#app/game/model/main/rallyRules';
import { pick } from '../chance';
import type { Role } from '../state';
import type { Turn } from '../Turn';
import { beSeen, COURTESY, membersOf, rolesNow } from './members';
import { callHelpers, isInRally, join, type Rally, rallyAt, setting, whereIs } from './rallies';

/* The people whom nobody plays come to rallies, and begin some themselves. */

/** So many places they take in all. */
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

/** Members of a force who are in the game. */
function players(turn: Turn, force: number): Role[] {
    const roles = rolesNow(turn);
    return [...turn.present].flatMap((id) => (roles[id]?.CmdRole.force === force ? roles[id] : []));
}

/** Whether a member who plays is far enough for a level, and has a hero who is strong enough. */
const mayJoin = ({ rallyLevel, CmdHero }: Role, level: number, { ref }: Turn): boolean =>
    level <= rallyLevel + 1 &&
    Object.values(CmdHero).some(({ infactPower }) => Number(infactPower) > bossOf(level, ref)!.minPower);

/** Places that stay free for a while, so that those who play can meet. */
function keptFree(turn: Turn, force: number, level: number, { heroes, endTime }: Rally): number {
    const began = endTime - 1000 * setting(turn, 'awaitTime');
    if (turn.now - began >= COURTESY) return 0;
    const isAwaited = (role: Role): boolean =>
        mayJoin(role, level, turn) && !heroes.some(({ roleId }) => roleId === role.CmdRole.id);
    return players(turn, force).filter(isAwaited).length * setting(turn, 'maxPlayerNum');
}

function help(turn: Turn, level: number, heroId: number): void {
    join(turn, level, [heroId]);
    beSeen(turn);
}

export const helperTimers = {
    rallyHelp(turn: Turn, place: number): void {
        const { force, level } = whereIs(place);
        const rally = rallyAt(turn, force, level);
        const there = rally.heroes.filter(({ roleId }) => turn.before.roles[roleId]!.script).length;
        if (!rally.heroes.length || rally.battleId || there >= HELPERS) return;
        const free = setting(turn, 'maxTeamNum') - rally.heroes.length;
        if (free <= keptFree(turn, force, level, rally)) return callHelpers(turn, place);
        const [next] = helpers(turn, force, level);
        if (next) help(turn.as(next.roleId), level, next.heroId);
    },

    /** As long as members of a force play, there is a rally that each of them may join. */
    rallyBegins(turn: Turn, force: number): void {
        const able = players(turn, force).filter((role) => mayJoin(role, 1, turn));
        if (!able.length || !turn.isWatched) return;
        const levels = bosses(turn.ref).flatMap(({ id }) => (able.every((role) => mayJoin(role, id, turn)) ? id : []));
        if (levels.some((level) => rallyAt(turn, force, level).heroes.length)) return;
        // They dare what enough of them are strong enough for, and rather the harder ones.
        const dared = levels.filter((level) => helpers(turn, force, level).length >= HELPERS);
        const level = dared.length ? pick(turn.state.world, dared, (one) => one) : levels[0]!;
        const [first] = helpers(turn, force, level);
        if (first) help(turn.as(first.roleId), level, first.heroId);
    },
};
