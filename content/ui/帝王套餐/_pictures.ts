import { offerHead } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    帝王套餐: () =>
        offerHead({
            main: { kind: 'thing', icon: 'ionic-column', color: '#f0c46a' },
            more: [
                { kind: 'thing', icon: 'crown', color: '#f0b43c' },
                { kind: 'thing', icon: 'closed-doors', color: '#d99a5a' },
            ],
            color: '#b07a20',
            height: 330,
        }),
} satisfies Pictures;
