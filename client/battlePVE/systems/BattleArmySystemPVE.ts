import { BattleFightType } from '#app/game/model/battle/battleRules';
import { NOBODY } from '#app/game/model/world/cityRules';
import type { Point } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { BattleArmySystemBase } from '#app/game/battle/BattleArmySystemBase';
import type { BattleHeroBase } from '#app/game/battle/data/BattleHeroBase';
import { away, fencePoint, type View } from '#app/game/battle/formation';
import { fillHeroCard } from '#app/game/battle/heroCard';
import type { BattleFiguresECSCom } from '#app/game/battle/units/BattleFiguresECSCom';
import type { BattleUnitECSEntity } from '#app/game/battle/units/BattleUnitECSEntity';
import type { BattleECSPVE } from '../BattleECSPVE';

const PLACES = 9;
/** The fallen of a duel can still be seen for so long in the next one. */
const LIES = 1400;

/** Who fights at the defence line, with their soldiers and their cards. */
export class BattleArmySystemPVE extends BattleArmySystemBase<BattleECSPVE> {
    static override readonly __cname = 'BattleArmySystemPVE';

    /** Others come onto the field, while the dead still lie there. */
    changeArmy(): void {
        for (const unit of this.units) {
            if (unit.figures.points.length) unit.destroy();
            else this.toolSet.addDelay(LIES, () => unit.destroy());
        }
        this.startCreateEntity();
    }

    /** Nobody sees who stands for the fence; whoever attacks him strikes the fence. */
    protected override place(
        unit: BattleUnitECSEntity,
        figures: BattleFiguresECSCom,
        hero: BattleHeroBase,
        distance: number,
    ): void {
        const isFence = hero.isChallenger && this.battleECS.battleData.isAtkWeilan;
        if (!isFence) return super.place(unit, figures, hero, distance);
        unit.com.visible = unit.ground.visible = false;
        unit.init(hero.fightType, figures, this.battleECS.view, (view) => ({
            far: fencePoint,
            near: fencePoint,
            away: away(view, hero.fightType),
        }));
    }

    /** In a wide window the player's team stands below. */
    protected override cardTop(view: View, side: BattleFightType): number {
        return view.isSideways && side === BattleFightType.def ? -26 : super.cardTop(view, side);
    }

    /** The fence has no leader to present, and whoever fights it alone needs no card. */
    showHeroInfo(): void {
        const { battleData } = this.battleECS;
        if (battleData.isAtkWeilan) return;
        for (const hero of battleData.playingHeroes) {
            const card = this.cards.get(hero.fightType)!;
            card.visible = true;
            fillHeroCard(battleData, card, hero, hero.isChallenger ? DI.CacheMgr.getCmdRole()!.force : NOBODY);
            card.tm('文本_疲劳').text = '';
        }
    }

    /** Where a shot meets a group: at whoever stands next to the point, or anywhere in it. */
    getPlacePos({ pos, figures }: BattleUnitECSEntity, near?: Point): Point {
        const places = Array.from({ length: PLACES }, (_, i) => figures.getPlacePoint(i + 1));
        const points = (figures.points.length ? figures.points : places).map(({ x, y }) => ({
            x: pos.x + x,
            y: pos.y + y,
        }));
        if (!near) return points[Math.floor(Math.random() * points.length)]!;
        const distance = ({ x, y }: Point): number => Math.hypot(x - near.x, y - near.y);
        return points.reduce((best, point) => (distance(point) < distance(best) ? point : best));
    }
}
