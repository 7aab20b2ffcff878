import type { Fighter } from './figure';
import { defenders, grownDead, outfits } from './outfits';

/** Soldiers and the dead by the names that players read. */
export const fighters: Record<string, Fighter> = {
    步兵: outfits.infantry,
    骑兵: outfits.rider,
    射手: outfits.shooter,
    战车: outfits.machine,
    感染者: outfits.infected,
    利爪: outfits.claw,
    刀锋: outfits.blade,
    腐化者: grownDead.rotten,
    狂化者: grownDead.raging,
    铁爪: grownDead.ironClaw,
    血爪: grownDead.bloodClaw,
    双刃: grownDead.twinBlade,
    屠夫: grownDead.butcher,
};

/** Those of them whom a player sends wear other colours when they defend. */
export const defending: Record<string, Fighter> = {
    步兵: defenders.infantry,
    骑兵: defenders.rider,
    射手: defenders.shooter,
    战车: defenders.machine,
};
