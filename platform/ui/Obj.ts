import { Container, type BLEND_MODES } from 'pixi.js';
import type { Touch } from '../stage/Touches';
import type { Com } from './Com';
import { Emitter } from './Emitter';
import { call } from './events';
import type { Group } from './Group';
import { hooks } from './hooks';
import type { LookAttribute } from './packed';

const BLENDS: Record<number, BLEND_MODES> = { 2: 'add', 3: 'multiply', 4: 'screen' };

export interface Point {
    x: number;
    y: number;
}

export interface Size {
    width: number;
    height: number;
}
const NO_GROWTH: Size = { width: 0, height: 0 };

/** What an object looked like when its component was complete; pools go back to it. */
interface Built {
    x: number;
    y: number;
    width: number;
    height: number;
    scaleX: number;
    scaleY: number;
    alpha: number;
    rotation: number;
    visible: boolean;
    touchable: boolean;
    grayed: boolean;
    order: number;
}

/** Anything on the screen: its place, its looks, its touches and what code remembers with it. */
export class Obj extends Emitter {
    /** How many objects have been made and not destroyed: tests look for leaks with it. */
    static alive = 0;

    name = '';
    parent: Com | undefined;
    destroyed = false;
    touchable = true;
    draggable = false;
    dragBounds: { x: number; y: number; width: number; height: number } | undefined;
    /** 1: its width is its own, 2: its height; the component around it follows changes. */
    auto = 0;
    /** Its place among the children of the layout, -1 for what code has added. */
    kidIndex = -1;
    group: Group | undefined;
    /** Its stay in a parent has begun. */
    isStaying = false;
    /** Told once that the object has ended, whoever ended it: whoever keeps count of objects listens here. */
    onEnd: (() => void) | undefined;

    protected _x = 0;
    protected _y = 0;
    protected _width = 0;
    protected _height = 0;
    protected _scaleX = 1;
    protected _scaleY = 1;
    protected _rotation = 0;
    protected _pivotX = 0;
    protected _pivotY = 0;
    protected _pivotAsAnchor = false;
    private _alpha = 1;
    private _visible = true;
    private _grayed = false;
    private _order = 0;
    private _blendMode = 0;
    /** One bit for each controller whose page hides this object. */
    private hiddenByPages = 0;
    private slots: Map<string, unknown> | undefined;
    private built: Built | undefined;

    constructor(public node: Container = new Container()) {
        super();
        Obj.alive++;
    }

    // ---- place and size

    get x(): number {
        return this._x;
    }
    set x(value: number) {
        this.setPosition(value, this._y);
    }
    get y(): number {
        return this._y;
    }
    set y(value: number) {
        this.setPosition(this._x, value);
    }
    get width(): number {
        return this._width;
    }
    set width(value: number) {
        this.setSize(value, this._height);
    }
    get height(): number {
        return this._height;
    }
    set height(value: number) {
        this.setSize(this._width, value);
    }
    get scaleX(): number {
        return this._scaleX;
    }
    set scaleX(value: number) {
        this.setScale(value, this._scaleY);
    }
    get scaleY(): number {
        return this._scaleY;
    }
    set scaleY(value: number) {
        this.setScale(this._scaleX, value);
    }
    /** Degrees. */
    get rotation(): number {
        return this._rotation;
    }
    set rotation(value: number) {
        if (value === this._rotation) return;
        this._rotation = value;
        this.place();
    }
    get pivotX(): number {
        return this._pivotX;
    }
    get pivotY(): number {
        return this._pivotY;
    }
    get pivotAsAnchor(): boolean {
        return this._pivotAsAnchor;
    }

    setPosition(x: number, y: number): this {
        if (x === this._x && y === this._y) return this;
        this._x = x;
        this._y = y;
        this.move();
        return this;
    }

    setSize(width: number, height: number): this {
        if (width === this._width && height === this._height) return this;
        const widthBefore = this._width;
        const heightBefore = this._height;
        this._width = width;
        this._height = height;
        this.sized(width - widthBefore, height - heightBefore);
        this.place();
        if (this.auto) this.parent?.childGrew(this);
        return this;
    }

    setScale(x: number, y = x): this {
        if (x === this._scaleX && y === this._scaleY) return this;
        this._scaleX = x;
        this._scaleY = y;
        this.place();
        return this;
    }

    /** The point, in shares of the size, around which the object scales and turns; as anchor it is also what `x` and `y` place. */
    setPivot(x: number, y: number, asAnchor = false): this {
        this._pivotX = x;
        this._pivotY = y;
        this._pivotAsAnchor = asAnchor;
        this.place();
        return this;
    }

    /** Hook: the size has changed by so much. */
    protected sized(_dw: number, _dh: number): void {}

    /** Brings the node to where the fields say. What it draws may have another size, and is stretched. */
    protected place(stretchX = 1, stretchY = 1): void {
        const { node } = this;
        const px = this._pivotX * this._width;
        const py = this._pivotY * this._height;
        node.pivot.set(px / (stretchX || 1), py / (stretchY || 1));
        node.scale.set(this._scaleX * stretchX, this._scaleY * stretchY);
        node.angle = this._rotation;
        this.move();
    }
    /** The same when only the object's place has changed, as it does all the time. */
    protected move(): void {
        const { position } = this.node;
        if (this._pivotAsAnchor) position.set(this._x, this._y);
        else position.set(this._x + this._pivotX * this._width, this._y + this._pivotY * this._height);
    }

    /** From this object's pixels to those of the parent's content. */
    toOuter(point: Point): Point {
        const px = this._pivotX * this._width;
        const py = this._pivotY * this._height;
        let x = (point.x - px) * this._scaleX;
        let y = (point.y - py) * this._scaleY;
        if (this._rotation) {
            const angle = (this._rotation * Math.PI) / 180;
            const cos = Math.cos(angle);
            const sin = Math.sin(angle);
            [x, y] = [x * cos - y * sin, x * sin + y * cos];
        }
        if (!this._pivotAsAnchor) {
            x += px;
            y += py;
        }
        return { x: x + this._x, y: y + this._y };
    }

    toInner(point: Point): Point {
        const px = this._pivotX * this._width;
        const py = this._pivotY * this._height;
        let x = point.x - this._x;
        let y = point.y - this._y;
        if (!this._pivotAsAnchor) {
            x -= px;
            y -= py;
        }
        if (this._rotation) {
            const angle = (-this._rotation * Math.PI) / 180;
            const cos = Math.cos(angle);
            const sin = Math.sin(angle);
            [x, y] = [x * cos - y * sin, x * sin + y * cos];
        }
        return { x: x / (this._scaleX || 1e-9) + px, y: y / (this._scaleY || 1e-9) + py };
    }

    localToGlobal(x = 0, y = 0): Point {
        let point = this.toOuter({ x, y });
        for (let at = this.parent; at; at = at.parent) {
            point = at.toOuter({ x: point.x + at.contentX, y: point.y + at.contentY });
        }
        return point;
    }

    globalToLocal(x: number, y: number): Point {
        const chain: Obj[] = [];
        for (let at: Obj | undefined = this; at; at = at.parent) chain.push(at);
        let point = { x, y };
        for (let i = chain.length - 1; i >= 0; i--) {
            const at = chain[i]!;
            point = at.toInner(point);
            if (i) point = { x: point.x - (at as Com).contentX, y: point.y - (at as Com).contentY };
        }
        return point;
    }

    // ---- looks

    get alpha(): number {
        return this._alpha;
    }
    set alpha(value: number) {
        if (value === this._alpha) return;
        this._alpha = value;
        this.updateAlpha();
    }
    updateAlpha(): void {
        this.node.alpha = this._alpha * (this.group?.fullAlpha ?? 1);
    }

    /** What code wants; pages and groups may hide the object all the same: `shown` tells. */
    get visible(): boolean {
        return this._visible;
    }
    set visible(value: boolean) {
        if (value === this._visible) return;
        this._visible = value;
        this.updateShown();
    }
    get shown(): boolean {
        return this._visible && !this.hiddenByPages && (this.group?.shown ?? true);
    }
    /** Shown, with everything around it. */
    get seen(): boolean {
        return this.shown && (this.parent?.seen ?? true);
    }
    /** Called by the component's pages. */
    showOnPage(controller: number, shown: boolean): void {
        const bit = 1 << controller;
        const now = shown ? this.hiddenByPages & ~bit : this.hiddenByPages | bit;
        if (now === this.hiddenByPages) return;
        this.hiddenByPages = now;
        this.updateShown();
    }
    updateShown(): void {
        this.node.visible = this.shown;
        if (this.auto) this.parent?.childGrew(this);
    }

    /** 0 normal, 2 added light, 3 multiplied, 4 screen; all others draw normally. */
    get blendMode(): number {
        return this._blendMode;
    }
    set blendMode(value: number) {
        this._blendMode = value;
        this.node.blendMode = BLENDS[value] ?? 'inherit';
    }

    get grayed(): boolean {
        return this._grayed;
    }
    set grayed(value: boolean) {
        if (value === this._grayed) return;
        this._grayed = value;
        this.updateLook();
    }
    /** Whether the object or anything around it is grey. */
    get drawnGray(): boolean {
        return this._grayed || (this.parent?.drawnGray ?? false);
    }
    /** Hook: what is around it has turned grey or coloured. */
    updateLook(): void {}
    /** Hook: it is seen larger or smaller than before. */
    updateZoom(): void {}

    /** False: grey and not touchable. */
    get enabled(): boolean {
        return this.touchable && !this._grayed;
    }
    set enabled(value: boolean) {
        this.touchable = value;
        this.grayed = !value;
    }

    get sortingOrder(): number {
        return this._order;
    }
    set sortingOrder(value: number) {
        if (value === this._order) return;
        this._order = value;
        this.parent?.reorder(this);
    }

    /** Gives an attribute the value that a page asks for. */
    look(attribute: LookAttribute, value: any): void {
        if (attribute === 'alpha') this.alpha = value ?? 1;
        else if (attribute === 'scale') this.setScale(value ?? 1);
        else if (attribute === 'rotation') this.rotation = value ?? 0;
        else if (attribute === 'grayed') this.grayed = !!value;
        else if (attribute === 'touchable') this.touchable = value ?? true;
        else if (attribute === 'order') this.sortingOrder = value ?? 0;
    }

    // ---- what code remembers with the object

    setUserData(key: string, value: unknown): void {
        (this.slots ??= new Map()).set(key, value);
    }
    getUserData<T = any>(key: string): T {
        return this.slots?.get(key) as T;
    }
    deleteUserData(key: string): void {
        this.slots?.delete(key);
    }

    // ---- touches

    /** The innermost object at a point of this object's own pixels that takes touches. */
    hit(x: number, y: number): Obj | undefined {
        return this.takesTouches() && this.contains(x, y) ? this : undefined;
    }
    contains(x: number, y: number): boolean {
        return x >= 0 && y >= 0 && x < this._width && y < this._height;
    }
    /** Whether touches on its rectangle are its own; pictures and texts without a handler let them through. */
    protected takesTouches(): boolean {
        return this.draggable || this.hasHandlers;
    }
    /** A finger has tapped the object; answers whether the tap ends here or goes on to what is around it. */
    takeClick(touch: Touch): boolean {
        const { longPressHandler, clickHandler } = this;
        if (longPressHandler) {
            // Holding has called it already.
            if (!touch.held) call(longPressHandler, undefined);
            return true;
        }
        if (!clickHandler && !this.hasOn('click')) return false;
        if (clickHandler) {
            this.soundTap();
            call(clickHandler, undefined);
        }
        this.emit('click', touch);
        return true;
    }
    /** Whatever answers a tap is heard. A map that only listens where it was tapped knows by itself what was there. */
    protected soundTap(): void {
        hooks.playTap('');
    }
    /** Hook: a finger has gone down on the object, or doesn't press it any more. */
    pressed(_down: boolean): void {}

    // ---- in a parent

    toParent(parent: Com): this {
        parent.addChild(this);
        return this;
    }
    toFullParent(parent: Com): this {
        return this.toParent(parent).setSize(parent.width, parent.height);
    }
    toCenterParent(parent: Com): this {
        return this.toParent(parent).toCenter();
    }
    toFullCenterParent(parent: Com): this {
        return this.toParent(parent).toFullCenter();
    }
    /** It remembers how it was placed, so that screens can place it anew when the stage changes its size. */
    toCenter(): this {
        const { parent } = this;
        if (!parent) return this;
        this.deleteUserData('isToFull');
        this.setUserData('isToCenter', true);
        // Scaling moves all but the pivot.
        const place = (room: number, size: number, scale: number, pivot: number): number =>
            (room - size * scale) / 2 + pivot * size * (this._pivotAsAnchor ? scale : scale - 1);
        return this.setPosition(
            place(parent.width, this._width, this.scaleX, this._pivotX),
            place(parent.height, this._height, this.scaleY, this._pivotY),
        );
    }
    toFullCenter(): this {
        const { parent } = this;
        if (!parent) return this;
        this.setSize(parent.width, parent.height).toCenter();
        this.setUserData('isToFull', true);
        return this;
    }
    removeFromParent(): void {
        this.parent?.removeChild(this);
    }

    /** Hook: once for each stay in a parent. */
    initByAddChild(): void {}
    /** Hook: the object leaves its parent. */
    doBeforeRemoveChild(): void {}
    /** Forgets what was set for this stay. */
    endStay(): void {
        this.removeClick();
        this.removeLongPress();
    }

    // ---- pools, and the end

    /** How much of the size comes from what stands inside. Texts keep their words in a pool, and the size that these need. */
    protected get growth(): Size {
        return NO_GROWTH;
    }

    /** Remembers the present state as the one that `restore` goes back to. */
    keepBuilt(): void {
        const { growth } = this;
        this.built = {
            x: this._x,
            y: this._y,
            width: this._width - growth.width,
            height: this._height - growth.height,
            scaleX: this._scaleX,
            scaleY: this._scaleY,
            alpha: this._alpha,
            rotation: this._rotation,
            visible: this._visible,
            touchable: this.touchable,
            grayed: this._grayed,
            order: this._order,
        };
    }

    /** Back to the built place, size, looks and pages; a pooled object knows nothing of its last user. */
    restore(): void {
        const { built, growth } = this;
        if (!built) return;
        this.setPosition(built.x, built.y).setScale(built.scaleX, built.scaleY);
        this.setSize(built.width + growth.width, built.height + growth.height);
        this.alpha = built.alpha;
        this.rotation = built.rotation;
        this.visible = built.visible;
        this.touchable = built.touchable;
        this.grayed = built.grayed;
        this.sortingOrder = built.order;
        this.draggable = false;
    }

    /** Ends the object, once, whoever calls it. Its children end with it. */
    destroy(): void {
        if (this.destroyed) return;
        this.removeFromParent();
        this.destroyed = true;
        Obj.alive--;
        this.dispose();
        this.endChildren();
        this.removeHandlers();
        this.slots = undefined;
        this.node.destroy();
        this.onEnd?.();
    }

    /** Hook: the object has ended, its children not yet; drop what it held. */
    dispose(): void {}

    protected endChildren(): void {}
}
