import { BattleFightType } from '#app/game/model/battle/battleRules';
import { bossOf } from '#app/game/model/main/rallyRules';
import { NOBODY } from '#app/game/model/world/cityRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { CmdBandit, CmdBanditReward } from '#protobuf/messages';
import { doBattle } from '../battle/battles';
import { fighterOf } from '../battle/fighterOf';
import { npcFighter } from '../battle/npcFighter';
import { roll } from '../chance';
import { tell } from '../player/news';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Timers } from '../rooms';
import { timerKey } from '../timerKey';
import type { Turn } from '../Turn';
import { countKills } from '../world/toll';
import { rolesNow } from './members';

/*
 * Rallies against zombies. A force has one for each level: empty until the first hero comes, then it gathers others, fights,
 * and makes room for the next.
 */

export interface Rally {
    /** How many there have been at this level before. */
    round: number;
    heroes: { roleId: number; heroId: number; joinTime: number }[];
    /** When it sets out; once it fights, when that is over. 0: nobody has come yet. */
    endTime: number;
    /** The battle that it fights, and how that will end. */
    battleId: string;
    isWon: boolean;
    /** When the others were called last. */
    calledAt: number;
}

const newRally = (round = 0): Rally => ({
    round,
    heroes: [],
    endTime: 0,
    battleId: '',
    isWon: false,
    calledAt: 0,
});

/** A rally's number tells its level, and one from the next. */
const ROUND = 100;
/** Timers are the world's: their number tells the force, too. */
const placeOf = (force: number, level: number): number => ROUND * force + level;
export const whereIs = (place: number): { force: number; level: number } => ({
    force: Math.floor(place / ROUND),
    level: place % ROUND,
});

type Setting =
    | 'maxPlayerNum'
    | 'maxTeamNum'
    | 'awaitTime'
    | 'minStartTeam'
    | 'battleTime'
    | 'maxRewardNum'
    | 'publishIntervalTime';
export const setting = ({ ref }: Turn, key: Setting): number => ref.RefMgrbanditConfig.getRef('key', key).value;

export const rallyAt = ({ state }: Turn, force: number, level: number): Rally =>
    state.world.forces[force]?.rallies[level] ?? newRally();

/** The one of the player's force that a request names. */
export function rallyWith(turn: Turn, id: number): { level: number; rally: Rally } {
    const level = id % ROUND;
    const rally = rallyAt(turn, turn.role.CmdRole.force, level);
    if (!bossOf(level, turn.ref) || id !== ROUND * rally.round + level) refuse('rallyGone');
    return { level, rally };
}

/** As its members see it. */
export function shownRally(turn: Turn, force: number, level: number): CmdBandit {
    const { round, heroes, endTime, battleId, calledAt } = rallyAt(turn, force, level);
    const roles = rolesNow(turn);
    return {
        id: ROUND * round + level,
        level,
        endTime,
        state: !!battleId,
        lastPublishTime: calledAt,
        tlCmdBanditHero: heroes.map(({ roleId, heroId, joinTime }) => {
            const { CmdRole, CmdHero } = roles[roleId]!;
            const { infactPower: power = '0', level: heroLevel = 1 } = CmdHero[heroId] ?? {};
            return {
                roleId,
                roleName: CmdRole.name,
                resId: heroId,
                power,
                level: heroLevel,
                joinTime,
            };
        }),
    };
}

/** Every member who plays hears of a change. */
function tellForce(turn: Turn, force: number, level: number): void {
    for (const id of turn.present) {
        if (turn.before.roles[id]?.CmdRole.force !== force) continue;
        turn.push('CmdBanditBroMsg', { tlCmdBandit: [shownRally(turn, force, level)] }, id);
    }
}

// ---- gathering

/** Heroes of one member come. The first ones start the clock, and with the last place the rally sets out. */
export function join(turn: Turn, level: number, heroIds: readonly number[]): void {
    const { now, ref, roleId } = turn;
    const { CmdRole, CmdHero } = turn.roleNow;
    const { force } = CmdRole;
    const { rallies } = turn.state.world.forces[force]!;
    const rally = (rallies[level] ??= newRally());
    if (rally.battleId) refuse('levelTaken');
    const own = rally.heroes.filter((one) => one.roleId === roleId);
    if (!heroIds.length || own.length + heroIds.length > setting(turn, 'maxPlayerNum')) refuse('tooManyHeroes');
    if (rally.heroes.length + heroIds.length > setting(turn, 'maxTeamNum')) refuse('rallyFull');
    const { minPower } = bossOf(level, ref)!;
    for (const heroId of heroIds) {
        const hero = Object.hasOwn(CmdHero, heroId) ? CmdHero[heroId]! : refuse('notFound');
        if (Number(hero.infactPower) <= minPower) refuse('tooWeak');
        if (isInRally(turn, roleId, heroId)) refuse('heroInTeam');
        rally.heroes.push({ roleId, heroId, joinTime: now });
    }
    if (!rally.endTime) {
        rally.endTime = now + 1000 * setting(turn, 'awaitTime');
        turn.as(0).later('rallySetsOut', rally.endTime, placeOf(force, level));
    }
    if (rally.heroes.length === setting(turn, 'maxTeamNum')) setOut(turn, force, level);
    else {
        callHelpers(turn, placeOf(force, level));
        tellForce(turn, force, level);
    }
}

/** So long it takes until one of the people whom nobody plays comes, too. */
const [SOONEST, LATER] = [6000, 8000];

/** They hear of the rally, and set out one after the other. */
export function callHelpers(turn: Turn, place: number): void {
    const { world } = turn.state;
    const at = turn.now + SOONEST + Math.floor(LATER * roll(world));
    if (!world.timers[timerKey('rallyHelp', place)]) turn.as(0).later('rallyHelp', at, place);
}

/** Somebody begins the next one a moment later, should those who play have none to join. */
export function callForRally(turn: Turn, force: number): void {
    const { world } = turn.state;
    if (world.timers[timerKey('rallyBegins', force)]) return;
    turn.as(0).later('rallyBegins', turn.now + Math.floor(LATER * roll(world)), force);
}

/** A hero is in one rally at a time. */
export const isInRally = ({ state, before }: Turn, roleId: number, heroId: number): boolean =>
    Object.values(state.world.forces[before.roles[roleId]!.CmdRole.force]!.rallies).some(({ heroes }) =>
        heroes.some((one) => one.roleId === roleId && one.heroId === heroId),
    );

export function withdraw(turn: Turn, id: number, heroIds: readonly number[]): void {
    const { level, rally } = rallyWith(turn, id);
    if (rally.battleId) refuse('alreadyFighting');
    rally.heroes = rally.heroes.filter(({ roleId, heroId }) => roleId !== turn.roleId || !heroIds.includes(heroId));
    const { force } = turn.role.CmdRole;
    if (!rally.heroes.length) {
        rally.endTime = 0;
        callForRally(turn, force);
    }
    tellForce(turn, force, level);
}

/** Every member who plays reads that he is wanted. */
export function call(turn: Turn, id: number): void {
    const { level, rally } = rallyWith(turn, id);
    const { force, name } = turn.role.CmdRole;
    if (rally.battleId) refuse('alreadyFighting');
    if (!rally.heroes.length) refuse('rallyGone');
    if (turn.now < rally.calledAt + 1000 * setting(turn, 'publishIntervalTime')) refuse('calledLately');
    rally.calledAt = turn.now;
    const tips = `${name}正在召集人手，迎战${bossOf(level, turn.ref)!.name}`;
    for (const other of turn.present) {
        const isMember = turn.before.roles[other]?.CmdRole.force === force;
        if (isMember && other !== turn.roleId) turn.push('CmdTipsBroMsg', { tips }, other);
    }
    tellForce(turn, force, level);
}

// ---- fighting

/** Heroes fight with all the soldiers that they can lead, and lose none of them. */
function setOut(turn: Turn, force: number, level: number): void {
    const { ref, now } = turn;
    const rally = turn.state.world.forces[force]!.rallies[level]!;
    const roles = rolesNow(turn);
    const heroes = rally.heroes.flatMap(({ roleId, heroId }) => {
        const role = roles[roleId]!;
        return role.CmdHero[heroId] ? fighterOf(role, heroId, turn, true) : [];
    });
    const zombies = bossOf(level, ref)!.npcList.map((id, i) =>
        npcFighter(ref, ref.RefMgrarmy.getRef('id', id)!, -1 - i),
    );
    const fight = doBattle(turn.as(0), [
        { force, heroes },
        { force: NOBODY, heroes: zombies },
    ]);
    countKills(turn, fight);
    const endTime = now + 1000 * setting(turn, 'battleTime');
    Object.assign(rally, { endTime, battleId: fight.battleId, isWon: fight.winner === BattleFightType.atk });
    turn.as(0).later('rallyEnds', endTime, placeOf(force, level));
    tellForce(turn, force, level);
}

/** Who took part reads how it went. Winners are a level further, and get a box if they have room for it. */
function pay(turn: Turn, level: number, { heroes, isWon }: Rally): void {
    const { name, awaitTime } = bossOf(level, turn.ref)!;
    const players = [...new Set(heroes.map(({ roleId }) => roleId))];
    for (const id of players) {
        const own = turn.as(id);
        if (own.role.script) continue;
        if (!isWon) {
            tell(turn, id, `没能挡住${name}，下次多叫些人`);
            continue;
        }
        const { rallyBoxes: boxes } = own.role;
        own.role.rallyLevel = Math.max(own.role.rallyLevel, level);
        const places = Array.from({ length: setting(turn, 'maxRewardNum') }, (_, i) => i + 1);
        const order = places.find((place) => !boxes.some((box) => box.order === place));
        if (order) {
            const endTime = turn.now + 1000 * awaitTime;
            boxes.push({ order, level, type: 1, endTime, one: players.length === 1 });
        }
        tell(turn, id, order ? `击退了${name}，获得一个宝箱` : `击退了${name}，宝箱已满，没有获得新的宝箱`);
    }
}

export function takeBox(turn: Turn, order: number): CmdBanditReward {
    const { role } = turn;
    const box = role.rallyBoxes.find((one) => one.order === order) ?? refuse('notFound');
    if (!turn.hasCome(box.endTime)) refuse('boxShut');
    role.rallyBoxes = role.rallyBoxes.filter((one) => one !== box);
    return box;
}

export const remindOfRallies = (turn: Turn): void =>
    remind(turn, CmdRemindType.force_bandit, turn.role.rallyBoxes.filter(({ endTime }) => endTime <= turn.now).length);

export const rallyTimers = {
    rallySetsOut(turn, place) {
        const { force, level } = whereIs(place);
        const rally = turn.state.world.forces[force]!.rallies[level]!;
        // It has set out with the last place, or its heroes have left and others begun anew.
        if (rally.battleId || rally.endTime !== turn.now) return;
        if (rally.heroes.length >= setting(turn, 'minStartTeam')) return setOut(turn, force, level);
        for (const { roleId } of rally.heroes) tell(turn, roleId, '集结人数不足，队伍已经解散');
        Object.assign(rally, newRally(rally.round + 1));
        tellForce(turn, force, level);
        callForRally(turn, force);
    },

    rallyEnds(turn, place) {
        const { force, level } = whereIs(place);
        const { rallies } = turn.state.world.forces[force]!;
        pay(turn, level, rallies[level]!);
        rallies[level] = newRally(rallies[level]!.round + 1);
        tellForce(turn, force, level);
        callForRally(turn, force);
    },
} satisfies Timers;
