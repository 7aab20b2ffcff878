import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { readAutoTrain } from '#app/game/model/mainCity/autoTrainRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { isSeen, markSeen } from '#app/game/redDot/seen';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';
import { hasButton, LOOK_AGAIN } from './mainButtons';
import { NewsRows } from './NewsRows';

/** Up to this rank the player is reminded that there are ranks. */
const SETTLED_RANK = 9;

/** The functions from the corner on, and what lights each. */
const LIT = {
    邮件: [RedDotType.RDMailAll, RedDotType.RDForceGuard],
    军衔: [RedDotType.RDMilitary, RedDotType.RDMilitaryPrivilege],
    战功: [RedDotType.RDAchievement, RedDotType.RDDoubleCombatMerit],
    排行: [],
    自动训练: [],
} as const;
type Name = keyof typeof LIT;
const NAMES = Object.keys(LIT) as Name[];
const buttonOf = (name: Name | '更多') => (name === '自动训练' ? '按钮_自动训练' : (`按钮_功能_${name}` as const));
/** Folded, so many stand beside the one that opens the rest. */
const BESIDE = 2;
/** From one button to the next, upwards and aside; in a wide window they stand in one line, left of the income. */
const [STEP, ASIDE, COLUMN] = [94, 100, 3];
const [CORNER, CORNER_SIDEWAYS] = [
    { right: 0, bottom: 268 },
    { right: 334, bottom: 150 },
];

/** The functions at the lower right, in the city and in the world: what has news, and what opens the rest. */
export class LayerMainUIRight extends GameLayerUI.of('ui://主界面/组件_右UI') {
    static override readonly __cname = 'LayerMainUIRight';
    /** Until he has looked at them, once for all. */
    static get showMilitaryrank(): boolean {
        return !isSeen('militaryRank', 1);
    }

    /** The player has asked for all buttons, and hasn't touched the map since. */
    private showAllBtn = false;
    private news!: NewsRows;

    override init(): void {
        const { com } = this;
        com.tm('按钮_功能_军衔').setClick(this.onClickMilitaryrank, this);
        com.tm('按钮_自动训练').setClick(this.onClickTrain, this);
        com.tm('按钮_功能_排行').setClick(() => DI.CtrlMgr.CtrlRank.openLayerRankMain(), this);
        com.tm('按钮_功能_邮件').setClick(() => DI.CtrlMgr.CtrlMail.openLayerMail(), this);
        com.tm('按钮_功能_更多').setClick(this.onClickMore, this);
        com.tm('按钮_功能_战功').setClick(() => DI.CtrlMgr.CtrlAchievement.openLayerAchievementMain(), this);
        for (const kind of Object.values(LIT).flat()) DI.CtrlMgr.CtrlRedDot.listen(this, kind, () => this.updateView());
        DI.DIEvent.addEvent(DIEventType.touchStart, this, () => this.showAllBtn && this.onClickMore());
        DI.DIEvent.addEvent(DIEventType.autoProduceChange, this, this.updateautoTrainBtn);
        this.updateautoTrainBtn();
        this.updateView();
        this.news = new NewsRows(com.tm('com_popInfo'), this.toolSet, DI.CtrlMgr.CtrlMainUI.news.rows);
        this.toolSet.addTimer(1000, this.updateTime, this);
    }

    /** What the player has seen doesn't come again with the next scene. */
    override release(): void {
        DI.CtrlMgr.CtrlMainUI.news.rows.splice(0, this.news.shown);
    }

    override updateLaterTimeMax = LOOK_AGAIN;
    override updateLaterTime(): void {
        this.updateView();
    }
    override onViewResize(): void {
        super.onViewResize();
        this.place();
    }

    private updateView(): void {
        const { com, showAllBtn } = this;
        const { pointedAt } = DI.CtrlMgr.CtrlMainUI;
        const there = NAMES.filter(hasButton);
        const lit = there.filter((name) => this.isLit(name));
        const isFolding = hasButton('更多') && !showAllBtn;
        const first = lit.slice(0, BESIDE);
        const out = isFolding ? there.filter((name) => first.includes(name) || pointedAt.has(name)) : there;
        for (const name of NAMES) {
            com.setSelectedPage(name, out.includes(name) ? '有' : '无');
            com.tm(buttonOf(name)).setSelectedPage('红点', lit.includes(name) ? '有' : '无');
        }
        com.setSelectedPage('更多', hasButton('更多') ? '有' : '无');
        com.setSelectedPage('展开', showAllBtn ? '是' : '否');
        com.tm('按钮_功能_更多').setSelectedPage('红点', lit.some((name) => !out.includes(name)) ? '有' : '无');
        this.place();
    }

    /** From the corner on, those that are there. */
    private place(): void {
        const { com, isSideways } = this;
        const { right, bottom } = isSideways ? CORNER_SIDEWAYS : CORNER;
        const buttons = (['更多', ...NAMES] as const)
            .map((name) => com.tm(buttonOf(name)))
            .filter(({ shown }) => shown);
        for (const [i, button] of buttons.entries()) {
            const [aside, up] = isSideways ? [i, 0] : [Math.floor(i / COLUMN), i % COLUMN];
            const [x, y] = [com.width - right - ASIDE * aside, com.height - bottom - STEP * up];
            button.setPosition(x - button.width, y - button.height);
        }
    }

    private isLit(name: Name): boolean {
        if (DI.ModelMgr.ModelRedDot.isLit(...LIT[name])) return true;
        const { militaryRank } = DI.ModelMgr.ModelRole.CmdRole;
        return name === '军衔' && LayerMainUIRight.showMilitaryrank && militaryRank < SETTLED_RANK;
    }

    private onClickMore(): void {
        this.showAllBtn = !this.showAllBtn;
        this.updateView();
    }

    /** News wait for a moment in which nothing covers the map; of many the last ones. */
    private updateTime(): void {
        const { news } = DI.CtrlMgr.CtrlMainUI;
        news.trim(this.news.shown);
        if (news.rows.length && !UIMgr.instance.getRunningByNotRedsident()) this.news.runDelayPop();
    }

    private updateautoTrainBtn(): void {
        const isOn = !!readAutoTrain(DI.ModelMgr.ModelBuilding.subBuildingTrain.autoProduce);
        this.com.tm('按钮_自动训练').setSelectedPage('开启', isOn ? '是' : '否');
    }

    private onClickMilitaryrank(): void {
        markSeen('militaryRank', 1);
        this.updateView();
        DI.CtrlMgr.CtrlMilitaryRank.militaryRankMain().load();
    }

    private onClickTrain(): void {
        if (DI.CtrlMgr.CtrlMilitaryRank.autoTrain) DI.CtrlMgr.CtrlMainUI.AutoSoldierEdit.load();
        else DI.showTip(FW.G_W('激活军衔特权开启自动练兵'));
    }
}

export const MainUIRight = GameLayerUIProxy.of('MainUIRight', LayerMainUIRight);
