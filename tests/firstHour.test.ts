/*
 * Plays the tutorial as a player would. Tests enter a game, shape the role on the server through a
 * `Turn` before play begins, and let `follow` tap what `pointedAt` finds until a condition holds.
 * Sections are started by hand with `excuteGuideByRefId` or have to begin by themselves. Results
 * are read from the client's models, from the server's state and from the interface. Time limits
 * are measured on the world's own clock.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { scripts } from '#app/game/ctrl/guide/Script';
import { areaOf } from '#app/game/ctrl/guide/steps/cityMoves';
import { NOBODY } from '#app/game/model/world/cityRules';
import { UIMgr } from '#framework/layer/UIMgr';
import { runGm } from '#server/gm';
import { grant } from '#server/player/goods';
import type { Turn } from '#server/Turn';
import { equip, follow, isFree, pointedAt, touchOnce } from './follow';
import { TestGame } from './TestGame';

const MINUTE = 60_000;
const DOSE = 212_005;

test('whoever taps only what is pointed at, and reads slowly, ends the fifth chapter within twenty minutes', async () => {
    const game = await TestGame.enter('new', (turn) => void (turn.role.isGuided = true));
    const { ModelChapterTask, ModelGuide } = DI.ModelMgr;
    const start = game.world.game.now;
    // Shared by both calls of `follow`, so each kind of window is read slowly just once. With
    // eleven kinds in `CLOSES` at 6000 ms each, reading costs at most 66 seconds of the twenty
    // minutes.
    const read = new Set<string>();
    await follow(game, () => ModelChapterTask.curPieceId >= 2, read);
    expect(game.world.game.now - start).toBeLessThan(5 * MINUTE);
    expect(DI.CacheMgr.getTlCmdHero().map(({ resId }) => resId)).toEqual([610001, 620011]);
    await follow(game, () => ModelChapterTask.curPieceId >= 6, read);
    expect(game.world.game.now - start).toBeLessThan(20 * MINUTE);
    // Keeps the ids that are not finished, so a failure names the sections that were missed.
    expect([1000, 1002, 1100, 1200, 3200].filter((id) => !ModelGuide.getIsFinish(id))).toEqual([]);
    expect(ModelChapterTask.cureTimes).toBe(4);
});

test('whoever taps everything twice, and reads nothing, opens nothing by mistake', async () => {
    const game = await TestGame.enter('new', (turn) => void (turn.role.isGuided = true));
    const start = game.world.game.now;
    while (DI.ModelMgr.ModelChapterTask.curPieceId < 4) {
        // Found once for both taps: the second lands on the same spot even if the first has
        // already closed or moved what was there.
        const at = pointedAt(game);
        for (let tap = 0; at && tap < 2; tap++) {
            touchOnce(game, at);
            await game.run(100);
        }
        // Needed when nothing is pointed at: without it such a round would take no time, and the
        // loop would spin without the game moving on.
        await game.run(100);
        expect(UIMgr.instance.checkProxyByName('ItemInfo')).toBe(false);
        // Also ends the loop if the tutorial gets stuck, since the chapter would then never reach
        // 4.
        expect(game.world.game.now - start).toBeLessThan(6 * MINUTE);
    }
});

test('in the ninth chapter whoever taps only what is pointed at sends a hero out, though few soldiers are trained', async () => {
    const INFANTRY = 500001;
    const game = await TestGame.enter('new', (turn) => {
        turn.role.isGuided = true;
        // Taken before the commands run, so the check below counts what they add to this very
        // array.
        const { doneTasks } = turn.role;
        // The jump comes first: the three tasks belong to the chapter it leads to.
        for (const line of ['jumpPiece 9', 'piece 1', 'piece 2', 'piece 3']) runGm(turn, line);
        expect(doneTasks).toHaveLength(3);
        grant(
            turn,
            [610001, 620011, INFANTRY].map((resId) => ({ resId, number: resId === INFANTRY ? 500 : 1 })),
        );
    });
    const { ModelChapterTask } = DI.ModelMgr;
    // Both halves matter. The march must no longer be asked for while chapter nine still runs;
    // with the chapter already over, this would never hold and `follow` would fail at its limit of
    // taps.
    await follow(game, () => ModelChapterTask.curPieceId === 9 && !ModelChapterTask.isAskedFor(enumCondition.marches));
});

test('whoever is sent to shoot first uses what waits at the line: the gun rises, heroes join, and the trigger pulls itself', async () => {
    const game = await TestGame.enter('new', (turn) => {
        equip(turn, 8);
        turn.role.line.sectionId = 40;
        turn.role.counts[`${enumCondition.goldEarned} 0`] = 60_000;
        grant(
            turn,
            [610001, 620011, 610003].map((resId) => ({ resId, number: 1 })),
        );
    });
    // Looked up anew at every call, so later checks see the server's present state and not an old
    // copy.
    const role = () => game.world.game.state.roles[DI.CacheMgr.getCmdRole()!.id]!;
    // The gun's level and the number of filled places in the team: [1, 0] before the guide, [3, 3]
    // once the three granted heroes stand in line.
    const arms = () => [role().gun.level, role().line.team.filter(Boolean).length];
    expect(arms()).toEqual([1, 0]);
    expect(DI.CtrlMgr.CtrlGuide.excuteGuideByRefId(3000)).toBe(true);
    // An end that lies in the future means the gun is firing by itself, which is the last thing
    // this guide leads to.
    await follow(game, () => role().gun.endTime > game.world.game.now);
    expect(arms()).toEqual([3, 3]);
});

/**
 * Undefined while no section runs. It is asked anew each time, because another section may have
 * taken over.
 */
const finger = () => DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()?.gcom_guide;

test('what is pointed at comes back when the phone has been turned', async () => {
    const game = await TestGame.enter('new', (turn) => void (turn.role.isGuided = true));
    // He is to go through the gate.
    await follow(game, () => DI.ModelMgr.ModelGuide.getIsFinish(1000) && finger()?.isInSight);
    await game.hold(844, 390);
    expect(finger()?.isInSight).toBe(true);
    await game.hold(390, 844);
    expect(finger()?.isInSight).toBe(true);
    // Being in sight isn't enough: the finger must still point at the right place, so that
    // following it opens the battle.
    await follow(game, () => UIMgr.instance.checkProxyByName('BattlePVE'));
});

test('a lot that is pointed at lies beside the bars when the phone has been turned', async () => {
    const game = await TestGame.enter('new', (turn) => equip(turn, 4));
    await game.hold(390, 844);
    expect(DI.CtrlMgr.CtrlGuide.excuteGuideByRefId(10_005)).toBe(true);
    await game.until(() => finger()?.isInSight);
    await game.run(1000);
    // The lot is fetched before the turn, but its centre is worked out after it, so the point
    // checked is where the lot lies on the turned screen.
    const lot = areaOf(7)()!;
    await game.hold(844, 390);
    const { x, y } = lot.localToGlobal(lot.width / 2, lot.height / 2);
    expect(UIMgr.instance.hasBarAt(x, y)).toBe(false);
});

/** All that the ninth chapter asks for before it sends heroes out. */
const toMarches = ({ role, ref }: Turn): void => {
    // Chapter nine's first three tasks are entered with their reward still to be fetched, without
    // playing them.
    for (const { id } of ref.RefMgrpieceTask.getTlRef('chapterId', 9)!.slice(0, 3)) {
        role.tasks[id] = { id, tlCmdTaskCondition: [], cmdTaskStatusEnum: CmdTaskStatusEnum.TaskStatus_reward };
    }
};

test('whoever is sent out for the first time is shown the world first', async () => {
    const [SIEGE, WORLD] = [6300, 6050];
    const game = await TestGame.enter('new', (turn) => {
        equip(turn, 9);
        // Must follow `equip`, which marks every section of trigger type 0 as finished. Deleting
        // first would be undone by it.
        delete turn.role.CmdGuide[WORLD];
        toMarches(turn);
    });
    const { CtrlGuide } = DI.CtrlMgr;
    // The siege's section is the one asked for, yet the world's section has to come up, as it
    // hasn't been played.
    expect(CtrlGuide.excuteGuideByRefId(SIEGE)).toBe(true);
    await game.until(() => CtrlGuide.isTheGuideRunning(WORLD));
});

const conquerOne = (turn: Turn): void => {
    const { state, ref, role } = turn;
    // The first city that nobody holds and whose type has a reward for occupying it. If there is
    // none, taking the `id` throws and the test fails at once.
    const { id } = Object.values(state.world.CmdWorldCity).find((city) => {
        const { cityType } = ref.RefMgrcity.getRef('id', city.id)!;
        return city.force === NOBODY && ref.RefMgrcityType.getRef('type', cityType)!.occupyReward.length > 0;
    })!;
    runGm(turn, `take ${id} ${role.CmdRole.force}`);
    runGm(turn, `clear ${id}`);
};

// The first two columns fill the test's name. `prepare` is for sections that need more than the
// chapter, such as a fallen city or a piece of equipment.
test.each<[section: number, what: string, chapter: number, prepare?: (turn: Turn) => void]>([
    [3851, 'a building to choose', 6],
    [6050, 'the world', 9, toMarches],
    [6100, 'the first march', 9, toMarches],
    [6200, 'the first war', 9],
    [6600, 'a city that has fallen', 10, conquerOne],
    [8600, 'a new hero', 12],
    [8700, 'something to wear', 13, (turn) => grant(turn, [{ resId: 1160001, number: 1 }])],
    [8750, 'a first piece', 14],
    [8751, 'better equipment', 14],
    [9000, 'a trigger that pulls itself', 6],
    [9002, 'the last pods', 6],
    [9003, 'tactics', 6],
    [9004, 'the arena', 7],
    [9005, 'soldier technology', 9],
])(
    'section %i begins by itself and tells of %s, up to the last tap and out again',
    async (section, _, chapter, prepare) => {
        const game = await TestGame.enter('late', (turn) => {
            equip(turn, chapter);
            delete turn.role.CmdGuide[section];
            // Runs last, on a role that already stands in the right chapter.
            prepare?.(turn);
        });
        // Nothing starts the section here; waiting for it is the proof that it begins by itself.
        await game.until(() => DI.CtrlMgr.CtrlGuide.isTheGuideRunning(section));
        await follow(game, () => DI.ModelMgr.ModelGuide.getIsFinish(section));
        // The section may leave screens open or others may follow, so tapping goes on until no
        // screen is left and at most a reminder points somewhere.
        await follow(game, () => isFree(game));
    },
);

test('the secretary is offered every dose that there is, whatever came between before', async () => {
    const game = await TestGame.enter('late', (turn) => {
        equip(turn, 8);
        // Overrides the full count that `equip` has set. With 3 cures done and 2 doses in hand,
        // the count must reach 5.
        turn.role.counts[`${enumCondition.cures} 0`] = 3;
        runGm(turn, `set ${DOSE} 2`);
    });
    await follow(game, () => DI.ModelMgr.ModelChapterTask.cureTimes === 5);
    await follow(game, () => isFree(game));
});

test('what opened boxes are worth is told while they are open', async () => {
    const POINTS = 2650;
    const game = await TestGame.enter('late', (turn) => {
        equip(turn, 6);
        delete turn.role.CmdGuide[POINTS];
        turn.role.boxPoints = 10_000;
    });
    // Another section is started than the one awaited: the one about points has to come in between
    // by itself.
    expect(DI.CtrlMgr.CtrlGuide.excuteGuideByRefId(10_001)).toBe(true);
    await follow(game, () => DI.ModelMgr.ModelGuide.getIsFinish(POINTS));
    await follow(game, () => isFree(game));
});

test('every step of the tutorial is one that can be played', async () => {
    await TestGame.start();
    // Lists the step types that have no entry in `scripts`, so a failure shows which are missing.
    const unknown = DI.Ref.RefMgrguideSection.getRefAll().flatMap(({ stepJsonName }) => {
        const steps = DI.Ref.find(stepJsonName)!.getRefAll() as { script: { type: string }[] }[];
        return steps.flatMap(({ script }) => script.map(({ type }) => type).filter((type) => !scripts[type]));
    });
    expect(unknown).toEqual([]);
});

test('a lost line leaves its dialog free, and the same step goes on after the login', async () => {
    const game = await TestGame.enter('new', (turn) => void (turn.role.isGuided = true));
    const { CtrlGuide } = DI.CtrlMgr;
    const { ModelGuide } = DI.ModelMgr;
    // Waits until a finger of the next section is in sight, so that the line is lost in the middle
    // of a step.
    await follow(
        game,
        () => ModelGuide.getIsFinish(1000) && CtrlGuide.getRunningGuideSectionMgr()?.gcom_guide?.isInSight,
    );
    const account = DI.ModelMgr.ModelAccount.getUserInfo();
    DI.GameStateMgr.getRunning()!.connectFail();
    const dialog = await game.screen('ConnectFail');
    await game.run(1000);
    // A guide still running could keep the dialog's button from being tapped.
    expect(CtrlGuide.isGuideRunning()).toBe(false);
    dialog.tap('btn_ok');
    await game.until(() => DI.GameStateMgr.getRunning()?.className === 'GameStateLogin');
    // The account must be back before the game is entered again, as this login skips the login
    // screen.
    DI.ModelMgr.ModelAccount.setUserInfo(account);
    DI.GameStateMgr.swtichToRunning();
    await game.until(() => CtrlGuide.isGuideRunning());
    expect(CtrlGuide.isTheGuideRunning(1100)).toBe(true);
});
