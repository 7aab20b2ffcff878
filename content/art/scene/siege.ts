/*
 * Paints one fixed picture as a list of SVG strings, joined in painting order, so whatever stands
 * later in the body covers what came before. The sky and ruins come first, then the wall with its
 * towers and fires, then the ground, the crowd and a fade into the page colour. The parts share
 * WALL and GROUND as their measures of height, so moving one of these moves everything that stands
 * on it.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit } from '../color';
import { random } from '../random';
import { around, blur, down, ellipse, num, path, rect } from '../svg';
import { haze, searchlight, sky, skyline } from './layers';

const [WIDTH, HEIGHT] = [750, 470];
/** The colour of the screens that it lies on. */
const PAGE = '#16191d';
/** Where the wall begins, and the ground before it. */
const [WALL, GROUND] = [176, 300];
/**
 * Centres of towers 60 wide, in mirrored pairs around 375. The inner two cover 238 to 298 and 452
 * to 512, which leaves the gate free, as it takes 329 to 421. The order pairs them with FLAGS.
 */
const TOWERS = [88, 268, 482, 662];
/** Of the three forces; one tower has lost its own. */
const FLAGS = ['#5f9f57', '#4d82c4', '#c4524a'];

/** The capital's wall on the evening of the war: it burns, and three forces stand before its gate. */
export function siege(): Drawing {
    return {
        width: WIDTH,
        height: HEIGHT,
        body: [
            sky(WIDTH, GROUND, ['#100b12', '#35141b', '#86351f', '#e9873c'], 41),
            skyline({
                width: WIDTH,
                base: WALL + 30,
                low: 60,
                high: 190,
                lamps: 0.05,
                ruins: 0.8,
                color: '#2b1519',
                seed: 12,
                house: 62,
            }),
            haze(WIDTH, WALL - 40, 90, '#ff9a4a', 0.35),
            searchlight(140, WALL, 70, WALL),
            searchlight(560, WALL, -70, WALL),
            wall(),
            ...TOWERS.map(tower),
            ...[178, 430, 640].map((x, i) => fire(x, WALL - 6, 34 + 10 * i)),
            rect(0, GROUND, WIDTH, HEIGHT - GROUND, { fill: down('#6b3a28', '#2a1a1b', PAGE) }),
            army(),
            rect(0, HEIGHT - 90, WIDTH, 90, { fill: down(faint(PAGE, 0), PAGE) }),
        ].join(''),
    };
}

function wall(): string {
    const [stone, middle] = ['#2a2024', WIDTH / 2];
    // 25 teeth at a step of 30 fill the width of 750 exactly; the count doesn't follow WIDTH. Each
    // reaches 4 below the top of the wall, so no gap shows.
    const teeth = Array.from({ length: 25 }, (_, i) => rect(i * 30 + 4, WALL - 14, 18, 18, { fill: stone }));
    // The glow is centred on GROUND, and its lower half vanishes when siege() lays the ground over
    // it. The gate comes last, so that its arch, with its top at 200, stays bright above the glow.
    return [
        rect(0, WALL, WIDTH, GROUND - WALL, { fill: down(lit(stone, 0.12), '#171114') }),
        ...teeth,
        // Light falls out of the gate.
        ellipse(middle, GROUND, 120, 60, { fill: around(0.5, 0.5, 0.5, faint('#ffb765', 0.8), faint('#ffb765', 0)) }),
        path(`M${middle - 46} ${GROUND}V${WALL + 70}a46 46 0 0 1 92 0V${GROUND}z`, {
            fill: down('#ffd08a', '#e2702c'),
        }),
    ].join('');
}

function tower(x: number, index: number): string {
    // The index comes from map(), as its second argument. The fourth tower finds nothing here and
    // gets neither pole nor cloth.
    const flag = FLAGS[index];
    const top = WALL - 62;
    return [
        rect(x - 30, top, 60, GROUND - top, { fill: down('#33262a', '#150f12') }),
        ...[-30, -6, 18].map((left) => rect(x + left, top - 12, 12, 14, { fill: '#33262a' })),
        rect(x - 5, top + 26, 10, 22, { fill: '#ffb04e', round: 5 }),
        flag
            ? rect(x - 2, top - 74, 4, 64, { fill: '#0f0b0d' }) +
              path(`M${x + 2} ${top - 74}q22 8 46 0v30q-24 8 -46 0z`, { fill: down(lit(flag, 0.2), flag) })
            : '',
    ].join('');
}

/**
 * The point is the foot of the fire, and all but the smoke's shift of 14 grows with the size. At
 * 34 the flame rises about 44, which is 1.3 times the size.
 */
function fire(x: number, y: number, size: number): string {
    return [
        blur(12, ellipse(x + 14, y - 2.2 * size, size, 1.6 * size, { fill: faint('#0b0809', 0.7) })),
        ellipse(x, y - size / 2, 1.6 * size, 1.4 * size, {
            fill: around(0.5, 0.6, 0.5, faint('#ffb04e', 0.75), faint('#ff7a2a', 0)),
        }),
        path(
            `M${x - size / 2} ${y}q${-size / 4} ${-size * 0.7} ${size / 4} ${-size * 1.3}q${size / 8} ${size / 2} ${size / 3} ${size / 4}q${size / 2} ${size / 2} ${-size / 10} ${size}z`,
            { fill: down('#ffe08a', '#ff7a2a') },
        ),
    ].join('');
}

/** Those before the gate, with their backs to us: the nearer, the larger. */
function army(): string {
    // All rows draw from this one source, two numbers for each person: first the place, then the
    // gun. Another call in between would change everyone after it.
    const chance = random(7);
    return [0, 1, 2]
        .flatMap((row) => {
            const size = 11 + 6 * row;
            const y = GROUND + 8 + 26 * row;
            const people = Array.from({ length: 34 - 8 * row }, (_, i) => {
                // Each keeps to the middle part of a column of their own: in the first row,
                // columns are about 22 wide, and the first person stands between 4 and 18.
                const x = (i + 0.2 + 0.6 * chance()) * (WIDTH / (34 - 8 * row));
                const gun =
                    chance() < 0.4 ? `M${num(x + size * 0.7)} ${y + size}l${num(size * 0.5)} ${num(-size * 2.6)}` : '';
                // A stroke of almost no length with round ends shows as a disc as wide as the
                // stroke: that is the head.
                return { head: `M${num(x)} ${y}h.1`, body: `M${num(x)} ${num(y + size * 1.1)}v${size}`, gun };
            });
            const color = ['#1d1012', '#150c0e', '#0c0709'][row]!;
            const round = 'stroke-linecap="round"';
            return [
                path(people.map(({ body }) => body).join(''), { stroke: color, width: size * 1.5, more: round }),
                path(people.map(({ head }) => head).join(''), { stroke: color, width: size, more: round }),
                path(people.map(({ gun }) => gun).join(''), { stroke: color, width: 3, more: round }),
            ];
        })
        .join('');
}
