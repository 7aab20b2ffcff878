import { table } from '#tools/ref/table';
import { hundredLevels } from './_pass';
import { columns } from './bountyLevel_1';

/** Season-pass levels and rewards for season 2. */
export default table({
    key: ['level'],
    columns,
    rows: hundredLevels,
});
