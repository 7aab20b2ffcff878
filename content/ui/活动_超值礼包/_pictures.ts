import { offer } from '#content/art/scene/offer';
import type { Goods } from '#content/art/goods';
import type { Drawing, Pictures } from '#tools/ui/drawing';

const GEM: Goods = { kind: 'gem', icon: '', color: '#e0483a' };

const pack = (color: string, main: Goods, more: Goods) => (): Drawing =>
    offer({ main, more: [GEM, more], color, height: 236, at: 0.8 });

/** What lies behind each chain of packs. */
export default {
    礼包_钞票: pack(
        '#3f7a4a',
        { kind: 'sack', icon: 'money-stack', color: '#5b8f3d' },
        { kind: 'thing', icon: 'money-stack', color: '#7fb45c' },
    ),
    礼包_招募: pack(
        '#7a4aa0',
        { kind: 'thing', icon: 'ticket', color: '#c08cf0' },
        { kind: 'card', icon: 'person', color: '#f7a945' },
    ),
    礼包_练兵: pack(
        '#8a5a2c',
        { kind: 'book', icon: 'star-medal', color: '#c0503a' },
        { kind: 'book', icon: 'crossed-swords', color: '#3b78a8' },
    ),
    礼包_军械: pack(
        '#4a5a68',
        { kind: 'thing', icon: 'anvil', color: '#b9c4cc' },
        { kind: 'thing', icon: 'metal-bar', color: '#c9a06a' },
    ),
    礼包_加速: pack(
        '#2f7a8a',
        { kind: 'thing', icon: 'sands-of-time', color: '#6fd3e8' },
        { kind: 'thing', icon: 'stopwatch', color: '#8fd16a' },
    ),
    礼包_每日: pack(
        '#b07a20',
        { kind: 'thing', icon: 'present', color: '#e8705c' },
        { kind: 'thing', icon: 'sun', color: '#ffd76e' },
    ),
    礼包_三日: pack(
        '#3b78a8',
        { kind: 'crate', icon: 'wheat', color: '#8fd16a' },
        { kind: 'thing', icon: 'locked-chest', color: '#e0a23a' },
    ),
    礼包_每周: pack(
        '#a03a2c',
        { kind: 'thing', icon: 'open-treasure-chest', color: '#e0a23a' },
        { kind: 'thing', icon: 'ticket', color: '#c08cf0' },
    ),
    礼包_每月: pack(
        '#8a2c5a',
        { kind: 'thing', icon: 'crown', color: '#ffd76e' },
        { kind: 'thing', icon: 'open-chest', color: '#f5695a' },
    ),
} satisfies Pictures;
