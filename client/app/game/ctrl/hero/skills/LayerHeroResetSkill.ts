/*
 * Lets a hero forget a skill, paid for with one item or with diamonds. On opening it works out
 * what comes back and shows it beside the two ways to pay, which are redrawn when items or the
 * role change. The tap follows the way chosen in the payment part; both ways end in the same
 * request, which differs only in a flag. A reply shows the goods returned and closes the screen.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestHeroSkillReset } from '#app/generated/requestMsg/RequestHeroMsg';
import type { SkillType } from '#app/ref/skillRules';
import { skillRefund } from '#app/game/model/hero/refundRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TwoWaysToPay } from '../TwoWaysToPay';

export interface HeroResetSkillParams {
    heroResId: number;
    type: SkillType;
    skillId: number;
}

/** A hero forgets a skill: what comes back for it, and what that costs. */
export class LayerHeroResetSkill extends GameLayer.of('ui://英雄新/组件_英雄_技能_遗忘')<HeroResetSkillParams> {
    static override readonly __cname = 'LayerHeroResetSkill';
    private params!: HeroResetSkillParams;
    private payment!: TwoWaysToPay;

    override init(params: HeroResetSkillParams): void {
        const { com } = this;
        const { heroResId, skillId } = params;
        this.params = params;
        // Has to exist before the first updateView below, which shows the prices through it.
        this.payment = new TwoWaysToPay(this, [com.tm('item1'), com.tm('item2')]);
        const { commonId, name } = DI.Ref.RefMgrskill.getRef('resId', skillId)!;
        com.tm('com_item').updateByRefId(skillId);
        com.tm('name').text = name;
        // The level is the distance from the skill's base id: with commonId 1200 and skillId 1203
        // the refund is reckoned for level 3.
        const back = skillRefund(heroResId, { commonId, level: skillId - commonId, index: 0 }, DI.Ref);
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list'), back);
        com.tm('按钮_遗忘').setClick(this.forget, this);
        followRecords(this, ['CmdItem', 'CmdRole'], this.updateView);
        this.updateView();
        com.toCenter();
    }

    private get itemId(): number {
        return DI.Ref.RefMgrgameConfig.getRef('key', 'heroSkillResetItemId').value;
    }
    private get diamonds(): number {
        return DI.Ref.RefMgrgameConfig.getRef('key', 'heroSkillResetDiamond').value;
    }

    private updateView(): void {
        this.payment.show([
            { resId: this.itemId, number: 1 },
            { resId: roleProperty.diamond, number: this.diamonds },
        ]);
    }

    private forget(): void {
        const { itemId } = this;
        const { ModelRole } = DI.ModelMgr;
        // The request is handed over as a callback, so spendDiamonds decides when it is sent; the
        // item isn't looked at on this way.
        if (this.payment.usesDiamonds) {
            return ModelRole.spendDiamonds(FW.G_W('遗忘技能'), this.diamonds, () => void this.send(0));
        }
        // One item is enough. Without it nothing is sent, and the player sees a tip and the item's
        // details.
        if (ModelRole.isItemOKById(1, itemId)) return void this.send(1);
        DI.showTip(FW.G_W('道具不足'));
        DI.CtrlMgr.CtrlBag.showItmeTips({ resId: itemId, number: 0 });
    }

    /**
     * The flag tells how it is paid: 1 with the item, 0 with diamonds.
     */
    private async send(hasItem: 0 | 1): Promise<void> {
        const { heroResId: heroId, type, skillId } = this.params;
        const reply = await this.ask(RequestHeroSkillReset, { heroId, type, skillId, hasItem });
        if (!reply) return;
        // The goods shown come from the reply, not from the refund reckoned on opening.
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        DI.showTip(FW.G_W('遗忘成功'));
        this.unload();
    }
}

export const HeroResetSkill = GameLayerProxy.of('HeroResetSkill', LayerHeroResetSkill);
