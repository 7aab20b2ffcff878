import 'pixi.js/browser';
import 'pixi.js/unsafe-eval';
import type { Texture } from 'pixi.js';
import { host } from '../host/host';
import { Frame } from '../ui/Frame';
import type { Stage } from './Stage';
import type { Insets, StageHost } from './StageHost';

/** Pixels of a wheel for a strong move of two fingers. */
const PINCH = 120;

/** Pictures by resource path; the page's resource loader offers them. */
export interface PictureSource {
    load(path: string): Promise<Texture | undefined>;
    held(path: string): Texture | undefined;
}

/** Connects the stage to a page: its canvas, its fingers and its keys. */
export function browserHost(pictures: PictureSource, parent: HTMLElement = document.body): StageHost {
    const canvas = document.createElement('canvas');
    canvas.style.cssText = 'display:block;width:100%;height:100%;touch-action:none;user-select:none';
    const corners = [corner('left', 'top'), corner('right', 'bottom')] as const;
    parent.append(canvas, ...corners);
    const frameOf = (texture: Texture | undefined): Frame | undefined => texture && Frame.of(texture);
    return {
        canvas,
        size() {
            const { width, height } = canvas.getBoundingClientRect();
            return { width, height, insets: insetsOf(height, corners), ratio: window.devicePixelRatio || 1 };
        },
        nextFrame: (fn) => void requestAnimationFrame(fn),
        connect: (stage) => connect(stage, canvas, [parent, ...corners]),
        load: async (path) => frameOf(await pictures.load(path)),
        held: (path) => frameOf(pictures.held(path)),
    };
}

/** An unseen element as large as what the phone takes at two edges: its size also tells when that changes. */
function corner(x: 'left' | 'right', y: 'top' | 'bottom'): HTMLElement {
    const element = document.createElement('div');
    const size = `width:env(safe-area-inset-${x},0);height:env(safe-area-inset-${y},0)`;
    element.style.cssText = `position:fixed;visibility:hidden;${size}`;
    return element;
}

/** Mini-games are told by their runtime. */
function insetsOf(height: number, [first, last]: readonly [HTMLElement, HTMLElement]): Insets {
    const told = host.miniGame?.window?.safeArea;
    if (told) return { top: told.top, right: 0, bottom: Math.max(0, height - told.bottom), left: 0 };
    const [start, end] = [first.getBoundingClientRect(), last.getBoundingClientRect()];
    return { top: start.height, right: end.width, bottom: end.height, left: start.width };
}

/** `measured` are the elements whose sizes make up that of the stage. */
function connect(stage: Stage, canvas: HTMLCanvasElement, measured: readonly HTMLElement[]): void {
    const at = (event: MouseEvent): [number, number] => {
        const { left, top } = canvas.getBoundingClientRect();
        return [(event.clientX - left) / stage.pageScale, (event.clientY - top) / stage.pageScale];
    };
    const { touches } = stage;
    /** Where the mouse was moved since the last frame. */
    let hovered: MouseEvent | undefined;
    canvas.addEventListener('pointerdown', (event) => {
        if (event.button > 0) return;
        canvas.setPointerCapture(event.pointerId);
        touches.begin(event.pointerId, ...at(event));
    });
    canvas.addEventListener('pointermove', (event) => touches.move(event.pointerId, ...at(event)));
    // Handled at once: the page opens keyboards and windows only while it reports the finger.
    canvas.addEventListener('pointerup', (event) => touches.end(event.pointerId, ...at(event)));
    canvas.addEventListener('pointercancel', (event) => touches.cancel(event.pointerId));
    canvas.addEventListener('contextmenu', (event) => event.preventDefault());
    canvas.addEventListener(
        'wheel',
        (event) => {
            event.preventDefault();
            // Two fingers on a touchpad come as a wheel that hardly turns, with this key.
            const turned = event.ctrlKey ? PINCH * Math.max(-1, Math.min(1, event.deltaY / 10)) : event.deltaY;
            touches.wheel(...at(event), turned / stage.pageScale);
        },
        { passive: false },
    );
    for (const type of ['keydown', 'keyup'] as const) {
        window.addEventListener(type, ({ code, altKey, ctrlKey, shiftKey }) =>
            stage.key({ code, down: type === 'keydown', alt: altKey, ctrl: ctrlKey, shift: shiftKey }),
        );
    }
    window.addEventListener('blur', () => stage.touches.cancelAll());
    document.addEventListener('visibilitychange', () => stage.hidden(document.hidden));
    const observer = new ResizeObserver(() => stage.resize());
    for (const element of measured) observer.observe(element);
    const followScreen = (): void => {
        stage.resize();
        // It tells of one change: a window may be moved to a sharper screen, and back.
        matchMedia(`(resolution: ${window.devicePixelRatio}dppx)`).addEventListener('change', followScreen, {
            once: true,
        });
    };
    followScreen();
    canvas.addEventListener('pointermove', ({ pointerType, buttons, clientX, clientY }) => {
        if (pointerType === 'mouse' && !buttons) hovered = { clientX, clientY } as MouseEvent;
    });
    stage.onFrame(() => {
        if (!hovered) return;
        canvas.style.cursor = touches.meets(...at(hovered)) ? 'pointer' : '';
        hovered = undefined;
    });
}
