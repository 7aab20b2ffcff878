import { component, int, ref, table, text } from '#tools/ref/table';
import { range, through } from './_curves';
import { soldiers, steps } from './_soldiers';

/** Strength in steps of growth. Research brings players to level 3; stronger armies of the dead go beyond. */
const strength = through([1, 5], [3, 15], [10, 150]);
/** The dead look worse the stronger they are: from level 1, 4 and 7 on. */
const GROWN: Record<string, readonly string[]> = {
    感染者: ['感染者', '腐化者', '狂化者'],
    利爪: ['利爪', '铁爪', '血爪'],
    刀锋: ['刀锋', '双刃', '屠夫'],
};
const deadAt = (dead: string, level: number): string => GROWN[dead]![Math.min(Math.floor((level - 1) / 3), 2)]!;
const SHADOW = 'ui://soldier_战场站位/组件_投影_人物';

/** The strength and the look of soldiers by level. */
export default table({
    key: ['resId', 'level'],
    columns: {
        resId: ref('soldier'),
        level: int,
        attack: int,
        defence: int,
        speed: int,
        armyNumber: int,
        /** The animation package in the barracks, and those of attackers and defenders; with `Npc` for soldiers that no player leads. */
        aniUrl: text,
        atkAniUrl: text,
        defAniUrl: text,
        atkAniUrlNpc: text,
        defAniUrlNpc: text,
        aniShadow: component,
        aniShadowNPC: component,
    },
    rows: soldiers.flatMap((soldier) =>
        range(1, 10).map((level) => ({
            resId: soldier.resId,
            level,
            ...steps(soldier, strength(level)),
            speed: soldier.speed,
            aniUrl: `soldierAni_${soldier.name}_正面`,
            atkAniUrl: `soldierAni_${soldier.name}_背面`,
            defAniUrl: `soldierAni_${soldier.name}守军_正面`,
            atkAniUrlNpc: `soldierAni_${deadAt(soldier.dead, level)}_背面`,
            defAniUrlNpc: `soldierAni_${deadAt(soldier.dead, level)}_正面`,
            aniShadow: SHADOW,
            aniShadowNPC: SHADOW,
        })),
    ),
});
