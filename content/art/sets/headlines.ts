import effectHead from '#content/ref/effectHead';
import type { Pictures } from '#tools/ui/drawing';
import { lettering } from '../lettering';

const PACKAGE = 'ui://图标_标题/';

/** The headlines over results, as the table words them. */
export default Object.fromEntries(
    effectHead.rows
        .map(({ icon }) => icon.slice(PACKAGE.length))
        .map((words) => [words, () => lettering(words, { size: 64 })]),
) satisfies Pictures;
