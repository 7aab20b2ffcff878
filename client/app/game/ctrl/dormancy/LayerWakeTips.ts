import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

interface Stages {
    curStage: number;
    targetStage: number;
}

/** How far the defence line has to be pushed before a pod opens, with the way there. */
export class LayerWakeTips extends GameLayer.of('ui://休眠仓抽卡/组件_休眠仓_唤醒提示')<Stages> {
    static override readonly __cname = 'LayerWakeTips';

    override init({ curStage, targetStage }: Stages): void {
        const { com } = this;
        com.tm('text_tip').setVar('target', targetStage).flushVars();
        const bar = com.tm('bar');
        bar.max = targetStage;
        bar.value = Math.min(curStage, targetStage);
        com.tm('btn_go').setClick(() => DI.CtrlMgr.CtrlGoto.gotoFunction('pve'), this);
    }
}

export const WakeTips = GameLayerProxy.of('WakeTips', LayerWakeTips);
