/*
 * Fills a hero's card from his own data and from the soldier counts in the battle data. The bar
 * shows a snapshot, so later losses need another call.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { BattleDataBase } from './data/BattleDataBase';
import type { BattleHeroBase } from './data/BattleHeroBase';

/** A hero as he is presented over his army. */
export function fillHeroCard(
    battleData: BattleDataBase,
    card: Com<'ui://战斗/组件_战斗_玩家头像'>,
    { roleId, heroResId, heroLevel, evolute, roleName, titelId }: BattleHeroBase,
    force: number,
): void {
    const role = DI.CacheMgr.getCmdRole();
    const myName = roleId === role?.id ? role.name : '';
    card.tm('com_item_hero').updateByRefId3(heroResId, evolute);
    card.tm('组件_阵营_icon').updateByRefId(force);
    // The first name that isn't empty wins: the one in the data, the player's own if the hero is
    // his, then the hero's name from the table.
    card.tm('文本_名字').text = roleName || myName || DI.Ref.RefMgrhero.getRef('resId', heroResId)?.name || '';
    card.tm('文本_等级').text = String(heroLevel);
    const bar = card.tm('组件_进度条');
    bar.max = battleData.getHeroInitHP(roleId, heroResId);
    bar.value = battleData.getHeroHP(roleId, heroResId);
    card.setSelectedPage('称号', titelId > 0 ? '有' : '无');
    if (titelId > 0) card.tm('组件_英雄称号').updateByRefId(titelId);
}
