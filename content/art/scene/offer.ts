import type { Drawing } from '#tools/ui/drawing';
import { faint, lit, mix } from '../color';
import { goods, type Goods } from '../goods';
import { random } from '../random';
import { resized } from '../resized';
import { across, around, blur, down, ellipse, group, line, path, type Point, polygon, rect } from '../svg';

/** What stands in the light, and what lies around it. */
export interface Offer {
    main: Goods;
    /** The first one lies nearest to it, then one to each side in turn. */
    more: readonly Goods[];
    color: string;
    width?: number;
    height?: number;
    /** How large the main thing is; a share of the picture where it is left out. */
    size?: number;
    /** Where the light falls, as a share of the width: texts stand beside it. */
    at?: number;
}

/** In wide windows the picture of an offer fills half the screen: it is drawn so much larger than upright phones show it. */
const SHARPNESS = 1.5;

const COIN: Goods = { kind: 'coin', icon: 'skull-crossed-bones', color: '#e0a23a' };
const GEM: Goods = { kind: 'gem', icon: '', color: '#e0483a' };

/** A counter at night: what is on offer stands in a beam of light, with more of it all around. */
export function offer({
    main,
    more,
    color,
    width = 702,
    height = 300,
    size = Math.min(height * 0.62, width * 0.36),
    at = 0.72,
}: Offer): Drawing {
    const chance = random(width + color.length + main.icon.length * 7);
    const dark = mix('#0b0d10', color, 0.14);
    const [x, floor] = [at * width, height * 0.8];
    const thing = (one: Goods, cx: number, bottom: number, w: number, turn = 0): string =>
        group(
            `transform="translate(${cx - w / 2} ${bottom - w * 0.92}) scale(${w / 120}) rotate(${turn} 60 60)"`,
            goods(one).body,
        );
    const beside = more.map((one, i) => {
        const side = i % 2 ? 1 : -1;
        const far = Math.floor(i / 2);
        return thing(
            one,
            x + side * size * (0.58 + 0.42 * far),
            floor + 14 - 8 * far,
            size * (0.56 - 0.1 * far),
            side * 6,
        );
    });
    const small = Array.from({ length: 16 }, (_, i) => {
        const cx = x + (chance() - 0.5) * size * 3.1;
        const w = 22 + 26 * chance();
        return thing(i % 3 ? COIN : GEM, cx, floor + 18 + 34 * chance(), w, 90 * chance() - 45);
    });
    const rays = Array.from({ length: 9 }, (_, i) => {
        const angle = (i / 9) * 2 * Math.PI + 0.2;
        const end = (turn: number): Point => [
            x + Math.cos(angle + turn) * width * 1.2,
            floor - size * 0.45 + Math.sin(angle + turn) * width * 1.2,
        ];
        return polygon([[x, floor - size * 0.45], end(-0.11), end(0.11)], { fill: lit(color, 0.5), opacity: 0.09 });
    });
    const shelves = [0.22, 0.5].map((share) => {
        const y = height * share;
        const jars = Array.from({ length: Math.ceil(width / 34) }, (__, i) => {
            const h = 18 + 26 * chance();
            return chance() < 0.24
                ? ''
                : rect(i * 34 + 6 * chance(), y - h, 16 + 12 * chance(), h, {
                      fill: mix(dark, color, 0.16 + 0.16 * chance()),
                      round: 3,
                  });
        });
        return jars.join('') + rect(0, y, width, 5, { fill: mix(dark, color, 0.34) });
    });
    return {
        width,
        height,
        body: [
            rect(0, 0, width, height, { fill: down(mix(dark, color, 0.12), mix(dark, color, 0.3), dark) }),
            blur(1.6, ...shelves),
            ...rays,
            ellipse(x, floor - size * 0.4, size * 1.25, size, {
                fill: around(0.5, 0.5, 0.5, faint(lit(color, 0.4), 0.75), faint(color, 0)),
            }),
            rect(0, floor, width, height - floor, { fill: down(mix(dark, color, 0.42), dark) }),
            path(
                line([
                    [0, floor],
                    [width, floor],
                ]),
                { stroke: lit(color, 0.35), width: 2, opacity: 0.6 },
            ),
            ellipse(x, floor + 12, size * 1.1, 26, {
                fill: around(0.5, 0.5, 0.5, faint(lit(color, 0.6), 0.7), faint(color, 0)),
            }),
            ...beside.toReversed(),
            thing(main, x, floor + 22, size * 1.12),
            ...small,
            rect(0, 0, width * 0.5, height, { fill: across(faint(dark, 0.9), faint(dark, 0)) }),
        ].join(''),
    };
}

/** The same for the head of a tab. */
export const offerHead = (what: Offer): Drawing => {
    const drawing = offer(what);
    return resized(drawing, SHARPNESS * drawing.width);
};
