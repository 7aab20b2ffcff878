import { offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

const HEIGHT = 230;

export default {
    第一轮: () =>
        offerHead({
            main: { kind: 'card', icon: 'calendar-half-year', color: '#f0b43c' },
            more: [
                { kind: 'thing', icon: 'door-ring-handle', color: '#f0b43c' },
                { kind: 'gem', icon: '', color: '#e0483a' },
            ],
            color: '#b07a20',
            height: HEIGHT,
        }),
    第二轮: () =>
        offerHead({
            main: { kind: 'card', icon: 'calendar-half-year', color: '#c8503a' },
            more: [
                { kind: 'thing', icon: 'burning-meteor', color: '#f07a3c' },
                { kind: 'gem', icon: '', color: '#e0483a' },
            ],
            color: '#a0442c',
            height: HEIGHT,
        }),
} satisfies Pictures;
