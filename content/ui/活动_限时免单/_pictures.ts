import { offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    限时免单: () =>
        offerHead({
            main: { kind: 'thing', icon: 'ticket', color: '#8fd16a' },
            more: [
                { kind: 'crate', icon: 'open-chest', color: '#e0a23a' },
                { kind: 'sack', icon: 'cut-diamond', color: '#a05a8a' },
            ],
            color: '#3f7a4a',
            height: 240,
        }),
} satisfies Pictures;
