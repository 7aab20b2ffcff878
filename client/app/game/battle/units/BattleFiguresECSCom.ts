import { ECSComponent } from '#framework/ecs/ECSComponent';
import type { Point } from '#platform/ui/Obj';
import type { SoldierAniPlayAction } from '#app/game/SoldierAni/SoldierAniPlayAction';
import type { View } from '../formation';

/** Who can be seen of a unit: one hero, or a group of soldiers. Points count from where the unit stands. */
export abstract class BattleFiguresECSCom extends ECSComponent {
    static override readonly __cname: string = 'BattleFiguresECSCom';

    /** Effects are laid out differently for each. */
    abstract readonly kind: 'hero' | 'front' | 'back';
    abstract playActionByName(name: keyof typeof SoldierAniPlayAction): void;
    /** The feet of everybody who still stands. */
    abstract get points(): readonly Point[];
    /** Nine places, numbered from 1, on which effects can be put. */
    abstract getPlacePoint(slot: number): Point;
    /** The field is seen from another side. */
    turn(_view: View): void {}
}
