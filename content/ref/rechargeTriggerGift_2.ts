import { table } from '#tools/ref/table';
import { gift } from './_triggerGifts';
import { columns } from './rechargeTriggerGift_1';

/** By id, yuan that must be paid while the gift is on offer, and the section of the defence line after which it is. */
const TARGETS: Record<number, [yuan: number, section: number]> = {
    9: [6, 50],
    10: [30, 100],
    11: [68, 150],
    12: [128, 200],
    13: [328, 300],
    14: [648, 400],
    15: [328, 600],
    16: [648, 800],
};
const AFTER_DEFEATS: Record<number, number> = { 17: 6, 18: 6, 19: 30, 20: 30, 21: 68, 22: 68 };

/** The same for servers where they aren't bought: whoever buys enough diamonds meanwhile takes them. */
export default table({
    key: ['id'],
    columns,
    standsFor: ['occasion', 'at'],
    rows: [
        ...Object.entries(TARGETS).map(([id, [yuan, section]]) => ({
            id: Number(id),
            ...gift('section', section, yuan, 4),
            recharegeDiamond: 10 * yuan,
        })),
        ...Object.entries(AFTER_DEFEATS).map(([id, yuan]) => ({
            id: Number(id),
            ...gift('defeats', 0, yuan, 3, 1),
            recharegeDiamond: 10 * yuan,
        })),
    ],
});
