import { int, list, table, text } from '#tools/ref/table';
import { armyColumns } from './_army';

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
    rows: [],
});
