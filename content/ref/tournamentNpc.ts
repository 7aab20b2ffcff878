import { int, list, ref, table, text } from '#tools/ref/table';
import { powerOf } from './_army';
import { range } from './_curves';
import { nameOf } from './_names';
import army from './army';

const SEATS = 1024;
/** As many as a line-up ever has places. */
const HEROES = 8;
/** People whom any mode can send: the id tells how strong they are. */
const people = army.rows.filter(({ id }) => id > 3000 && id <= 3200);
const heads = [...new Set(people.map(({ heroResId }) => heroResId))];
/** Of the weakest, and what the strongest has more. Most are weak. */
const [LOWEST, MORE] = [4, 120];

/** From a level up, everybody once. */
function teamOf(level: number) {
    const team = new Map<number, (typeof people)[number]>();
    for (const one of people) if (one.heroLevel >= level && !team.has(one.heroResId)) team.set(one.heroResId, one);
    return [...team.values()].slice(0, HEROES);
}

/** Who takes the seats of the tournament that nobody else has. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        /** His portrait. */
        heroResId: text,
        /** Who fights for him, in that order: as many as the line-up has places. */
        npc: list(ref('army')),
        /** The power of each of them, on average. */
        npcInfactPower: int,
    },
    standsFor: 'nothing',
    rows: range(1, SEATS).map((id) => {
        const team = teamOf(LOWEST + Math.round(MORE * (id / SEATS) ** 4));
        return {
            id,
            name: nameOf(id),
            heroResId: String(heads[(7 * id) % heads.length]),
            npc: team.map((one) => one.id),
            npcInfactPower: Math.round(team.reduce((sum, one) => sum + powerOf(one.heroLevel), 0) / HEROES),
        };
    }),
});
