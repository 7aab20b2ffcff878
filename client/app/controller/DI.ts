import type { ToolSet } from '#framework/base/ToolSet';
import type { Net } from '#framework/net/Net';
import type { Com } from '#platform/ui/Com';
import type { GameBaseECS } from '../game/ecs/GameBaseECS';
import type { GameStateMgr } from '../game/GameStateMgr';
import type { CollectType } from '../game/model/collect/CollectExtend';
import type { AppCustomInfo } from '../game/model/public/AppCustomInfo';
import type { SDKMgr } from '../game/model/sdk/SDKMgr';
import type { SDKUtil } from '../game/model/sdk/SDKUtil';
import type { CacheMgr } from '../net/CacheMgr';
import type { Ref } from '../ref/Ref';
import type { AllCtrls } from './CtrlMgr';
import type { DIEventCenter } from './event/DIEventCenter';
import type { AllModels } from './ModelMgr';
import type { StartComponent } from './StartComponent';

class Singletons {
    Ref!: Ref;
    CacheMgr!: CacheMgr;
    Net!: Net;
    DIEvent!: DIEventCenter;
    SDKMgr!: SDKMgr;
    SDkUti!: SDKUtil;
    ModelMgr!: AllModels;
    CtrlMgr!: AllCtrls;
    GameStateMgr!: GameStateMgr;
    /** For timers that belong to no screen. */
    toolSet!: ToolSet;
    mainccCom!: StartComponent;
    appCustomInfo!: AppCustomInfo;
    /** The manifest of the packaged files, on hosts that can replace them. */
    manifestUrl = '';
    /** Where the tutorial and other hints point at things: above all screens. */
    guideRoot!: Com;
    /** The map on which the player is. */
    map: GameBaseECS | undefined;

    showTip(text: string): void {
        this.CtrlMgr.CtrlTip.showTip(text);
    }

    /** Tells the player that a chapter's task is done. */
    showTaskFinishTip(text: string, done?: boolean): void {
        this.CtrlMgr.CtrlTip.showTaskFinishTip(text, done);
    }

    /** Reports that the player has come as far as this. */
    submitCollect(milestone: CollectType): void {
        this.ModelMgr.ModelCollect.submitCollect(milestone);
    }

    scheduleOnce(seconds: number, fn: () => void): () => void {
        return this.mainccCom.scheduleOnce(fn, seconds);
    }

    unschedule(handle: (() => void) | undefined): void {
        if (handle) this.mainccCom.unschedule(handle);
    }

    unscheduleAllCallbacks(): void {
        this.mainccCom.unscheduleAllCallbacks();
    }
}

/** The game's singletons, through which features reach each other. The entry of the bundle "app" puts them here. */
export const DI = new Singletons();
