import { EngineMain } from '#engine/EngineMain';
import { FW } from '#framework/FW';
import type { Input } from '#platform/ui/text/Input';
import { host } from '#platform/host/host';
import { DI } from '#app/controller/DI';
import type { FailedLogin } from '#app/game/model/login/ModelAccount';
import type { LoginResult } from '#app/game/model/sdk/SDKInterface';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** The name that was typed last on this device. Passwords are the browser's to keep. */
export const NAME_KEY = 'accountName';
const INPUTS = ['name', 'password', 'again'] as const;

export class LoginAccount extends GameLayerProxy {
    static override readonly __cname = 'LoginAccount';
    private pending: Promise<LoginResult> | undefined;
    private settle!: (result: LoginResult) => void;
    private result: LoginResult | undefined;

    getUIClass() {
        return LayerLoginAccount;
    }

    /** Asks for name and password, and gives what came of it. Whoever asks while the dialog is open gets the same answer. */
    LoadAndLogin(): Promise<LoginResult> {
        this.pending ??= new Promise((resolve) => {
            this.settle = resolve;
            this.load();
        });
        return this.pending;
    }

    finish(result: LoginResult): void {
        this.result = result;
        this.unload();
    }

    /** The dialog is gone, with a login or without. */
    override release(): void {
        const { result = { isOK: false, tip: 'closed' } } = this;
        this.result = this.pending = undefined;
        this.settle?.(result);
    }
}

/** Logs the player in to an account of the game's own, or makes one. */
export class LayerLoginAccount extends GameLayer.of('ui://登录/组件_账号') {
    static override readonly __cname = 'LayerLoginAccount';
    declare proxy: LoginAccount;

    override init(): void {
        this.input('name').text = EngineMain.readLocalStorage(NAME_KEY, '');
        // Nobody has played on this device yet.
        if (!this.input('name').text) this.com.setSelectedPage('类型', '注册');
        this.com.tm('btn_ok').setClick(this.onClickOk, this);
        for (const type of ['登录', '注册']) this.com.tm(`页签_${type}`).setClick(() => this.showError(''), this);
        for (const name of INPUTS) this.input(name).setOn('next', this.goOn, this);
        void this.fillIn();
    }

    /** With what the browser has kept, unless the player is faster. */
    private async fillIn(): Promise<void> {
        const typed = (): string => this.input('name').text + this.input('password').text;
        const before = typed();
        const login = await host.keptLogin();
        if (!login || !this.isValid || typed() !== before) return;
        this.input('name').text = login.id;
        this.input('password').text = login.password;
        this.com.setSelectedPage('类型', '登录');
    }

    private input(name: (typeof INPUTS)[number]): Input {
        return this.com.tm(`input_${name}`);
    }

    /** To the next input; after the last one, in. */
    private goOn(from: Input): void {
        const inputs = INPUTS.map((name) => this.input(name)).filter(({ shown }) => shown);
        const next = inputs[inputs.indexOf(from) + 1];
        if (next) next.focus();
        else void this.onClickOk();
    }

    private async onClickOk(): Promise<void> {
        const userName = this.input('name').text.trim();
        const password = this.input('password').text;
        const isNew = this.com.getSelectedPage('类型') === '注册';
        if (!userName) return this.showError(FW.G_W('请输入账号'));
        if (!password) return this.showError(FW.G_W('请输入密码'));
        if (isNew && password !== this.input('again').text) return this.showError(FW.G_W('两次输入的密码不一样'));
        FW.showLoading();
        const result = await this.logIn(userName, password, isNew);
        FW.removeLoading();
        if (result.isOK) {
            EngineMain.saveLocalStorage(NAME_KEY, userName);
            void host.keepLogin({ id: userName, password });
        }
        if (!this.isValid) return;
        if (result.isOK) this.proxy.finish(result);
        else this.showError((result as FailedLogin).said || FW.G_W('账号服务器没有回应，请检查网络后再试'));
    }

    private async logIn(userName: string, password: string, isNew: boolean): Promise<LoginResult> {
        const { SDkUti, SDKMgr } = DI;
        if (isNew) {
            const registration = await SDkUti.registAccount(userName, password, SDKMgr.getDeviceId());
            if (!registration.isOK) return registration;
        }
        return SDkUti.login(userName, password);
    }

    private showError(text: string): void {
        this.com.setSelectedPage('错误', text ? '有' : '无');
        this.com.tm('text_error').text = text;
    }
}
