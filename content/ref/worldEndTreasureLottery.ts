import { goodsList, int, table } from '#tools/ref/table';
import { forDiamonds, type Known } from './_worth';

/** What a slot of the wheel is worth in diamonds, and its chance. */
const PLACES = [
    [60, 2400],
    [400, 600],
    [60, 2400],
    [120, 1500],
    [800, 200],
    [60, 1600],
    [120, 1200],
    [2000, 40],
] as const;

/** Slot by slot, for each round. */
const PRIZES: Known[][] = [
    ['将军回忆录', '高级招募令', '突破石', '合金锭', '王者宝箱', '蓄电池', '战术沙盘', '绝密档案'],
    ['军粮', '人事档案', '精制强化石', '图纸筒', '特别招募令', '招募令', '半封遗书', '绝密档案'],
];

/** World-end treasure lottery pool. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        round: int,
        /** The chance, against the weights of the other rows. */
        weight: int,
        goods: goodsList,
    },
    standsFor: 'nothing',
    rows: PRIZES.flatMap((prizes, i) =>
        prizes.map((name, place) => {
            const [worth, weight] = PLACES[place]!;
            return { id: 10 * (i + 1) + place, round: i + 1, weight, goods: [forDiamonds(name, worth)] };
        }),
    ),
});
