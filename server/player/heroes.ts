import { isDeepStrictEqual } from 'node:util';
import { teamsAfter } from '#app/game/model/battleFormation/teamRules';
import { LIGHT_WORK } from '#app/game/model/hero/heroRules';
import { measured, newHero } from '#app/game/model/hero/newHeroRules';
import type { Bonus, Means } from '#app/game/model/hero/strengthRules';
import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import type { Goods } from '#app/ref/goodsRules';
import type { CmdHeroWorld } from '#protobuf/messages';
import { refuse } from '../Refusal';
import type { Role, State } from '../state';
import type { Turn } from '../Turn';

/* The player's heroes: how they come, and how strong they are. */

/** Around a player; for a fight that is only played through, there may be no world. */
export type Surroundings = Pick<State, 'season'> & Partial<Pick<State, 'world'>>;

/** All that makes a player's heroes strong. */
export const meansOf = (role: Role, state: Surroundings, ref: RefBase): Means => ({
    heroes: Object.values(role.CmdHero),
    equips: Object.values(role.CmdEquip),
    techs: Object.values(role.CmdTech),
    soldierTechs: Object.values(role.CmdSoldierTech),
    land: bonusesOf(role.CmdRole.force, state, ref),
    season: state.season,
});

/** What a force's cities add to all of its heroes. */
const bonusesOf = (force: number, { world }: Surroundings, ref: RefBase): Bonus[] =>
    citiesWithBonus(ref).flatMap(({ id, cityAdd }) =>
        world?.CmdWorldCity[id]?.force === force
            ? Object.entries(cityAdd).map(([attribute, value]) => ({ attribute: Number(attribute), value }))
            : [],
    );

const withBonus = new WeakMap<RefBase, RefRows['city'][]>();

/** Cities that mean something to all of the force that holds them. */
function citiesWithBonus(ref: RefBase): RefRows['city'][] {
    let rows = withBonus.get(ref);
    if (!rows) {
        rows = ref.RefMgrcity.getRefAll().filter(({ cityAdd }) => Object.keys(cityAdd).length);
        withBonus.set(ref, rows);
    }
    return rows;
}

/** A hero joins the player. */
export function bringHero(turn: Turn, heroId: number): void {
    const { role, ref } = turn;
    const row = ref.RefMgrhero.getRef('resId', heroId);
    if (!row || row.ignore) refuse('notFound');
    role.CmdHero[heroId] = newHero(heroId, meansOf(turn.roleNow, turn.state, ref), ref);
    role.heroesInWorld[heroId] = atHome(heroId);
}

/** A hero who stands in the main city and has no soldiers with him. */
const atHome = (resId: number): CmdHeroWorld => ({
    resId,
    formationIndex: 0,
    produceCityId: 0,
    produceType: 0,
    cityId: 0,
    battleIndex: 0,
    lastHuntTime: 0,
    firstSoldierNumber: 0,
    secondSoldierNumber: 0,
});

/** The hero has all the soldiers that he can lead: those whom nobody plays find them at home. */
export function fillRanks({ role }: Turn, heroId: number): void {
    const [front, rear] = role.CmdHero[heroId]!.cmdHeroSoldierInfo;
    Object.assign(role.heroesInWorld[heroId]!, {
        firstSoldierNumber: front!.armyNumber,
        secondSoldierNumber: rear!.armyNumber,
    });
}

/** What a player gets for heroes who are with him already: the fragments that would make them. */
export function fragmentsOf(heroId: number, number: number, ref: RefBase): Goods {
    const { quality } = ref.RefMgrhero.getRef('resId', heroId)!;
    return {
        resId: heroId + ref.RefMgridConfig.getRef('key', 'heroFragment').fragmentFormula,
        number: number * ref.RefMgrheroQuality.getRef('quality', quality)!.compose,
    };
}

/** The key of a hero's march, here and in the client's cache. */
export const marchKey = (heroId: number, roleId: number): string => `${heroId},${roleId}`;

/** Whether the hero marches or fights. */
function isInField({ state, before, role, roleId }: Turn, heroId: number): boolean {
    const { produceType = 0, cityId = 0 } = role.heroesInWorld[heroId] ?? {};
    return (
        produceType > LIGHT_WORK ||
        !!state.world.CmdWorldCity[cityId]?.state ||
        marchKey(heroId, roleId) in before.world.CmdMarch
    );
}

/** Whether the hero marches, fights or explores: then nothing about him that a fight reads may change. */
export function isAway(turn: Turn, heroId: number): boolean {
    const { tlCmdHeroExplore, endTime } = turn.role.exploration;
    // Who is back is free, also while the player hasn't looked at what he has found.
    const explores = turn.now < endTime && tlCmdHeroExplore.some(({ resId }) => resId === heroId);
    return explores || isInField(turn, heroId);
}

/** What a hero wears stays with him as long as he marches or fights: nobody else fights with it meanwhile. */
export function checkCanChange(turn: Turn, ...heroIds: number[]): void {
    if (heroIds.some((id) => isInField(turn, id))) refuse('wearerAway');
}

/** Brings a hero's figures up to date after he has changed, and returns how much power he has gained or lost. */
export function strengthen(turn: Turn, heroId: number): string {
    const role = turn.roleNow;
    const before = role.CmdHero[heroId]!;
    const now = measured(before, meansOf(role, turn.state, turn.ref), turn.ref);
    turn.role.CmdHero[heroId] = now;
    return String(BigInt(now.infactPower) - BigInt(before.infactPower));
}

/** Runs after every turn, since much changes more than one hero: a legend's star, research, a second general's growth. */
export function updateStrength(turn: Turn): void {
    const role = turn.roleNow;
    const before = turn.before.roles[turn.roleId];
    const causes = ['CmdHero', 'CmdEquip', 'CmdTech', 'CmdSoldierTech'] as const;
    const isSame =
        before &&
        turn.state.season === turn.before.season &&
        before.CmdRole.force === role.CmdRole.force &&
        causes.every((type) => role[type] === before[type]);
    if (!isSame) measureAll(turn);
}

/** Reckons anew how strong all of the player's heroes are. */
export function measureAll(turn: Turn): void {
    const role = turn.roleNow;
    const means = meansOf(role, turn.state, turn.ref);
    let power = 0n;
    for (const hero of means.heroes) {
        // Somebody may have taken him out of the tables: the others go on.
        if (!turn.ref.RefMgrhero.getRef('resId', hero.resId)) {
            console.error(`role ${turn.roleId}: there is no hero ${hero.resId} any more`);
            continue;
        }
        const now = measured(hero, means, turn.ref);
        if (!isDeepStrictEqual(now, hero)) turn.role.CmdHero[hero.resId] = now;
        power += BigInt(now.infactPower);
    }
    if (role.CmdRole.infactPower !== String(power)) turn.role.CmdRole.infactPower = String(power);
}

/** Tells the player where his heroes now are; no record of the client's cache does. */
export function tellOfHeroes(turn: Turn): void {
    const { heroesInWorld, teams } = turn.roleNow;
    const before = turn.before.roles[turn.roleId]?.heroesInWorld;
    if (heroesInWorld === before) return;
    const tlCmdHeroWorld = Object.values(heroesInWorld).filter((one) => one !== before?.[one.resId]);
    if (!tlCmdHeroWorld.length) return;
    const after = teamsAfter(teams, tlCmdHeroWorld);
    if (after.join() !== teams.join()) turn.role.teams = after;
    if (before) turn.push('CmdHeroWorldBroMsg', { tlCmdHeroWorld });
}
