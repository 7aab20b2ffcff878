import type { Sounds } from '#tools/sound/score';
import { tick } from './_noises';

/** Heard more often than anything else, so there is next to nothing of them. */
export default {
    click1: {
        bar: 0.05,
        room: 0.15,
        level: -9,
        parts: [{ instrument: tick, notes: 'D5', far: 0.05 }],
    },
    close: {
        bar: 0.12,
        room: 0.15,
        level: -9,
        parts: [{ instrument: tick, notes: 'D5 A4', far: 0.05 }],
    },
} satisfies Sounds;
