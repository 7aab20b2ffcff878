import { num } from '../svg';
import type { PersonLook } from './look';

/*
 * A head turned a little towards the lamp at its upper left. The origin lies between the eyes, the crown at -122,
 * a man's chin at 104, the middle line of the face at x -20.
 */

const MAN =
    'M6 -122C-30 -124 -56 -104 -59 -66C-60 -50 -63 -40 -62 -26C-60 -16 -56 -10 -56 0C-56 10 -61 16 -60 30C-59 46 -51 58 -48 70C-43 92 -37 104 -22 104C-3 104 13 95 29 80C45 64 56 48 59 24L66 -14C80 -70 60 -122 6 -122z';
const WOMAN =
    'M6 -122C-30 -124 -56 -104 -59 -66C-60 -50 -60 -40 -59 -26C-59 -16 -56 -10 -56 0C-56 10 -61 16 -60 30C-59 46 -47 58 -44 70C-39 80 -35 92 -22 92C-6 92 9 83 22 68C39 52 48 48 59 24L66 -14C80 -70 60 -122 6 -122z';

const share = (value: number): number => Math.min(1, Math.max(0, value));

/** Jaw, cheeks and chin of this person: moves the points of a drawing with them, so that beards and chin straps fit. */
export function shaped({ woman, features = {} }: PersonLook, d: string): string {
    const { jaw = 1, cheeks = 1, chin = 0 } = features;
    return d.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, at: string, height: string) => {
        const [x, y] = [Number(at), Number(height)];
        const width =
            1 + (jaw - 1) * 0.8 * share((y - 40) / 30) + (cheeks - 1) * 0.5 * share(1 - Math.abs(y - 34) / 36);
        return `${num(-20 + (x + 20) * width)} ${num(y + chin * (woman ? 0.5 : 0.75) * share((y - 44) / 50))}`;
    });
}

export const outlineOf = (look: PersonLook): string => shaped(look, look.woman ? WOMAN : MAN);
