import { offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    每日礼包: () =>
        offerHead({
            main: { kind: 'thing', icon: 'present', color: '#e8705c' },
            more: [
                { kind: 'gem', icon: '', color: '#e0483a' },
                { kind: 'thing', icon: 'ticket', color: '#c08cf0' },
            ],
            color: '#b07a20',
            height: 200,
        }),
} satisfies Pictures;
