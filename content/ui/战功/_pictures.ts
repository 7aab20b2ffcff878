import { offer } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

const scene = (height: number, at: number) => () =>
    offer({
        main: { kind: 'thing', icon: 'laurels-trophy', color: '#e0a83a' },
        more: [
            { kind: 'coin', icon: 'crossed-swords', color: '#b9c4cc' },
            { kind: 'gem', icon: '', color: '#e0483a' },
            { kind: 'coin', icon: 'round-shield', color: '#6fb4e8' },
        ],
        color: '#8a3a27',
        width: 750,
        height,
        at,
    });

export default { 封面: scene(256, 0.6), 激活: scene(230, 0.78) } satisfies Pictures;
