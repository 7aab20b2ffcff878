import { DI } from '#app/controller/DI';
import { RedDotBase } from '../RedDotBase';

/** Fragments suffice for a hero whom the player hasn't got. */
export class RDHeroActive extends RedDotBase {
    static override readonly __cname = 'RDHeroActive';

    override getNumber(): number {
        const heroes = DI.Ref.RefMgrhero.getRefAll();
        return heroes.some(({ resId }) => DI.ModelMgr.ModelHero.checkHeroCanActive(resId)) ? 1 : 0;
    }
}
