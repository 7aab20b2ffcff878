import { offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    富可敌国: () =>
        offerHead({
            main: { kind: 'thing', icon: 'crown-coin', color: '#f0b43c' },
            more: [
                { kind: 'sack', icon: 'cut-diamond', color: '#a05a8a' },
                { kind: 'crate', icon: 'gold-bar', color: '#e0a23a' },
            ],
            color: '#a8782c',
            width: 750,
            height: 230,
        }),
} satisfies Pictures;
