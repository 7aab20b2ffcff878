import { goods, type Goods } from '#content/art/goods';
import { random } from '#content/art/random';
import { resized } from '#content/art/resized';
import { clouds, deadTree, haze, moon, rubble, searchlight, sky, skyline } from '#content/art/scene/layers';
import { across, down, ellipse, rect } from '#content/art/svg';
import type { Drawing, Pictures } from '#tools/ui/drawing';

const thing =
    (icon: string, color: string, kind: Goods['kind'] = 'thing') =>
    (): Drawing =>
        resized(goods({ kind, icon, color }), 88);

interface Season {
    sky: string[];
    city: string;
    ground: string;
    light: string;
    /** What the wind carries: petals, sparks, leaves or snow. */
    flakes: string;
    seed: number;
}

const [WIDTH, HEIGHT, HORIZON] = [750, 200, 150];

/** The city before its wall on a day of the season. */
const season =
    ({ sky: colors, city, ground, light, flakes, seed }: Season) =>
    (): Drawing => {
        const chance = random(seed);
        const flying = Array.from({ length: 90 }, () => {
            const size = 1 + 2.6 * chance();
            return ellipse(WIDTH * chance(), HEIGHT * chance(), size, size * 0.8, { fill: flakes, opacity: 0.75 });
        });
        const lines = { width: WIDTH, base: HORIZON, seed };
        return {
            width: WIDTH,
            height: HEIGHT,
            body: [
                sky(WIDTH, HORIZON, colors, seed),
                moon(600, 56, 30, light),
                clouds(WIDTH, 40, 110, colors[1]!, seed),
                skyline({ ...lines, low: 40, high: 110, color: city, lamps: 0.1, ruins: 0.5, house: 54 }),
                haze(WIDTH, 70, 90, light, 0.4),
                searchlight(470, 140, 14, 150, light),
                skyline({ ...lines, low: 20, high: 64, color: ground, lamps: 0.36, ruins: 0.2, house: 42 }),
                rect(0, HORIZON - 4, WIDTH, HEIGHT - HORIZON + 4, { fill: down(ground, '#0b0d10') }),
                deadTree(690, 190, 120, '#0b0d10', seed),
                rubble(WIDTH, 184, 20, 14, '#0b0d10', seed),
                ...flying,
                rect(0, 0, 420, HEIGHT, { fill: across('#05080e70', '#05080e00') }),
            ].join(''),
        };
    };

/** What the calendar announces, and the seasons. */
export default {
    钻石城争夺: thing('cut-diamond', '#e0483a'),
    城池征收: thing('receive-money', '#f0b43c'),
    阵营金库: thing('strongbox', '#b9c4cc'),
    国战任务: thing('crossed-swords', '#e8705c'),
    战功结算: thing('laurel-crown', '#e0a23a'),
    王者争霸: thing('trophy-cup', '#f0b43c'),
    丧尸围城: thing('shambling-zombie', '#8fa06a'),
    尸潮入侵: thing('raise-zombie', '#7fb45c'),
    首府争夺战: thing('castle', '#c9a06a'),
    擂台: thing('boxing-glove', '#e8705c'),
    战功双倍: thing('medal', '#e0a23a'),
    背景_春: season({
        sky: ['#20344a', '#4a6a7a', '#8fb0a0', '#f0c8b0'],
        city: '#5a7072',
        ground: '#26382e',
        light: '#ffe0d0',
        flakes: '#ffc0d0',
        seed: 11,
    }),
    背景_夏: season({
        sky: ['#102a4a', '#2a5a8a', '#6aa0b0', '#ffd070'],
        city: '#4a6a7a',
        ground: '#22382a',
        light: '#fff0b0',
        flakes: '#ffe27a',
        seed: 23,
    }),
    背景_秋: season({
        sky: ['#2a1a20', '#6a3a2a', '#b06a3a', '#f0a84a'],
        city: '#6a4a3a',
        ground: '#3a2418',
        light: '#ffc070',
        flakes: '#f08a3a',
        seed: 37,
    }),
    背景_冬: season({
        sky: ['#141c2c', '#2c3c54', '#5a7088', '#a8bccc'],
        city: '#56687a',
        ground: '#344252',
        light: '#e0f0ff',
        flakes: '#ffffff',
        seed: 53,
    }),
} satisfies Pictures;
