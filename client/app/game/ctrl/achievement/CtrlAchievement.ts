import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** The ladder of combat merit. */
export class CtrlAchievement extends CtrlBehavior {
    static override readonly __cname = 'CtrlAchievement';
}
