import { gotoKey, int, picture, ref, table, text } from '#tools/ref/table';
import { bonuses, inWords, raisesBy, type Attribute, type Only } from './_bonus';
import type { GotoKey } from './_goto';
import { BLUE, ORANGE, PURPLE, RED } from './_quality';

/** Prizes of the tournament have a package of their own. */
const TOURNAMENT = '比武大会_称号';
const OTHERS = '英雄称号_特效';
/** Thousandths that a title is worth, by quality. */
const WORTH = [0, 10, 20, 30, 40, 60];

type Title = [name: string, quality: number, days: number, from: string, ...raises: [Attribute, Only?][]];

/** In the order of ids: new ones go to the end. */
const titles: Title[] = [
    ['全城公认', RED, 30, TOURNAMENT, ['attackRate'], ['defenceRate']],
    ['差一点', ORANGE, 30, TOURNAMENT, ['attackRate'], ['defenceRate']],
    ['第三也行', PURPLE, 30, TOURNAMENT, ['attackRate'], ['defenceRate']],
    ['一人成军', ORANGE, 14, OTHERS, ['attackRate', '前军'], ['crit']],
    ['人形路障', PURPLE, 14, OTHERS, ['defenceRate', '前军'], ['block']],
    ['拆迁办', PURPLE, 14, OTHERS, ['harm']],
    ['夜班标兵', BLUE, 7, OTHERS, ['armyRate']],
    ['还活着', BLUE, 7, OTHERS, ['resistance']],
];

/** Titles for heroes. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        quality: ref('resitemquality'),
        /** How long it stays valid. */
        days: int,
        attribute: bonuses,
        /** What it adds, in words. */
        desc: text,
        /** Where it is to be won. */
        gotoKey,
        icon: picture,
        smallIcon: picture,
        bigIcon: picture,
    },
    standsFor: ['name'],
    rows: titles.map(([name, quality, days, from, ...raises], i) => {
        const icon = `ui://${from}/${name}`;
        const attribute = raises.map((one) => raisesBy(WORTH[quality]!, ...one));
        const place: GotoKey = from === TOURNAMENT ? 'tournament' : 'achievement';
        return {
            resId: 1_300_001 + i,
            name,
            quality,
            days,
            attribute,
            desc: inWords(attribute),
            gotoKey: place,
            icon,
            smallIcon: `${icon}_勋章_小`,
            bigIcon: `${icon}_勋章`,
        };
    }),
});
