/*
 * Describes attacks as lists of steps: small makers build single steps, and `strikes` strings them
 * together under the names that skills and plain blows use. A list covers the approach, the shot
 * and the impact; `strikeOf` then adds `immune`, `hit`, the marks and, after a lunge, the way
 * back. The order of steps is the order in time, and both the sound and the total length are
 * worked out from it.
 */
import type { AniStepType } from '#app/ref/skillAniRules';
import type { SoundKey } from '#tools/ref/table';
import type { BattleEffect } from '../ui/战斗特效';

/* What battles show of an attack, up to the moment at which it is felt. */

interface Placed {
    x?: number;
    y?: number;
    scale?: number;
    ground?: 1;
    delay?: number;
    spread?: number;
    placeType?: 'left' | 'right';
}

export interface Step {
    type: AniStepType;
    /**
     * Required even where nobody is meant, and `wait` and `shake` then say 'atk'. The value
     * matters to the sound: a 'place' on anyone but 'atk' counts as the moment the strike is felt.
     */
    target: 'atk' | 'own' | 'def';
    param: {
        time?: number;
        action?: string;
        distance?: number;
        easeType?: string;
        /**
         * Separate from `time`, and neither limits the other: `shots` has 130 here and 150 there,
         * `shells` 260 and 250.
         */
        flyTime?: number;
        height?: number;
        tlPlaceIdx?: number[];
        /**
         * `marksOf` sets it to the position of the effect in the skill's list plus one, so the
         * first effect has 1. Harmful effects get no mark but still take up a number.
         */
        skillEffectResIdAdd?: number;
        strength?: number;
        sound?: SoundKey;
        /**
         * Milliseconds before a sound starts. If the strike is felt after 330 ms and the blow lies
         * 200 ms into the sound, it is 130; a negative result throws.
         */
        delay?: number;
    };
    tlParam?: (Placed & { url: string; light?: 1 })[];
}

/** An effect; what is called a light is added to what lies below it. */
export const show = (effect: BattleEffect, placed: Placed = {}) => ({
    url: `ui://战斗特效/${effect}`,
    ...(effect.endsWith('_光') && { light: 1 as const }),
    ...placed,
});
/**
 * `1 as const` in `show` keeps `light` a 1, which `tlParam` demands; a plain number wouldn't fit
 * there.
 */
type Shown = ReturnType<typeof show>;

/**
 * One object shared by many strikes, so changing it in place would change them all. Strikes that
 * begin with a `lunge` leave it out, since that carries the 'attack' action itself.
 */
const attack: Step = { type: 'action', target: 'atk', param: { action: 'attack' } };
/** Those whom a skill couldn't harm. */
export const immune: Step = { type: 'immune', target: 'def', param: { tlPlaceIdx: [5] }, tlParam: [show('护盾_光')] };
export const hit: Step = { type: 'hit', target: 'def', param: {} };
/**
 * `lasting` also uses it to fill an action up to its full time, so 0 is possible.
 */
export const wait = (time: number): Step => ({ type: 'wait', target: 'atk', param: { time } });
/**
 * Comes after the effects on 'def' in each strike that has it, so that nothing shakes before the
 * impact.
 */
const shake = (strength: number): Step => ({ type: 'shake', target: 'atk', param: { strength } });
/** Steps forward while striking. */
const lunge = (time: number, distance: number): Step => ({
    type: 'advance',
    target: 'atk',
    param: { time, distance, action: 'attack', easeType: 'cubicOut' },
});
/**
 * Strikes don't include it themselves: `strikeOf` adds it wherever it finds an 'advance', and a
 * second one would send them back twice.
 */
export const back = (time: number): Step => ({ type: 'back', target: 'atk', param: { time } });
export const on = (target: Step['target'], effects: Shown[], param: Step['param'] = {}): Step => ({
    type: 'place',
    target,
    param,
    tlParam: effects,
});
/**
 * Aimed at 'def', yet not taken for the impact, because only 'hit' and 'place' steps are; the
 * `on('def', …)` after it is.
 */
const fly = (effects: Shown[], param: Step['param']): Step => ({ type: 'fly', target: 'def', param, tlParam: effects });

/** The middle of a group, its corners, and a line through it. */
export const MIDDLE = [5];
/**
 * These constants stand below `immune`, which writes `[5]` out: `MIDDLE` has no value yet when
 * that line runs.
 */
const CORNERS = [1, 3, 7, 9];
const LINE = [2, 5, 8];

/**
 * What comes before the first `on('def', …)` sets when the blow is heard, so shortening a wait
 * there can make `sound` throw, and lengthening one can push the whole past the limit in
 * `lasting`. `barrage` repeats its volley three times and is timed by the first; `none` has no
 * impact and is timed by the `hit` added later. `satisfies` checks the steps but keeps the names
 * for `Strike`.
 */
export const strikes = {
    /** Rifles: everyone fires once. */
    shots: [
        attack,
        wait(220),
        on('atk', [show('枪火_光', { spread: 130, x: 20 })]),
        fly([show('弹道_光', { y: -34, spread: 130 })], { flyTime: 130, time: 150 }),
        on('def', [show('弹着_光', { spread: 120 }), show('弹着', { spread: 120 })]),
    ],
    bolts: [
        attack,
        wait(260),
        fly([show('弩箭_光', { y: -34, spread: 140 })], { flyTime: 240, height: 46, time: 260 }),
        on('def', [show('弹着_光', { spread: 120 }), show('弹着', { spread: 120 })]),
    ],
    firebolts: [
        attack,
        wait(260),
        fly([show('火箭_光', { y: -34, spread: 140 })], { flyTime: 240, height: 56, time: 260 }),
        on('def', [show('小爆炸_光', { scale: 0.7, spread: 160 })], { tlPlaceIdx: [1, 3, 5, 7, 9] }),
        shake(5),
    ],
    shells: [
        attack,
        wait(180),
        on('atk', [show('枪火_光', { scale: 1.8, x: 30, y: 10 }), show('弹着')]),
        fly([show('火箭_光', { y: -30 })], { flyTime: 260, height: 60, time: 250 }),
        on('def', [show('小爆炸_光', { spread: 120 }), show('小爆炸', { spread: 120 })], { tlPlaceIdx: LINE }),
        shake(9),
    ],
    /** With what the dead have. */
    claws: [
        lunge(240, 120),
        wait(120),
        on('def', [show('爪击_光', { spread: 120 })], { tlPlaceIdx: CORNERS }),
        shake(4),
    ],
    ride: [
        on('atk', [show('冲锋', { ground: 1, spread: 160 })]),
        lunge(300, 150),
        on('def', [show('刀光_光', { scale: 0.8, spread: 100 }), show('弹着')], { tlPlaceIdx: LINE }),
        shake(7),
    ],
    cut: [
        on('atk', [show('冲锋', { ground: 1 })], { tlPlaceIdx: MIDDLE }),
        lunge(320, 130),
        on('def', [show('重斩_光')], { tlPlaceIdx: MIDDLE }),
        shake(14),
    ],
    snipe: [
        attack,
        wait(330),
        on('atk', [show('枪火_光', { scale: 2, x: 20 })], { tlPlaceIdx: MIDDLE }),
        on('def', [show('重击_光')], { tlPlaceIdx: MIDDLE }),
        shake(10),
    ],
    barrage: [
        attack,
        wait(150),
        ...[0, 1, 2].flatMap(() => [
            on('atk', [show('枪火_光', { spread: 110, x: 20 })]),
            fly([show('弹道_光', { y: -34, spread: 90 })], { flyTime: 120, time: 120 }),
            on('def', [show('弹着_光', { spread: 100 })]),
        ]),
        on('def', [show('弹着', { spread: 60 })]),
        shake(6),
    ],
    mortar: [
        attack,
        wait(420),
        on('def', [show('爆炸_光', { spread: 260 }), show('爆炸', { spread: 260 })], { tlPlaceIdx: CORNERS }),
        shake(18),
        wait(120),
    ],
    blast: [
        attack,
        wait(360),
        on('def', [show('爆炸_光', { scale: 1.25 }), show('爆炸', { scale: 1.25 })], { tlPlaceIdx: MIDDLE }),
        shake(20),
    ],
    firebomb: [
        attack,
        wait(200),
        fly([show('火箭_光', { y: -40 })], { flyTime: 260, height: 90, time: 260, tlPlaceIdx: MIDDLE }),
        on('def', [show('燃起_光', { scale: 1.3 }), show('小爆炸')], { tlPlaceIdx: MIDDLE }),
        shake(10),
    ],
    lightning: [attack, wait(300), on('def', [show('雷击_光', { spread: 150 })], { tlPlaceIdx: LINE }), shake(12)],
    gas: [attack, wait(260), on('def', [show('毒云')], { tlPlaceIdx: MIDDLE }), wait(120)],
    wave: [
        on('atk', [show('号令_光')], { tlPlaceIdx: MIDDLE }),
        attack,
        wait(320),
        on('def', [show('重击_光', { scale: 1.2 }), show('弹着')], { tlPlaceIdx: MIDDLE }),
        shake(12),
    ],
    /** Nobody is harmed. */
    none: [attack, wait(200)],
} satisfies Record<string, Step[]>;

/**
 * A new strike becomes part of this type by itself, and `SOUNDS` then won't compile until it has a
 * sound for it.
 */
export type Strike = keyof typeof strikes;
