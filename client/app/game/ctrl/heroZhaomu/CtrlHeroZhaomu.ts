import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** Recruiting heroes. */
export class CtrlHeroZhaomu extends CtrlBehavior {
    static override readonly __cname = 'CtrlHeroZhaomu';
}
