import { DI } from '#app/controller/DI';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';
import { LOOK_AGAIN, showButtons } from './mainButtons';

/** The counters over the bottom bar. */
export class LayerMainUIBottomRDNum extends GameLayerUI.of('ui://主界面/组件_下UI_数量') {
    static override readonly __cname = 'LayerMainUIBottomRDNum';

    override init(): void {
        const { CtrlRedDot } = DI.CtrlMgr;
        CtrlRedDot.listen(this, RedDotType.RDForceAll, () => this.updateRDForce());
        CtrlRedDot.follow(this, this.com.tm('按钮_功能_副本'), RedDotType.RDPveAll);
        this.updateLaterTime();
    }

    override updateLaterTimeMax = LOOK_AGAIN;
    override updateLaterTime(): void {
        showButtons(this.com, ['英雄', '背包', '阵营', '宝箱', '征战']);
    }

    /** A vote against the leader counts as well, but doesn't light the badge by itself. */
    updateRDForce(): void {
        const rule = DI.ModelMgr.ModelRedDot.getRD(RedDotType.RDForceAll);
        const votes = DI.ModelMgr.ModelMain.leaderAndImpeaching === 1 ? 1 : 0;
        const button = this.com.tm('按钮_功能_阵营');
        button.tm('RD.num_imgfont').text = String((rule?.getNumber() ?? 0) + votes);
        button.setSelectedPage('红点', rule?.getIsActive() ? '有' : '无');
    }
}

/** The maps close their loading view once it is there: of the panels it comes nearly last. */
export const MainUIBottomRDNum = GameLayerUIProxy.of('MainUIBottomRDNum', LayerMainUIBottomRDNum);
