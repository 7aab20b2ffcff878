import type { CmdHero, CmdMarch } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** Who is on the march. */
export class ModelMarch extends ModelBehavior {
    static override readonly __cname = 'ModelMarch';

    /** The march of one of the player's heroes. */
    getHeroCmdMarch({ resId }: Pick<CmdHero, 'resId'>): CmdMarch | null {
        return DI.CacheMgr.getCmdMarch(resId, DI.CacheMgr.getCmdRole()!.id) ?? null;
    }

    checkIsSelfHeroInMarch(hero: Pick<CmdHero, 'resId'>): boolean {
        return !!this.getHeroCmdMarch(hero);
    }
}
