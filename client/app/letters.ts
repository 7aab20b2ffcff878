import { Log } from '#framework/log/Log';
import { resources } from '#platform/assets/Resources';
import { Stage } from '#platform/stage/Stage';
import { addFont, bringWhenMet, loadFont } from '#platform/ui/text/glyphs';

/** The others are drawn with the device's fonts. */
const HAN = /\p{Script=Han}/u;

let texts: Promise<void> | undefined;

/** The letters of the login. */
export function loadFirstLetters(): Promise<void> {
    return tryFont('font/first', loadFont);
}

/** Those of all other texts of the game. What players write besides comes when the first such letter is met. */
export function loadTextLetters(): Promise<void> {
    return (texts ??= loadTexts());
}

async function loadTexts(): Promise<void> {
    const own = new Set(await resources.load('font/texts', 'json'));
    const isRare = (letter: string): boolean => HAN.test(letter) && !own.has(letter);
    bringWhenMet(isRare, () => tryFont('font/game', addFont));
    await tryFont('font/texts', loadFont);
}

/** Where nothing is drawn, no font is needed. Devices have fonts as well; they only look different. */
async function tryFont(path: string, load: (address: string) => Promise<void>): Promise<void> {
    if (!Stage.current.renderer) return;
    await load(await resources.address(path, 'font')).catch((error: unknown) => Log.inst.error('font', error));
}
