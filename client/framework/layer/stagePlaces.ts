import { Stage } from '#platform/stage/Stage';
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

/** Fits an object that lies in a screen's place to the whole stage. */
export function fitToStage(obj: Obj): void {
    const { width, height, screenWidth } = Stage.current;
    obj.setPosition((screenWidth - width) / 2, 0).setSize(width, height);
}

/** Fits the place of a bar, which is drawn `size` times as large, to where screens are, or to the whole stage. */
export function fitBar(place: Obj, size: number, isOnStage = false): void {
    const { width, height, screenWidth } = Stage.current;
    const room = isOnStage ? width / size : screenWidth;
    place
        .setScale(size)
        .setPosition((screenWidth - room * size) / 2, 0)
        .setSize(room, height / size);
}
