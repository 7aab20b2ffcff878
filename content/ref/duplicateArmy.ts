import { int, list, table, text } from '#tools/ref/table';
import { armyColumns, armyOf, powerOf } from './_army';
import { range } from './_curves';
import { heroes, type Hero, type HeroName } from './_heroes';

/** Five for each stage of the relics. The first stages suit the level at which players get there. */
const STAGES = 34;
const FIRST_LEVEL = 25;
const EASY = 4;
const LEVELS_PER_STAGE = 4;

const people = Object.entries(heroes) as [HeroName, Hero][];

/** The armies of the campaign. */
export default table({
    key: ['id'],
    columns: {
        ...armyColumns,
        equips: list(text),
        equipsNumber: int,
        evolute: int,
        npcInfactPower: int,
    },
    rows: range(1, STAGES).flatMap((stage) => {
        const level = Math.max(FIRST_LEVEL, Math.round(FIRST_LEVEL + (stage - EASY) * LEVELS_PER_STAGE));
        return range(1, 5).map((place) => {
            const [name] = people[(5 * stage + place) % people.length]!;
            return {
                ...armyOf(5 * (stage - 1) + place, name, name, level),
                ...{ equips: [], equipsNumber: 0, evolute: 0, npcInfactPower: powerOf(level) },
            };
        });
    }),
});
