import { DI } from '#app/controller/DI';
import { RedDotBase } from '../RedDotBase';

/** The list of heroes marks somebody. Heroes outside the march teams may wait to grow without a badge. */
export class RDHeroAll extends RedDotBase {
    static override readonly __cname = 'RDHeroAll';

    override getNumber(): number {
        const heroes = DI.Ref.RefMgrhero.getRefAll();
        return heroes.some(({ resId }) => DI.ModelMgr.ModelHero.checkHeroRed(resId)) ? 1 : 0;
    }
}
