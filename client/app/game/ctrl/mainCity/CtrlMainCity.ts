import type { GameBaseECS } from '../../ecs/GameBaseECS';
import { CtrlBehavior } from '../../CtrlBehavior';

/** The player's own city. */
export class CtrlMainCity extends CtrlBehavior {
    static override readonly __cname = 'CtrlMainCity';
    /** The city's map. There is none yet. */
    readonly mainCityEcs: GameBaseECS | undefined;
}
