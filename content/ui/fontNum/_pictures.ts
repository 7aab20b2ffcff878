import { numerals } from '#content/art/lettering';
import type { Pictures } from '#tools/ui/drawing';

/** All that amounts are written with: digits, signs, and the units of the table "bigNum". */
const CHARACTERS = '0123456789+-.,:/%KMBTabcdefg';

/** Numbers cast in metal. The program loads them at its start: they may appear at any moment. */
export default {
    金: () => numerals(CHARACTERS, { size: 56 }),
} satisfies Pictures;
