import { offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    折扣商店: () =>
        offerHead({
            main: { kind: 'thing', icon: 'price-tag', color: '#e8705c' },
            more: [
                { kind: 'crate', icon: 'locked-chest', color: '#e0a23a' },
                { kind: 'thing', icon: 'ticket', color: '#c08cf0' },
            ],
            color: '#a03a2c',
            height: 200,
            at: 0.58,
        }),
} satisfies Pictures;
