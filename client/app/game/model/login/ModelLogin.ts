/*
 * Logs the account in, registers a role for it and enters the game with that role, then hands the
 * reply of the entering to the models that need it. Login and registration go through one helper
 * that turns the request's callbacks into a result, while entering uses callbacks that write to
 * the models directly. One private flag remembers that the role has entered. It decides what a
 * restored connection has to repeat and whether a timeout is shown to the player.
 */
import { EngineMain } from '#engine/EngineMain';
import { FW } from '#framework/FW';
import { Func } from '#framework/utils/Func';
import type { Net } from '#framework/net/Net';
import type { RequestMsg } from '#framework/net/RequestMsg';
import type {
    CmdClientInfo,
    CmdRoleEnterRspMsg,
    CmdRoleLoginRspMsg,
    CmdRoleRegisterReqMsg,
    CmdRoleRegisterRspMsg,
} from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestForceList } from '#app/generated/requestMsg/RequestForceMsg';
import {
    RequestRoleEnter,
    RequestRoleLogin,
    RequestRoleRandomName,
    RequestRoleRegister,
} from '#app/generated/requestMsg/RequestRoleMsg';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** The reply to a request, or why there is none. */
type Result<Reply> = { rsp: Reply; errMsg?: undefined } | { errMsg: string; rsp?: undefined };
/**
 * Has the shape of `Net.send`, so that a restored connection can pass its own way of sending
 * through the same methods.
 */
type Send = Net['send'];

/** Brings the account's role into the game, or a new one. */
export class ModelLogin extends ModelBehavior {
    static override readonly __cname = 'ModelLogin';

    /** A role was just created: the publisher is told once it has entered. */
    isCreateRoleKey = false;
    /**
     * 0 until the role has entered, then the same value as `ModelRole.registerTime`.
     */
    createRoleTime = 0;
    firstLogin = false;
    goldTips: number | undefined;
    /**
     * Set at each entering, so a restored connection that enters again moves it forward.
     */
    loginTime: number | undefined;
    /** By how many days the hero of the season comes later on this server. */
    blackHeroValTime: number | undefined;
    fabulouslyVal: number | undefined;
    /**
     * True from a successful entering until `exit`. `resume` and `onEnterFailed` depend on it.
     */
    private hasEntered = false;

    constructor() {
        super();
        DI.Net.resume = (send) => this.resume(send);
    }

    override exit(): void {
        this.hasEntered = false;
    }

    /** Status 0: the account has a role on the server; 1: it has none yet. */
    async playerLogin(send: Send = (request) => DI.Net.send(request)): Promise<Result<CmdRoleLoginRspMsg>> {
        const result = await this.tell(RequestRoleLogin, this.credentials(), send);
        // A failed login leaves the value of the last successful one.
        if (result.rsp) this.firstLogin = result.rsp.firstLogin;
        return result;
    }

    /**
     * Creates the role but doesn't enter with it; that takes `enterGame`. The credentials go along
     * again, as they do at login.
     */
    playerRegist(name = '', force: number, sex: number, randomChoice = false): Promise<Result<CmdRoleRegisterRspMsg>> {
        const cgReward = DI.ModelMgr.ModelAccount.seeCG_End;
        return this.tell(RequestRoleRegister, { ...this.credentials(), sex, name, force, randomChoice, cgReward });
    }

    async getRandomName(gender = 1): Promise<string> {
        // An empty name when no answer came, so callers needn't handle undefined.
        return (await this.ask(RequestRoleRandomName, { gender }))?.name ?? '';
    }

    /** The force that new players are asked to join. */
    async getRecommendForce(): Promise<number> {
        // Without an answer it is force 1.
        return (await this.ask(RequestForceList))?.forceId ?? 1;
    }

    /** Fills the cache with all that the role has. */
    enterGame(send: Send = (request) => DI.Net.send(request)): Promise<boolean> {
        return send(new RequestRoleEnter({}, this, this.onEnter, this.onEnterFailed));
    }
    private onEnterFailed(error: string): void {
        // Whoever was in the game already is on his way back by himself.
        if (error === 'timeout' && this.hasEntered) return;
        DI.showTip(error === 'timeout' ? FW.G_W('进入游戏失败，请重试') : error);
    }

    private onEnter(reply: CmdRoleEnterRspMsg): void {
        const { registerTime = 0 } = reply;
        // A missing time is logged, but the entering goes on with 0.
        if (!registerTime) this.error('CmdRoleEnterRspMsg !registerTime: ', registerTime);
        const { ModelActCastTreasure, ModelBuilding, ModelMainWorldCity, ModelRole, ModelServer, ModelTime } =
            DI.ModelMgr;
        ModelBuilding.tlLot = reply.tlLot;
        ModelTime.setServerTimeByPlayerEnter(reply.serverTime);
        ModelTime.setServerStartData(reply.startDate);
        this.createRoleTime = ModelRole.registerTime = registerTime;
        ModelServer.serverSeasons = reply.season;
        ModelMainWorldCity.initCmdHeroWorld(reply.tlCmdHeroWorld);
        ModelBuilding.subBuildingTrain.autoProduce = reply.autoProduce;
        this.goldTips = reply.goldTips;
        this.loginTime = TimeUtil.now();
        this.blackHeroValTime = reply.val;
        this.fabulouslyVal = reply.fabulouslyVal;
        ModelActCastTreasure.setOpenDay(reply.castTreasurePostponeTime);
        // Comes last: if a line above throws, the role doesn't count as newly entered.
        this.hasEntered = true;
    }

    /** The connection was lost and stands again: the server has to hear once more who is there. */
    private async resume(send: Send): Promise<boolean> {
        // Read before the login is awaited, since `exit` may clear the flag in the meantime.
        const { hasEntered } = this;
        const { rsp } = await this.playerLogin(send);
        if (!rsp) return false;
        // Whoever hadn't entered needs the login alone. Whoever had must enter again, which takes
        // a role: with status 1 the result is false and no enter request is sent.
        return !hasEntered || (rsp.status === 0 && (await this.enterGame(send)));
    }

    private async tell<Fields extends object, Reply>(
        Request: new (
            fields: Fields,
            caller: object,
            fCallback: (reply: Reply) => void,
            fErrorCallback: (error: string) => void,
        ) => RequestMsg<Fields, Reply>,
        fields: Fields,
        send: Send = (request) => DI.Net.send(request),
    ): Promise<Result<Reply>> {
        // Holds if neither callback has run by the time `send` is done.
        let result: Result<Reply> = { errMsg: 'error' };
        const onReply = (rsp: Reply): void => void (result = { rsp });
        // An empty error text becomes 'error', so `errMsg` is truthy for each failure.
        const onError = (error: string): void => void (result = { errMsg: error || 'error' });
        await send(new Request(fields, this, onReply, onError));
        return result;
    }

    /**
     * Built anew for each request, so it follows the current account. `code` carries the open id,
     * and a timestamp such as '12.7' is cut to 12.
     */
    private credentials(): Pick<
        CmdRoleRegisterReqMsg,
        'cmdClientInfo' | 'platform' | 'code' | 'token' | 'time' | 'serverId'
    > {
        const { ModelAccount, ModelServer } = DI.ModelMgr;
        return {
            cmdClientInfo: this.clientInfo(),
            platform: DI.SDKMgr.getSDK().getUserType(),
            code: ModelAccount.getOpenID() ?? '',
            token: ModelAccount.getLoginToken() ?? '',
            time: Math.floor(Func.toNum(ModelAccount.getTimeStamp(), 0)),
            serverId: ModelServer.serverId,
        };
    }

    private clientInfo(): CmdClientInfo {
        const { ModelAccount, ModelPublicData } = DI.ModelMgr;
        // `versionData` has to be filled before the first login, or this line throws.
        const { version, versionCode, osVersion } = ModelPublicData.versionData!;
        const device = DI.SDKMgr.getDeviceId();
        return {
            imei: '',
            mac: device,
            idfa: device,
            mobileBrand: '',
            mobileModel: '',
            versionName: version,
            versionCode: String(versionCode),
            systemName: EngineMain.sDeviceInfo,
            systemVersion: String(osVersion),
            networkType: '',
            bigChannel: ModelPublicData.getBigChannel(),
            smallChannel: ModelPublicData.getSmallChannel(),
            smallChannelPack: ModelPublicData.getChannelCode()!,
            appId: ModelAccount.getUserInfo()?.app_id,
        };
    }
}
