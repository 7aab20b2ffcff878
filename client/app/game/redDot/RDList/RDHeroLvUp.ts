import { DI } from '#app/controller/DI';
import { itemType } from '#app/generated/refGen/RefEnum';
import { RedDotBase } from '../RedDotBase';

/** A hero can gain a level: there are books for him, and the player's rank allows it. */
export class RDHeroLvUp extends RedDotBase {
    static override readonly __cname = 'RDHeroLvUp';
    private readonly _tlItemId = DI.Ref.RefMgritem.getTlRef('type', itemType.heroExp)?.map(({ resId }) => resId) ?? [];

    override getNumber(): number {
        return DI.CacheMgr.getTlCmdHero().some(({ resId }) => this.checkHeroCanLvUp(resId)) ? 1 : 0;
    }

    checkHeroCanLvUp(heroResId: number): boolean {
        const hero = DI.CacheMgr.getCmdHero(heroResId);
        if (!hero || hero.level >= DI.CtrlMgr.CtrlMilitaryRank.maxHeroLevel) return false;
        return this._tlItemId.some((itemId) => DI.ModelMgr.ModelBag.getBagItemNum(itemId) > 0);
    }
}
