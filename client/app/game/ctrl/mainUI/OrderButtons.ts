/*
 * Keeps a row of buttons in step with the orders that still run. The end of the training order
 * comes from a request or a broadcast, those of the city orders from the cached cities. Every
 * change leads to `updateBtn`, which throws all buttons away and builds them anew through `add`.
 * On the way `add` notes the earliest end, so that `update` rebuilds only when an order has run
 * out.
 */
import { DI } from '#app/controller/DI';
import { RequestForceProduceOrderInfo } from '#app/generated/requestMsg/RequestForceMsg';
import { ORDER_NAMES, shownOrder } from '#app/game/model/world/orderRules';
import { ask } from '#app/net/ask';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ScriptObject } from '#framework/base/ScriptObject';
import { FW } from '#framework/FW';
import { NetSocket } from '#framework/net/NetSocket';
import type { Com } from '#platform/ui/Com';
import type { CmdForceProduceOrderInfoRspMsg, CmdWorldCity } from '#protobuf/messages';
import type { OrderTipParams } from './LayerMainUITips';

/** Pixels from one button to the next. */
const DISTANCE = 72;

/** What concerns building has the defenders' button. */
const PICTURES: Partial<Record<OrderTipParams['type'], string>> = { 行政令: '守城令', 建设令: '守城令' };

/** Which orders of the player's force hold: a small button for each, which says how long. */
export class OrderButtons extends ScriptObject {
    static override readonly __cname = 'OrderButtons';
    private readonly ask = ask;
    private _publishOrderTime = 0;
    private _tlBtn: Com[] = [];
    /** When the first of them ends. */
    private nextEnd = Infinity;

    constructor(private readonly _contentCom: Com) {
        super();
        DI.CacheMgr.setEventUpdate('CmdWorldCity', this, this.updateCmdWorldCity);
        DI.Net.addEvent('CmdForceProduceOrderBroMsg', this, this.updateTraining);
        NetSocket.msgEventProxy.addListener('reconnectSuccess', this, this.askForTraining);
        // City orders are in the cache already and needn't wait for the reply about training.
        this.updateBtn();
        void this.askForTraining();
    }

    private async askForTraining(): Promise<void> {
        const reply = await this.ask(RequestForceProduceOrderInfo, {}, 'quietly');
        // Without a reply the last known end stays in force.
        if (reply) this.updateTraining(reply);
    }
    private updateTraining({ endTime }: CmdForceProduceOrderInfoRspMsg): void {
        this._publishOrderTime = endTime;
        this.updateBtn();
    }

    private updateCmdWorldCity(_: CmdWorldCity, changed: Partial<CmdWorldCity>): void {
        // Other changes of a city, such as a new holder, leave the buttons alone.
        if (changed.tlCmdWorldCityOrder) this.updateBtn();
    }

    /** To be called every second. */
    update(): void {
        // With no button `nextEnd` is `Infinity`, and nothing is rebuilt. At the very moment of
        // the end `add` rejects the order too, so the rebuilt row can't ask for another rebuild at
        // once.
        if (TimeUtil.now() >= this.nextEnd) this.updateBtn();
    }

    private updateBtn(): void {
        for (const button of this._tlBtn) FW.FairyMgr.deleteObject(button);
        this._tlBtn = [];
        this.nextEnd = Infinity;
        this.add('训练令', this._publishOrderTime, (button) => {
            const { x, y } = button.localToGlobal(button.width / 2, button.height / 2);
            DI.CtrlMgr.CtrlMainUI.mainUITip.load({ x, y, type: '训练令', endTime: this._publishOrderTime });
        });
        for (const { id, tlCmdWorldCityOrder } of DI.CacheMgr.getTlCmdWorldCity()) {
            const order = shownOrder(tlCmdWorldCityOrder, TimeUtil.now());
            if (!order) continue;
            const type = ORDER_NAMES[order.type as keyof typeof ORDER_NAMES];
            this.add(type, order.endTime, () => void showCity(id, { type, endTime: order.endTime }));
        }
    }

    private add(type: OrderTipParams['type'], endTime: number, open: (button: Com) => void): void {
        // Also covers the initial 0 of `_publishOrderTime`: no training order, no button.
        if (endTime <= TimeUtil.now()) return;
        this.nextEnd = Math.min(this.nextEnd, endTime);
        const button = FW.FairyMgr.createCom(`ui://主界面/按钮_${PICTURES[type] ?? type}_状态`, 'pool')!;
        // The count of buttons before this one gives the place: the first stands at 0, the third
        // at 2 * 72 = 144. Rejected orders leave no gap, since they never enter `_tlBtn`.
        button.setPivot(0.5, 0.5, true).setPosition(this._tlBtn.length * DISTANCE, 0);
        button.setClick(() => open(button), this);
        this._tlBtn.push(button.toParent(this._contentCom));
    }
}

/** The camera goes to the city, and the bubble opens there. Whoever comes from the city has left the button behind. */
async function showCity(cityId: number, order: Pick<OrderTipParams, 'type' | 'endTime'>): Promise<void> {
    const { mainWorldEcs, mainWorld } = await DI.CtrlMgr.getCtrlMainWorld();
    await mainWorldEcs.cameraAtCity(cityId);
    // The wait also ends when the world is unloaded, or it would go on for a system that no longer
    // comes.
    await FW.Task.waitUntil(() => !mainWorld.isLoad || !!mainWorldEcs.mainWorldDecorateSystem);
    const point = mainWorldEcs.mapViewUtil?.getCityPointById(cityId);
    if (!mainWorld.isLoad || !point) return;
    // Worked out after the camera has moved, because the place on the stage depends on what the
    // camera shows.
    const { x, y } = mainWorldEcs.getStageXYByMapXY(point.x, point.y);
    DI.CtrlMgr.CtrlMainUI.mainUITip.load({ x, y, cityId, ...order });
}
