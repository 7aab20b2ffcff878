import { int, list, table, text } from '#tools/ref/table';
import { armyColumns, armyOf, powerOf } from './_army';
import { range } from './_curves';
import { heroes, type Hero, type HeroName } from './_heroes';

/** Five for each stage of the relics. Who gets to the first ones with his chapter wins them at once, without luck. */
const STAGES = 34;
const FIRST_LEVEL = 18;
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
    standsFor: 'nothing',
    rows: range(1, STAGES).flatMap((stage) => {
        const level = FIRST_LEVEL + Math.min(stage, EASY) - 1 + LEVELS_PER_STAGE * Math.max(stage - EASY, 0);
        return range(1, 5).map((place) => {
            const [name] = people[(5 * stage + place) % people.length]!;
            return {
                ...armyOf(5 * (stage - 1) + place, name, name, level),
                equips: [],
                equipsNumber: 0,
                evolute: 0,
                npcInfactPower: powerOf(level),
            };
        });
    }),
});
