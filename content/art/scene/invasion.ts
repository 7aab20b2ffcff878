/*
 * Composes one fixed night picture from the shared layers, with three rows of figures in front of
 * two ruined skylines. The rows are worked out first from a single seeded stream, then set into
 * the list of layers, which is painted from back to front. Both ends fade into PAGE, so the
 * picture has no visible edge on the screen.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint } from '../color';
import { random } from '../random';
import { down, rect } from '../svg';
import { clouds, haze, moon, sky, skyline } from './layers';
import { dead } from './people';

const [WIDTH, HEIGHT, HORIZON] = [750, 900, 560];
/** The colour of the screens that it lies on. */
const PAGE = '#191d21';

/** The dead come out of the ruins, row after row. */
export function invasion(): Drawing {
    const chance = random(23);
    // Listed from far to near, because flatMap keeps the order and later figures cover earlier
    // ones. The count follows from the spacing, with one more to reach past the right edge: 46
    // apart gives 17 + 1 figures, 150 apart gives 5 + 1. Each is shifted by at most a quarter of
    // the spacing.
    const rows = [
        { y: HORIZON + 24, size: 62, apart: 46, color: '#2f4433' },
        { y: HORIZON + 74, size: 112, apart: 84, color: '#1e2d23' },
        { y: HORIZON + 160, size: 190, apart: 150, color: '#121c17' },
    ].flatMap(({ y, size, apart, color }) =>
        Array.from({ length: Math.ceil(WIDTH / apart) + 1 }, (_, i) =>
            dead(i * apart + (chance() - 0.5) * apart * 0.5, y + chance() * 16, size * (0.88 + chance() * 0.24), {
                color,
                eyes: '#c8ff5a',
                right: i * apart < WIDTH / 2,
            }),
        ),
    );
    return {
        width: WIDTH,
        height: HEIGHT,
        body: [
            sky(WIDTH, HORIZON, ['#0c1413', '#16241e', '#2c4433', '#6b8a4c'], 8),
            moon(WIDTH / 2, 300, 150, '#d8e89a'),
            clouds(WIDTH, 240, 220, '#101b18', 6),
            skyline({
                width: WIDTH,
                base: HORIZON,
                low: 70,
                high: 300,
                color: '#33493a',
                lamps: 0,
                ruins: 0.9,
                seed: 31,
                house: 80,
            }),
            haze(WIDTH, HORIZON - 120, 160, '#a8c86a', 0.35),
            skyline({
                width: WIDTH,
                base: HORIZON,
                low: 30,
                high: 170,
                color: '#1f2f26',
                lamps: 0,
                ruins: 0.95,
                seed: 44,
                house: 62,
            }),
            rect(0, HORIZON, WIDTH, HEIGHT - HORIZON, { fill: down('#3f5a3c', '#1b2a20', PAGE) }),
            ...rows,
            rect(0, 0, WIDTH, 170, { fill: down(PAGE, faint(PAGE, 0)) }),
            rect(0, HEIGHT - 300, WIDTH, 300, { fill: down(faint(PAGE, 0), [0.75, PAGE], PAGE) }),
        ].join(''),
    };
}
