import { Stage } from '#platform/stage/Stage';
import type { Obj } from '#platform/ui/Obj';

/* Screens are as wide as a phone and stand in the middle of a stage that may be wider. */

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
