import { type Offer, offer, offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

const sack: Offer = {
    main: { kind: 'sack', icon: 'cut-diamond', color: '#e0483a' },
    more: [
        { kind: 'thing', icon: 'locked-chest', color: '#f0b43c' },
        { kind: 'gem', icon: '', color: '#e0483a' },
        { kind: 'thing', icon: 'locked-chest', color: '#e0a23a' },
    ],
    color: '#b0402c',
};

export default {
    首充: () => offer({ ...sack, width: 678, height: 420 }),
    // The left half of the dialog in wide windows.
    首充_横: () => offerHead({ ...sack, width: 640, height: 500, at: 0.65 }),
} satisfies Pictures;
