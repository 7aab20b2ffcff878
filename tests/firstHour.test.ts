import { expect, onTestFinished, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import { scripts } from '#app/game/ctrl/guide/Script';
import { UIMgr } from '#framework/layer/UIMgr';
import { find } from '#platform/ui/find';
import { runGm } from '#server/gm';
import { count } from '#server/player/counts';
import { grant } from '#server/player/goods';
import { TestGame } from './TestGame';

/** What a player closes with a tap anywhere. */
const CLOSES = [
    'GuideDialog',
    'GuideShowChapter',
    'GuideStroy',
    'GuideOpen',
    'ProxyRewardGet',
    'NewHero',
    'ProxyBuildGetTip',
    'MainCityBuildingChangeSuccess',
];
/** Between two taps of a calm thumb. */
const PAUSE = 250;
const MOST_TAPS = 2000;
const MINUTE = 60_000;

/** Taps what is pointed at, and nothing else. */
async function follow(game: TestGame, isThere: () => unknown): Promise<void> {
    const { touches, width, height } = game.stage;
    const tap = (x: number, y: number): void => {
        touches.begin(1, x, y);
        touches.end(1, x, y);
    };
    for (let taps = 0; !isThere(); taps++) {
        expect(taps).toBeLessThan(MOST_TAPS);
        const guide = DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()?.gcom_guide;
        const top = UIMgr.instance.getRunningByNotRedsident();
        // Nobody speaks while a reward is shown.
        if (top?.className.startsWith('Guide')) expect(UIMgr.instance.checkProxyByName('ProxyRewardGet')).toBe(false);
        if (guide?.isInSight) {
            const box = guide.tm('组件_点击');
            tap(box.x + box.width / 2, box.y + box.height / 2);
        } else if (DI.CtrlMgr.CtrlGoto.getCustomGuideComParent()) {
            const { x, y } = find(DI.guideRoot, 'way.动画_新手引导_手指')!;
            tap(x, y);
        } else if (top && CLOSES.includes(top.className)) tap(width / 2, height - 100);
        else if (top?.className === 'KillSecretary' && guide?.isAway) {
            const { x, y } = DI.CtrlMgr.CtrlGuide.KillSecretary.ui!.com.tm('btn_save').localToGlobal(40, 20);
            tap(x, y);
        }
        await game.run(PAUSE);
    }
}

test('whoever taps only what is pointed at ends the fourth chapter within ten minutes', async () => {
    const game = await TestGame.enter('new', (turn) => void (turn.role.isGuided = true));
    const { ModelChapterTask, ModelGuide } = DI.ModelMgr;
    const start = game.world.game.now;
    await follow(game, () => ModelChapterTask.curPieceId >= 2);
    expect(game.world.game.now - start).toBeLessThan(5 * MINUTE);
    expect(DI.CacheMgr.getTlCmdHero().map(({ resId }) => resId)).toEqual([610001, 620011]);
    await follow(game, () => ModelChapterTask.curPieceId >= 5);
    expect(game.world.game.now - start).toBeLessThan(10 * MINUTE);
    expect([1000, 1100, 1200, 1800, 3200].filter((id) => !ModelGuide.getIsFinish(id))).toEqual([]);
});

test('in the ninth chapter whoever taps only what is pointed at sends a hero out, though few soldiers are trained', async () => {
    const INFANTRY = 500001;
    const game = await TestGame.enter('new', (turn) => {
        turn.role.isGuided = true;
        const { doneTasks } = turn.role;
        for (const line of ['jumpPiece 9', 'piece 1', 'piece 2', 'piece 3']) runGm(turn, line);
        expect(doneTasks).toHaveLength(3);
        grant(
            turn,
            [610001, 620011, INFANTRY].map((resId) => ({ resId, number: resId === INFANTRY ? 500 : 1 })),
        );
    });
    const { ModelChapterTask } = DI.ModelMgr;
    await follow(game, () => ModelChapterTask.curPieceId === 9 && !ModelChapterTask.isAskedFor(enumCondition.marches));
});

test('what is pointed at comes back when the phone has been turned', async () => {
    const game = await TestGame.enter('new', (turn) => void (turn.role.isGuided = true));
    const finger = () => DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()?.gcom_guide;
    // He is to go through the gate.
    await follow(game, () => DI.ModelMgr.ModelGuide.getIsFinish(1000) && finger()?.isInSight);
    const { host } = game.stage;
    const { size } = host;
    onTestFinished(() => {
        host.size = size;
        game.stage.resize();
    });
    const turn = async (how: typeof size): Promise<void> => {
        host.size = how;
        game.stage.resize();
        await game.run(1000);
        expect(finger()?.isInSight).toBe(true);
    };
    await turn(() => ({ width: 844, height: 390, notch: 0, ratio: 1 }));
    await turn(size);
    await follow(game, () => UIMgr.instance.checkProxyByName('BattlePVE'));
});

const hero = () => DI.CacheMgr.getCmdHero(610001);
test.each<[what: string, section: number, isDone: () => unknown]>([
    ['a rank', 10008, () => DI.ModelMgr.ModelRole.CmdRole.militaryRank > 1],
    ['a privilege', 10009, () => DI.CtrlMgr.CtrlMilitaryRank.tlPrivilege.length > 1],
    [
        'a better skill',
        10011,
        () => hero()?.tlCmdHeroSkillType.some((one) => one.tlCmdHeroSkillInfo.some(({ level }) => level > 1)),
    ],
    ['better soldiers', 10012, () => hero()?.cmdHeroSoldierInfo.every(({ grade }) => grade >= 5)],
    ['a first piece of equipment', 8700, () => DI.CacheMgr.getTlCmdEquip().some(({ heroId }) => heroId)],
    ['research', 10014, () => DI.ModelMgr.ModelTech.getLevelingCmdTech()],
])('the tutorial leads all the way to %s', async (_, section, isDone) => {
    const game = await TestGame.enter('new', (turn) => {
        turn.role.isGuided = true;
        const items = turn.ref.RefMgritem.getRefAll().map(({ resId }) => resId);
        grant(
            turn,
            [610001, ...items, roleProperty.gold, roleProperty.power].map((resId) => ({
                resId,
                number: resId === 610001 ? 1 : 1_000_000,
            })),
        );
        if (section === 8700) grant(turn, [{ resId: 1160001, number: 1 }]);
        count(turn, enumCondition.cures, 12);
        for (const line of ['jumpPiece 13', 'completeTask 4']) runGm(turn, line);
    });
    const { CtrlGuide } = DI.CtrlMgr;
    await follow(game, () => DI.ModelMgr.ModelGuide.getIsFinish(1000));
    expect([!!isDone(), CtrlGuide.excuteGuideByRefId(section)]).toEqual([false, true]);
    await follow(game, isDone);
    await game.run(1000);
    UIMgr.instance.unLoadAll();
    await game.run(500);
});

test('every step of the tutorial is one that can be played', async () => {
    await TestGame.start();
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
    await follow(
        game,
        () => ModelGuide.getIsFinish(1000) && CtrlGuide.getRunningGuideSectionMgr()?.gcom_guide?.isInSight,
    );
    const account = DI.ModelMgr.ModelAccount.getUserInfo();
    DI.GameStateMgr.getRunning()!.connectFail();
    const dialog = await game.screen('ConnectFail');
    await game.run(1000);
    expect(CtrlGuide.isGuideRunning()).toBe(false);
    dialog.tap('btn_ok');
    await game.until(() => DI.GameStateMgr.getRunning()?.className === 'GameStateLogin');
    DI.ModelMgr.ModelAccount.setUserInfo(account);
    DI.GameStateMgr.swtichToRunning();
    await game.until(() => CtrlGuide.isGuideRunning());
    expect(CtrlGuide.isTheGuideRunning(1100)).toBe(true);
});
