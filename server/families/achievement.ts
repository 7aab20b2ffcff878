import { membersOf } from '../force/members';
import { rankedBy } from '../force/rankings';
import { pageOf } from '../pages';
import type { Family } from '.';

export const achievement: Family = {
    /** By the merit of the year; with `force` only its members. */
    AchievementRank(turn, { force, ...asked }) {
        const all = rankedBy(turn, 'merit', force ? membersOf(turn, force) : undefined);
        const { rows, ...rest } = pageOf(turn, all, asked);
        const tlCmdAchievementRank = rows.map(({ value, name, ...row }) => ({
            ...row,
            roleName: name,
            achievement: value,
        }));
        return { tlCmdAchievementRank, ...rest };
    },
};
