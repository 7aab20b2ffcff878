/*
 * Plays thousands of seeded fights and holds their outcomes against bounds: how long they last,
 * how often the stronger side wins, what a single skill is worth, and whether the forecast for a
 * garrison holds. Heroes of all stages are built once when the module loads and shared by the
 * tests. The first three runs also collect winners and losers in `met`, which the test that lists
 * heroes by quality reads later, so those must come before it. Bounds are mostly checked on the
 * worst case rather than on an average.
 */
import { expect, test } from 'vitest';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { type Chance, chanceOf, powerWith, strengthOf, together } from '#app/game/model/world/garrisonRules';
import { SkillType } from '#app/ref/skillRules';
import { pick, roll } from '../chance';
import { openTables } from '../tables';
import { duel, percent, somebody, wins, winsDuel } from '../testing/duels';
import { evenly } from '../testing/grownHeroes';
import { allHelp, HELP, helpedHero, type Known } from '../testing/helpedHeroes';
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

/** All heroes of two players at every stage of growth, the weakest first: untaught, taught, and with all that helps them. */
const stages = [0.02, 0.1, 0.25, 0.5, 0.75, 1].flatMap((stage) =>
    [
        { growth: evenly(stage, false), help: {} },
        { growth: evenly(stage, true), help: {} },
        { growth: evenly(stage, true), help: allHelp(stage) },
    ].map(({ growth, help }) =>
        [1, 2].map((roleId) =>
            heroIds
                .map((id) => helpedHero(ref, id, growth, help, { chance: id }, roleId))
                .toSorted((a, b) => a.power - b.power)
                .map(({ fighter }) => fighter),
        ),
    ),
);

/** First pairs of those fights, in which any heroes meet who have grown alike. */
const met: { winner: Fighter; loser: Fighter }[] = [];

// The last number is the least share, in percent, of fights that take three to seven rounds. It
// must hold at the worst of the 18 combinations of stage and help, not on average.
test.each([
    ['heroes', 1, 65],
    ['teams', 3, 50],
    ['armies', 12, 50],
])('most pairs fight for three to seven rounds at every stage of growth, between %s', (who, number, least) => {
    const luck = { chance: 1 };
    const told = stages.map((sides) => {
        const rounds: number[] = [];
        // The seeds are split among the combinations and again by team size, since larger teams
        // fight more pairs: 2000 / 18 gives 111 fights for single heroes, 37 for teams of three
        // and 9 for armies of twelve.
        for (let seed = 1; seed <= SEEDS / stages.length / number; seed++) {
            const [atk, def] = sides.map((all) => {
                const left = [...all];
                // Draws without putting back, so no hero stands twice on one side. It takes them
                // out of the copy `left`, because the lists in `stages` serve other tests too.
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
            // The first batch is between the two who were drawn first, both still with full rows.
            // Later batches count for the rounds but not for `met`.
            const pair = [atk![0]!, def![0]!] as const;
            const isWon = batches[0]!.winner === BattleFightType.atk;
            met.push({ winner: pair[isWon ? 0 : 1], loser: pair[isWon ? 1 : 0] });
        }
        return percent(rounds.filter((count) => count >= 3 && count <= 7).length, rounds.length);
    });
    expect(Math.min(...told), told.join()).toBeGreaterThanOrEqual(least);
});

test('so do equals, and few of them are done within two, however much helps them', () => {
    const told = stages.map(([side]) => {
        const rounds = Array.from({ length: SEEDS / 20 }, (_, seed) => {
            // The side is sorted by power, so two neighbours are nearly equal. The remainder by
            // one less than the length keeps a second hero behind the first: with 50 heroes the
            // last pair starts at 48 and takes 48 and 49.
            const [atk, def] = side!.slice(seed % (heroIds.length - 1));
            return duel(ref, atk!, def!, seed).batches[0]!.rounds.length;
        });
        const share = (first: number, last: number): number =>
            percent(rounds.filter((count) => count >= first && count <= last).length, rounds.length);
        return { short: share(1, 2), usual: share(3, 7) };
    });
    expect(Math.max(...told.map(({ short }) => short)), JSON.stringify(told)).toBeLessThanOrEqual(15);
    expect(Math.min(...told.map(({ usual }) => usual)), JSON.stringify(told)).toBeGreaterThanOrEqual(55);
});

/** So many times likelier to win than others of his quality, or less likely, is out of line: told, since it may be meant. */
const TOO_MUCH = 3;

test('heroes are told beside those of their quality', async ({ annotate, skip }) => {
    // When this test runs alone, no fights have been collected and there is nothing to tell.
    skip(!met.length, 'nobody has fought');
    const heroes = heroIds.map((id) => {
        const { name, quality } = ref.RefMgrhero.getRef('resId', id)!;
        const won = met.filter(({ winner }) => winner.heroResId === id).length;
        const lost = met.filter(({ loser }) => loser.heroResId === id).length;
        // One is added to both counts so that a hero who never lost does not divide by zero, and
        // one who never won does not get 0: five won and none lost make 6.
        return { name, quality, share: percent(won, won + lost), odds: (won + 1) / (lost + 1) };
    });
    const rows = ref.RefMgrresheroquality.getRefAll().flatMap(({ quality }) => {
        const like = heroes.filter((one) => one.quality === quality).toSorted((a, b) => b.odds - a.odds);
        if (!like.length) return [];
        const usual = like[Math.floor(like.length / 2)]!.odds;
        // Looks both ways from the middle hero of the quality: with usual odds of 1, odds of 4 are
        // out of line, and so are 0.25, while 2.5 and 0.5 are not.
        const isOut = ({ odds }: { odds: number }): boolean => Math.max(odds / usual, usual / odds) > TOO_MUCH;
        return like.map((one) => `${one.name} ${one.share}${isOut(one) ? ' OUT OF LINE' : ''}`).join(', ');
    });
    await annotate(['Heroes who have grown alike: fights won of a hundred, by quality', ...rows].join('\n'));
});

/** People of all stages. */
const people = Array.from({ length: SEEDS / 2 }, (_, i) => {
    const luck = { chance: i };
    // The power of 1.5 draws more people towards the early stages: a roll of 0.25 becomes stage
    // 0.125. The roll comes first, and the same luck then goes on to make the person.
    return somebody(ref, luck, roll(luck) ** 1.5);
});

test('power tells who wins, whatever soldiers he leads', () => {
    const kindOf = ({ fighter }: Known): string => fighter.rows.map(({ resId }) => resId).join();
    const kinds = [...new Set(people.map(kindOf))].map((kind) => people.filter((one) => kindOf(one) === kind));
    // Each pair of kinds meets once, since `slice(i + 1)` leaves out the kind itself and those
    // already compared: three kinds make three pairs.
    const equal = kinds.flatMap((own, i) => kinds.slice(i + 1).map((other) => wins(ref, own, other, SEEDS / 4)));
    expect(Math.min(...equal), equal.join()).toBeGreaterThanOrEqual(40);
    expect(Math.max(...equal), equal.join()).toBeLessThanOrEqual(60);
    // Here each kind meets all kinds, itself included, and in both roles, because it now matters
    // which of the two has the greater power.
    const tenthMore = kinds.flatMap((own) => kinds.map((other) => wins(ref, own, other, SEEDS / 20, 1 / 1.1)));
    expect(Math.min(...tenthMore), tenthMore.join()).toBeGreaterThanOrEqual(60);
});

test.each([
    { what: 'growth alone', isTaught: false, help: () => ({}) },
    { what: 'skills', isTaught: true, help: () => ({}) },
    ...HELP.map((what) => ({ what, isTaught: false, help: (stage: number) => ({ [what]: stage }) })),
    { what: 'everything', isTaught: true, help: allHelp },
])('power tells who wins, whatever has made him strong: $what', ({ isTaught, help }) => {
    const own = heroIds.flatMap((id, i) =>
        [0, 1, 2, 3].map((part) => {
            // Spreads each hero over the four quarters of growth, a little further for each next
            // hero: with 50 heroes the first stands at 0.005, 0.255, 0.505 and 0.755, and the last
            // reaches 1. No stage is 0.
            const stage = (part + (i + 1) / heroIds.length) / 4;
            return helpedHero(ref, id, evenly(stage, isTaught), help(stage), { chance: id + part });
        }),
    );
    const share = wins(ref, own, people, SEEDS / 4);

    expect([share >= 40, share <= 60], String(share)).toEqual([true, true]);
});

test('between equals one notices each skill that somebody has learned', () => {
    const growth = { ...evenly(0.25, false), skillLevel: 4 };
    const heroes = heroIds.map((id) => helpedHero(ref, id, growth, {}, { chance: id }).fighter);
    // The order matters: the first two are looked up by the place of the row, 0 in front and 1
    // behind. The third goes to the hero's own list instead.
    const types = [SkillType.front, SkillType.rear, SkillType.assist];
    const drills = types.flatMap((type) => ref.RefMgrskill.getTlRef('type', type)!);
    const shares = drills.flatMap(({ resId, commonId, type, name }) => {
        // Keeps one row of the table for each skill, the one at level 4, so that it matches the
        // level of the heroes' other skills.
        if (resId !== commonId + growth.skillLevel) return [];
        /** The same hero with the skill, or without. */
        const taught = (hero: Fighter, isTaught: boolean): Fighter => {
            // Takes the skill out before adding it, so whoever knows it already neither has it
            // twice nor keeps it when he should be without.
            const list = (skills: readonly number[], place: SkillType): number[] => [
                ...skills.filter((id) => id !== resId),
                ...(isTaught && place === type ? [resId] : []),
            ];
            const one = withRows(hero, ({ skills }, place) => ({ skills: list(skills, types[place]!) }));
            return { ...one, skills: list(hero.skills, SkillType.assist) };
        };
        let won = 0;
        for (let seed = 1; seed <= SEEDS / 8; seed++) {
            const one = heroes[seed % heroes.length]!;
            if (winsDuel(ref, taught(one, true), taught(one, false), seed)) won++;
        }
        return { name, share: percent(won, SEEDS / 8) };
    });
    expect(shares.filter(({ share }) => share < 55)).toEqual([]);
});

test('what the march dialog says of a garrison comes true', () => {
    const luck = { chance: 9 };
    const garrisons = ref.RefMgrcity.getRefAll()
        .map((city) => city.armyList_season_1)
        .filter((guards) => guards.length && guards.reduce((sum, { number }) => sum + number, 0) <= 8);
    const told: Record<Chance, boolean[]> = { 占优: [], 相当: [], 不足: [] };
    for (let seed = 1; seed <= SEEDS / 2; seed++) {
        const guards = pick(luck, garrisons, () => 1);
        const { power } = strengthOf(guards, ref);
        const number = 1 + Math.floor(5 * roll(luck));
        // Aims at 0.8 to 1.3 times the garrison's power, so that all three forecasts come up. The
        // cube root shares it out among the team: for a power of 1000 a single hero needs 1000,
        // but each of four about 630.
        const wanted = ((0.8 + 0.5 * roll(luck)) * power) / Math.cbrt(number);
        const near = people.filter((one) => Math.abs(one.power / wanted - 1) < 0.1);
        if (!near.length) continue;
        const team = Array.from({ length: number }, () => pick(luck, near, () => 1));
        const share = 0.6 + 0.4 * roll(luck);
        const heroes = team.map(({ fighter }, i) => {
            // Only the living soldiers shrink, while `initLife` stays, so the rows count as worn
            // down and not as smaller ones.
            const hero = withRows(fighter, ({ life }) => ({ life: Math.round(share * life) }));
            // The same person may be picked twice for a team, so each place gets a number of its
            // own. The garrison counts down from -1 and cannot collide with these.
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
    // The values come in the order in which `told` lists its keys, and the bounds below rely on
    // it: the first forecast must win at least 85 of a hundred, the second 30 to 85, the third at
    // most 15.
    const wins = Object.values(told).map((all) => percent(all.filter(Boolean).length, all.length));
    expect([wins[0]! >= 85, wins[1]! >= 30 && wins[1]! <= 85, wins[2]! <= 15], wins.join()).toEqual([true, true, true]);
});
