/*
 * Plays the tasks of chapters and military ranks as an obedient player would: tap the way to a
 * task, then only what the guide points at. `goAndDo` carries that out, and most cases differ just
 * in the state that `lackOne` prepares before the game is entered. Each table of cases runs on
 * both lines, with prompt and with late answers. Three further tests set up situations by hand:
 * too few buildings, a held button and a lost fight.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { UIMgr } from '#framework/layer/UIMgr';
import { chapters, taskId } from '#content/ref/_chapters';
import militaryTask from '#content/ref/militaryTask';
import { follow, isFree, pointedAt } from './follow';
import { lackOne } from './lackOne';
import { TestGame } from './TestGame';

/** The first chapter in which nobody is led all the way from the beginning. */
const FIRST = 6;
/** Minutes after which whatever goes on without the player has ended. */
const LONGEST_JOB = 60;
/** How often the chapter may send a player for the same task. */
const MOST_WAYS = 3;

/** Taps what leads to a task, and then only what is pointed at, until it is done and the player is back. */
async function goAndDo(game: TestGame, screen: string, way: string, isDone: () => Promise<boolean>): Promise<void> {
    for (let ways = 0; !(await isDone()); ways++) {
        // `ways` is 0, 1 and 2 for the three permitted rounds. A task still open after them fails
        // here with 3.
        expect(ways).toBeLessThan(MOST_WAYS);
        const start = await game.open(screen);
        await game.until(() => start.proxy.ui?.isComplete);
        start.tap(way);
        await game.run(1000);
        await follow(game, () => isFree(game));
        // Marches arrive, and soldiers are trained.
        for (let minute = 0; minute < LONGEST_JOB && !(await isDone()); minute++) {
            // A task may end by waiting alone, so minutes pass one at a time, up to 60, and stop
            // as soon as it is done.
            await game.sleep(60_000);
            await game.run(500);
        }
    }
    // The task can be done while a guide is still running. The player must also be led out of it,
    // or the test fails to end cleanly.
    await follow(game, () => isFree(game));
}

/** Milliseconds that answers take on a good line, and on a slow one. */
const LINES = [0, 450];
/** Each case on each line. */
const onEachLine = <Case extends readonly unknown[]>(cases: readonly Case[]) =>
    LINES.flatMap((lateness) => cases.map((one) => [...one, lateness] as const));

/**
 * Chapters count from 1 and the index from 0, hence `i + 1`, both in the case and in the task's
 * id.
 */
const tasks = chapters.flatMap(({ tasks: all }, i) =>
    all.map(({ number, detail }) => [i + 1, detail, taskId(i + 1, number)] as const),
);
// The lateness is appended last, so a case reads chapter, text, id, lateness, in the order of the
// title's placeholders. One task gives two cases, with 0 and with 450 ms.
test.each(onEachLine(tasks.filter(([chapter]) => chapter >= FIRST)))(
    'chapter %i leads to the last tap of "%s" (%i), and out again, with answers %i ms late',
    async (chapter, _, id, lateness) => {
        const game = await TestGame.enter('late', (turn) =>
            lackOne(turn, turn.ref.RefMgrpieceTask.getRef('id', id)!, chapter),
        );
        // Set once `enter` has returned, so that this value bears on the way to the task and not
        // on the entry.
        game.world.lateness = lateness;
        const { ModelChapterTask } = DI.ModelMgr;
        // The others are done with.
        await goAndDo(game, 'ChapterTask', 'task_list.1.btn_goto', async () => ModelChapterTask.isFinished(id));
    },
);

test('whoever has too few buildings to raise is led to build another', async () => {
    // The task is found by its text. If no chapter has that text any more, taking the result apart
    // throws at once.
    const [chapter, , id] = tasks.find(([, detail]) => detail === '5座建筑达到60级')!;
    const game = await TestGame.enter('late', (turn) => {
        lackOne(turn, turn.ref.RefMgrpieceTask.getRef('id', id)!, chapter);
        // The task asks for five buildings at level 60. All are put at 58, then the first four on
        // lots 1 to 9 get 60 and the others there get lot 0, which leaves the fifth to be built.
        const buildings = Object.values(turn.role.CmdBuilding);
        for (const one of buildings) one.level = 58;
        const earning = buildings.filter(({ lot }) => lot > 0 && lot < 10);
        for (const [i, one] of earning.entries()) Object.assign(one, i < 4 ? { level: 60 } : { lot: 0 });
    });
    const { ModelChapterTask } = DI.ModelMgr;
    await goAndDo(game, 'ChapterTask', 'task_list.1.btn_goto', async () => ModelChapterTask.isFinished(id));
});

test('whoever holds the button pays for as many levels as he was sent for', async () => {
    const [chapter, , id] = tasks.find(([, detail]) => detail === '5座建筑达到60级')!;
    const game = await TestGame.enter('late', (turn) => {
        lackOne(turn, turn.ref.RefMgrpieceTask.getRef('id', id)!, chapter);
        // A building at 58 goes down to 50, so that ten levels lie before 60 and holding the
        // button has something to do.
        for (const one of Object.values(turn.role.CmdBuilding)) if (one.level === 58) one.level = 50;
    });
    const { ModelChapterTask } = DI.ModelMgr;
    (await game.open('ChapterTask')).tap('task_list.1.btn_goto');
    const isToldToHold = () => DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()?.gcom_guide?.isHole && pointedAt(game);
    await follow(game, isToldToHold);
    const { x, y } = pointedAt(game)!;
    // The touch begins here and ends only three seconds after the task is done. A button that went
    // on paying would lift a building past 60, which the last line would notice.
    game.stage.touches.begin(1, x, y);
    await game.until(() => ModelChapterTask.isFinished(id));
    await game.run(3000);
    game.stage.touches.end(1, x, y);
    expect(Math.max(...DI.CacheMgr.getTlCmdBuilding().map(({ level }) => level))).toBe(60);
});

test('whoever has lost a fight is led to what he lacks, and not back into it before he has grown', async () => {
    const RELICS = 6800;
    const [chapter, , id] = tasks.find(([, detail]) => detail === '通过英雄遗迹第3关')!;
    const game = await TestGame.enter('late', (turn) => {
        lackOne(turn, turn.ref.RefMgrpieceTask.getRef('id', id)!, chapter);
        // Integer keys are listed in ascending order, so the hero with the lowest number is the
        // one who stays.
        for (const hero of Object.keys(turn.role.CmdHero).slice(1)) delete turn.role.CmdHero[Number(hero)];
    });
    const { CtrlGuide } = DI.CtrlMgr;
    const tapWay = async (): Promise<void> => {
        (await game.open('ChapterTask')).tap('task_list.1.btn_goto');
        await game.run(1000);
    };
    await tapWay();
    expect(CtrlGuide.isTheGuideRunning(RELICS)).toBe(true);
    await follow(game, () => !CtrlGuide.isGuideRunning());
    await game.run(1000);
    // Four places were empty.
    expect(UIMgr.instance.getRunningByNotRedsident()?.className).toBe('ProxyHeroZhaomu');
    await tapWay();
    // Nothing has been gained since the fight, so the same tap must not start that guide again.
    expect(CtrlGuide.isTheGuideRunning(RELICS)).toBe(false);
});

const conditions = militaryTask.rows.map(
    ({ id, name, completeCondition }) => [name, id, completeCondition[0]!.type] as const,
);
/**
 * Keeps a condition only if it is the first of its type, so each type is tried with one rank.
 */
const kinds = conditions.filter(([, , kind], i) => conditions.findIndex((one) => one[2] === kind) === i);
test.each(onEachLine(kinds.map(([name, id]) => [name, id] as const)))(
    'a rank that asks for "%s" (%i) leads there, and out again, with answers %i ms late',
    async (_, id, lateness) => {
        // An id ending in 4103 gives 41 - 40 = rank 1, and its last two digits name entry 3 of the
        // list.
        const rank = Math.floor((id % 10_000) / 100) - 40;
        const game = await TestGame.enter('late', (turn) => {
            // One past the last chapter, so that no chapter is the current one.
            lackOne(turn, turn.ref.RefMgrmilitaryTask.getRef('id', id)!, chapters.length + 1);
            turn.role.CmdRole.militaryRank = rank;
        });
        game.world.lateness = lateness;
        await goAndDo(game, 'MilitaryRankMain', `list_condition.${id % 100}.btn_goto`, async () => {
            const answer = DI.ModelMgr.ModelBounty.requestMilitaryTaskInfo(rank, 'quietly');
            // The game goes on while the answer is under way. Afterwards a status of 0 means not
            // done, and any other number means done.
            await game.while(answer);
            return !!(await answer)!.tlCmdTask.find((task) => task.id === id)!.cmdTaskStatusEnum;
        });
    },
);
