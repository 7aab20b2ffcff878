import type { Role } from '../state';
import { besiege } from '../world/sieges';
import type { Turn } from '../Turn';
import { citiesNow, isElsewhere } from '../world/worldCities';

/* The people whom nobody plays fight in the events of the world: so an event has two sides whoever plays, and comes to its end. */

/** The hero whom somebody sends into a battle: one who isn't in another, nor on his way. */
function bestHero(turn: Turn, role: Role): number | undefined {
    const { CmdHero, heroesInWorld } = role;
    const cities = citiesNow(turn);
    const free = Object.values(heroesInWorld).filter(
        ({ resId, battleIndex, cityId = 0 }) =>
            !battleIndex && !cities[cityId]?.state && !isElsewhere(turn, role, resId),
    );
    return free.toSorted((a, b) => CmdHero[b.resId]!.level - CmdHero[a.resId]!.level)[0]?.resId;
}

/** The strongest of a force whom nobody plays and who may go to that city, each with one hero. */
export function volunteers(turn: Turn, force: number, cityId: number, number: number) {
    const { state, ref } = turn;
    const { minHeroLevel } = ref.RefMgrcity.getRef('id', cityId)!;
    return Object.values(state.roles)
        .flatMap((role) => {
            const heroId = role.script && role.CmdRole.force === force ? bestHero(turn, role) : undefined;
            const level = heroId ? role.CmdHero[heroId]!.level : 0;
            return heroId && level >= minHeroLevel ? { roleId: role.CmdRole.id, heroId, level } : [];
        })
        .toSorted((a, b) => b.level - a.level)
        .slice(0, number);
}

/** Some of a force attack a city, unless somebody does so already or it is theirs. */
export function attack(turn: Turn, force: number, cityId: number, number: number): void {
    const city = citiesNow(turn)[cityId]!;
    if (city.force === force || city.state) return;
    const besiegers = volunteers(turn, force, cityId, number).map(({ roleId, heroId }) => ({ roleId, heroId }));
    if (!besiegers.length) return;
    for (const { roleId, heroId } of besiegers) turn.state.roles[roleId]!.heroesInWorld[heroId]!.cityId = cityId;
    besiege(turn, force, besiegers, cityId);
}

/** Some of a force come to a city that it holds, to defend it. */
export function station(turn: Turn, force: number, cityId: number, number: number): void {
    if (citiesNow(turn)[cityId]!.state) return;
    for (const { roleId, heroId } of volunteers(turn, force, cityId, number)) {
        turn.state.roles[roleId]!.heroesInWorld[heroId]!.cityId = cityId;
    }
}
