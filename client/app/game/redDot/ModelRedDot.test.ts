/*
 * Plays a game against a test server and checks which badges are lit and told. `play` enters the
 * city and lets the reminder counts come from `counts`, so that a test sets a number there, runs a
 * sweep and looks at the result. Where a test asks a rule with `getIsActive` or `getNumber`, the
 * number is worked out on the spot and no sweep is needed.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { UIMgr } from '#framework/layer/UIMgr';
import { runGm } from '#server/gm';
import { grant } from '#server/player/goods';
import { SkillType } from '#app/ref/skillRules';
import { TestGame } from '#tests/TestGame';
import { canBuildingStarUp, canSkillRise } from './canGrow';
import { RedDotType } from './RedDotType';

/** In which every badge is looked at once. */
const SWEEP = 1050;
/**
 * Added to the id of a building, it gives the id of its fragments: 300001 + 100000 = 400001.
 */
const FRAGMENT = 100_000;
const WORKSHOP = 300001;
const BARRACKS = 310001;
const BRIDGE_KEEPER = 610_001;

/**
 * A type without an entry counts as 0. The mock reads this variable at each call, so a test may
 * replace the object or change one entry.
 */
let counts: { [Type in CmdRemindType]?: number };
beforeEach(() => {
    counts = {};
    // Vitest runs the returned function after the test, so a spy can't leak into the next one.
    return () => void vi.restoreAllMocks();
});

async function play(): Promise<TestGame> {
    const game = await TestGame.enter('city');
    vi.spyOn(DI.CacheMgr, 'getCmdRemind').mockImplementation((type) => {
        const cmdRemindType = Number(type) as CmdRemindType;
        return { cmdRemindType, number: counts[cmdRemindType] ?? 0 };
    });
    // The first look is over before a test adds listeners, so they hear only of what changes
    // later.
    await game.run(SWEEP);
    return game;
}

test('a badge is told when it changes, and only then', async () => {
    const game = await play();
    const told: string[] = [];
    for (const kind of [RedDotType.RDMail, RedDotType.RDMailAll, RedDotType.RDSign]) {
        // `told` is both the log and the caller under which the listeners stand, which is why it
        // is handed to `removeCallerListener` at the end.
        DI.CtrlMgr.CtrlRedDot.eventProxy.addListener(kind, told, () => told.push(RedDotType[kind]));
    }
    const heard = async (): Promise<string[]> => {
        await game.run(SWEEP);
        // Emptying the log means that the next call returns only what came since; sorting makes
        // the order of the looks irrelevant.
        return told.splice(0).toSorted();
    };
    counts = { [CmdRemindType.mail]: 2, [CmdRemindType.mail_battle]: 1 };
    expect(await heard()).toEqual(['RDMail', 'RDMailAll']);
    expect(DI.ModelMgr.ModelRedDot.getRD(RedDotType.RDMailAll)).toMatchObject({ isActive: true, number: 3 });
    expect(await heard()).toEqual([]);
    // The badge stays lit, but its number goes from 2 to 3 and that of the group from 3 to 4, and
    // a new number is news too.
    counts[CmdRemindType.mail] = 3;
    expect(await heard()).toEqual(['RDMail', 'RDMailAll']);
    // The count is still 0, but 0 differs from the -1 written here, so the kind is told once more.
    DI.ModelMgr.ModelRedDot.getRD(RedDotType.RDSign)!.number = -1;
    expect(await heard()).toEqual(['RDSign']);
    DI.CtrlMgr.CtrlRedDot.eventProxy.removeCallerListener(told);
});

test('a badge that a screen has drawn goes out, however soon there is nothing left to do', async () => {
    const game = await play();
    const screen = { destroyed: false };
    let isLit = false;
    counts = { [CmdRemindType.mail]: 1 };
    // `listen` draws with the count 1 before the timer has seen it. The stored number would still
    // be 0, equal to the later count, and nothing would be told; the -1 that `listen` writes makes
    // the next look differ.
    DI.CtrlMgr.CtrlRedDot.listen(screen, RedDotType.RDMail, () => {
        isLit = DI.ModelMgr.ModelRedDot.getRD(RedDotType.RDMail)!.getIsActive();
    });
    expect(isLit).toBe(true);
    counts = {};
    await game.run(SWEEP);
    expect(isLit).toBe(false);
    DI.CtrlMgr.CtrlRedDot.eventProxy.removeCallerListener(screen);
});

test('the gun that can grow is news once the player has settled', async () => {
    const game = await play();
    const tip = vi.spyOn(DI, 'showTaskFinishTip').mockReturnValue();
    counts[CmdRemindType.pve_weapon] = 1;
    // Lit within seconds of the login: the badge comes on without a tip.
    await game.run(SWEEP);
    expect(tip).not.toHaveBeenCalled();
    counts[CmdRemindType.pve_weapon] = 0;
    // The badge has to go out first, as only coming on gives a tip, and the ten seconds after the
    // login have to pass.
    await game.run(10_000);
    counts[CmdRemindType.pve_weapon] = 1;
    // Two sweeps show that a badge which stays lit doesn't repeat its tip.
    await game.run(2 * SWEEP);
    expect(tip).toHaveBeenCalledExactlyOnceWith('您的机枪已达升级条件', false);
});

test('welfare leaves out the daily gift of servers that have none', async () => {
    await play();
    counts = { [CmdRemindType.daily_gift]: 4, [CmdRemindType.sign]: 1 };
    const isOpen = vi.spyOn(DI.ModelMgr.ModelServer, 'getIsSeverActivityOpen');
    const number = (open: boolean): number => {
        isOpen.mockReturnValue(open);
        return DI.ModelMgr.ModelRedDot.getRD(RedDotType.RDWelfareAll)!.getNumber();
    };
    // Daily gift 4 and sign 1 make 5; with the gift closed only the 1 is left.
    expect([number(true), number(false)]).toEqual([5, 1]);
});

test('where a channel hides what is sold, nothing tells of it', async () => {
    const game = await play();
    counts = { [CmdRemindType.shop_choose]: 3, [CmdRemindType.daily_gift]: 1 };
    const lit = () =>
        [RedDotType.RDActAll, RedDotType.RDWelfareAll].map((kind) =>
            DI.ModelMgr.ModelRedDot.getRD(kind)!.getIsActive(),
        );
    expect(lit()).toEqual([true, true]);
    vi.spyOn(DI.ModelMgr.ModelPublicData, 'isFuncHide').mockImplementation((key) => key === 'selfSelectGift');
    expect(lit()).toEqual([false, true]);
    game.world.game.change((turn) => runGm(turn, 'serverDay 9'));
    // Time for the new server day to reach the client before the window is asked for; it must stay
    // away while the gift is hidden.
    await game.run(6000);
    DI.ModelMgr.ModelActivity.popSelfSelectGiftLoginTip();
    await game.run(500);
    expect(UIMgr.instance.checkProxyByName('PopSelfSelectGiftLoginTip')).toBe(false);
    vi.mocked(DI.ModelMgr.ModelPublicData.isFuncHide).mockImplementation((key) => key === 'pay');
    expect(lit()).toEqual([false, false]);
});

test('a building with enough fragments can gain a star, barracks never', async () => {
    await TestGame.enter('city', (turn) => grant(turn, [{ resId: WORKSHOP + FRAGMENT, number: 1000 }]));
    expect([WORKSHOP, WORKSHOP + 1, BARRACKS].map(canBuildingStarUp)).toEqual([true, false, false]);
    expect(DI.ModelMgr.ModelRedDot.getRD(RedDotType.RDBuildingStarUp)!.getIsActive()).toBe(true);
});

test('an empty slot waits for a skill only when one can be learned', async () => {
    const game = await TestGame.enter('city');
    const canLearn = () => canSkillRise(BRIDGE_KEEPER, SkillType.front, 0);
    expect(canLearn()).toBe(false);
    // The rows of the first level, whose prices are what learning costs.
    const skills = DI.Ref.RefMgrskill.getTlRef('type', SkillType.front)!.filter(
        ({ resId, commonId }) => resId === commonId + 1,
    );
    // The prices of all these skills together, so whichever can be taught to this hero can be
    // paid.
    const fragments = skills.flatMap(({ consume }) => consume);
    game.world.game.change((turn) => grant(turn, fragments), DI.CacheMgr.getCmdRole()!.id);
    await game.run(100);
    expect(canLearn()).toBe(true);
});
