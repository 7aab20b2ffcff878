import type { Goods } from '#app/ref/goodsRules';

/** What the operators give away, to whoever knows the code. An id stays its gift's own: it tells who has had it. */
export const giftCodes: readonly { id: number; code: string; goods: readonly Goods[] }[] = [
    {
        id: 1,
        code: '守到天亮',
        goods: [
            { resId: 6, number: 100 },
            { resId: 211001, number: 10 },
            { resId: 210002, number: 5 },
        ],
    },
];
