import type { Com } from '#platform/ui/Com';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import type { BattleECS } from './BattleECS';
import type { BattleHeroData } from './BattleHeroData';

const NOBODYS = 4;

/** A hero as he is presented over his army. */
export function fillHeroCard(
    { battleData, battleTargetType, cityResId }: BattleECS,
    card: Com<'ui://战斗/组件_战斗_玩家头像'>,
    hero: BattleHeroData,
): void {
    const { roleId, heroResId, heroLevel, roleName, evolute, force, pycha, armyId, titelId } = hero;
    const role = DI.CacheMgr.getCmdRole();
    const myName = roleId === role?.id ? role.name : '';
    card.tm('com_item_hero').updateByRefId3(heroResId, evolute);
    card.tm('组件_阵营_icon').updateByRefId(force);
    card.tm('文本_名字').text = roleName || myName || DI.Ref.RefMgrhero.getRef('resId', heroResId)?.name || '';
    card.tm('文本_等级').text = String(heroLevel);
    card.tm('文本_疲劳').text = StringUtil.format(FW.G_W('疲劳 {0}'), pycha);
    const bar = card.tm('组件_进度条');
    bar.max = battleData.getHeroInitHP(roleId, heroResId);
    bar.value = battleData.getHeroHP(roleId, heroResId);

    const city = cityResId === undefined ? undefined : DI.CacheMgr.getCmdWorldCity(cityResId);
    const isHidden = city?.force === NOBODYS || battleTargetType === enumBattleType.duplicate;
    const reward = isHidden ? undefined : DI.Ref.RefMgrarmy.getRef('id', armyId)?.reward[0];
    card.setSelectedPage('奖励', reward ? '有' : '无');
    if (reward) card.tm('com_item').updateByRefId(reward.resId, reward.number);
    card.setSelectedPage('称号', titelId > 0 ? '有' : '无');
    if (titelId > 0) card.tm('组件_英雄称号').updateByRefId(titelId);
}
