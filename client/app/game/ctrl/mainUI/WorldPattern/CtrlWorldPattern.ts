import { DI } from '#app/controller/DI';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { ProxyLayerWorldPattern } from './LayerWorldPattern';

/** How the forces share the world. */
export class CtrlWorldPattern extends CtrlBehavior {
    static override readonly __cname = 'CtrlWorldPattern';
    private readonly worldPattern = this.createUI(ProxyLayerWorldPattern);
    private isWatched = false;
    private isReward = false;

    override enter(): void {
        this.isWatched = this.isReward = false;
    }

    openLayerWorldPattern(): void {
        this.worldPattern.load();
    }

    // ---- the badge of the way there

    /** New players are to look once; others come for their rewards. */
    getNumber(): number {
        if (DI.ModelMgr.ModelLogin.firstLogin) return Number(!this.isWatched);
        if (this.isReward) return 1;
        return DI.ModelMgr.ModelRedDot.getCmdRemind(CmdRemindType.force_city_info)?.number ?? 0;
    }
    hasSee(): void {
        this.isWatched = true;
    }
    setReward(flag: boolean): void {
        this.isReward = flag;
    }
}
