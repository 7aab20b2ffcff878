/*
 * Shows the five steps to a hero's next star with their gains and the price of the next step, and
 * asks for that step. updateView compares his grade with what was drawn last to find out what he
 * has just won: a new step flashes, and a full star is held for a moment before the next one
 * begins. When the request has completed a star, a layer opens that sets the hero beside a copy of
 * him from before.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { type Amount, BigNum } from '#libutil/BigNum';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestHeroStarUp } from '#app/generated/requestMsg/RequestHeroMsg';
import { GoodsType } from '#app/ref/goodsRules';
import type { ViewGoods } from '#app/game/fguiExtend/goods/ViewGoods';
import { COLORS, heroPartId, readGrade } from '#app/game/model/hero/heroRules';
import { stepsAfter, type StepGain } from '#app/game/model/hero/starUpRules';
import { haveOfNeed } from '#app/game/uiBase/inColor';
import { HeroTab, HeroTabProxy } from '../HeroTab';

const STEPS = 5;
/** How long a full star is seen before the next one begins. */
const FULL_STAR_TIME = 300;
/** The motions of the stars, from the first on. */
const STAR_WON = ['t0', 't1', 't2', 't3', 't4'] as const;
const KINDS = { attack: '攻击', defence: '防御', armyNumber: '兵力' } as const;

/** The hero's stars: what the five steps to the next one add, and what the next step costs. */
export class TabHeroUpStar extends HeroTab.of('ui://英雄新/组件_英雄_升星') {
    static override readonly __cname = 'TabHeroUpStar';
    protected override readonly follows = ['CmdHero', 'CmdFragment', 'CmdRole'] as const;

    /** Whether a full star is celebrated. The tutorial may have reasons against it. */
    isShowUpResult = true;
    /** What was shown last of this hero: whatever is more than that has just been won. */
    private lastStep = STEPS;
    /**
     * Starts, like lastStep, at the highest value, so a hero who is shown for the first time sets
     * off no motion.
     */
    private lastStar = STEPS;
    /**
     * While a full star is on display, updateView does nothing, so a changed record cannot cut it
     * short.
     */
    private isFull = false;

    override init(): void {
        super.init();
        this.com.tm('按钮_升星').setClick(this.onClickUpStar, this);
    }

    override showHero(): void {
        // The marks are reset before the base class goes on; otherwise the new hero's stars could
        // be taken for a win over the last one's.
        this.lastStep = this.lastStar = STEPS;
        this.isFull = false;
        super.showHero();
    }

    /**
     * Undefined at the highest grade; updateView then draws no price and turns the page to 满级.
     */
    private get next() {
        return DI.Ref.RefMgrheroStar.getRef('grade', this.hero.grade + 1);
    }

    protected updateView(): void {
        if (this.isFull) return;
        const { com, next } = this;
        const { color, star, step: own } = readGrade(this.hero.grade);
        // At the highest grade all five steps are shown as done, whatever readGrade gives.
        const step = next ? own : STEPS;
        // From step 2 to 3, step 3 flashes. A fall from 4 to 0 means that the fifth step has
        // filled the star; it is shown first, and the marks stay untouched until the delay is
        // over.
        if (step > this.lastStep) this.flash(step);
        else if (next && !step && this.lastStep === STEPS - 1) {
            this.showFullStar();
            return;
        }
        const stars = com.tm('组件_星级');
        stars.setSelectedIndex('c_star', star);
        stars.setSelectedIndex('c_quality', color);
        // The motions count from 0, so the third star plays t2.
        if (star > this.lastStar) stars.tmt(STAR_WON[star - 1]!).play();
        this.lastStep = step;
        this.lastStar = star;
        com.setSelectedPage('星级', String(color));
        com.setSelectedPage('阶级', String(step));
        com.setSelectedPage('满级', next ? '否' : '是');
        com.tm('文本_阶级').setVar('color', COLORS[color]!).setVar('star', star).setVar('grade', step).flushVars();
        if (next) this.drawCosts(next.expendHeroNumber, next.number);
        // Taking the step off the grade leads back to the start of the star, so all five gains
        // stay listed. At grade 13 with step 3 they are counted from 10, and the first three are
        // active.
        stepsAfter(this.hero.grade - step, this.heroId, DI.Ref).forEach((gain, i) =>
            this.setAttrInfo(i + 1, gain, step > i),
        );
    }

    private flash(step: number): void {
        this.com.tm(`ani${step}`).tmt('t0').play();
    }

    private showFullStar(): void {
        this.isFull = true;
        this.com.setSelectedPage('阶级', String(STEPS));
        this.flash(STEPS);
        this.toolSet.addDelay(FULL_STAR_TIME, () => {
            this.isFull = false;
            // With the mark at 0, the next updateView no longer sees the fall from 4 to 0 and
            // draws the new star; left at 4, it would show the full star again and again. lastStar
            // is kept, so the star's own motion still plays.
            this.lastStep = 0;
            this.updateView();
        });
    }

    private drawCosts(fragments: number, power: number): void {
        const { com, heroId } = this;
        const owned = DI.ModelMgr.ModelHero.getFragmentNumber(heroId);
        const ownPower = DI.CacheMgr.getCmdRole()!.power;
        const show = (item: ViewGoods, refId: number, have: Amount, need: number): void => {
            item.showTips = true;
            item.updateByRefId(refId, haveOfNeed(have, need, BigNum.narrowNum));
        };
        const fragmentId = heroPartId(heroId, GoodsType.heroFragment, DI.Ref);
        show(com.tm('item1'), fragmentId, owned, fragments);
        show(com.tm('item2'), roleProperty.power, ownPower, power);
    }

    private setAttrInfo(at: number, { kind, front, rear }: StepGain, isActive: boolean): void {
        const slot = this.com.tm(`属性${at}`);
        const [label, value] = isActive ? ['#ffffff', '#6de040'] : ['#817C73', '#52a731'];
        const line = (row: string, gain: number): string =>
            StringUtil.format(
                '[color={0}]{1}[/color]<br/>[color={2}]+{3}[/color]',
                label!,
                FW.G_W(row + KINDS[kind]),
                value!,
                gain,
            );
        // Two lines are needed when both front and rear gain. With 12 in front and 0 behind, a
        // single line for 前军 is shown; if the front gains nothing, the rear moves up to the first
        // text.
        const isTwo = front > 0 && rear > 0;
        slot.setSelectedPage('激活', isActive ? '是' : '否');
        slot.setSelectedPage('单行', isTwo ? '否' : '是');
        slot.tm('文本_属性1').text = front > 0 ? line('前军', front) : line('后军', rear);
        slot.tm('文本_属性2').text = isTwo ? line('后军', rear) : '';
    }

    private async onClickUpStar(): Promise<void> {
        // A deep copy, because the cached hero may change with the reply, and the success layer
        // needs his old values.
        const before = structuredClone(this.hero);
        const reply = await this.ask(RequestHeroStarUp, { heroId: this.heroId, type: 0 });
        if (!reply) return;
        FW.playSound('star');
        DI.CtrlMgr.CtrlTip.showHeroPowerAddTips(reply.infactPower ?? '');
        // Step 0 after a step was won means that the star is complete.
        const { step } = readGrade(DI.CacheMgr.getCmdHero(before.resId)!.grade);
        if (this.isShowUpResult && !step) DI.CtrlMgr.CtrlHero.heroUpStarSucess.load(before);
    }
}

export const HeroUpStar = HeroTabProxy.of('HeroUpStar', TabHeroUpStar);
