import { Com } from '#platform/ui/Com';
import { FWEventCenter } from '../event/FWEventCenter';
import { FW } from '../FW';
import { FittedUI } from './FittedUI';
import { fitToStage } from './stagePlaces';
import type { UIProxy } from './UIProxy';

/** The view of a screen: it lies above and below others, and says what that means for them. */
export abstract class UI<Params = any, Layout = any> extends FittedUI<Params, Layout> {
    static override readonly __cname: string = 'UI';

    declare proxy: UIProxy<Params>;
    isFullFlag = false;
    private comFloat: Com | undefined;
    /** The opening to which it belongs: its proxy may be asked for the next one while this one closes. */
    private loadIndex = 0;

    unload(): void {
        this.proxy.unload();
    }

    override get disabled(): boolean {
        const { isLoad, loadIndex } = this.proxy;
        return !isLoad || loadIndex !== this.loadIndex;
    }

    protected override get isVital(): boolean {
        return this.proxy.isVital;
    }

    /** It covers the whole screen. */
    getIsFull(): boolean {
        return this.isFullFlag;
    }
    /** It wants everything below it dimmed. Unless it is a part of the scene, it is safe from taps in any case. */
    getHasBackground(): boolean {
        return true;
    }
    /** A full screen above it hides it. */
    isFullEffectShow(): boolean {
        return true;
    }
    /** As a full screen it hides even those that others don't. */
    whenFullEffectEverything(): boolean {
        return false;
    }

    /** Hook: something has covered it, or covers it no longer. */
    onVisibleChanged(): void {}

    override get isVisible(): boolean {
        return this.proxy.isVisible;
    }

    /** Called by the screen manager. */
    setVisible(visible: boolean): void {
        this.container.visible = visible;
        if (visible === this.isVisible) return;
        this.proxy.isVisible = visible;
        this.onVisibleChanged();
    }

    // ---- place

    override async initWrap(): Promise<void> {
        this.loadIndex = this.proxy.loadIndex;
        await super.initWrap();
        FWEventCenter.instance.setViewResizeEvent(this, this.onViewResize);
        FW.adjustViewFullPhone(this.com);
        if (this.proxy.getIsRedsident()) return;
        if (!this.getHasBackground()) this.coverSides();
        this.toolSet.addUpdateFrame(this.growOnPhone, this);
        this.growOnPhone();
    }

    override onViewResize(): void {
        super.onViewResize();
        // The phone may have been turned upright.
        FW.adjustViewFullPhone(this.com);
        if (this.comFloat) fitToStage(this.comFloat);
    }

    /** From now on a tap anywhere is for the screen, also in the sides of a wide window. */
    protected answerTaps(onTap: () => void): void {
        this.container.setClick(onTap, this);
        this.coverSides().setClick(onTap, this);
    }

    /** From now on a tap beside the component closes the screen. */
    enableFloat(): void {
        this.coverSides().setClick(this.unload, this);
    }

    /** Keeps taps beside the component from what lies below. */
    private coverSides(): Com {
        if (this.comFloat) return this.comFloat;
        const cover = new Com();
        cover.opaque = true;
        this.container.addChildAt(cover, 0);
        fitToStage(cover);
        return (this.comFloat = cover);
    }
}
