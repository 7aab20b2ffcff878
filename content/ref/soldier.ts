import { SkillType } from '#app/ref/skillRules';
import { int, list, picture, ref, table, text } from '#tools/ref/table';
import { skills } from './_skills';
import { soldiers } from './_soldiers';

const known = skills.filter(({ type }) => type === SkillType.soldier);

/** The kinds of soldiers. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        /** Thousandths of its attack that a blow is worth. */
        atkRate: int,
        /** What a blow between equals takes: thousandths of the soldiers who strike. */
        maxDamage: int,
        /** The first is the one that this kind is known for. */
        skill: list(ref('skill')),
        typeIcon: picture,
    },
    rows: soldiers.map(({ resId, name }, i) => ({
        resId,
        name,
        atkRate: 1000,
        maxDamage: 300,
        skill: [known[i]!.id],
        typeIcon: `ui://图标_兵种/${name}`,
    })),
});
