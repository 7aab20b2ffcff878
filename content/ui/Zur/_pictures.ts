import { goods } from '#content/art/goods';
import { resized } from '#content/art/resized';
import { type Offer, offer, offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

const chest = (color: string) => () => resized(goods({ kind: 'crate', icon: 'locked-chest', color }), 84);

const pass: Offer = {
    main: { kind: 'card', icon: 'rank-3', color: '#e0a83a' },
    more: [
        { kind: 'gem', icon: '', color: '#e0483a' },
        { kind: 'crate', icon: 'locked-chest', color: '#e0a23a' },
    ],
    color: '#8a5a27',
};

export default {
    封面: () =>
        offer({
            main: { kind: 'thing', icon: 'rank-3', color: '#e0a83a' },
            more: [
                { kind: 'coin', icon: 'token', color: '#c08cf0' },
                { kind: 'gem', icon: '', color: '#e0483a' },
            ],
            color: '#4a5fa0',
            width: 750,
            height: 226,
            size: 96,
            // Below the way to the shop.
            at: 0.572,
        }),
    高级: () => offer({ ...pass, height: 300, size: 180, at: 0.8 }),
    // The left half of the screen in wide windows.
    高级_横: () => offerHead({ ...pass, height: 400, size: 180, at: 0.5 }),
    宝箱_1: chest('#7d8894'),
    宝箱_2: chest('#b0713c'),
    宝箱_3: chest('#b9c4cc'),
    宝箱_4: chest('#e0a23a'),
} satisfies Pictures;
