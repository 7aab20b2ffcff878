/*
 * Sends players with nothing in the bag after one task of each kind, from chapter 5 on. Up to
 * chapter 9 the guide comes by itself, and the test watches that it doesn't repeat itself without
 * progress. In later chapters the player asks for the way, and must either get on or be told
 * something. Both compare `standing`, a text of the role's whole state, to see whether anything
 * has changed.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { lackFor } from '#app/game/ctrl/guide/lacks';
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import { chapters, taskId } from '#content/ref/_chapters';
import { runGm } from '#server/gm';
import type { Turn } from '#server/Turn';
import { isFree, touchOnce } from './follow';
import { lackOne } from './lackOne';
import { TestGame } from './TestGame';

/** The chapters whose tasks the player is reminded of, from the first that leaves him free to choose. */
const [FIRST, LAST_LED] = [5, 9];
/**
 * This section is left out of the count of ways, so it may come again with nothing changed.
 */
const REMINDER = 100_000;
const PAUSE = 250;
const LONG_ENOUGH = 60_000;
/** Taps on the bank are reported together. */
const BANK_REPORTS = 3000;

/** Nothing is left to pay with, to use or to lead. */
function emptyBag(turn: Turn): void {
    const { role, now } = turn;
    // The ids are gathered before the first `set`, so the list doesn't depend on what the commands
    // do to the records.
    const held = [role.CmdItem, role.CmdFragment, role.CmdSoldier].flatMap((records) => Object.keys(records));
    const { gold, supplies, power, diamond } = roleProperty;
    for (const id of [...held, gold, supplies, power, diamond]) runGm(turn, `set ${id} 0`);
    // Soldiers who are with a hero are held in his own two numbers, apart from the records emptied
    // above.
    for (const hero of Object.values(role.heroesInWorld))
        Object.assign(hero, { firstSoldierNumber: 0, secondSoldierNumber: 0 });
    // With production counted from now and no gold stored, no earlier income is waiting to be
    // collected.
    for (const one of Object.values(role.CmdBuilding)) Object.assign(one, { lastProduceTime: now, gold: '0' });
    role.line.takenAt = now;
}

/** All that the player has and has reached. */
function standing({ world }: TestGame): string {
    // The guide's own records are blanked, because a guide that merely moves on would otherwise
    // pass for progress.
    const role = world.game.state.roles[DI.CacheMgr.getCmdRole()!.id]!;
    return JSON.stringify({ ...role, CmdGuide: {} });
}

function enter(chapter: number, id: number): Promise<TestGame> {
    return TestGame.enter('late', (turn) => {
        // The bag is emptied last, so that whatever `lackOne` puts into it is gone as well.
        lackOne(turn, turn.ref.RefMgrpieceTask.getRef('id', id)!, chapter);
        emptyBag(turn);
    });
}

/** One for each kind of thing that chapters ask for. */
const kinds = chapters
    .flatMap(({ tasks }, i) => tasks.map((task) => ({ chapter: i + 1, id: taskId(i + 1, task.number), ...task })))
    .filter(({ chapter }) => chapter >= FIRST)
    .filter(
        ({ completeCondition: [one] }, i, all) =>
            all.findIndex((t) => t.completeCondition[0]!.type === one!.type) === i,
    )
    .map(({ chapter, detail, id }) => [chapter, detail, id] as const);

test.each(kinds.filter(([chapter]) => chapter <= LAST_LED))(
    'chapter %i, "%s", with an empty bag: the finger leads nowhere twice before something has changed',
    async (chapter, _, id) => {
        const game = await enter(chapter, id);
        const ways = new Set<string>();
        // The end is set on the game's clock, so it means a minute of play however fast the test
        // runs.
        const end = game.world.game.now + LONG_ENOUGH;
        let last = 0;
        while (game.world.game.now < end && !DI.ModelMgr.ModelChapterTask.isFinished(id)) {
            const section = DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()?.getRefId() ?? 0;
            // A way counts when its section begins, not while it goes on. Section 6800 twice with
            // the same standing fails, but after a single coin gained it is a new way. Between
            // guides `last` falls back to 0, so a restart of the same section counts too.
            if (section !== last && section && section !== REMINDER) {
                const way = `${section} ${standing(game)}`;
                expect(ways.has(way)).toBe(false);
                ways.add(way);
            }
            last = section;
            touchOnce(game);
            await game.run(PAUSE);
        }
    },
);

test.each(kinds.filter(([chapter]) => chapter > LAST_LED))(
    'chapter %i, "%s", with an empty bag: whoever asks for the way gets on, or reads what is missing',
    async (chapter, _, id) => {
        const game = await enter(chapter, id);
        // The tip is only recorded and not shown. The spy is cleared before each way, so an
        // earlier tip can't stand in for a later one.
        const tell = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip').mockReturnValue();
        onTestFinished(() => tell.mockRestore());
        for (let ways = 0; ways < 3 && !DI.ModelMgr.ModelChapterTask.isFinished(id); ways++) {
            const before = standing(game);
            tell.mockClear();
            (await game.open('ChapterTask')).tap('task_list.1.btn_goto');
            const end = game.world.game.now + LONG_ENOUGH;
            await game.run(1000);
            while (game.world.game.now < end && !isFree(game)) {
                touchOnce(game);
                await game.run(PAUSE);
            }
            // Whoever neither changed anything nor read a tip on this way was left without help.
            expect(standing(game) !== before || tell.mock.calls.length > 0).toBe(true);
        }
        // Taps on the bank that are still unreported get the time to go out before the test ends.
        await game.run(BANK_REPORTS);
    },
);

test('whoever has nobody to send out needs heroes first', async () => {
    await TestGame.enter('new');
    expect(lackFor([{ type: enumCondition.marches, subType: 0 }])?.first?.type).toBe(enumCondition.heroes);
});
