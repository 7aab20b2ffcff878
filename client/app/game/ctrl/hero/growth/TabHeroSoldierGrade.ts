/*
 * Shows the two kinds of soldiers a hero leads and raises their grade. For each kind, updateView
 * fills a panel with values and a standing figure, and drawPrice then works out how many grades
 * one press buys, what they cost and whether the player can pay. The button carries that number to
 * the request. After a reply come the sound, the attack motion and the gain in power; the panels
 * themselves are redrawn from updateView.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdHeroSoldierInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestHeroSoldierGradeUp } from '#app/generated/requestMsg/RequestHeroMsg';
import { batchOf, countGrades, gradePrice } from '#app/game/model/hero/soldierGradeRules';
import { StandingSoldiers } from '#app/game/SoldierAni/StandingSoldiers';
import { HeroTab, HeroTabProxy } from '../HeroTab';

type Panel = Com<'ui://英雄新/组件_英雄_兵阶_兵种'>;

/** The two kinds of soldiers that the hero leads: their grade, what they can do, and the price of the next grades. */
export class TabHeroSoldierGrade extends HeroTab.of('ui://英雄新/组件_英雄_兵阶') {
    static override readonly __cname = 'TabHeroSoldierGrade';
    protected override readonly follows = ['CmdHero', 'CmdItem', 'CmdRole'] as const;
    /**
     * The figures belong to this tab, under place 0 or 1, and are destroyed when it is released.
     */
    private readonly soldiers = new StandingSoldiers();

    override release(): void {
        this.soldiers.destroy();
    }

    protected updateView(): void {
        // The position in the hero's list decides the panel: entry 0 goes to item1, the next to
        // item2.
        this.hero.cmdHeroSoldierInfo.forEach((info, place) =>
            this.updateSoldierInfo(this.com.tm(place ? 'item2' : 'item1'), info, place),
        );
    }

    private updateSoldierInfo(panel: Panel, info: CmdHeroSoldierInfo, place: number): void {
        const { resId, grade } = info;
        const name = DI.Ref.getRefNameById(resId);
        const { military_rank_level_limit: limit } = DI.CtrlMgr.CtrlMilitaryRank;
        panel.title = name;
        panel.tm('文本_等级').text = `LV.${grade}`;
        [info.attack, info.defence, info.speed, info.armyNumber].forEach((value, i) => {
            panel.tm(`text_${i + 1}`).text = String(value);
        });
        panel.setSelectedPage('兵种', name);
        // The limit comes from the player's military rank, so the page can change without the
        // soldiers changing.
        panel.setSelectedPage('满级', grade >= limit ? '是' : '否');
        this.soldiers.show(place, panel.tm('com_solider_icon'), resId);

        const { RefMgrsoldierGrade } = DI.Ref;
        const next = RefMgrsoldierGrade.getRef(['resId', 'grade'], resId, grade + 1);
        // At the last grade there is no next row; the present one takes its place, so that quality
        // and price can still be drawn.
        const row = next ?? RefMgrsoldierGrade.getRef(['resId', 'grade'], resId, grade)!;
        panel.tm('com_item_soldier').updateByRefId2(resId, row.quality);
        this.drawPrice(panel, info, gradePrice(row.consume), limit, place);
    }

    private drawPrice(
        panel: Panel,
        info: CmdHeroSoldierInfo,
        one: ReturnType<typeof gradePrice>,
        limit: number,
        place: number,
    ): void {
        const { ModelBag, ModelFunctionLimit } = DI.ModelMgr;
        // Counts the grades that can be had in so many tries, within the rank's limit and the
        // items in the bag. batchOf uses it to choose the size of a batch, and the chosen batch is
        // then counted once more for its price.
        const count = (times: number) => countGrades(info, times, limit, (id) => ModelBag.getBagItemNum(id), DI.Ref);
        const power = DI.Ref.getRefNumById(roleProperty.power);
        const batch = batchOf(ModelFunctionLimit.checkFunctionLimit('quickSoldierUp'), count, power);
        const payable = count(batch);

        const itemId = one.item!.resId;
        const owned = ModelBag.getBagItemNum(itemId);
        // If the batch comes to no items, the price of one grade is shown. With 5 owned and 20
        // asked, the panel reads 5 of 20 and 不足; a need of 0 would have counted as enough.
        const need = payable.itemCount || Number(one.item!.number);
        const item = panel.tm('com_item');
        item.showTips = true;
        item.updateByRefId(itemId, owned);
        item.hideCount();
        panel.tm('item_name').text = DI.Ref.getRefNameById(itemId);
        panel.setSelectedPage('道具', owned >= need ? '足' : '不足');
        panel
            .tm('item_amount')
            .setVar('have', BigNum.shortNum(owned))
            .setVar('need', BigNum.shortNum(need))
            .flushVars();

        const powerNeed = payable.powerCount || one.power;
        // The page is named after the lack, so 否 means that there is enough power. The amounts are
        // compared through BigNum, not with plain operators.
        panel.setSelectedPage('能量不足', BigNum.isGreaterThanOrEqualTo(power, powerNeed) ? '否' : '是');
        panel
            .tm('power_amount')
            .setVar('have', BigNum.shortNum(power))
            .setVar('need', BigNum.shortNum(powerNeed))
            .flushVars();

        const button = panel.tm('按钮_升级');
        button.tm('text_cost').text = StringUtil.formatS(FW.G_W('升级%s次'), [batch]);
        button.grayed = !payable.count;
        // Set again at each drawing, so that a press asks for the same batch that the label names.
        button.setClick(() => this.onBtnUpClick(place + 1, batch), this);
    }

    /** `type`: 1 the soldiers in front, 2 those behind. */
    private async onBtnUpClick(type: number, num: number): Promise<void> {
        const reply = await this.ask(RequestHeroSoldierGradeUp, { heroId: this.heroId, type, num });
        if (!reply) return;
        FW.playSound('upgrade');
        // The request counts the places from 1, the figures from 0.
        this.soldiers.playAttack(type - 1);
        DI.CtrlMgr.CtrlTip.showHeroPowerAddTips(reply.infactPower ?? '');
    }
}

export const HeroSoldierGrade = HeroTabProxy.of('HeroSoldierGrade', TabHeroSoldierGrade);
