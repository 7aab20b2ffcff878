import { EngineMain } from '#engine/EngineMain';
import { Stage } from '#platform/stage/Stage';
import type { Insets } from '#platform/stage/StageHost';
import { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';

/* Screens are as wide as a phone and stand in the middle of a stage that may be wider. */

/**
 * How much larger than laid out things are drawn on a phone held sideways, where letters would be tiny: a design pixel is
 * at least `readable` pixels large, and the smallest letters 13.
 */
export function sizeOnPhone(readable = 0.55): number {
    const { pageScale, width, height } = Stage.current;
    return width > height ? Math.max(1, readable / pageScale) : 1;
}

/** On a monitor things are so much larger than on a phone, if there is room for it. */
const ON_MONITOR = 1.45;

/** How much larger than laid out screens are drawn where they have the room. */
export function comfortableSize(): number {
    const { width, height } = Stage.current;
    return width > height ? Math.max(ON_MONITOR, sizeOnPhone()) : 1;
}

/** How much larger bars, maps and battles are on a phone held sideways: they leave each other room. */
export const sizeOfBars = (): number => sizeOnPhone(0.48);

/** What lies over a battlefield stands at the sides of all wide windows, and is larger there. */
export function sizeOfBattles(): number {
    const { width, height } = Stage.current;
    return width > height ? Math.max(1.25, sizeOfBars()) : 1;
}

/** What has the pages 手机 has another layout on a phone held sideways. */
export function layOut(com: Obj, isSideways: boolean): void {
    if (com instanceof Com && com.getController('手机')) com.setSelectedPage('手机', isSideways ? '横' : '竖');
}

/** Fits an object of the stage to where screens are. */
export function fitToScreen(obj: Obj): void {
    const { width, height, screenWidth } = Stage.current;
    obj.setPosition((width - screenWidth) / 2, 0).setSize(screenWidth, height);
}

/** Fits an object that lies in a screen's place, and is drawn `size` times as large, to the whole stage. */
export function fitToStage(obj: Obj, size = 1): void {
    const { width, height, screenWidth } = Stage.current;
    obj.setScale(size)
        .setPosition((screenWidth - width) / 2, 0)
        .setSize(width / size, height / size);
}

/** So much of what the phone keeps for its home bar is really taken: that is thin. */
const HOME_BAR = 0.6;

/** What notch, corners and home bar take at the edges, for something drawn `size` times as large. */
export function edgesTaken(size = 1): Insets {
    const { top, right, bottom, left } = Stage.current.insets;
    return {
        // The player may have given the notch another height.
        top: (EngineMain.isNeedLiuHaiAdjust() ? EngineMain.liuhaiHeight : top) / size,
        right: right / size,
        bottom: (HOME_BAR * bottom) / size,
        left: left / size,
    };
}

/** The part of the stage for all that is tapped or read: clear of these edges. Pictures run on to the glass. */
export function clearPlace(): { x: number; y: number; width: number; height: number } {
    const { width, height } = Stage.current;
    const { top, right, bottom, left } = edgesTaken();
    return { x: left, y: top, width: width - left - right, height: height - top - bottom };
}

/** Fits a panel, which is drawn `size` times as large, to that part, wherever its parent lies. */
export function fitToClearPlace(panel: Com, size: number): void {
    const { x, y, width, height } = clearPlace();
    const from = panel.parent!.globalToLocal(x, y);
    panel
        .setScale(size)
        .setPosition(from.x, from.y)
        .setSize(width / size, height / size);
    panel.zoom = size;
}
