import { offer } from '#content/art/scene/offer';
import type { Goods } from '#content/art/goods';
import type { Drawing, Pictures } from '#tools/ui/drawing';

const GEM: Goods = { kind: 'gem', icon: '', color: '#e0483a' };

const gift = (color: string, main: Goods, more: Goods) => (): Drawing =>
    offer({ main, more: [GEM, more], color, width: 660, height: 330, at: 0.5 });

/** What each kind of gift follows. */
export default {
    礼包_关卡: gift(
        '#8a5a2c',
        { kind: 'thing', icon: 'open-treasure-chest', color: '#e0a23a' },
        { kind: 'thing', icon: 'minigun', color: '#b9c4cc' },
    ),
    礼包_军衔: gift(
        '#3b5f9a',
        { kind: 'thing', icon: 'rank-3', color: '#ffd76e' },
        { kind: 'thing', icon: 'ticket', color: '#c08cf0' },
    ),
    礼包_援军: gift(
        '#a03a2c',
        { kind: 'crate', icon: 'parachute', color: '#8fd16a' },
        { kind: 'thing', icon: 'round-shield', color: '#6fb4e8' },
    ),
} satisfies Pictures;
