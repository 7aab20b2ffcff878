import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import type { Bonus } from './strengthRules';

/** The military rank with which tactics open, for whoever has their privilege. */
export const TACTICS_RANK = 9;

/** Whom a grade of a tactic holds against: a profession, or whoever uses a certain tactic. */
export enum Against {
    job = 1,
    tactics,
}

export interface Rival {
    /** A row of `heroJob`. */
    readonly job: number;
    /** 0: none. */
    readonly tactics: number;
}

/** What all grades of a tactic so far add: always, or against this rival besides. */
export function gradeBonuses({ id, grade }: { id: number; grade: number }, ref: RefBase, rival?: Rival): Bonus[] {
    const reached = (ref.RefMgrstrategyGrade.getTlRef('id', id) ?? []).filter((row) => row.grade <= grade);
    const holds = ({ conditions }: RefRows['strategyGrade']): boolean =>
        rival
            ? conditions.length > 0 &&
              conditions.every(({ type, value }) => value === (type === Against.job ? rival.job : rival.tactics))
            : !conditions.length;
    return reached.filter(holds).flatMap(({ attribute }) => attribute);
}
