/*
 * Shows a hero's picture with the sign of his quality, and on request a moving portrait in its
 * place. The updates and `resetItem` all end in `live`, which decides between the still picture
 * and the portrait, so a reused view returns to the still one by itself.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { ViewExtend } from '#framework/fgui/ViewExtend';
import type { Loader } from '#platform/ui/Loader';
import { DI } from '#app/controller/DI';
import { LivingPortrait } from './LivingPortrait';

/** From this quality on the sign of his rank stands behind a hero. */
const RARE = 3;

/** The large picture of a hero. */
export class ViewHeroImage extends ViewExtend {
    static override readonly __cname = 'ViewHeroImage';
    private living: LivingPortrait | undefined;

    /** The rarest breathe and blink where they are `alive`. */
    updateByRefId(heroId: number, alive = false): void {
        const row = DI.Ref.RefMgrhero.getRef('resId', heroId);
        this.icon = ResourceMgr.handlePath(row?.image ?? '');
        // Quality 3 gives `位阶_3.png`; quality 2, a row with `ignore` or no row at all clears the
        // sign.
        const hasSign = row && row.quality >= RARE && !row.ignore;
        this.tm('sign').url = ResourceMgr.handlePath(hasSign ? `位阶_${row.quality}.png` : '');
        // Without `alive`, or without a picture of closed eyes in the row, this passes '' and the
        // picture stays still.
        this.live(heroId, (alive && row?.closedEyes) || '');
    }
    updateByCmdX(cmdHero: { resId: number }): void {
        this.updateByRefId(cmdHero.resId);
    }
    updateByCmdHero(cmdHero: { resId: number }): void {
        this.updateByRefId(cmdHero.resId);
    }

    override resetItem(): void {
        this.icon = '';
        this.tm('sign').url = '';
        this.live(0, '');
    }

    private live(heroId: number, closedEyes: string): void {
        const open: Loader = this.tm('icon');
        const closed: Loader = this.tm('closed_eyes');
        closed.url = ResourceMgr.handlePath(closedEyes);
        // The portrait draws what this loader holds, so the loader itself is hidden but must keep
        // its content.
        open.visible = !closedEyes;
        // Built when first needed and then kept; later heroes only change its `heroId` and whether
        // it is visible.
        if (closedEyes) this.living ??= this.addChild(new LivingPortrait(open, closed));
        if (!this.living) return;
        this.living.visible = !!closedEyes;
        this.living.heroId = heroId;
    }
}
