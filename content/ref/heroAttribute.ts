import { int, ref, table, text } from '#tools/ref/table';
import { bonuses, inWords, raises } from './_bonus';
import { range } from './_curves';
import { heroes } from './_heroes';

/** What legends bring to all of the player's heroes. */
export default table({
    key: ['heroId', 'star'],
    columns: {
        heroId: ref('hero'),
        /** The grade from which on it holds. */
        star: int,
        desc: text,
        attribute: bonuses,
    },
    rows: Object.values(heroes).flatMap(({ resId, legend }) =>
        legend
            ? range(0, 23).map((star) => {
                  const attribute = [raises(legend.raises, legend.first + legend.perStar * star, legend.only)];
                  return { heroId: resId, star: 5 * star, desc: `全体英雄${inWords(attribute)}`, attribute };
              })
            : [],
    ),
});
