import { NOBODY } from '#app/game/model/world/cityRules';
import { BattleAttackTargetType, BattleBuffStatus, BattleFightType } from '#app/game/model/battle/battleRules';
import { ENOUGH, FENCE, hasEarned, RELOAD, whyNotRaiseGun } from '#app/game/model/pve/lineRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { enumAttribute, enumCondition } from '#app/generated/refGen/RefEnum';
import type { RefBase } from '#app/generated/refGen/RefBase';
import type { CmdPveBattle, CmdPveBattleWeaponAttack } from '#protobuf/messages';
import { Duel } from '../battle/Duel';
import { type Fighter, withRows } from '../battle/Fighter';
import { championOf, fight as fightOut, type Lives } from '../battle/fight';
import { fighterOf } from '../battle/fighterOf';
import { writeLineRecord, type LineFacts, type LineRecord, type Seen } from '../battle/lineReport';
import type { Combat, Mark, Round } from '../battle/log';
import { npcFighter } from '../battle/npcFighter';
import { marks } from '../battle/report';
import type { DuelState } from '../battle/Row';
import { roll } from '../chance';
import { count, countOf } from '../player/counts';
import { grant } from '../player/goods';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import { noteFight } from '../trade/triggerGifts';
import { timerKey } from '../timerKey';
import type { Turn } from '../Turn';

/* The fight at the defence line. Each record is worked out when it is sent, so that the gun counts. */

const FENCE_LIFE = 100_000;
const FOR_EVER = 1e9;

/** Milliseconds until the next fight after a win and after a loss, and until the next record after a shot that kills. */
const AFTER_WIN = 1500;
const AFTER_LOSS = 3300;
const AFTER_KILL = 500;

/** So many taps may arrive before their time. */
const TOGETHER = 2;

/** Fights that show how a team does. */
const TRIALS = 100;

/** A fight that goes on while the player looks. */
export interface LineFight {
    /** The player's heroes who still stand, the one who fights first; nobody at the fence. */
    heroes: number[];
    /** How many of the section's enemies are gone. */
    beaten: number;
    /** One hero against one enemy, by number. */
    batchId: number;
    duel: DuelState;
    /** What the duel before has left on those who stay. */
    left: Mark[];
    /** Records that are worked out already: the rest of a round in which heroes have used a skill together. */
    waiting: LineRecord[];
    /** What players see of the enemy while this record plays, and what the gun has taken from it since. */
    seen: Seen[];
    shot: [number, number];
    /** That enemy, and whether this record has been his last. */
    enemy: { roleId: number; heroResId: number; isDoomed: boolean };
    /** Milliseconds until the next fight, once this one is over. */
    rest: number;
}

// ---- the player comes and goes

/** What a player sees who looks at the line: the fight that is on, or whatever comes next. */
export function lookAtLine(turn: Turn): CmdPveBattle {
    const { fight } = turn.roleNow.line;
    const isOn = fight && !fight.rest && timerKey('lineGoesOn') in turn.role.timers;
    const battle = isOn ? asItStands(turn, fight) : nextRecord(turn);
    fireLater(turn);
    return battle;
}

export function leaveLine({ role }: Turn): void {
    role.line.fight = undefined;
    delete role.timers[timerKey('lineGoesOn')];
    delete role.timers[timerKey('gunFires')];
}

/** Other heroes, another fight: the section begins again. */
export function restartLine(turn: Turn): void {
    const { fight } = turn.role.line;
    if (!fight) return;
    Object.assign(fight, { rest: AFTER_KILL, waiting: [] });
    turn.later('lineGoesOn', turn.now + AFTER_KILL);
}

export const lineTimers = {
    lineIncomeWaits: remindOfIncome,

    lineGoesOn(turn: Turn): void {
        // While nobody looks it waits.
        if (isWatched(turn)) turn.push('CmdPveBroMsg', { cmdPveBattle: nextRecord(turn) });
    },

    gunFires(turn: Turn): void {
        if (!isWatched(turn)) return;
        const cmdPveBattleWeaponAttack = shoot(turn);
        if (cmdPveBattleWeaponAttack) turn.push('CmdPveBattleWeaponBroMsg', { cmdPveBattleWeaponAttack });
        fireLater(turn);
    },
};

const isWatched = ({ role, present, roleId }: Turn): boolean => !!role.line.fight && present.has(roleId);

/** The present. A machine that has slept doesn't play what it has missed. */
const nowOf = ({ now, clock }: Turn): number => Math.max(now, clock);

/** Runs after every turn: tells of a better gun. */
export function remindOfGun(turn: Turn): void {
    const role = turn.roleNow;
    if (role === turn.before.roles[turn.roleId]) return;
    const earned = countOf(role, enumCondition.goldEarned);
    const isBetter = !whyNotRaiseGun(role.gun.level, earned, turn.rights.maxPveWeaponLevel, turn.ref);
    remind(turn, CmdRemindType.pve_weapon, Number(isBetter));
}

/** Tells of income that waits, now or once there is enough. */
export function remindOfIncome(turn: Turn): void {
    const { takenAt } = turn.role.line;
    const isEnough = hasEarned(takenAt, turn.now);
    remind(turn, CmdRemindType.pve, Number(isEnough));
    if (!isEnough && !(timerKey('lineIncomeWaits') in turn.role.timers))
        turn.later('lineIncomeWaits', takenAt + ENOUGH);
}

// ---- the gun

/** A tap. It fires when the gun is loaded; on a bad line, a few taps may arrive together. */
export function fire(turn: Turn): CmdPveBattleWeaponAttack | undefined {
    const { line } = turn.role;
    if (turn.now < line.loadedAt - TOGETHER * RELOAD) return undefined;
    line.loadedAt = Math.max(line.loadedAt, turn.now) + RELOAD;
    return shoot(turn);
}

/** One shot at the row that players see in front; nothing when there is none. */
function shoot(turn: Turn): CmdPveBattleWeaponAttack | undefined {
    const { role, ref, now } = turn;
    const { fight } = role.line;
    if (!fight) return undefined;
    const [, ...seen] = fight.seen.findLast(([at]) => at <= now) ?? fight.seen[0]!;
    const lives = seen.map((life, i) => Math.max(life - fight.shot[i]!, 0));
    const row = lives.findIndex((life) => life > 0);
    if (row < 0) return undefined;

    const { hurt } = ref.RefMgrpveWeapon.getRef('level', role.gun.level)!;
    const life = Math.max(lives[row]! - hurt, 0);
    const isKilled = !life && !lives[1 - row];
    const { duel, enemy } = fight;
    fight.shot[row]! += hurt;
    if (!enemy.isDoomed) {
        duel.lives[2 + row] = life && Math.max(duel.lives[2 + row]! - hurt, 0);
        if (isKilled) duel.lives[3 - row] = 0;
    }
    if (isKilled && !fight.rest) {
        // Nobody waits for what the dead would still have done.
        fight.waiting = [];
        turn.later('lineGoesOn', now + AFTER_KILL);
    }
    count(turn, enumCondition.gunHits);
    const { roleId, heroResId } = enemy;
    return { roleId, heroResId, targetType: BattleAttackTargetType.front + row, actualNumber: -hurt, life };
}

/** Sets the gun's own next shot, while an item lasts and somebody looks on. */
export function fireLater(turn: Turn): void {
    const { role, ref } = turn;
    const { itemResId, endTime } = role.gun;
    const next = nowOf(turn) + (ref.RefMgrpveItem.getRef('id', itemResId)?.interval ?? 0);
    if (role.line.fight && next <= endTime) turn.later('gunFires', next);
}

// ---- the fight

function nextRecord(turn: Turn): CmdPveBattle {
    const old = turn.roleNow.line.fight;
    const isOn = old && (!old.rest || old.waiting.length);
    const fight = isOn ? structuredClone(old) : begin(turn);
    const [next, ...waiting] = fight.waiting.length ? fight.waiting : playRound(turn, fight);
    Object.assign(fight, { waiting, seen: next!.seen, shot: [0, 0] });
    turn.role.line.fight = fight;
    turn.later('lineGoesOn', next!.end + (waiting.length ? 0 : fight.rest));
    return next!.battle;
}

/** The fight as it is now, with nothing that happens. */
function asItStands(turn: Turn, fight: LineFight): CmdPveBattle {
    const facts = { ...factsOf(turn, fight), round: Math.max(fight.duel.round, 1) };
    const { battle } = writeLineRecord(turn.ref, { ...facts, ...NOTHING }, turn.now);
    return { ...battle, tlCmdPveBattleBuff: marks(turn.ref, fight.duel.states, BattleBuffStatus.added) };
}

function begin(turn: Turn): LineFight {
    const { line, CmdHero } = turn.role;
    const fight: LineFight = {
        heroes: line.team.filter((id) => CmdHero[id]),
        beaten: 0,
        batchId: 0,
        left: [],
        waiting: [],
        seen: [],
        shot: [0, 0],
        enemy: {
            roleId: 0,
            heroResId: 0,
            isDoomed: false,
        },
        duel: {
            round: 0,
            lives: [],
            states: [],
            lastId: 0,
            chance: Math.floor(roll(turn.role) * 2 ** 31),
        },
        rest: 0,
    };
    meet(turn, fight);
    return fight;
}

/** The next two stand before each other. Whoever has won keeps the soldiers that he has left. */
function meet(turn: Turn, fight: LineFight, winner?: BattleFightType): void {
    const full = sidesOf(turn, fight).map(([hero]) => hero!.rows.map(({ life }) => life));
    const { lives, states, lastId, chance } = fight.duel;
    const keeps = (side: number): boolean => winner === side + 1;
    fight.batchId = ++turn.role.line.lastBatch;
    fight.left = states.filter(({ bearer, until }) => until < FOR_EVER && keeps(Math.floor(bearer / 2)));
    fight.duel = {
        round: 0,
        lastId,
        chance,
        lives: full.flatMap((rows, side) => (keeps(side) ? lives.slice(2 * side, 2 * side + 2) : rows)),
        // The fence never strikes back.
        states: fight.heroes.length
            ? []
            : [0, 1].map((bearer) => ({
                  ...STANDS_STILL,
                  bearer,
              })),
    };
}

const STANDS_STILL = {
    id: 0,
    skill: 0,
    effect: 0,
    attribute: enumAttribute.stunned,
    value: 1,
    amount: 0,
    until: FOR_EVER,
};
const NOTHING: Round = { ended: [], combats: [] };

/** One more round. Skills that heroes use together make records of their own, since a banner belongs to all of one. */
function playRound(turn: Turn, fight: LineFight): LineRecord[] {
    const { role, ref } = turn;
    const { sectionId } = role.line;
    const last = enemiesOf(ref, sectionId).length - 1;
    const isShot = (): boolean => !fight.duel.lives[2] && !fight.duel.lives[3];
    if (isShot() && fight.beaten < last) {
        fight.beaten++;
        meet(turn, fight, BattleFightType.atk);
    }
    const facts = factsOf(turn, fight);
    const [own, enemies] = facts.heroes;
    const game = new Duel(ref, [championOf(ref, own[0]!, own), championOf(ref, enemies[0]!, enemies)], fight.duel);
    const { ended, combats } = isShot() ? NOTHING : game.playRound();

    // Without heroes the line can't be lost, and only the gun can win.
    const winner = fight.heroes.length || isShot() ? game.winner : undefined;
    const isWon = winner === BattleFightType.atk && fight.beaten === last;
    const isOver = isWon || (winner === BattleFightType.def && fight.heroes.length === 1);
    const { roleId, heroResId } = enemies[0]!;
    fight.enemy = { roleId, heroResId, isDoomed: winner === BattleFightType.atk };
    const result: Partial<LineFacts> = isOver ? { winner } : {};
    if (isOver) fight.rest = isWon ? AFTER_WIN : AFTER_LOSS;
    else if (winner) {
        if (winner === BattleFightType.atk) fight.beaten++;
        else fight.heroes.shift();
        meet(turn, fight, winner);
    }
    if (isWon) {
        const section = ref.RefMgrpveSection.getRef('resId', sectionId)!;
        Object.assign(result, { goods: grant(turn, section.dropGoods) });
        if (ref.RefMgrpveSection.getRef('resId', sectionId + 1)) role.line.sectionId++;
    }
    if (isOver) noteFight(turn, sectionId, isWon);
    return inRecords(turn, { ...facts, ended: [...fight.left, ...ended], combats }, result);
}

function inRecords(turn: Turn, facts: LineFacts, result: Partial<LineFacts>): LineRecord[] {
    const parts: Combat[][] = [[]];
    for (const combat of facts.combats) {
        if (combat.partner || parts.at(-1)![0]?.partner) parts.push([]);
        parts.at(-1)!.push(combat);
    }
    const used = parts.filter((part) => part.length || parts.length === 1);
    let time = nowOf(turn);
    let { lives } = facts;
    return used.map((combats, i) => {
        const more = i === used.length - 1 ? result : {};
        const part = { ...facts, ...more, lives, combats, ended: i ? [] : facts.ended };
        const record = writeLineRecord(turn.ref, part, time);
        time = record.end;
        lives = livesAfter(lives, combats);
        return record;
    });
}

function livesAfter(before: Lives, combats: readonly Combat[]): Lives {
    const lives = new Map([...before].map(([hero, rows]) => [hero, [...rows] as [number, number]]));
    for (const { target, part, life } of combats.flatMap(({ actions }) => actions.flatMap(({ hits }) => hits))) {
        if (life !== undefined) lives.get(target)![part - 1] = life;
    }
    return lives;
}

// ---- who fights

function factsOf(turn: Turn, fight: LineFight): Omit<LineFacts, 'ended' | 'combats'> {
    const heroes = sidesOf(turn, fight);
    const { lives, round } = fight.duel;
    const left = heroes.map(([hero], side) => [hero!, [lives[2 * side]!, lives[2 * side + 1]!]] as const);
    const { sectionId } = turn.role.line;
    return { sectionId, batchId: fight.batchId, round: round + 1, heroes, lives: new Map(left) };
}

/** Those who still stand, with the two who fight first. */
function sidesOf(turn: Turn, { heroes, beaten }: LineFight): LineFacts['heroes'] {
    const { roleNow: role, ref } = turn;
    const own = heroes.length ? heroes.map((id) => fighterOf(role, id, turn, true)) : [fence(ref, turn.roleId)];
    return [own, enemiesOf(ref, role.line.sectionId).slice(beaten)];
}

/** The dead of a section: its armies in turn, as many as it says. */
export function enemiesOf(ref: RefBase, sectionId: number): Fighter[] {
    const { armyId, heroNumber } = ref.RefMgrpveSection.getRef('resId', sectionId)!;
    return Array.from({ length: heroNumber }, (_, i) =>
        npcFighter(ref, ref.RefMgrarmy.getRef('id', armyId[i % armyId.length]!)!, -1 - i),
    );
}

function fence(ref: RefBase, roleId: number): Fighter {
    const someone = npcFighter(ref, ref.RefMgrarmy.getRefAll()[0]!, roleId);
    const strong = withRows(someone, () => ({ life: FENCE_LIFE, initLife: FENCE_LIFE, skills: [] }));
    return { ...strong, heroResId: FENCE, armyId: 0, skills: [] };
}

/** How the player's team does in a section without the gun, for developers. */
export function tryLine(turn: Turn, sectionId: number): string {
    const { roleNow: role, ref } = turn;
    if (!ref.RefMgrpveSection.getRef('resId', sectionId)) refuse('notFound');
    const heroes = role.line.team.filter((id) => id).map((id) => fighterOf(role, id, turn, true));
    const sides = [
        { force: role.CmdRole.force, heroes },
        { force: NOBODY, heroes: enemiesOf(ref, sectionId) },
    ] as const;
    let wins = 0;
    for (let seed = 1; seed <= TRIALS; seed++) if (fightOut(ref, sides, seed).winner === BattleFightType.atk) wins++;
    return `第${sectionId}关：${TRIALS}次胜${wins}次`;
}
