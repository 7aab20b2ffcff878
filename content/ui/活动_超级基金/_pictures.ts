import { offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    超级基金: () =>
        offerHead({
            main: { kind: 'thing', icon: 'piggy-bank', color: '#f0b43c' },
            more: [
                { kind: 'gem', icon: '', color: '#e0483a' },
                { kind: 'gem', icon: '', color: '#e0483a' },
                { kind: 'sack', icon: 'cut-diamond', color: '#a05a8a' },
            ],
            color: '#7a4aa0',
        }),
} satisfies Pictures;
