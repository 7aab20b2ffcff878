/*
 * Starts the game step by step: it requests the first files, works out build and device data, sets
 * up the framework and its UI, loads the tables, creates the SDK and hands over to the game
 * states. The steps pass their results on through DI, the hook fields of FW and the screen fields
 * of EngineMain, so their order counts. The version data, for instance, must be there before the
 * update check reads it, and the tables before the number units are set. Two checks can end the
 * start early, and then no game state is started.
 */
import { EngineMain } from '#engine/EngineMain';
import { ResourceMgr } from '#engine/ResourceMgr';
import { ScriptObject } from '#framework/base/ScriptObject';
import { FairyExtend_GButton } from '#framework/fgui/FairyExtend_GButton';
import { FrameworkInit } from '#framework/fgui/FrameworkInit';
import { FW } from '#framework/FW';
import { UIOrder } from '#framework/layer/UIOrder';
import { Log } from '#framework/log/Log';
import { Func } from '#framework/utils/Func';
import { BigNum } from '#libutil/BigNum';
import { resources } from '#platform/assets/Resources';
import { Stage } from '#platform/stage/Stage';
import { Stats } from '#platform/stage/Stats';
import { Button } from '#platform/ui/Button';
import { Com } from '#platform/ui/Com';
import { insist } from '#platform/ui/insist';
import { setMetrics } from '#platform/ui/text/measure';
import { initAppCustomInfo, initLocalNativeVersion, updateAppCustomInfoTo } from './buildInfo';
import { DI } from './controller/DI';
import { HotUpdateUtil } from './game/model/hotUpdate/HotUpdateUtil';
import { SDKMiniWeiXinBase } from './game/model/sdk/SDKMiniWeiXinBase';
import { FguiExtendMgr } from './game/fguiExtend/FguiExtendMgr';
import { loadFirstLetters } from './letters';
import { notchHeight } from './notchHeight';
import { reportErrors } from './reportErrors';

/** Packages from which tips, amounts and goods are made at any moment. */
const COMMON = ['提示', 'fontNum', '公用0组件', '登录'];
/** What the start reads one after the other. All of it is asked for at once. */
const FILES = [
    'uiIconConfig',
    'fguiConfig/fguipkginfo',
    ...['refAllConfig', 'firstRefAll'].map((name) => FW.refPath + name),
    ...COMMON.map((name) => `fgui/${name}`),
];

/** Brings the game up to its login. */
export class App extends ScriptObject {
    static override readonly __cname: string = 'App';

    /** The application around the game has something to say. It may be a login: only its kind is logged. */
    static beCallByNativeWithInfo(json: string): void {
        // When the text yields no object, undefined is logged as the kind; the SDK manager still
        // gets the raw text.
        FW.Log.log('beCallByNativeWithInfo', Func.getJsonDataByStr(json)?.msgType);
        DI.SDKMgr.beCallByNativeWithInfo(json);
    }

    /**
     * A rejection in an awaited step leaves the method there, so the start mark of that step is
     * sent without its end mark.
     */
    async start(): Promise<void> {
        const { ModelPublicData } = DI.ModelMgr;
        // Eight files are requested here: two configurations, two tables and four packages.
        // Nothing waits for them yet, so they load while the steps below run.
        for (const file of FILES) void resources.load(file, 'json');
        // This has to be stored before the next call, which fills gaps in the same object.
        DI.appCustomInfo = initAppCustomInfo();
        initLocalNativeVersion();
        this.followScreen();
        // Only begun here and awaited together with the common packages, so the font loads beside
        // the framework and the tables.
        const font = this.loadFont();
        await ModelPublicData.init();
        updateAppCustomInfoTo();
        // Read after the update above, which may have put the application's custom version code in
        // place of the usual one.
        const { appVersionCode } = ModelPublicData.versionData!;
        // Where hot updates are possible, a false result from init ends the start here.
        if (HotUpdateUtil.isCanHotUpdate() && !HotUpdateUtil.inst.init(appVersionCode)) return;
        // Only now the application has told how high its bar is.
        this.readNotch();
        DI.submitCollect('start_check_res_version');
        DI.submitCollect('end_check_res_version');
        DI.submitCollect('start_load_game_framework');
        await this.loadFramework();
        DI.submitCollect('end_load_game_framework');
        DI.submitCollect('start_load_ui_config');
        await ResourceMgr.initUIIconConfig();
        DI.submitCollect('end_load_ui_config');
        DI.submitCollect('start_load_ref');
        await insist(() => DI.Ref.initAsync(), FW.G_W('游戏资料不完整，请稍后点击屏幕重试'));
        // The units come from one of the tables, so this can't move above their loading.
        BigNum.setUnits(DI.Ref.RefMgrbigNum.getRefAll());
        DI.submitCollect('end_load_ref');
        await Promise.all([font, ...COMMON.map((name) => FW.FairyMgr.loadByPkgNameAsync(name))]);
        await FW.FairyMgr.hold(DI.toolSet, ...COMMON);
        // From here on the framework can show tips and play sounds without importing the
        // controllers. Each function looks its controller up in DI when it is called, not now.
        FW.showTip = (text) => DI.showTip(text);
        FW.showLost = (part, retry) => void DI.CtrlMgr.CtrlTip.showLost(part, retry);
        FW.playSound = (key) => DI.CtrlMgr.CtrlAudio.playSound(key);
        FW.playTap = (key) => DI.CtrlMgr.CtrlAudio.playTap(key);
        FW.showLoading = () => DI.CtrlMgr.CtrlLoading.showLoading();
        FW.removeLoading = () => DI.CtrlMgr.CtrlLoading.removeLoading();
        await DI.SDKMgr.createSDK(ModelPublicData.versionData!.sdkType!);
        reportErrors();
        this.showStats();
        Stage.current.fps = EngineMain.getFPSFrameRate();
        const reason = await this.findObstacle();
        if (reason) {
            // The reason is both logged and shown, and the method ends before the game states
            // start.
            this.error(reason);
            return DI.showTip(reason);
        }
        DI.submitCollect('start_game');
        DI.GameStateMgr.startup();
    }

    /** Why the game can't go on in the program around it. */
    private async findObstacle(): Promise<string | undefined> {
        if (EngineMain.isMiniGameWeiXin) return SDKMiniWeiXinBase.wxCheckForUpdate();
        if (!HotUpdateUtil.isCanHotUpdate()) return undefined;
        // A missing path only brings up a tip; the search for a fault goes on after it.
        if (!HotUpdateUtil.appUrl) DI.showTip(FW.G_W('后台整包更新路径没配置'));
        return HotUpdateUtil.findFault();
    }

    /** In a browser, the developers' edition tells how it runs. */
    private showStats(): void {
        const { versionData } = DI.ModelMgr.ModelPublicData;
        // The order of the conditions matters: without version data the second one already
        // returns, so isNeiWang isn't called on undefined.
        if (!EngineMain.isBrowser || versionData?.editType !== '1' || !versionData.isNeiWang()) return;
        Log.editLog = true;
        const stats = new Stats().toParent(Stage.current.root);
        stats.sortingOrder = UIOrder.Stats;
    }

    private followScreen(): void {
        const { screenAdapter } = DI.mainccCom;
        this.readNotch();
        screenAdapter.resizeCallback = () => {
            // The notch is read before the event goes out, so listeners that lay out anew find the
            // new height in EngineMain.
            this.readNotch();
            FW.FWEvent.dispatchViewResizeEvent();
        };
    }
    private readNotch(): void {
        const { isFullPhone } = DI.mainccCom.screenAdapter;
        EngineMain.isFullPhone = isFullPhone;
        // The first call comes before start has awaited the version data, hence the optional
        // access; start calls again once it is there.
        const barHeight = DI.ModelMgr.ModelPublicData.versionData?.barHeight;
        // A screen that isn't a full phone gets 0, whatever bar height is known.
        EngineMain.liuhaiHeight = isFullPhone ? notchHeight(barHeight) : 0;
    }

    private async loadFramework(): Promise<void> {
        Button.defaultSound = 'dianji2';
        DI.submitCollect('start_fw_init');
        FW.init();
        DI.submitCollect('end_fw_init');
        DI.submitCollect('start_fgui_init');
        // The extensions below are registered only after this has finished.
        await FrameworkInit.initFgui();
        FairyExtend_GButton.init();
        FguiExtendMgr.initFguiExtend();
        DI.guideRoot = new Com();
        DI.guideRoot.name = 'guideRoot';
        DI.guideRoot.sortingOrder = UIOrder.Guide;
        Stage.current.root.addChild(DI.guideRoot);
        DI.submitCollect('end_fgui_init');
    }

    /** Texts are measured by a table, so that they are as wide everywhere; only where they are drawn a font is needed. */
    private async loadFont(): Promise<void> {
        // Begun before the metrics are awaited, so both load at the same time, and the metrics are
        // set without waiting for the letters.
        const letters = loadFirstLetters();
        setMetrics(await ResourceMgr.needJson('font/metrics'));
        await letters;
    }
}
