/*
 * Gives 1 as soon as one soldier of one owned hero can rise: his next grade has a row, his present
 * grade is below the rank's limit and the price can be paid.
 */
import { DI } from '#app/controller/DI';
import { RedDotBase } from '../RedDotBase';

/** Soldiers of a hero can rise a grade. */
export class RDHeroSoldierLvUp extends RedDotBase {
    static override readonly __cname = 'RDHeroSoldierLvUp';

    override getNumber(): number {
        return DI.CacheMgr.getTlCmdHero().some(({ resId }) => this.checkHeroSoldierCanLvUp(resId)) ? 1 : 0;
    }

    checkHeroSoldierCanLvUp(heroResId: number): boolean {
        const limit = DI.CtrlMgr.CtrlMilitaryRank.military_rank_level_limit;
        // For a hero who isn't there the chain gives undefined, which `!!` turns into false.
        return !!DI.CacheMgr.getCmdHero(heroResId)?.cmdHeroSoldierInfo.some(({ resId, grade }) => {
            const next = DI.Ref.RefMgrsoldierGrade.getRef(['resId', 'grade'], resId, grade + 1);
            return !!next && grade < limit && DI.ModelMgr.ModelRole.isItemOKByTlRef(next.consume);
        });
    }
}
