import { flag, int, keyOf, table } from '#tools/ref/table';

/** What skills leave behind. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** 1: shows its effect. */
        clientEffectShow: flag,
        effectAni: keyOf('skillEffectAniStep', 'ani'),
    },
    rows: [],
});
