import { expect, test } from 'vitest';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { type Chance, chanceOf, powerWith, strengthOf, together } from '#app/game/model/world/garrisonRules';
import { SkillType } from '#app/ref/skillRules';
import { pick, roll } from '../chance';
import { openTables } from '../tables';
import { evenly, fightersOf, grownHero } from '../testing/grownHeroes';
import { withRows, type Fighter } from './Fighter';
import { fight } from './fight';
import { npcFighter } from './npcFighter';

/*
 * What players may count on: fights are long enough for bonds, order and skills to decide something, and the power that they
 * read tells who is stronger. Whoever changes soldiers, skills, bonuses or how blows are reckoned finds out here.
 */

const SEEDS = 2000;
const ref = openTables();
const heroIds = ref.RefMgrhero.getRefAll().flatMap(({ resId, ignore }) => (ignore ? [] : resId));

const percent = (part: number, all: number): number => Math.round((100 * part) / all);
const winsAttack = (atk: Fighter, def: Fighter, seed: number): boolean =>
    fight(
        ref,
        [
            { force: 1, heroes: [atk] },
            { force: 2, heroes: [def] },
        ],
        seed,
    ).winner === BattleFightType.atk;

test.each([
    ['equals', 1, 55],
    ['heroes', 1, 65],
    ['teams', 3, 50],
    ['armies', 12, 50],
])('most pairs fight for three to seven rounds at every stage of growth, between %s', (who, number, least) => {
    const stages = [0.02, 0.1, 0.25, 0.5, 0.75, 1].flatMap((stage) => [evenly(stage, false), evenly(stage, true)]);
    const luck = { chance: 1 };
    const told = stages.map((growth) => {
        const heroes = heroIds
            .map((id) => grownHero(ref, id, growth))
            .toSorted((a, b) => Number(a.infactPower) - Number(b.infactPower));
        const sides = [1, 2].map((roleId) => fightersOf(ref, roleId, heroes));
        const rounds: number[] = [];
        for (let seed = 1; seed <= SEEDS / stages.length / number; seed++) {
            const first = seed % (heroes.length - 1);
            const [atk, def] = sides.map((all, i) => {
                if (who === 'equals') return [all[first + i]!];
                const left = [...all];
                return Array.from(
                    { length: number },
                    () => left.splice(left.indexOf(pick(luck, left, () => 1)), 1)[0]!,
                );
            });
            const { batches } = fight(
                ref,
                [
                    { force: 1, heroes: atk! },
                    { force: 2, heroes: def! },
                ],
                seed,
            );
            rounds.push(...batches.map((batch) => batch.rounds.length));
        }
        return percent(rounds.filter((count) => count >= 3 && count <= 7).length, rounds.length);
    });
    expect(Math.min(...told), told.join()).toBeGreaterThanOrEqual(least);
});

interface Known {
    readonly fighters: readonly Fighter[];
    readonly power: number;
}

/** People of all stages, grown in their own ways, by the kinds of soldiers that they lead. */
function population(): Known[][] {
    const luck = { chance: 5 };
    const kinds = new Map<string, Known[]>();
    for (let i = 0; i < SEEDS / 2; i++) {
        const stage = roll(luck) ** 1.5;
        const some = (): number => Math.min(stage * (0.6 + 0.8 * roll(luck)), 1);
        const { level } = evenly(stage, false);
        const { grade } = evenly(some(), false);
        const { soldierGrade } = evenly(some(), false);
        const { skillLevel } = evenly(some(), false);
        const growth = { level, grade, soldierGrade, skillLevel, isTaught: roll(luck) < 0.5 };
        const hero = grownHero(
            ref,
            pick(luck, heroIds, () => 1),
            growth,
        );
        const kind = hero.cmdHeroSoldierInfo
            .map(({ resId }) => ref.RefMgrsoldier.getRef('resId', resId)!.name)
            .join('');
        const known = {
            fighters: [1, 2].flatMap((id) => fightersOf(ref, id, [hero])),
            power: Number(hero.infactPower),
        };
        kinds.set(kind, [...(kinds.get(kind) ?? []), known]);
    }
    return [...kinds.values()];
}

test('power tells who wins, whatever soldiers he leads', () => {
    const kinds = population();
    /** How often the first kind wins when it has so much more power. */
    const wins = (own: readonly Known[], other: readonly Known[], more: number, tries = SEEDS / 2): number => {
        let won = 0;
        for (let seed = 1; seed <= tries; seed++) {
            const one = own[seed % own.length]!;
            const distance = ({ power }: Known): number => Math.abs(Math.log((power * more) / one.power));
            const rival = other.reduce((best, next) => (distance(next) < distance(best) && next !== one ? next : best));
            const isAttacker = seed % 2 === 0;
            const [atk, def] = isAttacker ? [one, rival] : [rival, one];
            if (winsAttack(atk.fighters[0]!, def.fighters[1]!, seed) === isAttacker) won++;
        }
        return percent(won, tries);
    };
    const equal = kinds.flatMap((own, i) => kinds.slice(i + 1).map((other) => wins(own, other, 1)));
    expect(Math.min(...equal), equal.join()).toBeGreaterThanOrEqual(40);
    expect(Math.max(...equal), equal.join()).toBeLessThanOrEqual(60);
    const tenthMore = kinds.flatMap((own) => kinds.map((other) => wins(own, other, 1.1, SEEDS / 20)));
    expect(Math.min(...tenthMore), tenthMore.join()).toBeGreaterThanOrEqual(60);
});

test('between equals one notices each skill that somebody has learned', () => {
    const growth = { ...evenly(0.25, false), skillLevel: 4 };
    const heroes = heroIds.map((id) => grownHero(ref, id, growth));
    const sides = [1, 2].map((roleId) => fightersOf(ref, roleId, heroes));
    const types = [SkillType.front, SkillType.rear, SkillType.assist];
    const drills = types.flatMap((type) => ref.RefMgrskill.getTlRef('type', type)!);
    const shares = drills.flatMap(({ resId, commonId, type, name }) => {
        if (resId !== commonId + growth.skillLevel) return [];
        /** The same hero with the skill, or without. */
        const taught = (hero: Fighter, isTaught: boolean): Fighter => {
            const list = (skills: readonly number[], place: SkillType): number[] => [
                ...skills.filter((id) => id !== resId),
                ...(isTaught && place === type ? [resId] : []),
            ];
            const one = withRows(hero, ({ skills }, place) => ({ skills: list(skills, types[place]!) }));
            return { ...one, skills: list(hero.skills, SkillType.assist) };
        };
        let won = 0;
        for (let seed = 1; seed <= SEEDS / 4; seed++) {
            const isAttacker = seed % 2 === 0;
            const [atk, def] = sides.map((all) => all[seed % all.length]!);
            if (winsAttack(taught(atk!, isAttacker), taught(def!, !isAttacker), seed) === isAttacker) won++;
        }
        return { name, share: percent(won, SEEDS / 4) };
    });
    expect(shares.filter(({ share }) => share < 55)).toEqual([]);
});

test('what the march dialog says of a garrison comes true', () => {
    const luck = { chance: 9 };
    const garrisons = ref.RefMgrcity.getRefAll()
        .map((city) => city.armyList_season_1)
        .filter((guards) => guards.length && guards.reduce((sum, { number }) => sum + number, 0) <= 8);
    const people = population().flat();
    const told: Record<Chance, boolean[]> = { 占优: [], 相当: [], 不足: [] };
    for (let seed = 1; seed <= SEEDS / 2; seed++) {
        const guards = pick(luck, garrisons, () => 1);
        const { power } = strengthOf(guards, ref);
        const number = 1 + Math.floor(5 * roll(luck));
        const wanted = ((0.8 + 0.5 * roll(luck)) * power) / Math.cbrt(number);
        const near = people.filter((one) => Math.abs(one.power / wanted - 1) < 0.1);
        if (!near.length) continue;
        const team = Array.from({ length: number }, () => pick(luck, near, () => 1));
        const share = 0.6 + 0.4 * roll(luck);
        const heroes = team.map(({ fighters }, i) => {
            const hero = withRows(fighters[0]!, ({ life }) => ({ life: Math.round(share * life) }));
            return { ...hero, roleId: i + 1 };
        });
        const armies = guards.flatMap(({ id, number: count }) => Array<number>(count).fill(id));
        const defence = armies.map((id, i) => npcFighter(ref, ref.RefMgrarmy.getRef('id', id)!, -1 - i));
        const { winner } = fight(
            ref,
            [
                { force: 1, heroes },
                { force: 4, heroes: defence },
            ],
            seed,
        );
        const own = together(team.map((one) => powerWith(share, one.power)));
        told[chanceOf(own, power)].push(winner === BattleFightType.atk);
    }
    const wins = Object.values(told).map((all) => percent(all.filter(Boolean).length, all.length));
    expect([wins[0]! >= 85, wins[1]! >= 30 && wins[1]! <= 85, wins[2]! <= 15], wins.join()).toEqual([true, true, true]);
});
