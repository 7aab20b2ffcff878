import { type Offer, offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

const helmet: Offer = {
    main: { kind: 'thing', icon: 'robot-helmet', color: '#8fd16a' },
    more: [
        { kind: 'crate', icon: 'locked-chest', color: '#e0a23a' },
        { kind: 'card', icon: 'ticket', color: '#c08cf0' },
    ],
    color: '#2f6a58',
};

export default {
    封面: () => offerHead({ ...helmet, width: 750, height: 230, at: 0.8 }),
    // The left half of the screen in wide windows.
    封面_横: () => offerHead({ ...helmet, width: 702, height: 396, at: 0.66 }),
} satisfies Pictures;
