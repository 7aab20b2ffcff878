/*
 * Compares neighbouring star rows to tell which value changes in up to five steps after a grade,
 * and by how much for the hero's two kinds of soldiers. A soldier's position in the soldier table
 * picks his value from the lists of a star row.
 */
import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';

const KINDS = ['attack', 'defence', 'armyNumber'] as const;
const STEPS = 5;

/** What one step to a star adds to the soldiers in front, and to those behind. */
export interface StepGain {
    readonly kind: (typeof KINDS)[number];
    readonly front: number;
    readonly rear: number;
}

/** The five steps after a grade. */
export function stepsAfter(grade: number, heroId: number, ref: RefBase): StepGain[] {
    const { firstSoldierType, secondSoldierType } = ref.RefMgrhero.getRef('resId', heroId)!;
    const soldiers = ref.RefMgrsoldier.getRefAll().map(({ resId }) => resId);
    // From grade 0 this takes grades 0 to 5, six rows for five pairs. A pair that lacks a row
    // yields no step, so fewer come back near the last grade.
    const rows = Array.from({ length: STEPS + 1 }, (_, step) => ref.RefMgrheroStar.getRef('grade', grade + step));
    return rows.slice(1).flatMap((row, i) => {
        const before = rows[i];
        // The first kind in KINDS that differs wins; a row that changes two of them reports one.
        const kind = row && before && KINDS.find((one) => isOther(row, before, one));
        if (!kind) return [];
        const [front, rear] = [firstSoldierType, secondSoldierType].map((type) => {
            const at = soldiers.indexOf(type);
            return (row[kind][at] ?? 0) - (before[kind][at] ?? 0);
        });
        return { kind, front: front!, rear: rear! };
    });
}

const isOther = (row: RefRows['heroStar'], before: RefRows['heroStar'], kind: StepGain['kind']): boolean =>
    row[kind].some((value, i) => value !== (before[kind][i] ?? 0));
