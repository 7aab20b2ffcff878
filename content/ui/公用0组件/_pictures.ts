/*
 * Merges four sets of pictures into one; a name found twice keeps the later set's.
 */
import { glints } from '#content/art/glint';
import { laurels } from '#content/art/laurel';
import { signs } from '#content/art/sign';
import { stars } from '#content/art/star';
import type { Pictures } from '#tools/ui/drawing';

export default { ...signs, ...stars, ...glints, ...laurels } satisfies Pictures;
