import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { readAutoTrain } from '#app/game/model/mainCity/autoTrainRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { isSeen, markSeen } from '#app/game/redDot/seen';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';
import { hasButton, LOOK_AGAIN, showButtons } from './mainButtons';
import { NewsRows } from './NewsRows';

/** Up to this rank the player is reminded that there are ranks. */
const SETTLED_RANK = 9;

/** What lights the button of merit. */
const MERIT = [RedDotType.RDAchievement, RedDotType.RDDoubleCombatMerit];
/** What waits behind the buttons that can be folded. */
const FOLDED = [RedDotType.RDBtnMore, RedDotType.RDForceGuard, ...MERIT];

const isAnyLit = (...kinds: RedDotType[]): boolean =>
    kinds.some((kind) => DI.ModelMgr.ModelRedDot.getRD(kind)?.getIsActive());

/** The column of functions at the right edge, in the city and in the world. */
export class LayerMainUIRight extends GameLayerUI.of('ui://主界面/组件_右UI') {
    static override readonly __cname = 'LayerMainUIRight';
    /** Until he has looked at them, once for all. */
    static get showMilitaryrank(): boolean {
        return !isSeen('militaryRank', 1);
    }
    /** The player has asked for all buttons, and hasn't touched the map since. Otherwise most of them are folded. */
    static showAllBtn = false;

    private news!: NewsRows;

    protected override isColumn(): boolean {
        return true;
    }

    override init(): void {
        const { com } = this;
        com.tm('按钮_功能_军衔').setClick(this.onClickMilitaryrank, this);
        com.tm('按钮_自动训练').setClick(this.onClickTrain, this);
        com.tm('按钮_功能_排行').setClick(() => DI.CtrlMgr.CtrlRank.openLayerRankMain(), this);
        com.tm('按钮_功能_邮件').setClick(() => DI.CtrlMgr.CtrlMail.openLayerMail(), this);
        com.tm('按钮_功能_更多').setClick(this.onClickMore, this);
        com.setSelectedPage('场景', UIMgr.instance.checkProxyByName('MainWorld') ? '世界' : '主城');
        com.tm('按钮_功能_战功').setClick(() => DI.CtrlMgr.CtrlAchievement.openLayerAchievementMain(), this);
        const { CtrlRedDot } = DI.CtrlMgr;
        for (const kind of MERIT) CtrlRedDot.listen(this, kind, () => this.updateRDAchievement());
        for (const kind of [RedDotType.RDMailAll, RedDotType.RDForceGuard])
            CtrlRedDot.listen(this, kind, () => this.updateMail());
        for (const kind of [RedDotType.RDMilitary, RedDotType.RDMilitaryPrivilege])
            CtrlRedDot.listen(this, kind, () => this.updateRDMilitary());
        for (const kind of FOLDED) CtrlRedDot.listen(this, kind, () => this.updateMoreBtn());
        DI.DIEvent.addEvent(DIEventType.touchStart, this, () => LayerMainUIRight.showAllBtn && this.onClickMore());
        DI.DIEvent.addEvent(DIEventType.autoProduceChange, this, this.updateautoTrainBtn);
        this.updateautoTrainBtn();
        this.updateLaterTime();
        this.news = new NewsRows(com.tm('com_popInfo'), this.toolSet, DI.CtrlMgr.CtrlMainUI.news.rows);
        this.toolSet.addTimer(1000, this.updateTime, this);
    }

    /** What the player has seen doesn't come again with the next scene. */
    override release(): void {
        DI.CtrlMgr.CtrlMainUI.news.rows.splice(0, this.news.shown);
    }

    override updateLaterTimeMax = LOOK_AGAIN;
    override updateLaterTime(): void {
        showButtons(this.com, ['军衔', '更多']);
        const lit = isAnyLit(...MERIT) && !isAnyLit(RedDotType.RDMailAll, RedDotType.RDForceGuard) ? '战功' : '邮件';
        const { pointedAt } = DI.CtrlMgr.CtrlMainUI;
        for (const name of ['邮件', '排行', '战功', '自动训练'] as const) {
            const isOut = LayerMainUIRight.showAllBtn || name === lit || pointedAt.has(name);
            this.com.setSelectedPage(name, isOut && hasButton(name) ? '有' : '无');
        }
    }

    /** News wait for a moment in which nothing covers the map; of many the last ones. */
    private updateTime(): void {
        const { news } = DI.CtrlMgr.CtrlMainUI;
        news.trim(this.news.shown);
        if (news.rows.length && !UIMgr.instance.getRunningByNotRedsident()) this.news.runDelayPop();
    }

    private updateMail(): void {
        const isLit = isAnyLit(RedDotType.RDMailAll, RedDotType.RDForceGuard);
        this.com.tm('按钮_功能_邮件').setSelectedPage('红点', isLit ? '有' : '无');
    }

    private updateRDAchievement(): void {
        this.com.tm('按钮_功能_战功').setSelectedPage('红点', isAnyLit(...MERIT) ? '有' : '无');
    }

    /** While the others are folded it shows what waits behind them. */
    private updateMoreBtn(): void {
        const { showAllBtn } = LayerMainUIRight;
        this.com.setSelectedPage('展开', showAllBtn ? '是' : '否');
        const isLit = !showAllBtn && isAnyLit(...FOLDED);
        this.com.tm('按钮_功能_更多').setSelectedPage('红点', isLit ? '有' : '无');
    }
    private onClickMore(): void {
        LayerMainUIRight.showAllBtn = !LayerMainUIRight.showAllBtn;
        this.updateMoreBtn();
        this.updateLaterTime();
    }

    private updateRDMilitary(): void {
        const isLit = isAnyLit(RedDotType.RDMilitary, RedDotType.RDMilitaryPrivilege);
        const { militaryRank } = DI.ModelMgr.ModelRole.CmdRole;
        const isNew = LayerMainUIRight.showMilitaryrank && militaryRank < SETTLED_RANK;
        this.com.tm('按钮_功能_军衔').setSelectedPage('红点', isLit || isNew ? '有' : '无');
    }

    private updateautoTrainBtn(): void {
        const isOn = !!readAutoTrain(DI.ModelMgr.ModelBuilding.subBuildingTrain.autoProduce);
        this.com.tm('按钮_自动训练').setSelectedPage('开启', isOn ? '是' : '否');
    }

    private onClickMilitaryrank(): void {
        markSeen('militaryRank', 1);
        this.updateRDMilitary();
        DI.CtrlMgr.CtrlMilitaryRank.militaryRankMain().load();
    }

    private onClickTrain(): void {
        if (DI.CtrlMgr.CtrlMilitaryRank.autoTrain) DI.CtrlMgr.CtrlMainUI.AutoSoldierEdit.load();
        else DI.showTip(FW.G_W('激活军衔特权开启自动练兵'));
    }
}

export const MainUIRight = GameLayerUIProxy.of('MainUIRight', LayerMainUIRight);
