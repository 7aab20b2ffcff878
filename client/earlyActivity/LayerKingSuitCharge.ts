/*
 * Lists the tiers of the king's suit offer and lets the player take those he has paid for. An
 * answer from askServer brings the paid sum and the state of every tier; the sum is kept in the
 * layer because the rows compare it with their prices while being drawn. Taking a tier brings the
 * states anew, so the list is redrawn from that reply without another question.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdEmperorEquipAwardInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestRechargeEmperorEquipInfo,
    RequestRechargeEmperorEquipReceiveAward,
} from '#app/generated/requestMsg/RequestRechargeMsg';
import { openStore } from '#app/game/ctrl/activityCommon/drawReward';
import { followRun } from '#app/game/ctrl/activityCommon/followRun';
import { GoodsType } from '#app/ref/goodsRules';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { stretchRow } from '#app/game/uiBase/stretchRow';
import { KING_SUIT, KingSuitEffect } from './PanelKingSuitEffect';

const HEIGHT = 256;
/**
 * Indexed by the status the server sends, and also the page names of a row, so order and wording
 * both matter.
 */
const STATUS = ['不可领取', '可领取', '已领取'] as const;

/** In the first two weeks what is paid brings the king's suit, piece by piece. */
export class LayerKingSuitCharge extends GameLayer.of('ui://帝王套餐/组件_帝王套餐') {
    static override readonly __cname = 'LayerKingSuitCharge';
    private accumulMoney = 0;

    override init(): void {
        const { com, proxy } = this;
        com.tm('list').initVirtualList(this, this.drawTier);
        com.tm('btn_attitube').setClick(() => DI.CtrlMgr.CtrlEquip.showSuit({ sameType: KING_SUIT }, proxy), this);
        com.tm('btn_effect').setClick(() => proxy.addPanel(KingSuitEffect), this);
        com.tm('按钮_充值').setClick(openStore, this);
        followRun(this, 'kingSuit', com.tm('文本_时间'));
        followPurchases(this);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestRechargeEmperorEquipInfo, {}, how);
        if (!reply) return false;
        // Set before the list is updated, since drawTier reads it; the other way round rows could
        // be drawn with the old sum.
        this.accumulMoney = reply.accumulMoney;
        this.com.tm('text_recharge').setVar('number', reply.accumulMoney).flushVars();
        this.com.tm('list').update(reply.tlCmdEmperorEquipAwardInfo);
        return true;
    }

    private drawTier(
        _: number,
        item: Com<'ui://帝王套餐/组件_帝王套餐_档位'>,
        { grade, status }: CmdEmperorEquipAwardInfo,
    ): void {
        // The grade of the answer is the id of the table row, which must exist and have at least
        // one reward; the row shows the first, and the button lists them all.
        const { price, rewards } = DI.Ref.RefMgrrechargeEmperorEquip.getRef('id', grade)!;
        const { resId, number } = rewards[0]!;
        stretchRow(this.com.tm('list'), item, HEIGHT);
        const canTake = STATUS[status] === '可领取';
        item.tm('price').text = String(price);
        // Two separate facts: the progress compares the paid sum with the price, so 30 paid reach
        // a price of 30, while the state below comes from the server and alone decides whether the
        // tier can be taken.
        item.setSelectedPage('进度', this.accumulMoney >= price ? '达成' : '未达成');
        item.setSelectedPage('状态', STATUS[status]!);
        item.tm('btn').setClick(() => DI.CtrlMgr.CtrlTip.showRewardSee({ rewards }), this);
        const isPart = DI.Ref.getGoodsType(resId) === GoodsType.equip;
        item.setSelectedPage('类型', isPart ? '套装' : '材料');
        item.tm('text_number').text = `×${number}`;
        const goods = item.tm(isPart ? 'com_item' : 'com_material');
        // A tap on one that waits takes it.
        goods.showTips = goods.touchable = !canTake;
        // Only a piece of equipment gets its number passed on here; for both kinds the number
        // stands in the text above.
        goods.updateByRefId(resId, isPart ? number : undefined);
        // canTake and grade belong to this drawing, so the click is bound anew each time the row
        // is drawn for another tier or state.
        item.setClick(() => canTake && this.onGetReward(grade), this);
    }

    private async onGetReward(resId: number): Promise<void> {
        const reply = await this.ask(RequestRechargeEmperorEquipReceiveAward, { resId });
        if (!reply) return;
        // The sum needs no update, as taking a reward pays nothing in.
        this.com.tm('list').update(reply.tlCmdEmperorEquipAwardInfo);
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const ProxyLayerKingSuitCharge = GameLayerProxy.of('ProxyLayerKingSuitCharge', LayerKingSuitCharge);
