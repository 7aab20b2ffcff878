/*
 * Shows the headline picture for a kind of result and plays its transition; a kind without a row
 * in the table gets an empty picture, but the transition still plays.
 */
import { ViewExtend } from '#framework/fgui/ViewExtend';
import { DI } from '#app/controller/DI';
import type { effectHeadType } from '#app/generated/refGen/RefEnum';

/** The headline over a result, which comes with a blow. */
export class ViewEffectHead extends ViewExtend {
    static override readonly __cname = 'ViewEffectHead';

    setHeadType(kind: effectHeadType): void {
        this.icon = DI.Ref.RefMgreffectHead.getRef('id', kind)?.icon ?? '';
        this.tmt('t0').play();
    }

    override resetItem(): void {
        this.icon = '';
    }
}
