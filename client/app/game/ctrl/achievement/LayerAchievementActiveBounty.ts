/*
 * Compares what the player has paid with the price of the paid track and shows it as a progress
 * bar, a text and the state of the pay button. It is worked out once in `init` from the number
 * passed at loading, so the window doesn't follow a payment made while it is open.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** How much is missing until each milestone of merit brings more, and the way to the store. Loaded with the yuan ever paid. */
export class LayerAchievementActiveBounty extends GameLayer.of('ui://战功/组件_激活战功战令')<number> {
    static override readonly __cname = 'LayerAchievementActiveBounty';
    private isActive = false;

    override init(rechargeNum = 0): void {
        const { com } = this;
        com.toCenter();
        com.tm('按钮_关闭').setClick(this.unload, this);
        com.tm('按钮_充值').setClick(this.onClickPay, this);
        const max = DI.ModelMgr.ModelAchievement.paidTrackPrice;
        // Reaching the price exactly is enough: with a price of 98, paying 97 shows 97/98 and an
        // active button, while 98 shows it greyed and activated.
        this.isActive = rechargeNum >= max;
        Object.assign(com.tm('组件_进度条'), { max, value: rechargeNum });
        com.tm('文本_进度').text = `${rechargeNum}/${max}`;
        com.tm('按钮_充值').setSelectedPage('变灰', this.isActive ? '是' : '否');
        com.tm('按钮_充值').title = this.isActive ? FW.G_W('已激活') : StringUtil.format(FW.G_W('{0}元'), max);
        const rewards = DI.Ref.RefMgrgameConfig.getRef('key', 'achievementBountyRewards').value;
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list'), rewards);
    }

    private onClickPay(): void {
        // The handler stays bound when the button is greyed, so this keeps the store from opening.
        if (this.isActive) return;
        DI.CtrlMgr.CtrlRecharge.openLayerRecharge();
        this.unload();
    }
}

export const AchievementActiveBounty = GameLayerProxy.of('AchievementActiveBounty', LayerAchievementActiveBounty);
