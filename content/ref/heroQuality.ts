import { component, int, table } from '#tools/ref/table';
import { HERO_FRAGMENTS } from './_quality';

/** What differs by the quality of a hero. */
export default table({
    key: ['quality'],
    columns: {
        quality: int,
        /** Fragments that make a hero of this quality. */
        compose: int,
        /** The ring under such a hero in battle. */
        aniQuan: component,
    },
    rows: HERO_FRAGMENTS.map((compose, quality) => ({
        quality,
        compose,
        aniQuan: `ui://soldier_战场站位/组件_光圈_${quality}`,
    })),
});
