import { int, table } from '#tools/ref/table';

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
    rows: [],
});
