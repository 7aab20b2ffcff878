import { offer } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    钻石补给: () =>
        offer({
            main: { kind: 'crate', icon: 'cut-diamond', color: '#e0483a' },
            more: [
                { kind: 'gem', icon: '', color: '#e0483a' },
                { kind: 'gem', icon: '', color: '#e0483a' },
            ],
            at: 0.5,
            color: '#a03a5a',
            height: 420,
        }),
} satisfies Pictures;
