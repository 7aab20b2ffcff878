import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { Pool } from '#framework/pool/Pool';
import { fetchRest, loadBuildings } from '#app/ahead';
import { loadTextLetters } from '#app/letters';
import { DI } from '#app/controller/DI';
import { GameState } from '../GameState';
import { FirstCity } from './FirstCity';
import { FirstRechargePopUp } from './FirstRechargePopUp';
import { welcomeBack } from './welcomeBack';

/** A role plays on a server. */
export class GameStateRunning extends GameState {
    static override readonly __cname = 'GameStateRunning';
    private readonly firstRecharge = new FirstRechargePopUp();
    private readonly firstCity = new FirstCity();
    /** The player didn't want to wait for the connection any longer. */
    private hasGivenUp = false;

    override async enter(): Promise<void> {
        const stay = ++DI.GameStateMgr.enterGameStateTimes;
        FW.showLoading();
        const isConnected = await this.connect(stay).finally(() => FW.removeLoading());
        if (stay !== DI.GameStateMgr.enterGameStateTimes) return;
        if (!isConnected) return GameStateRunning.backToLogin(FW.G_W('连接服务器失败，请稍后再试'));
        DI.CtrlMgr.CtrlAudio.stopMusic();
        await GameStateRunning.loginGame();
    }

    /** Makes everything ready for this one stay, and connects. */
    private async connect(stay: number): Promise<boolean> {
        const { moduleMgr } = DI.mainccCom;
        const program = moduleMgr.need(() => moduleMgr.loadModule('game'));
        await Promise.all([DI.Ref.loadAll(), program, loadTextLetters()]);
        if (stay !== DI.GameStateMgr.enterGameStateTimes) return false;
        const steps = [
            ['init_model', () => DI.ModelMgr.enter()],
            ['init_ctrl', () => DI.CtrlMgr.enter()],
            ['load_proto', () => this.loadProto()],
            ['init_cache', () => DI.CacheMgr.init()],
        ] as const;
        for (const [name, run] of steps) {
            DI.submitCollect(`start_${name}`);
            await run();
            if (stay !== DI.GameStateMgr.enterGameStateTimes) return false;
            DI.submitCollect(`end_${name}`);
        }
        this.firstRecharge.listen();
        this.firstCity.listen();
        DI.submitCollect('start_connect_server');
        const isConnected = await DI.Net.connectServer();
        DI.submitCollect('end_connect_server');
        DI.submitCollect(isConnected ? 'connect_server_success' : 'connect_server_fail');
        return isConnected;
    }

    private async loadProto(): Promise<void> {
        const { moduleMgr } = DI.mainccCom;
        await moduleMgr.need(() => moduleMgr.loadModuleProto());
        await DI.Net.protoMgr.protoCoder.init();
    }

    /** The account's role enters; an account without one creates it. */
    static async loginGame(): Promise<void> {
        const { GameStateMgr, ModelMgr } = DI;
        const stay = GameStateMgr.enterGameStateTimes;
        DI.submitCollect('account_login');
        const { rsp, errMsg } = await ModelMgr.ModelLogin.playerLogin();
        if (stay !== GameStateMgr.enterGameStateTimes) return;
        if (!rsp) {
            DI.submitCollect('account_login_fail');
            if (errMsg === 'timeout') return GameStateRunning.backToLogin(FW.G_W('服务器没有回应，请稍后再试'));
            // What the server doesn't take now it won't take later.
            DI.showTip(errMsg);
            ModelMgr.ModelAccount.forgetLogin();
            return DI.CtrlMgr.CtrlLogin.logInAnew();
        }
        DI.submitCollect('account_login_ok');
        if (rsp.status === 0) await GameStateRunning.entenGame();
        else if (rsp.status === 1) {
            DI.submitCollect('onpen_create_role');
            DI.CtrlMgr.CtrlLogin.regist.load();
        } else GameStateRunning.backToLogin(FW.G_W('服务器暂时不接受登录，请稍后再试'));
    }

    private static backToLogin(reason: string): void {
        DI.showTip(reason);
        DI.GameStateMgr.switchToLogin();
    }

    /** Brings the role's records, then the city, then what the player should hear of first. */
    static async entenGame(): Promise<void> {
        const { CtrlMgr, GameStateMgr, ModelMgr, SDKMgr } = DI;
        const { CtrlGuide, CtrlLoading, CtrlMainCity } = CtrlMgr;
        const { ModelBuilding, ModelLogin, ModelServer, ModelTech } = ModelMgr;
        const mark = ++GameStateMgr.enterGameStateTimes;
        const hasLeft = (): boolean => mark !== GameStateMgr.enterGameStateTimes;
        CtrlLoading.showLoadingView();
        CtrlLoading.autoUpdateLoadingView(30, 1, 96);
        CtrlGuide.isEnable = false;

        const hasEntered = await ModelLogin.enterGame();
        if (hasLeft()) return;
        if (!hasEntered) return GameStateMgr.switchToLogin();
        loadBuildings();
        if (ModelLogin.isCreateRoleKey) {
            ModelLogin.isCreateRoleKey = false;
            SDKMgr.submitData('createRole');
        }
        ModelServer.saveServerId();
        const steps: (() => unknown)[] = [
            () => ModelBuilding.loadBuildingInfoAsync(),
            () => ModelTech.initTechTree(),
            () => CtrlMgr.afterEnterGame(),
            () => ModelMgr.afterEnterGame(),
        ];
        for (const run of steps) {
            await run();
            if (hasLeft()) return;
        }
        CtrlMainCity.try2MainCity();
        SDKMgr.submitData('enterServer');
        await FW.Task.waitUntil(() => CtrlMainCity.isMainCityEnterFinish || hasLeft());
        if (hasLeft()) return;
        ModelMgr.ModelCollect.collectFinish();
        void fetchRest();
        void GameStateRunning.showPopUps(hasLeft);
    }

    /** The player is in the game by now: he can leave it while a pop-up waits, and one that fails doesn't throw him out. */
    private static async showPopUps(hasLeft: () => boolean): Promise<void> {
        for (const popUp of GameStateRunning.getTlOrderShow()) {
            if (hasLeft() || !DI.CtrlMgr.CtrlMainCity.isMainCityEnterFinish || (await popUp()) === false) return;
        }
    }

    /** What opens after the city, one after the other. One that gives false is the last. */
    static getTlOrderShow(): readonly (() => unknown)[] {
        const { CtrlLogin, CtrlTip } = DI.CtrlMgr;
        const { ModelActivity, ModelCanlendar, ModelCaptialWar, ModelPublicData, ModelTournament } = DI.ModelMgr;
        return [
            welcomeBack,
            () => ModelCanlendar.openCanlendarViewOnce(),
            () => ModelCaptialWar.showDayNotice(),
            () => ModelTournament.celebrate(),
            () => void FirstCity.celebrate(),
            () => ModelActivity.popSelfSelectGiftLoginTip(),
            () => ModelPublicData.getNoticeInfo(),
            () => CtrlTip.updateAndStartScrollNotice(),
            () => {
                const notice = ModelPublicData.getServerNotice();
                if (notice?.content) CtrlLogin.showNotice(notice);
            },
        ];
    }

    override disconnect(): void {
        this.hasGivenUp = false;
        DI.CtrlMgr.CtrlLoading.showLoss(() => {
            this.hasGivenUp = true;
            void DI.Net.closeScoket();
        });
    }

    override reconnectSuc(): void {
        DI.CtrlMgr.CtrlLoading.endLoss();
        void DI.CtrlMgr.enterAnew();
        void DI.ModelMgr.enterAnew();
    }

    /** The player hears of it, and goes back to the login when he has read it; at once, if he has wanted that. */
    override connectFail(): void {
        const { CtrlLoading, CtrlTip } = DI.CtrlMgr;
        CtrlLoading.endLoss();
        if (this.hasGivenUp) return void this.leaveAfterFail();
        // The dialog lies below the view.
        CtrlLoading.closeLoadingView();
        CtrlTip.showConnectFail(this.leaveAfterFail, this);
    }
    private async leaveAfterFail(): Promise<void> {
        const { CtrlLoading } = DI.CtrlMgr;
        // It stays until the login is there.
        CtrlLoading.showLoadingView();
        CtrlLoading.autoUpdateLoadingView(30, 1, 96);
        await this.exit();
        DI.GameStateMgr.switchToLogin();
    }

    /** Leaves nothing behind. The connection is closed by the login that follows. */
    override async exit(): Promise<void> {
        DI.GameStateMgr.enterGameStateTimes++;
        DI.CtrlMgr.CtrlGuide.isEnable = false;
        // It asks a server that may have ended the connection.
        DI.ModelMgr.ModelTime.clearTime();
        await FW.Task.waitUntil(this.closeScreens, this, 5);
        await DI.ModelMgr.exit();
        await DI.CtrlMgr.exit();
        Pool.clearAllPool();
        ResourceMgr.releaseUnused();
        DI.CacheMgr.clearAll();
        this.firstRecharge.ignore();
        this.firstCity.ignore();
    }

    /** True when none is left. A late reply may open one more, so they are closed anew each time. */
    private closeScreens(): boolean {
        UIMgr.instance.unLoadAll(true);
        return UIMgr.instance.getUILen() === 0;
    }
}
