/*
 * Plays through the city's dialogs in a running test game and compares texts, pages and the
 * player's data with what should come out. Each test enters a fresh city, with a callback that
 * arranges the player's data on the server side beforehand, and stores it in the shared `game`. It
 * then opens a dialog, taps by path, and lets the game run before looking, because answers and
 * animations take time. `topName` and `game.top` refer to whatever screen lies uppermost at that
 * moment.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { UIMgr } from '#framework/layer/UIMgr';
import type { List } from '#platform/ui/list/List';
import { addBuilding } from '#server/player/buildings';
import { grant } from '#server/player/goods';
import { onlyHeroes } from '#server/testing/onlyHeroes';
import type { Turn } from '#server/Turn';
import { TestGame } from '#tests/TestGame';

/**
 * Many tests set this building up through `own` without adding it first, so a new player has it
 * already; the sawmill has to be added.
 */
const SCRAPYARD = 300001;
const SAWMILL = 300002;
const MARKET = 301001;
const SCRAPYARD_PIECES = 400001;
const ARCHER_CAMP = 310003;
const CHARIOT_CAMP = 310004;
const POUCH = 210002;
const INDUSTRY_LOT = 7;

/**
 * Assigned at the start of every test, so none depends on the city of the one before.
 */
let game: TestGame;

const topName = (): string => game.top.proxy.className;

const own = (turn: Turn, buildingId: number) => turn.own('CmdBuilding', buildingId);

test('a building is put on an empty lot, and gives way to another', async () => {
    // With the scrapyard already owned, the sawmill makes a second building for the same kind of
    // lot, which the exchange further down needs.
    game = await TestGame.enter('city', (turn) => void addBuilding(turn, SAWMILL));
    const { ModelBuilding } = DI.ModelMgr;
    const choice = await game.open('MainCityBuildBuilding', { lot: INDUSTRY_LOT });
    expect([choice.text('com_pub_layer.title'), choice.text('list.1.文本_名字')]).toEqual(['建造工业建筑', '废品站']);
    choice.tap('list.1.btn_ok');
    await game.run(500);
    expect([ModelBuilding.getBuildingIdFromLot(INDUSTRY_LOT), topName()]).toEqual([
        SCRAPYARD,
        'MainCityBuildingChangeSuccess',
    ]);

    const change = await game.open('MainCityBuildingChange', { buildingId: SCRAPYARD });
    change.tap('list.1.btn_ok');
    await game.run(500);
    // The lot has changed hands, and the dialog has closed itself: its proxy holds no `ui` any
    // more.
    expect([ModelBuilding.getBuildingIdFromLot(INDUSTRY_LOT), change.proxy.ui]).toEqual([SAWMILL, undefined]);
});

test('without a building for the lot the player is sent to get one', async () => {
    // On lot 8 the scrapyard is taken, which leaves nothing to offer for lot 7.
    game = await TestGame.enter('city', (turn) => void (own(turn, SCRAPYARD).lot = 8));
    // Loaded directly, because another screen than the one asked for is expected on top.
    DI.CtrlMgr.CtrlMainCity.mainCityBuildBuilding.load({ lot: INDUSTRY_LOT });
    await game.run(500);
    expect([topName(), game.top.text('com_pub_layer.title')]).toEqual(['MainCityNullBuilding', '建造工业建筑']);
});

test('the tutorial offers one building, and points at it', async () => {
    game = await TestGame.enter('city', (turn) => void addBuilding(turn, SAWMILL));
    const { mainCityBuildBuilding } = DI.CtrlMgr.CtrlMainCity;
    // Before the dialog is open there is nothing to point at, and the answer is null.
    expect(mainCityBuildBuilding.getGuideCom()).toBeNull();
    const choice = await game.open('MainCityBuildBuilding', { lot: INDUSTRY_LOT, guide: true });
    // Cuts the list down to the one building the tutorial wants; the button of its only row is
    // then what `getGuideCom` returns.
    mainCityBuildBuilding.ui!.guide_updateView(SAWMILL);
    expect([choice.text('list.1.文本_名字'), choice.at<List>('list').itemCount]).toEqual(['锯木场', 1]);
    expect(mainCityBuildBuilding.getGuideCom()).toBe(choice.at('list.1.btn_ok'));
});

// The first star takes all of 60 pieces but leaves enough of 200 for another, and that decides
// whether the dialog is still there afterwards.
test.each([
    ['closes when the fragments are used up', 60, false],
    ['stays open for the next star', 200, true],
])('after a star-up the dialog %s', async (_, pieces, staysOpen) => {
    game = await TestGame.enter('city', (turn) => {
        own(turn, SCRAPYARD).lot = INDUSTRY_LOT;
        grant(turn, [{ resId: SCRAPYARD_PIECES, number: pieces }]);
    });
    const dialog = await game.open('MainCityBuildingStarUp', SCRAPYARD);
    dialog.tap('btn_ok');
    await game.run(500);
    // Read while the success screen still shows the old income; a second later the same text has
    // gone from 5 to 10.
    const before = game.top.text('文本_收益');
    await game.run(1000);
    expect([before, game.top.text('文本_收益')]).toEqual(['总收益 5/秒', '总收益 10/秒']);
    // The star-up dialog settles whether it stays once the success screen is gone, so this has to
    // be unloaded before the check.
    DI.CtrlMgr.CtrlMainCity.buildingStarUpSuccess.unload();
    await game.run(500);
    expect([DI.CacheMgr.getCmdBuilding(SCRAPYARD)!.star, !!dialog.proxy.ui]).toEqual([1, staysOpen]);
});

test('both tabs of the building centre level buildings up', async () => {
    game = await TestGame.enter('city', (turn) => {
        // One level below 25, so that a single tap reaches the level with a box.
        Object.assign(own(turn, SCRAPYARD), { lot: INDUSTRY_LOT, level: 24 });
    });
    const core = await game.open('MainCityBuildingCore');
    core.tab.tap('list.2');
    expect([core.tab.text('文本_名字'), core.tab.page('list.2.选中')]).toEqual(['露天集市', '是']);
    core.tab.tap('btn_levelup_building');
    await game.run(300);
    // One tap takes the market from level 1 to 2, and the tab shows it without being opened again.
    expect([DI.CacheMgr.getCmdBuilding(MARKET)!.level, core.tab.text('text_level')]).toEqual([2, '商业 2级']);

    core.tap('com_tabs.分页列表.2');
    await game.run(500);
    // The 25th level brings a box, which flies away.
    core.tab.tap('list.1.btn_levelup_building');
    await game.run(2000);
    expect([DI.CacheMgr.getCmdBuilding(SCRAPYARD)!.level, core.tab.text('text_total')]).toEqual([25, '总收益 125/秒']);

    // A function and not a value, since the marks are read before and after the switch.
    const marked = (): unknown[] => [1, 2].map((button) => core.page(`com_tabs.分页列表.${button}.选中`));
    expect(marked()).toEqual(['否', '是']);
    // Goes back to the first tab without a tap on its button, and the marks have to follow.
    core.proxy.switchDefaultTab();
    await game.run(100);
    expect(marked()).toEqual(['是', '否']);
});

test('with too little gold as many items are suggested as are missing, and the dialog goes when there is enough', async () => {
    game = await TestGame.enter('city', (turn) => void grant(turn, [{ resId: POUCH, number: 5 }]));
    const dialog = await game.open('MoneyInsufficient', 25_000);
    const rows = ['list.1', 'list.2'].map((row) => [dialog.text(`${row}.text_need`), dialog.page(`${row}.文本`)]);
    // A pouch is worth 10K here, as the 5K left after two of them shows, so 25K takes three: 2.5
    // rounded up.
    expect(rows).toEqual([
        ['x3', '使用'],
        ['x0', '前往'],
    ]);

    const use = async (): Promise<void> => {
        dialog.tap('list.1.btn_ok');
        await game.run(300);
    };
    await use();
    // The picker starts at the three that are needed, out of five owned. One less makes two, which
    // leaves gold to be found and keeps the dialog open.
    expect(game.top.text('text_selectnum')).toBe('3/5');
    game.top.tap('slider_num.btn_less');
    game.top.tap('btn_use');
    await game.run(500);
    expect([dialog.text('text_missing'), dialog.text('list.1.text_need')]).toEqual(['5K', 'x1']);
    // The reward screen lies over the dialog and is put away before the next round.
    DI.CtrlMgr.CtrlTip.rewardGet.unload();
    await game.run(500);
    await use();
    game.top.tap('btn_use');
    // The third pouch covers the rest, and the dialog closes by itself.
    await game.until(() => !UIMgr.instance.checkProxyByName('MoneyInsufficient'));
    // Five, less two, less one.
    expect(DI.ModelMgr.ModelBag.getBagItemNum(POUCH)).toBe(2);
});

test('a hero who stays elsewhere moves when the player agrees, and takes the place of another', async () => {
    game = await TestGame.enter('city', (turn) => {
        const [guard, other] = turn.ref.RefMgrhero.getRefAll().map(({ resId }) => resId) as [number, number];
        onlyHeroes(turn, guard, other);
        own(turn, SCRAPYARD).heroId = [guard];
        own(turn, MARKET).heroId = [other];
    });
    const heroesIn = (buildingId: number): number[] => DI.CacheMgr.getCmdBuilding(buildingId)!.heroId;
    // Read before the move, since the market is empty afterwards and the names inside the setup
    // callback can't be reached here.
    const [other] = heroesIn(MARKET);
    const dialog = await game.open('MainCityBuildingHeroGarrison', SCRAPYARD);
    // The single place is taken by the guard, while the first row offers the hero who stays in the
    // market.
    expect([dialog.text('text_num'), dialog.text('list.1.text_place')]).toEqual(['驻守英雄 1/1', '露天集市']);
    dialog.tap('list.1');
    await game.run(300);
    // Agrees to the move in the question that has come up; the dialog's own button then carries it
    // out.
    game.top.tap('btn_ok');
    await game.run(300);
    dialog.tap('btn_ok');
    await game.run(500);
    // The guard is pushed out of the scrapyard, and the market is left without a hero.
    expect([heroesIn(SCRAPYARD), heroesIn(MARKET)]).toEqual([[other], []]);
});

test('heroes stay chosen while something happens in other buildings', async () => {
    game = await TestGame.enter('city', (turn) => {
        const { resId } = turn.ref.RefMgrhero.getRefAll()[0]!;
        onlyHeroes(turn, resId);
    });
    const dialog = await game.open('MainCityBuildingHeroGarrison', SCRAPYARD);
    dialog.tap('list.1');
    // Levelling up the market changes building data while the choice is still unconfirmed; a
    // dialog that started over at each change would fall back to 0/1.
    await game.while(DI.ModelMgr.ModelBuilding.buildingLevelUp(MARKET));
    expect(dialog.text('text_num')).toBe('驻守英雄 1/1');
});

test('a page of the ranking that has failed can be asked for again', async () => {
    game = await TestGame.enter('city', (turn) => void (own(turn, SCRAPYARD).lot = INDUSTRY_LOT));
    // Every request fails from here until `mockRestore`, so the first page of the ranking stays
    // empty.
    const send = vi.spyOn(DI.Net, 'send').mockResolvedValue(false);
    const ranking = await game.open('MainCityAllBuildProfitRank');
    await game.run(100);
    const list = ranking.at<List>('list');
    expect(list.itemCount).toBe(0);
    send.mockRestore();
    // Stands in for the player pulling the list up, which asks for the page again.
    list.emit('pullUp', list);
    await game.run(100);
    expect(list.itemCount).toBe(1);
});

// The entries take the city as a parameter, because the table is built before a test has entered a
// game.
test.each<[name: string, open: (city: typeof DI.CtrlMgr.CtrlMainCity) => void]>([
    ['the information about a building', (city) => city.mainCityBuildingInfo.load(SCRAPYARD)],
    ['its details', (city) => city.mainCityBuildingDetails.load(SCRAPYARD)],
    ['its income', (city) => city.openLayerProduceBuildingInfo(SCRAPYARD)],
    ['the city hall', (city) => city.openLayerFunctionBuildingInfo(320001)],
    ['the income of all buildings', (city) => city.mainCityAllBuildProfit.load()],
    ['the ranking', (city) => city.mainCityAllBuildProfitRank.load()],
    ['the city of a player', (city) => city.mainCityAllOtherBuildInfo.load({ roleId: 1001 })],
    ['what waits in the buildings', (city) => city.mainCityBuildingProfitTip.load()],
])('%s opens and leaves nothing behind', async (_, open) => {
    game = await TestGame.enter('city', (turn) => void (own(turn, SCRAPYARD).lot = INDUSTRY_LOT));
    open(DI.CtrlMgr.CtrlMainCity);
    await game.run(1500);
    expect(game.top.proxy.ui!.enterFinsh).toBe(true);
});

test('hints lead to barracks that are free, or say that there are none', async () => {
    game = await TestGame.enter('city', (turn) => {
        // A batch that ends a minute from now keeps this camp busy, so the hint has to choose the
        // archers.
        Object.assign(own(turn, CHARIOT_CAMP), { number: 60, soldierProduceEndTime: turn.now + 60_000 });
    });
    const { CtrlGoto, CtrlMainCity } = DI.CtrlMgr;
    CtrlGoto.gotoFunction('armyCamp');
    await game.run(500);
    expect([topName(), CtrlMainCity.mainCityBuildingTrain.initParams]).toEqual(['MainCityBuildingTrain', ARCHER_CAMP]);

    // Replaced before the second hint, so that the message is recorded and not shown.
    const tip = vi.spyOn(DI, 'showTip').mockImplementation(() => {});
    // Without lots there are no barracks to lead to, and the tip comes within the call, with no
    // need to let the game run.
    DI.ModelMgr.ModelBuilding.tlLot = [];
    CtrlGoto.gotoFunction('armyCamp');
    expect(tip.mock.calls).toEqual([['兵营未解锁']]);
    tip.mockRestore();
});
