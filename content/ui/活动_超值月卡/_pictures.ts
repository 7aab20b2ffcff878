import { offer } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    月卡: () =>
        offer({
            main: { kind: 'card', icon: 'calendar', color: '#6fb4e8' },
            more: [
                { kind: 'gem', icon: '', color: '#e0483a' },
                { kind: 'thing', icon: 'open-chest', color: '#c08cf0' },
            ],
            color: '#3b78a8',
            height: 480,
        }),
} satisfies Pictures;
