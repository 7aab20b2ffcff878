import { flag, keyOf, ref, rowOf, table } from '#tools/ref/table';
import type { Attribute } from './_bonus';
import attribute from './attribute';

const visible: Attribute[] = ['burning', 'poisoned', 'stunned', 'confused', 'shield'];

/** The states that can be seen on soldiers. What skills leave behind besides, changes only numbers. */
export default table({
    key: ['id'],
    columns: {
        id: ref('attribute'),
        /** 1: shows its effect. */
        clientEffectShow: flag,
        effectAni: keyOf('skillEffectAniStep', 'ani'),
    },
    rows: visible.map((key) => ({ id: rowOf(attribute, key).id, clientEffectShow: 1, effectAni: `state_${key}` })),
});
