import { offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    每日签到: () =>
        offerHead({
            main: { kind: 'card', icon: 'calendar', color: '#8fd16a' },
            more: [
                { kind: 'thing', icon: 'locked-chest', color: '#e0a23a' },
                { kind: 'thing', icon: 'ticket', color: '#c08cf0' },
            ],
            color: '#5a7a3a',
            height: 200,
        }),
} satisfies Pictures;
