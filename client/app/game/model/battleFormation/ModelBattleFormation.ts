import { FW } from '#framework/FW';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestHeroDownFormation,
    RequestHeroSoldierEdit,
    RequestHeroUpFormation,
} from '#app/generated/requestMsg/RequestHeroMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { teamsAllowed } from '#app/game/model/world/teamRules';

/** The player's march teams: who leads them, and how many there may be. */
export class ModelBattleFormation extends ModelBehavior {
    static override readonly __cname = 'ModelBattleFormation';

    getCurFormationNum(): number {
        return teamsAllowed(DI.CtrlMgr.CtrlMilitaryRank, DI.Ref);
    }

    /** The leaders in the order of their teams, which has no gaps. */
    getTlHeroFormation(): CmdHero[] {
        return DI.ModelMgr.ModelMainWorldCity.teams.flatMap((heroId) => DI.CacheMgr.getCmdHero(heroId) ?? []);
    }

    /** Who could lead a team. Second generals stay with their heroes. */
    getTlCmdHeroNotInTeam(): CmdHero[] {
        const { teams } = DI.ModelMgr.ModelMainWorldCity;
        return DI.CacheMgr.getTlCmdHero().filter(({ resId, mainHeroId }) => !mainHeroId && !teams.includes(resId));
    }

    /** With `oldResId` he takes that hero's place. */
    async heroUpFormation(resId: number, oldResId?: number): Promise<boolean> {
        return !!(await this.ask(RequestHeroUpFormation, { resId, oldResId }));
    }

    async heroDownFormation(resId: number): Promise<boolean> {
        return !!(await this.ask(RequestHeroDownFormation, { resId }));
    }

    /** Fills teams from the barracks; no answer when nobody is there. */
    async heroSoldierEdit(tlResId: number[]): Promise<boolean | undefined> {
        const { subBuildingTrain } = DI.ModelMgr.ModelBuilding;
        if (subBuildingTrain.getFrontSoldierNum() + subBuildingTrain.getBehindSoldierNum() < 1) {
            DI.showTip(FW.G_W('兵营士兵不足'));
            return undefined;
        }
        return !!(await this.ask(RequestHeroSoldierEdit, { tlResId }));
    }
}
