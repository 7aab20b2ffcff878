/*
 * Shows a ring of prizes, sells draws from it for diamonds and reveals what was won after a light
 * has run around the ring. The server's reply gives the number of draws already made, and both the
 * text with the remaining draws and the check before a purchase are derived from it. A purchase
 * runs from draw through the server to playEffect, which blocks touch and keeps the goods in won
 * until endEffect shows them. That happens either when the light has finished or when the layer is
 * released, whichever comes first.
 */
import { ToolSet } from '#framework/base/ToolSet';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdGoods } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    RequestActivityCastTreasureBuy,
    RequestActivityCastTreasureInfo,
} from '#app/generated/requestMsg/RequestActivityMsg';
import { followRun } from '#app/game/ctrl/activityCommon/followRun';
import { drawPrice } from '#app/game/model/activity/treasureRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { CastTreasureShop } from './PanelCastTreasureShop';

/** The light moves on after so many milliseconds. */
const TICK = 50;

/** Diamonds cast one thing or ten out of a ring of prizes, pieces of a suit among them. A light runs around them; then the goods pop up. */
export class LayerCastTreasureMain extends GameLayer.of('ui://活动_末日铸宝/组件_末日铸宝') {
    static override readonly __cname = 'LayerCastTreasureMain';
    private slots: Com<'ui://活动_末日铸宝/组件_奖励'>[] = [];
    /**
     * Draws already made, as the server last reported them; the code here replaces it with each
     * reply and does not count up by itself.
     */
    private count = 0;
    /** There while the light runs. */
    private light: ToolSet | undefined;
    /**
     * Goods that were paid for but not yet shown. Empty except while the light runs, which is how
     * endEffect knows whether there is anything to show.
     */
    private won: readonly CmdGoods[] = [];

    override init(): void {
        const { com } = this;
        const { value: suitId } = DI.Ref.RefMgrshopConfig.getRef('key', 'castSuitId');
        // The light switches touch off, and release ends the light without switching it on again.
        // A com that is shown once more after such an early close would otherwise ignore taps.
        this.com.touchable = true;
        DI.ModelMgr.ModelActCastTreasure.readRedDot();
        // Fills slots, so it has to come before setItemSelect, which walks through them.
        this.updaeItemInfo();
        this.setItemSelect(0);
        com.tm('按钮_查看').setClick(() => DI.CtrlMgr.CtrlEquip.showSuit({ sameType: suitId }, this.proxy), this);
        com.tm('按钮_概率').setClick(
            () => this.proxy.addPanel(GameLayer.ruleProxy!, { key: 'castTreasureDropRate' }),
            this,
        );
        com.tm('按钮_商店').setClick(() => this.proxy.addPanel(CastTreasureShop), this);
        for (const [name, count] of [
            ['按钮_抽一次', 1],
            ['按钮_抽十次', 10],
        ] as const) {
            com.tm(name).tm('文本_价格').text = String(drawPrice(count, DI.Ref));
            com.tm(name).setClick(() => this.draw(count), this);
        }
        followRun(this, 'castTreasure', com.tm('文本_时间'));
    }

    override release(): void {
        this.endEffect();
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestActivityCastTreasureInfo, {}, how);
        if (!reply) return false;
        // The reply is used for its count alone; the ring itself comes from the reference table.
        this.updateView(reply.count);
        return true;
    }

    private updateView(count: number): void {
        this.count = count;
        this.com.tm('文本_次数').setVar('num', this.left).flushVars();
    }
    /**
     * With a limit of 100 and a count of 95 this gives 5: a single draw passes the check in draw,
     * ten are refused.
     */
    private get left(): number {
        return DI.Ref.RefMgrshopConfig.getRef('key', 'castTreasureDraws').value - this.count;
    }

    private updaeItemInfo(): void {
        this.slots = DI.Ref.RefMgrcastTreasureLottery.getRefAll().map(({ goods: [one] }, i) => {
            // Rows are counted from 0 but the components from 1, so the first row fills 组件_奖励1.
            // The layout needs one such component for each row of the table.
            const slot = this.com.tm(`组件_奖励${i + 1}`) as Com<'ui://活动_末日铸宝/组件_奖励'>;
            slot.tm('com_item').showTips = true;
            slot.tm('com_item').updateByRefId(one!.resId, one!.number);
            return slot;
        });
    }
    /** -1 for none. */
    private setItemSelect(index: number): void {
        for (const [i, slot] of this.slots.entries()) slot.setSelectedPage('选中', i === index ? '是' : '否');
    }

    // ---- drawing

    private draw(count: 1 | 10): void {
        const { ModelRole } = DI.ModelMgr;
        const price = drawPrice(count, DI.Ref);
        // The limit is checked before the diamonds, so a player who lacks both is told about the
        // limit.
        if (this.left < count) return DI.showTip(FW.G_W('剩余购买次数不足'));
        if (!ModelRole.isPropertyOKById(price, roleProperty.diamond, true)) return;
        ModelRole.spendDiamonds(StringUtil.format(FW.G_W('铸宝{0}次'), count), price, async () => {
            const reply = await this.ask(RequestActivityCastTreasureBuy, { count });
            if (!reply) return;
            // The remaining draws fall as soon as the reply is there, while the goods wait for the
            // end of the light.
            this.updateView(reply.count);
            this.playEffect(reply.tlCmdGoods);
        });
    }

    private playEffect(goods: readonly CmdGoods[]): void {
        this.won = goods;
        this.com.touchable = false;
        this.light = ToolSet.createToolSet();
        // Starts at -1 because the callback counts up first, so the light begins on slot 0.
        let tick = -1;
        this.light.addTimer(TICK, () => {
            tick++;
            this.setItemSelect(tick % this.slots.length);
            // Two rounds and one step more: with 12 slots the ticks 0 to 24 light a slot, and tick
            // 25 clears the ring and ends the run, 26 ticks or about 1.3 seconds in all.
            if (tick <= 2 * this.slots.length) return;
            this.setItemSelect(-1);
            this.com.touchable = true;
            this.endEffect();
        });
    }

    /** Whoever closes the window while the light runs sees what he has won all the same. */
    private endEffect(): void {
        this.light?.destroy();
        this.light = undefined;
        // The goods are taken out and the field is emptied before they are shown. When release
        // calls this again after a finished run, it finds nothing and no second window appears.
        const { won } = this;
        this.won = [];
        if (won.length) DI.CtrlMgr.CtrlTip.showRewardGet(won);
    }
}

export const CastTreasureMain = GameLayerProxy.of('CastTreasureMain', LayerCastTreasureMain);
