import { aniStepTypes, type AniStepType } from '#app/ref/skillAniRules';
import {
    component,
    flag,
    int,
    soundKey,
    list,
    number,
    optional,
    record,
    table,
    text,
    type Kind,
} from '#tools/ref/table';
import { skillAnis } from './_skillAnis';

const stepType: Kind<AniStepType> = (value) => (aniStepTypes.includes(value) ? undefined : `${value} is no step`);

const effects = optional(
    list(
        record({
            url: component,
            /** "left" or "right": only for units of that side. */
            placeType: optional(text),
            x: optional(int),
            y: optional(int),
            scale: optional(number),
            /** It lies on the ground. */
            ground: optional(flag),
            /** It is added to what lies below, as light is. */
            light: optional(flag),
            /** Milliseconds until it begins; with `spread` up to so many more, for each another number. */
            delay: optional(int),
            spread: optional(int),
        }),
    ),
);

/** The steps of battle animations. Those with the same `ani` play one after the other. */
export default table({
    columns: {
        ani: text,
        type: stepType,
        /** "atk": whoever acts; "own": whom he meets on his own side; "def": his enemies. */
        target: text,
        param: record({
            /** Milliseconds until the next step. */
            time: optional(int),
            /** "hero" or "army" where it isn't as the report says. */
            entityType: optional(text),
            /** A `SoldierAniPlayAction`. */
            action: optional(text),
            /** How far to step forward, and with which ease. */
            distance: optional(int),
            easeType: optional(text),
            /** How long effects fly, and how high. */
            flyTime: optional(int),
            height: optional(int),
            /** Places of a group, from 1 to 9, instead of everybody in it. */
            tlPlaceIdx: optional(list(int)),
            /** Only for whom this effect of the skill meets: 1, 2, ... */
            skillEffectResIdAdd: optional(int),
            /** The component in which numbers rise. */
            url: optional(component),
            strength: optional(int),
            sound: optional(soundKey),
            /** Milliseconds until it sounds. */
            delay: optional(int),
        }),
        tlParam: effects,
        /** Instead of `tlParam` for the front row, for the rear row, and once the armies have met. */
        tlFrontParam: effects,
        tlBackParam: effects,
        tlNearParam: effects,
        tlNearFrontParam: effects,
        tlNearBackParam: effects,
    },
    rows: Object.entries(skillAnis).flatMap(([ani, steps]) => steps.map((step) => ({ ani, ...step }))),
});
