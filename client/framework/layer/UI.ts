import { Stage } from '#platform/stage/Stage';
import { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { FW } from '../FW';
import { Enlarged } from './Enlarged';
import { LowLists } from './LowLists';
import { spareHeight } from './spareHeight';
import { fitToStage, sizeOnPhone } from './stagePlaces';
import { UIBase } from './UIBase';
import type { UIProxy } from './UIProxy';

/** What would nearly fit into the window is drawn so much smaller than wanted rather than scroll. */
const NEARLY = 0.87;
/** So high are screens with a layout for phones held sideways there at least; in a lower window they scroll. */
const SIDEWAYS_HEIGHT = 690;

/** The view of a screen: it lies above and below others, and says what that means for them. */
export abstract class UI<Params = any, Layout = any> extends UIBase<Params, Layout> {
    static override readonly __cname: string = 'UI';

    declare proxy: UIProxy<Params>;
    isFullFlag = false;
    private comFloat: Com | undefined;
    private sizeOnPhone = 1;
    /** So much lower than laid out it is. */
    private loweredBy = 0;
    private readonly lists = new LowLists();
    private heightOnPhone = 0;
    private tabOnPhone: UIBase | undefined;
    private enlarged: Enlarged | undefined;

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

    /** A full screen may need no more height than this, and be as low as the window; 0: it needs all. */
    protected get coreHeight(): number {
        return 0;
    }
    /** How much of the component's height has to be seen. */
    protected get needsHeight(): number {
        return this.coreHeight || this.com.height;
    }
    /** How much of its height it can do without. */
    protected get canSpare(): number {
        return this.coreHeight ? this.com.height - this.coreHeight : spareHeight(this);
    }
    /** How wide a page was laid out for the phone as it is held. */
    private get widthMade(): number {
        return this.container.width + (this.com.answers?.growth.width ?? 0);
    }
    /** How wide it has to be on one held sideways. */
    protected get leastWidth(): number {
        return this.widthMade;
    }
    /** What stays in sight while the rest scrolls; screens without it don't scroll. */
    protected get head(): Obj | undefined {
        return undefined;
    }

    /** Hook: what says at the bottom of the window that more lies below it. */
    protected makeMore(): Obj | undefined {
        return undefined;
    }

    /** How large design pixels must be there: small letters, 20 high, have 11 pixels then. */
    protected get readable(): number {
        return 0.55;
    }
    /** How much larger everything should be on a phone held sideways, where letters are tiny. */
    protected get wantedOnPhone(): number {
        return sizeOnPhone(this.readable);
    }

    /** What has the pages 手机 has another layout there. */
    private layOutForPhone(): void {
        const com = this.com as Com;
        if (com.getController('手机')) com.setSelectedPage('手机', this.wantedOnPhone * NEARLY > 1 ? '横' : '竖');
    }

    /** Screens grow there as far as there is room. Where that isn't enough, lists get lower, and the screen scrolls. */
    private growOnPhone(): void {
        const { com, head, isSideways, wantedOnPhone: wanted } = this;
        const { width, height, screenWidth } = Stage.current;
        const isFull = com.getUserData('isToFull');
        const room = Math.min(height / this.needsHeight, width / com.width);
        const grown = head && room < wanted * NEARLY ? Math.min(wanted, width / com.width) : Math.min(wanted, room);
        const size = isFull && isSideways ? Math.min(wanted, width / this.leastWidth) : Math.max(1, grown);
        const tab = this.proxy.getRunningTab()?.ui;
        const isOther = Math.abs(size - this.sizeOnPhone) > 1e-6;
        const hasChanged = tab !== this.tabOnPhone || com.height !== this.heightOnPhone;
        if (isOther || (size > 1 && hasChanged)) {
            this.sizeOnPhone = size;
            this.tabOnPhone = tab;
            this.lower(width / size, height / size);
            this.heightOnPhone = com.height;
            com.setScale(size).setPosition((screenWidth - com.width * size) / 2, (height - com.height * size) / 2);
            // Letters are drawn for all sizes in between at once.
            com.zoom = size > 1 ? wanted : 1;
        }
        if (head && size > 1) this.enlarged ??= new Enlarged(com, head, this.makeMore());
        this.enlarged?.moved();
    }

    /** Brings something in it into sight. */
    reveal(obj: Obj): void {
        this.enlarged?.reveal(obj);
    }

    /** Makes it as low as the window, if its lists can spare so much; a page with a layout for that is as wide, too. */
    private lower(width: number, to: number): void {
        const { com, container, isSideways, lists } = this;
        lists.raise();
        const isPage = com.getUserData('isToFull');
        const wide = Math.min(width, this.widthMade);
        this.resize(isPage ? wide : com.width, isPage ? container.height : com.height + this.loweredBy);
        const { height } = com;
        const tab = this.proxy.getRunningTab()?.ui;
        const isMade = isPage && isSideways && (!tab || tab.isSideways);
        if (height > to) this.resize(com.width, Math.max(to, isMade ? SIDEWAYS_HEIGHT : height - this.canSpare));
        this.loweredBy = height - com.height;
        lists.lower(com, com.height - to);
    }
    private resize(width: number, height: number): void {
        if (width === this.com.width && height === this.com.height) return;
        this.com.setSize(width, height);
        for (const { ui } of this.proxy.getTabMap().values()) ui?.onViewResize();
    }

    protected override fitContainer(): void {
        this.container.setSize(Stage.current.screenWidth, Stage.current.height);
    }

    /** What is drawn as large as a phone's screen fills the screen; a dialog stands in its middle. */
    protected override placeCom(): void {
        const { designWidth, designHeight } = Stage.current;
        const isFull = this.com.width >= designWidth && this.com.height >= designHeight;
        this.layOutForPhone();
        if (isFull) super.placeCom();
        else this.com.toCenterParent(this.container);
    }

    override onViewResize(): void {
        this.layOutForPhone();
        super.onViewResize();
        if (this.sizeOnPhone > 1) this.sizeOnPhone = 0;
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
