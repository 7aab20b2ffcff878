import { int, list, mapOf, optional, record, ref, table } from '#tools/ref/table';
import { bonuses, raisesBy } from './_bonus';
import { range } from './_curves';
import { equips, STARS, suits, WORTH } from './_equips';

const PIECE = 1;
const SUIT = 2;
/** The condition that so many of `equipIds` are worn. */
const WORN = 1;

const ofPieces = equips.flatMap(({ id, type, quality }) =>
    range(1, 5).map((star) => ({
        id: id + star,
        type: PIECE,
        commonId: id,
        attribute: [raisesBy(WORTH[quality]!, ...STARS[type]![star - 1]!)],
        condition: [],
        skills: {},
    })),
);

const ofSuits = suits.flatMap((suit, i) => {
    const pieces = equips.filter((piece) => piece.suit === i + 1);
    const worth = 2 * WORTH[pieces[0]!.quality]!;
    return ([3, 5] as const).map((number) => ({
        id: 10 * (i + 1) + number,
        type: SUIT,
        commonId: pieces[0]!.id,
        attribute: (number === 3 ? suit.three : suit.five).map((one) => raisesBy(worth, ...one)),
        condition: [{ type: WORN, value: number, equipIds: pieces.map(({ id }) => id) }],
        skills: {},
    }));
});

/** Talents that come with equipment: those of pieces by the id of their row, those of suits by suit and pieces worn. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** 1 of a piece, 2 of a suit. */
        type: int,
        attribute: bonuses,
        commonId: int,
        condition: list(
            record({
                type: int,
                value: optional(int),
                level: optional(int),
                calcType: optional(int),
                equipIds: optional(list(ref('equip'))),
            }),
        ),
        /** By soldier, the skills that the talent gives. */
        skills: mapOf(list(ref('skill'))),
    },
    standsFor: 'nothing',
    rows: [...ofPieces, ...ofSuits],
});
