/*
 * Shows tasks and pays their rewards, for chapters, for lists such as the daily one, and for the
 * season's pass. Chapter tasks live in role.tasks, one chapter at a time, and the lists in
 * role.lists together with their points. A status moves from uncomplete to complete to reward, and
 * checkDone lets only the middle one through, so a reward is paid once. TaskTakeReward serves
 * chapters and lists alike, while boxes, gifts and pass levels go through the trade code.
 */
import { ALL } from '#app/ref/goodsRules';
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import type { Family } from '.';
import { grant, summedUp } from '../player/goods';
import { refuse } from '../Refusal';
import { checkDay, type ListName, lists, listWith, pointsOf, rowsDone } from '../player/taskLists';
import { militaryTasks, tasksIn } from '../player/tasks';
import { hasPaidPass, levelOfPass, passRewards, passTracks } from '../trade/seasonPass';
import { boughtGifts, boxStates, buyGift, dayBoxes, PASS_LISTS, sevenDayBoxes, takeTasks } from '../trade/taskBoxes';
import { countWaiting, take, takeWaiting, type Track } from '../trade/tracks';
import type { Turn } from '../Turn';

const { TaskStatus_uncomplete, TaskStatus_complete, TaskStatus_reward } = CmdTaskStatusEnum;

export const task: Family = {
    // ---- chapters

    TaskPieceInfo(turn) {
        const { pieceId, tasks } = turn.role;
        return { pieceId, tlCmdTask: Object.values(tasks) };
    },

    TaskTakeReward(turn, { id, type }) {
        // ALL is not the id of a task, so it is sorted out before the lookups. Here `type`
        // matters; for a single id it is ignored.
        if (id === ALL) return takeWholeList(turn, type);
        // Lists are searched first; an id found in none of them must belong to the current
        // chapter.
        const found = listWith(turn, id);
        if (found) return takeFromList(turn, found.name, [found.row]);
        const { tasks } = turn.role;
        const row = turn.ref.RefMgrpieceTask.getRef('id', id);
        // The id comes from the client, and hasOwn keeps inherited properties of the object from
        // passing as tasks.
        const one = row && Object.hasOwn(tasks, id) ? tasks[id]! : refuse('noSuchTask');
        checkDone(one.cmdTaskStatusEnum);
        one.cmdTaskStatusEnum = TaskStatus_reward;
        return { tlCmdTask: [one], tlCmdGoods: grant(turn, row!.rewards) };
    },

    /** Ends the chapter. After the last one the player is in a chapter without tasks. */
    TaskTakePieceReward(turn, { id }) {
        const { role, ref } = turn;
        const { reward } = ref.RefMgrpieceChapter.getRef('id', role.pieceId) ?? refuse('noMoreChapters');
        // A repeated request names the chapter that has just ended, say 4 while the role is in 5,
        // and is refused instead of ending the next one.
        if (id !== role.pieceId) refuse('chapterTaken');
        // The player may have had others, before the chapter was changed.
        const rows = ref.RefMgrpieceTask.getTlRef('chapterId', role.pieceId)!;
        // Goes by the rows of the table, not by the tasks the role holds, so a task that the role
        // lacks also holds the chapter up.
        if (!rows.every((row) => role.tasks[row.id]?.cmdTaskStatusEnum === TaskStatus_reward)) refuse('takeTasksFirst');
        role.pieceId++;
        role.tasks = {};
        return { tlCmdGoods: grant(turn, reward), pieceId: role.pieceId };
    },

    /** Some things only the client sees: that a box was opened. All others are counted here, and reporting them changes nothing. */
    TaskPieceComplete({ role }, { id }) {
        const one = Object.hasOwn(role.tasks, id) ? role.tasks[id]! : refuse('noSuchTask');
        // The id is remembered once, however often the client reports it. The status is not
        // touched here.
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

    TaskBountyInfo(turn) {
        const { level, exp } = levelOfPass(turn);
        const { season } = turn.role.pass;
        return { bountyLevel: level, bountyExp: exp, season, active: Number(hasPaidPass(turn)) };
    },

    TaskBountyRewardInfo: (turn) => ({ tlCmdBountyLevel: passRewards(turn) }),

    TaskBountyTakeReward(turn, { bountyLevel }) {
        // Taken before passRewards is read, so that the levels in the answer show what was just
        // paid.
        const tlCmdGoods = takeWaiting(turn, passTracks, bountyLevel);
        return { tlCmdGoods, tlCmdBountyLevel: passRewards(turn) };
    },

    // ---- lists of tasks

    TaskInfo(turn, { type }) {
        // The first list of a type decides about boxes, gifts and points. Type 3 gives the tasks
        // of season and week, no boxes, and the points of the season.
        const [first, ...more] = LISTS[type] ?? refuse('notFound');
        const boxes = BOXES[first];
        return {
            tlCmdTask: [first, ...more].flatMap((name) => tasksIn(turn, name)),
            tlCmdTaskRoleDaily: boxes ? boxStates(turn, boxes) : [],
            tlGiftId: first === 'sevenDays' ? boughtGifts(turn) : [],
            takeValue: turn.role.lists[first].points,
        };
    },

    TaskRoleDailyTake(turn, { id }) {
        const tlCmdGoods = take(turn, dayBoxes, id);
        return { tlCmdGoods, tlCmdTaskRoleDaily: boxStates(turn, dayBoxes) };
    },

    TaskSevenDayTake(turn, { id }) {
        // Once the seven days are over, neither their boxes nor their gifts can be had.
        if (!lists.sevenDays.run(turn)) refuse('activityOver');
        const tlCmdGoods = take(turn, sevenDayBoxes, id);
        return { tlCmdGoods, tlCmdTaskRoleDaily: boxStates(turn, sevenDayBoxes) };
    },

    TaskSevenDaGiftBuy(turn, { id }) {
        if (!lists.sevenDays.run(turn)) refuse('activityOver');
        const tlCmdGoods = buyGift(turn, id);
        return { tlCmdGoods, tlGiftId: boughtGifts(turn) };
    },
};

/** What can be asked for, by the type that the client gives. */
const LISTS: Partial<Record<number, readonly [ListName, ...ListName[]]>> = {
    0: ['daily'],
    1: ['sevenDays'],
    3: ['season', 'week'],
};
const BOXES: { [Name in ListName]?: Track } = { daily: dayBoxes, sevenDays: sevenDayBoxes };

/**
 * A task of a list may have no stored state yet, and then counts as not done.
 */
function checkDone(status = TaskStatus_uncomplete): void {
    if (status === TaskStatus_reward) refuse('alreadyTaken');
    if (status !== TaskStatus_complete) refuse('taskNotDone');
}

function takeFromList(turn: Turn, name: ListName, rows: ReturnType<typeof rowsDone>) {
    const list = turn.role.lists[name];
    // All rows are checked before the first is paid, so one that is not ready refuses the whole
    // request.
    for (const row of rows) {
        checkDay(turn, row);
        checkDone(list.states[row.id]);
    }
    // Needed for the answer, where the points stand as an entry ahead of the goods. They are added
    // over all rows: two tasks with 10 and 20 show as one entry of 30.
    const points = pointsOf({ rewards: rows.flatMap((row) => row.rewards) });
    const goods = grant(turn, takeTasks(turn, name, rows));
    return {
        tlCmdTask: tasksIn(turn, name).filter(({ id }) => rows.some((row) => row.id === id)),
        tlCmdGoods: points ? [{ id: roleProperty.points, number: String(points) }, ...goods] : goods,
        takeValue: list.points,
    };
}

/** Whatever is done of a list, and what its points have opened. Those of the season's pass go together, with its levels. */
function takeWholeList(turn: Turn, type = -1) {
    // Without a type the default of -1 finds no list, and the request is refused.
    const [asked] = LISTS[type] ?? refuse('notFound');
    const isOfPass = PASS_LISTS.includes(asked);
    // The tasks come before the tracks, because the points they bring can open further boxes and
    // levels, which are then taken in the same request.
    const taken = (isOfPass ? PASS_LISTS : [asked]).map((name) => takeFromList(turn, name, rowsDone(turn, name)));
    const tracks = isOfPass ? [dayBoxes, ...passTracks] : [sevenDayBoxes];
    // With nothing waiting on the tracks, takeWaiting is left out and the tasks are paid alone.
    const opened = tracks.some((track) => countWaiting(turn, track)) ? takeWaiting(turn, tracks, ALL) : [];
    const tlCmdGoods = summedUp([...taken.flatMap((one) => one.tlCmdGoods), ...opened]);
    // Refused only when neither tasks nor tracks gave anything.
    if (!tlCmdGoods.length) refuse('noRewardYet');
    return {
        tlCmdTask: taken.flatMap((one) => one.tlCmdTask),
        tlCmdGoods,
        takeValue: turn.role.lists[asked].points,
    };
}
