import type { CmdHeroWorld } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** The cities of the world, and the player's heroes in them. */
export class ModelMainWorldCity extends ModelBehavior {
    static override readonly __cname = 'ModelMainWorldCity';
    private readonly tmHeroWorld = new Map<number, CmdHeroWorld>();

    override enter(): void {
        DI.Net.addEvent('CmdHeroWorldBroMsg', this, this.updateCmdHeroWorld);
    }

    override exit(): void {
        DI.Net.removeEvent('CmdHeroWorldBroMsg', this, this.updateCmdHeroWorld);
        this.tmHeroWorld.clear();
    }

    /** Where the player's heroes are as he enters. */
    initCmdHeroWorld(tlCmdHeroWorld: readonly CmdHeroWorld[]): void {
        this.tmHeroWorld.clear();
        this.updateCmdHeroWorld({ tlCmdHeroWorld });
    }
    private updateCmdHeroWorld({ tlCmdHeroWorld }: { tlCmdHeroWorld: readonly CmdHeroWorld[] }): void {
        for (const hero of tlCmdHeroWorld) this.tmHeroWorld.set(hero.resId, hero);
    }

    getCmdHeroWorld(heroResId: number): CmdHeroWorld | undefined {
        return this.tmHeroWorld.get(heroResId);
    }
}
