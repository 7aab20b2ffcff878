import { offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    自选豪礼: () =>
        offerHead({
            main: { kind: 'thing', icon: 'choice', color: '#c08cf0' },
            more: [
                { kind: 'coin', icon: 'two-coins', color: '#e889ff' },
                { kind: 'coin', icon: 'two-coins', color: '#ffa34f' },
            ],
            color: '#6a4aa0',
            height: 200,
        }),
} satisfies Pictures;
