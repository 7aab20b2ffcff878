/*
 * Builds the small records that skills are made of and puts them into Chinese sentences for
 * players. Skill lists call `harm`, `heal` and `give` for effects and `chance`, `every` and the
 * like for conditions; `effectInWords` later reads the same records back. The two halves must
 * agree on units: percentages in conditions are stored as thousandths and divided by ten for
 * display, while the shares of effects stay in per cent. States are written by key and resolved
 * through the attribute table.
 */
import { rowOf } from '#tools/ref/table';
import { At, If } from '#app/ref/skillRules';
import type { Attribute } from './_bonus';
import attribute from './attribute';

/** One thing that a skill does. Shares are in per cent and grow with the skill's level. */
export interface Effect {
    at: At;
    /** Of the attack of whoever acts. */
    harm?: number;
    /** Of the soldiers that the row began with. */
    heal?: number;
    /**
     * Set by `give` alone. An effect holds one of `harm`, `heal` and `gives`, and `effectInWords`
     * tests them in that order, so a record with two of them would be described by the first only.
     */
    gives?: Attribute;
    /**
     * Negative to weaken: -8 on `defenceRate` reads as "-8%". For `burning` and `poisoned` it is
     * the harm of each round, and for states that are simply there, such as `stunned`, the lists
     * pass 0.
     */
    value?: number;
    rounds?: number;
    /**
     * Conditions of this effect alone, apart from those that a skill sets for all of its effects.
     */
    only?: Condition[];
    /** Comes in at half of the highest level, or at the highest. */
    from?: 'half' | 'top';
}

export interface Condition {
    type: If;
    /**
     * The unit depends on `type`: thousandths for chances and for shares of soldiers, a count or
     * number of rounds for `everyRounds` and `fromRound`, and the id of an attribute row for
     * `targetIs`.
     */
    value: number;
}

type More = Pick<Effect, 'only' | 'from'>;

export const harm = (at: At, share: number, more?: More): Effect => ({ at, harm: share, ...more });
export const heal = (at: At, share: number, more?: More): Effect => ({ at, heal: share, ...more });
export const give = (at: At, gives: Attribute, value: number, rounds: number, more?: More): Effect => ({
    at,
    gives,
    value,
    rounds,
    ...more,
});

/**
 * Whole per cent go in and thousandths are kept: `chance(35)` holds 350, which `conditionInWords`
 * shows as 35% again.
 */
export const chance = (percent: number): Condition => ({ type: If.chance, value: 10 * percent });
export const every = (rounds: number): Condition => ({ type: If.everyRounds, value: rounds });
export const fromRound = (round: number): Condition => ({ type: If.fromRound, value: round });
export const targetBelow = (percent: number): Condition => ({ type: If.targetBelow, value: 10 * percent });
export const ownBelow = (percent: number): Condition => ({ type: If.ownBelow, value: 10 * percent });
/**
 * Keeps the id of the row instead of its key, because `value` is a number; `conditionInWords`
 * searches the table by that id to get the name back.
 */
export const targetIs = (state: Attribute): Condition => ({ type: If.targetIs, value: rowOf(attribute, state).id });

/**
 * As a `Record` over `At` it has to name every target, so a new member of `At` won't compile until
 * it has words here.
 */
const WHOM: Record<At, string> = {
    [At.enemyFront]: '敌方前军',
    [At.enemyRear]: '敌方后军',
    [At.enemies]: '敌方全军',
    [At.weakEnemy]: '敌方较弱一军',
    [At.front]: '己方前军',
    [At.rear]: '己方后军',
    [At.own]: '己方全军',
    [At.weakOwn]: '己方较弱一军',
    [At.self]: '自身',
    [At.rival]: '目标',
};

/** An effect as players read it: "40%几率使敌方前军瘫痪1回合". */
export function effectInWords({ at, harm, heal, gives, value = 0, rounds = 0, only = [] }: Effect): string {
    // The phrases are joined without a separator, so each brings its own comma or its linking 再.
    // `targetBelow(35)` before a harm of 60 on the rival gives "目标兵力不足35%时，再对目标造成60%伤害".
    const when = only.map(conditionInWords).join('');
    const whom = WHOM[at];
    if (harm) return `${when}对${whom}造成${harm}%伤害`;
    if (heal) return `${when}为${whom}恢复${heal}%兵力`;
    // Reached only without harm or heal, so `gives` must be set here; a share of 0 would also fall
    // through to this line.
    const { key, name } = rowOf(attribute, gives!);
    switch (key) {
        case 'burning':
        case 'poisoned':
            return `${when}使${whom}${name}${rounds}回合，每回合受到${value}%伤害`;
        case 'stunned':
        case 'confused':
            return `${when}使${whom}${name}${rounds}回合`;
        case 'shield':
            return `${when}为${whom}加上护盾，可抵挡${value}%兵力的损失`;
        case 'immune':
            return `${when}${whom}${name}，附带负面状态的敌方技能有50%几率整个失效，持续${rounds}回合`;
        case 'first':
            return `${when}${whom}${name}，持续${rounds}回合`;
        default:
            // A negative number brings its own minus, so only the others get a sign: 15 becomes
            // "+15%" and -8 stays "-8%".
            return `${when}${whom}${name}${value < 0 ? '' : '+'}${value}%，持续${rounds}回合`;
    }
}

export function conditionInWords({ type, value }: Condition): string {
    switch (type) {
        case If.chance:
            return `${value / 10}%几率`;
        case If.everyRounds:
            return `每${value}回合，`;
        case If.fromRound:
            return `第${value}回合起，`;
        case If.targetBelow:
            return `目标兵力不足${value / 10}%时，再`;
        case If.ownBelow:
            return `己方兵力不足${value / 10}%时，`;
        case If.targetIs:
            return `目标${attribute.rows.find(({ id }) => id === value)!.name}时，再`;
    }
}
