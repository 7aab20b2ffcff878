import type { CmdCompeteBattleInfo, CmdCompeteHeroInfo } from '#protobuf/messages';
import type { LineUpHero } from '#app/game/ctrl/lineUp/showLineUp';

/** What the line-up screen is opened with: whom the player challenges. */
export interface ChallengeParams {
    /** The last line-up. */
    tlHeroResId: readonly number[];
    /** 1 for a neutral rival. */
    isNpc: number;
    rankIng: number;
    myRank: number;
    rivalName: string;
    /** The ids of a neutral rival's armies, or a player's heroes. */
    tlEnemys: readonly (number | CmdCompeteHeroInfo)[];
    /** Whether the rival can still be swept aside today. */
    isSweep: boolean;
    maxSelectHeroSum: number;
}

/** What the replay hands over to the result. */
export interface ChallengeResult {
    competeBattleInfo: CmdCompeteBattleInfo;
    tlHeroResId: readonly number[];
    enemyRankIng: number;
    rivalName: string;
    heroes: readonly LineUpHero[];
    enemies: readonly LineUpHero[];
}
