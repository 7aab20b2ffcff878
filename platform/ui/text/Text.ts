import { Quads } from '../../stage/Quads';
import type { Touch } from '../../stage/Touches';
import { type Color, toColor } from '../color';
import type { FrameUser } from '../Frame';
import { hooks } from '../hooks';
import { Obj } from '../Obj';
import { type Moving, startMoving } from '../moving';
import type { LookAttribute, TextKid } from '../packed';
import { type FontAsset, UIPackage } from '../UIPackage';
import { drawText } from './drawText';
import { type Markup, PLAIN, readMarkup } from './markup';
import { LINE } from './measure';
import { Paragraph } from './Paragraph';

const COLOR = 0xf0ece2;

/** Milliseconds in which one text is drawn again. */
const AGAIN = 3;
/** Texts that are seen larger or smaller than they were drawn, or lack some letters. */
const waiting = new Set<Text>();
const drawingAgain: Moving = {
    advance(ms) {
        let left = ms / AGAIN;
        for (const text of waiting) {
            if (left-- < 0) break;
            waiting.delete(text);
            if (!text.destroyed) text.node.refresh();
        }
        return waiting.size > 0;
    },
};

/** Words on the screen; rich ones may have colours, links and pictures. Knows its size without being drawn. `Var` are the variables in it. */
export class Text<Var extends string = string> extends Obj implements FrameUser {
    declare node: Quads;
    /** Shows the words that layouts give to texts which code fills. For tools. */
    static showsSamples = false;
    override auto = 3;
    readonly paragraph = new Paragraph();
    outline = false;
    protected wrap = false;
    private rich = false;
    private maxWidth = Infinity;
    private tint: number | undefined;
    /** With `{name}` for each variable. */
    private template = '';
    private vars: Map<string, string> | undefined;
    /** With the variables' values, markup and all. */
    private filled = '';
    /** Nobody has filled it yet. It has the size of its sample, and shows nothing. */
    private isSample = false;

    constructor() {
        super(new Quads((quads) => void (this.isSample || drawText(this, quads))));
    }

    setup(kid: Omit<TextKid, 't' | 'text'> & { text?: string }): this {
        const { paragraph } = this;
        this.auto = kid.auto ?? 0;
        this._width = kid.w;
        this._height = kid.h;
        this.tint = kid.color;
        this.outline = kid.outline ?? false;
        this.rich = kid.rich ?? false;
        this.wrap = kid.wrap ?? false;
        this.maxWidth = kid.maxW ?? Infinity;
        paragraph.size = kid.size;
        paragraph.align = kid.align ?? 'left';
        paragraph.lineGap = kid.lineGap ?? 0;
        if (kid.cut) paragraph.smallest = 1;
        const font = kid.font ? UIPackage.item(kid.font) : undefined;
        if (font?.type === 'font') paragraph.font = font.pkg.getItemAsset(font) as FontAsset;
        this.template = kid.text ?? '';
        this.show(this.template);
        this.isSample = !!kid.sample && !Text.showsSamples;
        return this;
    }

    // ---- what it says

    /** Markup included. */
    get text(): string {
        return this.isSample ? '' : this.filled;
    }
    set text(text: string) {
        this.template = String(text ?? '');
        if (this.template !== this.filled || this.isSample) this.show(this.template);
    }

    /** Code should have filled it by now: the player sees a blank. */
    get isUnfilled(): boolean {
        return this.isSample;
    }

    /** Shown from the next `flushVars` on. */
    setVar(name: Var, value: string | number): this {
        (this.vars ??= new Map()).set(name, String(value));
        return this;
    }

    flushVars(): void {
        const filled = this.template.replace(/\{([^{}]+)\}/g, (_, name: string) => this.vars?.get(name) ?? '');
        if (filled !== this.filled || this.isSample) this.show(filled);
    }

    private show(filled: string): void {
        this.filled = filled;
        this.isSample = false;
        this.readAgain();
    }
    protected readAgain(): void {
        const { text, runs } = this.read(this.filled);
        this.paragraph.letters = text;
        this.paragraph.runs = runs;
        this.layOut();
    }

    /** What is shown for a text. */
    protected read(text: string): Markup {
        if (this.rich) return readMarkup(text);
        // Players type half of it for fun.
        if (/\[color=.*\[\/color\]/.test(text)) {
            hooks.error(`text "${this.name}" of ${this.parent?.url}: its layout must call it rich to give it colours`);
        }
        return { text, runs: PLAIN };
    }

    /** Letters as they are read, without markup. */
    get length(): number {
        return this.paragraph.letters.length;
    }
    /** Shows only so many letters, each where it will stand in the end. */
    reveal(letters: number): void {
        this.paragraph.shown = letters;
        this.node.refresh();
    }

    // ---- how it looks

    get color(): Color {
        return this.tint ?? (this.paragraph.font ? 0xffffff : COLOR);
    }
    set color(color: Color) {
        this.setTint(toColor(color));
    }
    private setTint(tint: number | undefined): void {
        if (tint === this.tint) return;
        this.tint = tint;
        this.node.refresh();
    }

    /** Smaller than what was set if the text would be too long otherwise. */
    get fontSize(): number {
        return this.paragraph.drawnSize;
    }
    set fontSize(size: number) {
        if (size === this.paragraph.size) return;
        this.paragraph.size = size;
        this.layOut();
    }

    /** One that grows with its words does so up to this, then its lines break. */
    get widest(): number {
        return this.maxWidth;
    }
    set widest(width: number) {
        if (width === this.maxWidth) return;
        this.maxWidth = width;
        this.layOut();
    }

    get align(): 'left' | 'center' | 'right' {
        return this.paragraph.align;
    }
    set align(align: 'left' | 'center' | 'right') {
        this.paragraph.align = align;
        this.node.refresh();
    }

    override updateLook(): void {
        this.node.refresh();
    }
    /** A map full of names would take longer than a frame. */
    override updateZoom(): void {
        this.drawLater();
    }
    drawLater(): void {
        waiting.add(this);
        startMoving(drawingAgain);
    }

    override look(attribute: LookAttribute, value: any): void {
        if (attribute === 'color') this.setTint(value ?? undefined);
        else if (attribute === 'size') this.fontSize = value;
        else if (attribute === 'text') {
            this.text = value;
            if (this.vars) this.flushVars();
        } else super.look(attribute, value);
    }

    frameArrived(): void {
        if (!this.destroyed) this.node.refresh();
    }

    // ---- its size

    /** What the letters need, whatever the object's own size is. */
    get textWidth(): number {
        return this.paragraph.width;
    }
    get textHeight(): number {
        return this.paragraph.height;
    }

    /** Where the first line begins. */
    get top(): number {
        return 0;
    }

    private layOut(): void {
        const { paragraph, auto } = this;
        if (auto & 1) paragraph.wrapInto(this.maxWidth);
        else if (this.wrap) paragraph.wrapInto(this._width);
        else paragraph.squeezeInto(this._width);
        this.setSize(auto & 1 ? paragraph.width : this._width, auto & 2 ? paragraph.height : this._height);
        this.node.refresh();
    }

    protected override sized(dw: number): void {
        if (dw && !(this.auto & 1)) this.layOut();
    }

    // ---- links

    /** A tap on a link is reported as "link"; others go on. */
    override takeClick(touch: Touch): boolean {
        const href = this.hasOn('link') ? this.linkAt(touch) : undefined;
        if (href === undefined) return super.takeClick(touch);
        this.emit('link', { href });
        return true;
    }

    private linkAt(touch: Touch): string | undefined {
        const { paragraph } = this;
        const at = this.globalToLocal(touch.x, touch.y);
        const half = (paragraph.size * LINE + paragraph.lineGap) / 2;
        let href: string | undefined;
        paragraph.walk(this._width, this.top, (_, run, x, middle, width) => {
            if (at.x >= x && at.x < x + width && Math.abs(at.y - middle) <= half) href = run.href;
        });
        return href;
    }
}
