import { offer } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    铸造台: () =>
        offer({
            main: { kind: 'thing', icon: 'anvil-impact', color: '#e8705c' },
            more: [
                { kind: 'thing', icon: 'warhammer', color: '#b9c4cc' },
                { kind: 'thing', icon: 'barbute', color: '#b9c4cc' },
            ],
            color: '#a8402c',
            width: 420,
            height: 300,
            at: 0.5,
        }),
} satisfies Pictures;
