import { component, int, list, number, optional, record, table, text } from '#tools/ref/table';

const effects = optional(
    list(
        record({
            url: optional(component),
            /** "left" or "right": only for heroes of that side. */
            placeType: optional(text),
            x: optional(int),
            y: optional(int),
            scale: optional(number),
        }),
    ),
);

/** The steps of battle animations. Those with the same `ani` play one after the other. */
export default table({
    columns: {
        ani: text,
        /** The kind of the step. */
        type: text,
        /** "atk": the side that acts; all others: whom it meets. */
        target: text,
        param: record({ time: optional(int), delay: optional(int) }),
        tlParam: effects,
        /** Instead of `tlParam` for the front row, for the rear row, and once the armies have met. */
        tlFrontParam: effects,
        tlBackParam: effects,
        tlNearParam: effects,
        tlNearFrontParam: effects,
        tlNearBackParam: effects,
    },
    rows: [],
});
