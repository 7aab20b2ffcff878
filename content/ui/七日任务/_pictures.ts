import { offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    封面: () =>
        offerHead({
            main: { kind: 'thing', icon: 'robot-helmet', color: '#8fd16a' },
            more: [
                { kind: 'crate', icon: 'locked-chest', color: '#e0a23a' },
                { kind: 'card', icon: 'ticket', color: '#c08cf0' },
            ],
            color: '#2f6a58',
            width: 750,
            height: 230,
            at: 0.8,
        }),
} satisfies Pictures;
