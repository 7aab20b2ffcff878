import { Stage } from '#platform/stage/Stage';
import type { Insets } from '#platform/stage/StageHost';
import type { Obj } from '#platform/ui/Obj';
import { Enlarged } from './Enlarged';
import { groundsToGlass } from './groundsToGlass';
import { LowLists } from './LowLists';
import { spareHeight } from './spareHeight';
import { clearPlace, comfortableSize, layOut, sizeOnPhone } from './stagePlaces';
import { UIBase } from './UIBase';

/** What would nearly fit into the window is drawn so much smaller than wanted rather than scroll. */
const NEARLY = 0.87;
/** So high are screens with a layout for phones held sideways there at least; in a lower window they scroll. */
const SIDEWAYS_HEIGHT = 690;
/** Sizes that differ by less are one: lists round their height. */
const SAME = 0.005;

/** The view of a screen stands where it can be seen whole, and on a phone held sideways so large that it can be read. */
export abstract class FittedUI<Params = any, Layout = any> extends UIBase<Params, Layout> {
    static override readonly __cname: string = 'FittedUI';

    private sizeOnPhone = 1;
    /** So much lower than laid out it is. */
    private loweredBy = 0;
    private readonly lists = new LowLists();
    private heightOnPhone = 0;
    private tabOnPhone: UIBase | undefined;
    private enlarged: Enlarged | undefined;

    /** A full screen may need no more height than this, and be as low as the window; 0: it needs all. */
    protected get coreHeight(): number {
        return 0;
    }
    /** How much of the component's height has to be seen. */
    protected get needsHeight(): number {
        return this.coreHeight || this.com.height - (this.com.getUserData('isToFull') ? this.canSpare : 0);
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

    /** How much larger everything should be in a wide window: on a phone held sideways letters are tiny. */
    protected get wantedSize(): number {
        return comfortableSize();
    }
    /** It takes its layout for wide windows, if it has one. */
    protected get wantsSideways(): boolean {
        return this.wantedSize * NEARLY > 1;
    }

    /**
     * In each frame: screens grow there as far as there is room. Where they couldn't be read then, lists get lower, and the
     * screen scrolls.
     */
    protected growOnPhone(): void {
        const { com, container, wantedSize: wanted } = this;
        if (com.getUserData('isToFull')) groundsToGlass(com, this.edges);
        if (wanted === 1 && this.sizeOnPhone === 1) return;
        const { head } = this;
        const { width } = clearPlace();
        const { height } = container;
        const isWide = com.getUserData('isToFull') && this.isSideways;
        const size = isWide ? Math.min(wanted, width / this.leastWidth) : Math.max(1, this.sizeWithRoom);
        const tab = this.proxy.getRunningTab()?.ui;
        const isOther = Math.abs(size - this.sizeOnPhone) > SAME;
        const hasChanged = tab !== this.tabOnPhone || com.height !== this.heightOnPhone;
        if (isOther || (size > 1 && hasChanged)) {
            this.sizeOnPhone = size;
            this.tabOnPhone = tab;
            this.lower(width / size, height / size);
            this.heightOnPhone = com.height;
            com.setScale(size).setPosition((container.width - com.width * size) / 2, (height - com.height * size) / 2);
            // Letters are drawn for all sizes in between at once.
            com.zoom = size > 1 ? wanted : 1;
        }
        if (head && size > 1) this.enlarged ??= new Enlarged(com, head, this.makeMore());
        this.enlarged?.moved();
    }

    private get sizeWithRoom(): number {
        const { com, container, wantedSize: wanted } = this;
        const { width } = clearPlace();
        const { height } = container;
        const needed = Math.min(wanted, sizeOnPhone());
        const room = Math.min(height / this.needsHeight, width / com.width);
        return this.head && room < needed * NEARLY ? Math.min(needed, width / com.width) : Math.min(wanted, room);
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
        this.fitTabs();
    }

    /** How far the grounds of a page run on. Beside it one sees what lies below, and a spacer in it keeps the notch free. */
    protected get edges(): Insets {
        const { com, container } = this;
        return { top: 0, right: 0, bottom: (Stage.current.height - container.height) / com.scaleY, left: 0 };
    }

    /** It begins at the glass: a spacer in the component keeps the notch free. */
    protected override fitContainer(): void {
        const { width: stageWidth, screenWidth } = Stage.current;
        const { x, y, width, height } = clearPlace();
        this.container.setPosition(x + (width - stageWidth) / 2, 0).setSize(screenWidth, y + height);
    }

    /** What is drawn as large as a phone's screen fills the screen; a dialog stands in its middle. */
    protected override placeCom(): void {
        const { designWidth, designHeight } = Stage.current;
        const isFull = this.com.width >= designWidth && this.com.height >= designHeight;
        this.lists.raise();
        layOut(this.com, this.wantsSideways);
        if (isFull) super.placeCom();
        else this.com.toCenterParent(this.container);
    }

    override onViewResize(): void {
        this.lists.raise();
        layOut(this.com, this.wantsSideways);
        super.onViewResize();
        if (this.sizeOnPhone > 1) this.sizeOnPhone = 0;
    }
}
