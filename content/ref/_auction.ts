import { int, ref, table } from '#tools/ref/table';
import { heroes } from './_heroes';
import { ORANGE, PURPLE, RED } from './_quality';

const PRICES: Record<number, number> = { [PURPLE]: 30_000, [ORANGE]: 50_000, [RED]: 80_000 };
/** Then the season is over. Heroes come again. */
const DAYS = 28;
const { 雪莉: first, ...others } = heroes;

/** One edition of the auction: a hero a day who can be awakened, in an order of its own after the first. */
export function auction(edition: number, fragmentNumber: (day: number) => number = () => 300) {
    const rest = Object.values(others).filter(({ awakened }) => awakened);
    const start = (2 * (edition - 1)) % rest.length;
    const round = [first, ...rest.slice(start), ...rest.slice(0, start)];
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
        rows: Array.from({ length: DAYS }, (_, i) => {
            const { resId, quality } = round[i % round.length]!;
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
