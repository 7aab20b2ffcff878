/*
 * Puts something to tap above a main-city building: a bubble with gold, an action button, or the
 * secretary's cure bar while that is due. load() picks one by kind and then asks whether the lot
 * is unlocked; updateShown() derives visibility from that, and later news calls back into the same
 * methods. A lot's bubble runs in cycles, which update() advances by the clock and showCycle()
 * restarts from the model. The bank shares the bubble but has no cycle, and takes its amount from
 * getBankCollect(). Once the cure is over, the research button replaces its bar.
 */
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { Bar } from '#platform/ui/Bar';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import type { CmdBuildingCollect } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ViewExtendObjItem } from '#app/game/ctrl/viewExtend/ViewExtendObjItem';
import { headButtonOf, type HeadButtonKind } from './headButtons';

export type HeadKind = 'collect' | HeadButtonKind;

const BUBBLE = 'ui://建筑系统/组件_建筑_头部_收集信息';
const BUTTON = 'ui://建筑系统/组件_建筑_头部_操作按钮';
const HELP = 'ui://建筑系统/组件_科技_帮助按钮';
const CURE = 'ui://新手引导/进度_救治女秘书';

/**
 * Ids up to and including this one are lots; a greater id is a building, whose lot must be looked
 * up first.
 */
const LAST_LOT = 1000;
/** Trainings of a kind of soldiers after which their technology is offered. */
const TRAININGS = 60;
/** The dose that cures the secretary, and what a full bar stands for. */
const DOSE = 212_005;
const CURED = 1_000_000;
/** Milliseconds within which the bar of a cycle grows by less than anybody sees. */
const BAR_STEP = 100;
/** Above the research button. */
const HELP_OFFSET = 92;
/** From the place of the button to the roof. */
const ROOF = { x: 94, y: -229 };

/** What stands at a building for its main use: the gold to collect, or a button. */
export class ViewMainHeadOperation extends ViewExtendObjItem {
    static override readonly __cname = 'ViewMainHeadOperation';

    private kind!: HeadKind;
    private parent!: Com;
    /**
     * Whether the lot is unlocked. It goes from false to true once and is not taken back.
     */
    private isOpen = false;
    private bubble: Com | undefined;
    private button: Com | undefined;
    private help: Com | undefined;
    private cure: Com | undefined;

    /** Of a lot's bubble: the building, the gold shown, and when the cycle under way began. */
    lotResId = 0;
    private collect = 0;
    private since = 0;
    /**
     * True while a request to collect is under way, so that further taps send no second one.
     */
    private isCollecting = false;

    override load(parent: Com, kind: HeadKind): void {
        this.parent = parent;
        this.kind = kind;
        if (kind === 'collect') this.loadBubble();
        else if (kind === 'tech' && DI.ModelMgr.ModelChapterTask.isCureView()) this.loadCure();
        else this.loadButton(kind);
        // This comes after the component is made, because updateShown() reaches for the button. It
        // also runs for a lot that is still locked, and so hides what must not be seen yet.
        this.onUnlockLot();
        DI.Net.addEvent('CmdBuildingUnlockLotRspMsg', this, this.onUnlockLot);
        for (const news of ['CmdTaskMilitaryInfoRspMsg', 'CmdRoleActiveMilitaryPrivilegeRspMsg'] as const) {
            DI.Net.addEvent(news, this, this.updateMilitaryUnlock);
        }
    }

    /** A component above the building. */
    private add(address: string, open: () => void, button = '', dy = 0): Com {
        const com = FW.FairyMgr.createCom(address, 'pool')!;
        com.setPivot(0.5, 0.5, true)
            .setPosition(this.x, this.y + dy)
            .toParent(this.parent);
        // With a child's name given, only that child takes the tap, as with the bubble's
        // 'btn_collect'; otherwise the whole component does.
        const tapped: Com = button ? com.tm(button) : com;
        tapped.setClick(open, this);
        return com;
    }

    private onUnlockLot(): void {
        // Any lot's unlocking calls this, so a view that is already open has nothing left to find
        // out.
        if (this.isOpen) return;
        const { ModelBuilding } = DI.ModelMgr;
        const lot = this.id > LAST_LOT ? ModelBuilding.getBuildingLot(this.id) : this.id;
        this.isOpen = ModelBuilding.checkLotIsUnlock(lot);
        this.updateShown();
    }

    private updateShown(): void {
        const { kind, isOpen } = this;
        this.setCollectComVisible(true);
        if (this.cure) this.cure.visible = isOpen;
        // Research is left out here because update() sets its two buttons. Other kinds wait for
        // the lot, unless their entry says `always`.
        if (kind === 'soldierTech') this.updateSoldierTech();
        else if (kind !== 'tech' && kind !== 'collect') this.button!.visible = isOpen || !!headButtonOf(kind).always;
    }

    updateMilitaryUnlock(): void {
        this.updateShown();
        // The bank's amount is worked out anew with this news; a lot keeps its figure until its
        // next cycle.
        if (this.isBank) this.updateTech();
    }

    // ---- gold

    private get isBank(): boolean {
        return this.kind === 'collect' && this.id > LAST_LOT;
    }

    private loadBubble(): void {
        const { isBank } = this;
        this.bubble = this.add(
            BUBBLE,
            isBank ? () => this.tapBank() : () => void this.collectIncome(),
            'btn_collect',
            20,
        );
        this.bubble.setSelectedPage('进度条', isBank ? '否' : '是');
        if (isBank) {
            this.updateTech();
            DI.CacheMgr.setEventChange('CmdTech', this, this.updateTech);
        } else {
            this.updateLotHead(DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(this.id));
            DI.DIEvent.setBuildingCollectEvent(this, this.onCollected);
        }
        this.makeWay();
    }

    /** Its coin can be tapped all the same. */
    protected override get words(): Obj[] {
        if (this.button) return [this.button];
        return this.bubble ? [this.bubble.tm('com_income'), this.bubble.tm('text_income'), this.bubble.tm('prg')] : [];
    }

    /** Another building stands on the lot; 0: none. */
    updateLotHead(buildingId: number): void {
        this.lotResId = buildingId;
        // Visibility follows the new id at once, so that 0 hides the bubble. A cycle is read only
        // for a real building.
        this.setCollectComVisible(true);
        if (buildingId) this.showCycle();
    }

    /** Never without something to collect from. */
    setCollectComVisible(visible: boolean): void {
        if (this.bubble) this.bubble.visible = visible && this.isOpen && (this.isBank || !!this.lotResId);
    }

    /** The amount changes once a cycle, and after it was collected. */
    private showCycle(glows = false): void {
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        const bubble = this.bubble!;
        const { max, min } = subBuildingProduce.getBuildPrg(this.lotResId);
        const bar = bubble.tm('prg');
        bar.max = max;
        bar.value = min;
        // The start is set back by what has already passed. With max 10,000 and min 4,000 it lies
        // 4,000 ms ago, so update() opens the next cycle 6,000 ms from now.
        this.since = TimeUtil.now() - min;
        this.collect = subBuildingProduce.getBuildCollect(this.lotResId);
        bubble.tm('text_income').text = BigNum.shortNum(this.collect);
        // Only a cycle that ran full glows; a first showing or a collection does not. The effect
        // page is turned back when the transition ends.
        if (!glows) return;
        bubble.setSelectedPage('特效', '是');
        bubble
            .tm('prgeff')
            .tmt('t0')
            .play(() => bubble.setSelectedPage('特效', '否'));
    }

    override update(_ms: number): void {
        // Only a bubble over a lot with a building has this id set, so the bank and empty lots
        // skip the bar.
        if (this.lotResId) {
            const bar = this.bubble!.tm('prg');
            const time = TimeUtil.now() - this.since;
            // The bar is moved in steps: from 4,000 it stays put at 4,050 and is set again at
            // 4,100. A full one starts over with fresh figures from the model.
            if (time >= bar.max) this.showCycle(true);
            else if (time - bar.value >= BAR_STEP) bar.value = time;
        } else if (this.kind === 'tech' && this.button) {
            const { ModelTech } = DI.ModelMgr;
            // Checked on every update, since research can start or end at any time: the button is
            // hidden while some is running, and the help button follows its own check.
            this.button.visible = this.isOpen && !ModelTech.getLevelingCmdTech();
            this.help!.visible = this.isOpen && ModelTech.checkIsShowHelpBtn();
        }
    }

    private async collectIncome(): Promise<void> {
        // Nothing is sent for an empty lot, for an amount of 0, or while an earlier request is
        // still open.
        if (!this.lotResId || this.collect <= 0 || this.isCollecting) return;
        this.isCollecting = true;
        await DI.ModelMgr.ModelBuilding.buildingCollect(this.lotResId);
        this.isCollecting = false;
    }

    /** All buildings are emptied at once. */
    private onCollected({ resId, gold }: CmdBuildingCollect): void {
        // The event comes for other buildings too, so each bubble answers only to its own. The
        // cycle is read again first, then the gold flies.
        if (resId !== this.lotResId) return;
        this.showCycle();
        this.showCollectEffect(resId, gold);
    }

    /** What a tap brings is shown at once; the server's answer follows. */
    tapBank(): void {
        // A refused request ends here with a hint, before any gold is added.
        if (!DI.ModelMgr.ModelBuilding.tryRequestBuildingBankProduce()) {
            DI.showTip(FW.G_W('银行今日取款次数已用完，明天再来'));
            return;
        }
        const amount = this.getBankCollect();
        DI.ModelMgr.ModelRole.addGold(amount);
        // `lotResId` is not filled for the bank; handing it over as it stands passes the
        // comparison in showCollectEffect().
        this.showCollectEffect(this.lotResId, amount, true);
    }

    getBankCollect(): number {
        return DI.ModelMgr.ModelBuilding.subBuildingProduce.getBankCollect();
    }

    showCollectEffect(buildingId: number, amount: number | string, isBank = false): void {
        if (!this.bubble || buildingId !== this.lotResId) return;
        const { CtrlTip } = DI.CtrlMgr;
        CtrlTip.showResNumAni(this.bubble, amount);
        void CtrlTip.showShouJiAni(this.bubble, isBank ? 'bank' : 'gold');
        if (isBank) FW.playSound('money');
    }

    /** Research changes what the bank pays. */
    updateTech(): void {
        this.bubble!.tm('text_income').text = BigNum.shortNum(this.getBankCollect());
    }

    // ---- buttons

    private loadButton(kind: HeadButtonKind): void {
        const { type, glows, badge, open } = headButtonOf(kind);
        const button = this.add(BUTTON, () => open(this.id));
        this.button = button;
        button.setSelectedPage('类型', type);
        button.setSelectedPage('特效', glows ? '有' : '无');
        // Compared with undefined, so that a badge whose value is 0 would still count. The first
        // call shows its state now, the listener later changes.
        if (badge !== undefined) {
            this.updateBadge();
            DI.CtrlMgr.CtrlRedDot.eventProxy.addListener(badge, this, this.updateBadge);
        }
        this.makeWay();
        if (kind === 'soldierTech') DI.CacheMgr.setEventUpdate('CmdSoldierTech', this, this.updateSoldierTech);
        if (kind !== 'tech') return;
        // Only research has a second button. It needs the same place first and is then moved up,
        // so that the two do not overlap.
        this.help = this.add(HELP, () => void DI.ModelMgr.ModelTech.requestTechHelp());
        this.help.y -= HELP_OFFSET;
    }

    private updateBadge(): void {
        DI.CtrlMgr.CtrlCommon.setCompRedDot(this.button!, headButtonOf(this.kind as HeadButtonKind).badge!);
    }

    /** The technology of soldiers is offered to those who have trained enough of them. */
    updateSoldierTech(): void {
        const { soldierType = 0 } = DI.Ref.RefMgrbuilding.getRef('resId', this.id) ?? {};
        const { times = 0 } = DI.CacheMgr.getCmdSoldierTech(soldierType) ?? {};
        // Three conditions must hold together: an open lot, the activity, and enough trainings,
        // where 59 still hides the button and 60 shows it. Without a record the count is 0.
        this.button!.visible = this.isOpen && DI.CtrlMgr.CtrlMilitaryRank.isSoldierTechActivity && times >= TRAININGS;
    }

    get shopHead(): Com | undefined {
        return this.kind === 'super_shop' ? this.button : undefined;
    }

    // ---- the secretary in the research institute

    private loadCure(): void {
        this.cure = this.add(CURE, () => DI.CtrlMgr.CtrlGuide.showLayerCureSecretary());
        // This replaces the position that add() gave it.
        this.cure.setPosition(this.x + ROOF.x, this.y + ROOF.y);
        this.updateCure();
        DI.Net.addEvent('CmdGuideCureSecretaryRspMsg', this, this.updateCure);
        DI.CacheMgr.setEventChange('CmdItem', this, this.updateCure);
    }

    private updateCure(): void {
        const cure = this.cure as (Com & Bar) | undefined;
        // The listeners outlive the cure bar, so later calls must find nothing to do.
        if (!cure) return;
        if (!DI.ModelMgr.ModelChapterTask.isCureView()) return this.guide_hideTechHeroCom();
        cure.max = CURED;
        // Each treatment fills an equal share of the bar: with four rows in the table and one
        // treatment done, it stands at 250,000 of 1,000,000.
        cure.value = (CURED / DI.Ref.RefMgrcureAida.getRefAll().length) * DI.ModelMgr.ModelChapterTask.cureTimes;
        cure.setSelectedPage('可救治', DI.CacheMgr.getCmdItem(DOSE) ? '是' : '否');
    }

    // ---- for whoever points at something here

    guide_getHeadOperationCom(): Com | undefined {
        return this.bubble;
    }
    guide_getTechHeroCom(): Com | undefined {
        return this.cure;
    }
    guide_getForgingHeadCom(): Com | undefined {
        return this.kind === 'forging' ? this.button : undefined;
    }
    /** She is well: research takes her place. */
    guide_hideTechHeroCom(): void {
        FW.FairyMgr.deleteObject(this.cure);
        // Cleared so that updateCure() stops and destroy() does not hand the same component back
        // twice.
        this.cure = undefined;
        // A second call must not add another button over the first.
        if (!this.button) this.loadButton('tech');
    }

    override destroy(): void {
        for (const com of [this.bubble, this.button, this.help, this.cure]) FW.FairyMgr.deleteObject(com);
        super.destroy();
    }
}
