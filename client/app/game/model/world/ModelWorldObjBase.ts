import type { CmdHero, CmdHeroWorld } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { DIEventType } from '#app/controller/event/DIEventType';
import { teamsAfter } from '#app/game/model/battleFormation/teamRules';
import { MAIN_CITIES } from './cityRules';

/** Where in the world the player's heroes are. */
export abstract class ModelWorldObjBase extends ModelBehavior {
    static override readonly __cname: string = 'ModelWorldObjBase';
    private readonly tmHeroWorld = new Map<number, CmdHeroWorld>();
    /** The heroes who lead march teams, in their order. */
    teams: readonly number[] = [];

    override enter(): void {
        DI.Net.addEvent('CmdHeroWorldBroMsg', this, this.updateCmdHeroWorld);
    }

    override exit(): void {
        DI.Net.removeEvent('CmdHeroWorldBroMsg', this, this.updateCmdHeroWorld);
        this.tmHeroWorld.clear();
        this.teams = [];
    }

    /** As the player enters. */
    initCmdHeroWorld(tlCmdHeroWorld: readonly CmdHeroWorld[]): void {
        this.tmHeroWorld.clear();
        this.teams = [];
        this.updateCmdHeroWorld({ tlCmdHeroWorld });
    }
    private updateCmdHeroWorld({ tlCmdHeroWorld }: { tlCmdHeroWorld: readonly CmdHeroWorld[] }): void {
        for (const hero of tlCmdHeroWorld) this.tmHeroWorld.set(hero.resId, hero);
        this.teams = teamsAfter(this.teams, tlCmdHeroWorld);
        DI.DIEvent.dispatchEvent(DIEventType.formationChange);
    }

    getCmdHeroWorld(heroResId: number): CmdHeroWorld | undefined {
        return this.tmHeroWorld.get(heroResId);
    }

    /** Where a force is at home; 0 when it is nowhere. */
    getMainCityId(force: number): number {
        return MAIN_CITIES[force - 1] ?? 0;
    }

    /** The city in which a hero stands. Whoever has gone nowhere is in his force's main city. */
    getHeroCityId(heroResId: number): number {
        const { cityId = 0 } = this.getCmdHeroWorld(heroResId) ?? {};
        return cityId > 0 ? cityId : this.getMainCityId(DI.CacheMgr.getCmdRole()!.force);
    }

    /** The player's heroes who stand in a city with their teams, and aren't on their way. */
    getCityCmdHero(cityId: number): CmdHero[] {
        return [...this.tmHeroWorld.values()].flatMap(({ resId, formationIndex }) => {
            const isHere =
                formationIndex === 1 &&
                this.getHeroCityId(resId) === cityId &&
                !DI.ModelMgr.ModelMarch.checkIsSelfHeroInMarch({ resId });
            return (isHere && DI.CacheMgr.getCmdHero(resId)) || [];
        });
    }
}
