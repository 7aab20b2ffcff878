import { insignia } from '#content/art/insignia';
import privileges from '#content/art/sets/privileges';
import { drawNamed } from '#content/art/sets/named';
import militaryRank from '#content/ref/militaryRank';
import type { Pictures } from '#tools/ui/drawing';

/** Ranks, and the privileges that come with them. */
export default {
    ...drawNamed('图标_军衔', [militaryRank], (_, rank) => insignia(Number(rank))),
    ...privileges,
} satisfies Pictures;
