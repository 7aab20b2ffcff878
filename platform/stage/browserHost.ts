import 'pixi.js/browser';
import 'pixi.js/unsafe-eval';
import type { Texture } from 'pixi.js';
import { host } from '../host/host';
import { Frame } from '../ui/Frame';
import type { Stage } from './Stage';
import type { StageHost } from './StageHost';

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
    // Screens have room for a notch above them. Beside and below them nothing is drawn where it or the home bar lies.
    parent.style.boxSizing = 'border-box';
    parent.style.padding = `0 ${['right', 'bottom', 'left'].map((side) => `env(safe-area-inset-${side}, 0)`).join(' ')}`;
    parent.append(canvas);
    const frameOf = (texture: Texture | undefined): Frame | undefined => texture && Frame.of(texture);
    return {
        canvas,
        size() {
            const { width, height } = canvas.getBoundingClientRect();
            return { width, height, notch: notchOf(parent), ratio: window.devicePixelRatio || 1 };
        },
        nextFrame: (fn) => void requestAnimationFrame(fn),
        connect: (stage) => connect(stage, canvas, parent),
        load: async (path) => frameOf(await pictures.load(path)),
        held: (path) => frameOf(pictures.held(path)),
    };
}

/** How far the phone's notch reaches into the page. Mini-games are told by their runtime. */
function notchOf(parent: HTMLElement): number {
    const told = host.miniGame?.window;
    if (told) return told.safeArea.top;
    const probe = document.createElement('div');
    probe.style.cssText = 'position:fixed;top:0;height:env(safe-area-inset-top);visibility:hidden';
    parent.append(probe);
    const { height } = probe.getBoundingClientRect();
    probe.remove();
    return height;
}

function connect(stage: Stage, canvas: HTMLCanvasElement, parent: HTMLElement): void {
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
    new ResizeObserver(() => stage.resize()).observe(parent);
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
