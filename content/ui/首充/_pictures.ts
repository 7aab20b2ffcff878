import { offer } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    首充: () =>
        offer({
            main: { kind: 'sack', icon: 'cut-diamond', color: '#e0483a' },
            more: [
                { kind: 'thing', icon: 'locked-chest', color: '#f0b43c' },
                { kind: 'gem', icon: '', color: '#e0483a' },
                { kind: 'thing', icon: 'locked-chest', color: '#e0a23a' },
            ],
            color: '#b0402c',
            width: 678,
            height: 420,
        }),
} satisfies Pictures;
