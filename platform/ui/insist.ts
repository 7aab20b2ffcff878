import { Stage } from '../stage/Stage';
import { Com } from './Com';
import { Shape } from './Shape';
import { Text } from './text/Text';

/** Above everything else, whatever is going on. */
const ON_TOP = 1_000_000;

let answer: Promise<void> | undefined;

/** Does what the program can't go on without, and gives what came of it. After a failure the player reads why, and a tap tries again. */
export async function insist<Result>(attempt: () => Promise<Result>, text: string): Promise<NonNullable<Result>> {
    for (;;) {
        const result = await attempt();
        if (result) return result;
        await askToTryAgain(text);
    }
}

/**
 * Says what went wrong, and ends when the player taps. Needs nothing that would have to be loaded. Who asks while another
 * does gets the same answer.
 */
export function askToTryAgain(text: string): Promise<void> {
    return (answer ??= ask(text).finally(() => {
        answer = undefined;
    }));
}

function ask(text: string): Promise<void> {
    const stage = Stage.current;
    const cover = new Com().toParent(stage.root);
    cover.name = 'TryAgain';
    cover.opaque = true;
    cover.sortingOrder = ON_TOP;
    const dimming = new Shape().drawRect(0, 0, 0, 0.85).toParent(cover);
    const words = new Text().setup({ x: 0, y: 0, w: 0, h: 0, auto: 3, size: 32, outline: true, text }).toParent(cover);
    const place = (): void => {
        cover.toFullCenter();
        dimming.toFullCenter();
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
