import { goods, type Goods } from '#content/art/goods';
import { resized } from '#content/art/resized';
import { offer } from '#content/art/scene/offer';
import type { Drawing, Pictures } from '#tools/ui/drawing';

const SIGN = 72;
const HEIGHT = 170;

/** Where buttons stand to the right, the counter is in the middle. */
const AT = { right: 0.76, middle: 0.58 };

const shop = (color: string, at: keyof typeof AT, main: Goods, ...more: Goods[]) => ({
    sign: (): Drawing => resized(goods(main), SIGN),
    counter: (): Drawing => offer({ main, more, color, height: HEIGHT, at: AT[at] }),
});

const shops = {
    资源: shop(
        '#7a8a3a',
        'right',
        { kind: 'crate', icon: 'wheat', color: '#8fd16a' },
        { kind: 'sack', icon: 'money-stack', color: '#5b8f3d' },
        { kind: 'thing', icon: 'electric', color: '#6fb4e8' },
    ),
    技能: shop(
        '#7a4aa0',
        'right',
        { kind: 'book', icon: 'crossed-swords', color: '#c0503a' },
        { kind: 'book', icon: 'bullseye', color: '#3b78a8' },
        { kind: 'book', icon: 'star-medal', color: '#5b8f3d' },
    ),
    英灵: shop(
        '#8a6427',
        'middle',
        { kind: 'thing', icon: 'medal-skull', color: '#c08cf0' },
        { kind: 'shard', icon: 'person', color: '#f7a945' },
        { kind: 'shard', icon: 'person', color: '#f5695a' },
    ),
    竞技: shop(
        '#a03a2c',
        'middle',
        { kind: 'thing', icon: 'trophy-cup', color: '#f0b43c' },
        { kind: 'thing', icon: 'fire-axe', color: '#b9c4cc' },
        { kind: 'thing', icon: 'kevlar-vest', color: '#8d98a1' },
    ),
    钞票: shop(
        '#3f7a4a',
        'right',
        { kind: 'thing', icon: 'money-stack', color: '#7fb45c' },
        { kind: 'sack', icon: 'coins', color: '#e0a23a' },
        { kind: 'crate', icon: 'open-chest', color: '#e0a23a' },
    ),
    战令: shop(
        '#4a5fa0',
        'right',
        { kind: 'coin', icon: 'token', color: '#c08cf0' },
        { kind: 'thing', icon: 'locked-chest', color: '#e0a23a' },
        { kind: 'thing', icon: 'metal-bar', color: '#b9c4cc' },
    ),
    觉醒: shop(
        '#a0622c',
        'right',
        { kind: 'thing', icon: 'gavel', color: '#d99a5a' },
        { kind: 'shard', icon: 'person', color: '#f7a945' },
        { kind: 'shard', icon: 'person', color: '#e889ff' },
    ),
};

/** The signs of the shops and their counters. */
export default Object.fromEntries(
    Object.entries(shops).flatMap(([name, { sign, counter }]) => [
        [`图标_商店_${name}`, sign],
        [`柜台_${name}`, counter],
    ]),
) as Pictures;
