import { goods } from '#content/art/goods';
import { resized } from '#content/art/resized';
import type { Drawing, Pictures } from '#tools/ui/drawing';

const chest =
    (icon: string): (() => Drawing) =>
    () =>
        resized(goods({ kind: 'thing', icon, color: '#e0a23a' }), 72);

/** The box of a stage, full and empty. */
export default {
    宝箱: chest('locked-chest'),
    宝箱_空: chest('open-chest'),
} satisfies Pictures;
