import type { BattleAttackTargetType } from '#app/game/model/battle/battleRules';
import type { RefBase } from '#app/generated/refGen/RefBase';
import { enumAttribute } from '#app/generated/refGen/RefEnum';
import { ONLY, SkillType } from '#app/ref/skillRules';
import type { Bonus, Fighter, FighterRow } from './Fighter';
import { knownSkill, type KnownSkill } from './knownSkills';
import type { Mark } from './log';

/** How much better soldiers take cover for each skill that they and their hero have mastered. */
const COVER = 0.135;
/** What is left at least of attack and defence, whatever weakens them. */
const LEAST = 0.2;

/** A mark at work. */
export interface State extends Mark {
    /** The row that bears it, by its place in `lives`. */
    readonly bearer: number;
    value: number;
    /** The round that it no longer lasts to see. */
    until: number;
    /** Soldiers that it takes in each round, or keeps from harm. */
    amount: number;
}

/** What changes while two heroes fight. Plain facts: a fight can be put aside and go on later. */
export interface DuelState {
    round: number;
    /** Soldiers left: the attacker's in front and behind, then the defender's. */
    lives: number[];
    states: State[];
    /** The last mark's id. */
    lastId: number;
    /** Where its row of random numbers stands. */
    chance: number;
}

/** One of the four rows of soldiers in a fight between two heroes. */
export class Row {
    /** Soldiers at the beginning of the round: with these it strikes, whatever has become of them. */
    noted = 0;
    hasActed = false;
    readonly of: FighterRow;
    /** What a blow between equals takes, as a share of those who strike. */
    private readonly force: number;
    /** What is learned to strike with also teaches to take cover: so the more both know, the longer they still fight. */
    readonly cover: number;
    /** Its own, and what its kind is known for. */
    readonly skills: readonly KnownSkill[];
    /** What its second general does. */
    readonly assistSkills: readonly KnownSkill[];
    private readonly bonuses = new Map<number, number>();

    constructor(
        readonly fighter: Fighter,
        /** 0 attacks, 1 defends. */
        readonly side: number,
        readonly part: BattleAttackTargetType,
        private readonly duel: DuelState,
        ref: RefBase,
        bonuses: readonly Bonus[],
        heroSkills: readonly number[],
    ) {
        this.of = fighter.rows[part - 1]!;
        const assists = this.of.assistSkills.map((id) => knownSkill(ref, id));
        const ofKind = assists.filter(({ type }) => type === SkillType.soldier);
        this.skills = [...this.of.skills.map((id) => knownSkill(ref, id)), ...ofKind];
        this.assistSkills = assists.filter((skill) => !ofKind.includes(skill));
        const all = [...heroSkills, ...this.of.skills, ...this.of.assistSkills].map((id) => knownSkill(ref, id));
        this.cover = 1 + COVER * all.reduce((sum, { mastery }) => sum + mastery, 0);
        const kinds = ref.RefMgrsoldier.getRefAll();
        const kind = kinds.findIndex(({ resId }) => resId === this.of.resId) + 1;
        this.force = kinds[kind - 1]!.maxDamage / 1000;
        const place = ONLY.indexOf('前军') + part - 1;
        for (const { attribute, value, type } of bonuses) {
            if (!type || type === kind || type === place) this.bonuses.set(attribute, this.own(attribute) + value);
        }
    }

    get index(): number {
        return 2 * this.side + this.part - 1;
    }

    get life(): number {
        return this.duel.lives[this.index]!;
    }

    set life(life: number) {
        this.duel.lives[this.index] = life;
    }

    get share(): number {
        return this.life / this.of.initLife;
    }

    /** The soldiers that it takes from an equal with one blow. */
    get blow(): number {
        return this.noted * this.force;
    }

    get attack(): number {
        return this.of.attack * this.rate(enumAttribute.attackRate);
    }

    get defence(): number {
        return this.of.defence * this.rate(enumAttribute.defenceRate);
    }

    get speed(): number {
        return this.of.speed + this.sum(enumAttribute.speed);
    }

    /** All that bonuses and states add to an attribute. */
    sum(attribute: enumAttribute): number {
        let sum = this.own(attribute);
        for (const state of this.duel.states) {
            if (state.bearer === this.index && state.attribute === attribute) sum += state.value;
        }
        return sum;
    }

    /** The state of that kind that it bears. */
    bears(attribute: number): State | undefined {
        return this.duel.states.find((state) => state.bearer === this.index && state.attribute === attribute);
    }

    private own(attribute: number): number {
        return this.bonuses.get(attribute) ?? 0;
    }

    private rate(attribute: enumAttribute): number {
        return Math.max(1 + this.sum(attribute) / 1000, LEAST);
    }
}
