/*
 * Shows what has piled up since the last collection, with the rate per second, and collects it.
 * The proxy outlives the window and holds what others read or set: the count of collections,
 * whether the request is over, and the tutorial's gifts. askServer fills the model, updateView
 * draws from it, and a timer keeps the time running and asks again at full minutes. Gifts are
 * merged in twice, for the list and for the announcement, and are cleared after collecting.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { CmdGoods } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { Goods } from '#app/ref/goodsRules';
import { earningTime } from '#app/game/model/pve/lineRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

const MINUTE = 60;
const HOUR = 3600;

export class PveHangReward extends GameLayerProxy {
    static override readonly __cname = 'PveHangReward';
    getUIClass() {
        return LayerPveHangReward;
    }

    /** How often the player has collected since the screen has opened. */
    receivecount = 0;
    /** It shows what the server has said. */
    requestFinish = false;
    /**
     * Kept here and not in the window, so that it can be set before the window is open.
     */
    private guideReward: readonly Goods[] = [];

    get receiveFinish(): boolean {
        return this.receivecount > 0;
    }

    /** What the tutorial adds, so that the first player to collect finds something. */
    get tlGuideReward(): readonly Goods[] {
        return this.guideReward;
    }
    set tlGuideReward(rewards: readonly Goods[] | undefined) {
        // Undefined clears the gifts. An open window is redrawn at once, and a closed one is
        // simply passed over.
        this.guideReward = rewards ?? [];
        this.ui?.updateView();
    }
}

/** What the defence line has earned since the player was here last, and earns each second. */
export class LayerPveHangReward extends GameLayer.of('ui://战斗PVE/组件_PVE_挂机收益') {
    static override readonly __cname = 'LayerPveHangReward';
    /**
     * Narrows the type and creates no field, so the proxy set by the base class isn't overwritten.
     */
    declare proxy: PveHangReward;
    protected override readonly _ruleKey = 'pveHangUpIncome';

    override init(): void {
        // Reset on opening and not on closing, so `receiveFinish` can still be read once the
        // window is gone.
        this.proxy.receivecount = 0;
        this.com.tm('按钮_领取').setClick(this.collect, this);
        this.toolSet.addTimer(1000, this.updateTime, this);
    }

    override release(): void {
        this.proxy.requestFinish = false;
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        this.proxy.requestFinish = false;
        const isThere = await DI.ModelMgr.ModelPve.requestPveProduceInfo(how);
        if (!this.isValid) return false;
        if (isThere) this.updateView();
        // Becomes true after a failed request as well: it says that the asking is over, not that
        // it succeeded.
        this.proxy.requestFinish = true;
        return isThere;
    }

    updateView(): void {
        const { com, proxy } = this;
        const { sectionId_PveHangReward, tlCmdGoods_PveHangReward } = DI.ModelMgr.ModelPve;
        // An unknown section produces nothing, and both rates then read "+0/秒".
        const produce = DI.Ref.RefMgrpveSection.getRef('resId', sectionId_PveHangReward)?.produce ?? [];
        const rate = (id: number): string =>
            StringUtil.format(FW.G_W('+{0}/秒'), produce.find(({ resId }) => resId === id)?.number ?? 0);
        com.tm('文本_收益1').text = rate(roleProperty.supplies);
        com.tm('文本_收益2').text = rate(roleProperty.power);

        const goods = withGifts(tlCmdGoods_PveHangReward, proxy.tlGuideReward);
        com.setSelectedPage('收益', goods.length ? '有' : '无');
        com.tm('按钮_领取').enabled = goods.length > 0;
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list'), goods);
        // Draws the time right away instead of waiting up to a second for the timer.
        this.updateTime();
    }

    /** Each full minute there is more to collect. */
    private updateTime(): void {
        const since = DI.ModelMgr.ModelPve.lastTakeTime_PveHangReward;
        // Until the model knows the time of the last collection there is nothing to count from.
        if (since === undefined) return;
        const seconds = earningTime(since, TimeUtil.now(), DI.Ref);
        // Rounds to the nearest hour: 5000 seconds show as 1 and 5400 as 2.
        const hours = StringUtil.format(FW.G_W('{0}小时'), Math.round(seconds / HOUR));
        this.com.tm('文本_时间').setVar('time', hours).flushVars();
        const most = DI.Ref.RefMgrgameConfig.getRef('key', 'pveMaxCollectTime').value;
        // At 120 seconds this asks again; at 0 and from the maximum on it doesn't. The delay moves
        // the question past the full minute, since updateView calls this method too, and a quick
        // answer within the same second could ask once more.
        if (seconds && seconds % MINUTE === 0 && seconds < most)
            this.toolSet.addDelay(1000, () => void this.askAnew('quietly'));
    }

    /** Nothing more is there to see for a minute. */
    private async collect(): Promise<void> {
        const goods = await DI.ModelMgr.ModelPve.requestPveProduceCollect();
        // Without goods the window stays open and the gifts are kept for another try.
        if (!goods) return;
        const { proxy } = this;
        // Must come before the gifts are cleared. It also runs when the window has been closed
        // meanwhile, because the goods have been collected all the same.
        DI.CtrlMgr.CtrlTip.showRewardGet(withGifts(goods, proxy.tlGuideReward));
        if (!this.isValid) return;
        proxy.receivecount++;
        // The setter redraws the window, so this comes before unload.
        proxy.tlGuideReward = undefined;
        this.unload();
    }
}

/** The goods, and in the same heaps what the tutorial adds. */
function withGifts(earned: readonly CmdGoods[], gifts: readonly Goods[]): CmdGoods[] {
    // Copies the heaps, because the sum below is written into them and the caller's goods must
    // stay as they are.
    const goods = earned.map(({ id, number }) => ({ id, number }));
    for (const { resId, number } of gifts) {
        const same = goods.find(({ id }) => id === resId);
        // An earned '5' and a gift of 10 with the same id become one heap of '15'; a gift with a
        // new id gets a heap of its own.
        if (same) same.number = BigNum.sumToArray([same.number, number]);
        else goods.push({ id: resId, number: String(number) });
    }
    return goods;
}
