/*
 * Plays the defence line from end to end: each test enters a TestGame, some after preparing the
 * player on the server, then acts through taps or jumps and checks screens, models and battle
 * data. Game time passes in run(), until(), while() and sleep(), so effects are looked for after
 * one of these. The small functions at the top look things up afresh at each call, because
 * progress and the open screens change during a test.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { UIMgr } from '#framework/layer/UIMgr';
import { Stage } from '#platform/stage/Stage';
import type { Obj } from '#platform/ui/Obj';
import { grant } from '#server/player/goods';
import { SLOTS } from '#app/game/model/hero/strengthRules';
import { TestGame } from '#tests/TestGame';
import { BattleMapSystemPVE } from './systems/BattleMapSystemPVE';

/**
 * The first box has to yield this hero, and the fight has to show the same id afterwards.
 */
const SERGEANT = 610001;
const BOX = 210042;
/**
 * Selects the pieces by their sameType, and is also the equipSameType that the fight must report.
 */
const SUIT = 1;
const FIELD = 'stageCom.moveCom.rootCom';
const HUD = 'stageCom.uiCom.战斗PVE';
const MENU = `${HUD}.组件_菜单`;
/** Between two taps of a busy thumb. */
const PAUSE = 200;

/**
 * The `!` needs a loaded battle, so call this after the screen 'BattlePVE' has appeared.
 */
const battle = async () => (await DI.CtrlMgr.getCtrlBattlePVE()).battle.battleECS!;
const firstTask = (): number => DI.Ref.RefMgrpieceTask.getTlRef('chapterId', 1)![0]!.id;
/**
 * A condition without a number counts as 0 hits, so comparisons work before the first shot.
 */
const hits = (): number => DI.ModelMgr.ModelChapterTask.getCmdTask(firstTask())!.tlCmdTaskCondition[0]!.number ?? 0;
/**
 * CtrlBattlePVE waits for the same check before it opens the line again.
 */
const isClosed = (): boolean => !UIMgr.instance.checkProxyByName('BattlePVE');

test('a new player shoots, opens his first box, and sends whoever was in it to the line', async () => {
    const game = await TestGame.enter('new');
    const field = await game.screen('BattlePVE');
    const line = await battle();
    // A new player starts at the fence with the way back to the city locked, so the tap that
    // follows must leave the line open.
    expect([line.battleData.isAtkWeilan, field.page(`${MENU}.按钮_回城.锁`)]).toEqual([true, '是']);
    field.tap(`${MENU}.按钮_回城`);
    await game.run(500);
    expect(isClosed()).toBe(false);

    // Whoever moves the field doesn't shoot.
    const { touches } = Stage.current;
    // The finger travels 120 across and 40 down before it lifts, which has to count as a drag and
    // not as a shot.
    touches.begin(1, 300, 500);
    touches.move(1, 360, 520);
    touches.end(1, 420, 540);
    await game.run(PAUSE);
    expect(hits()).toBe(0);

    // Forty hits are needed and at most 60 taps are made, so up to 20 may miss. The check inside
    // makes the test fail where the loop would otherwise run on without end.
    for (let taps = 0; hits() < 40; taps++) {
        expect(taps).toBeLessThan(60);
        field.tap(FIELD);
        await game.run(PAUSE);
    }
    const strip = await game.screen('BattleUITask');
    expect(strip.page('组件_篇章.btn_Chapter.红点')).toBe('有');
    await game.while(DI.ModelMgr.ModelChapterTask.requestTaskTakeReward(firstTask()));
    DI.CtrlMgr.CtrlTip.rewardGet.unload();
    await game.run(500);

    field.tap(`${MENU}.按钮_宝箱`);
    const boxes = await game.screen('PveBox');
    boxes.tap('按钮_打开');
    await game.run(1000);
    boxes.tap('btn_pass');
    await game.screen('ProxyRewardGet');
    DI.CtrlMgr.CtrlTip.rewardGet.unload();
    expect(DI.CacheMgr.getCmdHero(SERGEANT)).toBeDefined();
    // No jump to another place closes the line.
    UIMgr.instance.unLoadAll();
    // BattlePVE calls itself resident and so survives unLoadAll(); the next tap goes to the same
    // field and proves it.
    await game.run(1000);

    field.tap(`${MENU}.list.1.按钮_上阵`);
    const editor = await game.screen('PveEditTeam');
    await game.run(100);
    editor.tap('list.1');
    await game.run(100);
    editor.tap('按钮_保存编队');
    // Saving the team doesn't change the running fight at once, hence the wait for the hero to
    // turn up in the battle data.
    await game.until(() => line.battleData.atkBattleHero?.heroResId === SERGEANT);
    expect(field.page(`${MENU}.list.1.空`)).toBe('否');
    // The fence is still falling for a while after the hero has come, and isFree becomes true only
    // when its animation has ended.
    await game.until(() => line.get(BattleMapSystemPVE).isFree);
});

test('a city that is open to the player is one tap away, and so is everything that tasks ask for there', async () => {
    const game = await TestGame.enter('city');
    DI.CtrlMgr.CtrlGoto.gotoFunction('pve');
    const field = await game.screen('BattlePVE');
    // The button is tapped only once the loading view has gone. The second visit ends with a jump
    // and needs no such wait.
    await game.until(() => !DI.CtrlMgr.CtrlLoading.loadingViewCom);
    field.tap(`${MENU}.按钮_回城`);
    await game.until(isClosed);
    DI.CtrlMgr.CtrlGoto.gotoFunction('pve');
    await game.screen('BattlePVE');
    DI.CtrlMgr.CtrlGoto.gotoFunction('mainCity');
    await game.until(isClosed);
});

test('heroes fight at the line as they are: awakened, and in the suit that they wear', async () => {
    const game = await TestGame.enter('new', (turn) => {
        // One piece of quality 1 for each slot makes up the suit; the fight is expected to count
        // five of them.
        const suit = turn.ref.RefMgrequip.getTlRef('sameType', SUIT)!.filter(({ quality }) => quality === 1);
        grant(
            turn,
            [SERGEANT, ...suit.map(({ resId }) => resId)].map((resId) => ({ resId, number: 1 })),
        );
        const { line, CmdHero, CmdEquip } = turn.role;
        line.team[0] = SERGEANT;
        const hero = CmdHero[SERGEANT]!;
        hero.evolute = true;
        for (const { type, commonId } of suit) {
            // Wearing is recorded on both sides: the hero's slot names the piece, and the piece
            // names the hero. Types count from 1 and SLOTS from 0, so type 1 goes into SLOTS[0].
            hero[SLOTS[type - 1]!] = commonId;
            CmdEquip[commonId]!.heroId = SERGEANT;
        }
    });
    const field = await game.screen('BattlePVE');
    const { battleData } = await battle();
    expect(battleData.atkBattleHero).toMatchObject({ evolute: true, equipSameType: SUIT, equipSuitNum: 5 });
    // The enemy is checked as well, so that the player's awakening and suit can't show up on the
    // wrong side.
    expect(battleData.defBattleHero).toMatchObject({ evolute: false, equipSuitNum: 0 });
    expect(field.page(`${HUD}.com_hero_left.com_item_hero.神将`)).toBe('是');
});

test('whoever sleeps comes back to the present: no old fights, one tap a shot, and an hour of income', async () => {
    const game = await TestGame.enter('new', (turn) => {
        grant(turn, [
            { resId: SERGEANT, number: 1 },
            { resId: BOX, number: 1 },
        ]);
        turn.role.line.team[0] = SERGEANT;
    });
    const field = await game.screen('BattlePVE');
    const line = await battle();
    await game.open('PveBox');
    await game.run(1000);
    // The box screen covers the line, so the hour passes while nobody sees the fight.
    expect(line.isVisible()).toBe(false);
    for (const session of game.world.game.sessions) session.close();
    await game.sleep(3_600_000);
    await game.run(5000);
    DI.CtrlMgr.CtrlPve.pveBox.unload();
    await game.run(1000);
    const { lastBatch } = game.world.game.state.roles[DI.CacheMgr.getCmdRole()!.id]!.line;
    // The fight may be one batch behind the server but not two: with 900 as the last batch, 899
    // passes and 898 fails.
    expect(lastBatch - line.battleData.batchId).toBeLessThan(2);

    const before = hits();
    // The enemy must still have life when the shot is fired, or the count of exactly one more hit
    // would depend on the moment.
    await game.until(() => line.battleData.getHeroHP(-1, line.battleData.defBattleHero!.heroResId) > 0);
    field.tap(FIELD);
    await game.run(PAUSE);
    expect(hits()).toBe(before + 1);
    await game.while(DI.ModelMgr.ModelPve.requestPveProduceInfo());
    const [supplies] = DI.ModelMgr.ModelPve.tlCmdGoods_PveHangReward;
    // An hour has 3600 seconds, so the first goods must exceed 18000, which is more than five a
    // second.
    expect(Number(supplies!.number)).toBeGreaterThan(3600 * 5);
});

test('on a phone held sideways, too, the player may tap whoever comes', async () => {
    const game = await TestGame.enter('new');
    const field = await game.screen('BattlePVE');
    const line = await battle();
    await game.hold(844, 390);
    await game.until(() => line.isNearBattle() && !!line.guide_enemyCom());
    // The enemy's origin is turned into stage coordinates and then into those of the battlefield
    // area, since contains() is asked in that area's own coordinates.
    const { x, y } = line.guide_enemyCom()!.localToGlobal(0, 0);
    const place = field.at<Obj>(`${HUD}.位置_战场`);
    const at = place.globalToLocal(x, y);
    expect(place.contains(at.x, at.y)).toBe(true);
    await game.hold();
});
