import { FIRST_POD } from '#app/game/model/hero/podRules';
import { goodsId, int, list, rowOf, table, text } from '#tools/ref/table';
import { heroes } from './_heroes';
import { pods, recruits } from './_recruits';
import hero from './hero';
import idConfig from './idConfig';

const { fragmentFormula } = rowOf(idConfig, 'heroFragment');
/** So that chances which several heroes share stay whole. */
const FINE = 1000;

const fragments = (resId: number, name: string) => ({ goodsId: resId + fragmentFormula, goodsName: `${name}碎片` });

/** Whom a recruitment or a sleep pod can bring: all heroes of a colour alike. */
export default table({
    columns: {
        goodsId,
        goodsName: text,
        /** The least and the most. */
        number: list(int),
        poolId: int,
        /** The chance, against the weights of the other rows. */
        weight: int,
    },
    /** Pods are remembered by their places. */
    standsFor: Object.fromEntries(pods.map(({ hero, fragments }, i) => [FIRST_POD + i, `${hero}, ${fragments}碎片`])),
    rows: [
        ...recruits.flatMap(({ chances, heroes: whole }, i) => {
            const ofColour = (shares: Record<number, number>, isWhole: boolean) =>
                Object.entries(shares).flatMap(([quality, chance]) => {
                    const people = hero.rows.filter((row) => !row.ignore && row.quality === Number(quality));
                    return people.map(({ resId, name }) => ({
                        ...(isWhole ? { goodsId: resId, goodsName: name } : fragments(resId, name)),
                        number: isWhole ? [1, 1] : [1, 3],
                        poolId: i + 1,
                        weight: Math.round((FINE * chance) / people.length),
                    }));
                });
            return [...ofColour(chances, false), ...ofColour(whole, true)];
        }),
        ...pods.flatMap(({ hero: name, fragments: more }, i) => {
            const [one, other] = [heroOf(name), heroOf(more)];
            return [
                { goodsId: one, goodsName: name, number: [1, 1], poolId: FIRST_POD + i, weight: 1 },
                { ...fragments(other, more), number: [10, 10], poolId: FIRST_POD + i, weight: 1 },
            ];
        }),
    ],
});

function heroOf(name: string): number {
    return heroes[name as keyof typeof heroes].resId;
}
