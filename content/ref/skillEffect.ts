import { int, list, optional, record, ref, rowOf, table } from '#tools/ref/table';
import { range } from './_curves';
import { effectsAt, skills } from './_skills';
import attribute from './attribute';

const thousandths = (percent = 0): number => Math.round(10 * percent);

/** What skills do in battle. */
export default table({
    key: ['id'],
    columns: {
        /** 100 × the skill's id + 1, 2, ... */
        id: int,
        /** Whom it meets: an `At`. */
        selectType: int,
        /** What has to hold: `If`. */
        conditionAll: list(record({ type: int, value: int })),
        /** One of three things, all in thousandths. */
        effectParam: record({
            /** Harm, of the attack of whoever acts. */
            harm: optional(int),
            /** Soldiers who come back, of those that the row began with. */
            heal: optional(int),
            /** A better or worse attribute, or a state, for some rounds. */
            attribute: optional(ref('attribute')),
            value: optional(int),
            rounds: optional(int),
        }),
    },
    standsFor: 'nothing',
    rows: skills.flatMap((family) =>
        range(0, family.top).flatMap((level) =>
            effectsAt(family, level).map(({ at, harm, heal, gives, value, rounds, only = [] }, i) => ({
                id: 100 * (family.id + level) + i + 1,
                selectType: at,
                conditionAll: only,
                effectParam: gives
                    ? { attribute: rowOf(attribute, gives).id, value: thousandths(value), rounds }
                    : harm
                      ? { harm: thousandths(harm) }
                      : { heal: thousandths(heal) },
            })),
        ),
    ),
});
