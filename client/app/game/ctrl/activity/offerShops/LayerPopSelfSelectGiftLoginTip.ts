/*
 * Tells the player how many gifts are still to be chosen, and answers with either nothing or a
 * step that opens the gift tab.
 */
import { DI } from '#app/controller/DI';
import { AnswerLayer } from '#app/game/uiBase/AnswerLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** As the player enters: he still has something to choose. Loaded with how much. */
export class LayerPopSelfSelectGiftLoginTip extends AnswerLayer.of(
    'ui://活动_自选豪礼/组件_活动_自选豪礼_提醒',
)<number> {
    static override readonly __cname = 'LayerPopSelfSelectGiftLoginTip';

    override init(count: number): void {
        const { com } = this;
        com.tm('文本_数量').setVar('count', count).flushVars();
        com.tm('按钮_取消').setClick(() => this.answer(), this);
        // The opening is handed to `answer` as a function, not run here, so the layer decides when
        // it happens.
        com.tm('按钮_前往').setClick(
            () => this.answer(() => DI.CtrlMgr.CtrlActivity.openACtivityMain('ProxyTapActivitySelfSelectGift')),
            this,
        );
        com.toCenter();
    }
}

export const PopSelfSelectGiftLoginTip = GameLayerProxy.of('PopSelfSelectGiftLoginTip', LayerPopSelfSelectGiftLoginTip);
