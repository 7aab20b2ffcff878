/*
 * Gives 1 as soon as one owned hero has the fragments and the player the power that the row of the
 * next grade asks for.
 */
import { BigNum } from '#libutil/BigNum';
import { DI } from '#app/controller/DI';
import { RedDotBase } from '../RedDotBase';

/** A hero can take the next step to a star. */
export class RDHeroStarUp extends RedDotBase {
    static override readonly __cname = 'RDHeroStarUp';

    override getNumber(): number {
        return DI.CacheMgr.getTlCmdHero().some(({ resId }) => this.checkHeroCanStarUp(resId)) ? 1 : 0;
    }

    checkHeroCanStarUp(heroResId: number): boolean {
        const { grade } = DI.CacheMgr.getCmdHero(heroResId) ?? {};
        // Compared with undefined, since grade 0 is falsy but may still rise: it goes on to the
        // row of grade 1.
        if (grade === undefined || grade >= DI.CtrlMgr.CtrlMilitaryRank.maxHeroStars) return false;
        const next = DI.Ref.RefMgrheroStar.getRef('grade', grade + 1);
        return (
            !!next &&
            DI.ModelMgr.ModelHero.getFragmentNumber(heroResId) >= next.expendHeroNumber &&
            BigNum.isGreaterThanOrEqualTo(DI.CacheMgr.getCmdRole()?.power, next.number)
        );
    }
}
