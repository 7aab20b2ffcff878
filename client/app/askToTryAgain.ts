import { Stage } from '#platform/stage/Stage';
import { Com } from '#platform/ui/Com';
import { Text } from '#platform/ui/text/Text';

/** Says over the first picture what went wrong, and ends when the player taps. Needs nothing that would have to be loaded. */
export function askToTryAgain(text: string): Promise<void> {
    const stage = Stage.current;
    const cover = new Com().toParent(stage.root);
    cover.name = 'TryAgain';
    cover.opaque = true;
    const words = new Text().setup({ x: 0, y: 0, w: 0, h: 0, auto: 3, size: 32, outline: true, text }).toParent(cover);
    const place = (): void => {
        cover.toFullCenter();
        words.toCenter().y = cover.height * 0.8;
    };
    place();
    stage.onResize(place, cover);
    return new Promise((resolve) => {
        cover.setClick(() => {
            cover.destroy();
            resolve();
        });
    });
}
