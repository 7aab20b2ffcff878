import type { FontAsset } from '../UIPackage';
import { PLAIN, type Run } from './markup';
import { breakLines, cutLine, letterEnd, letterWidth, type Line, LINE, sizeOf } from './measure';

/** A letter with the run it belongs to, its left side, the middle of its line, and its width. */
type Visit = (letter: string, run: Run, x: number, middle: number, width: number) => void;

/** Letters in lines: breaks them, makes them fit, and knows where each stands. */
export class Paragraph {
    letters = '';
    runs = PLAIN;
    size = 24;
    lineGap = 0;
    /** What is too long for its width is drawn smaller, down to this share; then it is cut. */
    smallest = 0.7;
    align: 'left' | 'center' | 'right' = 'left';
    /** Only so many letters are shown yet; the others keep their places. */
    shown = Infinity;
    /** Pictures for some of the letters. */
    font: FontAsset | undefined;

    /** Smaller than `size` where the text would be too long otherwise. */
    drawnSize = 24;
    /** What the letters need at their full size. */
    width = 0;
    height = 0;
    private lines: Line[] = [];

    private readonly widthOf = (letter: string): number => {
        const picture = this.font?.glyphs.get(letter);
        return picture ? picture.advance / this.font!.size : letterWidth(letter);
    };

    /** Breaks the text into lines no longer than `room`. */
    wrapInto(room: number): void {
        this.drawnSize = this.size;
        this.lines = breakLines(this.letters, room / this.size, this.widthOf);
        const { width, height } = sizeOf(this.lines, this.size, this.lineGap);
        this.width = width;
        this.height = height;
    }

    /** Makes longer lines smaller, and cuts what is still too long. */
    squeezeInto(room: number): void {
        this.wrapInto(Infinity);
        const widest = Math.max(...this.lines.map((line) => line.width));
        if (widest * this.size <= room + 0.5) return;
        this.drawnSize = Math.max(Math.floor(room / widest), Math.ceil(this.size * this.smallest));
        const max = room / this.drawnSize;
        this.lines = this.lines.map((line) =>
            line.width > max ? cutLine(this.letters, line, max, this.widthOf) : line,
        );
    }

    /** Goes through all letters as they stand in a box of this width, from `top` on. */
    walk(width: number, top: number, visit: Visit): void {
        const { letters, runs, shown, size, drawnSize, lineGap } = this;
        const share = { left: 0, center: 0.5, right: 1 }[this.align];
        let middle = top + (size * LINE) / 2;
        let run = 0;
        for (const line of this.lines) {
            let x = (width - line.width * drawnSize) * share;
            const step = (letter: string): void => {
                const letterWide = this.widthOf(letter) * drawnSize;
                visit(letter, runs[run]!, x, middle, letterWide);
                x += letterWide;
            };
            for (let at = line.start, next = 0; at < Math.min(line.end, shown); at = next) {
                while (runs[run + 1] && runs[run + 1]!.start <= at) run++;
                next = letterEnd(letters, at);
                step(letters.slice(at, next));
            }
            if (line.cut && line.end <= shown) step('…');
            middle += size * LINE + lineGap;
        }
    }
}
