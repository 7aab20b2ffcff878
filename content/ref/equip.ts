import { flag, int, list, optional, picture, ref, table, text } from '#tools/ref/table';
import { inWords } from './_bonus';
import { range } from './_curves';
import { equips, suits } from './_equips';
import { qualities } from './_quality';
import equipTalent from './equipTalent';

const talents = new Map(equipTalent.rows.map(({ id, attribute }) => [id, attribute]));

/** Equipment, a row for each quality of a piece. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        desc: optional(text),
        type: ref('equipType'),
        /** 0 is the unforged piece. */
        quality: int,
        /** The id of the piece's row for quality 0; the row of quality n has this id + n. */
        commonId: int,
        /** Nothing reads it: what a piece adds makes its wearer stronger. */
        point: int,
        /** The suit; 0 for none. */
        sameType: int,
        /** Rows of `equipTalent`. */
        skillBase: list(ref('equipTalent')),
        /** The colour, a `quality` of `resequipquality`. */
        suitQuality: int,
        icon: picture,
        smallIcon: picture,
        /** 1: forged only on servers that have `equip_exclude_1_7` open. */
        exclude_1_7: optional(flag),
        /** The name of the suit. */
        sameName: optional(text),
        /** What this quality adds. */
        skillDesc: optional(text),
    },
    standsFor: ['name'],
    rows: equips.flatMap(({ id, name, icon, desc, type, quality, suit }) => {
        const picture = `ui://图标_装备_${qualities[quality]!.name}/${icon}_${quality}`;
        return range(0, 5).map((star) => ({
            resId: id + star,
            name,
            desc,
            type,
            quality: star,
            commonId: id,
            point: star,
            sameType: suit,
            skillBase: range(1, star).map((one) => id + one),
            suitQuality: quality,
            icon: picture,
            smallIcon: picture,
            ...(suit && { sameName: suits[suit - 1]!.name }),
            ...(star && { skillDesc: inWords(talents.get(id + star)!) }),
        }));
    }),
});
