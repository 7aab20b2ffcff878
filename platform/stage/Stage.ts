import { Ticker, WebGLRenderer } from 'pixi.js';
import { Com } from '../ui/Com';
import type { Owner } from '../ui/events';
import { hooks } from '../ui/hooks';
import { moveAll } from '../ui/moving';
import { hasChanged } from './hasChanged';
import { Listeners } from './Listeners';
// The renderer must know how to draw them when it starts.
import './Quads';
import { sheets } from './Sheets';
import type { Insets, StageHost } from './StageHost';
import { Touches } from './Touches';
import { frameBudget } from './frameBudget';

export interface Key {
    code: string;
    down: boolean;
    alt: boolean;
    ctrl: boolean;
    shift: boolean;
}

/** After so many milliseconds a picture in which nothing has changed is drawn all the same: changes under covers pile up. */
const LONGEST_REST = 1000;
/** A phone that wakes up doesn't run a minute at once. */
const LONGEST_FRAME = 1000;

/** Owns the canvas, the frame and the fingers; everything the player sees hangs on its root. */
export class Stage {
    /** The stage on which everything stands. */
    static current: Stage;

    readonly designWidth = 750;
    readonly designHeight = 1334;
    readonly root = new Com();
    readonly touches = new Touches(this.root);
    /** False: frames run, but nothing is drawn. */
    draws = true;
    fps: 30 | 60 = 60;
    /** How many frames have run. */
    frame = 0;
    width = 750;
    height = 1334;
    /** How wide screens are; only maps fill a wider stage. */
    readonly screenWidth = 750;
    /** What the phone takes at the edges, in design pixels: pictures lie there, but nothing that is tapped or read. */
    insets: Readonly<Insets> = { top: 0, right: 0, bottom: 0, left: 0 };
    /** The page's pixels to a design pixel, and the device's. */
    pageScale = 1;
    scale = 1;
    renderer: WebGLRenderer | undefined;

    /** Milliseconds since something was drawn. */
    private rested = 0;
    private readonly frames = new Listeners<number>();
    private readonly resizes = new Listeners();
    private readonly hides = new Listeners<boolean>();
    private readonly keys = new Listeners<Key>();
    private readonly waiting = new Map<() => void, number>();

    private constructor(readonly host: StageHost) {
        Stage.current = this;
        this.root.name = 'root';
        this.root.opaque = true;
        hooks.heldPicture = (path) => host.held(path);
        hooks.loadPicture = (path) => host.load(path);
    }

    static async start(host: StageHost): Promise<Stage> {
        const stage = new Stage(host);
        stage.fit();
        if (host.canvas) {
            // Letters are drawn by a pipe of our own, which only this renderer has.
            const renderer = new WebGLRenderer();
            await renderer.init({
                canvas: host.canvas,
                // They came with the host: nothing more has to be loaded.
                skipExtensionImports: true,
                width: stage.width,
                height: stage.height,
                resolution: stage.scale,
                antialias: false,
                background: 0x0d0f12,
                // Fingers are followed by `touches`: nobody else has to look for what lies under them.
                eventFeatures: { move: false, globalMove: false, click: false, wheel: false },
            });
            limitTextures(renderer);
            // The renderer clears up by a clock that would ask for frames of its own.
            Ticker.system.autoStart = false;
            Ticker.system.stop();
            // A graphics card that was away comes back without the limit.
            renderer.runners.contextChange!.add({
                contextChange: () => {
                    limitTextures(renderer);
                    stage.scheduleOnce(() => sheets.empty(), 0);
                    stage.redraw();
                },
            });
            stage.renderer = renderer;
        }
        host.connect(stage);
        stage.run();
        return stage;
    }

    /** Frames follow the host's; at 30 a second every other one is left out. */
    private run(): void {
        let last: number | undefined;
        const next = (now: number): void => {
            this.host.nextFrame(next);
            last ??= now;
            // Half a frame's tolerance: screens don't tick exactly.
            const ms = now - last;
            if (ms < 1000 / this.fps - 8) return;
            last = now;
            this.step(ms);
        };
        this.host.nextFrame(next);
    }

    /** One frame: the game's beat, then what is held and everything in motion, then drawing. */
    step(ms: number): void {
        const time = Math.min(ms, LONGEST_FRAME);
        this.frame++;
        frameBudget.frameBegins(time);
        this.runWaiting(time);
        this.frames.call(time);
        this.touches.advance(time);
        moveAll(time);
        if (this.draws && this.renderer) this.draw(this.renderer, time);
    }

    private draw(renderer: WebGLRenderer, ms: number): void {
        const { renderGroup } = this.root.node;
        Ticker.system.update();
        this.rested += ms;
        if (renderGroup && this.rested < LONGEST_REST && !hasChanged(renderGroup)) return;
        this.rested = 0;
        sheets.upload();
        renderer.render(this.root.node);
    }

    /** Draws the next frame, although no object has changed: the pixels of a picture have. */
    redraw(): void {
        this.rested = LONGEST_REST;
    }

    private runWaiting(ms: number): void {
        if (!this.waiting.size) return;
        for (const [fn, left] of this.waiting) this.waiting.set(fn, left - ms);
        // One of them may take back or put off another.
        for (const fn of Array.from(this.waiting.keys()))
            if (this.waiting.get(fn)! <= 0 && this.waiting.delete(fn)) fn();
    }

    scheduleOnce(fn: () => void, seconds: number): void {
        this.waiting.set(fn, seconds * 1000);
    }
    unschedule(fn: () => void): void {
        this.waiting.delete(fn);
    }

    onFrame(fn: (ms: number) => void, caller?: Owner): void {
        this.frames.add(fn, caller);
    }
    onResize(fn: () => void, caller?: Owner): void {
        this.resizes.add(fn, caller);
    }
    onHidden(fn: (hidden: boolean) => void, caller?: Owner): void {
        this.hides.add(fn, caller);
    }
    onKey(fn: (key: Key) => void, caller?: Owner): void {
        this.keys.add(fn, caller);
    }

    // ---- what the host reports

    key(key: Key): void {
        this.keys.call(key);
    }
    hidden(hidden: boolean): void {
        if (hidden) this.touches.cancelAll();
        this.hides.call(hidden);
    }
    resize(): void {
        if (!this.fit()) return;
        this.renderer?.resize(this.width, this.height, this.scale);
        this.redraw();
        this.resizes.call();
    }

    /** Phones: 750 wide and as tall as they are. Wider windows: 1334 high and as wide as they are. */
    private fit(): boolean {
        const before = this.shape;
        const { width, height, insets: { top = 0, right = 0, bottom = 0, left = 0 } = {}, ratio } = this.host.size();
        const isPhone = width * this.designHeight <= height * this.designWidth;
        this.pageScale = (isPhone ? width / this.designWidth : height / this.designHeight) || 1;
        this.width = Math.round(width / this.pageScale);
        this.height = Math.round(height / this.pageScale);
        const inset = (length: number): number => Math.round(length / this.pageScale);
        this.insets = { top: inset(top), right: inset(right), bottom: inset(bottom), left: inset(left) };
        this.scale = this.pageScale * ratio;
        this.root.setSize(this.width, this.height);
        sheets.scale = this.scale;
        return before !== this.shape;
    }
    private get shape(): string {
        return [this.width, this.height, this.scale, ...Object.values(this.insets)].join(' ');
    }
}

/** Software drivers draw three times as fast when the shader chooses among few textures. */
function limitTextures({ gl, limits }: WebGLRenderer): void {
    const info = gl.getExtension('WEBGL_debug_renderer_info');
    const driver = info ? String(gl.getParameter(info.UNMASKED_RENDERER_WEBGL)) : '';
    if (/swiftshader|llvmpipe|software/i.test(driver)) limits.maxBatchableTextures = 4;
}
