import type { Patch } from 'immer';
import { MAIN_CITIES } from '#app/game/model/world/cityRules';
import { legTime, MarchType } from '#app/game/model/world/marchRules';
import { pick, roll } from '../chance';
import { geography } from '../world/geography';
import { marchKey } from '../player/heroes';
import { leg } from '../world/marches';
import type { Role, State } from '../state';
import { timerKey } from '../timerKey';
import type { Turn } from '../Turn';

/*
 * The people whom nobody plays walk between the cities of their forces, so that roads are never empty. They do so only while
 * somebody plays: for whoever comes later they are on their way as if they had never stopped.
 */

const WANDERERS = 40;
/** They come to cities only at such moments, all of whom one turn sends on. */
const STEP = 15_000;

/** Sends them on their way, unless they are. */
export function wakeWanderers(turn: Turn): void {
    const { world } = turn.state;
    if (world.livedUntil && !world.timers[timerKey('wander')]) wandererTimers.wander(turn);
}

/** Whether a change only tells where they walk. The world's file does without: after a restart they are sent out anew. */
export const isStroll = ({ path: [part, table, key] }: Patch, { roles }: State): boolean =>
    part === 'world' && table === 'CmdMarch' && !!roles[Number(String(key).split(',')[1])]?.script;

export const wandererTimers = {
    wander(turn: Turn): void {
        // Who left last has taken the view of them along.
        if (!turn.present.size && !turn.roleId) return;
        const now = Math.floor(turn.clock / STEP) * STEP;
        const people = Object.values(turn.before.roles).filter(({ script }) => script);
        for (const role of people.slice(0, WANDERERS)) walkOn(turn, role, now);
        turn.as(0).later('wander', now + STEP);
    },
};

function walkOn(turn: Turn, { CmdRole, CmdHero, heroesInWorld, attackers }: Role, now: number): void {
    const { CmdMarch: marches, CmdWorldCity: cities } = turn.before.world;
    const [hero] = Object.values(heroesInWorld);
    // Who fights, or goes to a fight, doesn't walk away.
    if (!hero || hero.battleIndex || attackers.includes(hero.resId)) return;
    const { id: roleId, name: playerName, force: forceId } = CmdRole;
    const key = marchKey(hero.resId, roleId);
    const last = marches[key];
    if (last && last.endTime > now) return;

    const isOwn = (id: number): boolean => cities[id]?.force === forceId && !cities[id].state;
    const { roads } = geography();
    const luck = { chance: roleId + now / STEP };
    const { fromCityId = 0, toCityId = 0 } = last?.cmdMarchNode ?? {};
    const from = isOwn(toCityId) ? toCityId : hero.cityId || MAIN_CITIES[forceId - 1]!;
    const ways = [...roads.get(from)!].filter(([id]) => isOwn(id));
    if (!ways.length) {
        if (last) delete turn.state.world.CmdMarch[key];
        return;
    }
    const [to, length] = pick(luck, ways, ([id]) => (id === fromCityId ? 1 : 10));
    const speed = turn.ref.RefMgrgameConfig.getRef('key', 'marchSpeed').value;
    const time = legTime(length, true, { speed, ownLand: 0, bonus: 0 });
    // Whoever wasn't on his way a moment ago is somewhere in the middle of it.
    const startTime = last?.endTime === now ? now : now - Math.floor(roll(luck) * time);
    const endTime = Math.max(Math.ceil((startTime + time) / STEP) * STEP, now + STEP);
    turn.state.world.CmdMarch[key] = {
        heroResId: hero.resId,
        roleId,
        playerName,
        forceId,
        startTime,
        endTime,
        marchType: MarchType.march,
        tlCityId: [from, to],
        titleId: CmdHero[hero.resId]!.titleId,
        cmdMarchNode: leg(from, to, startTime, endTime),
    };
}
