import { figureClip } from '#content/art/figure/figure';
import { outfits } from '#content/art/figure/outfits';
import { ellipse } from '#content/art/svg';
import { dust } from '#content/art/world/dust';
import type { Pictures } from '#tools/ui/drawing';

/** Who marches, and the dots along his road: code gives them the colour of his force. */
export default {
    漫游者_正面: () => figureClip(outfits.infantry, 'move', 'front'),
    漫游者_背面: () => figureClip(outfits.infantry, 'move', 'back'),
    铁骑_正面: () => figureClip(outfits.rider, 'move', 'front'),
    铁骑_背面: () => figureClip(outfits.rider, 'move', 'back'),
    扬尘: dust,
    路点: {
        width: 16,
        height: 12,
        body: [ellipse(8, 6.5, 8, 5.5, { fill: '#0b0d1090' }), ellipse(8, 5.5, 6, 4, { fill: '#ffffff' })].join(''),
    },
} satisfies Pictures;
