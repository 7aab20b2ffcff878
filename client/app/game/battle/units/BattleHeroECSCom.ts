/*
 * Shows a hero as a single figure with the interface that groups of soldiers share, so effects and
 * actions can treat both alike. The figure is made and set idling in the constructor, and lives
 * until destroy.
 */
import type { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import { SoldierAni } from '#app/game/SoldierAni/SoldierAni';
import type { SoldierAniPlayAction } from '#app/game/SoldierAni/SoldierAniPlayAction';
import type { BattleHeroBase } from '../data/BattleHeroBase';
import { BattleFiguresECSCom } from './BattleFiguresECSCom';
import { Figure } from './Figure';

const HERO_SCALE = 1.35;
const SHADOW = 'ui://soldier_战场站位/组件_投影_人物';
/**
 * Points count from where the unit stands, so a lone figure is at the origin.
 */
const MIDDLE: readonly Point[] = [{ x: 0, y: 0 }];

/** A hero in person. */
export class BattleHeroECSCom extends BattleFiguresECSCom {
    static override readonly __cname = 'BattleHeroECSCom';

    readonly kind = 'hero';
    readonly points = MIDDLE;
    private readonly figure: Figure;

    constructor(
        readonly battleHeroData: BattleHeroBase,
        com: Com,
        ground: Com,
    ) {
        super();
        const ani = SoldierAni.createHero(battleHeroData.heroResId, battleHeroData.isZM);
        this.figure = new Figure(ani, MIDDLE[0]!, HERO_SCALE, SHADOW, com, ground);
        ani.playIdle();
    }

    /**
     * Whichever of the nine places is asked for, an effect lands on the hero himself.
     */
    getPlacePoint(): Point {
        return MIDDLE[0]!;
    }

    playActionByName(name: keyof typeof SoldierAniPlayAction): void {
        // A fallen hero ignores further actions, which would otherwise play over his fall.
        if (!this.figure.hasFallen) this.figure.ani.playByName(name);
    }

    /** He falls where he stands. */
    playActionOver(): void {
        this.figure.fall();
    }

    override destroy(): void {
        this.figure.destroy();
    }
}
