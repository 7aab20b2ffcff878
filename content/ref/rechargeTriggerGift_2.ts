import { table } from '#tools/ref/table';
import { gift } from './_triggerGifts';
import { columns } from './rechargeTriggerGift_1';

/** Yuan that must be paid while the gift is on offer, and the section of the defence line after which it is. */
const TARGETS = [
    [6, 50],
    [30, 100],
    [68, 150],
    [128, 200],
    [328, 300],
    [648, 400],
    [328, 600],
    [648, 800],
] as const;
const AFTER_DEFEATS = [6, 6, 30, 30, 68, 68];

/** The same for servers where they aren't bought: whoever buys enough diamonds meanwhile takes them. */
export default table({
    key: ['id'],
    columns,
    rows: [
        ...TARGETS.map(([yuan, section]) => ({ ...gift('section', section, yuan, 4), recharegeDiamond: 10 * yuan })),
        ...AFTER_DEFEATS.map((yuan) => ({ ...gift('defeats', 0, yuan, 3, 1), recharegeDiamond: 10 * yuan })),
    ].map((row, i) => ({ id: i + 9, ...row })),
});
