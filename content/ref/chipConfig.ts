import { goodsList, int, list, ref, settings } from '#tools/ref/table';
import { power } from './_goods';

/** Settings of chips. */
export default settings({
    openMilitary: [ref('militaryRank'), 9],
    /** What a chip gives that is taken apart: material, and chips of its experience. */
    decomposeSpar: [goodsList, [power(1000)]],
    decomposeChip: [goodsList, []],
    drawTenDiamond: [int, 900],
    /** Seasons that have a pool of their own. */
    seasonDrawcard: [list(int), [1, 2]],
    /** Chips that only give experience. */
    expLevelId: [list(ref('chip')), []],
});
