import { offer } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    /** The anvil in the ring of prizes. */
    铸造台: () =>
        offer({
            main: { kind: 'thing', icon: 'anvil-impact', color: '#e8705c' },
            more: [
                { kind: 'thing', icon: 'warhammer', color: '#b9c4cc' },
                { kind: 'thing', icon: 'barbute', color: '#b9c4cc' },
            ],
            color: '#a8402c',
            width: 484,
            height: 386,
            size: 190,
            at: 0.5,
        }),
} satisfies Pictures;
