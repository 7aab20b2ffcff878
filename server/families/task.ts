import { enumCondition } from '#app/generated/refGen/RefEnum';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import type { Family } from '.';
import { grant } from '../player/goods';
import { refuse } from '../Refusal';
import { militaryTasks } from '../player/tasks';

const { TaskStatus_complete, TaskStatus_reward } = CmdTaskStatusEnum;

export const task: Family = {
    // ---- chapters

    TaskPieceInfo(turn) {
        const { pieceId, tasks } = turn.role;
        return { pieceId, tlCmdTask: Object.values(tasks) };
    },

    TaskTakeReward(turn, { id }) {
        const { tasks } = turn.role;
        const one = Object.hasOwn(tasks, id) ? tasks[id]! : refuse('noSuchTask');
        if (one.cmdTaskStatusEnum === TaskStatus_reward) refuse('alreadyTaken');
        if (one.cmdTaskStatusEnum !== TaskStatus_complete) refuse('taskNotDone');
        one.cmdTaskStatusEnum = TaskStatus_reward;
        return { tlCmdTask: [one], tlCmdGoods: grant(turn, turn.ref.RefMgrpieceTask.getRef('id', id)!.rewards) };
    },

    /** Ends the chapter. After the last one the player is in a chapter without tasks. */
    TaskTakePieceReward(turn, { id }) {
        const { role, ref } = turn;
        const { reward } = ref.RefMgrpieceChapter.getRef('id', role.pieceId) ?? refuse('noMoreChapters');
        if (id !== role.pieceId) refuse('chapterTaken');
        if (!Object.values(role.tasks).every((one) => one.cmdTaskStatusEnum === TaskStatus_reward)) {
            refuse('takeTasksFirst');
        }
        role.pieceId++;
        role.tasks = {};
        return { tlCmdGoods: grant(turn, reward), pieceId: role.pieceId };
    },

    /** Some things only the client sees: that a box was opened. All others are counted here, and reporting them changes nothing. */
    TaskPieceComplete({ role }, { id }) {
        const one = Object.hasOwn(role.tasks, id) ? role.tasks[id]! : refuse('noSuchTask');
        if (one.tlCmdTaskCondition[0]!.type === enumCondition.openBox && !role.doneTasks.includes(id)) {
            role.doneTasks.push(id);
        }
    },

    // ---- military ranks

    TaskMilitaryInfo: (turn, { military }) => ({
        tlCmdTask: militaryTasks(turn, military),
        tlPrivilege: turn.role.privileges,
    }),

    // ---- the season's pass

    /** Nobody has begun it yet. */
    TaskBountyInfo: ({ before }) => ({ bountyLevel: 0, bountyExp: 0, season: before.season, active: 0 }),

    /** Neither the days nor the season have tasks yet. */
    TaskInfo: () => ({ tlCmdTask: [], tlCmdTaskRoleDaily: [], tlGiftId: [] }),
};
