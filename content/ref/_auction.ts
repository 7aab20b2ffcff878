import { int, ref, table } from '#tools/ref/table';
import { heroes, type HeroName } from './_heroes';
import { ORANGE, PURPLE, RED } from './_quality';

const PRICES: Record<number, number> = { [PURPLE]: 30_000, [ORANGE]: 50_000, [RED]: 80_000 };
/** Then the season is over. Heroes come again. */
const DAYS = 28;
const FIRST: HeroName = '雪莉';
/** Players have bid on the days of these editions: whoever can be awakened later comes with an edition of his own. */
const OTHERS: readonly HeroName[] = [
    '唐扣',
    '闻笛',
    '纪时',
    '石守桥',
    '顾微',
    '秦溪',
    '段一刀',
    '雷不动',
    '柳一手',
    '桑柚',
    '楚河',
    '常胜',
    '骆青',
    '甄甜',
    '盖九城',
];

/** One edition of the auction: a hero a day who can be awakened, in an order of its own after the first. */
export function auction(edition: number, fragmentNumber: (day: number) => number = () => 300) {
    const start = (2 * (edition - 1)) % OTHERS.length;
    const round = [FIRST, ...OTHERS.slice(start), ...OTHERS.slice(0, start)];
    return table({
        key: ['id'],
        columns: {
            id: int,
            floorPrice: int,
            /** What the shop sells afterwards, and for how many diamonds. */
            fragmentNumber: int,
            shopPrice: int,
            heroId: ref('hero'),
        },
        standsFor: ['heroId'],
        rows: Array.from({ length: DAYS }, (_, i) => {
            const { resId, quality } = heroes[round[i % round.length]!];
            return {
                id: i + 1,
                floorPrice: 5000,
                fragmentNumber: fragmentNumber(i),
                heroId: resId,
                shopPrice: PRICES[quality]!,
            };
        }),
    });
}
