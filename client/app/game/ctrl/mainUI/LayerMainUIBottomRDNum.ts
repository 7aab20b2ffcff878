import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';

/** The maps close their loading view once it is there: of the panels it comes nearly last. */
export class MainUIBottomRDNum extends GameLayerUIProxy {
    static override readonly __cname = 'MainUIBottomRDNum';
    getUrl(): string {
        return 'ui://主界面/组件_下UI_数量';
    }
    getUIClass() {
        return LayerMainUIBottomRDNum;
    }
}

/** The counters over the bottom bar. */
export class LayerMainUIBottomRDNum extends GameLayerUI {
    static override readonly __cname = 'LayerMainUIBottomRDNum';

    override init(): void {
        const { CtrlRedDot } = DI.CtrlMgr;
        CtrlRedDot.listen(this, RedDotType.RDForceAll, () => this.updateRDForce());
        CtrlRedDot.follow(this, this.com.tm('按钮_功能_副本'), RedDotType.RDPveAll);
    }

    /** A vote against the leader counts as well, but doesn't light the badge by itself. */
    updateRDForce(): void {
        const rule = DI.ModelMgr.ModelRedDot.getRD(RedDotType.RDForceAll);
        const votes = DI.ModelMgr.ModelMain.leaderAndImpeaching === 1 ? 1 : 0;
        const button = this.com.tm<Com>('按钮_功能_阵营');
        button.tm('RD.num_imgfont').text = String((rule?.getNumber() ?? 0) + votes);
        button.setSelectedPage('红点', rule?.getIsActive() ? '有' : '无');
    }
}
