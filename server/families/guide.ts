import { enumCondition } from '#app/generated/refGen/RefEnum';
import type { Family } from '.';
import { spend } from '../goods';
import { refuse } from '../Refusal';
import { count, countOf } from '../counts';

export const guide: Family = {
    GuideSave({ role, ref }, { tlCmdGuide }) {
        for (const { sectionResId, stepResId } of tlCmdGuide) {
            if (!ref.RefMgrguideSection.getRef('id', sectionResId)) refuse('没有找到该对象');
            role.CmdGuide[sectionResId] = { sectionResId, stepResId };
        }
    },

    GuideCureSecretaryInfo: ({ role }) => ({ cureTimes: countOf(role, enumCondition.cures) }),

    GuideCureSecretary(turn) {
        const { role, ref } = turn;
        const cureTimes = countOf(role, enumCondition.cures) + 1;
        const { consume } = ref.RefMgrcureAida.getRef('id', cureTimes) ?? refuse('秘书已经痊愈');
        spend(turn, [consume]);
        count(turn, enumCondition.cures);
        return { cureTimes };
    },
};
