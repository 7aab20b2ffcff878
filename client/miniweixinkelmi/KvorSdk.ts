/*
 * Connects the game to the publisher's account, payment and customer service over the mini-game
 * runtime. KVOR_initSDK has to come first: it stores the game and packet ids and, after a
 * successful report, the device id and user name that login and payment read back through stored.
 * Network calls share post, which lets failures through, so each caller decides whether the game
 * hears of them through its callback, the player through a tip, or only the log. On ios payment
 * leaves the runtime's own way and shares openConversation with the question service.
 */
import { host } from '#platform/host/host';
import type { MiniGame } from '#platform/host/MiniGame';
import { miniStorage } from '#platform/storage/miniStorage';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { Kvor, KvorCallback } from '#app/game/model/sdk/SDKMiniWeiXinKelmiKavo';

/**
 * The default of post; the login alone asks for the form type.
 */
const JSON_TYPE = 'application/json';
const FORM_TYPE = 'application/x-www-form-urlencoded';

/** The runtime's reason, in its own words. */
const reasonOf = (error: unknown): string => (error as { errMsg?: string } | null)?.errMsg ?? String(error);
/**
 * Services and runtime signal success in different ways; the callbacks expect one of these two
 * words.
 */
const said = (isDone: unknown): 'success' | 'fail' => (isDone ? 'success' : 'fail');

/** The publisher's accounts, payments and customer service. What it has to know later lies in the runtime's storage. */
export class KvorSdk implements Kvor {
    /**
     * settings.api is put in front of each path, and settings.cardPicture appears on the card for
     * payment in a conversation.
     */
    constructor(private readonly settings: Record<string, string>) {}

    /** The publisher hears once of each installation. */
    async KVOR_initSDK(gameId: string, packetId: string, sign: string, callback: KvorCallback): Promise<void> {
        const { game } = this;
        const { query } = game.launch;
        // Written before the report because login and payment need the ids even if it fails.
        miniStorage.write('game_id', gameId);
        miniStorage.write('packet_id', packetId);
        miniStorage.write('query', query);
        // Just a stored 'success' skips the report; a stored 'fail' or nothing leads to another
        // attempt at the next start.
        let result = said(miniStorage.read('adReportResult') === 'success');
        if (result === 'fail') {
            try {
                const { errMsg, code } = await game.login();
                // With another errMsg the result stays 'fail' and nothing is stored.
                if (errMsg === 'login:ok') {
                    result = await this.reportUserTrackData({
                        query,
                        open_id: '',
                        game_id: gameId,
                        packet_id: packetId,
                        channel_user_id: '',
                        union_id: '',
                        code,
                        platform: game.system === 'ios' ? '2' : '1',
                        sign,
                    });
                    miniStorage.write('adReportResult', result);
                }
            } catch (error) {
                // A failure is logged and not passed on; the callback below still runs with
                // 'fail'.
                console.log('KVOR_initSDK', reasonOf(error));
            }
        }
        callback(result, result === 'success' ? '初始化成功！' : '初始化失败！');
    }

    /**
     * Stores the three ids before it returns 'success', so whoever sees the stored success also
     * finds them.
     */
    private async reportUserTrackData(data: object): Promise<'success' | 'fail'> {
        const reply = await this.post('/sdk/externalData/reportUserTrack.do', data);
        if (reply.state !== 1) return 'fail';
        miniStorage.write('device_id', reply.device_id);
        miniStorage.write('kvorUserName', reply.username);
        miniStorage.write('channel_user_id', reply.channel_user_id);
        return 'success';
    }

    async KVOR_login(
        idfa: string,
        oaid: string,
        ip: string,
        sign: string,
        callback: KvorCallback<[userId: string, loginSign: string, timestamp: number | string]>,
    ): Promise<void> {
        const { imei, game_id, packet_id } = this.stored();
        let reply: any;
        try {
            const { errMsg, code } = await this.game.login();
            // Ends here without asking the publisher, with the runtime's words as the reason.
            if (errMsg !== 'login:ok') return callback('fail', errMsg);
            const data = { imei, idfa, game_id, packet_id, code, oaid, ip, sign };
            reply = await this.post('/sdk/externalData/loginWXData.do', data, FORM_TYPE);
        } catch (error) {
            return callback('fail', reasonOf(error));
        }
        // Stands outside the try, so an error in the game's callback does not call it a second
        // time.
        callback(reply.result, reply.msg, reply.uId, reply.sign, reply.timestamp);
    }

    /** Where the runtime takes no payments, the player pays in a conversation with the customer service. */
    async KVOR_pay(
        serverId: string,
        cpOrderId: string,
        totalFee: string,
        productName: string,
        sign: string,
        callback: KvorCallback<[payNo: string, amount: number | string]>,
    ): Promise<void> {
        const { game } = this;
        const { imei: device_id, game_id, packet_id, userName } = this.stored();
        // The order travels as JSON in the card's path, so no bill is asked for and the callback
        // tells of the conversation, not of a payment.
        if (game.system === 'ios') {
            const order = { serverId, cpOrderId, amount: totalFee, gameId: game_id, userName, coinName: productName };
            return this.openConversation(callback, {
                showMessageCard: true,
                sessionFrom: 'gamePay',
                sendMessagePath: JSON.stringify(order),
                sendMessageTitle: `我要购买${productName}`,
                sendMessageImg: this.settings.cardPicture,
                query: miniStorage.read('query'),
            });
        }
        let bill: any;
        try {
            bill = await this.post('/sdk/midas/order.do', {
                user_id: userName,
                is_fen: 1,
                cp_order_id: cpOrderId,
                total_fee: totalFee,
                game_id,
                packet_id,
                device_id,
                sign,
            });
        } catch (error) {
            // No order exists yet, so the player gets a tip and the callback is not called.
            console.log('order', reasonOf(error));
            return DI.showTip(FW.G_W('下单失败，请检查网络后重试'));
        }
        const { state, pay_no, offer_id: offerId, buy_quantity: buyQuantity, msg } = bill;
        // Both are required: state 1 without a pay_no is refused as well, because later steps name
        // the bill by it.
        if (state !== 1 || !pay_no) return DI.showTip(msg || FW.G_W('下单失败，请稍后再试'));
        try {
            const how = { mode: 'game', env: 1, platform: 'android', currencyType: 'CNY', zoneId: 1 } as const;
            await game.pay({ ...how, offerId, buyQuantity });
        } catch (error) {
            // A failed payment reports the fee that was asked for; success reports the bill's
            // buyQuantity in the same place.
            return callback('fail', reasonOf(error), pay_no, totalFee);
        }
        // The game hears of the success before the publisher does, so a slow or failed notice
        // below does not hold it up or undo it.
        callback('success', '当前订单支付成功！', pay_no, buyQuantity);
        try {
            const { result, msg: answer } = await this.post('/sdk/midas/orderNotify.do', {
                device_id,
                pay_no,
                game_id,
                sign,
            });
            console.log('orderNotify', result, answer);
        } catch (error) {
            console.log('orderNotify', reasonOf(error));
        }
    }

    KVOR_openCustomerService(callback: KvorCallback): Promise<void> {
        return this.openConversation(callback, { showMessageCard: false, sessionFrom: 'gameQuestion' });
    }

    /** At once, and when the player takes it from the menu. */
    KVOR_shareAppMessage(title: string, imageUrlId: string, imageUrl: string): void {
        // Menu shares reuse this same card until the method is called again with another.
        const card = { title, imageUrlId, imageUrl };
        this.game.share(card);
        this.game.onShare(() => card);
    }

    private async openConversation(
        callback: KvorCallback,
        conversation: Parameters<NonNullable<MiniGame['openCustomerService']>>[0],
    ): Promise<void> {
        const { game } = this;
        // The method is optional in the runtime; without it the player gets a tip and the callback
        // stays silent.
        if (!game.openCustomerService) return DI.showTip(FW.G_W('您的微信版本过低，建议升级!'));
        try {
            const { errMsg } = await game.openCustomerService(conversation);
            // The call can resolve without the conversation being open, hence the look at errMsg.
            const isOpen = errMsg === 'enterContact:ok';
            callback(said(isOpen), isOpen ? '打开客服会话成功！' : '打开客服会话失败！');
        } catch (error) {
            callback('fail', reasonOf(error));
        }
    }

    private get game(): MiniGame {
        return host.miniGame!;
    }
    /**
     * Missing entries become empty text, so the fields are present in each request. Before a
     * successful report imei and userName are empty.
     */
    private stored(): Record<'imei' | 'game_id' | 'packet_id' | 'userName', string> {
        const read = (key: string): string => miniStorage.read(key) ?? '';
        return {
            imei: read('device_id'),
            game_id: read('game_id'),
            packet_id: read('packet_id'),
            userName: read('kvorUserName'),
        };
    }
    /**
     * Rejects when the request does. An answer without a body becomes {}, so callers can read
     * fields from it and find them undefined.
     */
    private async post(path: string, data: object, type = JSON_TYPE): Promise<any> {
        const url = this.settings.api + path;
        const reply = await this.game.request({ url, method: 'POST', header: { 'content-type': type }, data });
        return reply.data ?? {};
    }
}
