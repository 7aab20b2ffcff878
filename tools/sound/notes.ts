import type { Score } from './score';

export interface Note {
    /** Undefined for the instrument's own pitch. */
    hertz: number | undefined;
    /** In bars. */
    start: number;
    length: number;
    /** The blow: louder than all others. */
    isBlow: boolean;
}

const SEMITONES: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

export function hertzOf(name: string): number {
    const [, letter, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(name) ?? [];
    if (!letter) throw new Error(`"${name}" is no note`);
    const semitone = SEMITONES[letter]! + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + 12 * Number(octave);
    return 440 * 2 ** ((semitone - 57) / 12);
}

/** Reads a part's notes, as `Part` describes them. */
export function readNotes(text: string): { notes: Note[]; bars: number } {
    const bars = text.replace(/\|\s*$/, '').split('|');
    const notes: Note[] = [];
    let held: Note[] = [];
    for (const [bar, content] of bars.entries()) {
        const steps = content.trim().split(/\s+/);
        for (const [i, step] of steps.entries()) {
            if (step === '.') {
                for (const note of held) note.length += 1 / steps.length;
                continue;
            }
            const isBlow = step.endsWith('!');
            const names = step === '-' ? [] : step.replace('!', '').split('+');
            held = names.map((name) => ({
                hertz: name === 'x' ? undefined : hertzOf(name),
                start: bar + i / steps.length,
                length: 1 / steps.length,
                isBlow,
            }));
            notes.push(...held);
        }
    }
    return { notes, bars: bars.length };
}

/** Seconds from the beginning of a sound to its blow, which belongs to what the player sees. */
export function blowOf({ bar, parts }: Score): number {
    const blows = parts.flatMap(({ notes }) => readNotes(notes).notes.filter(({ isBlow }) => isBlow));
    if (!blows.length) throw new Error('nobody strikes a blow in it');
    return bar * Math.min(...blows.map(({ start }) => start));
}
