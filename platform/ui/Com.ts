import type { Container, ContainerChild } from 'pixi.js';
import type { Answers } from './Answers';
import type { Controller } from './Controller';
import { drawApart } from './drawApart';
import { hooks } from './hooks';
import type { At, ControllerOf, Known, KnownPage, MotionOf } from './layouts';
import { Obj, type Size } from './Obj';
import type { LookAttribute } from './packed';
import type { Transition } from './Transition';

/**
 * An object made of named children, with pages and motions. `new Com()` is a plain layer.
 * `Layout` is the address it is built from: then the compiler knows its names.
 */
export class Com<Layout = any> extends Obj {
    declare readonly layout?: Layout;
    /** True: the whole rectangle takes touches; false: only its children. */
    opaque = false;
    controllers: readonly Controller[] = [];
    transitions: readonly Transition[] = [];
    /** How the layout answers to changes; plain layers have none. */
    answers: Answers | undefined;
    /** Where the children's origin lies: lists move it. */
    contentX = 0;
    contentY = 0;
    protected readonly children: Obj[] = [];
    protected address = '';
    private found: Map<string, Obj> | undefined;
    private isLayer = false;
    private _zoom = 1;
    /** What lies here is scaled against the zoom around it, and looks as large as ever. */
    keepsSize = false;

    /** The address it was built from; '' for plain layers. */
    get url(): string {
        return this.address;
    }
    set url(address: string) {
        this.address = address;
    }

    /** The node that holds the children's nodes. */
    protected get holder(): Container<ContainerChild> {
        return this.node;
    }

    // ---- children

    get numChildren(): number {
        return this.children.length;
    }

    addChild<T extends Obj>(child: T): T {
        return this.addChildAt(child, this.children.length);
    }

    /** Among children of the same sorting order the index decides; 0 is the lowest. */
    addChildAt<T extends Obj>(child: T, index = 0): T {
        if (child.parent === this) {
            this.setChildIndex(child, index);
            return child;
        }
        child.removeFromParent();
        child.parent = this;
        this.insert(child, index);
        if (child.drawnGray) child.updateLook();
        this.doAfterAddChild(child);
        return child;
    }

    removeChild(child: Obj, dispose = false): Obj {
        const index = this.children.indexOf(child);
        if (index >= 0) this.removeChildAt(index, dispose);
        return child;
    }

    removeChildAt(index: number, dispose = false): Obj | undefined {
        const child = this.children[index];
        if (!child) return undefined;
        this.children.splice(index, 1);
        this.holder.removeChild(child.node);
        child.parent = undefined;
        if (child.group) {
            child.group.members.splice(child.group.members.indexOf(child), 1);
            child.group = undefined;
            child.updateShown();
        }
        if (this.drawnGray) child.updateLook();
        this.doRmoveChild(child);
        if (dispose) child.destroy();
        return child;
    }

    removeChildren(dispose = false): void {
        while (this.children.length) this.removeChildAt(this.children.length - 1, dispose);
    }

    getChild(name: string): Obj | undefined {
        return this.children.find((child) => child.name === name);
    }
    getChildAt(index: number): Obj | undefined {
        return this.children[index];
    }
    getChildIndex(child: Obj): number {
        return this.children.indexOf(child);
    }
    setChildIndex(child: Obj, index: number): void {
        const before = this.children.indexOf(child);
        if (before < 0) return;
        this.children.splice(before, 1);
        this.insert(child, index);
    }
    /** Called by a child whose sorting order has changed: it becomes the topmost of its equals. */
    reorder(child: Obj): void {
        this.setChildIndex(child, this.children.length);
    }

    private insert(child: Obj, index: number): void {
        const { children } = this;
        const order = child.sortingOrder;
        let at = Math.max(0, Math.min(index, children.length));
        while (at > 0 && children[at - 1]!.sortingOrder > order) at--;
        while (at < children.length && children[at]!.sortingOrder < order) at++;
        children.splice(at, 0, child);
        this.holder.addChildAt(child.node, at);
    }

    /** A child has another node now: its kind of picture has changed. */
    replaceNode(child: Obj, node: Container): void {
        const index = this.holder.getChildIndex(child.node);
        this.holder.removeChildAt(index);
        this.holder.addChildAt(node, index);
    }

    /** Begins the stay of a child and of all that is in it, once for each stay. */
    doAfterAddChild(child: Obj): void {
        if (child.isStaying) return;
        child.isStaying = true;
        child.initByAddChild();
        if (child instanceof Com) for (const inner of child.children.slice()) child.doAfterAddChild(inner);
    }

    /** Ends the stay of a child: it loses its taps and lists their bindings, and so does all that is in it. */
    doRmoveChild(child: Obj, recursive = true): void {
        if (!child.isStaying) return;
        child.doBeforeRemoveChild();
        child.endStay();
        child.isStaying = false;
        if (recursive && child instanceof Com) for (const inner of child.children.slice()) child.doRmoveChild(inner);
    }

    // ---- looking up

    /**
     * The child of this name or dotted path, found once and remembered for good; further names go on from there.
     * For names that may be missing there is `tmone`.
     */
    tm<const Path extends string>(path: Known<Layout, Path>): At<Layout, Path>;
    tm(a: string, b: string, c?: string): any;
    tm(a: string, b?: string, c?: string): any {
        if (this.destroyed || this.parent?.destroyed) {
            hooks.error(this.destroyed ? 'tm destroyed 节点已经销毁' : 'tm parent.destroyed 节点已经销毁');
            hooks.warn([a, b, c].filter(Boolean).join('|'));
        }
        let child: any = this.tmone(a);
        if (b && child) child = child.tmone?.(b);
        if (c && child) child = child.tmone?.(c);
        return child;
    }
    tm2<T = any>(a: string, b = '', c?: string): T {
        return this.tm(a, b, c);
    }
    tmone<T = any>(name: string): T {
        const known = this.found?.get(name);
        if (known || !name) return known as T;
        let child: Obj | undefined;
        if (name.indexOf('.') > 0) {
            const path = name.split('.');
            const last = path.pop()!;
            let at: Obj | undefined = this;
            for (const part of path) at = at instanceof Com ? at.getChild(part) : undefined;
            child = at instanceof Com ? at.getChild(last) : undefined;
        } else child = this.getChild(name);
        if (child) this.remember(name, child);
        return child as T;
    }

    private remember(name: string, child: Obj): void {
        if (!this.found) this.setUserData('_tmChild', (this.found = new Map()));
        this.found.set(name, child);
    }

    getController(name: string): Controller | undefined {
        return this.controllers.find((one) => one.name === name);
    }
    getTransition(name: string): Transition | undefined {
        return this.transitions.find((one) => one.name === name);
    }
    /** Undefined when there is none, as with `tm`: use `?.` for optional ones. */
    tmc(name: ControllerOf<Layout>): Controller {
        return this.getController(name)!;
    }
    tmt(name: MotionOf<Layout>): Transition {
        return this.getTransition(name)!;
    }
    setSelectedPage<Name extends ControllerOf<Layout>, const Page extends string>(
        controller: Name,
        page: KnownPage<Layout, Name, Page>,
    ): void {
        const found = this.getController(controller);
        if (found) found.selectedPage = page;
        else hooks.warn(`${this.url}: no controller "${controller}"`);
    }
    getSelectedPage(controller: ControllerOf<Layout>): string | undefined {
        return this.getController(controller)?.selectedPage;
    }
    setSelectedIndex(controller: ControllerOf<Layout>, index: number): void {
        const found = this.getController(controller);
        if (found) found.selectedIndex = index;
    }
    getSelectedIndex(controller: ControllerOf<Layout>): number | undefined {
        return this.getController(controller)?.selectedIndex;
    }

    /** The text of the child "title". */
    get title(): string {
        return this.tmone('title')?.text ?? '';
    }
    set title(value: string) {
        const child = this.tmone('title');
        if (child) child.text = value;
    }
    /** The address that the child "icon" shows. */
    get icon(): string {
        return this.tmone('icon')?.icon ?? '';
    }
    set icon(value: string) {
        const child = this.tmone('icon');
        if (child) child.icon = value;
    }

    override look(attribute: LookAttribute, value: any): void {
        if (attribute === 'title') this.title = value ?? '';
        else if (attribute === 'icon') this.icon = value ?? '';
        else if (attribute === 'pages') {
            const com: Com = this;
            for (const [controller, page] of Object.entries<string>(value ?? {})) com.setSelectedPage(controller, page);
        } else super.look(attribute, value);
    }

    // ---- layout

    protected override sized(): void {
        this.answers?.sized();
    }
    /** A child with a size of its own has changed it, or is shown or hidden. */
    childGrew(child: Obj): void {
        this.answers?.childGrew(child);
    }

    /** Drawn apart: moving or scaling it costs nothing for each child. Costs a draw call. */
    get layer(): boolean {
        return this.isLayer;
    }
    set layer(value: boolean) {
        if (value === this.isLayer) return;
        this.isLayer = value;
        drawApart(this.node, value);
    }

    /** How much larger than laid out the player sees what lies here. Its letters are drawn anew for that size. */
    get zoom(): number {
        return this._zoom * ((!this.keepsSize && this.parent?.zoom) || 1);
    }
    set zoom(zoom: number) {
        if (zoom === this._zoom) return;
        this._zoom = zoom;
        this.updateZoom();
    }
    override updateZoom(): void {
        for (const child of this.children) child.updateZoom();
    }

    override updateLook(): void {
        for (const child of this.children) child.updateLook();
    }

    // ---- touches

    override hit(x: number, y: number): Obj | undefined {
        for (let i = this.children.length - 1; i >= 0; i--) {
            const child = this.children[i]!;
            if (!child.touchable || !child.shown) continue;
            const point = child.toInner({ x: x - this.contentX, y: y - this.contentY });
            const found = child.hit(point.x, point.y);
            if (found) return found;
        }
        return super.hit(x, y);
    }
    protected override takesTouches(): boolean {
        return this.opaque || super.takesTouches();
    }

    // ---- life

    /** Hook: the component and all its children are built. */
    setupAfterAdd(): void {}

    protected override get growth(): Size {
        return this.answers?.growth ?? super.growth;
    }

    override keepBuilt(): void {
        super.keepBuilt();
        for (const controller of this.controllers) controller.keepBuilt();
    }

    override restore(): void {
        for (const transition of this.transitions) transition.reset();
        for (const controller of this.controllers) controller.restore();
        super.restore();
    }

    override destroy(): void {
        // A component that was never added has begun the stay of its children all the same.
        if (!this.destroyed) for (const child of this.children.slice()) this.doRmoveChild(child);
        super.destroy();
    }

    protected override endChildren(): void {
        for (const transition of this.transitions) transition.stop();
        for (const child of this.children.splice(0)) {
            child.parent = undefined;
            child.destroy();
        }
        this.found = undefined;
    }
}
