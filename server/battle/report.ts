/*
 * Writes a fight that is already decided as the messages from which clients replay it. The pairs
 * are laid on one clock: writeBatch adds up marching, banners and the times of skills, and the
 * endTime it returns is where the next pair starts, so pairs have to be written in order. Around
 * each pair, sidesOf tells who still stands on both sides at that moment. The result goes only
 * into the last wrap. The smaller writers for heroes, actions and marks also serve the defence
 * line.
 */
import { BattleBatchType, BattleBuffStatus, COME_NEAR, MARCH_IN, NEAR_ROUND } from '#app/game/model/battle/battleRules';
import type { RefBase } from '#app/generated/refGen/RefBase';
import { enumAttribute } from '#app/generated/refGen/RefEnum';
import type {
    CmdBattleAction,
    CmdBattleAttack,
    CmdBattleBatch,
    CmdBattleBuff,
    CmdBattleField,
    CmdBattleForce,
    CmdBattleHero,
    CmdBattleRound,
    CmdBattleWrap,
    CmdGoods,
} from '#protobuf/messages';
import type { Fighter } from './Fighter';
import type { Batch, Fight } from './fight';
import type { Action, Hit, Mark } from './log';

/** Milliseconds for which a replay shows who uses a skill together. */
export const BANNER = 1500;
/** Replays run a little late, and load before they begin. */
export const SLOWER = 1.05;
/**
 * Added once for each pair, after the stretching, so it isn't stretched itself.
 */
const LOADING = 2000;

export interface ReportFacts {
    readonly battleId: string;
    readonly startTime: number;
    /** What the player wins by it. */
    readonly goods?: readonly CmdGoods[];
    /** Names the winner's force instead of his side. Readers understand both, as long as the forces differ. */
    readonly byForce?: boolean;
}

/** A finished battle as players see it: a wrap for each pair, the last one with the result. */
export function writeReport(
    ref: RefBase,
    fight: Fight,
    { battleId, startTime, goods = [], byForce }: ReportFacts,
): CmdBattleWrap[] {
    // Carries the end of one pair over as the start of the next.
    let time = startTime;
    const field = (): CmdBattleField => ({ battleId, startTime, tlCmdGoods: [] });
    const wraps = fight.batches.map((batch, i) => {
        const cmdBattleBatch = writeBatch(ref, fight, batch, i + 1, time);
        time = cmdBattleBatch.endTime;
        return wrap(field(), sidesOf(fight, batch), cmdBattleBatch);
    });
    // A fight without any pair still needs a wrap to hold its result, so one is made with no batch
    // and no heroes.
    const last = wraps.at(-1) ?? wrap(field(), sidesOf(fight, { heroes: [[], []] }));
    // Winners are 1 or 2, while the sides are at 0 and 1.
    const result = byForce
        ? { battleWinForce: fight.sides[fight.winner - 1]!.force }
        : { battleWinFightType: fight.winner };
    // Replaces the whole field, so that the earlier wraps tell neither the winner nor the goods.
    last.cmdBattleField = { ...field(), ...result, tlCmdGoods: [...goods] };
    // When there was no pair, the last wrap isn't in the list and is returned on its own.
    return wraps.length ? wraps : [last];
}

export const wrap = (
    cmdBattleField: CmdBattleField,
    tlCmdBattleForce: CmdBattleForce[],
    cmdBattleBatch?: CmdBattleBatch,
): CmdBattleWrap => ({ cmdBattleField, cmdBattleBatch, tlCmdBattleForce, tlCmdBattleHero: [] });

/** What is to be told of both sides at some moment of a battle. */
type Moment = Pick<Batch, 'heroes'> & Partial<Pick<Batch, 'before' | 'tired'>>;

/** Both sides with the heroes who are still to fight. */
export const sidesOf = (fight: Fight, moment: Moment): CmdBattleForce[] =>
    fight.sides.map(({ force }, side) => ({
        fightType: side + 1,
        force,
        armyNum: fight.format === 'bouts' ? winsBefore(fight, moment, side) : moment.heroes[side]!.length,
        tlCmdBattleHero: moment.heroes[side]!.map((hero, i) =>
            writeHero(hero, i, moment.before?.get(hero), moment.tired?.get(hero)),
        ),
        tlCmdBattleEffect: (moment.heroes[side]![0]?.bonuses ?? [])
            .filter(({ attribute, type }) => !type && attribute !== enumAttribute.marchSpeed)
            .map(({ attribute, value }) => ({ attribute, value })),
    }));

/** Places that a side has won by then: those where nobody meets it count from the beginning. */
function winsBefore({ batches, wins }: Fight, { heroes }: Moment, side: number): number {
    // Finds the pair of this moment by the first hero of each side, then takes the wins from that
    // pair on off the total. With 2 wins in all, one of them without a fight and one in the second
    // pair, the second pair shows 2 - 1 = 1. When no pair fits, nothing is taken off and the total
    // stands.
    const next = batches.findIndex((batch) => batch.heroes.every(([hero], i) => hero === heroes[i]![0]));
    return (
        wins[side]! - batches.slice(next < 0 ? batches.length : next).filter(({ winner }) => winner === side + 1).length
    );
}

/**
 * Without lives a hero is written with the soldiers he came with; the fallback is taken for each
 * row, so a row with 0 left stays at 0. Heroes are numbered from 0 but their rows from 1.
 */
export const writeHero = (
    hero: Fighter,
    index: number,
    lives?: readonly [number, number],
    pycha = 0,
): CmdBattleHero => ({
    roleId: hero.roleId,
    roleName: hero.roleName,
    heroResId: hero.heroResId,
    heroLevel: hero.heroLevel,
    index,
    tlCmdBattleHeroSoldier: hero.rows.map(({ resId, level, life, initLife, assistantResId }, i) => ({
        resId,
        level,
        life: lives?.[i] ?? life,
        initLife,
        soldierIndex: i + 1,
        assistantResId,
    })),
    force: hero.force,
    pycha,
    npc: hero.armyId > 0,
    evolute: hero.evolute,
    armyId: hero.armyId,
    titleId: hero.titleId,
    super: hero.super,
    sameType: hero.sameType,
    strategyId: hero.tactics?.id,
    strategyGrade: hero.tactics?.grade,
    strategyLevel: hero.tactics?.level,
});

/** One pair's fight, as it plays from a moment on. */
export function writeBatch(
    ref: RefBase,
    fight: Fight,
    batch: Batch,
    batchIndex: number,
    startTime: number,
): CmdBattleBatch {
    // Live battles take their ends from this clock too, so a change to these times also moves the
    // moment when a battle is over, not just its looks.
    let time = startTime + MARCH_IN;
    const rounds = batch.rounds.map(({ combats, ended }, i): CmdBattleRound => {
        // Comes before the round's start is taken, so the round begins when both sides are near.
        if (i + 1 === NEAR_ROUND) time += COME_NEAR;
        const start = time;
        const tlCmdBattleCombat = combats.map(({ partner, actions }) => {
            const begin = time;
            // The banners of all actions are shown ahead of the first one: two actions wait 3000
            // ms and then follow each other without a break. The combat's own start is taken
            // before that and includes the wait.
            if (partner) time += BANNER * actions.length;
            const tlCmdBattleAction = actions.map((action) => {
                const costTime = ref.RefMgrskill.getRef('resId', action.skill)!.time;
                const written = writeAction(ref, action, time, costTime);
                // Actions never overlap: the next one starts when this one's cost has passed.
                time += costTime;
                return written;
            });
            return { startTime: begin, tlCmdBattleAction, heroResId: partner };
        });
        const tlCmdBattleBuff = marks(ref, ended, BattleBuffStatus.removed);
        return { roundIndex: i + 1, startTime: start, endTime: time, tlCmdBattleCombat, tlCmdBattleBuff };
    });
    // Only the two who fight, without those waiting behind them. Counting wins in bouts still
    // works, as it compares just the first heroes. The cast is needed because map loses the length
    // of the pair.
    const pair = batch.heroes.map((side) => side.slice(0, 1)) as unknown as Batch['heroes'];
    // If the clock has run 10000 ms, the pair ends after 10500 + 2000 = 12500 ms. The rounds
    // inside keep their unstretched times.
    return {
        batchIndex,
        tlCmdBattleRound: rounds,
        winForce: fight.sides[batch.winner - 1]!.force,
        startTime,
        endTime: startTime + Math.ceil((time - startTime) * SLOWER) + LOADING,
        tlCmdBattleForce: sidesOf(fight, { ...batch, heroes: pair }),
        battleType: BattleBatchType.usual,
    };
}

/**
 * The caller keeps the clock: startTime and costTime are written as given, and nothing is moved on
 * here. An action without a contest gets an empty list.
 */
export const writeAction = (ref: RefBase, action: Action, startTime: number, costTime: number): CmdBattleAction => ({
    roleId: action.actor.roleId,
    heroResId: action.actor.heroResId,
    skillResId: action.skill,
    targetType: action.part,
    tlCmdBattleAttack: action.hits.map((hit) => writeHit(ref, hit)),
    tlCmdBattleAttributeEffect: action.contest
        ? [{ type: action.contest.type, atkNumber: action.contest.atk, defNumber: action.contest.def }]
        : [],
    tlAssistSkillResId: [...action.assists],
    startTime,
    costTime,
    immuneSkillId: action.immune,
});

/**
 * Marks that were added come before those removed. Of either kind only the visible ones are
 * written, so the list can be empty though the hit left a mark.
 */
export const writeHit = (ref: RefBase, hit: Hit): CmdBattleAttack => ({
    roleId: hit.target.roleId,
    heroResId: hit.target.heroResId,
    skillEffectResId: hit.effect,
    targetType: hit.part,
    tlAssistSkillResId: hit.assist ? [hit.assist] : [],
    actualNumber: hit.number,
    life: hit.life,
    tlCmdBattleBuff: [
        ...marks(ref, hit.added ? [hit.added] : [], BattleBuffStatus.added),
        ...marks(ref, hit.removed ?? [], BattleBuffStatus.removed),
    ],
    dodge: hit.dodge,
    crit: hit.crit,
    block: hit.block,
    withstand: hit.withstand,
});

/** Only of what can be seen on soldiers; the rest changes numbers. */
export const marks = (ref: RefBase, list: readonly Mark[], status: BattleBuffStatus): CmdBattleBuff[] =>
    list
        .filter(({ attribute }) => ref.RefMgrskillBuff.getRef('id', attribute)?.clientEffectShow)
        .map(({ id, skill, effect, attribute }) => ({
            id,
            skillResId: skill,
            skillEffectResId: effect,
            attributeId: attribute,
            status,
        }));
