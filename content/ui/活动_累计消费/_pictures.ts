import { offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    累计消费: () =>
        offerHead({
            main: { kind: 'thing', icon: 'door-ring-handle', color: '#f0b43c' },
            more: [
                { kind: 'thing', icon: 'burning-meteor', color: '#f07a3c' },
                { kind: 'sack', icon: 'cut-diamond', color: '#a05a8a' },
            ],
            color: '#7a4aa0',
            height: 220,
        }),
} satisfies Pictures;
