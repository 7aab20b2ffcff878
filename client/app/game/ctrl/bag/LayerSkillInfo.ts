/*
 * Fills a panel about a skill, whether it is given the id of the skill or of a fragment. That id
 * serves for the name, the description, the icon and the ways to get more. The row of the whole
 * skill is looked up besides, and from it come the conditions for learning and the heroes who have
 * to do with it.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { wholeOf } from '#app/ref/goodsRules';
import { Needs } from '#app/ref/skillRules';
import type { ViewHeroItemSmall } from '#app/game/fguiExtend/heroes/ViewHeroItemSmall';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { renderListItem } from './drawGoodsInfo';
import { getWays } from './getWays';
import type { ShownGoods } from './PanelItemInfo';

/** A skill or a fragment of one: what it is, who can learn it, how many the player has, and where there are more. */
export class LayerSkillInfo extends GameLayer.of('ui://公用1/组件_技能信息')<ShownGoods> {
    static override readonly __cname = 'LayerSkillInfo';

    override init({ resId, numStr = '' }: ShownGoods): void {
        const { com } = this;
        com.toCenter();
        const skill = DI.Ref.RefMgrskill.getRef('resId', wholeOf(resId, DI.Ref));
        // Everything below needs the row of the skill, so without one nothing is filled in.
        if (!skill) return;
        com.tm('文本_名字').text = DI.Ref.getRefNameById(resId);
        com.tm('文本_描述').text = DI.Ref.getRefDescById(resId);
        com.tm('com_item_skill').updateByRefId(resId);
        // The count is a text from the caller, not looked up here: TabBagSkill passes '12' for
        // twelve fragments. Without a count the page turns to '无'.
        com.tm('文本_数量').setVar('num', numStr).flushVars();
        com.setSelectedPage('数量', numStr ? '有' : '无');

        const { ModelHero } = DI.ModelMgr;
        const { learnConditions, commonId } = skill;
        const person = learnConditions.find(({ type }) => type === Needs.person);
        const { showStr } = ModelHero.getSkillLearnInfo(learnConditions);
        // A condition on the person is told here. Without one, '无要求' appears only if showStr has
        // nothing to tell either; otherwise this line stays blank, because the next one names the
        // conditions.
        const whom = person ? ModelHero.getSkillTypeConditionInfo(person) : showStr ? '' : FW.G_W('无要求');
        com.tm('文本_职业').setVar('name', whom).flushVars();
        com.tm('文本_四维').text = showStr;

        // Heroes are looked up by commonId from the row of the skill, not by the id that was
        // passed in.
        const heroes = ModelHero.getTlHeroResIdBySkillId(commonId);
        com.setSelectedPage('英雄', heroes.length ? '有' : '无');
        com.tm('list_hero').init(this, (_: number, item: ViewHeroItemSmall, heroId: number) => {
            item.showTips = true;
            item.updateByRefId(heroId);
        });
        com.tm('list_hero').update(heroes);
        com.tm('list_getway').init(this, renderListItem);
        const ways = getWays(resId);
        com.tm('list_getway').update(ways, ways.length);
        com.toCenter();
    }
}

export const SkillInfo = GameLayerProxy.of('SkillInfo', LayerSkillInfo);
