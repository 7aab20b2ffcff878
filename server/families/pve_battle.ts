import { enumCondition } from '#app/generated/refGen/RefEnum';
import type { Family } from '.';
import { countOf } from '../counts';

export const pveBattle: Family = {
    PveWeaponInfo: ({ role }) => ({
        cmdPveWeaponInfo: { ...role.gun, goldCollect: String(countOf(role, enumCondition.goldEarned)) },
        tlCmdPveHeroInfo: [],
    }),
};
