import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { clearedStages, RewardStatus } from '#app/game/model/duplicate/relicRules';
import type { CmdDuplicateRoleBattle, CmdRewardState } from '#protobuf/messages';
import { remind } from './reminders';
import type { Turn } from './Turn';

/** What the hero relics know of one player. */
export interface Relic {
    /** The most stars that he has won, by stage. */
    stars: Record<number, number>;
    /** Whom he has sent last, by place; 0 where nobody stood. */
    lineUp: number[];
}

/** A fight that others can watch. */
export interface RelicBattle {
    roleId: number;
    battleId: string;
    star: number;
}

const STARS = [1, 2, 3, 4, 5];
/** Fights of a stage that others can watch. */
export const SHOWN = 3;

/** What `claim` calls the rewards, and the number of one. */
export const STAR_REWARD = 'relicStar';
export const BOX = 'relicBox';
export const starReward = (stage: number, star: number): number => 10 * stage + star;

const statusOf = ({ role }: Turn, list: string, id: number, isWon: boolean): RewardStatus => {
    if (role.claimed[`${list} ${id}`]) return RewardStatus.taken;
    return isWon ? RewardStatus.waits : RewardStatus.no;
};

/** The rewards of a stage, by star. */
export function starsOf(turn: Turn, stage: number): CmdRewardState[] {
    const won = turn.role.relic.stars[stage] ?? 0;
    return STARS.map((star) => ({
        resId: star,
        status: statusOf(turn, STAR_REWARD, starReward(stage, star), star <= won),
    }));
}

/** The boxes, by stage. */
export const boxesOf = (turn: Turn): CmdRewardState[] =>
    turn.ref.RefMgrduplicateChapter.getRefAll().map(({ resId, box1Require }) => ({
        resId,
        status: statusOf(turn, BOX, resId, (turn.role.relic.stars[resId] ?? 0) >= box1Require),
    }));

/** The last stage that the player may enter. */
export const openStage = ({ role, ref }: Turn): number =>
    Math.min(clearedStages(role.relic.stars) + 1, ref.RefMgrduplicateSection.getRefAll().length);

export function battlesOf({ state }: Turn, stage: number): CmdDuplicateRoleBattle[] {
    const battles = state.world.relicBattles[stage] ?? [];
    return battles.map(({ roleId, battleId }) => {
        const { name, avatar } = state.roles[roleId]!.CmdRole;
        return { roleId, name, avatar, battleId };
    });
}

/** Lights the badge while rewards wait. */
export function remindOfRelic(turn: Turn): void {
    const stages = Object.keys(turn.role.relic.stars).map(Number);
    const rewards = [...boxesOf(turn), ...stages.flatMap((stage) => starsOf(turn, stage))];
    const waiting = rewards.filter(({ status }) => status === RewardStatus.waits);
    remind(turn, CmdRemindType.duplicate_receive, waiting.length);
}
