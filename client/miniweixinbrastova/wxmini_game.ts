/*
 * Implements the publisher's services on top of the mini-game runtime. The module holds two shared
 * values: settings, which init receives and from which the service addresses are built, and user,
 * which a successful login replaces. So init has to run first: it notes the launch facts in
 * storage, and logIn then reads them back to identify the player. Requests go through send, which
 * turns failures into ordinary replies, so callers look at the code of a reply and need not catch
 * anything. Payment first asks which way to use, then orders the bill, then takes one of three
 * routes.
 */
import { host } from '#platform/host/host';
import { miniStorage } from '#platform/storage/miniStorage';
import type { MiniGame, MiniGameAnswer, ShareCard } from '#platform/host/MiniGame';
import { DI } from '#app/controller/DI';
import { payFault } from '#app/game/model/sdk/SDKMiniWeiXinBase';
import { LOST, type WxReply } from '#app/game/model/sdk/SDKMiniWeiXinBrastovaDovi';
import { device, isFromShare, keepLaunch, referrer, scene } from './launch';

/**
 * Requests and replies are loosely typed here, so the compiler does not notice a misspelt field.
 */
type Body = Record<string, any>;
/**
 * Gets one reply object in success and failure alike; the code inside tells them apart.
 */
type Callback = (reply: WxReply) => void;
/**
 * One parameter list for the three sharing methods, which take it apart in their signatures.
 */
type Share = [shareId: string | number, title: string, imageUrl: string, extraQuery?: string];
enum ShareType {
    /**
     * These numbers leave the program as share_type in the share log, so changing one changes what
     * the service records.
     */
    atOnce = 1,
    menu = 2,
    timeline = 3,
}

/** Nobody has logged in yet. */
const NOBODY: Body = {
    wx_appid: 0,
    sdk_appid: 0,
    sdk_gameid: 0,
    sdk_adid: 0,
    sdk_is_focus: 0,
    sdk_is_share: 0,
    sdk_is_realverify: 0,
    sdk_is_bindphone: 0,
    sdk_is_fcm: 0,
    sdk_gamekey: '',
    sdk_openid: '',
    sdk_focus_wx_appid: '',
    sdk_shareconf: '',
    sdk_ext: '',
    sdk_sign: '',
};
/** The ways to pay, by their numbers. */
const PAY_NAMES = ['pay_weixin_minigame_midas', 'pay_weixin_pub_jump_minipro', 'pay_weixin_pub_kefu'];

/**
 * Replaced as a whole by logIn. Before that the fields read as 0 or empty text, and sdk_ext is a
 * text without fields, which is why its members are read with ?. and a fallback.
 */
let user = NOBODY;
/** What the publisher has issued for the edition, his addresses among it. */
let settings: Record<string, string> = {};

/**
 * Looked up at each call; the ! means that outside a mini-game runtime the first use of the result
 * throws.
 */
const game = (): MiniGame => host.miniGame!;
const print = (...what: unknown[]): void => {
    // The comparison is strict: a stored text '1' would leave the log off. The value comes from
    // the login reply, so nothing is printed before the first login of a start.
    if (miniStorage.read('init_sdk_isprint') === 1) console.log(...what);
};

/** There is always an answer, also when the service gave none. */
async function send(url: string, data: Body): Promise<WxReply> {
    try {
        // Only the body of the answer is passed on, so callers see the publisher's own code.
        const reply = await game().request({ url, header: { 'content-type': 'application/json' }, data });
        print(url, reply.data);
        return reply.data as WxReply;
    } catch (error) {
        // A rejection may still carry a body from the service; that one is preferred. Otherwise a
        // reply with the code LOST is made up, with the error as JSON in its message.
        const { data: said } = (error ?? {}) as { data?: WxReply };
        return said ?? { code: LOST, message: JSON.stringify(error), data: [] };
    }
}
/**
 * For the account and payment services; logs that go to settings.log call send directly.
 */
const ask = (name: string, data: Body): Promise<WxReply> => send(settings.api + name, data);

async function logIn(code: string): Promise<WxReply> {
    // Nearly all of this comes from storage, so keepLaunch must have written it before.
    const reply = await ask('getUserInfo', {
        app_id: miniStorage.read('init_sdk_appid'),
        game_id: miniStorage.read('init_sdk_gameid'),
        game_key: miniStorage.read('init_sdk_gamekey'),
        adid: miniStorage.read('init_sdk_adid'),
        wx_appid: miniStorage.read('init_wx_appid'),
        ...scene(),
        ...referrer(),
        ...device(),
        wx_code: code,
        ...isFromShare(),
        fromshare_id: miniStorage.read('init_fromshare_id'),
        fromshare_appid: miniStorage.read('init_fromshare_appid'),
        fromshare_uid: miniStorage.read('init_fromshare_uid'),
        fromshare_adid: miniStorage.read('init_fromshare_adid'),
        promoto_callback: miniStorage.read('init_promot_callback'),
        version: miniStorage.read('init_wx_env'),
        wx_res: '',
        wx_query: miniStorage.read('init_sdk_query'),
    });
    // A refused login leaves the former user and the stored ids untouched.
    if (reply.code !== 0) return reply;
    user = reply.data as Body;
    miniStorage.write('init_sdk_appid', user.sdk_appid);
    miniStorage.write('init_sdk_openid', user.sdk_openid);
    miniStorage.write('init_sdk_ext', user.sdk_ext);
    // Switches print on or off for the requests that follow.
    miniStorage.write('init_sdk_isprint', user.sdk_ext?.iprt);
    miniStorage.write('bqal_is_msc', user.is_msc);
    return reply;
}

// ---- the ways to pay

/** Payments end without an answer to the game, but not without a word to the player. */
function tellFault(fault?: unknown): void {
    // A message from the service wins over the runtime's errMsg, which payFault turns into a text
    // for the player.
    const { errMsg, message } = (fault ?? {}) as Partial<MiniGameAnswer & WxReply>;
    DI.showTip(message || payFault(errMsg));
}

async function payHere({ data, orderno }: Body): Promise<void> {
    const { sdk_appid: app_id, sdk_gameid: game_id, sdk_ext } = user;
    const about = { app_id, game_id, user_id: sdk_ext?.i, orderno };
    let answer: object;
    // Goes to the service with the log and also selects which of the two services is told.
    let is_success = 1;
    try {
        answer = await game().pay(data);
    } catch (error) {
        answer = error as object;
        is_success = 0;
        tellFault(error);
    }
    // The runtime's answer is spread first, so the ids in about and is_success win over fields of
    // the same name.
    const service = is_success ? 'payCallbackFront' : 'addMidasFrontPayCallbackLog';
    print(service, await ask(service, { ...answer, ...about, is_success }));
}

async function payElsewhere({ data, orderno }: Body, open_id: string): Promise<void> {
    let is_accept = 1;
    try {
        // data is the target program's id here, and the same value is logged below as wx_app_id.
        await game().openMiniProgram(data, `pages/index/index?orderno=${orderno}`);
    } catch (error) {
        is_accept = 0;
        tellFault(error);
    }
    // Logged after either outcome: is_accept is 1 when the other program opened and 0 when opening
    // it was rejected.
    const about = { game_id: miniStorage.read('init_sdk_gameid'), orderno, wx_app_id: data };
    await ask('jump_mp_pay_log', { ...about, device_type: game().system, open_id, is_accept });
}

async function payInConversation(): Promise<void> {
    try {
        // The conversation waits until the dialog has resolved. If the dialog or the opening is
        // rejected, the player gets the tip for a fault.
        await game().showDialog({
            title: '充值教程',
            content: '即将跳转官方【客服会话】充值\n给客服[回复充值]获取充值链接',
            confirm: { text: '客服充值' },
        });
        await game().openCustomerService?.({
            showMessageCard: true,
            sendMessageTitle: '回复任意消息继续',
            sendMessageImg: settings.cardPicture,
        });
    } catch (error) {
        tellFault(error);
    }
}

// ---- sharing

const shareCard = (shareId: Share[0], title: string, imageUrl: string, extraQuery = ''): ShareCard => {
    // The receiving player's launch reads these names back: with f 'ifs=1', shareId 5, adid 1000
    // and extraQuery 'a=b' the text is 'ifs=1&fsid=5&adid=1000&a=b'.
    const query = `${user.sdk_ext?.f ?? ''}&fsid=${shareId}&adid=${user.sdk_adid}`;
    return { title, imageUrl, query: extraQuery ? `${query}&${extraQuery}` : query };
};
/**
 * Sent without waiting, so that sharing is not held up; send does not reject, hence nothing is
 * left uncaught.
 */
const logShare = (share_type: ShareType, share_id: Share[0]): void =>
    void send(`${settings.log}wxShareLog`, {
        app_id: user.sdk_appid,
        open_id: user.sdk_openid,
        game_id: user.sdk_gameid,
        game_key: user.sdk_gamekey,
        adid: user.sdk_adid,
        share_type,
        share_id,
        wx_appid: user.wx_appid,
        ...scene(),
        ...referrer(),
        ...device(),
        ...isFromShare(),
        fromshare_id: miniStorage.read('init_fromshare_id'),
        fromshare_appid: miniStorage.read('init_fromshare_appid'),
        fromshare_uid: miniStorage.read('init_fromshare_uid'),
        fromshare_adid: miniStorage.read('init_fromshare_adid'),
        sign: user.sdk_ext?.ss,
    });

/** Reports about a role go to the publisher's log service, each under its own name. */
const log =
    (name: string) =>
    async (body: Body, callback: Callback): Promise<void> =>
        callback(await send(settings.log + name, { ...body, adid: user.sdk_adid, ...isFromShare(), ...device() }));

/** The publisher's accounts, payments, logs and checks. Replies have the code 0 when all went well. */
export const wxmini_game = {
    // settings are set before the login because ask builds its address from them, and keepLaunch
    // runs before it because logIn reads its entries. The callback gets one reply, also when the
    // runtime's login rejects or yields no code.
    async init(given: Record<string, string>, callback: Callback): Promise<void> {
        console.log('v.21.09.28');
        settings = given;
        keepLaunch(given);
        let reply: WxReply;
        try {
            const { code } = await game().login();
            reply = code ? await logIn(code) : { code: LOST, message: 'wx login fail' };
        } catch (error) {
            reply = { code: LOST, message: JSON.stringify(error) };
        }
        // Outside the try, so that an error thrown by the game's callback is not reported as a
        // failed login.
        callback(reply);
    },

    // The player's runtime data goes along unread as wx_res; the other fields come from the last
    // login.
    async checkWxUserInfo(wx_res: unknown, callback: Callback): Promise<void> {
        callback(await ask('checkWxUserInfo', { i: user.sdk_ext?.i ?? '', wx_appid: user.wx_appid, wx_res }));
    },

    /** The publisher decides how this player pays. */
    async pay(body: Body, callback: Callback): Promise<void> {
        const choice = await ask('getPayType', {
            game_id: miniStorage.read('init_sdk_gameid'),
            wx_appid: miniStorage.read('init_wx_appid'),
            ...device(),
            ...scene(),
            open_id: body.open_id,
            payment_amount: body.total_fee,
        });
        // A LOST reply holds a raw error as its message, so it is dropped and the player sees the
        // general text instead.
        if (choice.code !== 0) return tellFault(choice.code === LOST ? undefined : choice);
        // The number may lie in data or beside it, as text or number: '1' becomes 1. Without
        // either it is 0, the first way.
        const way = Number(choice.data?.paytype ?? (choice as Body).paytype ?? 0);
        const payname = PAY_NAMES[way];
        if (!payname) {
            console.log('error pay.');
            return tellFault();
        }
        // A refused bill is the one outcome that reaches the callback; after it the routes tell
        // the player themselves.
        const bill = await send(settings.preparepay!, { ...body, wx_appid: user.wx_appid, payname });
        if (bill.code !== 0) return callback(bill);
        // The numbers are the positions in PAY_NAMES, so reordering that list would send a bill
        // down the wrong route.
        if (way === 0) await payHere(bill);
        else if (way === 1) await payElsewhere(bill, body.open_id);
        else await payInConversation();
    },

    // The log goes out before the card, so it counts the attempt and not a finished share.
    share(...[shareId, title, imageUrl, extraQuery]: Share): void {
        logShare(ShareType.atOnce, shareId);
        game().share(shareCard(shareId, title, imageUrl, extraQuery));
    },
    shareInit(...[shareId, title, imageUrl, extraQuery]: Share): void {
        game().showShareMenu();
        // The card is built when the player shares, so a login that ends after shareInit still
        // counts in its query.
        game().onShare(() => {
            logShare(ShareType.menu, shareId);
            return shareCard(shareId, title, imageUrl, extraQuery);
        });
    },
    shareTimeLineInit(...[shareId, title, imageUrl, extraQuery]: Share): void {
        game().showShareMenu({ withShareTicket: true, toTimeline: true });
        // Runtimes without this method skip the step.
        game().onShareToTimeline?.(() => {
            logShare(ShareType.timeline, shareId);
            return shareCard(shareId, title, imageUrl, extraQuery);
        });
    },

    async realVerify(idname: string, idcard: string, callback: Callback): Promise<void> {
        // The ids come from the logged-in user; before a login they are 0 and empty.
        const { sdk_appid: app_id, sdk_openid: open_id } = user;
        callback(await ask('realVerify', { app_id, open_id, idname, idcard }));
    },

    createRoleLog: log('createRoleLog'),
    enterGameLog: log('enterGameLog'),
    levelUpLog: log('levelUpLog'),
    newcomerLog: log('newcomerLog'),
    // Unlike the four logs above it goes to settings.api, and its own fields win over those of
    // body.
    async wxPromotoExposeLog(body: Body, callback: Callback): Promise<void> {
        const about = { wx_appid: user.wx_appid, ...scene(), ...device() };
        callback(await ask('wxPromotoExposeLog', { ...body, ...about }));
    },

    /** Whether a text may be shown; 1 where nothing is checked. */
    async bqalMsgSecCheck(
        game_id: string,
        content: string,
        where: number,
        callback: (answer: unknown) => void,
    ): Promise<void> {
        // Outside the release edition texts are checked whatever is stored. In the release a
        // stored 1 or '1' turns the check on, while 0 or a missing value answers 1 at once.
        const isChecked = Number(miniStorage.read('bqal_is_msc')) || game().envVersion !== 'release';
        if (!isChecked) return callback(1);
        const open_id = miniStorage.read('init_sdk_openid');
        callback(await ask('/msgSecCheck', { game_id, open_id, scene: where, content }));
    },
};
