import { offer } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    周卡: () =>
        offer({
            main: { kind: 'card', icon: 'calendar-half-year', color: '#8fd16a' },
            more: [
                { kind: 'gem', icon: '', color: '#e0483a' },
                { kind: 'gem', icon: '', color: '#e0483a' },
            ],
            color: '#4a7a3a',
            height: 480,
        }),
} satisfies Pictures;
