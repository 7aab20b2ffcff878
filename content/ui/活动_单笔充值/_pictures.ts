import type { Goods } from '#content/art/goods';
import { offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

const HEIGHT = 230;
const DIAMOND: Goods = { kind: 'gem', icon: '', color: '#e0483a' };
const theme =
    (color: string, main: Goods, ...more: Goods[]) =>
    (): ReturnType<typeof offerHead> =>
        offerHead({ main, more: [...more, DIAMOND], color, height: HEIGHT });

/** What a run is about. */
export default {
    英雄宝箱: theme(
        '#b07a20',
        { kind: 'thing', icon: 'locked-chest', color: '#f0b43c' },
        { kind: 'book', icon: 'person', color: '#c0503a' },
    ),
    技能: theme(
        '#4a5fa0',
        { kind: 'book', icon: 'crossed-swords', color: '#5c9dff' },
        { kind: 'shard', icon: 'bullseye', color: '#ffa34f' },
    ),
    英雄: theme(
        '#a03a2c',
        { kind: 'shard', icon: 'person', color: '#f5695a' },
        { kind: 'thing', icon: 'police-officer-head', color: '#c9a06a' },
    ),
    强化石: theme(
        '#7a4aa0',
        { kind: 'thing', icon: 'cut-diamond', color: '#f0b43c' },
        { kind: 'thing', icon: 'cut-diamond', color: '#c08cf0' },
    ),
    帝王: theme(
        '#b07a20',
        { kind: 'thing', icon: 'ionic-column', color: '#f0c46a' },
        { kind: 'thing', icon: 'crown', color: '#f0b43c' },
        { kind: 'thing', icon: 'closed-doors', color: '#d99a5a' },
    ),
    陨铁: theme(
        '#a0442c',
        { kind: 'thing', icon: 'warhammer', color: '#c8503a' },
        { kind: 'thing', icon: 'burning-meteor', color: '#f07a3c' },
        { kind: 'thing', icon: 'barbute', color: '#b9766a' },
    ),
} satisfies Pictures;
