import { Stage } from '#platform/stage/Stage';
import { Com } from '#platform/ui/Com';
import { FW } from '../FW';
import { fitToStage } from './stagePlaces';
import { UIBase } from './UIBase';
import type { UIProxy } from './UIProxy';

/** Pages are drawn so small on the smallest phones held upright, and can just be read. */
const READABLE = 0.48;

/** The view of a screen: it lies above and below others, and says what that means for them. */
export abstract class UI<Params = any, Layout = any> extends UIBase<Params, Layout> {
    static override readonly __cname: string = 'UI';

    declare proxy: UIProxy<Params>;
    isFullFlag = false;
    private comFloat: Com | undefined;
    private sizeOnPhone = 1;

    unload(): void {
        this.proxy.unload();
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
        await super.initWrap();
        FW.adjustViewFullPhone(this.com);
        if (this.proxy.getIsRedsident()) return;
        if (!this.getHasBackground()) this.coverSides();
        this.toolSet.addUpdateFrame(this.growOnPhone, this);
        this.growOnPhone();
    }

    /** How much of the component's height has to be seen. */
    protected get needsHeight(): number {
        return this.com.height;
    }

    /** How much larger everything should be on a phone held sideways, where letters are tiny. */
    protected get wantedOnPhone(): number {
        const { pageScale, width, height } = Stage.current;
        return width > height ? Math.max(1, READABLE / pageScale) : 1;
    }

    /** A dialog with the pages 手机 has another layout there. */
    private layOutForPhone(): void {
        const com = this.com as Com;
        if (com.getController('手机')) com.setSelectedPage('手机', this.wantedOnPhone > 1 ? '横' : '竖');
    }

    /** What doesn't need all of the height grows there, as far as there is room. */
    private growOnPhone(): void {
        const { com, wantedOnPhone: wanted } = this;
        const { width, height } = Stage.current;
        const size = Math.max(1, Math.min(wanted, height / this.needsHeight, width / com.width));
        if (size === this.sizeOnPhone) return;
        this.sizeOnPhone = size;
        com.setPivot(0.5, 0.5).setScale(size);
        // Letters are drawn for all sizes in between at once.
        com.zoom = size > 1 ? wanted : 1;
    }

    protected override fitContainer(): void {
        this.container.setSize(Stage.current.screenWidth, Stage.current.height);
    }

    /** What is drawn as large as a phone's screen fills the screen; a dialog stands in its middle. */
    protected override placeCom(): void {
        const { designWidth, designHeight } = Stage.current;
        this.layOutForPhone();
        if (this.com.width >= designWidth && this.com.height >= designHeight) super.placeCom();
        else this.com.toCenterParent(this.container);
    }

    override onViewResize(): void {
        this.layOutForPhone();
        super.onViewResize();
        // The phone may have been turned upright.
        FW.adjustViewFullPhone(this.com);
        if (this.comFloat) fitToStage(this.comFloat);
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
