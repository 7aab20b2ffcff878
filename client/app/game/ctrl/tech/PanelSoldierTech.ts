/*
 * Shows the technology of the soldiers that one barracks trains, and sends the player's studies
 * and level tries to the server. The proxy decides whether the panel may open and answers the
 * tutorial's questions from the live panel. The panel turns the building into a soldier type once,
 * then reads the record from the cache on every access, so cache events and a one-second timer
 * only have to redraw. Taps pass through `canPay` and then `request`; the answer to a level try
 * opens the success or the failure panel.
 */
import { inColor } from '#app/game/uiBase/inColor';
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import type { RequestMsg } from '#framework/net/RequestMsg';
import { BigNum } from '#libutil/BigNum';
import type { CmdSoilierTechLevelUpRspMsg, CmdSoldierTech } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestSoilierTechLevelUp, RequestSoilierTechStudy } from '#app/generated/requestMsg/RequestSoldierMsg';
import type { Goods } from '#app/ref/goodsRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { chanceOf, nextStep } from '#app/game/model/soldier/soldierTechRules';
import { SoldierAni } from '#app/game/SoldierAni/SoldierAni';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { SoldierTechUpgradeFailed } from './PanelSoldierTechUpgradeFailed';
import { SoldierTechUpgradeSucceed } from './PanelSoldierTechUpgradeSucceed';

interface SoldierTechParams {
    /** A barracks. */
    buildingId: number;
}

export class SoldierTech extends GameLayerProxy<SoldierTechParams> {
    static override readonly __cname = 'SoldierTech';
    getUIClass() {
        return PanelSoldierTech;
    }

    /**
     * Without the privilege the panel stays closed: the player gets a tip and the caller gets
     * false.
     */
    override load(params: SoldierTechParams): boolean {
        if (DI.CtrlMgr.CtrlMilitaryRank.isSoldierTechActivity) return super.load(params);
        DI.showTip(FW.G_W('激活军衔特权开启兵种科技'));
        return false;
    }

    /** For the tutorial: whether ten studies can be done now, and whether the server has still to answer. */
    guide_satisfyCondition(): boolean {
        // False as well while no panel is open, since `ui` is then absent.
        return !!this.ui?.canStudyTen();
    }
    guide_requesting(): boolean {
        return !!this.ui?.isRequesting;
    }
}

const TEN = 10;
/** The buttons, and the settings that say what each takes. */
const COSTS = { btn_one: 'consume', btn_ten: 'consumeTen', btn_level: 'levelUpConsum' } as const;
const SHORT = '#f0705c';
const ATTRIBUTES = ['attack', 'defence', 'armyNumber'] as const;

type Button = keyof typeof COSTS;

/**
 * Both settings are plain numbers in the same table that also holds the price lists, so the key
 * type is narrowed to these two.
 */
const setting = (key: 'maxTime' | 'levelUpCostTimes'): number => DI.Ref.RefMgrsoldierConfig.getRef('key', key).value;
const costOf = (button: Button): readonly Goods[] => DI.Ref.RefMgrsoldierConfig.getRef('key', COSTS[button]).value;

/** The technology of one kind of soldiers: studies fill the bar, and then the next level can be tried. Follows its record. */
export class PanelSoldierTech extends GameLayer.of('ui://兵种科技/组件_兵种科技')<SoldierTechParams> {
    static override readonly __cname = 'PanelSoldierTech';

    /**
     * True from the moment a request is sent until `send` resolves. Public because the proxy reads
     * it for the tutorial.
     */
    isRequesting = false;
    private soldierType = 0;
    private soldier: SoldierAni | undefined;

    override init({ buildingId }: SoldierTechParams): void {
        const { com } = this;
        // Must come before the first `updateView`, as `record` and `attributeAt` look everything
        // up by this type. The building has to have a row in the table.
        this.soldierType = DI.Ref.RefMgrbuilding.getRef('resId', buildingId)!.soldierType;
        com.tm('text_name').text = DI.Ref.RefMgrsoldier.getRef('resId', this.soldierType)?.name ?? '';
        com.tm('img_building').url = ResourceMgr.handlePath(`建筑_${buildingId}_3.png`);
        this.soldier = SoldierAni.createOwn(this.soldierType);
        this.soldier.container.setScale(2).toParent(com.tm('icon'));
        this.soldier.playIdle();

        com.tm('text_take').setVar('times', setting('levelUpCostTimes')).flushVars();
        com.tm('btn_one').setClick(() => this.study(false), this);
        com.tm('btn_ten').setClick(() => this.study(true), this);
        com.tm('btn_level').setClick(this.levelUp, this);
        DI.CacheMgr.setEventChange('CmdSoldierTech', this, this.updateView);
        // The role's changes can only turn prices red or back, so the bar and the attributes
        // needn't be drawn again.
        DI.CacheMgr.setEventChange('CmdRole', this, this.updateCosts);
        // The countdown moves with the clock, between cache events, so it needs a redraw of its
        // own.
        this.toolSet.addTimer(1000, this.updateTimes, this);
        this.updateView();
    }

    override release(): void {
        // The animation was made with `createOwn` for this panel and is destroyed with it. It is
        // still undefined if `init` didn't get that far.
        this.soldier?.destroy();
    }

    /**
     * A type without a record in the cache counts as level 1 with nothing studied. That stand-by
     * object is made anew on each access, so changes written to it would be lost; take it as
     * read-only.
     */
    private get record(): CmdSoldierTech {
        return (
            DI.CacheMgr.getCmdSoldierTech(this.soldierType) ?? {
                resId: this.soldierType,
                level: 1,
                addPro: 0,
                exp: 0,
                times: 0,
                recoverTime: 0,
            }
        );
    }

    // ---- what it shows

    private updateView(): void {
        const { com, record } = this;
        const { level, exp } = record;
        // Without a next step the technology is at its highest level.
        const step = nextStep(record, DI.Ref);
        // The page is also the state that `canStudyTen` reads. If the step asks for 100 exp, 99
        // still shows the studies and 100 already shows the try for the next level.
        com.setSelectedPage('状态', !step ? '满级' : exp < step.exp ? '研习' : '升级');
        com.tm('text_level').setVar('level', level).flushVars();
        for (const key of ATTRIBUTES) {
            com.tm(`text_${key}`).text = this.attributeAt(level, key);
            // At the highest level both columns show the same value, because there is no row for a
            // level above.
            com.tm(`text_${key}_next`).text = this.attributeAt(step ? level + 1 : level, key);
        }
        // Bar and chance both need a next step; at the highest level they keep what they had.
        if (step) {
            com.tm('bar_exp').max = step.exp;
            com.tm('bar_exp').value = exp;
            // Chances are counted in tenths of a percent: 550 is shown as 55.
            com.tm('text_chance')
                .setVar('chance', chanceOf(record, step) / 10)
                .flushVars();
        }
        this.updateTimes();
        this.updateCosts();
    }

    /** It adds to what the soldiers are worth by themselves. */
    private attributeAt(level: number, key: (typeof ATTRIBUTES)[number]): string {
        // A level without a row in the table reads as +0.
        return `+${DI.Ref.RefMgrsoldierTech.getRef(['resId', 'level'], this.soldierType, level)?.[key] ?? 0}`;
    }

    private updateTimes(): void {
        const { com, record } = this;
        // Seconds until `recoverTime`, which is in milliseconds: 90 000 ahead of now gives 90.
        // Zero or less, as with a record that has no recovery running, selects the page without a
        // countdown.
        const left = (record.recoverTime - TimeUtil.now()) / 1000;
        com.tm('text_times').setVar('times', record.times).setVar('max', setting('maxTime')).flushVars();
        com.setSelectedPage('恢复', left > 0 ? '有' : '无');
        com.tm('text_recover').setVar('time', TimeUtil.timeSec2HMSStr(left)).flushVars();
    }

    private updateCosts(): void {
        for (const button of Object.keys(COSTS) as Button[]) {
            // The place in the price list picks the child: the first goods go to `cost0`, the
            // second to `cost1`. A longer list in the settings needs a button with as many
            // children.
            costOf(button).forEach(({ resId, number }, i) => {
                const price = BigNum.shortNum(number);
                const isEnough = DI.ModelMgr.ModelRole.isItemOKById(number, resId);
                const text = isEnough ? price : inColor(SHORT, price);
                this.com.tm(button, `cost${i}`).updateByRefId(resId, text);
            });
        }
    }

    // ---- studies and tries

    private async study(isTen: boolean): Promise<void> {
        // Ten studies need ten times left and have a price list of their own, rather than ten
        // times the single price.
        if (!this.canPay(isTen ? 'btn_ten' : 'btn_one', isTen ? TEN : 1, true)) return;
        const isDone = await this.request(new RequestSoilierTechStudy({ resId: this.soldierType, isTen }));
        // `request` also gives false if the panel was closed during the wait, so a soldier already
        // destroyed isn't made to play.
        if (isDone) this.soldier?.playAttack(true);
    }

    private async levelUp(): Promise<void> {
        // One try uses up several times, as many as `text_take` tells the player.
        if (!this.canPay('btn_level', setting('levelUpCostTimes'), true)) return;
        const { soldierType: resId } = this;
        // The outcome arrives through `onLevelUp`, so the boolean from `request` isn't needed
        // here.
        await this.request(new RequestSoilierTechLevelUp({ resId }, this, this.onLevelUp));
    }

    private onLevelUp({ success }: CmdSoilierTechLevelUpRspMsg): void {
        if (success) this.proxy.addPanel(SoldierTechUpgradeSucceed, this.soldierType);
        else this.proxy.addPanel(SoldierTechUpgradeFailed, this.soldierType);
    }

    /**
     * Resolves to true only if the request went through and the panel is still valid, so callers
     * may touch the view after a true. The flag falls before that check, whichever way it turns
     * out.
     */
    private async request(request: RequestMsg): Promise<boolean> {
        this.isRequesting = true;
        const isDone = await DI.Net.send(request);
        this.isRequesting = false;
        return isDone && this.isValid;
    }

    /** With `showTip` the player reads what he lacks. */
    private canPay(button: Button, times: number, showTip = false): boolean {
        // Times come before goods: a player who lacks both reads only about the times. The goods
        // check gets `showTip` passed on, so it does its own telling.
        if (this.record.times >= times) return DI.ModelMgr.ModelRole.isItemOKByTlRef(costOf(button), showTip);
        if (showTip) DI.showTip(FW.G_W('研习次数不足，过一会儿再来'));
        return false;
    }

    canStudyTen(): boolean {
        // Asks without a tip, because the tutorial's question must not put messages before the
        // player. A full bar gives false even if ten studies could be paid.
        return this.com.getSelectedPage('状态') === '研习' && this.canPay('btn_ten', TEN);
    }
}
