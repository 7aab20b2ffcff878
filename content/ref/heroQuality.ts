import { component, int, table } from '#tools/ref/table';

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
    rows: [],
});
