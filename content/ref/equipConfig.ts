import { goodsList, int, list, ref, settings } from '#tools/ref/table';
import { item } from './_goods';

/** Settings of equipment. Chances are in thousandths. */
export default settings({
    /** Seconds of a breakthrough that a diamond saves. */
    cdSpeedDiamond: [int, 60],
    /** A breakthrough that fails brings the next one nearer by so much. */
    qualityAddProgress: [int, 100],
    /** The chance that a breakthrough counts several times, and how often. */
    qualityHitPro: [int, 50],
    qualityHits: [int, 2],
    /** What is left of the material when a breakthrough fails. */
    equipQualityFail: [int, 500],
    /** The same for strengthening. */
    levelHitPro: [int, 50],
    levelHits: [int, 2],
    refineConsume: [goodsList, [item('突破石', 5)]],
    highRefineConsume: [goodsList, [item('突破石', 20)]],
    /** The colours that can be refined. */
    refineQuality: [list(ref('resequipquality')), [4, 5]],
});
