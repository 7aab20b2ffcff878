import { gradeBonuses } from '#app/game/model/hero/tacticsRules';
import { BattleAttackTargetType, BattleFightType } from '#app/game/model/battle/battleRules';
import type { RefBase } from '#app/generated/refGen/RefBase';
import { enumAttribute } from '#app/generated/refGen/RefEnum';
import { At, If, When } from '#app/ref/skillRules';
import { roll } from '../chance';
import type { Bonus, Fighter } from './Fighter';
import { knownSkill, type KnownSkill } from './knownSkills';
import type { Action, Combat, Hit, Mark, Round } from './log';
import { Row, type DuelState, type State } from './Row';

/** After so many rounds whoever has kept the larger share of his soldiers wins. */
const ROUNDS = 10;
/** Thousandths: how often anybody dodges a blow, strikes a critical one or blocks one. */
const USUAL = { dodge: 100, crit: 200, block: 100 };
/** What a critical blow is worth, and what is left of a blocked one. */
const CRITICAL = 1.5;
const BLOCKED = 0.5;
/** How much luck adds to a blow or takes from it. */
const LUCK = 0.1;
/** How much of what both his rows are worth a hero puts into a blow of his own. */
const IN_PERSON = 0.375;
/** So small a share of a row doesn't fight on. */
const LAST = 0.04;
/** The most that the better one in an attribute gains by it. */
const CONTEST = 0.5;

type Effect = KnownSkill['effects'][number];
/** What becomes of a row that is hit. */
type Happened = Omit<Hit, 'target' | 'part' | 'effect'>;
type Condition = Effect['conditionAll'][number];

/** A row of soldiers, or the hero in person: then with what his rows are worth together. */
interface Doer extends Pick<Row, 'fighter' | 'side' | 'blow' | 'attack' | 'speed' | 'sum'> {
    readonly part: BattleAttackTargetType;
}

/** A hero with the skills that he uses in person. Some take friends of his; one of them shows himself beside him. */
export interface Champion {
    readonly fighter: Fighter;
    readonly skills: readonly { readonly id: number; readonly partner?: number }[];
    /** Pairs that he has fought before in this battle. */
    readonly tired: number;
}

/**
 * One hero against another, each with a row of soldiers in front and one behind. Plays a round at a time and changes
 * nothing but its state, so it can go on later, with whatever has become of the soldiers meanwhile.
 */
export class Duel {
    private readonly rows: readonly Row[];
    /** Who comes first between equals, in this round. */
    private luckySide = 0;

    constructor(
        private readonly ref: RefBase,
        private readonly champions: readonly [Champion, Champion],
        readonly state: DuelState,
    ) {
        this.rows = champions.flatMap(({ fighter, skills: used, tired }, side) => {
            const skills = used.map(({ id }) => id);
            const fatigue = { attribute: enumAttribute.harm, value: -tired * this.costOf('pychaReduceRatio') };
            const bonuses = [...fighter.bonuses, ...this.counters(fighter, champions[1 - side]!.fighter), fatigue];
            return [BattleAttackTargetType.front, BattleAttackTargetType.back].map(
                (part) => new Row(fighter, side, part, state, ref, bonuses, skills),
            );
        });
    }

    /** Once it is over. */
    get winner(): BattleFightType | undefined {
        const atk = this.share(0);
        const def = this.share(1);
        if (atk && def && this.state.round < ROUNDS) return undefined;
        return atk > def ? BattleFightType.atk : BattleFightType.def;
    }

    playRound(): Round {
        const { state } = this;
        state.round++;
        const ended = this.forget(({ until }) => until <= state.round);
        for (const row of this.rows) {
            row.noted = row.life;
            row.hasActed = false;
        }
        this.luckySide = roll(state) < 0.5 ? 0 : 1;
        const combats: Combat[] = [];
        for (const combat of this.turns()) {
            if (combat.actions.length) combats.push(combat);
            if (!this.share(0) || !this.share(1)) break;
        }
        return { ended, combats };
    }

    /** What begins the battle, then heroes, the front rows, and those behind; at last whatever burns. */
    private *turns(): Generator<Combat> {
        if (this.state.round === 1) {
            const isOpening = ({ event }: KnownSkill): boolean => event === When.battle;
            for (const row of this.inOrder(this.rows)) {
                // Others may have opened before it, and left nobody.
                if (row.life) yield { actions: this.use(row, row.skills.filter(isOpening)) };
            }
        }
        const casts = this.champions
            .flatMap(({ skills }, side) => {
                const hero = this.hero(side);
                return skills.map(({ id, partner }) => ({ skill: knownSkill(this.ref, id), partner, hero }));
            })
            .filter(({ skill }) => this.isDue(skill))
            .sort((a, b) => b.skill.priority - a.skill.priority || this.order(a.hero, b.hero));
        for (const { skill, partner, hero } of casts) {
            const action = this.cast(this.hero(hero.side), skill);
            yield { partner, actions: action ? [action] : [] };
        }
        for (const part of [BattleAttackTargetType.front, BattleAttackTargetType.back]) {
            const rows = this.rows.filter((row) => row.part === part);
            for (const row of this.inOrder(rows)) yield { actions: this.turnOf(row) };
        }
        for (const skill of new Set(this.state.states.filter(isLasting).map((state) => state.skill))) {
            yield { actions: this.goOn(skill) };
        }
    }

    /** What a row does: its own skills, and a blow that its second general has a part in. */
    private turnOf(row: Row): Action[] {
        if (!row.life || row.bears(enumAttribute.stunned)) return [];
        row.hasActed = true;
        if (row.bears(enumAttribute.confused)) {
            const comrade = this.living(row.side).find((one) => one !== row);
            return comrade ? [this.blow(row, comrade, [])] : [];
        }

        const isNow = ({ event }: KnownSkill): boolean => event === When.strike || event === When.round;
        const own = this.use(row, row.skills.filter(isNow));
        const help = this.use(row, row.assistSkills.filter(isNow));
        const helped = help.flatMap(({ skill, hits }) => hits.map((hit) => ({ ...hit, assist: skill })));
        const [target] = this.living(1 - row.side);
        const isStruck = ({ event }: KnownSkill): boolean => event === When.struck;
        const answers = target ? this.use(target, target.skills.filter(isStruck), row) : [];
        const guards = target ? this.use(target, target.assistSkills.filter(isStruck), row) : [];
        return [
            ...own,
            ...help.filter(({ immune }) => immune),
            ...answers,
            ...guards.map((action) => ({ ...action, assists: [action.skill] })),
            // Where the help alone has decided the fight, it is still seen with a blow.
            ...(target || helped.length ? [this.blow(row, target, helped)] : []),
        ];
    }

    /** Uses skills one after the other, as long as there is anybody to fight with. */
    private use(row: Row, skills: readonly KnownSkill[], rival?: Row): Action[] {
        return skills.flatMap((skill) =>
            this.living(1 - row.side).length ? (this.cast(row, skill, rival) ?? []) : [],
        );
    }

    /** What the soldiers do without any skill. */
    private blow(row: Row, target: Row | undefined, helped: readonly Hit[]): Action {
        const kind = this.ref.RefMgrsoldier.getRef('resId', row.of.resId)!;
        const plain = knownSkill(this.ref, kind.skill[0]!);
        const hits = target ? [hitOf(target, plain.effects[0]!, this.strike(row, target, kind.atkRate / 1000))] : [];
        return {
            actor: row.fighter,
            part: row.part,
            skill: plain.resId,
            hits: [...helped, ...hits],
            assists: [...new Set(helped.map(({ assist }) => assist!))],
        };
    }

    /** Uses a skill, when all that it asks for holds and it meets anybody. */
    private cast(doer: Doer, skill: KnownSkill, rival?: Row): Action | undefined {
        if (!this.hold(skill.conditions, doer.side)) return undefined;
        const action = { actor: doer.fighter, part: doer.part, skill: skill.resId, assists: [] };
        const immune = this.guard(doer, skill);
        if (immune) return { ...action, immune: immune.skill, hits: [] };

        const contest = this.contest(doer, skill);
        const fatigue = (this.champions[doer.side]!.tired * this.costOf('pychaReduceSkillRatio')) / 1000;
        const worth = contest.worth * (1 - fatigue);
        const hits: Hit[] = [];
        for (const effect of skill.effects) {
            if (!this.hold(effect.conditionAll, doer.side)) continue;
            for (const target of this.met(effect.selectType, doer, rival)) {
                if (!this.hold(effect.conditionAll, doer.side, target)) continue;
                const hit = this.apply(effect, skill, doer, target, worth);
                if (hit) hits.push(hitOf(target, effect, hit));
            }
        }
        if (!hits.length) return undefined;
        return contest.worth > 1 ? { ...action, hits, contest } : { ...action, hits };
    }

    private apply({ id, effectParam }: Effect, skill: KnownSkill, doer: Doer, target: Row, worth: number) {
        const { harm, heal, attribute, value = 0, rounds = 1 } = effectParam;
        if (harm) return this.strike(doer, target, (worth * harm) / 1000);
        if (heal) return this.heal(target, heal / 1000);
        if (!attribute) return undefined;
        // Who has had his turn would otherwise only lose what is over.
        const isLate = target.hasActed && (attribute === enumAttribute.stunned || attribute === enumAttribute.confused);
        const until = this.state.round + rounds + (isLate ? 1 : 0);
        const of = attribute === enumAttribute.shield ? target.of.initLife : doer.blow * advantage(doer, target);
        const amount = Math.round((of * value) / 1000);
        const same = this.state.states.find(({ bearer, effect }) => bearer === target.index && effect === id);
        if (same) {
            // It only lasts longer: nothing to be seen.
            Object.assign(same, { value: value || 1, until, amount });
            return undefined;
        }
        const added = { id: ++this.state.lastId, skill: skill.resId, effect: id, attribute };
        this.state.states.push({ ...added, value: value || 1, until, amount, bearer: target.index });
        return { added };
    }

    private strike(doer: Doer, target: Row, share: number): Happened {
        if (this.happens(USUAL.dodge + target.sum(enumAttribute.dodge))) return { dodge: true, life: target.life };
        const crit = this.happens(USUAL.crit + doer.sum(enumAttribute.crit));
        const block = this.happens(USUAL.block + target.sum(enumAttribute.block));
        const more = 1 + (doer.sum(enumAttribute.harm) - target.sum(enumAttribute.resistance)) / 1000;
        const harm =
            doer.blow *
            share *
            advantage(doer, target) *
            Math.max(more, 0.1) *
            (crit ? CRITICAL + doer.sum(enumAttribute.critHarm) / 1000 : 1) *
            (block ? BLOCKED : 1) *
            (1 - LUCK + 2 * LUCK * roll(this.state));
        return { ...this.lose(target, harm), crit: crit || undefined, block: block || undefined };
    }

    /** Soldiers fall; shields hold off as many as they are good for. */
    private lose(target: Row, harm: number): Pick<Hit, 'number' | 'life' | 'removed' | 'withstand'> {
        let number = Math.max(Math.round(harm), 1);
        const spent: State[] = [];
        for (const shield of this.state.states) {
            if (shield.bearer !== target.index || shield.attribute !== enumAttribute.shield) continue;
            const held = Math.min(shield.amount, number);
            shield.amount -= held;
            number -= held;
            if (!shield.amount) spent.push(shield);
        }
        number = fallen(number, target);
        target.life -= number;
        const removed = this.forget((one) => spent.includes(one) || (!target.life && one.bearer === target.index));
        return {
            life: target.life,
            number: number ? -number : undefined,
            withstand: !number || undefined,
            removed: removed.length ? removed : undefined,
        };
    }

    private heal(target: Row, share: number): Pick<Hit, 'number' | 'life'> | undefined {
        const { initLife } = target.of;
        const more = Math.max(1 + target.sum(enumAttribute.healing) / 1000, 0);
        const number = Math.min(Math.round(initLife * share * more), initLife - target.life);
        if (number <= 0) return undefined;
        target.life += number;
        return { number, life: target.life };
    }

    /** Fire and poison that a skill has left do their harm once more. */
    private goOn(resId: number): Action[] {
        const without = knownSkill(this.ref, knownSkill(this.ref, resId).commonId);
        const states = this.state.states.filter((state) => state.skill === resId && isLasting(state));
        if (!states.length) return [];
        const hits = states.flatMap(({ bearer, attribute, amount }) => {
            const target = this.rows[bearer]!;
            if (!target.life) return [];
            const effect = without.effects.find(({ effectParam }) => effectParam.attribute === attribute)!;
            return hitOf(target, effect, this.lose(target, amount));
        });
        const { fighter } = this.hero(1 - this.rows[states[0]!.bearer]!.side);
        return [{ actor: fighter, part: BattleAttackTargetType.hero, skill: without.resId, hits, assists: [] }];
    }

    /** Whom an effect meets. Where a row has fallen, the other one stands in its place. */
    private met(at: At, doer: Doer, rival?: Row): readonly Row[] {
        const own = (): readonly Row[] => this.living(doer.side);
        const enemies = (): readonly Row[] => this.living(1 - doer.side);
        const weakest = (rows: readonly Row[]) => [...rows].sort((a, b) => a.life - b.life).slice(0, 1);
        switch (at) {
            case At.enemyFront:
                return enemies().slice(0, 1);
            case At.enemyRear:
                return enemies().slice(-1);
            case At.enemies:
                return enemies();
            case At.weakEnemy:
                return weakest(enemies());
            case At.front:
                return own().slice(0, 1);
            case At.rear:
                return own().slice(-1);
            case At.own:
                return own();
            case At.weakOwn:
                return weakest(own());
            case At.self:
                return own().filter((row) => row.part === doer.part);
            case At.rival:
                return rival?.life ? [rival] : enemies().slice(0, 1);
        }
    }

    /** Without a target: all that doesn't depend on who is met. With one: the rest. */
    private hold(conditions: readonly Condition[], side: number, target?: Row): boolean {
        return conditions.every(({ type, value }) => {
            if (type === If.targetBelow) return !target || target.share < value / 1000;
            if (type === If.targetIs) return !target || !!target.bears(value);
            if (target) return true;
            if (type === If.chance) return this.happens(value);
            if (type === If.everyRounds) return this.state.round % value === 0;
            if (type === If.fromRound) return this.state.round >= value;
            return this.share(side) < value / 1000;
        });
    }

    /** What keeps the other side free from a skill that would leave something bad there: every other time. */
    private guard(doer: Doer, { effects }: KnownSkill): Mark | undefined {
        const isBad = ({ selectType, effectParam }: Effect): boolean =>
            !!effectParam.attribute && this.met(selectType, doer).some(({ side }) => side !== doer.side);
        const immune = this.living(1 - doer.side).map((row) => row.bears(enumAttribute.immune));
        const found = immune.find((state) => state);
        return found && effects.some(isBad) && this.happens(500) ? found : undefined;
    }

    private costOf(key: 'pychaReduceRatio' | 'pychaReduceSkillRatio'): number {
        return this.ref.RefMgrgameConfig.getRef('key', key).value;
    }

    /** Heroes measure themselves by what their profession is about, rows by who commands them. */
    private contest(doer: Doer, { effects }: KnownSkill) {
        const job = this.ref.RefMgrhero.getRef('resId', doer.fighter.heroResId)!.type;
        const type = doer.part === BattleAttackTargetType.hero ? [2, 1, 3][job - 1]! : 4;
        const [atk, def] = this.champions.map(({ fighter }) => fighter.attributes[type - 1]!) as [number, number];
        const [own, other] = doer.side ? [def, atk] : [atk, def];
        const isFought = own + other > 0 && effects.some(({ effectParam }) => effectParam.harm);
        return { type, atk, def, worth: isFought ? 1 + (CONTEST * (own - other)) / (own + other) : 1 };
    }

    /** What a hero's tactics add against those of the other. */
    private counters({ tactics }: Fighter, rival: Fighter): readonly Bonus[] {
        if (!tactics) return [];
        const row = this.ref.RefMgrstrategy.getRef(['id', 'level'], tactics.id, tactics.level);
        const job = this.ref.RefMgrhero.getRef('resId', rival.heroResId)!.type;
        return [
            ...(row && row.strategyId === rival.tactics?.id ? row.attribute : []),
            ...gradeBonuses(tactics, this.ref, { job, tactics: rival.tactics?.id ?? 0 }),
        ];
    }

    /** Whether a skill has its turn in this round; what follows from blows comes with them. */
    private isDue({ event }: KnownSkill): boolean {
        return event === When.round || (event === When.battle && this.state.round === 1);
    }

    private inOrder(rows: readonly Row[]): Row[] {
        return rows.toSorted((a, b) => this.order(a, b));
    }

    private order(a: Doer, b: Doer): number {
        const isFirst = (one: Doer): number => Math.sign(one.sum(enumAttribute.first));
        const byLuck = a.side === b.side ? 0 : a.side === this.luckySide ? -1 : 1;
        return isFirst(b) - isFirst(a) || b.speed - a.speed || byLuck;
    }

    private hero(side: number): Doer {
        const rows = this.living(side);
        const most = (of: (row: Row) => number): number => Math.max(...rows.map(of));
        const mean = (of: (row: Row) => number): number => rows.reduce((sum, row) => sum + of(row), 0) / rows.length;
        return {
            fighter: this.champions[side]!.fighter,
            side,
            part: BattleAttackTargetType.hero,
            blow: IN_PERSON * rows.reduce((sum, row) => sum + row.blow, 0),
            attack: mean((row) => row.attack),
            speed: most((row) => row.speed),
            sum: (attribute) => most((row) => row.sum(attribute)),
        };
    }

    private living(side: number): readonly Row[] {
        return this.rows.filter((row) => row.side === side && row.life > 0);
    }

    /** The soldiers that a side has left, of all that it had. */
    private share(side: number): number {
        const rows = this.rows.filter((row) => row.side === side);
        const all = rows.reduce((sum, { of }) => sum + of.initLife, 0);
        return rows.reduce((sum, { life }) => sum + life, 0) / all;
    }

    private forget(isOver: (state: State) => boolean): Mark[] {
        const { state } = this;
        const over = state.states.filter(isOver);
        if (!over.length) return over;
        state.states = state.states.filter((one) => !over.includes(one));
        return over.map(({ id, skill, effect, attribute }) => ({ id, skill, effect, attribute }));
    }

    private happens(thousandths: number): boolean {
        return roll(this.state) < thousandths / 1000;
    }
}

/** A hit, once it is known whom it meets and what it comes from. */
const hitOf = ({ fighter, part }: Row, { id }: Effect, hit: Happened): Hit => ({
    ...hit,
    target: fighter,
    part,
    effect: id,
});

const isLasting = ({ attribute }: Mark): boolean =>
    attribute === enumAttribute.burning || attribute === enumAttribute.poisoned;

/** Of many shots some meet the same man, and the last few run. */
function fallen(harm: number, { life, of }: Row): number {
    const number = Math.round(life * (1 - Math.exp(-harm / life)));
    return harm && life - number < LAST * of.initLife ? life : number;
}

/** By how much more a blow takes, or less, than between equals who know nothing. */
const advantage = (doer: Doer, target: Row): number => Math.sqrt(doer.attack / target.defence) / target.cover;
