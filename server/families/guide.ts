import { FINISHED } from '#app/game/model/guide/guideRules';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { Family } from '.';
import { unpack } from '../player/boxes';
import { grant, spend } from '../player/goods';
import { refuse } from '../Refusal';
import { count, countOf } from '../player/counts';
import type { Turn } from '../Turn';

/** The section of the tutorial that shows boxes. */
const OPENING_BOXES = 1400;
const FREE_BOXES = 10;

export const guide: Family = {
    /** What is finished stays so, however often it is played again. */
    GuideSave(turn, { tlCmdGuide }) {
        const { role, ref } = turn;
        for (const { sectionResId, stepResId } of tlCmdGuide) {
            const section = ref.RefMgrguideSection.getRef('id', sectionResId) ?? refuse('notFound');
            if (role.CmdGuide[sectionResId]?.stepResId === FINISHED) continue;
            role.CmdGuide[sectionResId] = { sectionResId, stepResId };
            if (stepResId !== FINISHED || chapterOf(turn, section) !== role.pieceId) continue;
            for (const rewards of Object.values(section.stepRewards)) grant(turn, rewards);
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

/** The chapter in which a section plays. What it shows as a reward is given only then, whatever a client says. */
function chapterOf({ ref }: Turn, { condition }: RefRows['guideSection']): number | undefined {
    const { taskId = 0, chapter } = (condition.find(({ type }) => type === 'checkChapterTask')?.params ?? {}) as {
        taskId?: number;
        chapter?: number;
    };
    return chapter === undefined ? ref.RefMgrpieceTask.getRef('id', taskId)?.chapterId : chapter + 1;
}

/** Whoever wasn't led through his first days never meets the tutorial. */
export function skipTutorial({ role, ref }: Turn): void {
    for (const { id } of ref.RefMgrguideSection.getRefAll()) {
        if (role.CmdGuide[id]?.stepResId !== FINISHED) role.CmdGuide[id] = { sectionResId: id, stepResId: FINISHED };
    }
}
