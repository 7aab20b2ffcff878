import type { Family } from '.';

export const recharge: Family = {
    RechargeFundInfo: ({ role }) => ({
        buy: false,
        accumulateNum: role.payments.reduce((sum, { rmb }) => sum + rmb, 0),
        receiveRecord: [],
        pveSectionId: 1,
    }),
};
