/*
 * Shows one order with its text, reward and price, and publishes it after the diamonds are dealt
 * with. `init` fills the dialog from the tables and the player's role, and `askServer` adds the
 * count of times for training. A tap goes through `spendDiamonds` to `publish`, which splits in
 * two: training has a request of its own and shows its reward here, while the other types go
 * through `ModelMainWorldCity`. Both ways close the dialog only on success.
 */
import { DI } from '#app/controller/DI';
import {
    RequestForceProduceOrderInfo,
    RequestForcePublishProduceOrder,
} from '#app/generated/requestMsg/RequestForceMsg';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameOrder, ORDER_NAMES } from '#app/game/model/world/orderRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';

interface CommandParams {
    /** 0: the order doesn't concern a city. */
    cityId: number;
    type: number;
}

/** An officer gives his force an order: what it brings to all, and what it costs him. */
export class LayerMainCityCommand extends GameLayer.of('ui://世界弹窗/组件_发布命令')<CommandParams> {
    static override readonly __cname = 'LayerMainCityCommand';

    override init({ cityId, type }: CommandParams): void {
        const { com } = this;
        const order = DI.Ref.RefMgrgameOrder.getRef('type', type)!;
        // An id without a row in the table leaves this empty, and `text_city` then reads 全阵营.
        const city = DI.Ref.RefMgrcity.getRef('id', cityId)?.name ?? '';
        const { name, nobility } = DI.CacheMgr.getCmdRole()!;
        const post = DI.Ref.RefMgrofficer.getRef('id', nobility);
        com.setSelectedPage('命令', ORDER_NAMES[type as keyof typeof ORDER_NAMES]);
        com.tm('text_name').text = FW.G_W(ORDER_NAMES[type as keyof typeof ORDER_NAMES]);
        com.tm('text_city').text = city || FW.G_W('全阵营');
        com.tm('text_content').text = inWords(order, city);
        com.tm('text_operator').text = name;
        // A post is named only if its row has `broadcastForceOrder` set; otherwise the text stays
        // empty.
        com.tm('text_official').text = post?.broadcastForceOrder ? post.name : '';
        // The dialog has room for the first reward only, so the list must not be empty.
        // `publishTrainOrder` shows all of them.
        const [reward] = order.reward;
        com.tm('icon').url = DI.Ref.getRefSmallIconById(reward!.resId);
        com.tm('text_use').text = String(reward!.number);
        // Training takes its price from the game config; its row's `consume` isn't used here.
        const price = type === GameOrder.TRAINING ? configOf('produceOrderCostDiamond') : order.consume;
        com.tm('btn_ok.文本_价格').text = String(price);
        com.tm('btn_ok').setClick(() => {
            const purpose = FW.G_W(`发布${ORDER_NAMES[type as keyof typeof ORDER_NAMES]}`);
            // `publish` is handed over and not called here: `spendDiamonds` decides whether and
            // when the order goes out.
            DI.ModelMgr.ModelRole.spendDiamonds(purpose, price, () => void this.publish(cityId, type));
        }, this);
    }

    /** Only the order to train faster has a number of times a day. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        if (this.proxy.initParams.type !== GameOrder.TRAINING) return true;
        const reply = await this.ask(RequestForceProduceOrderInfo, {}, how);
        if (!reply) return false;
        const times = this.com.tm('text_times');
        times.setVar('num', reply.num).setVar('max', configOf('produceOrderMaxNum')).flushVars();
        return true;
    }

    private async publish(cityId: number, type: number): Promise<void> {
        // If the request fails, the dialog stays open and the button can be tapped again.
        if (type === GameOrder.TRAINING) await this.publishTrainOrder();
        else if (await DI.ModelMgr.ModelMainWorldCity.sendCityPublishGameOrder(cityId, type)) this.unload();
    }

    // ---- the order to train faster

    private async publishTrainOrder(): Promise<void> {
        if (!(await this.ask(RequestForcePublishProduceOrder))) return;
        // The reply says only that it worked. What the player is shown as his reward comes from
        // the table.
        const { reward } = DI.Ref.RefMgrgameOrder.getRef('type', GameOrder.TRAINING)!;
        DI.CtrlMgr.CtrlTip.showRewardGet(reward.map(({ resId, number }) => ({ id: resId, number: String(number) })));
        this.unload();
    }
}

/**
 * A constant below the class that uses it: this works because it is called only from methods,
 * which run after the module has loaded.
 */
const configOf = (key: 'produceOrderCostDiamond' | 'produceOrderMaxNum' | 'produceOrderTime'): number =>
    DI.Ref.RefMgrgameConfig.getRef('key', key).value;

/** What an order brings. One of the texts has "s%" in place of the city's name. */
export function inWords({ type, desc, effect, time }: RefRows['gameOrder'], city: string): string {
    // The config has this time in milliseconds: 7,200,000 reads as 2 hours.
    if (type === GameOrder.TRAINING) return StringUtil.format(desc, configOf('produceOrderTime') / 3_600_000);
    // Here the time is in seconds and the effect ten times what is shown: 500 and 21,600 read as
    // 50 and 6 hours. The city's name goes in before formatting, in place of the first "s%" only.
    return StringUtil.format(desc.replace('s%', city), effect / 10, time / 3600);
}

export const MainCityCommand = GameLayerProxy.of('MainCityCommand', LayerMainCityCommand);
