import { type Offer, offer, offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

const trophy: Offer = {
    main: { kind: 'thing', icon: 'laurels-trophy', color: '#e0a83a' },
    more: [
        { kind: 'coin', icon: 'crossed-swords', color: '#b9c4cc' },
        { kind: 'gem', icon: '', color: '#e0483a' },
        { kind: 'coin', icon: 'round-shield', color: '#6fb4e8' },
    ],
    color: '#8a3a27',
};

export default {
    封面: () => offer({ ...trophy, width: 750, height: 256, at: 0.6 }),
    // The left half of the screen in wide windows.
    封面_横: () => offerHead({ ...trophy, more: trophy.more.slice(0, 2), width: 640, height: 560, size: 270, at: 0.5 }),
    激活: () => offer({ ...trophy, width: 750, height: 230, at: 0.78 }),
} satisfies Pictures;
