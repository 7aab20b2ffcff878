import type { CmdHeroWorld } from '#protobuf/messages';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** The cities of the world, and the player's heroes in them. */
export class ModelMainWorldCity extends ModelBehavior {
    static override readonly __cname = 'ModelMainWorldCity';
    private readonly tmHeroWorld = new Map<number, CmdHeroWorld>();

    /** The heroes that are out in the world as the player enters. */
    initCmdHeroWorld(tlCmdHeroWorld: readonly CmdHeroWorld[]): void {
        this.tmHeroWorld.clear();
        for (const hero of tlCmdHeroWorld) this.tmHeroWorld.set(hero.resId, hero);
    }
    getCmdHeroWorld(heroResId: number): CmdHeroWorld | undefined {
        return this.tmHeroWorld.get(heroResId);
    }
}
