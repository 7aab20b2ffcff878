import { offer } from '#content/art/scene/offer';
import type { Pictures } from '#tools/ui/drawing';

export default {
    四选一: () =>
        offer({
            main: { kind: 'book', icon: 'person', color: '#3a2c1c' },
            more: [
                { kind: 'shard', icon: 'person', color: '#ffef3a' },
                { kind: 'shard', icon: 'person', color: '#ffef3a' },
                { kind: 'shard', icon: 'person', color: '#ffef3a' },
                { kind: 'shard', icon: 'person', color: '#ffef3a' },
            ],
            at: 0.5,
            color: '#8a6427',
            height: 620,
        }),
} satisfies Pictures;
