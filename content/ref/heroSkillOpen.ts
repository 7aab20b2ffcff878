import { MORE_SLOTS } from '#app/game/model/hero/heroSkillRules';
import { SkillType } from '#app/ref/skillRules';
import { int, table } from '#tools/ref/table';

type Slot = [heroLevel: number, heroStar: number];

/** The slots for each type of skills, from the first on. Stars are grades: 30 is the first purple one, 60 orange. */
const slots: [type: SkillType, ...Slot[]][] = [
    [SkillType.hero, [1, 0], [30, 30], [60, 60]],
    [SkillType.front, [1, 0], [15, 0], [30, 5], [50, 30], [80, 60]],
    [SkillType.rear, [1, 0], [15, 0], [30, 5], [50, 30], [80, 60]],
    [SkillType.assist, [20, 0], [50, 30], [90, 60]],
    [SkillType.bond, [25, 0]],
];

/** When the skill slots of a hero open. Slots without a row open by technology. */
export default table({
    key: ['type', 'index'],
    columns: {
        /** The `type` of the skills in the slot. */
        type: int,
        index: int,
        heroLevel: int,
        /** A grade. */
        heroStar: int,
    },
    standsFor: ['type'],
    rows: slots.flatMap(([type, ...own]) =>
        own.map(([heroLevel, heroStar], i) => {
            const isBeyond = i >= (MORE_SLOTS[type] ?? own.length);
            return { type, index: i + 1 + Number(isBeyond), heroLevel, heroStar };
        }),
    ),
});
