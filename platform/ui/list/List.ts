import { Container, Graphics } from 'pixi.js';
import type { Touch } from '../../stage/Touches';
import { frameBudget } from '../../stage/frameBudget';
import { Button } from '../Button';
import { Com } from '../Com';
import { drawApart } from '../drawApart';
import type { Events, Owner } from '../events';
import { hooks } from '../hooks';
import { startMoving } from '../moving';
import type { Obj } from '../Obj';
import type { ListKid, PackedComponent } from '../packed';
import { UIPackage } from '../UIPackage';
import { Rows } from './Rows';
import { Scroller } from './Scroller';
import { Spots } from './spots';

/** Called with a row, its place and its entry. */
export type Draw<Row = any> = (index: number, item: Row, data: any) => void;
export type Provider = (index: number, data: any) => string;

const SLOTS = [
    '__gListCaller',
    '__itemRenderer',
    '__itemProvider',
    '__onClickItem',
    '__itemInfoList',
    '__itemClickIndex',
];

/** However slow the device is, the view is full after so many milliseconds; that of the next list takes as many more. */
const FILLED = 400;

/**
 * Rows for the entries of an array, drawn by the screen that owns the list. Plain lists hold a row for each entry and
 * grow with them; virtual ones only the rows in view, however many entries there are. Those that come into view are drawn
 * as the frames have time, or when somebody asks for them.
 */
export class List<Row = any> extends Com {
    itemUrl = '';
    selectedIndex = -1;
    /** Its rows are drawn for its height: they are drawn again when that changes. */
    sharesHeight = false;
    private virtual = false;
    private numItems = 0;
    private spots = new Spots({ dir: 'column', gap: 0, columnGap: 0, columns: 0, rows: 0 });
    private readonly rows = new Rows(this);
    private readonly body = new Container();
    private clip: Graphics | undefined;
    private readonly scroller: Scroller;
    /** The size that the layout gives; `update` may ask for less. */
    private laidWidth = 0;
    private laidHeight = 0;
    private fitting = false;
    private drawing = false;
    /** Rows are missing in the view. */
    private isBehind = false;

    constructor() {
        super();
        this.node.addChild(this.body);
        const list = this;
        this.scroller = new Scroller({
            get down() {
                return list.spots.down;
            },
            get paged() {
                return !!list.spots.shape.paged;
            },
            get view() {
                return list.spots.down ? list._height : list._width;
            },
            get content() {
                return list.spots.down ? list.contentHeight : list.contentWidth;
            },
            moved: () => this.scrolled(),
            fill: (ms) => {
                if (this.virtual) this.draw(ms / FILLED);
                return this.isBehind;
            },
            report: (what) => this.emit(what, this),
        });
    }

    setup({ item = '', dir, gap = 0, columnGap = gap, columns = 0, rows = 0, paged }: ListKid): this {
        this.itemUrl = item;
        this.spots = new Spots({ dir, gap, columnGap, columns, rows, paged });
        return this;
    }

    protected override get holder(): Container {
        return this.body ?? this.node;
    }

    /** Rows written in the layout are entries like others, with nobody to draw them. */
    adopt(rows: readonly Com[]): void {
        rows.forEach((row, index) => this.rows.adopt(row, index));
        this.numItems = rows.length;
        this.spots.setCount(rows.length, (index) => ({ w: rows[index]!.width, h: rows[index]!.height }));
        this.draw();
    }

    // ---- binding

    /** With a `provider`, each entry has a layout of its own. */
    init(caller: Owner, renderer?: Draw<Row>, onClickItem?: Draw<Row>): void;
    init(caller: Owner, renderer: Draw | undefined, onClickItem: Draw | undefined, provider: Provider): void;
    init(caller: Owner, renderer?: Draw, onClickItem?: Draw, provider?: Provider): void {
        this.deleteUserData('__itemClickIndex');
        this.setUserData('__gListCaller', caller);
        if (renderer) this.setUserData('__itemRenderer', renderer);
        if (onClickItem) this.setUserData('__onClickItem', onClickItem);
        if (provider) this.setUserData('__itemProvider', provider);
    }

    initVirtualList(caller: Owner, renderer: Draw<Row>, onClickItem?: Draw<Row>): void;
    initVirtualList(caller: Owner, renderer: Draw, onClickItem: Draw | undefined, provider: Provider): void;
    initVirtualList(caller: Owner, renderer: Draw, onClickItem?: Draw, provider?: Provider): void {
        this.virtual = true;
        this.init(caller, renderer, onClickItem, provider!);
    }

    get isVirtual(): boolean {
        return this.virtual;
    }

    /** Calls one of the screen's functions, unless the screen has ended. */
    private ask<T>(slot: string, index: number, ...rest: unknown[]): T | undefined {
        const caller = this.getUserData<{ destroyed?: boolean } | undefined>('__gListCaller');
        const fn = this.getUserData<((...args: unknown[]) => T) | undefined>(slot);
        return caller && !caller.destroyed ? fn?.call(caller, index, ...rest, this.getItemData(index)) : undefined;
    }

    setItemData(data: readonly any[] | undefined): void {
        if (data) this.setUserData('__itemInfoList', data);
        else this.deleteUserData('__itemInfoList');
    }
    getItemData(index: number): any {
        return this.getUserData<readonly any[] | undefined>('__itemInfoList')?.[index];
    }
    getClickIndex(): number | undefined {
        return this.getUserData('__itemClickIndex');
    }
    getClickData(): any {
        const index = this.getClickIndex();
        return index === undefined ? undefined : this.getItemData(index);
    }

    /** Forgets its entries, its screen and the screen's functions. */
    clear(): void {
        for (const type of ['scroll', 'pullUp', 'pullDown', 'clickItem'] as const) this.removeOn(type);
        if (this.getUserData('__itemRenderer')) this.itemCount = 0;
        for (const slot of SLOTS) this.deleteUserData(slot);
    }
    override endStay(): void {
        super.endStay();
        this.scroller.rest();
        this.clear();
    }

    // ---- filling

    /** Draws a row for each entry; the further arguments ask for a list that fits so many rows, and how large at least. */
    update(data?: readonly any[] | null, itemCountToFit?: number, minSize?: number, extra?: number): void {
        this.update2(data?.length ?? 0, data, itemCountToFit, minSize, extra);
    }

    update2(count: number, data?: readonly any[] | null, itemCountToFit?: number, minSize = 0, extra?: number): void {
        this.setItemData(data ?? undefined);
        this.itemCount = count;
        if (itemCountToFit === undefined && !minSize) return;
        this.resizeToFit(itemCountToFit, minSize);
        if (!this.virtual || itemCountToFit === undefined || extra === undefined || count <= itemCountToFit) return;
        const row = (this.spots.down ? this.spots.heights[0] : this.spots.widths[0]) ?? 0;
        const more = extra === 0 ? row / 2 : extra < 1 ? row * extra : extra;
        this.fit(this.viewLength + more);
    }

    private get viewLength(): number {
        return this.spots.down ? this._height : this._width;
    }

    /** As long as its first `count` rows; a virtual list never becomes longer than its layout allows. */
    resizeToFit(count = this.numItems, minSize = 0): void {
        this.catchUp();
        const { spots } = this;
        const last = Math.min(count, this.numItems) - 1;
        let length =
            last < 0 ? 0 : spots.down ? spots.y[last]! + spots.heights[last]! : spots.x[last]! + spots.widths[last]!;
        if (this.virtual && count >= this.numItems)
            length = Math.min(length, spots.down ? this.laidHeight : this.laidWidth);
        this.fit(Math.max(length, minSize));
    }

    private fit(length: number): void {
        this.fitting = true;
        this.setSize(this.spots.down ? this._width : length, this.spots.down ? length : this._height);
        this.fitting = false;
    }

    get itemCount(): number {
        return this.numItems;
    }
    set itemCount(count: number) {
        this.numItems = count;
        this.spots.setCount(count, (index) => this.layoutOf(this.urlOf(index)));
        this.redraw();
    }

    /** How many rows stand below one another in the view. */
    get rowsInView(): number {
        const gap = this.lineGap;
        return Math.max(Math.floor((this._height + gap) / (this.layoutOf(this.itemUrl).h + gap)), 1);
    }

    private urlOf(index: number): string {
        return this.ask<string>('__itemProvider', index) || this.itemUrl;
    }
    private layoutOf(url: string): { w: number; h: number } {
        const item = UIPackage.item(url);
        return item?.type === 'component' ? (item.packed as PackedComponent).com : { w: 0, h: 0 };
    }

    // ---- drawing

    refreshVirtualList(): void {
        this.redraw();
    }
    /** Draws the rows in view again. */
    updateShowItem(): void {
        this.redraw();
    }

    private redraw(): void {
        this.rows.forget();
        this.draw(this.virtual ? 0 : Infinity);
        if (this.isBehind) startMoving(this.scroller);
    }
    private catchUp(): void {
        if (this.isBehind) this.draw();
    }

    /**
     * Draws the rows that are in view and not drawn yet, and puts all in their places. Only that share of the view must
     * get new rows now: others wait until a frame has time.
     */
    private draw(share = Infinity): void {
        if (this.drawing) return;
        this.drawing = true;
        this.isBehind = false;
        try {
            this.drawRows(share);
        } finally {
            this.drawing = false;
        }
        this.show();
    }

    private drawRows(share: number): void {
        const { spots, rows, scroller } = this;
        spots.arrange(this._width, this._height);
        scroller.clamp();
        let added = 0;
        // Drawn rows may turn out larger or smaller than expected: then others come into view.
        for (let round = 0; round < 20; round++) {
            if (this.virtual) spots.find(scroller.at, scroller.at + this.viewLength, this._width, this._height);
            else [spots.first, spots.last] = [0, this.numItems - 1];
            const held = this.holdMiddle();
            rows.keep(spots.first, spots.last);
            let changed = false;
            for (let i = spots.first; i <= spots.last; i++) {
                if (rows.isDrawn(i)) continue;
                if (!rows.of(i) && !this.mayAdd(added++, share)) {
                    this.isBehind = true;
                    break;
                }
                const row = rows.take(i, this.urlOf(i));
                if (row instanceof Button && row.mode !== 'tap') row.selected = i === this.selectedIndex;
                this.ask('__itemRenderer', i, row);
                changed = spots.setSize(i, row.width, row.height) || changed;
            }
            if (!changed) break;
            spots.arrange(this._width, this._height);
            if (held >= 0) scroller.at += this.startOf(held) - this.heldAt;
        }
        rows.end();
        rows.place(spots);
    }

    /** Whether one more row may be drawn now, after so many others. */
    private mayAdd(added: number, share: number): boolean {
        const { first, last } = this.spots;
        if (share === Infinity || frameBudget.hasTime()) return true;
        return added < share * (last - first + 1) && frameBudget.mayInsist(this);
    }

    /** The row in the middle of the view keeps its place while others get their real sizes. */
    private heldAt = 0;
    private holdMiddle(): number {
        const { spots } = this;
        if (!this.virtual || this.scroller.at <= 0) return -1;
        const row = this.rows.nearest((spots.first + spots.last) >> 1);
        if (row >= 0) this.heldAt = this.startOf(row);
        return row;
    }
    private startOf(index: number): number {
        return (this.spots.down ? this.spots.y[index] : this.spots.x[index]) ?? 0;
    }

    /** Moves the content to where it is scrolled, and cuts off what is outside. */
    private show(): void {
        const { scroller, spots } = this;
        const at = -Math.round(scroller.at);
        this.contentX = spots.down ? 0 : at;
        this.contentY = spots.down ? at : 0;
        this.body.position.set(this.contentX, this.contentY);
        const tooLong = scroller.end > 0.5;
        if (tooLong !== !!this.clip) this.setClip(tooLong);
    }

    private setClip(on: boolean): void {
        this.clip?.destroy();
        this.clip = undefined;
        this.node.mask = null;
        drawApart(this.body, on);
        if (!on) return;
        this.clip = new Graphics();
        this.node.addChild(this.clip);
        this.node.mask = this.clip;
        this.drawClip();
    }
    private drawClip(): void {
        this.clip?.clear().rect(0, 0, this._width, this._height).fill(0xffffff);
    }

    protected override sized(dw = 0, dh = 0): void {
        if (!this.fitting) {
            this.laidWidth += dw;
            this.laidHeight += dh;
        }
        this.drawClip();
        if (this.sharesHeight && dh && !this.drawing) this.rows.forget();
        if (!this.spots.shape.dir.startsWith('c') || this.spots.shape.paged) this.spots.reset();
        this.draw();
    }

    /** A row has changed its own size. */
    override childGrew(child: Obj): void {
        const index = this.indexOf(child);
        if (this.drawing || index < 0 || !this.spots.setSize(index, child.width, child.height)) return;
        this.draw();
    }

    // ---- rows

    /** The drawn row of an entry. */
    itemOf(index: number): Com | undefined {
        this.catchUp();
        return this.drawnItemOf(index);
    }
    /** The same for who can do without: rows that are still to be drawn stay so. */
    drawnItemOf(index: number): Com | undefined {
        return this.rows.of(index);
    }
    indexOf(item: Obj): number {
        const index = item.getUserData<number | undefined>('__gListIndex') ?? -1;
        return this.rows.of(index) === item ? index : -1;
    }
    /** Counts from the other end: 0 is the topmost drawn row. */
    override getChildAt(index: number): Obj | undefined {
        return super.getChildAt(this.numChildren - 1 - index);
    }

    get curLineItemCount(): number {
        return this.spots.perLine(this._width);
    }
    get curLineItemCount2(): number {
        return this.spots.linesPerView(this._height);
    }
    get lineGap(): number {
        return this.spots.shape.gap;
    }
    set lineGap(gap: number) {
        this.reshape({ gap });
    }
    get columnGap(): number {
        return this.spots.shape.columnGap;
    }
    set columnGap(columnGap: number) {
        this.reshape({ columnGap });
    }
    private reshape(change: object): void {
        Object.assign(this.spots.shape, change);
        this.spots.reset();
        this.draw();
    }

    // ---- scrolling

    get viewWidth(): number {
        return this._width;
    }
    set viewWidth(width: number) {
        this.width = width;
    }
    get viewHeight(): number {
        return this._height;
    }
    set viewHeight(height: number) {
        this.height = height;
    }
    get contentWidth(): number {
        return this.spots.contentWidth;
    }
    get contentHeight(): number {
        return this.spots.contentHeight;
    }

    get scrollX(): number {
        return this.spots.down ? 0 : this.scroller.at;
    }
    set scrollX(x: number) {
        if (!this.spots.down) this.scroller.go(x);
    }
    get scrollY(): number {
        return this.spots.down ? this.scroller.at : 0;
    }
    set scrollY(y: number) {
        if (this.spots.down) this.scroller.go(y);
    }
    get touchScroll(): boolean {
        return this.scroller.touchScroll;
    }
    set touchScroll(on: boolean) {
        this.scroller.touchScroll = on;
    }
    get wheelScroll(): boolean {
        return this.scroller.wheelScroll;
    }
    set wheelScroll(on: boolean) {
        this.scroller.wheelScroll = on;
    }

    private scrolled(): void {
        if (this.virtual && !this.scroller.running) this.draw();
        else this.show();
        this.emit('scroll', this);
    }

    /** By shares of the view. */
    scrollBy(viewsX: number, viewsY: number, animated = false): void {
        const by = this.spots.down ? viewsY : viewsX;
        this.scroller.go(this.scroller.at + by * this.viewLength, animated);
    }
    scrollTop(animated = false): void {
        this.scroller.go(0, animated);
    }
    /** Goes on until it is at the end: rows get their real sizes on the way. */
    scrollBottom(animated = false): void {
        this.catchUp();
        if (animated) return this.scroller.go(this.scroller.end, true);
        for (let i = 0, end = -1; i < 20 && end !== this.scroller.end; i++) {
            end = this.scroller.end;
            this.scroller.go(end);
        }
    }
    /** Moves only as far as needed; `setFirst` puts the row at the view's beginning. */
    scrollToView(index: number, animated = false, setFirst = false): void {
        this.catchUp();
        let row = index;
        if (this.virtual && index >= this.numItems) {
            hooks.error(`Invalid child index:${index}>${this.numItems}`);
            row = this.numItems - 1;
        }
        const from = this.startOf(row);
        if (this.spots.shape.paged) {
            this.scroller.go(Math.floor(from / (this.viewLength || 1)) * this.viewLength, animated);
            return;
        }
        const to = from + ((this.spots.down ? this.spots.heights[row] : this.spots.widths[row]) ?? 0);
        const { at } = this.scroller;
        if (setFirst || from < at) this.scroller.go(from, animated);
        else if (to > at + this.viewLength) this.scroller.go(to - this.viewLength, animated);
    }

    get page(): number {
        return Math.round(this.scroller.at / (this.viewLength || 1));
    }
    set page(page: number) {
        this.scroller.go(page * this.viewLength);
    }
    get pageCount(): number {
        const content = this.spots.down ? this.contentHeight : this.contentWidth;
        return Math.max(1, Math.ceil(content / (this.viewLength || 1) - 0.01));
    }

    // ---- touches

    override emit<K extends keyof Events>(type: K, event: Events[K], capture = false): void {
        super.emit(type, event, capture);
        if (capture) return;
        if (type === 'touchBegin') this.scroller.touchBegin();
        else if (type === 'touchMove') this.scroller.touchMove(event as Touch, this);
        else if (type === 'touchEnd') this.scroller.touchEnd(event as Touch);
        else if (type === 'wheel') this.scroller.wheel((event as Events['wheel']).delta);
    }

    override hasOn(type: keyof Events): boolean {
        return super.hasOn(type) || (type === 'wheel' && this.scroller.turnsByWheel);
    }

    override takeClick(touch: Touch): boolean {
        const row = touch.path[touch.path.indexOf(this) - 1];
        const index = row ? this.indexOf(row) : -1;
        if (index >= 0) this.selectedIndex = index;
        if (index < 0 || (!this.getUserData('__onClickItem') && !this.hasOn('clickItem')))
            return super.takeClick(touch);
        this.setUserData('__itemClickIndex', index);
        this.soundTap();
        this.ask('__onClickItem', index, row);
        this.emit('clickItem', { item: row as Com, index });
        return true;
    }

    protected override takesTouches(): boolean {
        return true;
    }
    override hit(x: number, y: number): Obj | undefined {
        return this.clip && !this.contains(x, y) ? undefined : super.hit(x, y);
    }

    override dispose(): void {
        this.scroller.rest();
        this.rows.destroy();
    }
}
