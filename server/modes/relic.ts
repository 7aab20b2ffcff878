import { NOBODY } from '#app/game/model/world/cityRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import { CLEARED, clearedStages, PLACES, RewardStatus } from '#app/game/model/duplicate/relicRules';
import { inLineUpOrder } from '#app/game/model/hero/lineUpRules';
import type { CmdDuplicateRoleBattle, CmdRewardState } from '#protobuf/messages';
import { doBattle, type Fought, type KeptBattle } from '../battle/battles';
import { kills } from '../battle/fight';
import { npcFighter } from '../battle/npcFighter';
import { playersSide } from './lineUps';
import { remind } from '../reminders';
import type { Role } from '../state';
import type { Turn } from '../Turn';

/** What the hero relics know of one player. */
export interface Relic {
    /** The most stars that he has won, by stage. */
    stars: Record<number, number>;
    /** Whom he has sent last, by place; 0 where nobody stood. */
    lineUp: number[];
}

/** Somebody's best fight in a stage. */
export interface RelicRecord {
    readonly roleId: number;
    /** Soldiers beaten. */
    readonly kill: number;
    readonly star: number;
    readonly at: number;
    readonly battleId: string;
    /** What it takes to watch it; only of the best. */
    readonly battle?: KeptBattle;
}

const STARS = [1, 2, 3, 4, 5];
/** Fights of a stage that others can watch. */
const SHOWN = 3;
/** How many of those whom nobody plays have been there before, and how far they came at most. */
const [PIONEERS, FIRST_STAGES] = [5, 6];

export type Stage = RefRows['duplicateSection'];

/** What `claim` calls the rewards, and the number of one. */
export const STAR_REWARD = 'relicStar';
export const BOX = 'relicBox';
export const starReward = (stage: number, star: number): number => 10 * stage + star;

const statusOf = ({ claimed }: Role, list: string, id: number, isWon: boolean): RewardStatus => {
    if (claimed[`${list} ${id}`]) return RewardStatus.taken;
    return isWon ? RewardStatus.waits : RewardStatus.no;
};

/** The rewards of a stage, by star. */
export function starsOf(role: Role, stage: number): CmdRewardState[] {
    const won = role.relic.stars[stage] ?? 0;
    return STARS.map((star) => ({
        resId: star,
        status: statusOf(role, STAR_REWARD, starReward(stage, star), star <= won),
    }));
}

/** The boxes, by stage. */
export const boxesOf = (role: Role, ref: RefBase): CmdRewardState[] =>
    ref.RefMgrduplicateChapter.getRefAll().map(({ resId, box1Require }) => ({
        resId,
        status: statusOf(role, BOX, resId, (role.relic.stars[resId] ?? 0) >= box1Require),
    }));

/** The last stage that the player may enter. */
export const openStage = ({ role, ref }: Turn): number =>
    Math.min(clearedStages(role.relic.stars) + 1, ref.RefMgrduplicateSection.getRefAll().length);

export const recordsOf = ({ before }: Turn, stage: number): readonly RelicRecord[] =>
    before.world.relicRecords[stage] ?? [];

/** The player's place in a stage, from 1, and the soldiers whom he has beaten there. */
export function placeIn(turn: Turn, stage: number): { index: number; kill: number } {
    const records = recordsOf(turn, stage);
    const place = records.findIndex(({ roleId }) => roleId === turn.roleId);
    return { index: place + 1, kill: records[place]?.kill ?? 0 };
}

/** The fights of a stage that can be watched. */
export const battlesOf = (turn: Turn, stage: number): CmdDuplicateRoleBattle[] =>
    recordsOf(turn, stage).flatMap(({ roleId, battleId, battle }) => {
        const { name, avatar } = turn.before.roles[roleId]!.CmdRole;
        return battle ? { roleId, name, avatar, battleId } : [];
    });

/** Five bouts, and a star for each one won. Whoever sends nobody to a place loses there. */
export function search(turn: Turn, { resId, armyId }: Stage, lineUp: number[]): Fought {
    const { role, roleId, ref } = turn;
    const heroes = armyId.map((id) => npcFighter(ref, ref.RefMgrduplicateArmy.getRef('id', id)!, -id));
    const fight = doBattle(turn, [playersSide(turn, roleId, lineUp), { force: NOBODY, heroes }], 'bouts');
    role.relic.lineUp = lineUp;
    role.relic.stars[resId] = Math.max(role.relic.stars[resId] ?? 0, fight.wins[0]);
    recordFight(turn, resId, fight);
    return fight;
}

/** Ranks the player by the soldiers whom he has beaten in a stage, if he has never beaten more there. */
function recordFight({ state, roleId, now }: Turn, stage: number, fight: Fought): void {
    const { batches, wins, battleId } = fight;
    const records = state.world.relicRecords[stage] ?? [];
    const kill = kills(batches).get(roleId) ?? 0;
    if (kill <= (records.find((one) => one.roleId === roleId)?.kill ?? 0)) return;
    const own = {
        roleId,
        kill,
        star: wins[0],
        at: now,
        battleId,
        battle: state.world.battles[Number(battleId)],
    };
    state.world.relicRecords[stage] = [...records.filter((one) => one.roleId !== roleId), own]
        .toSorted((a, b) => b.kill - a.kill || a.at - b.at)
        .map(({ battle, ...one }, i) => (battle && i < SHOWN ? { ...one, battle } : one));
}

/** The strongest of those whom nobody plays have been in the first stages before anybody else. */
export function leaveTraces(turn: Turn): void {
    const { state, ref } = turn;
    if (state.world.relicRecords[1]) return;
    const people = Object.values(state.roles)
        .filter(({ script }) => script)
        .toSorted((a, b) => Number(b.CmdRole.infactPower) - Number(a.CmdRole.infactPower));
    for (const { CmdRole, CmdHero } of people.slice(0, PIONEERS)) {
        const heroes = inLineUpOrder(Object.values(CmdHero), []).slice(0, PLACES);
        const ids = heroes.map(({ resId }) => resId);
        for (const stage of ref.RefMgrduplicateSection.getRefAll().slice(0, FIRST_STAGES)) {
            if (search(turn.as(CmdRole.id), stage, ids).wins[0] < CLEARED) break;
        }
    }
}

/** Lights the badge while rewards wait. */
export function remindOfRelic(turn: Turn): void {
    const role = turn.roleNow;
    const stages = Object.keys(role.relic.stars).map(Number);
    const rewards = [...boxesOf(role, turn.ref), ...stages.flatMap((stage) => starsOf(role, stage))];
    const waiting = rewards.filter(({ status }) => status === RewardStatus.waits);
    remind(turn, CmdRemindType.duplicate_receive, waiting.length);
}
