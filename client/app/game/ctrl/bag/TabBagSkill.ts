/*
 * Gives the shared page builder the fragments of skills, already filtered and sorted. A tap opens
 * the panel about the skill with the number held, and the button for more leads to the skill shop.
 */
import { DI } from '#app/controller/DI';
import { GoodsType, goodsType } from '#app/ref/goodsRules';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import type { Held } from '#app/game/model/bag/bagRules';
import { showGoods } from './bagPage';

/** The fragments of skills, the rarest first. */
export class TabBagSkill extends GameTab.of('ui://背包/组件_背包_技能') {
    static override readonly __cname = 'TabBagSkill';

    override init(): void {
        showGoods(
            this,
            'CmdFragment',
            getTlItemData,
            ({ resId, number }) => DI.CtrlMgr.CtrlBag.showSkillInfo({ resId, numStr: String(number) }),
            'shopSkill',
        );
    }
}

function getTlItemData(): readonly Held[] {
    const quality = ({ resId }: Held): number => DI.Ref.getRefQualityById(resId);
    // Fragments of other kinds and those with none left are dropped. Among equal quality the lower
    // resId comes first, so the order does not depend on that of the cache.
    return DI.CacheMgr.getTlCmdFragment()
        .filter(({ resId, number }) => number > 0 && goodsType(resId) === GoodsType.skillFragment)
        .toSorted((a, b) => quality(b) - quality(a) || a.resId - b.resId);
}

export const ProxyTabBagSkill = GameTabProxy.of('ProxyTabBagSkill', TabBagSkill);
