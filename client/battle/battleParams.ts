import type { enumBattleType } from '#app/generated/refGen/RefEnum';
import type { CmdBattleWrap } from '#protobuf/messages';

/** What the modes hand over with a battle and get back at its end. */
export interface BattleParam {
    /** Tells whether a city was taken, once the replay is closed. */
    showAttResResult?: boolean;
    isSuccess?: boolean;
    /** Of the hero relic: its report screen follows the result. */
    duplicateReport?: unknown;
    [more: string]: unknown;
}

/** What a mode's report screen is opened with: it lies over the replay and closes it. */
export interface BattleReport {
    readonly battleECS: { closeBattle(): void; readonly isValid: boolean };
    readonly data: BattleParam | undefined;
    /** What has been seen. */
    readonly battle: readonly CmdBattleWrap[];
}

/** What a replay is opened with: either a whole battle, or the present pair of one that still goes on. */
export interface BattleInitParams {
    battleTargetType: enumBattleType;
    /** The city that is fought for. */
    cityResId?: number;
    param?: BattleParam;

    tlCmdBattleWrap?: readonly CmdBattleWrap[];
    /** The player has heard of its end before. */
    isRecord?: boolean;

    cmdBattleWrap?: CmdBattleWrap;
    /** When the battle begins. */
    startTime?: number;
    /** Nobody has met yet. */
    isShowAndWait?: boolean;
    /** Gives a pair of the battle, or a later one if that fights now; null as long as there is none, undefined once nobody knows the battle. */
    getNextBattleDataAsync?: (batchIndex: number) => Promise<CmdBattleWrap | null | undefined>;
}
