/*
 * Turns one pair's batch message into rounds, combats and actions, and keeps three cursors on what
 * is being played. The constructor converts everything at once and gathers in needs what the buffs
 * and actions call for, so that it can be loaded before the fight. Afterwards nextRound,
 * nextCombat and nextAction move the cursors from the outside in, and the getPlaying methods look
 * up whatever they point at, or undefined past the end.
 */
import { ScriptObject } from '#framework/base/ScriptObject';
import { BattleNeeds, readBuff, type BattleActionData, type BattleBuffData } from '#app/game/battle/data/battleActions';
import type { CmdBattleAction, CmdBattleBatch, CmdBattleCombat, CmdBattleRound } from '#protobuf/messages';

export interface BattleCombatData {
    /** Who uses a skill together with the one who acts. */
    readonly heroResId: number | undefined;
    readonly tlBattleAction: readonly BattleActionData[];
}

export interface BattleRoundData {
    readonly roundIndex: number;
    readonly endTime: number;
    readonly tlBattleCombat: readonly BattleCombatData[];
    /** States that are over as the round begins. */
    readonly tlBattleBuff: readonly BattleBuffData[];
}

/**
 * An immuneSkillId that is missing, 0 or negative becomes undefined, so readers need only one
 * test. Attacks and their buffs are converted along with it, and the other fields are copied as
 * they are.
 */
const readAction = ({ tlCmdBattleAttack, immuneSkillId = 0, ...action }: CmdBattleAction): BattleActionData => ({
    ...action,
    immuneSkillId: immuneSkillId > 0 ? immuneSkillId : undefined,
    tlBattleAttack: tlCmdBattleAttack.map(({ tlCmdBattleBuff, ...attack }) => ({
        ...attack,
        tlBattleBuff: tlCmdBattleBuff.map(readBuff),
    })),
});

/**
 * A heroResId of 0 becomes undefined: a partner is shown only where one is named.
 */
const readCombat = ({ heroResId, tlCmdBattleAction }: CmdBattleCombat): BattleCombatData => ({
    heroResId: heroResId || undefined,
    tlBattleAction: tlCmdBattleAction.map(readAction),
});

const readRound = ({
    roundIndex,
    endTime = 0,
    tlCmdBattleCombat,
    tlCmdBattleBuff,
}: CmdBattleRound): BattleRoundData => ({
    roundIndex,
    endTime,
    tlBattleCombat: tlCmdBattleCombat.map(readCombat),
    tlBattleBuff: tlCmdBattleBuff.map(readBuff),
});

export const actionsOf = ({ tlBattleCombat }: BattleRoundData): BattleActionData[] =>
    tlBattleCombat.flatMap(({ tlBattleAction }) => tlBattleAction);

/** What happens between two heroes, and how much of it has been played. */
export class BattleDataRound extends ScriptObject {
    static override readonly __cname = 'BattleDataRound';

    readonly batchIndex: number;
    readonly startTime: number;
    readonly endTime: number;
    readonly needs = new BattleNeeds();
    private readonly tmBattleRound = new Map<number, BattleRoundData>();

    /** Rounds count from 1, combats and actions from 0; a round that has just begun has played none yet. */
    playRoundIndex = 0;
    playCombatIndex = -1;
    playActionIndex = -1;

    constructor({ batchIndex, startTime, endTime, tlCmdBattleRound }: CmdBattleBatch) {
        super();
        this.batchIndex = batchIndex;
        this.startTime = startTime;
        this.endTime = endTime;
        for (const [i, cmd] of tlCmdBattleRound.entries()) {
            // Rounds are stored under their own roundIndex, but nextRound counts up by one. After
            // 1, 2, 4 the lookup of 3 finds nothing, and playing stops after round 2.
            if (cmd.roundIndex !== i + 1) this.error('回合下标异常: ', i);
            const round = readRound(cmd);
            this.tmBattleRound.set(round.roundIndex, round);
            this.needs.addBuffs(round.tlBattleBuff);
            for (const { tlBattleAction } of round.tlBattleCombat) {
                for (const action of tlBattleAction) this.needs.addAction(action);
            }
        }
    }

    /**
     * Covers the whole fight, wherever the cursors stand, so finishing a pair also goes over
     * actions that have been played already.
     */
    get actions(): BattleActionData[] {
        return [...this.tmBattleRound.values()].flatMap(actionsOf);
    }

    /** The server gives replays more time than their rounds take: so far behind its clock one still keeps up. */
    get spareTime(): number {
        // With a batch that ends at 100000 and a last round that ends at 92000, 8000 are to spare.
        // Without rounds the maximum is -Infinity and the spare time Infinity.
        const last = Math.max(...[...this.tmBattleRound.values()].map(({ endTime }) => endTime));
        return Math.max(this.endTime - last, 0);
    }

    getPlayingBattleRound(): BattleRoundData | undefined {
        return this.tmBattleRound.get(this.playRoundIndex);
    }
    getPlayingBattleCombat(): BattleCombatData | undefined {
        return this.getPlayingBattleRound()?.tlBattleCombat[this.playCombatIndex];
    }
    getPlayingBattleAction(): BattleActionData | undefined {
        return this.getPlayingBattleCombat()?.tlBattleAction[this.playActionIndex];
    }

    // ---- each goes one step on, and answers whether there is anything

    nextRound(): boolean {
        this.playRoundIndex++;
        // Both inner cursors go back before the first entry, so that the next call of nextCombat
        // lands on 0.
        this.playCombatIndex = this.playActionIndex = -1;
        return !!this.getPlayingBattleRound();
    }
    nextCombat(): boolean {
        this.playCombatIndex++;
        this.playActionIndex = -1;
        return !!this.getPlayingBattleCombat();
    }
    nextAction(): boolean {
        this.playActionIndex++;
        return !!this.getPlayingBattleAction();
    }
}
