import { int, table, text } from '#tools/ref/table';
import { qualities } from './_quality';

/** The colours of soldiers by quality. */
export default table({
    key: ['quality'],
    columns: { quality: int, color: text },
    rows: qualities.map(({ quality, color }) => ({ quality, color })),
});
