import { EngineMain } from '#engine/EngineMain';
import { ScriptObject } from '#framework/base/ScriptObject';
import { ToolSet } from '#framework/base/ToolSet';
import { FW } from '#framework/FW';
import { LoadingHold } from '#framework/layer/LoadingHold';
import { Func } from '#framework/utils/Func';
import { host } from '#platform/host/host';
import { DI } from '#app/controller/DI';
import type { PayExtra } from '../recharge/payRules';
import { DremoSDK } from './DremoSDK';
import { NativeSDK } from './NativeSDK';
import { nativePublishers } from './nativePublishers';
import { SarnikaSDK } from './SarnikaSDK';
import { SDKMiniWeiXinBrastovaDovi } from './SDKMiniWeiXinBrastovaDovi';
import { SDKMiniWeiXinKelmiKavo } from './SDKMiniWeiXinKelmiKavo';
import { NATIVE_CLASS, type SubmitDataUserInfoType } from './SDKEnum';
import type { SDKInterface } from './SDKInterface';

const DEVICE_KEY = 'deviceId';
/** Seconds in which the music falls silent before a restart. */
const FAREWELL = 0.5;
/** Milliseconds for which the player waits for an order. */
const ORDER_TIME = 10_000;
/** Milliseconds before an order is sent again that got no answer: more each time, up to the last. */
const [PAUSE, LAST_PAUSE] = [1000, 15_000];

/** The answer to an order. With "OK" as content everything is done; else the publisher collects the money. */
interface OrderReply {
    result?: boolean;
    content?: 'OK' | { queryId: string };
    error?: string;
}

/** The way to the publisher, whoever that is: accounts, payments, reports, and the application around the game. */
export class SDKMgr extends ScriptObject {
    static override readonly __cname: string = 'SDKMgr';

    /** Publishers by the names that editions give. */
    readonly tmSdkClass: Record<string, () => SDKInterface> = {
        ...Object.fromEntries(
            Object.entries(nativePublishers).map(([name, publisher]) => [name, () => new NativeSDK(publisher)]),
        ),
        SarnikaSDK: () => new SarnikaSDK(),
        miniWeixinBrastovaDovi: () => new SDKMiniWeiXinBrastovaDovi(),
        miniWeixinKelmiKavo: () => new SDKMiniWeiXinKelmiKavo(),
        DremoSDK: () => new DremoSDK(),
    };
    private sdk: SDKInterface | undefined;
    private canRemoveSplash = true;
    private readonly toolSet = new ToolSet();
    /** The key of the order that is open. */
    private orderKey = '';
    private readonly orderMask = new LoadingHold('order');
    /** Ends the wait for news of the order. */
    private endWait?: () => void;

    async createSDK(name: string): Promise<void> {
        let sdk = this.createClazz(name);
        if (!sdk?.isHere()) {
            this.warn(`${name} isn't here: the game's own accounts take its place`);
            sdk = new DremoSDK();
        }
        this.sdk = sdk;
        await sdk.initAsync();
        sdk.init();
    }
    createClazz(name: string): SDKInterface | null {
        return Object.hasOwn(this.tmSdkClass, name) ? this.tmSdkClass[name]!() : null;
    }
    /** There from the end of the program's start. */
    getSDK(): SDKInterface {
        return this.sdk!;
    }

    // ---- the publisher

    submitData(event: SubmitDataUserInfoType): void {
        this.getSDK().submitDataUserInfo(event);
    }
    loginOut(): void {
        this.sdk?.loginOut();
    }
    switchAccount(): void {
        this.getSDK().switchAccount();
    }
    closeGame(): void {
        this.getSDK().closeGame();
    }
    showServer(): void {
        this.getSDK().showServer();
    }

    /**
     * Orders a product, and lets the publisher collect the money. The goods come with a push. There is one order at a time:
     * a second tap orders nothing, also while it isn't known what became of the first.
     */
    async pay(payKey: string, extra?: PayExtra): Promise<void> {
        if (this.orderKey) return this.orderMask.isTaken ? undefined : DI.showTip(FW.G_W('上一笔订单还在等回音'));
        this.orderKey = randomText();
        this.orderMask.take();
        const timeOut = this.toolSet.addDelay(ORDER_TIME, () => {
            this.orderMask.giveBack();
            DI.showTip(FW.G_W('订单还没有回音，一有消息就告诉你'));
        });
        await this.order(payKey, extra).finally(() => {
            this.toolSet.removeDelay(timeOut);
            this.orderKey = '';
            this.orderMask.giveBack();
        });
    }

    /** What was ordered has come, or the player has left: nobody waits for news of the order any more. */
    endOrder(orderKey = this.orderKey): void {
        if (orderKey === this.orderKey) this.endWait?.();
    }

    private async order(payKey: string, extra?: PayExtra): Promise<void> {
        const { ModelAccount, ModelPublicData, ModelRecharge, ModelServer } = DI.ModelMgr;
        if (!(await ModelPublicData.serverDataAfterLogin!.requestPayConfiData())) {
            return DI.showTip(FW.G_W('后台商品配置 数据获取失败'));
        }
        const product = ModelServer.getPayInfoById(payKey);
        if (!product) return DI.showTip(FW.G_W('该商品暂时无法购买'));
        const sdk = this.getSDK();
        const { id, name, linkId = '', remark = '', payConfig } = product;
        const openId = ModelAccount.getOpenID() ?? '';
        const form = {
            serverId: ModelServer.serverId,
            roleId: DI.CacheMgr.getCmdRole()!.id,
            linkId,
            payExtra: extra ? JSON.stringify(extra) : '',
            userType: sdk.getUserType(),
            payChannel: id,
            openId,
            // Without it anybody could order in another player's name.
            token: ModelAccount.getLoginToken() ?? '',
            // Sent again, it is still the same order.
            orderKey: this.orderKey,
        };
        const url = ModelPublicData.serverBackstageData!.getPayUrl();
        const reply = await this.insist<OrderReply>(() => FW.Http.post(url, form, null, false));
        if (!reply) return;
        // Where the network has changed, the line that would tell of the purchase may be dead without knowing it.
        if (reply.content === 'OK') return void (await this.insist(() => ModelRecharge.hearPurchases()));
        try {
            if (!reply.result) return DI.showTip(reply.error || FW.G_W('下单失败，请稍后再试'));
            sdk.pay({
                orderId: (reply.content as { queryId: string }).queryId,
                orderName: name,
                productNo: sdk.productNo,
                userId: openId,
                price: Func.toNum(payConfig.price, 0),
                linkId,
                productId: payConfig.id || linkId,
                remark,
            });
        } catch (error) {
            this.error(error);
            DI.showTip(FW.G_W('创建订单异常.creatPayOrder exception error'));
        }
    }

    /** A lost answer says nothing about the order: it is asked for until one comes, or nobody waits for it any more. */
    private async insist<T>(ask: () => Promise<T | null | undefined>): Promise<T | undefined> {
        let isOver = false;
        const end = new Promise<undefined>((resolve) => {
            this.endWait = () => {
                isOver = true;
                resolve(undefined);
            };
        });
        for (let pause = PAUSE; !isOver; pause = Math.min(2 * pause, LAST_PAUSE)) {
            const reply = await Promise.race([ask(), end]);
            if (reply) return reply;
            await Promise.race([FW.Task.delay(pause), end]);
        }
        return undefined;
    }

    // ---- the device and the application around the game

    /** Made once for each device, and kept there. */
    getDeviceId(): string {
        let id = EngineMain.readLocalStorage(DEVICE_KEY);
        if (!id) {
            id = randomText();
            EngineMain.saveLocalStorage(DEVICE_KEY, id);
        }
        return id;
    }

    beCallByNativeWithInfo(json: string): void {
        this.sdk?.beCallByNativeWithInfo(json);
    }

    /** Calls a method of the Android application: one that takes a text, or one that gives a text. */
    callJS(method: string, argument = '', wantsText = false): string | undefined {
        if (!EngineMain.isNative || !EngineMain.isAndroid) return undefined;
        const answer = host.tryCall(NATIVE_CLASS.android, method, wantsText ? undefined : argument);
        return wantsText ? answer : undefined;
    }

    removeSplashView(): void {
        if (!this.canRemoveSplash) return;
        this.canRemoveSplash = false;
        this.getSDK().removeSplashView();
        this.callJS('hideSplash');
    }

    restartGame(): void {
        DI.CtrlMgr.CtrlAudio.stopMusic();
        DI.scheduleOnce(FAREWELL, () => host.restart());
    }
    endGame(): void {
        host.exit();
    }
}

/** No other is the same. */
const randomText = (): string =>
    Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join('');
