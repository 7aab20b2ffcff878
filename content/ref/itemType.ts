import { int, table, text } from '#tools/ref/table';

/** Kinds of items. */
export default table({
    key: ['type'],
    columns: { type: int, key: text, name: text },
    standsFor: 'nothing',
    rows: {
        material: { type: 1, name: '材料' },
        /** Opened for what lies in it. */
        chest: { type: 2, name: '宝箱' },
        heroExp: { type: 3, name: '英雄经验' },
        speedUp: { type: 4, name: '加速' },
        resource: { type: 5, name: '资源' },
        tool: { type: 6, name: '道具' },
        ticket: { type: 7, name: '凭证' },
        /** Paid in shops of their own. */
        coin: { type: 9, name: '货币' },
    },
});
