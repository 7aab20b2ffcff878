import { enumCondition } from '#app/generated/refGen/RefEnum';
import type { Family } from '.';
import { unpack } from '../player/boxes';
import { spend } from '../player/goods';
import { refuse } from '../Refusal';
import { count, countOf } from '../player/counts';

/** The section of the tutorial that shows boxes, and the step that a finished one stands at. */
const OPENING_BOXES = 1400;
const FINISHED = -1;
const FREE_BOXES = 10;

export const guide: Family = {
    GuideSave({ role, ref }, { tlCmdGuide }) {
        for (const { sectionResId, stepResId } of tlCmdGuide) {
            if (!ref.RefMgrguideSection.getRef('id', sectionResId)) refuse('notFound');
            role.CmdGuide[sectionResId] = { sectionResId, stepResId };
        }
    },

    GuideCureSecretaryInfo: ({ role }) => ({ cureTimes: countOf(role, enumCondition.cures) }),

    GuideCureSecretary(turn) {
        const { role, ref } = turn;
        const cureTimes = countOf(role, enumCondition.cures) + 1;
        const { consume } = ref.RefMgrcureAida.getRef('id', cureTimes) ?? refuse('secretaryIsWell');
        spend(turn, [consume]);
        count(turn, enumCondition.cures);
        return { cureTimes };
    },

    /** A box for nothing, while the tutorial shows how to open one. */
    GuideOpenBox(turn) {
        if (turn.role.CmdGuide[OPENING_BOXES]?.stepResId === FINISHED) refuse('guideOver');
        const [box] = turn.ref.RefMgrspecialBox.getRefAll();
        // Whoever never finishes the section would otherwise live on free boxes.
        const isEnough = countOf(turn.role, enumCondition.boxes) >= FREE_BOXES;
        const tlCmdGoods = isEnough ? [] : unpack(turn, box!.resId);
        return { tlCmdGoods, point: turn.role.boxPoints };
    },
};
