import { offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    空降补给: () =>
        offerHead({
            main: { kind: 'crate', icon: 'parachute', color: '#6fb4e8' },
            more: [],
            color: '#3b78a8',
            height: 240,
        }),
} satisfies Pictures;
