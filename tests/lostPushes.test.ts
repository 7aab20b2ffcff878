/*
 * Makes sure that news the server sends while the client can't hear it is caught up afterwards. In
 * the first test, changes are made inside `game.miss`, and the screens opened before have to show
 * them without being opened again. The second leaves the line open but silent and repeats a
 * purchase until the client knows of the money.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { GameOrder } from '#app/game/model/world/orderRules';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { join } from '#server/force/rallies';
import { announce, orderTraining, writeOrders } from '#server/world/orders';
import { TestGame } from './TestGame';

const LEVEL = 1;

test('who has joined a rally, and what the force was ordered to do, is there after a lost connection', async () => {
    const game = await TestGame.enter('late');
    const { id: roleId, force } = DI.CacheMgr.getCmdRole()!;
    const friend = await game.world.enter('city');
    // Picks the strongest hero of each role. The power is turned into a number, as '900' would
    // sort above '1000' as text; `toSorted` leaves the client's own list as it is.
    const [own, other] = [DI.CacheMgr.getTlCmdHero(), Object.values(friend.records.CmdHero)].map(
        (heroes) => heroes.toSorted((a, b) => Number(b.infactPower) - Number(a.infactPower))[0]!.resId,
    );
    const { game: server } = game.world;
    server.change((turn) => join(turn, LEVEL, [own!]), roleId);
    const screen = await game.open('ForceZombieAttack');
    screen.tap('按钮_加入集结');
    const heroes = (await game.screen('ForceConveneArmy')).at<List>('list');
    const orders = (await game.open('MainUIPlayer')).at<Com>('node_order');
    expect([heroes.itemCount, orders.numChildren]).toEqual([1, 0]);

    // The friend acts in one turn: the list of heroes goes from 1 to 2, and the force's order
    // appears in a node that was empty.
    await game.miss(() =>
        server.change((turn) => {
            join(turn, LEVEL, [other!]);
            orderTraining(turn);
        }, friend.records.CmdRole.id),
    );
    await game.until(() => orders.numChildren);
    expect(heroes.itemCount).toBe(2);

    const cityId = 1;
    await game.miss(() =>
        server.change((turn) => {
            const order = { type: GameOrder.SIEGE, endTime: turn.now + 60_000, officerId: 0, roleName: 'x' };
            writeOrders(turn, force, cityId, [order]);
            announce(turn, force, cityId, GameOrder.SIEGE);
        }),
    );
    expect(DI.ModelMgr.ModelMain.commandReceiveInfo).toEqual({ type: GameOrder.SIEGE, cityId });
});

test('what is bought on a line that has died is paid once, however often one taps, and told within seconds', async () => {
    const game = await TestGame.enter('city');
    const { id } = DI.CacheMgr.getCmdRole()!;
    // Answers vanish without an error or a close, so the client must find out by itself that the
    // line is dead.
    for (const session of game.world.game.sessions) session.send = () => {};
    let taps = 0;
    // Taps again every half second until the money shows; fewer than ten taps means at most 4.5
    // seconds.
    for (; !DI.ModelMgr.ModelRecharge.rechargeMoney; taps++) {
        void DI.SDKMgr.pay('goods_648', { fromType: 'common', id: 6 });
        await game.run(500);
    }
    expect(taps).toBeLessThan(10);
    // Several taps, one payment: repeating a purchase must not charge again.
    expect(game.world.game.state.roles[id]!.payments).toHaveLength(1);
});
