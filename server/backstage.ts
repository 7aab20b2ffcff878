import { SDK_TYPE } from '#app/game/model/sdk/SDKEnum';
import { accountOf, admit, login, register } from './accounts';
import { SERVER_ID } from './editions';
import type { GameServer } from './GameServer';
import { notices } from './notices';
import { checkOrder, pay } from './trade/pay';
import { CONFIRM_ADDRESSES, Publishers, type Receipt } from './publishers';
import { Refusal, refuse } from './Refusal';

type Form = Record<string, string>;
/** By their paths; what a path holds in brackets follows the form. */
type Services = readonly [path: RegExp, answer: (form: Form, ...parts: string[]) => object | Promise<object>][];

/** Answers a form by the path of its service; undefined where there is none. One that is `read` changes nothing. */
export type Backstage = (path: string, form: Form, how?: 'read') => Promise<object | undefined>;

/** Keys of orders are random texts. */
const LONGEST_KEY = 64;

/** Servers count as new for so long. */
const FRESH = 7 * 86_400_000;

/** The web services around the game. A refusal is answered with a `code` other than 0 and the player's text as `content`. */
export function backstage(game: GameServer, publishers = new Publishers()): Backstage {
    const readable: Services = [
        [/^channel\/([\w-]+)\.json$/, (_, channel) => settings(game, channel!)],
        [/^notice\/(server|channel|login)\/[\w-]+\/zh-CN$/, (_, kind) => ({ noticeList: notices[kind!] })],
        [/^pay\/[\w-]+_0\.json$/, () => products(game)],
    ];
    const others: Services = [
        [/^register$/, ({ userName = '', password = '' }) => register(game, userName, password)],
        [/^login$/, ({ userName = '', password = '' }) => login(game, userName, password)],
        [/^center\/login$/, async (form) => ({ roles: await rolesOf(game, publishers, form) })],
        [/^center\/token$/, (form) => ({ sign: signRequest(game, publishers, form) })],
        [/^center\/action\/confirm\/(\w+)$/, (form, address) => confirm(game, publishers, address!, form)],
        [/^pay$/, (form) => order(game, form)],
        [
            /^publisher\/login$/,
            ({ userType, userId = '' }) => ({
                token: publishers.login(platformOf(userType), userId),
            }),
        ],
        [
            /^publisher\/pay$/,
            ({ address = '', orderId = '', money = '' }) =>
                confirm(game, publishers, address, publishers.receipt(address, orderId, money)),
        ],
    ];
    return async (path, form, how) => {
        for (const [pattern, answer] of how ? readable : [...readable, ...others]) {
            const [found, ...parts] = pattern.exec(path.replace('/backstage/', '')) ?? [];
            if (found === undefined) continue;
            try {
                return await answer(form, ...parts);
            } catch (error) {
                if (error instanceof Refusal) return { code: 1, content: error.message };
                throw error;
            }
        }
        return undefined;
    };
}

/** What a channel's clients are told before anything else. Addresses count from the page. */
function settings({ state, now }: GameServer, channelCode: string): object {
    const [rootChannelName, smallChannelSimpleName] = channelCode.split('-');
    return {
        channelCode,
        rootChannelName,
        smallChannelSimpleName,
        serverList: [
            {
                id: SERVER_ID,
                name: '长夜一区',
                parentId: 0,
                season: state.season,
                state: now - state.startDate < FRESH ? 1 : 2,
                url: 'game',
                timeZone: state.timeZone,
            },
        ],
        loginUrl: 'backstage/login',
        registerUrl: 'backstage/register',
        centerUrl: 'backstage/center/login',
        payUrl: 'backstage/pay',
        iapProduceIdsUrl: 'backstage/pay',
        noticeUrl: 'backstage/notice/',
        verName: '1.2.6',
        verCode: 5,
        notice: 'true',
        switchAccount: 'true',
        showAgeAppropriate: 'true',
        PrivacyAgreement: 'agreement1',
        UserAgreement: 'agreement2',
        ageAppropriateName: 'ageAppropriate_kelmi',
        operatingUnit: '本机服务器：只供试玩与开发',
        ...ownSettings[rootChannelName!],
    };
}

const UPDATES = 'https://update.long-night.example/';
const phone = {
    /** Handed to publishers with every purchase. Clients read it: it proves nothing. */
    GameSecret: 'long-night',
    /** Newer files, the newest application, and its number. */
    hotUpdateUrl: `${UPDATES}remote-assets/`,
    pkgUpdateUrl: UPDATES,
    lastUpdateVerCode: 6,
};
/** What publishers have of their own. */
const ownSettings: Record<string, object> = {
    kelmi: { ...phone, showServer: 'true' },
    tolva: phone,
    tolvaios: phone,
    tolvavarrowinios: phone,
    brastova: phone,
    brastovaios: phone,
    merun: phone,
    sarnika: phone,
    kelmiwx: { showServer: 'true' },
    brastovawx: { payCallback: 'backstage/center/action/confirm/brastova_weixin' },
};

async function rolesOf(game: GameServer, publishers: Publishers, form: Form): Promise<object[]> {
    const { userType, openId = '', token = '' } = form;
    const platform = platformOf(userType);
    await admit(game, publishers, platform, openId, token);
    const { state } = game;
    const role = state.roles[accountOf(state, platform, openId, token).roleId]?.CmdRole;
    return role ? [{ serverId: SERVER_ID, name: role.name, militaryRank: role.militaryRank }] : [];
}

/** What the game sells, by its own names. */
function products({ ref }: GameServer): object {
    return Object.fromEntries(
        ref.RefMgrpayChannel.getRefAll().map(({ key, diamond, rmb }) => [
            key,
            { id: key, linkId: key, name: `${diamond}钻石`, payConfig: { price: rmb } },
        ]),
    );
}

/** Clients that don't say where they were published have accounts of ours. */
const platformOf = (userType = '0'): number =>
    Number(userType) in SDK_TYPE ? Number(userType) : refuse('noSuchPlatform');

/** For players with a login: others could have payments signed in their name. */
function signRequest({ state }: GameServer, publishers: Publishers, form: Form): string {
    const { platform: userType, code = '', token = '', type = '1', data = '' } = form;
    const platform = platformOf(userType);
    accountOf(state, platform, code, token);
    return publishers.signRequest(platform, type, data);
}

/**
 * Orders of our own accounts are paid at once: "OK" tells the client that nobody has to be asked for money. Others get a
 * number, under which their publisher collects it. Clients and browsers that have missed the answer ask again: the same key
 * is the same order.
 */
function order(game: GameServer, form: Form): object {
    const { userType, openId = '', token = '', roleId, payChannel: key = '', payExtra = '' } = form;
    // Clients of before have none.
    const orderKey = form['orderKey']?.slice(0, LONGEST_KEY) || undefined;
    try {
        const platform = platformOf(userType);
        const account = accountOf(game.state, platform, openId, token);
        if (!account.roleId || account.roleId !== Number(roleId)) refuse('notOfAccount');
        const { roleId: payer } = account;
        const isSame = (one: { orderKey?: string }): boolean => !!orderKey && one.orderKey === orderKey;
        if (!platform) {
            if (!game.state.roles[payer]!.payments.some(isSame)) {
                game.change((turn) => {
                    checkOrder(turn, key, payExtra);
                    pay(turn, key, payExtra, { orderKey });
                }, payer);
            }
            return { content: 'OK' };
        }
        const known = Object.entries(game.state.orders).find(([, one]) => one.roleId === payer && isSame(one));
        const queryId =
            known?.[0] ??
            game.change((turn) => {
                const rmb = checkOrder(turn, key, payExtra);
                const id = String(turn.state.nextId++);
                const order = { platform, roleId: payer, key, rmb, payExtra, orderKey, at: turn.now, isPaid: false };
                turn.state.orders[id] = order;
                return id;
            }, payer);
        return { result: true, content: { queryId } };
    } catch (error) {
        if (error instanceof Refusal) return { result: false, error: error.message };
        throw error;
    }
}

/** A publisher has collected the money for an order. He may say so again until he hears that it has arrived. */
function confirm(game: GameServer, publishers: Publishers, address: string, receipt: Partial<Receipt>): object {
    const { orderId = '', money = '', sign = '' } = receipt;
    if (!publishers.hasSigned(address, { orderId, money, sign })) refuse('wrongSignature');
    const { orders } = game.state;
    const known = Object.hasOwn(orders, orderId) ? orders[orderId]! : refuse('noSuchOrder');
    if (!CONFIRM_ADDRESSES[address]?.includes(known.platform)) refuse('noSuchOrder');
    if (Number(money) !== known.rmb) refuse('wrongPrice');
    if (!known.isPaid) {
        game.change((turn) => {
            turn.state.orders[orderId]!.isPaid = true;
            pay(turn, known.key, known.payExtra, known);
        }, known.roleId);
    }
    return { result: true };
}
