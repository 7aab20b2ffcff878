import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { FWEventType } from '#framework/event/FWEventType';
import { frameBudget } from '#platform/stage/frameBudget';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestDrawcardGuideInfo } from '#app/generated/requestMsg/RequestDrawcardMsg';
import { isSevenDaysOn } from '#app/game/model/bounty/sevenDayRules';
import { PodState } from '#app/game/model/hero/podRules';
import { auctionEnd, isAuctionOn } from '#app/game/ctrl/heroAuction/AuctionCalendar';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';
import { hasButton, type MainButton } from './mainButtons';
import { TimeUtil } from '#app/utils/TimeUtil';

/** The kinds of buttons. Their numbers are given. */
export enum LeftBtnType {
    WELFARE,
    ACTIVITY,
    BOUNTY,
    AUCTION,
    FIRST_CHARGE,
    LIMIT_GIFT,
    TASK_SEVEN,
    DORMANCY,
    PERMANENT_DRAW_CARD,
    BLACK_HERO,
    KING_SUIT,
    CAST_TREASURE,
    FABULOUSLY,
    /** Opens and folds the others. */
    MORE,
}

interface Entry {
    type: LeftBtnType;
    title: MainButton;
    icon: string;
    badge?: RedDotType;
    /** Whether there is anything of it; asked once a second, always where it is left out. */
    isThere?: (column: LayerMainUILeft) => boolean;
    /** On the last day before it counts down, in place of its title. */
    getEndTime?: (column: LayerMainUILeft) => number;
    /** What it looks like today, in place of its picture and its title. */
    look?: () => { icon: string; title: string } | undefined;
    open: () => void;
}

/** Some channels hide all that takes money. */
const canPay = (): boolean => !DI.ModelMgr.ModelPublicData.isFuncHide('pay');

/** In the first season the activities of a week are about something. */
function updateActivityIcon(): { icon: string; title: string } {
    const theme = DI.ModelMgr.ModelActivity.getActSumRechargeTypeOfReward();
    if (theme) return { icon: theme.btnIcon, title: theme.btnTitle };
    return { icon: DI.Ref.RefMgractivityIcon.getRef('key', 1)!.icon, title: FW.G_W('活动') };
}

/** The legend who is on stage. */
function blackHeroIcon(): { icon: string; title: string } | undefined {
    const id = DI.ModelMgr.ModelActivity.runOf('heroComing')?.run;
    const row =
        id && DI.Ref.RefMgrheroComingActivity.getRef(['id', 'season'], id, DI.ModelMgr.ModelServer.seasonOfRows);
    return row ? { icon: row.icon, title: DI.Ref.getRefNameById(row.heroid) } : undefined;
}

/** From the top. */
const ENTRIES: readonly Entry[] = [
    {
        type: LeftBtnType.DORMANCY,
        title: '休眠仓',
        icon: 'ui://主界面/功能_休眠仓',
        badge: RedDotType.RDDormancy,
        isThere: ({ isShowDormancy }) => isShowDormancy,
        open: () => DI.CtrlMgr.CtrlDormancy.openLayeDormancy(),
    },
    {
        type: LeftBtnType.WELFARE,
        title: '福利',
        icon: 'ui://主界面/功能_福利',
        badge: RedDotType.RDWelfareAll,
        open: () => DI.CtrlMgr.CtrlActivity.openWelfareMain(),
    },
    {
        type: LeftBtnType.BOUNTY,
        title: '战令',
        icon: 'ui://主界面/功能_战令',
        badge: RedDotType.RDBountyAll,
        open: () => DI.CtrlMgr.CtrlBounty.openReady(),
    },
    {
        type: LeftBtnType.TASK_SEVEN,
        title: '七日任务',
        icon: 'ui://主界面/功能_七日',
        badge: RedDotType.RDBountyTaskSeven,
        isThere: () => {
            const { ModelServer, ModelTime } = DI.ModelMgr;
            return isSevenDaysOn(ModelServer.serverSeasons, ModelTime.openServerDay);
        },
        open: () => void DI.CtrlMgr.getCtrlSevenAct((seven) => seven.openLayerSeven()),
    },
    {
        type: LeftBtnType.ACTIVITY,
        title: '活动',
        icon: 'ui://主界面/功能_活动',
        badge: RedDotType.RDActAll,
        look: updateActivityIcon,
        open: () => DI.CtrlMgr.CtrlActivity.openACtivityMain(),
    },
    {
        type: LeftBtnType.FIRST_CHARGE,
        title: '首充',
        icon: 'ui://主界面/功能_首充',
        badge: RedDotType.RDRechargeFirst,
        isThere: () => DI.CtrlMgr.CtrlMainUI.mainUILeft.isShowFirstRecharge,
        open: () => void DI.CtrlMgr.getCtrlFirstRechargeAct((ctrl) => ctrl.openLayerFirstRecharge()),
    },
    {
        type: LeftBtnType.KING_SUIT,
        title: '帝王套餐',
        icon: 'ui://主界面/功能_帝王套餐',
        badge: RedDotType.RDEmperorEquip,
        isThere: () => canPay() && !!DI.ModelMgr.ModelActivity.runOf('kingSuit'),
        open: () => void DI.CtrlMgr.getCtrlFirstRechargeAct((ctrl) => ctrl.openLayerKingSuit()),
    },
    {
        type: LeftBtnType.BLACK_HERO,
        title: '英雄登场',
        icon: 'ui://主界面/功能_英雄登场',
        badge: RedDotType.RDHeroComing,
        isThere: () => canPay() && DI.ModelMgr.ModelActivity.checkBlackHero(),
        look: blackHeroIcon,
        open: () => void DI.CtrlMgr.getCtrlFirstRechargeAct((ctrl) => ctrl.blackGlodHeroAct.load()),
    },
    {
        type: LeftBtnType.LIMIT_GIFT,
        title: '限时礼包',
        icon: 'ui://主界面/功能_限时礼包',
        badge: RedDotType.RDTriggerGift,
        isThere: () => DI.CtrlMgr.CtrlRechargeTriggerGift.endTime > TimeUtil.now(),
        getEndTime: () => DI.CtrlMgr.CtrlRechargeTriggerGift.endTime,
        open: () => DI.CtrlMgr.CtrlRechargeTriggerGift.openTriggerGift(),
    },
    {
        type: LeftBtnType.AUCTION,
        title: '英雄拍卖',
        icon: 'ui://主界面/功能_拍卖',
        badge: RedDotType.RDHeroAuction,
        isThere: ({ _tlRefHeroAuction }) => isAuctionOn(_tlRefHeroAuction),
        getEndTime: ({ _tlRefHeroAuction }) => auctionEnd(_tlRefHeroAuction),
        open: () => DI.CtrlMgr.CtrlHeroAuction.openHeroAuction(),
    },
    {
        type: LeftBtnType.CAST_TREASURE,
        title: '末日铸宝',
        icon: 'ui://主界面/功能_铸宝',
        badge: RedDotType.RDCastTreasure,
        isThere: () => DI.ModelMgr.ModelActCastTreasure.checkIsActOpen(),
        open: () => void DI.CtrlMgr.getCtrlCastTreasure((ctrl) => ctrl.openLayerCastTreasureMain()),
    },
    {
        type: LeftBtnType.FABULOUSLY,
        title: '富可敌国',
        icon: 'ui://主界面/功能_富可敌国',
        badge: RedDotType.RDFabulously,
        isThere: () => canPay() && !!DI.ModelMgr.ModelActivity.runOf('fabulouslyRich'),
        open: () => DI.CtrlMgr.CtrlActivity.openFabulouslyRichRank(),
    },
    {
        type: LeftBtnType.PERMANENT_DRAW_CARD,
        title: '长夜招募',
        icon: 'ui://主界面/功能_招募',
        open: () => DI.CtrlMgr.CtrlDormancy.openLayerPermanentDrawingCard(),
    },
];

/** So many stand beside the one that opens the rest. */
const FOLDED = 2;
const isLit = (badge?: RedDotType): boolean => DI.ModelMgr.ModelRedDot.isLit(badge);

/** From one button to the next below it, and to the next column when there is no more room. */
const [STEP, COLUMN] = [94, 108];
/** The server's records of a new day have arrived by then. */
const NEW_DAY = 2000;

/** Opens the column; the tutorial finds its buttons here. */
export class MainUILeft extends GameLayerUIProxy {
    static override readonly __cname = 'MainUILeft';
    /** The tutorial tells of the sleep pods: their button comes at the end of its words. */
    guideDormancy = false;

    getUIClass() {
        return LayerMainUILeft;
    }
    /** The first recharge still has something to give; known also where the column isn't there. */
    get isShowFirstRecharge(): boolean {
        const { ModelRecharge } = DI.ModelMgr;
        return hasButton('首充') && !!ModelRecharge.rfData && ModelRecharge.checkGetAllForRF();
    }
    guide_fly(): void {
        this.guideDormancy = false;
        this.ui?.updateBtn();
    }
}

/** What there is for a while: a button for each activity that is open, with its badge. */
export class LayerMainUILeft extends GameLayerUI.of('ui://主界面/组件_左UI') {
    static override readonly __cname = 'LayerMainUILeft';
    private readonly _tmBtn = new Map<LeftBtnType, Com<'ui://主界面/按钮_侧栏'>>();
    _tlRefHeroAuction: readonly RefRows['heroAuction_1'][] = [];
    dormancyOpenTimes = 0;
    /** Somebody still sleeps, and there is power; nothing before the server has told. */
    hasPods: boolean | undefined;
    private rows = 0;
    /** The player has asked for the buttons that are folded, and hasn't touched the map since. */
    private isOpen = false;

    override async initAsync(): Promise<void> {
        this._tlRefHeroAuction = await DI.Ref.getEditiontlRefAll('auction', 'heroAuction');
        for (const type of this.typesShown()) {
            await frameBudget.next();
            this._tmBtn.set(type, this.newButton());
        }
    }

    override updateLaterTimeMax = 1000;

    override init(): void {
        for (const { badge } of ENTRIES) if (badge) DI.CtrlMgr.CtrlRedDot.listen(this, badge, () => this.updateRD());
        DI.DIEvent.addEvent(DIEventType.touchStart, this, () => this.isOpen && this.fold());
        DI.DIEvent.addEvent(DIEventType.dormancyUpdate, this, this.requestDormancy);
        DI.DIEvent.addEvent(DIEventType.removeFirstRechargeIcon, this, this.updateBtn);
        DI.Net.addEvent('CmdTaskTakePieceRewardRspMsg', this, this.requestDormancy);
        DI.Net.addEvent('CmdDrawcardGuideRewardRspMsg', this, this.requestDormancy);
        FW.FWEvent.eventProxy.addListener(FWEventType.theNextDay, this, this.onNextDay);
        this.updateBtn();
        void this.requestDormancy();
    }

    override release(): void {
        this.clear();
    }
    private clear(): void {
        for (const button of this._tmBtn.values()) FW.FairyMgr.deleteObject(button);
        this._tmBtn.clear();
    }

    get isShowDormancy(): boolean {
        const { guideDormancy } = DI.CtrlMgr.CtrlMainUI.mainUILeft;
        return !!this.hasPods && hasButton('休眠仓') && !guideDormancy;
    }

    /** More than one column is open: they lie over what stands beside the first. */
    get isWide(): boolean {
        return this._tmBtn.size > this.rows;
    }

    getBtnByType(type: LeftBtnType): Com | undefined {
        return this._tmBtn.get(type);
    }

    private newButton(): Com<'ui://主界面/按钮_侧栏'> {
        return FW.FairyMgr.createCom('ui://主界面/按钮_侧栏', 'pool')!.toParent(this.com.tm('组件_容器'));
    }

    /** Buttons that stay are only moved. */
    updateBtn(): void {
        const before = new Map(this._tmBtn);
        this._tmBtn.clear();
        const rows = (this.rows = this.countRows());
        for (const type of this.typesShown()) {
            const { title, icon, look, open } = this.entryOf(type);
            const button = before.get(type) ?? this.newButton();
            before.delete(type);
            const now = look?.() ?? { icon, title: FW.G_W(title) };
            Object.assign(button, { title: now.title, icon: ResourceMgr.handlePath(now.icon) });
            const place = this._tmBtn.size;
            button.setPosition(COLUMN * Math.floor(place / rows), STEP * (place % rows));
            button.setClick(open, this);
            this._tmBtn.set(type, button);
        }
        for (const button of before.values()) FW.FairyMgr.deleteObject(button);
        this.updateRD();
        this.updateTime();
    }

    /** What can be done at the moment stands below it. */
    private countRows(): number {
        const below = DI.CtrlMgr.CtrlMainUI.mainUILeftBottom.ui?.stackHeight ?? 0;
        return Math.max(Math.floor((this.com.tm('组件_容器').height - below) / STEP), 1);
    }

    // ---- what is folded

    /** All that there are; or, as long as they are folded, the two that matter most, and what opens the rest. */
    private typesShown(): LeftBtnType[] {
        const entries = this.getTlEntry();
        const types = entries.map(({ type }) => type);
        if (entries.length <= FOLDED + 1) return types;
        if (this.isOpen) return [...types, LeftBtnType.MORE];
        const now = TimeUtil.now();
        const weight = ({ type, badge, getEndTime }: Entry): number => {
            // The tutorial leads there.
            if (type === LeftBtnType.DORMANCY) return 3;
            if (isLit(badge)) return 2;
            return Number(!!getEndTime && getEndTime(this) - now < TimeUtil.S_DayTime * 1000);
        };
        const first = entries.toSorted((a, b) => weight(b) - weight(a)).slice(0, FOLDED);
        return [...types.filter((type) => first.some((one) => one.type === type)), LeftBtnType.MORE];
    }

    private entryOf(type: LeftBtnType): Pick<Entry, 'icon' | 'look' | 'open'> & { title: string } {
        const entry = ENTRIES.find((one) => one.type === type);
        if (entry) return entry;
        return { title: this.isOpen ? '收起' : '更多', icon: 'ui://主界面/功能_更多', open: () => this.fold() };
    }

    private fold(): void {
        this.isOpen = !this.isOpen;
        this.updateBtn();
    }

    private getTlEntry(): readonly Entry[] {
        return ENTRIES.filter(({ title, isThere }) => hasButton(title) && (isThere?.(this) ?? true));
    }

    override onViewResize(): void {
        super.onViewResize();
        this.updateBtn();
    }

    /** Buttons come and go by themselves, and some count down. */
    override updateLaterTime(): void {
        const isSame = this.typesShown().join() === [...this._tmBtn.keys()].join() && this.countRows() === this.rows;
        if (isSame) this.updateTime();
        else this.updateBtn();
    }

    private updateTime(): void {
        for (const { type, title, getEndTime } of ENTRIES) {
            const button = getEndTime && this._tmBtn.get(type);
            if (!button) continue;
            const left = Math.max(getEndTime(this) - TimeUtil.now(), 0) / 1000;
            button.title = left < TimeUtil.S_DayTime ? TimeUtil.timeSec2HMSStr(left) : FW.G_W(title);
        }
    }

    private updateRD(): void {
        for (const { type, badge } of ENTRIES) {
            const button = this._tmBtn.get(type);
            if (button && badge) DI.CtrlMgr.CtrlCommon.setCompRedDot(button, badge);
        }
        const waits = this.getTlEntry().some(({ type, badge }) => !this._tmBtn.has(type) && isLit(badge));
        this._tmBtn.get(LeftBtnType.MORE)?.setSelectedPage('红点', waits ? '有' : '无');
    }

    /** The pods' button is there until all are empty, or their power has run out. */
    private async requestDormancy(): Promise<void> {
        const reply = await this.ask(RequestDrawcardGuideInfo, {}, 'quietly');
        if (!reply) return;
        const { tlCmdDrawcardGuide, endTime = 0, times } = reply;
        this.dormancyOpenTimes = times;
        const isFull = tlCmdDrawcardGuide.some(({ rate }) => rate !== PodState.taken);
        this.hasPods = isFull && TimeUtil.now() < endTime;
        this.updateBtn();
    }

    /** Themes change as well. */
    private onNextDay(): void {
        this.toolSet.addDelay(NEW_DAY, () => void this.requestDormancy(), this);
    }
}
