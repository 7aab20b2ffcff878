import type { BattleAttackTargetType } from '#app/game/model/battle/battleRules';
import type { Fighter } from './Fighter';

/* What a fight tells about itself. Reports are written from it. */

/** What a skill has left on a row of soldiers. */
export interface Mark {
    /** Its own in the whole battle. */
    readonly id: number;
    /** Rows of `skill` and `skillEffect`. */
    readonly skill: number;
    readonly effect: number;
    readonly attribute: number;
}

/** What an action does to one row. */
export interface Hit {
    readonly target: Fighter;
    readonly part: BattleAttackTargetType;
    readonly effect: number;
    /** Soldiers won or lost, and how many there are then. */
    readonly number?: number;
    readonly life?: number;
    readonly added?: Mark;
    readonly removed?: readonly Mark[];
    readonly dodge?: boolean;
    readonly crit?: boolean;
    readonly block?: boolean;
    /** A shield took all of it. */
    readonly withstand?: boolean;
    /** The second general's skill that did it. */
    readonly assist?: number;
}

export interface Action {
    readonly actor: Fighter;
    readonly part: BattleAttackTargetType;
    readonly skill: number;
    readonly hits: readonly Hit[];
    /** The skill that kept the other side from harm: then nothing is hit. */
    readonly immune?: number;
    /** Skills of the second general that went with it. */
    readonly assists: readonly number[];
    /** The attribute in which the actor is the better one: 1 might, 2 wits, 3 charm, 4 command. */
    readonly contest?: { readonly type: number; readonly atk: number; readonly def: number };
}

export interface Combat {
    /** Who takes part in a skill for several heroes, beside the one who acts. */
    readonly partner?: number;
    readonly actions: readonly Action[];
}

export interface Round {
    readonly combats: readonly Combat[];
    /** What was over as it began. */
    readonly ended: readonly Mark[];
}
