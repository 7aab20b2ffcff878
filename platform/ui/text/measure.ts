/**
 * Sizes and line breaks of texts, from a table of letter widths. The content build, Node and browsers share it,
 * so a text has the same size everywhere. All widths in here are in ems: shares of the text size.
 */

/** The height of a line. */
export const LINE = 1.3;

/** Stands for an inline picture, which is square. */
export const PICTURE = '\ufffc';

export interface Metrics {
    /** Of the letters that aren't as wide as the text is high. */
    widths: Record<string, number>;
}

export interface Line {
    /** Indexes into the text. Where a line is broken, the blanks before the break belong to no line. */
    start: number;
    end: number;
    width: number;
    /** The rest didn't fit: "…" stands after the last letter. */
    cut?: true;
}

/** Gives a letter's width; a picture font has its own. */
export type LetterWidth = (letter: string) => number;

const ownWidths: [string, number][] = [
    [PICTURE, 1.2],
    ...Array.from('\r\u200b\u200c\u200d\u200e\u200f\u2060\ufeff', (invisible): [string, number] => [invisible, 0]),
];
let widths = new Map(ownWidths);

/** Must be called once before texts are measured. */
export function setMetrics(metrics: Metrics): void {
    widths = new Map([...Object.entries(metrics.widths), ...ownWidths]);
}

export function letterWidth(letter: string): number {
    return widths.get(letter.length > 1 ? letter[0]! : letter) ?? 1;
}

const JOINED_LETTER = /(?:\p{RI}\p{RI}|[^])(?:[\p{M}\p{Emoji_Modifier}]|\u200d[^])*/uy;

/** Where the letter at `start` ends: accents and the parts of an emoji belong together. */
export function letterEnd(text: string, start: number): number {
    const next = text.charCodeAt(start + 1);
    if (!(next >= 0x300) || (next > 0x200d && next < 0xd800) || next >= 0xff00) return start + 1;
    JOINED_LETTER.lastIndex = start;
    JOINED_LETTER.test(text);
    return JOINED_LETTER.lastIndex;
}

const NO_START = new Set('，。、！？：；）》」』】〕”’…—～·％!?,.:;)]}%');
const NO_END = new Set('（《「『【〔“‘([{');

function canBreak(before: string, letter: string): boolean {
    if (letter === ' ') return false;
    if (before === ' ') return true;
    if (NO_START.has(letter) || NO_END.has(before)) return false;
    const bothInWord = before < '\u2e80' && letter < '\u2e80';
    return !bothInWord;
}

/** A last line shorter than this looks lost. */
const LOST = 3.2;
const ENOUGH = 5;
/** So long it may get if it begins with a part of the sentence then. */
const PART = 11;
const MARKS = new Set('，。！？：；');

/** The last place in a line, no farther than `most`, where it may break, and its width up to there. */
function lastBreak(text: string, line: Line, most: number, widthOf: LetterWidth, isMarked: boolean): [number, number] {
    let found: [number, number] = [line.start, 0];
    let before = '';
    for (let at = line.start, next = at, width = 0; at < line.end && width <= most; at = next) {
        next = letterEnd(text, at);
        const letter = text.slice(at, next);
        if (at > line.start && canBreak(before, letter) && (!isMarked || MARKS.has(before))) found = [at, width];
        width += widthOf(letter);
        before = letter;
    }
    return found;
}

/** Moves the last break of a paragraph back where only a word or two would be left for the last line. */
function fillLast(text: string, lines: readonly Line[], widthOf: LetterWidth): void {
    const [line, last] = lines.slice(-2) as [Line, Line];
    if (last.width > LOST || !last.width || line.width < 2 * LOST) return;
    const total = line.width + (last.start - line.end) * widthOf(' ') + last.width;
    let [cut, width] = lastBreak(text, line, total - LOST, widthOf, true);
    if (total - width > Math.min(PART, line.width))
        [cut, width] = lastBreak(text, line, total - Math.min(ENOUGH, total / 2), widthOf, false);
    if (total - width > line.width) return;
    last.start = line.end = cut;
    last.width = total - width;
    line.width = width;
    for (; text[line.end - 1] === ' '; line.end--) line.width -= widthOf(' ');
}

/** Breaks a text at its line ends and, where a line would pass `max`, at the last place that the language allows. */
export function breakLines(text: string, max = Infinity, widthOf: LetterWidth = letterWidth): Line[] {
    const lines: Line[] = [];
    const room = max + 0.001;
    let start = 0;
    let width = 0;
    let before = '';
    let paragraph = 0;
    const endParagraph = (end: number): void => {
        lines.push({ start, end, width });
        if (lines.length > paragraph + 1) fillLast(text, lines, widthOf);
        paragraph = lines.length;
    };
    // The last place where this line may break, and its width up to there.
    let cut = 0;
    let cutWidth = 0;

    for (let at = 0, next = 0; at < text.length; at = next) {
        next = letterEnd(text, at);
        const letter = text.slice(at, next);
        if (letter === '\n') {
            endParagraph(at);
            start = cut = next;
            width = 0;
            continue;
        }
        if (at > start && canBreak(before, letter)) {
            cut = at;
            cutWidth = width;
        }
        const letterWide = widthOf(letter);
        while (width + letterWide > room && at > start && letter !== ' ') {
            if (cut === start) {
                // A word longer than the line.
                cut = at;
                cutWidth = width;
            }
            width -= cutWidth;
            let end = cut;
            for (; text[end - 1] === ' '; end--) cutWidth -= widthOf(' ');
            lines.push({ start, end, width: cutWidth });
            start = cut;
        }
        width += letterWide;
        before = letter;
    }
    endParagraph(text.length);
    return lines;
}

/** Ends a line that is too long so early that "…" fits after it. */
export function cutLine(text: string, line: Line, max: number, widthOf: LetterWidth = letterWidth): Line {
    const { start } = line;
    let end = start;
    let width = widthOf('…');
    for (;;) {
        const next = letterEnd(text, end);
        const wider = width + widthOf(text.slice(end, next));
        if (wider > max) return { start, end, width, cut: true };
        end = next;
        width = wider;
    }
}

/** The size in pixels that lines take at a text size, with `gap` between them. */
export function sizeOf(lines: readonly Line[], size: number, gap = 0): { width: number; height: number } {
    let width = 0;
    for (const line of lines) width = Math.max(width, line.width);
    return {
        width: Math.ceil(width * size - 0.001),
        height: Math.round(lines.length * size * LINE + (lines.length - 1) * gap),
    };
}
