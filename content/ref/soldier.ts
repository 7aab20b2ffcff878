import { SkillType } from '#app/ref/skillRules';
import { int, list, picture, ref, table, text } from '#tools/ref/table';
import { skills } from './_skills';
import { soldiers } from './_soldiers';

const known = skills.filter(({ type }) => type === SkillType.soldier);

const WORDS: Record<string, string> = {
    步兵: '举着盾站在最前面。在步兵营训练。',
    骑兵: '最先到，也最先回来。在骑兵营训练。',
    射手: '离得远，所以话最多。在射手营训练。',
    战车: '慢，但是没有人敢催。在战车营训练。',
};

/** The kinds of soldiers. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        desc: text,
        /** Thousandths of its attack that a blow is worth. */
        atkRate: int,
        /** What a blow between equals takes: thousandths of the soldiers who strike. */
        maxDamage: int,
        /** The first is the one that this kind is known for. */
        skill: list(ref('skill')),
        typeIcon: picture,
    },
    standsFor: ['name'],
    rows: soldiers.map(({ resId, name, harm }, i) => ({
        resId,
        name,
        desc: WORDS[name]!,
        atkRate: 1000,
        maxDamage: harm,
        skill: [known[i]!.id],
        typeIcon: `ui://图标_兵种/${name}`,
    })),
});
