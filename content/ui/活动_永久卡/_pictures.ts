import { offer } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    永久卡: () =>
        offer({
            main: { kind: 'card', icon: 'crown', color: '#e0a23a' },
            more: [
                { kind: 'gem', icon: '', color: '#e0483a' },
                { kind: 'thing', icon: 'ticket', color: '#c08cf0' },
            ],
            color: '#8a6427',
            height: 480,
        }),
} satisfies Pictures;
