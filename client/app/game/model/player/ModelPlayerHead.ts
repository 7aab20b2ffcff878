import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** The head pictures to choose from. */
export class ModelPlayerHead extends ModelBehavior {
    static override readonly __cname = 'ModelPlayerHead';

    /** 0 is the head that everybody has; the others are those of the player's heroes. */
    getTlHeadId(): number[] {
        return [0, ...DI.ModelMgr.ModelHero.getTlcmdHeroAfterSort().map(({ resId }) => resId)];
    }
}
