/*
 * Runs the login screen from loading its pictures until the game is entered. After an update or a
 * short delay onLoginFunc brings the login buttons to life; onLogin then leads to sdkLogin while
 * no account is known, and otherwise past the agreement and the server to checkPlayCG, which plays
 * the film or enters at once. Account and servers live in the shared models, and the screen is
 * redrawn from them. Work that waits looks at isValid before it touches the screen again, since
 * the layer may have closed meanwhile.
 */
import { EngineMain } from '#engine/EngineMain';
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import type { Button } from '#platform/ui/Button';
import { fetchCity } from '#app/ahead';
import { DI } from '#app/controller/DI';
import { HotUpdateUtil } from '#app/game/model/hotUpdate/HotUpdateUtil';
import type { LoginResult } from '#app/game/model/sdk/SDKInterface';
import { GameSceneProxy } from '#app/game/uiBase/GameSceneProxy';
import { FrontScene } from './FrontScene';
import { bringUpToDate } from './bringUpToDate';
import { drawEdition } from './drawEdition';
import { OpeningFilm } from './OpeningFilm';
import { LoginAgeAppropriateTips } from './PanelLoginAgeAppropriateTips';
import { AgreementType, LoginAgreement } from './PanelLoginAgreement';
import { LoginNotice, wasRead } from './PanelLoginNotice';
import { Server, showServerState } from './PanelServer';
import { Update } from './PanelUpdate';

export class Login extends GameSceneProxy {
    static override readonly __cname = 'Login';
    /**
     * The class is named inside a method because it is declared further down and doesn't exist yet
     * when this one is set up.
     */
    getUIClass() {
        return LayerLogin;
    }
    override getIsMain(): boolean {
        return true;
    }
}

/**
 * How long the login buttons wait where there is nothing to update.
 */
const RELEASE = 200;
/**
 * How often the list of servers is asked for again.
 */
const REFRESH = 8000;
/** Milliseconds after which a login that hasn't ended is given up. */
const PATIENCE = 3000;

/**
 * The first screen. The player logs in, picks a server and enters; before his first entry he sees the opening film.
 * It loads the channel's pictures, and follows the list of servers.
 */
export class LayerLogin extends FrontScene.of('ui://登录/组件_登录_主界面') {
    static override readonly __cname = 'LayerLogin';
    /** The next login screen asks for an account by itself. */
    static FirstOpen = true;

    /**
     * True while a login is under way; sdkLogin turns a second one away until it ends or PATIENCE
     * has run out.
     */
    private _sdkLogining = false;
    /**
     * Taken from performance.now() when a login is let through, so it can only be compared with
     * that clock.
     */
    private _lastLoginTime = 0;
    private canUpdateWhiteList = true;
    /**
     * Set only while a film exists; playCG relies on this to start no second one.
     */
    private film: OpeningFilm | undefined;
    /**
     * Remembered so that no second panel opens while this one is loaded.
     */
    private notice: InstanceType<typeof LoginNotice> | undefined;

    override async initAsync(): Promise<void> {
        const { versionData } = DI.ModelMgr.ModelPublicData;
        await Promise.all([versionData!.getBgPath(), versionData!.getLogoPath()].map((path) => ResourceMgr.load(path)));
    }

    override init(): void {
        const { com } = this;
        globalThis.removeFirstLoading?.();
        DI.CtrlMgr.CtrlLoading.closeLoadingView();
        DI.SDKMgr.removeSplashView();
        DI.SDKMgr.getSDK().setLoginCallBack((info) => {
            this.log('login callback');
            // The publisher may call when this screen is already gone.
            if (this.isValid) void this.doAfterSdkLogin(info);
        });
        drawEdition(com);
        this.setClicks();
        this.updateAgreeMent();
        this.updateServerInfo();
        DI.CtrlMgr.CtrlAudio.playLoginBgm();
        // Both ways end in onLoginFunc; until then this screen has given the login buttons no
        // click handler.
        if (HotUpdateUtil.isCanHotUpdate()) void this.updateFirst();
        else this.toolSet.addDelay(RELEASE, this.onLoginFunc, this);
        this.toolSet.addTimer(REFRESH, this.refreshServers, this);
        com.tmt('t0').play(undefined, -1);
        void fetchCity();
        // Whoever has just created a role finds it among his others.
        if (DI.ModelMgr.ModelAccount.getUserInfo()) void this.sdkLogin(false);
    }

    private setClicks(): void {
        const { com } = this;
        com.tm('btn_server').setClick(this.clickServer, this);
        com.tm('按钮_账号').setClick(this.accountLogin, this);
        com.tm('按钮_更新中').setClick(() => DI.showTip(FW.G_W('检查更新中,请稍候!')), this);
        com.tm('按钮_测试').setClick(this.clickTest, this);
        com.tm('按钮_用户协议').setClick(() => this.readAgreement(AgreementType.user), this);
        com.tm('按钮_隐私协议').setClick(() => this.readAgreement(AgreementType.privacy), this);
        com.tm('同意勾选框').setClick(this.saveAgreement, this);
        com.tm('按钮_适龄提示').setClick(() => this.proxy.addPanel(LoginAgeAppropriateTips), this);
        com.tm('按钮_客服').setClick(() => DI.SDKMgr.showServer(), this);
        com.tm('按钮_公告').setClick(() => void this.showNotice(), this);
        com.tm('按钮_取消').setClick(() => this.askToSkip(false), this);
        com.tm('按钮_确定').setClick(this.onPlayCGEnd, this);
    }

    override onViewResize(): void {
        super.onViewResize();
        this.film?.fit();
        // Another size may have another background.
        drawEdition(this.com);
    }

    override becomeTop(): void {
        this.updateServerInfo();
    }

    override release(): void {
        // Does nothing if no film is left.
        this.endFilm();
    }

    // ---- the way in

    /** Nobody logs in before the newest files are there. */
    private async updateFirst(): Promise<void> {
        this.com.setSelectedPage('状态', '更新');
        await bringUpToDate((onFail) => this.proxy.addPanel(Update, { onFail }));
        if (!this.isValid) return;
        drawEdition(this.com);
        this.com.setSelectedPage('状态', '登录');
        this.onLoginFunc();
    }

    /** The player may log in now. */
    onLoginFunc(): void {
        this.log('onLoginFunc');
        // Wrapped so that nothing a click may hand over lands in `isStart`, which would ask for
        // the account instead of entering.
        for (const name of ['btn_login', '按钮_登录']) this.com.tm(name).setClick(() => this.onLogin(), this);
        // The flag is static and outlives the screen: once it is used up, later login screens wait
        // for a click until it is set again.
        if (!LayerLogin.FirstOpen) return;
        LayerLogin.FirstOpen = false;
        this.onLogin(true);
    }

    /** Without an account the player gets one, with one he enters. The screen's own start only asks for the account. */
    onLogin(isStart = false): void {
        const { ModelAccount, ModelServer } = DI.ModelMgr;
        if (isStart || !ModelAccount.getUserInfo()) {
            void this.sdkLogin(false);
            return;
        }
        const { serverInfo } = ModelServer;
        // The first check that fails ends the attempt: a missing tick, then no server or one that
        // can't be used.
        if (!this.agreement.selected) {
            DI.showTip(FW.G_W('请先阅读并同意用户协议和隐私政策'));
            this.com.tmt('t1').play();
        } else if (!serverInfo || !ModelServer.isUsable(serverInfo)) DI.showTip(FW.G_W('服务器维护中，请稍后再来'));
        else this.checkPlayCG();
    }

    accountLogin(): void {
        // Whoever comes next has to agree for himself; updateAgreeMent puts the tick back if that
        // account has a stored one.
        this.agreement.selected = false;
        void this.sdkLogin();
    }

    async sdkLogin(force = true): Promise<void> {
        const { ModelAccount, ModelServer } = DI.ModelMgr;
        const now = performance.now();
        // A login that never answers would otherwise block all later ones. One begun at 1000 holds
        // off others until 4000; a click at 4500 drops the account and starts afresh.
        if (this._sdkLogining && now - this._lastLoginTime >= PATIENCE) {
            ModelAccount.setUserInfo(null);
            this._sdkLogining = false;
        }
        if (this._sdkLogining) return DI.showTip(FW.G_W('正在获取用户登录信息，请耐心等待'));
        this._sdkLogining = true;
        this._lastLoginTime = now;
        if (force || !ModelAccount.getUserInfo()) {
            // The roles belong to the former account; if they stayed, a later call would take them
            // for loaded.
            ModelServer.tlRoleInfo = undefined;
            let after: Promise<void> | undefined;
            await DI.SDKMgr.getSDK().login((info) => {
                // The work begun here goes on after the callback has returned. Its promise is kept
                // and awaited below, so that this login doesn't end before the account's data has
                // been asked for.
                after = this.doAfterSdkLogin(info);
            });
            await after;
        } else if (!ModelServer.tlRoleInfo) await this.loadAccountData();
        this._sdkLogining = false;
        if (this.isValid) this.updateServerInfo();
    }

    /** The publisher has logged somebody in, or failed to. */
    async doAfterSdkLogin(info?: LoginResult): Promise<void> {
        this.log('doAfterSdkLogin');
        if (!info || info.isOK === false) {
            this.log('登录账号失败');
            DI.showTip(FW.G_W('登录账号失败'));
        } else {
            DI.ModelMgr.ModelAccount.setUserInfo(info);
            // Not awaited: a slow notice mustn't hold up the account's data.
            void this.showNotice(true);
            DI.submitCollect('sdk_login_ok');
            await this.loadAccountData();
            DI.submitCollect('sdk_loginInfo_ok');
        }
        if (!this.isValid) return;
        this.updateAgreeMent();
        this.updateServerInfo();
        // sdkLogin clears this itself, but the callback set in init comes here without it.
        this._sdkLogining = false;
    }

    private async loadAccountData(): Promise<void> {
        const { ModelAccount, ModelPublicData } = DI.ModelMgr;
        // Read before the request, because an expired login shows only in `keptLogin` being there
        // before and gone after.
        const wasKept = !!ModelAccount.keptLogin;
        FW.showLoading();
        const isDone = await ModelPublicData.getDataAfterLogin();
        FW.removeLoading();
        if (isDone || !this.isValid) return;
        if (wasKept && !ModelAccount.keptLogin) {
            // It has expired: the player gives his password again.
            ModelAccount.setUserInfo(null);
            // With the flag still up, the call below would be turned away as a login in progress.
            // That call is forced, so it asks the publisher again.
            this._sdkLogining = false;
            return this.sdkLogin();
        }
        this.error('登录账号后,获取后台数据失败');
        DI.showTip(FW.G_W('登录数据异常'));
    }

    // ---- the opening film, once for each account

    checkPlayCG(): void {
        const { ModelPublicData } = DI.ModelMgr;
        const key = this.getCGStorageKey();
        // Any stored value counts as seen. Without an account there is no key, and the film is
        // left out.
        const isNew = !!key && EngineMain.readLocalStorage(key) === undefined;
        if (isNew && !ModelPublicData.isNoVideo() && ModelPublicData.versionData!.isPlayCG()) this.playCG();
        else this.enterServer();
    }

    playCG(): void {
        // Starting again would overwrite the only reference to the running film, and endFilm could
        // no longer destroy it.
        if (this.film) return;
        DI.CtrlMgr.CtrlAudio.playMusic('bgm_world');
        this.com.setSelectedPage('跳过提示', '是');
        this.film = new OpeningFilm();
        void this.film.play(
            this.com.tm('node_film'),
            () => this.askToSkip(true),
            () => {
                DI.ModelMgr.ModelAccount.seeCG_End = true;
                this.onPlayCGEnd();
            },
        );
    }

    private askToSkip(isAsking: boolean): void {
        // The film stands still while the question is open and runs on when the player cancels.
        if (this.film) this.film.isPaused = isAsking;
        this.com.setSelectedPage('跳过提示按钮', isAsking ? '有' : '无');
    }

    onPlayCGEnd(): void {
        // Watching to the end and skipping both come here, so a skipped film counts as seen too.
        // The `!` holds because checkPlayCG starts the film only if there is a key.
        EngineMain.saveLocalStorage(this.getCGStorageKey()!, true);
        this.endFilm();
        // The film is gone by now, so this only hides the buttons of the question.
        this.askToSkip(false);
        this.com.setSelectedPage('跳过提示', '否');
        this.enterServer();
    }
    private endFilm(): void {
        this.film?.destroy();
        this.film = undefined;
    }

    private enterServer(): void {
        // Once: the way in has begun.
        this.com.touchable = false;
        DI.GameStateMgr.swtichToRunning();
    }

    // ---- what the device remembers of an account

    /** None while nobody is logged in. */
    getAccountStorageKey(prefix: string): string | undefined {
        const openId = DI.ModelMgr.ModelAccount.getOpenID();
        // A missing id is handed back as it is, so no key consists of the prefix alone. The id
        // `42` with `playCG_` gives `playCG_42`.
        return openId && prefix + openId;
    }
    getCGStorageKey(): string | undefined {
        return this.getAccountStorageKey('playCG_');
    }
    getAgreementStorageKey(): string | undefined {
        return this.getAccountStorageKey('readAgreement_');
    }

    private get agreement(): Button {
        return this.com.tm('同意勾选框');
    }

    /** Who has agreed once needn't do so again; a tick made before the login counts for the account. */
    updateAgreeMent(): void {
        const key = this.getAgreementStorageKey();
        // Without a key the tick stays as the player has set it.
        if (!key || DI.ModelMgr.ModelPublicData.serverBackstageData!.isNoSavePrivacy()) return;
        const stored = EngineMain.readLocalStorage(key);
        // The stored value is compared as text: 'false' passes the outer test as well and takes
        // the tick away. Only when nothing is stored does the present tick get saved.
        if (stored) this.agreement.selected = stored === 'true';
        else if (this.agreement.selected) this.saveAgreement();
    }
    private saveAgreement(): void {
        const key = this.getAgreementStorageKey();
        if (key) EngineMain.saveLocalStorage(key, this.agreement.selected);
    }

    readAgreement(type: AgreementType): void {
        this.proxy.addPanel(LoginAgreement, { type });
    }

    // ---- notices and servers

    /** By itself it opens until it was read. */
    async showNotice(onlyNews = false): Promise<void> {
        const { ModelPublicData } = DI.ModelMgr;
        const base = ModelPublicData.getNoticeUrl();
        // No address, no answer and an answer without a list all come out as an empty list, for
        // which no panel opens.
        const noticeList = (base && (await ModelPublicData.getLoginNotice(base))?.noticeList) || [];
        // Some publishers tell twice of a login.
        if (!noticeList.length || !this.isValid || this.notice?.isLoad) return;
        // The first notice alone decides. The button calls without `onlyNews`, so it opens notices
        // that were read, too.
        if (onlyNews && wasRead(noticeList[0]!)) return;
        this.notice = this.proxy.addPanel(LoginNotice, { noticeList });
    }

    clickServer(): void {
        this.proxy.addPanel(Server);
    }

    updateServerInfo(): void {
        const { com } = this;
        const { serverInfo } = DI.ModelMgr.ModelServer;
        const isIn = !!DI.ModelMgr.ModelAccount.getUserInfo();
        com.setSelectedPage('账号', isIn ? '已登录' : '未登录');
        // The switch is a text, so it is compared with 'true' and any other text hides the button.
        com.tm('按钮_公告').visible = isIn && DI.ModelMgr.ModelPublicData.getNoticeSwitch() === 'true';
        const button = com.tm('btn_server');
        button.title = serverInfo?.name ?? FW.G_W('选择服务器');
        if (serverInfo) showServerState(button, serverInfo);
    }

    private refreshServers(): void {
        // The answer may arrive after the screen has closed; then nothing is drawn.
        void DI.ModelMgr.ModelServer.requestServerListAfterFirstData(() => this.isValid && this.updateServerInfo());
    }

    /** Testers tap a corner of the screen where nothing is to be seen. */
    clickTest(): void {
        const { ModelPublicData } = DI.ModelMgr;
        ModelPublicData.addClickTestTime();
        if (!ModelPublicData.isClickTestOK()) return;
        FW.Log.setEnabled(true);
        // Further taps still switch the log on, but the servers are refreshed here just once for
        // each screen.
        if (!this.canUpdateWhiteList) return;
        this.canUpdateWhiteList = false;
        this.refreshServers();
    }
}
