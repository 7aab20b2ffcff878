import type { Goods } from '#content/art/goods';
import { offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

const HEIGHT = 270;
const DIAMOND: Goods = { kind: 'gem', icon: '', color: '#e0483a' };
const theme =
    (color: string, main: Goods, ...more: Goods[]) =>
    (): ReturnType<typeof offerHead> =>
        offerHead({ main, more: [...more, DIAMOND, DIAMOND], color, height: HEIGHT });

/** What a week is about. */
export default {
    钻石: theme('#a03a5a', { kind: 'thing', icon: 'cut-diamond', color: '#e0483a' }),
    帝王: theme(
        '#b07a20',
        { kind: 'thing', icon: 'ionic-column', color: '#f0c46a' },
        { kind: 'thing', icon: 'crown', color: '#f0b43c' },
        { kind: 'thing', icon: 'closed-doors', color: '#d99a5a' },
    ),
    /** The hero stands in the light. */
    英雄: theme('#a03a2c', { kind: 'coin', icon: 'person', color: '#7a2c24' }),
    装备: theme(
        '#4a6a8a',
        { kind: 'thing', icon: 'gear-hammer', color: '#ffa34f' },
        { kind: 'thing', icon: 'metal-bar', color: '#b9c4cc' },
        { kind: 'thing', icon: 'robot-helmet', color: '#ffa34f' },
    ),
    技能: theme(
        '#4a5fa0',
        { kind: 'book', icon: 'crossed-swords', color: '#5c9dff' },
        { kind: 'book', icon: 'bullseye', color: '#ffa34f' },
    ),
    粮食: theme(
        '#5a7a3a',
        { kind: 'crate', icon: 'wheat', color: '#8fd16a' },
        { kind: 'thing', icon: 'battery-pack', color: '#6fb4e8' },
        { kind: 'can', icon: 'canned-fish', color: '#b9c4cc' },
    ),
} satisfies Pictures;
