/*
 * Builds the shop's rows by walking `COLOURS` and taking the learnable skills of each colour in
 * turn, priced by that colour. Ids are positions in this walk, so another skill or another order
 * of colours renumbers the rows behind it.
 */
import { SkillType } from '#app/ref/skillRules';
import { type Goods, rowOf, table } from '#tools/ref/table';
import { diamond, power } from './_goods';
import { BLACK_GOLD, BLUE, GREEN, ORANGE, PURPLE, RED } from './_quality';
import { limitedColumns, sold } from './_shops';
import { skills } from './_skills';
import idConfig from './idConfig';

/** Five fragments, by the colour of the skill. */
const PRICES: Record<number, Goods> = {
    [PURPLE]: diamond(60),
    [ORANGE]: diamond(120),
    [RED]: diamond(240),
    [BLUE]: power(20_000),
    [GREEN]: power(10_000),
};
/** In the order of the shop. */
const COLOURS = [PURPLE, ORANGE, RED, BLUE, GREEN];

/**
 * Added to a skill's id, it gives the id of its fragments.
 */
const { fragmentFormula } = rowOf(idConfig, 'skillFragment');
const LEARNED = [SkillType.hero, SkillType.front, SkillType.rear, SkillType.assist];
/**
 * A colour that is missing from `COLOURS` drops its skills from the shop without an error.
 */
const learned = skills.filter(({ type, quality }) => LEARNED.includes(type) && quality < BLACK_GOLD);

/** The skill shop: fragments of all that heroes can learn. */
export default table({
    key: ['id'],
    columns: limitedColumns,
    standsFor: 'nothing',
    rows: COLOURS.flatMap((colour) => learned.filter(({ quality }) => quality === colour)).map((skill, i) => ({
        id: i + 1,
        ...sold({ resId: skill.id + fragmentFormula, number: 5 }, PRICES[skill.quality]!, 10),
        discount: [2, 4, 6, 8, 10, 10, 10, 10],
    })),
});
