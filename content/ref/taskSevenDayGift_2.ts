import { table } from '#tools/ref/table';
import { sevenDayGifts } from './_sevenDays';
import { columns } from './taskSevenDayGift_1';

/** Seven-day gift packs, edition 2. */
export default table({
    key: ['id'],
    columns,
    standsFor: ['day', 'rewards'],
    rows: sevenDayGifts.filter((row) => !('payChannelKey' in row)),
});
