import { NOBODY } from '#app/game/model/world/cityRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { CLEARED, clearedStages, PLACES } from '#app/game/model/duplicate/relicRules';
import { inLineUpOrder } from '#app/game/model/hero/lineUpRules';
import type { CmdDuplicateRoleBattle, CmdGoods, CmdRewardState } from '#protobuf/messages';
import { doBattle, type Fought, type KeptBattle } from '../battle/battles';
import { kills } from '../battle/fight';
import { npcFighter } from '../battle/npcFighter';
import { playersSide } from './lineUps';
import { refuse } from '../Refusal';
import { standOf, take, type Track } from '../trade/tracks';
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

const STARS = [1, 2, 3, 4, 5] as const;
/** Fights of a stage that others can watch. */
const SHOWN = 3;
/** How many of those whom nobody plays have been there before, and how far they came at most. */
const [PIONEERS, FIRST_STAGES] = [5, 6];

export type Stage = RefRows['duplicateSection'];

const numberOf = (stage: number, star: number): number => 10 * stage + star;
const starsIn = ({ role }: Turn, stage: number): number => role.relic.stars[stage] ?? 0;

/** What each star of a stage brings. */
const starRewards: Track = {
    name: 'relicStar',
    title: '英雄遗迹',
    steps: (turn) =>
        turn.ref.RefMgrduplicateSection.getRefAll().flatMap((stage) =>
            STARS.map((star) => ({
                id: numberOf(stage.resId, star),
                earned: star <= starsIn(turn, stage.resId),
                rewards: stage[`starReward${star}`],
            })),
        ),
    badge: CmdRemindType.duplicate_receive,
};

/** The box of each stage. */
const boxes: Track = {
    name: 'relicBox',
    title: '英雄遗迹',
    steps: (turn) =>
        turn.ref.RefMgrduplicateChapter.getRefAll().map(({ resId, box1Require, box1 }) => ({
            id: resId,
            earned: starsIn(turn, resId) >= box1Require,
            rewards: box1,
        })),
    badge: CmdRemindType.duplicate_receive,
};

export const relicTracks = [starRewards, boxes];

export function takeStar(turn: Turn, stage: number, star: number): CmdGoods[] {
    if (!STARS.some((one) => one === star)) refuse('notFound');
    if (starsIn(turn, stage) < star) refuse('starsShort');
    return take(turn, starRewards, numberOf(stage, star));
}

export function takeBox(turn: Turn, stage: number): CmdGoods[] {
    const row = turn.ref.RefMgrduplicateChapter.getRef('resId', stage) ?? refuse('notFound');
    if (starsIn(turn, stage) < row.box1Require) refuse('starsShort');
    return take(turn, boxes, stage);
}

/** The rewards of each stage that the player may enter, by star. */
export function starStates(turn: Turn): CmdRewardState[][] {
    const states = new Map(standOf(turn, starRewards).map(({ id, status }) => [id, status]));
    return Array.from({ length: openStage(turn) }, (_, i) =>
        STARS.map((star) => ({ resId: star, status: states.get(numberOf(i + 1, star))! })),
    );
}

/** The boxes, by stage. */
export const boxStates = (turn: Turn): CmdRewardState[] =>
    standOf(turn, boxes).map(({ id, status }) => ({ resId: id, status }));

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
