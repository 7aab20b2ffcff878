import type { CmdRole } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { AccountUserInfo } from '../login/ModelAccount';
import type { ServerInfo } from '../server/ModelServer';
import { SDK_TYPE, type SubmitDataUserInfoType } from './SDKEnum';
import type { SdkPayOrder } from './SDKInterface';

/* What the publishers' own applications read. They differ in little; the order of the fields counts. */

/** The fields of a record, and how each is filled. */
type Fields<Source> = Record<string, (from: Source) => unknown>;

export interface Player {
    server: ServerInfo;
    role: CmdRole;
}
interface Purchase extends Player {
    order: SdkPayOrder;
}
export interface Report extends Player {
    event: SubmitDataUserInfoType;
    /** The role was just created. */
    isNew: boolean;
}

/** What an application says of a login. Publishers leave out what they don't have. */
export interface LoginMessage {
    isOK?: boolean;
    userId?: string;
    token: string;
    timestamp?: number;
    app_id?: string;
    game_id?: string;
    game_key?: string;
    open_id?: string;
    nickname?: string;
    loginName?: string;
    sign?: string;
}

export interface NativePublisher {
    userType: SDK_TYPE;
    /** None: the publisher collects no money. */
    pay?: Fields<Purchase>;
    report: Fields<Report>;
    /** The events that he wants to hear of; all when absent. */
    events?: SubmitDataUserInfoType[];
    /** What he gives beside the user's id and the token. */
    login(message: LoginMessage): Partial<AccountUserInfo>;
    /** A login counts only if he says so. */
    mustConfirm?: true;
    hasServer?: true;
}

const none = (): string => '';
const zero = (): string => '0';

const who: Fields<Player> = {
    serverId: ({ server }) => String(server.id),
    serverName: ({ server }) => server.name,
    roleId: ({ role }) => String(role.id),
    roleName: ({ role }) => role.name,
};
const whoInFull: Fields<Player> = {
    ...who,
    roleLevel: ({ role }) => role.militaryRank,
    roleVipLevel: zero,
    roleLevelReborn: zero,
    score: ({ role }) => role.infactPower,
};

const what: Fields<Purchase> = {
    productId: ({ order }) => order.linkId || order.productNo,
    productName: ({ order }) => order.orderName,
};
const money: Fields<Purchase> = {
    orderId: ({ order }) => order.orderId,
    orderMoney: ({ order }) => String(order.price),
    orderRemark: ({ order }) => order.remark,
};
const shop: Fields<Purchase> = { iapProductId: none, serverType: () => 'happy' };
const payKind = { msgType: () => 'pay' };

const payShort: Fields<Purchase> = { ...who, roleLevel: none, ...what, ...money, ...shop, ...payKind };
const payKelmi: Fields<Purchase> = {
    ...who,
    roleLevel: none,
    roleVipLevel: ({ role }: Player) => role.vipLevel,
    ...what,
    ...money,
    ...shop,
    ...payKind,
};
const payInFull = (ofShop: Fields<Purchase>): Fields<Purchase> => ({
    ...whoInFull,
    ...what,
    productDesc: what.productName!,
    ...money,
    ...ofShop,
    gamePaySecret: () => DI.ModelMgr.ModelPublicData.getGamePaySecret(),
    ...payKind,
});
/** For publishers who are told with each order where to confirm it. */
const confirmedAt = (address: string): Fields<Purchase> => ({
    currency_type: () => 'RMB',
    cp_callback_url: () => DI.ModelMgr.ModelPublicData.serverBackstageData!.getConfirmUrl(address),
});

const reportKind: Fields<Report> = { submitDataType: ({ event }) => event, msgType: () => 'submitData' };
const reportShort: Fields<Report> = { ...who, roleLevel: none, ...reportKind };
const reportInFull: Fields<Report> = {
    ...whoInFull,
    isNew: ({ isNew }) => Number(isNew),
    isFinishNewcomer: () => Number(DI.CtrlMgr.CtrlGuide.isFinishAll()),
    ...reportKind,
};

const withIds = (message: LoginMessage): Partial<AccountUserInfo> => {
    const { app_id, game_id, game_key, open_id, nickname, sign } = message;
    return { app_id, game_id, game_key, open_id, nickname, sign };
};
const withGame = ({ game_id }: LoginMessage): Partial<AccountUserInfo> => ({ game_id });

const ios = {
    pay: { ...payInFull({}), ...confirmedAt('brastova_ios') },
    report: reportInFull,
    login: withGame,
};

/** By the names under which editions ask for them. */
export const nativePublishers = {
    BrastovaSDKAndroid: {
        userType: SDK_TYPE.BrastovaAndroid,
        pay: { ...payInFull(shop), ...confirmedAt('brastova_android') },
        report: reportInFull,
        login: withIds,
    },
    MerunSDKAndroid: {
        userType: SDK_TYPE.MerunSDKAndroid,
        pay: payInFull(shop),
        report: reportInFull,
        login: withIds,
        mustConfirm: true,
    },
    KelmiSDKAndroid: {
        userType: SDK_TYPE.KelmiSDKAndroid,
        pay: payKelmi,
        report: reportShort,
        events: ['createRole', 'enterServer'],
        login: (message) => ({
            ...withIds(message),
            timeStamp: message.timestamp,
            nickname: message.loginName,
            sign: message.token,
        }),
        hasServer: true,
    },
    TolvaSdkAndroid: {
        userType: SDK_TYPE.TolvaAndroid,
        pay: payShort,
        report: reportShort,
        events: ['createRole', 'enterServer', 'changeName'],
        login: withGame,
    },
    KelmiSDKIOS: { userType: SDK_TYPE.KelmiSDKIOS, ...ios },
    BrastovaSDKIOS: { userType: SDK_TYPE.BrastovaIOS, ...ios },
    TolvaSDKIOS: {
        userType: SDK_TYPE.TolvaIOS,
        pay: payShort,
        report: reportShort,
        events: ['createRole', 'enterServer', 'changeName'],
        login: withGame,
    },
    SDKIOS: {
        userType: SDK_TYPE.SDKIOS,
        report: reportShort,
        events: ['createRole', 'enterServer', 'changeName'],
        login: withGame,
    },
    /** Reports in a way of his own. */
    SarnikaSDK: { userType: SDK_TYPE.Sarnika, pay: payShort, report: {}, login: withIds },
} satisfies Record<string, NativePublisher>;

/** Fills a record for the application. */
export function fill<Source>(fields: Fields<Source>, from: Source): object {
    return Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, value(from)]));
}
