import { ScriptObject } from './base/ScriptObject';
import { Timer } from './base/Timer';
import type { GameCacheMgr } from './cache/GameCacheMgr';
import { EventProxy } from './event/EventProxy';
import { FWEventCenter } from './event/FWEventCenter';
import type { adjustViewFullPhone } from './fgui/adjustViewFullPhone';
import type { FairyMgr } from './fgui/FairyMgr';
import { Log } from './log/Log';
import type { Http } from './net/Http';
import { Pool } from './pool/Pool';
import { Task } from './task/Task';

/** The sounds of the game by name, which adds them here. */
export interface Sounds {}

class Framework {
    readonly Task = Task.instance;
    readonly FWEvent = FWEventCenter.instance;
    readonly Log = Log.inst;

    /** These are put here when the program starts: they know this file, so it can't know them. */
    Http!: Http;
    CacheMgr!: GameCacheMgr;
    FairyMgr!: FairyMgr;
    adjustViewFullPhone!: typeof adjustViewFullPhone;

    readonly resPath = 'res/';
    readonly refPath = 'ref/';
    /** Requests that don't show the loading mask. */
    readonly ignoreShowloadingNet: readonly string[] = [
        'CmdWorldMarchEndReqMsg',
        'CmdSystemSyncTimeReqMsg',
        'CmdPveWeaponInfoReqMsg',
        'CmdPveAttackReqMsg',
        'CmdPveProduceInfoReqMsg',
        'CmdBattleReportReqMsg',
        'CmdWorldSelectMonsterBattleReqMsg',
    ];

    poolTimer?: Timer;

    /** The ways from the framework to the player. They lead nowhere until the game has its tips, its mask and its sounds. */
    showTip = (_text: string): void => {};
    /** A part of the game can't be had. */
    showLost = (_part: string, _retry: () => void): void => {};
    showLoading = (): void => {};
    removeLoading = (): void => {};
    playSound = (_key: keyof Sounds): void => {};
    /** The click of a button: whatever the tap does may be heard instead. */
    playTap = (_key: keyof Sounds): void => {};

    /** From now on, destroyed objects hear of no event any more, and pools are trimmed. */
    init(): void {
        ScriptObject.scriptObjectDestroy = (object) => EventProxy.forget(object);
        if (this.poolTimer) return;
        this.poolTimer = Timer.getTimer(this.timeUpdate, this, 60_000, -1);
        this.poolTimer!.start();
    }

    /** Every text that a player reads passes through here. */
    G_W(text: string): string {
        return text;
    }

    /** Trims all pools. */
    timeUpdate(): void {
        for (const pool of Pool.tmPool) pool.clear(3);
    }
}

/** What the framework offers to everybody. */
export const FW = new Framework();
