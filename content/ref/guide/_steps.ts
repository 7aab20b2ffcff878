import { int, list, optional, ref, table, text, type Kind } from '#tools/ref/table';

/** One thing that a step does: the name of the step kind and its settings. */
interface Item {
    readonly type: string;
    readonly params: object;
}
const item: Kind<Item> = ({ type }) => (type ? undefined : 'has no type');

interface Step {
    readonly id: number;
    readonly script: readonly Item[];
    /** The name of the rewards in the section's `stepRewards` that this step shows. */
    readonly rewards?: string;
}

/** The steps of a section of the tutorial, in the order in which they play. */
export const steps = (section: number, rows: readonly Step[]) =>
    table({
        key: ['id'],
        columns: { guideSectionResId: ref('guideSection'), id: int, script: list(item), rewards: optional(text) },
        rows: rows.map((row) => ({ guideSectionResId: section, ...row })),
        plain: true,
    });
