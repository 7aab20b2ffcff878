/*
 * Ties the recruiting layer to its controller, which creates the layer's UI once and keeps it.
 */
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { ProxyHeroZhaomu } from './LayerHeroZhaomu';

/** Recruiting heroes. */
export class CtrlHeroZhaomu extends CtrlBehavior {
    static override readonly __cname = 'CtrlHeroZhaomu';
    readonly heroZhaomu = this.createUI(ProxyHeroZhaomu);
}
