/*
 * Checks the main city by playing it: each test enters a game from a named state, taps the map or
 * calls the models, lets time run and then looks at components, role data or recorded calls.
 * Changes to the starting state, such as gold or goods, go in through the callback of
 * TestGame.enter. The methods that begin with guide_ give access to what stands on the map. How
 * far time is moved on matters for what is expected, since some tests count calls over a few
 * seconds and others compare earnings or clocks.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { cityPictures } from '#app/game/model/mainCity/buildingLooks';
import { TimeUtil } from '#app/utils/TimeUtil';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestPveWeaponInfo } from '#app/generated/requestMsg/RequestPveBattleMsg';
import { ResourceMgr } from '#engine/ResourceMgr';
import type { Com } from '#platform/ui/Com';
import type { Loader } from '#platform/ui/Loader';
import type { Obj, Point } from '#platform/ui/Obj';
import { startTraining } from '#server/families/building';
import { grant, spend } from '#server/player/goods';
import type { Turn } from '#server/Turn';
import { TestGame } from '#tests/TestGame';
import { ViewLockCityBuilding } from './views/ViewLockCityBuilding';
import { ViewMainHeadOperation } from './views/ViewMainHeadOperation';

const INFANTRY = 310_001;
const MARKET = 301_001;
const MARKET_PIECES = 401_001;

/**
 * This is 2^53 + 1, the first whole number that a double cannot hold. It is passed as a string,
 * since a detour through Number would turn the last digit from 3 into 2.
 */
const rich = (turn: Turn): void => void grant(turn, [{ resId: roleProperty.gold, number: '9007199254740993' }]);
const city = () => DI.CtrlMgr.CtrlMainCity.mainCityEcs;

/** A finger on something of the map, which is brought into view before. */
async function tap(game: TestGame, { x, y }: Point): Promise<void> {
    city().cameraAtMapPos(x, y);
    await game.until(() => !city().isDelayStateChange);
    // The place on the stage depends on the camera, so it is worked out only after the camera has
    // moved and the delayed state change is over.
    const at = city().getStageXYByMapXY(x, y);
    game.stage.touches.begin(1, at.x, at.y);
    game.stage.touches.end(1, at.x, at.y);
    await game.run(200);
}

function tapButton(game: TestGame, button: Obj): void {
    // Centre of the button in stage coordinates. Unlike tap, this lets no time run afterwards, so
    // callers can check at once what the touch has done.
    const { x, y } = button.localToGlobal(button.width / 2, button.height / 2);
    game.stage.touches.begin(1, x, y);
    game.stage.touches.end(1, x, y);
}

// Several tests spy on shared managers and models; without this a faked result would leak into the
// next test.
afterEach(() => vi.restoreAllMocks());

test('the pictures of all buildings in the city are loaded ahead', async () => {
    await TestGame.enter('late');
    const lots = DI.Ref.RefMgrbuildingLot.getRefAll().flatMap(({ id }) => city().comOnLot(id) ?? []);
    const buildings = lots.map((com) => com.tmone<Com>('produceBuilding.建筑') ?? com.tm('建筑'));
    const shown = buildings.flatMap((com) => ['图', '星'].map((name) => com.tmone<Loader>(name).url));
    const ahead = cityPictures().map((name) => ResourceMgr.handlePath(name));
    // 19 buildings with two loaders each. The count keeps the next check from passing on an empty
    // list.
    expect(shown).toHaveLength(38);
    // A loader without a url has no picture to load and is passed over.
    expect(shown.filter((url) => url && !ahead.includes(url))).toEqual([]);
});

test('a lot is unlocked, built on and selected, by a tap each', async () => {
    const game = await TestGame.enter('city', rich);
    const { ModelBuilding } = DI.ModelMgr;
    const lots = city().mainCityBaseMassSystem!;
    const lot = 5;
    const at = lots.getComVec2(lot)!;
    const com = lots.guide_getBuildingCom(lot)!;
    expect(com.getSelectedPage('解锁')).toBe('否');

    // First tap: the lot is still locked, and the tap opens it.
    await tap(game, at);
    await game.run(2000);
    expect([ModelBuilding.checkLotIsUnlock(lot), com.getSelectedPage('解锁')]).toEqual([true, '是']);

    await tap(game, at);
    await game.screen('MainCityBuildBuilding');
    // The window is only checked for coming up; the building itself is asked for through the
    // model.
    DI.CtrlMgr.CtrlMainCity.mainCityBuildBuilding.unload();
    await game.while(ModelBuilding.buildingUpLot(301_001, lot));
    await game.run(100);
    expect(com.getSelectedPage('放置')).toBe('是');

    await tap(game, at);
    // The third tap brings up the controller, and a touch on its change button takes it away at
    // once, before the next window is waited for.
    expect(lots.guide_checkIsHadController()).toBe(true);
    tapButton(game, lots.guide_getControllerChangeBtn()!);
    expect(lots.guide_checkIsHadController()).toBe(false);
    expect((await game.screen('MainCityBuildingChange')).proxy.initParams).toEqual({ buildingId: 301_001 });
});

test('a building lights up when its lot opens', async () => {
    const game = await TestGame.enter('new', ({ role }) => {
        role.pieceId = 4;
    });
    const bank = city().mainCityBankBuildingSystem!;
    const isDark = () => bank.guide_getBuildingCom()!.tm('建筑').getSelectedPage('解锁') === '否';
    expect([isDark(), bank.guide_getHeadCom()!.visible]).toEqual([true, false]);
    await tap(game, bank.getComVec2()!);
    await game.run(2000);
    expect([isDark(), bank.guide_getHeadCom()!.visible]).toEqual([false, true]);
});

test('a touch anywhere on the map takes the ring away', async () => {
    const game = await TestGame.enter('city');
    const barracks = city().mainCityArmyProductionSystem!;
    const at = barracks.getComVec2(11)!;
    await tap(game, at);
    expect(barracks.guide_getControllerXunlianBtn()).not.toBeNull();
    await tap(game, { x: at.x + 150, y: at.y + 80 });
    expect([barracks.guide_checkIsHadController(), barracks.guide_getControllerXunlianBtn()]).toEqual([false, null]);
});

test('the bank pays at once, to the last coin', async () => {
    const game = await TestGame.enter('city', rich);
    const bank = city().mainCityBankBuildingSystem!;
    // Taken as BigInt because the gold starts above 2^53, where Number loses single coins.
    const amount = BigInt(DI.ModelMgr.ModelBuilding.subBuildingProduce.getBankCollect());
    const before = BigInt(DI.CacheMgr.getCmdRole()!.gold);
    await tap(game, bank.getComVec2(17)!);
    tapButton(game, bank.guide_getHeadCom()!.tm('btn_collect'));
    // The tap on the bank and the one on its button together must bring twice the amount, with no
    // time run after the second.
    expect(DI.CacheMgr.getCmdRole()!.gold).toBe(String(before + 2n * amount));
    // Four seconds later the sum must still be the same, so nothing that comes in afterwards may
    // be added on top.
    await game.run(4000);
    expect(DI.CacheMgr.getCmdRole()!.gold).toBe(String(before + 2n * amount));
});

test('whatever happens to the gold, the server is asked about the gun once a second', async () => {
    const game = await TestGame.enter('city');
    const send = vi.spyOn(DI.Net, 'send');
    // 30 rounds of 100 ms make three seconds with 60 calls, out of which two to four questions may
    // come.
    for (let i = 0; i < 30; i++) {
        DI.ModelMgr.ModelBuilding.tryRequestBuildingBankProduce();
        DI.ModelMgr.ModelBuilding.requestBuildingBankProduce();
        await game.run(100);
    }
    const questions = send.mock.calls.filter(([request]) => request instanceof RequestPveWeaponInfo);
    expect(questions.length).toBeGreaterThan(1);
    expect(questions.length).toBeLessThan(5);
});

test('ten visits leave nothing behind, also those that end before the city stands', async () => {
    const game = await TestGame.enter('city');
    const { CtrlMainCity } = DI.CtrlMgr;
    for (let visit = 0; visit < 10; visit++) {
        CtrlMainCity.mainCity.unload(true);
        await game.run(50);
        expect(CtrlMainCity.try2MainCity()).toBe(true);
        // Visits 1, 4 and 7 are broken off after 20, 80 and 140 ms; the others wait for the city
        // to stand. The last one, 9, is among those that wait, which the checks after the loop
        // rely on.
        if (visit % 3 === 1) await game.run(visit * 20);
        else await game.until(() => CtrlMainCity.isMainCityEnterFinish);
    }
    expect(CtrlMainCity.try2MainCity()).toBe(false);
    expect(CtrlMainCity.isMainCityEnterFinish).toBe(true);
});

test('a research that the server does not take for complete is reported once a second', async () => {
    const game = await TestGame.enter('city');
    const { ModelTech } = DI.ModelMgr;
    const report = vi.spyOn(ModelTech, 'requestTechLevelUpComplete');
    // With no time left to wait, the client takes the research for finished at once, while the
    // server does not, so the report is sent again and again.
    vi.spyOn(ModelTech, 'getConsumTimeByCmdTech').mockReturnValue(0);
    await game.while(ModelTech.requestTechLevelUp(1_001_001));
    await game.run(3500);
    // Over 3.5 seconds three to five reports are accepted, which leaves room for the exact moment
    // of the first.
    expect(report.mock.calls.length).toBeGreaterThan(2);
    expect(report.mock.calls.length).toBeLessThan(6);
});

test('gold from the bank counts for everything at once', async () => {
    const lot = 5;
    const game = await TestGame.enter('city', (turn) => {
        const [price] = turn.ref.RefMgrbuildingLot.getRef('id', lot)!.consume;
        const { gold } = turn.role.CmdRole;
        // Leaves one coin less than the price: with 10,000 gold and a price of 3,000 it spends
        // 7,001 and keeps 2,999. The first payment from the bank is then enough to change the
        // lock.
        spend(turn, [{ resId: roleProperty.gold, number: Number(gold) - Number(price!.number) + 1 }]);
    });
    const lock = city().mainCityBaseMassSystem!._tmViewMainCityObj.get(lot)!.getViewWorldItem(ViewLockCityBuilding)!;
    const gun = () => city().mainCityDecorateAboveBuildingSystem!['comGunInfo']!.tm('组件_进度条');
    await game.run(2000);
    const before = [lock.com!.getSelectedIndex('足够'), gun().value];
    await tap(game, city().mainCityBankBuildingSystem!.getComVec2()!);
    expect([before[0], lock.com!.getSelectedIndex('足够')]).toEqual([0, 1]);
    // The gun's bar is given four seconds more, unlike the lock, which must have changed right
    // after the tap.
    await game.run(4000);
    expect(gun().value).toBeGreaterThan(before[1]!);
});

test('what buildings have earned overnight is there when the phone wakes up', async () => {
    const game = await TestGame.enter('city');
    await game.while(DI.ModelMgr.ModelBuilding.buildingUpLot(300_001, 7));
    await game.run(1000);
    const { bubble } = city()
        .mainCityBaseMassSystem!._tmViewMainCityObj.get(7)!
        .getViewWorldItem(ViewMainHeadOperation)! as unknown as { bubble: Com };
    expect(bubble.tm('text_income').text).toBe('0');
    // One hour; 18K for it comes to about 5 a second.
    await game.sleep(3_600_000);
    await game.run(200);
    expect(bubble.tm('text_income').text).toBe('18K');
});

test('the research institute counts on while the phone sleeps', async () => {
    const game = await TestGame.enter('city');
    const institute = city().mainCityGraduateSchollBuildingSystem!.guide_getBuildingCom()!;
    await game.while(DI.ModelMgr.ModelTech.requestTechLevelUp(1_001_001));
    await game.world.pass(120_000);
    await game.run(4000);
    // Accepts 00:02:50 to 00:02:59, after two minutes have passed in the world and four seconds
    // have run in the game.
    expect(institute.tm('timeCom').tm('text_endTime').text).toMatch(/^00:02:5/);
});

test('barracks that train by themselves show each batch', async () => {
    const game = await TestGame.enter('city', (turn) => {
        grant(turn, [{ resId: roleProperty.supplies, number: 1_000_000 }]);
        Object.assign(turn.role, { autoProduce: 1 });
        startTraining(turn);
    });
    const risen = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showResNumAni');
    const { number, soldierProduceEndTime } = DI.CacheMgr.getCmdBuilding(INFANTRY)!;
    // Wakes 100 ms after the batch is due, so that its end falls into the sleep.
    await game.sleep(soldierProduceEndTime! - TimeUtil.now() + 100);
    await game.run(200);
    expect(DI.CacheMgr.getCmdBuilding(INFANTRY)!.number).toBe(number);
    expect(risen.mock.calls.map(([, soldiers, , name]) => [name, soldiers])).toContainEqual(['步兵', number]);
});

test('what a new star has brought shows as soon as the player sees his city again', async () => {
    const game = await TestGame.enter('late', (turn) => void grant(turn, [{ resId: MARKET_PIECES, number: 200 }]));
    const risen = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showResNumAni');
    await game.while(DI.ModelMgr.ModelBuilding.buildingStarUp(MARKET));
    const won = await game.screen('BuildingStarUpSuccess');
    await game.run(2000);
    // While the success window is open, showResNumAni must not have been called; the calls come
    // after unload. The +2.5K of the neighbour is the 2500 expected there.
    expect([won.page('邻里'), won.text('neighbour1.text_num'), risen.mock.calls]).toEqual(['1', '+2.5K', []]);
    DI.CtrlMgr.CtrlMainCity.buildingStarUpSuccess.unload();
    await game.run(1000);
    // The market itself, and the cabin that it helps.
    expect(risen.mock.calls.map(([, gold]) => gold)).toEqual([4000, 2500]);
});
