import { PICTURE } from './measure';

/** How the letters from `start` on look, up to the next run. */
export interface Run {
    start: number;
    color?: number;
    /** What a tap on the letters reports. */
    href?: string;
    /** The address of an inline picture. */
    src?: string;
}

export interface Markup {
    /** What is read: without tags, each picture as one letter. */
    text: string;
    runs: readonly Run[];
}

/** All letters look alike. */
export const PLAIN: readonly Run[] = [{ start: 0 }];

const TAG =
    /\[color=#([\da-f]{6})\]|\[(\/color)\]|<(br)\s*\/?>|<img\s+src=(["'])(.*?)\4\s*\/?>|<a\s+href=(["'])(.*?)\6\s*>|<(\/a)>/gi;

/**
 * Reads `[color=#52a731]12[/color]`, `<br/>`, `<img src='ui://package/picture'/>` and `<a href='where'>there</a>`.
 * What is no whole tag, and an end without a beginning, stays in the text.
 */
export function readMarkup(source: string): Markup {
    const runs: Run[] = [{ start: 0 }];
    const colors: number[] = [];
    let href: string | undefined;
    let text = '';
    let read = 0;

    const begin = (src?: string): void => {
        const run: Run = { start: text.length };
        if (colors.length) run.color = colors.at(-1)!;
        if (href !== undefined) run.href = href;
        if (src !== undefined) run.src = src;
        if (runs.at(-1)!.start === run.start) runs.pop();
        runs.push(run);
    };

    for (const tag of source.matchAll(TAG)) {
        const [whole, color, colorEnd, lineEnd, , src, , link, linkEnd] = tag;
        if ((colorEnd && !colors.length) || (linkEnd && href === undefined)) continue;
        text += source.slice(read, tag.index);
        read = tag.index + whole.length;
        if (lineEnd) {
            text += '\n';
        } else if (src !== undefined) {
            begin(src);
            text += PICTURE;
            begin();
        } else {
            if (color) colors.push(Number.parseInt(color, 16));
            if (colorEnd) colors.pop();
            if (link !== undefined) href = link;
            if (linkEnd) href = undefined;
            begin();
        }
    }
    return { text: text + source.slice(read), runs };
}

/**
 * Makes tags that a player typed show as they stand, by an invisible letter inside each.
 * Emoji codes such as "[#emoji7]" stay whole.
 */
export function escapeText(playerText: string): string {
    return playerText.replace(/[[<](?=[a-z/]|$)/gi, '$&\u2060');
}
