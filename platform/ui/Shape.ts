import { Graphics } from 'pixi.js';
import { sheets } from '../stage/Sheets';
import { Stage } from '../stage/Stage';
import { type Color, toColor } from './color';
import { type Moving, startMoving, stopMoving } from './moving';
import { Obj } from './Obj';

interface Rectangle {
    lineSize: number;
    lineColor: Color;
    fill: Color;
    fillAlpha: number;
    radius: number;
}

/** Rectangles, lines and polygons drawn by code. Takes touches, also when it can't be seen. */
export class Shape extends Obj implements Moving {
    declare node: Graphics;
    private rectangle: Rectangle | undefined;
    private open: Obj | undefined;
    /** Where the hole was when it was last drawn. */
    private openAt = { x: 0, y: 0, width: 0, height: 0 };

    constructor() {
        super(new Graphics());
        // Large ones would need a program of their own, for which the graphics card keeps everybody waiting.
        this.node.context.batchMode = 'batch';
    }

    /** Fills the object's rectangle and follows its size. */
    drawRect(lineSize: number, lineColor: Color, fill: Color, fillAlpha = 1, radius = 0): this {
        this.rectangle = { lineSize, lineColor, fill, fillAlpha, radius };
        this.redraw();
        return this;
    }

    /** `points`: x and y in turn. */
    drawLines(points: number[], width: number, color: Color, alpha = 1): this {
        this.node.poly(points, false).stroke({ width, color: toColor(color), alpha, cap: 'round', join: 'round' });
        return this;
    }

    /** With a line around it in the same colour, if it has a width. */
    drawPolygon(points: number[], fill: Color, alpha = 1, line = { width: 0, alpha: 1 }): this {
        const color = toColor(fill);
        this.node.poly(points).fill({ color, alpha });
        if (line.width) this.node.stroke({ ...line, color });
        return this;
    }

    /** Works out now what else the first frame that shows it would have to: for many lines that takes long. */
    prepare(): void {
        Stage.current.renderer?.graphicsContext.updateGpuContext(this.node.context);
    }

    clear(): this {
        this.rectangle = undefined;
        this.node.clear();
        return this;
    }

    /** Leaves this object's rectangle open and follows it. */
    get hole(): Obj | undefined {
        return this.open;
    }
    set hole(hole: Obj | undefined) {
        this.open = hole;
        if (hole) startMoving(this);
        else stopMoving(this);
        this.readHole();
        this.redraw();
    }

    advance(): boolean {
        if (this.destroyed || !this.open) return false;
        if (this.readHole()) this.redraw();
        return true;
    }

    /** Whether the hole has moved. */
    private readHole(): boolean {
        const { open, openAt } = this;
        if (!open || open.destroyed) {
            this.open = undefined;
            return false;
        }
        const from = open.localToGlobal();
        const to = open.localToGlobal(open.width, open.height);
        const a = this.globalToLocal(from.x, from.y);
        const b = this.globalToLocal(to.x, to.y);
        const width = b.x - a.x;
        const height = b.y - a.y;
        if (a.x === openAt.x && a.y === openAt.y && width === openAt.width && height === openAt.height) return false;
        this.openAt = { x: a.x, y: a.y, width, height };
        return true;
    }

    private redraw(): void {
        if (!this.rectangle) return;
        const { lineSize, lineColor, fill, fillAlpha, radius } = this.rectangle;
        const { node, _width, _height } = this;
        node.clear();
        if (this.open) {
            const { x, y, width: w, height: h } = this.openAt;
            node.rect(0, 0, _width, y)
                .rect(0, y, x, h)
                .rect(x + w, y, _width - x - w, h)
                .rect(0, y + h, _width, _height - y - h);
        } else if (radius) node.roundRect(0, 0, _width, _height, radius);
        else node.rect(0, 0, _width, _height);
        node.fill({ color: toColor(fill), alpha: fillAlpha });
        // A line thinner than a pixel of the screen would have gaps.
        const width = Math.max(lineSize, 1.1 / sheets.scale);
        if (lineSize) node.stroke({ width, color: toColor(lineColor), alignment: 1 });
    }

    protected override sized(): void {
        this.redraw();
    }

    protected override takesTouches(): boolean {
        return true;
    }
    override contains(x: number, y: number): boolean {
        if (!super.contains(x, y)) return false;
        const { openAt: hole } = this;
        const inHole = x >= hole.x && y >= hole.y && x < hole.x + hole.width && y < hole.y + hole.height;
        return !this.open || !inHole;
    }
}
