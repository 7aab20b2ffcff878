/*
 * Builds a tall night picture from back to front: sky and ruins, rings of seats, the ground, two
 * floodlights, and fades at the top and bottom. The rings are whole ellipses that shrink towards
 * the ground, and each covers the middle of the one before, so their order makes the stands. Rings
 * and ground take their measures from GROUND, FAR and DEEP and must be changed together.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit, mix } from '../color';
import { iconPath } from '../icon';
import { random } from '../random';
import { around, blur, down, ellipse, group, num, path, rect } from '../svg';
import { haze, moon, sky, skyline } from './layers';

const [WIDTH, HEIGHT] = [750, 1100];
const MIDDLE = WIDTH / 2;
/** The middle of the ground, and how far it reaches. */
const [GROUND, FAR, DEEP] = [770, 430, 150];
/** The colour of the screens that it lies on. */
const PAGE = '#16191d';
const TIERS = 8;

/** A ruined stadium at night, full to the last seat: here the tournament is fought. */
export function stadium(): Drawing {
    return {
        width: WIDTH,
        height: HEIGHT,
        body: [
            rect(0, 0, WIDTH, HEIGHT, { fill: PAGE }),
            sky(WIDTH, 420, ['#0c0a16', '#1c1530', '#3d2a55', '#8a5578'], 17),
            moon(590, 130, 46, '#ecd3e8'),
            skyline({
                width: WIDTH,
                base: 400,
                low: 90,
                high: 300,
                lamps: 0.1,
                ruins: 0.6,
                color: '#2a2140',
                seed: 73,
                house: 70,
            }),
            haze(WIDTH, 230, 150, '#c07aa8', 0.25),
            ...Array.from({ length: TIERS }, (_, i) => tier(i)),
            ground(),
            ...[-1, 1].map(floodlight),
            rect(0, 0, WIDTH, 160, { fill: down(PAGE, faint(PAGE, 0)) }),
            rect(0, HEIGHT - 320, WIDTH, 320, { fill: down(faint(PAGE, 0), [0.8, PAGE], PAGE) }),
        ].join(''),
    };
}

/** A ring of seats, the highest first, with the heads of those who have come. */
function tier(index: number): string {
    // Every tier has its own start, so a change to the heads of one leaves the others as they are.
    const chance = random(40 + index);
    // Falls from 1 for the outermost tier to 1/8 for the innermost. The first is thus 830 by 294
    // around a height of 614, the last about 541 by 186 around 733.
    const share = 1 - index / TIERS;
    const [far, deep] = [FAR + 70 + 330 * share, DEEP + 20 + 124 * share];
    const y = GROUND - 20 - 136 * share;
    const color = mix('#15121f', '#3a2c4c', 1 - share);
    const heads = Array.from({ length: 260 }, () => {
        // A little less than half a turn, from 1.02 to 1.98 times pi. The sine is negative there,
        // and since y grows downwards, the heads sit only along the far side.
        const angle = Math.PI * (1.02 + 0.96 * chance());
        const [x, top] = [MIDDLE + far * 0.985 * Math.cos(angle), y + deep * Math.sin(angle) + 12 + chance() * 10];
        // A head outside the picture becomes an empty text but keeps its place, so the halves
        // below always have 130 entries. The margin of 10 keeps heads that the edge cuts through.
        return x > -10 && x < WIDTH + 10 ? `M${num(x)} ${num(top)}h.1` : '';
    });
    // The angles are random, so the two halves mix along the ring and give a crowd of two colours
    // with just two paths.
    const half = heads.length / 2;
    const crowd = (part: string[], stroke: string): string =>
        path(part.join(''), { stroke, width: 10 - 4 * share, more: 'stroke-linecap="round"' });
    return [
        ellipse(MIDDLE, y, far, deep, { fill: down(lit(color, 0.12), lit(color, -0.4)) }),
        crowd(heads.slice(0, half), mix('#2a2236', '#8a6480', 1 - share)),
        crowd(heads.slice(half), mix('#352a38', '#b98a68', 1 - share)),
    ].join('');
}

/** Sand with a golden ring, and the sign of the fight in it. */
function ground(): string {
    // Scaled less in height than in width, the sign lies flat on the sand. The shift of 128
    // centres a sign 512 units wide at half size.
    const sign = group(
        `transform="translate(${MIDDLE - 128} ${GROUND - 46}) scale(.5 .2)"`,
        path(iconPath('crossed-swords'), { fill: '#f5c46a', opacity: 0.5 }),
    );
    // The dark ellipse is larger but lies 14 lower: both have their top at 620, so its edge shows
    // at the sides and in front, 28 deep, and not at the back.
    return [
        ellipse(MIDDLE, GROUND + 14, FAR + 24, DEEP + 14, { fill: '#0d0b12' }),
        ellipse(MIDDLE, GROUND, FAR, DEEP, { fill: around(0.5, 0.45, 0.6, '#c99a62', '#7d5840', '#38283a') }),
        ellipse(MIDDLE, GROUND, FAR * 0.62, DEEP * 0.62, { stroke: '#f5c46a', width: 5, opacity: 0.6 }),
        ellipse(MIDDLE, GROUND, FAR * 0.56, DEEP * 0.56, { stroke: '#f5c46a', width: 2, opacity: 0.5 }),
        sign,
    ].join('');
}

/** A mast with lamps on one side of the ground; its light falls into the middle. */
function floodlight(side: number): string {
    const [x, y] = [MIDDLE + side * 318, 250];
    const lamps = Array.from({ length: 8 }, (_, i) => {
        // Two rows of four, 22 apart. The halos have a radius of 24, so they run into each other.
        const [lampX, lampY] = [x - 33 + (i % 4) * 22, y + Math.floor(i / 4) * 22];
        return (
            ellipse(lampX, lampY, 24, 24, { fill: around(0.5, 0.5, 0.5, faint('#fff0d0', 0.7), faint('#ffd9a0', 0)) }) +
            ellipse(lampX, lampY, 7, 7, { fill: '#fffaf0' })
        );
    });
    const beam = path(
        `M${x - 34} ${y + 10}L${MIDDLE - side * 190} ${GROUND + 60}H${MIDDLE + side * 250}L${x + 34} ${y + 10}z`,
        { fill: down(faint('#ffe6c0', 0.34), faint('#ffd9a0', 0.02)) },
    );
    // The blurred beam goes first, so that mast, board and lamps stay sharp on top of it.
    return [
        blur(7, beam),
        rect(x - 4, y + 30, 8, 260, { fill: down('#4a4256', '#15121c') }),
        rect(x - 46, y - 14, 92, 50, { fill: '#1a1622', round: 6 }),
        ...lamps,
    ].join('');
}
