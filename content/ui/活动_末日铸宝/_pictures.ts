import { mix } from '#content/art/color';
import { offer } from '#content/art/scene/offer';
import { around, clip, ellipse, rect } from '#content/art/svg';
import type { Drawing, Pictures } from '#tools/ui/drawing';

const COLOR = '#a8402c';
const SIZE = 500;

/** The anvil in the ring of prizes. */
function anvil(): Drawing {
    const [middle, radius, high] = [SIZE / 2, SIZE / 2 - 3, 0.76 * SIZE];
    const { body } = offer({
        main: { kind: 'thing', icon: 'anvil-impact', color: '#e8705c' },
        more: [
            { kind: 'thing', icon: 'warhammer', color: '#b9c4cc' },
            { kind: 'thing', icon: 'barbute', color: '#b9c4cc' },
        ],
        color: COLOR,
        width: SIZE,
        height: high,
        at: 0.5,
    });
    const circle = `M3 ${middle}a${radius} ${radius} 0 0 1 ${2 * radius} 0a${radius} ${radius} 0 0 1 ${-2 * radius} 0z`;
    return {
        width: SIZE,
        height: SIZE,
        body: [
            clip(circle, rect(0, high - 1, SIZE, SIZE, { fill: mix('#0b0d10', COLOR, 0.14) }), body),
            ellipse(middle, middle, radius, radius, {
                fill: around(0.5, 0.5, 0.5, [0.7, '#00000000'], '#0b0d10cc'),
                stroke: mix(COLOR, '#e0a23a', 0.5),
                width: 4,
            }),
        ].join(''),
    };
}

export default { 铸造台: anvil } satisfies Pictures;
