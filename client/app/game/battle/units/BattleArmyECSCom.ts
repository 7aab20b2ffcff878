import type { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { type BattleFightType, BattleSoldierIndex } from '#app/game/model/battle/battleRules';
import { SoldierAni } from '#app/game/SoldierAni/SoldierAni';
import type { SoldierAniPlayAction } from '#app/game/SoldierAni/SoldierAniPlayAction';
import type { BattleSoldierBase } from '../data/BattleSoldierBase';
import { placePoints, soldierPoints, type View } from '../formation';
import { BattleFiguresECSCom } from './BattleFiguresECSCom';
import { Figure } from './Figure';

/** Who of a group bears the signs of what has befallen them all. */
const BEARERS = 4;

/** A group of soldiers: one figure for many, fewer and fewer as they are lost. */
export class BattleArmyECSCom extends BattleFiguresECSCom {
    static override readonly __cname = 'BattleArmyECSCom';

    /** Those who stand, by their places. */
    readonly tmSoldier = new Map<number, Figure>();
    private readonly fallen = new Set<Figure>();
    private readonly fullCount: number;
    /** They stand there still when the report has gone on, and with it what it says of them. */
    private readonly formation: [side: BattleFightType, kind: number];
    private places: readonly Point[];

    constructor(
        readonly battleSoldierData: BattleSoldierBase,
        com: Com,
        ground: Com,
        view: View,
    ) {
        super();
        const { resId, level, fightType, isZM, npc } = battleSoldierData;
        this.formation = [fightType, resId];
        const places = soldierPoints(view, ...this.formation);
        const row = DI.Ref.RefMgrsoldierLevel.getRef(['resId', 'level'], resId, level);
        const shadow = npc ? row?.aniShadowNPC : row?.aniShadow;
        this.places = placePoints(view, ...this.formation);
        this.fullCount = places.length;
        const count = this.soldierCount;
        for (const [i, at] of places.entries()) {
            if (this.order(i) >= count) continue;
            const ani = SoldierAni.create(resId, level, isZM, npc);
            this.tmSoldier.set(i, new Figure(ani, at, 1, shadow, com, ground));
            ani.playIdle();
        }
    }

    override turn(view: View): void {
        const points = soldierPoints(view, ...this.formation);
        for (const [place, figure] of this.tmSoldier) figure.standAt(points[place]!);
        this.places = placePoints(view, ...this.formation);
    }

    /** They will march soon, all at once: by then they have to know how. */
    rehearse(): void {
        for (const { ani } of this.tmSoldier.values()) {
            ani.playMove();
            ani.playIdle();
        }
    }

    get kind(): 'front' | 'back' {
        return this.isFrontArmy() ? 'front' : 'back';
    }
    isFrontArmy(): boolean {
        return this.battleSoldierData.soldierIndex === BattleSoldierIndex.front;
    }

    get points(): Point[] {
        return [...this.tmSoldier.values()].map(({ at }) => at);
    }
    getPlacePoint(slot: number): Point {
        return this.places[slot - 1]!;
    }

    /** Figures for the soldiers who are left: as long as there are any, one stands. */
    private get soldierCount(): number {
        return Math.ceil(this.battleSoldierData.getHPPercent() * this.fullCount);
    }

    /** The higher, the sooner whoever stands at this place falls: gaps open all over the group. */
    private order(place: number): number {
        return (place * 5) % this.fullCount;
    }

    /** Some of those who will stand longest. */
    get lastStanding(): Figure[] {
        const figures = [...this.tmSoldier].toSorted(([a], [b]) => this.order(a) - this.order(b));
        return figures.slice(0, BEARERS).map(([, figure]) => figure);
    }

    updateSoldierCountByLife(): void {
        const count = this.soldierCount;
        for (const [place, figure] of this.tmSoldier) {
            if (this.order(place) < count) continue;
            this.tmSoldier.delete(place);
            this.fallen.add(figure);
            figure.fall(() => {
                this.fallen.delete(figure);
                figure.destroy();
            });
        }
    }

    playActionByName(name: keyof typeof SoldierAniPlayAction): void {
        for (const { ani } of this.tmSoldier.values()) ani.playByName(name);
    }

    override destroy(): void {
        for (const figure of [...this.tmSoldier.values(), ...this.fallen]) figure.destroy();
    }
}
