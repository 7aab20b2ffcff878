import type { Fighter } from './figure';
import { outfits } from './outfits';

/** Soldiers and the dead by the names that players read. */
export const fighters: Record<string, Fighter> = {
    步兵: outfits.infantry,
    骑兵: outfits.rider,
    射手: outfits.shooter,
    战车: outfits.machine,
    感染者: outfits.infected,
    利爪: outfits.claw,
    刀锋: outfits.blade,
};
