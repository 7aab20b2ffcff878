import { UpdateBeat } from '#framework/base/UpdateBeat';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import type { UIProxy } from '#framework/layer/UIProxy';
import { Stage } from '#platform/stage/Stage';
import type { Touch } from '#platform/stage/Touches';
import type { Com } from '#platform/ui/Com';
import { find } from '#platform/ui/find';
import type { Obj, Point } from '#platform/ui/Obj';
import { UIPackage } from '#platform/ui/UIPackage';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { TimeUtil } from '#app/utils/TimeUtil';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { Condition } from './Condition';
import { type Errand, isDone, taskThatWaits, taskToDo } from './errands';
import { GuideCom } from './GuideCom';
import { GuideSectionMgr } from './GuideSectionMgr';
import { lackFor } from './lacks';
import { CureSecretary } from './LayerCureSecretary';
import { GuideDialog, type Talk } from './LayerGuideDialog';
import { GuideOpen } from './LayerGuideOpen';
import { GuideShowChapter } from './LayerGuideShowChapter';
import { GuideShowWarn } from './LayerGuideShowWarn';
import { GuideStroy } from './LayerGuideStroy';
import { KillSecretary } from './LayerKillSecretary';
import type { GuideStep } from './ScriptBase';

/** Sections on request that nobody asks for: they begin as soon as their conditions hold and nothing else plays. */
const CHAPTER_REMINDER = 100_000;
const REMINDERS = [CHAPTER_REMINDER, 9001];
/** Milliseconds after which much may be different that nobody has told. */
const LONG_AGO = 5 * 60_000;
/** Milliseconds and pixels between the two taps of a double tap. */
const DOUBLE = 350;
const NEAR = 60;
/** The player's own records: with any of them he may be able to do what he couldn't. */
const OWN = [
    'CmdRole',
    'CmdItem',
    'CmdFragment',
    'CmdHero',
    'CmdSoldier',
    'CmdBuilding',
    'CmdTech',
    'CmdEquip',
] as const;

interface Tap extends Point {
    at: number;
    /** The one that lay on top. */
    screen: UIProxy | undefined;
    hasWorked: boolean;
}
/** One that is closing counts as gone. */
function screenOnTop(): UIProxy | undefined {
    const top = UIMgr.instance.getRunningByNotRedsident();
    return top?.isLoad ? top : undefined;
}

/** The tutorial: decides which section plays, and owns the windows in which its story is told. */
export class CtrlGuide extends CtrlBehavior {
    static override readonly __cname = 'CtrlGuide';
    /** Sections start and go on only while it is true. */
    isEnable = false;
    isStart = false;
    /** What the player does now: what he was sent for last, or what that needs first. */
    errand: Errand | undefined;
    private sentFor: Errand | undefined;
    /** The section that began last because somebody asked for it. */
    private asked = 0;
    /** Errands on which nothing could be done, by their ids, and when; until something changes. */
    private readonly vain = new Map<number, number>();
    private hasChanged = false;
    /** The last one. */
    private tap: Tap = { x: 0, y: 0, at: -Infinity, screen: undefined, hasWorked: false };
    /** The task of which he has read what it waits for. */
    private waitsFor = 0;

    readonly cureSecretary = this.createUI(CureSecretary);
    readonly guideDialog = this.createUI(GuideDialog);
    readonly guideShowChapter = this.createUI(GuideShowChapter);
    readonly guideShowWarn = this.createUI(GuideShowWarn);
    readonly GuideStroy = this.createUI(GuideStroy);
    readonly GuideOpen = this.createUI(GuideOpen);
    readonly KillSecretary = this.createUI(KillSecretary);

    /** In the order of their table, and by their ids. */
    private _tlGuideSectionMgr: readonly GuideSectionMgr[] = [];
    private readonly _tmGuideSectionMgr = new Map<number, GuideSectionMgr>();
    private _guideSectionMgrOnce: GuideSectionMgr | undefined;

    constructor() {
        super();
        UIPackage.register('ui://新手引导/组件_新手引导', GuideCom);
    }

    // ---- a stay in the game

    override async enter(): Promise<void> {
        await FW.FairyMgr.loadByPkgNameAsync('新手引导');
        this.start();
    }
    override exit(): void {
        this.removeCustomGuideCom();
        this.stopGuideOnce();
        this.stop();
        this.errand = this.sentFor = undefined;
        this.waitsFor = 0;
        this.vain.clear();
    }

    start(): void {
        if (this.isStart) return;
        this.isStart = true;
        this._tlGuideSectionMgr = DI.Ref.RefMgrguideSection.getRefAll().map((row) => {
            const steps = DI.Ref.find(row.stepJsonName)?.getRefAll() as readonly GuideStep[] | undefined;
            return new GuideSectionMgr(row, steps ?? []);
        });
        for (const section of this._tlGuideSectionMgr) this._tmGuideSectionMgr.set(section.getRefId(), section);
        for (const id of REMINDERS) DI.ModelMgr.ModelGuide.saveLoopGuideTimeByKey(`guideStep_${id}`);
        for (const type of OWN) DI.CacheMgr.setEventChange(type, this, this.onChange);
        DI.DIEvent.addEvent(DIEventType.chaptertask, this, this.onChange);
        UpdateBeat.addListener(this.update, this);
        Stage.current.root.setOn('touchBegin', this.onTouch, this, true);
    }

    stop(): void {
        if (!this.isStart) return;
        this.isStart = false;
        DI.CacheMgr.removeEventCallerAllCache(this);
        DI.DIEvent.removeEvent(DIEventType.chaptertask, this, this.onChange);
        UpdateBeat.removeListenerByCaller(this);
        Stage.current.root.removeOn('touchBegin', this.onTouch, this, true);
        this.getRunningGuideSectionMgr()?.stop();
        this._tlGuideSectionMgr = [];
        this._tmGuideSectionMgr.clear();
    }

    /** On each frame. Of two sections that could begin, the first in the list does. */
    private update(): void {
        if (!this.isEnable) return;
        const running = this.getRunningGuideSectionMgr();
        // What follows it begins with the next frame: much may have changed while it played.
        if (running) running.update();
        else this.beginOne();
        this._guideSectionMgrOnce?.update();
    }

    private beginOne(): void {
        Condition.instance.look();
        for (const section of this._tlGuideSectionMgr) section.update();
        if (!this.isGuideRunning()) this.remind();
    }

    /** Something waits to be told that nobody has to ask for. */
    hasNews(): boolean {
        Condition.instance.look();
        return this._tlGuideSectionMgr.some(
            (section) => section.getRefGuideSection().triggerType === 0 && section.isDue(),
        );
    }

    // ---- what he was sent for

    send(errand: Errand): void {
        this.sentFor = errand;
        this.hasChanged = false;
    }
    isInVain({ id }: Errand): boolean {
        return TimeUtil.LocalNow() - (this.vain.get(id) ?? -Infinity) < LONG_AGO;
    }
    /** A section has come to its end, or can't go on. */
    noteEnd(sectionId: number): void {
        if (sectionId !== this.asked) return;
        const { errand, sentFor } = this;
        if (sentFor && !this.hasChanged) this.vain.set(sentFor.id, TimeUtil.LocalNow());
        this.sentFor = undefined;
        // He reads why it doesn't go on.
        const lack = errand && !isDone(errand) ? lackFor(errand.completeCondition) : undefined;
        if (lack) DI.showTip(lack.words);
    }
    private onChange(): void {
        this.hasChanged = true;
        this.vain.clear();
    }

    /** Not beside a finger that shows the way already, or is about to. */
    private remind(): void {
        if (DI.CtrlMgr.CtrlGoto.isLeading) return;
        const due = REMINDERS.map((id) => this.getGuideSectionMgr(id)).filter((one) => one?.checkIsTrigger());
        due.find((one) => one!.getRefId() !== CHAPTER_REMINDER || this.hasTask())?.startPlayGuide();
    }

    /** The chapter has something for the player to do. If he can only wait he reads for what, once, and is left in peace. */
    private hasTask(): boolean {
        const { ModelChapterTask, ModelGuide } = DI.ModelMgr;
        if (taskToDo() || !ModelChapterTask.nextTask) return true;
        ModelGuide.saveLoopGuideTimeByKey(`guideStep_${CHAPTER_REMINDER}`);
        const waits = taskThatWaits();
        if (waits && waits.id !== this.waitsFor) DI.showTip(waits.words);
        this.waitsFor = waits?.id ?? 0;
        return false;
    }

    /** A tap on what was pointed at has done its work. */
    noteTap(): void {
        this.tap.hasWorked = true;
    }
    /** The second tap of a quick thumb isn't meant for what the first has brought, or has left. */
    private isEcho({ x, y }: Touch): boolean {
        const { tap } = this;
        // A clock may be set back.
        const isSoon = Math.abs(TimeUtil.LocalNow() - tap.at) < DOUBLE;
        const isClose = isSoon && Math.hypot(x - tap.x, y - tap.y) < NEAR;
        return isClose && (tap.hasWorked || tap.screen !== screenOnTop());
    }

    /** Whoever touches something else needs no reminder. */
    private onTouch(touch: Touch): void {
        const { id, x, y } = touch;
        if (id < 0) return;
        if (DI.ModelMgr.ModelGuide.isLed && this.isEcho(touch)) {
            touch.claim(Stage.current.root);
            return touch.stop();
        }
        this.tap = { x, y, at: TimeUtil.LocalNow(), screen: screenOnTop(), hasWorked: false };
        DI.ModelMgr.ModelGuide.saveLoopGuideTimeByKey('');
        const section = this.getRunningGuideSectionMgr();
        if (!section) return;
        const hasStrayed = !section.gcom_guide?.isMeant(x, y);
        if (section.gcom_guide) section.gcom_guide.hasStrayed = hasStrayed;
        if (hasStrayed && REMINDERS.includes(section.getRefId())) section.stop();
    }

    // ---- sections

    getRunningGuideSectionMgr(): GuideSectionMgr | null {
        for (const section of this._tlGuideSectionMgr) if (section.getIsRunning()) return section;
        return null;
    }
    isGuideRunning(): boolean {
        return !!this.getRunningGuideSectionMgr();
    }
    isTheGuideRunning(sectionId: number): boolean {
        return this.getRunningGuideSectionMgr()?.getRefId() === sectionId;
    }
    getGuideSectionMgr(sectionId: number): GuideSectionMgr | undefined {
        return this._tmGuideSectionMgr.get(sectionId);
    }

    /** Whoever has finished all that begins by itself. The rest is only played by those who ask. */
    isFinishAll(): boolean {
        const rows = DI.Ref.RefMgrguideSection.getRefAll().filter(({ triggerType }) => triggerType === 0);
        return rows.every(({ id, noSaveGuild }) => noSaveGuild || DI.ModelMgr.ModelGuide.getIsFinish(id));
    }

    /** Starts a section now, a finished one from its beginning. False when there is none, and for players who were never led. */
    excuteGuideByRefId(sectionId: number): boolean {
        const section = this.getGuideSectionMgr(sectionId);
        if (!section?.tlRefGuideStep.length || !DI.ModelMgr.ModelGuide.isLed) return false;
        this.getRunningGuideSectionMgr()?.stop();
        this.asked = sectionId;
        section.triggerGuideSection();
        return true;
    }

    /** Plays steps that stand in no table. */
    showGuideOnce(tlStep: readonly GuideStep[], id: number): void {
        this.stopGuideOnce();
        const row = {
            id,
            name: '',
            order: id,
            force: 2,
            taskType: 1,
            triggerType: 1,
            noSaveGuild: 0,
            stepJsonName: '',
        };
        const conditions = { condition: [], finishCondition: [], finishOrCondition: [], stepRewards: {} };
        this._guideSectionMgrOnce = new GuideSectionMgr({ ...row, ...conditions } as RefRows['guideSection'], tlStep);
        this._guideSectionMgrOnce.triggerGuideSection();
    }
    stopGuideOnce(): void {
        this._guideSectionMgrOnce?.stop();
        this._guideSectionMgrOnce = undefined;
    }

    // ---- what it shows

    /** Somebody speaks to the player. */
    showPanelDialog(talk: Talk): void {
        this.guideDialog.load(talk);
    }
    closePanelDialog(): void {
        this.guideDialog.unload();
    }

    /** The chapter that the player is in. */
    showGuideChapter(): void {
        this.guideShowChapter.load({ pieceId: DI.ModelMgr.ModelChapterTask.curPieceId });
    }

    /** The secretary's sickbed. */
    showLayerCureSecretary(): void {
        this.cureSecretary.load();
    }
    showLayerKillSecretary(): void {
        this.KillSecretary.load();
    }

    /** The gun before the wall (0), or a scene in its place (1, 2). False when it shows already, or when there is no city. */
    setGunEffect(type: number): boolean {
        const wall = DI.CtrlMgr.CtrlMainCity.mainCityEcs.mainCityDecorateAboveBuildingSystem;
        return wall?.loadGunEffect(type) ?? false;
    }

    /** A finger that belongs to no section, until the next touch. */
    addCustomGuideCom(target: Obj): void {
        DI.CtrlMgr.CtrlGoto.addCustomGuideCom(target);
    }
    removeCustomGuideCom(): void {
        DI.CtrlMgr.CtrlGoto.removeCustomGuideCom();
    }
    /** How far down the stage something is pointed at. */
    get fingerY(): number | undefined {
        const overlay = this.getRunningGuideSectionMgr()?.gcom_guide?.isInSight ? 'guide' : 'way';
        return find(DI.guideRoot, `${overlay}.动画_新手引导_手指`)?.localToGlobal(0, 0).y;
    }
    getCustomGuideComParent(): Com | null {
        return DI.CtrlMgr.CtrlGoto.getCustomGuideComParent() ?? null;
    }
}
