/*
 * Fills one hero's card in a replay. The shared filler does the common part, then his tiredness
 * and the first reward of his army are put on top.
 */
import { NOBODY } from '#app/game/model/world/cityRules';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { fillHeroCard as fillCard } from '#app/game/battle/heroCard';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import type { BattleECS } from './BattleECS';
import type { BattleHeroData } from './BattleHeroData';

/** A hero of a replay: also how tired he is, and what there is to win from him. */
export function fillHeroCard(
    { battleData, battleTargetType, cityResId }: BattleECS,
    card: Com<'ui://战斗/组件_战斗_玩家头像'>,
    hero: BattleHeroData,
): void {
    fillCard(battleData, card, hero, hero.force);
    card.tm('文本_疲劳').text = StringUtil.format(FW.G_W('疲劳 {0}'), hero.pycha);
    // Tiredness of 0 hides the text that was just set.
    card.tm('文本_疲劳').visible = hero.pycha > 0;

    const city = cityResId === undefined ? undefined : DI.CacheMgr.getCmdWorldCity(cityResId);
    // Without a city id `city` is undefined, which isn't NOBODY, so then only the duplicate type
    // hides the reward.
    const isHidden = city?.force === NOBODY || battleTargetType === enumBattleType.duplicate;
    // An army without a row and an empty reward list both end as undefined, and the card turns to
    // '无'.
    const reward = isHidden ? undefined : DI.Ref.RefMgrarmy.getRef('id', hero.armyId)?.reward[0];
    card.setSelectedPage('奖励', reward ? '有' : '无');
    if (reward) card.tm('com_item').updateByRefId(reward.resId, reward.number);
}
