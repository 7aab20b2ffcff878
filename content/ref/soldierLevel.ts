import { component, int, ref, table, text } from '#tools/ref/table';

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
        /** The animation package of the attacker; with `Npc` for soldiers that no player leads. */
        atkAniUrl: text,
        defAniUrl: text,
        atkAniUrlNpc: text,
        defAniUrlNpc: text,
        aniShadow: component,
        aniShadowNPC: component,
    },
    rows: [],
});
