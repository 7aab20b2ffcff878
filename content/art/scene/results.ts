/*
 * Composes the pictures of a won and a lost battle, and the cloth of a flag, as lists of SVG
 * layers painted from back to front. In the two battles, layers that span the picture use the
 * frame's own width, while gate, pole, light and the walkers home have fixed places in `PHONE`
 * coordinates and go through `inMiddle`. Positions of people come from index arithmetic or short
 * tables, and houses and rain from fixed seeds. The darkening for the letters is added last, so it
 * lies over the scene.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint } from '../color';
import { random } from '../random';
import { blur, clip, down, ellipse, num, path, polygon, rect } from '../svg';
import { type Frame, framed, inMiddle, PHONE } from './frame';
import { gatehouse, longWall } from './gatehouse';
import { clouds, deadTree, haze, sky, skyline } from './layers';
import { embers, rays, shine } from './light';
import { standing } from './people';

/* How a battle has ended. Heroes stand before it, and what is said stands below, or beside it in a wide window. */

const MIDDLE = PHONE.width / 2;
/** Where the gate stands, and where the flag goes up. */
const FOOT = 900;
/**
 * In `PHONE` coordinates, so whatever uses it has to be drawn within `inMiddle`. The pole is 330
 * long and ends at 700; the gatehouse is painted after it and stands in front of its foot.
 */
const POLE = { x: 389, top: 370 };
const NIGHT = '#0a0c12';
const GOLD = '#ffc45a';

/** Dark enough for letters above and below. */
const shades = ({ width }: Frame, below: number): string =>
    rect(0, 0, width, 420, { fill: down(faint(NIGHT, 0.85), [0.5, faint(NIGHT, 0.4)], faint(NIGHT, 0)) }) +
    rect(0, below, width, PHONE.height - below, { fill: down(faint(NIGHT, 0), [0.35, faint(NIGHT, 0.9)], NIGHT) });

/** Dawn at the taken gate, and everybody has come. */
export function victory(frame = PHONE): Drawing {
    const { width } = frame;
    // Gives places in mirrored pairs, left then right, the first pair `free` away from the middle.
    // At a width of 900, a step of 96 and 250 free, there are 5 pairs: 200 and 700, 104 and 796,
    // and so on. The count ignores `free`, so the outermost pairs fall outside the picture.
    const aside = (step: number, free: number): number[] =>
        Array.from({ length: Math.ceil(width / 2 / step) }, (_, i) => free + i * step).flatMap((far) => [
            width / 2 - far,
            width / 2 + far,
        ]);
    const crowd = (xs: number[], y: number, height: number): string =>
        xs
            .map((x, i) => {
                // Stepping by 3 through five entries visits each of them once before repeating:
                // cheering, rifle, waving, hammer, cheering. As `aside` lists left and right in
                // turn, the two people of a pair differ.
                const kind = (['cheering', 'waving', 'cheering', 'rifle', 'hammer'] as const)[(i * 3) % 5]!;
                // The remainders scatter people without chance, so the crowd stays the same on
                // each call: up to 11 sideways, 0 to 8 down, and 0.92 to about 1.05 of the height.
                // Person 1 moves 3 right and 4 down.
                return standing(
                    kind,
                    x + ((i * 37) % 23) - 11,
                    y + ((i * 13) % 9),
                    height * (0.92 + ((i * 7) % 5) / 30),
                );
            })
            .join('');
    const stone = { color: '#6a5650', edge: '#ffd08a' };
    const houses = (high: number, color: string, seed: number): string =>
        skyline({ width, base: FOOT - 30, low: high / 3, high, color, lamps: 0.12, ruins: 0.3, seed, house: 84 });
    // The order makes the depth: the small crowd comes before the wall, which is painted over it,
    // and the large one after the ground and the light from the gate, on which it stands. Each
    // haze covers the row of houses before it, so the farther row is veiled twice.
    return framed(
        frame,
        rect(0, 0, width, FOOT + 40, {
            fill: down('#162038', '#3c4468', '#a8647a', '#f0904a', '#ffd27a', '#fff0c0'),
        }),
        inMiddle(frame, shine(MIDDLE, 640, 620, '#fff0b8', 0.85), rays(MIDDLE, 640, 26, 1500, '#ffe2a0', 0.16)),
        clouds(width, 250, 260, '#ffc8a0', 12),
        houses(370, '#b8806a', 21),
        haze(width, 520, 380, '#ffd08a', 0.45),
        houses(240, '#8f6158', 34),
        haze(width, 640, 260, '#ffc070', 0.4),
        crowd(aside(82, 236), FOOT - 128, 64),
        longWall(width, FOOT, 132, stone),
        inMiddle(
            frame,
            rect(POLE.x - 4, POLE.top, 8, 330, { fill: down('#fff0d0', '#a8906a') }),
            ellipse(POLE.x, POLE.top, 9, 9, { fill: '#ffe2a0' }),
            gatehouse(MIDDLE, FOOT, stone),
        ),
        rect(0, FOOT, width, PHONE.height - FOOT, { fill: down('#7a5640', [0.3, '#3a2a28'], NIGHT) }),
        inMiddle(
            frame,
            blur(
                5,
                polygon(
                    [
                        [MIDDLE - 58, FOOT],
                        [MIDDLE + 58, FOOT],
                        [MIDDLE + 350, 1560],
                        [MIDDLE - 350, 1560],
                    ],
                    { fill: down('#ffe2a0', [0.3, faint('#e8a050', 0.6)], faint('#e8a050', 0)) },
                ),
            ),
        ),
        crowd(aside(96, 250), FOOT + 96, 150),
        embers(width, [250, 1250], 60, 7),
        shades(frame, 1120),
    );
}

/** Rain, and one lamp for those who walk home. */
export function defeat(frame = PHONE): Drawing {
    const { width } = frame;
    const horizon = 700;
    const chance = random(30);
    // One streak for each 3 units of width, falling to the left: a length of 50 goes 11 left and
    // 50 down. Starts reach 200 past the right edge, so leaning streaks also enter from there. All
    // are joined into one path, which keeps the opacity even where they cross.
    const rain = Array.from({ length: Math.round(width / 3) }, () => {
        const [x, y, long] = [chance() * (width + 200), chance() * 1350, 26 + chance() * 46];
        return `M${num(x)} ${num(y)}l${num(-long * 0.22)} ${num(long)}`;
    });
    // The three tables below run parallel to the kinds, so a new walker needs an entry in each.
    // Feet farther down go with a larger figure, which makes it look nearer: 838 with 108 at the
    // far left, 900 with 168 in the middle.
    const home = (['waving', 'tied', 'rifle', 'hammer', 'rifle'] as const).map((kind, i) =>
        standing(
            kind === 'waving' ? 'tied' : kind,
            MIDDLE + [-148, -78, 4, 88, 156][i]!,
            [838, 862, 900, 876, 842][i]!,
            [108, 126, 168, 148, 118][i]!,
            '#ffc070',
        ),
    );
    const houses = (high: number, color: string, lamps: number, ruins: number, seed: number): string =>
        skyline({ width, base: horizon - 30, low: high / 3, high, color, lamps, ruins, seed, house: 76 });
    return framed(
        frame,
        sky(width, horizon, ['#090d16', '#121b2a', '#22324a', '#3f5570', '#6a8098'], 0),
        clouds(width, 200, 330, '#4a5c74', 4),
        houses(250, '#42566c', 0, 0.7, 8),
        haze(width, 480, 230, '#6a8098', 0.4),
        houses(160, '#2c3c50', 0.05, 0.5, 15),
        rect(0, horizon, width, PHONE.height - horizon, { fill: down('#2c3a4c', [0.2, '#1a2430'], NIGHT) }),
        inMiddle(
            frame,
            shine(MIDDLE, horizon - 30, 190, '#ffc070', 0.75),
            blur(
                4,
                polygon(
                    [
                        [MIDDLE - 14, horizon],
                        [MIDDLE + 14, horizon],
                        [MIDDLE + 130, 1240],
                        [MIDDLE - 130, 1240],
                    ],
                    { fill: down(faint(GOLD, 0.85), [0.35, faint('#e8a050', 0.3)], faint('#e8a050', 0)) },
                ),
            ),
            rect(MIDDLE - 14, horizon - 48, 28, 48, { fill: down('#fff0c0', GOLD) }),
            ...[
                [210, 1000, 120],
                [660, 940, 90],
                [560, 1120, 150],
            ].map(([x, y, size]) =>
                ellipse(x!, y!, size!, size! * 0.13, { fill: down('#8aa4bc', '#42566c'), opacity: 0.4 }),
            ),
            deadTree(64, 930, 500, '#0a0e14', 5),
            deadTree(850, 900, 440, '#0a0e14', 9),
            ...home,
        ),
        path(rain.join(''), { stroke: '#b8d0e8', width: 2, opacity: 0.26 }),
        rect(0, 0, width, 420, { fill: down(faint(NIGHT, 0.6), faint(NIGHT, 0)) }),
        rect(0, 980, width, PHONE.height - 980, { fill: down(faint(NIGHT, 0), [0.3, faint(NIGHT, 0.85)], NIGHT) }),
    );
}

/** A flag's cloth, white and grey, so that each force can tint it; it hangs from its left edge. */
export function cloth(): Drawing {
    const [width, height] = [181, 127];
    // Only the left side is straight: the path starts and ends at x 2, and closing it draws the
    // edge at the pole.
    const edge = `M2 6C34 -6 58 20 92 10S150 -2 ${width - 2} 12C${width - 12} 44 ${width - 4} 78 ${width - 6} 112C146 98 118 122 88 116S36 106 2 ${height - 4}z`;
    // Each fold is 22 wide at the top and 16, 19 or 22 at the bottom. They run the full height,
    // past the wavy edge, and rely on the clip below to be cut to the cloth.
    const folds = [34, 84, 136].map((x, i) =>
        path(
            `M${x} 0C${x + 12} 40 ${x - 8} 84 ${x + 6} ${height}h${16 + i * 3}C${x + 14} 84 ${x + 34} 40 ${x + 22} 0z`,
            {
                fill: '#5a5a60',
                opacity: 0.32,
            },
        ),
    );
    // The outline is drawn again outside the clip, which would otherwise cut away the outer half
    // of its stroke.
    return {
        width,
        height,
        body:
            clip(edge, path(edge, { fill: down('#ffffff', '#e2e2e4', '#b8b8bc') }), ...folds) +
            path(edge, { stroke: '#00000040', width: 2 }),
    };
}
