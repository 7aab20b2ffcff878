import { FW } from '#framework/FW';
import { Func } from '#framework/utils/Func';
import { host } from '#platform/host/host';
import { DI } from '#app/controller/DI';
import { fill, type LoginMessage, type NativePublisher, type Player } from './nativePublishers';
import { NATIVE_CLASS, type SDK_TYPE, type SubmitDataUserInfoType } from './SDKEnum';
import { type LoginCallback, type LoginResult, SDKInterface, type SdkPayOrder } from './SDKInterface';

const VISITOR = { roleId: '0', roleName: '游客' };

/** A publisher whose accounts and payments are in the phone application around the game. */
export class NativeSDK extends SDKInterface {
    static override readonly __cname: string = 'NativeSDK';
    override readonly hasServer: boolean;
    /** From the report that a role was created until the one that it has entered. */
    private isCreateNew = false;
    /** Waits for the login that the game has asked for. */
    private onLogin: LoginCallback | undefined;

    constructor(protected readonly publisher: NativePublisher) {
        super();
        this.hasServer = !!publisher.hasServer;
    }

    override isHere(): boolean {
        return !!host.shell;
    }
    getUserType(): SDK_TYPE {
        return this.publisher.userType;
    }
    init(): void {
        host.tryCall(this.hostClass, 'init');
    }

    // ---- to the application

    /** A newer login takes the place of one that hasn't ended. */
    login(callback?: LoginCallback): Promise<LoginResult | undefined> {
        return new Promise((resolve) => {
            this.onLogin = (result) => {
                callback?.(result);
                resolve(result);
            };
            try {
                this.callHost('login');
            } catch (error) {
                this.warn(error);
                this.onLogin({ isOK: false, tip: '' });
            }
        });
    }

    pay(order: SdkPayOrder): void {
        const { pay } = this.publisher;
        if (pay) this.callNativeWithInfo(fill(pay, { ...this.player(), order }));
        else DI.showTip(FW.G_W('该渠道暂不支持充值'));
    }

    override submitDataUserInfo(event: SubmitDataUserInfoType): void {
        const { events, report } = this.publisher;
        if (events && !events.includes(event)) return this.warn('submitDataUserInfo null: ', event);
        if (event === 'createRole') this.isCreateNew = true;
        const record = fill(report, { ...this.player(), event, isNew: this.isCreateNew });
        this.log('submitData', host.tryCall(this.hostClass, 'callNativeWithInfo', JSON.stringify(record)));
        if (event === 'enterServer') this.isCreateNew = false;
    }

    /** Also for those who haven't logged in. */
    override showServer(): void {
        const { serverInfo } = DI.ModelMgr.ModelServer;
        const role = DI.CacheMgr.getCmdRole();
        this.callNativeWithInfo({
            serverId: String(serverInfo?.id ?? 0),
            serverName: serverInfo?.name ?? '0',
            ...(role ? { roleId: String(role.id), roleName: role.name } : VISITOR),
            roleLevel: '',
            gameName: DI.appCustomInfo.appName,
            msgType: 'showServer',
        });
    }

    override switchAccount(): void {
        this.menuToLoginOut();
    }

    callNativeWithInfo(record: object): void {
        this.log('callNativeWithInfo', this.callHost('callNativeWithInfo', JSON.stringify(record)));
    }
    private get hostClass(): string {
        return NATIVE_CLASS[host.shell!.system];
    }
    protected callHost(method: string, argument?: string): string | undefined {
        return host.shell!.call(this.hostClass, method, argument);
    }
    private player(): Player {
        return { server: DI.ModelMgr.ModelServer.serverInfo!, role: DI.CacheMgr.getCmdRole()! };
    }

    // ---- from the application

    override beCallByNativeWithInfo(json: string): void {
        const message = Func.getJsonDataByStr(json);
        const isOK: unknown = message?.isOK;
        /** Says what has become of it, if the application does. */
        const tell = (say: (text: string) => void, done: string, failed: string): void => {
            if (typeof isOK === 'boolean') say.call(this, isOK ? done : failed);
        };
        switch (message?.msgType) {
            case 'login':
                tell(this.log, 'sdk登录成功', 'sdk登录失败');
                return this.sdkLoginCallback(json);
            case 'init':
                return tell(this.log, 'sdk初始化成功', 'sdk初始化失败');
            case 'pay':
                return tell((text) => DI.showTip(FW.G_W(text)), '支付成功', '支付失败');
            case 'submitData':
                return tell(this.log, 'sdk角色提交成功', 'sdk角色提交失败');
            case 'loginOut':
                return tell(this.log, 'loginOut成功', 'loginOut失败');
            case 'toLoginOut':
            case 'toMenuLoginOut':
                return this.menuToLoginOut();
            default:
                this.log('beCallByNativeWithInfo 没处理');
        }
    }

    /** Players log in when the game asks for it, or by the publisher's own menu. */
    sdkLoginCallback(json: string): void {
        const callback = this.onLogin ?? this.loginCallback;
        this.onLogin = undefined;
        callback?.(this.readLogin(Func.getJsonDataByStr(json)));
    }

    /** An application that doesn't say whether it has worked means that it has. Without a user it hasn't. */
    private readLogin(message: LoginMessage): LoginResult | undefined {
        const { login, mustConfirm, userType } = this.publisher;
        const { isOK, userId, token } = message;
        if (mustConfirm && !isOK) return undefined;
        if (isOK === false || !userId) return { isOK: false, tip: '' };
        return { openId: userId, userType, token, loginToken: token, isOK: true, ...login(message) };
    }

    menuToLoginOut(): void {
        DI.CtrlMgr.CtrlLogin.logInAnew();
    }
}
