import { offer } from '#content/art/scene/offer';
import { goods, type Goods } from '#content/art/goods';
import { around, ellipse, group } from '#content/art/svg';
import type { Drawing, Pictures } from '#tools/ui/drawing';

const GEM: Goods = { kind: 'gem', icon: '', color: '#e0483a' };
const [WIDTH, HEIGHT] = [220, 150];

/** So many gems in a heap, in front of what they are kept in. */
function heap(rows: readonly number[], size: number, behind?: Goods): Drawing {
    const thing = (one: Goods, x: number, y: number, w: number, turn = 0): string =>
        group(`transform="translate(${x - w / 2} ${y - w}) scale(${w / 120}) rotate(${turn} 60 60)"`, goods(one).body);
    const gems = rows.flatMap((count, row) =>
        Array.from({ length: count }, (_, i) =>
            thing(
                GEM,
                WIDTH / 2 + (i - (count - 1) / 2) * size * 0.72,
                HEIGHT - 4 - (rows.length - 1 - row) * size * 0.42,
                size,
                ((i * 37 + row * 53) % 30) - 15,
            ),
        ),
    );
    return {
        width: WIDTH,
        height: HEIGHT,
        body: [
            ellipse(WIDTH / 2, HEIGHT * 0.62, 105, 70, {
                fill: around(0.5, 0.5, 0.5, '#ff7a5a90', '#ff5a3a00'),
            }),
            behind ? thing(behind, WIDTH / 2, HEIGHT - 18, 132) : '',
            ...gems,
        ].join(''),
    };
}

/** Diamonds, the more the dearer, and the cards that stand beside them. */
export default {
    钻石_1: () => heap([1], 92),
    钻石_2: () => heap([1, 2], 80),
    钻石_3: () => heap([1, 2, 3], 70),
    钻石_4: () => heap([4], 52, { kind: 'sack', icon: 'cut-diamond', color: '#a05a4a' }),
    钻石_5: () => heap([4, 5], 48, { kind: 'thing', icon: 'open-chest', color: '#c9a06a' }),
    钻石_6: () => heap([5, 6], 46, { kind: 'thing', icon: 'open-treasure-chest', color: '#ffc24a' }),
    月卡: () =>
        offer({
            main: { kind: 'card', icon: 'calendar', color: '#6fb4e8' },
            more: [GEM],
            color: '#3b78a8',
            width: 339,
            height: 200,
            at: 0.7,
        }),
    永久卡: () =>
        offer({
            main: { kind: 'card', icon: 'crown', color: '#e0a23a' },
            more: [GEM],
            color: '#8a6427',
            width: 339,
            height: 200,
            at: 0.7,
        }),
} satisfies Pictures;
