import { Log } from '#framework/log/Log';
import { resources } from '#platform/assets/Resources';
import { Stage } from '#platform/stage/Stage';
import { loadFont } from '#platform/ui/text/glyphs';

let texts: Promise<void> | undefined;
let others: Promise<void> | undefined;

/** The letters of the login. */
export function loadFirstLetters(): Promise<void> {
    return tryFont('font/first');
}

/** Those of all other texts of the game. */
export function loadTextLetters(): Promise<void> {
    return (texts ??= tryFont('font/texts'));
}

/** Those that players may write besides. They come when nothing else is on its way. */
export function loadOtherLetters(): Promise<void> {
    return (others ??= resources.rest().then(() => tryFont('font/game')));
}

/** Where nothing is drawn, no font is needed. Devices have fonts as well; they only look different. */
async function tryFont(path: string): Promise<void> {
    if (!Stage.current.renderer) return;
    await loadFont(await resources.address(path, 'font')).catch((error: unknown) => Log.inst.error('font', error));
}
