/*
 * Follows orders from both ends. In the first test an officer gives a siege order and marks a town
 * through the dialogs, and the cached city shows what came of it. In the second the orders are
 * written on the server's side, and the test looks at which of them brings up the notice. Dialogs
 * need time to settle before a tap, and their closing is waited for before the next step.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { CityType, MAIN_CITIES, NOBODY } from '#app/game/model/world/cityRules';
import { GameOrder } from '#app/game/model/world/orderRules';
import { UIMgr } from '#framework/layer/UIMgr';
import type { Input } from '#platform/ui/text/Input';
import { runGm } from '#server/gm';
import { announce, writeOrders } from '#server/world/orders';
import type { Turn } from '#server/Turn';
import { TestGame } from '#tests/TestGame';

const [HOME] = MAIN_CITIES as [number];
const HOUR = 3_600_000;
/** Milliseconds after which a new dialog takes taps. */
const SETTLED = 800;

/**
 * A town that nobody holds by the table. It is a function because the table is read only after a
 * test has entered the game.
 */
const foreignTown = (): number =>
    DI.Ref.RefMgrcity.getRefAll().find(({ cityType, force }) => cityType === CityType.town && force === NOBODY)!.id;

test('an officer gives orders and marks a city; neither is news to himself', async () => {
    const game = await TestGame.enter('city', (turn) => runGm(turn, 'officer 1'));
    const { mainCityCommand, publicSignCity } = await DI.CtrlMgr.getCtrlMainWorld();
    const town = foreignTown();
    DI.ModelMgr.ModelRole.showDiamondTips = false;

    const command = await game.open('MainCityCommand', { cityId: HOME, type: GameOrder.CONSTRUCTION });
    // The figures are those of `inWords`: the effect divided by 10, and the seconds by 3600.
    expect(command.text('text_content')).toBe('本国所有成员在建设青禾城时，可额外获得50建设值，持续6小时');
    mainCityCommand.unload();
    // The same dialog is opened again next, with another order, so its closing must be over.
    await game.until(() => !UIMgr.instance.isWorking());

    const siege = await game.open('MainCityCommand', { cityId: town, type: GameOrder.SIEGE });
    await game.run(SETTLED);
    siege.tap('btn_ok');
    await game.until(() => !mainCityCommand.isLoad);
    DI.CtrlMgr.CtrlTip.rewardGet.unload();

    // Opened for an attack and then switched to defence: the mark found below proves that the
    // chosen page counts, not the type passed in.
    const mark = await game.open('PublicSignCity', { cityId: town, notice: '', type: GameOrder.ATTACK_MARK });
    await game.run(SETTLED);
    mark.tap('btn_defence');
    // Text that looks like markup must come back unchanged.
    mark.at<Input>('com_notice.input').text = '[color=#f00]<b>';
    mark.tap('btn_ok');
    await game.until(() => !publicSignCity.isLoad);
    expect(DI.CacheMgr.getCmdWorldCity(town)!.tlCmdWorldCityOrder).toMatchObject([
        { type: GameOrder.SIEGE, officerId: 1 },
        { type: GameOrder.DEFENCE_MARK, notice: '[color=#f00]<b>' },
    ]);
    expect(UIMgr.instance.checkProxyByName('MainCityCommandReceive')).toBe(false);
});

test('a player reads of the order that was given, whatever else holds in that city', async () => {
    const game = await TestGame.enter('city');
    const town = foreignTown();
    const order = (turn: Turn, type: GameOrder): void => {
        const endTime = turn.now + HOUR;
        // Two other orders come first in the city's list, so a layer that took the first one would
        // show the wrong name.
        const others = [GameOrder.ADMINISTRATION, GameOrder.GARRISON].map((one) => ({ type: one, roleName: '甲' }));
        const orders = [...others, { type, roleName: '<b>' }].map((one) => ({ ...one, endTime, officerId: 2 }));
        writeOrders(turn, 1, town, orders);
        announce(turn, 1, town, type);
    };
    game.world.game.change((turn) => order(turn, GameOrder.CONSTRUCTION));
    // That something does not appear can't be waited for with `until`, so the game runs for half a
    // second before the check.
    await game.run(500);
    expect(UIMgr.instance.checkProxyByName('MainCityCommandReceive')).toBe(false);

    game.world.game.change((turn) => order(turn, GameOrder.SIEGE));
    const screen = await game.screen('MainCityCommandReceive');
    expect([screen.page('类型'), screen.text('occupation_name'), screen.text('publish_name')]).toEqual([
        '攻城',
        '【副总统】',
        '【<b>】',
    ]);
    // What `showCity` falls back to when the city's type has no attack times.
    expect(screen.text('attack_time1')).toBe('时间不限');
});
