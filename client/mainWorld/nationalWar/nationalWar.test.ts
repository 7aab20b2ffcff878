/*
 * Plays one evening of the war: day 2 before the targets are published, then 19:00, then a tap
 * that leads the camera to the target. The clock is moved by commands on the server's state, and
 * the open layer is compared with that same state. After each move the game has to run on for a
 * while, or the layer would still show the old hour.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { CAPITAL } from '#app/game/model/world/cityRules';
import { Stage } from '#platform/stage/Stage';
import { UIMgr } from '#framework/layer/UIMgr';
import { runGm } from '#server/gm';
import { TestGame } from '#tests/TestGame';

/** So long the client may take to notice that the clock was moved. */
const SYNC = 4000;

test('on a summer evening the player reads of the three targets, and finds the one of his force', async () => {
    const game = await TestGame.enter('city');
    const gm = (line: string): void => {
        game.world.game.change((turn) => runGm(turn, line), DI.CacheMgr.getCmdRole()!.id);
    };
    const { mainWorldEcs } = await DI.CtrlMgr.getCtrlMainWorld();
    void mainWorldEcs.cameraAtCity(CAPITAL);
    await game.until(() => mainWorldEcs.mainWorldDecorateSystem && !DI.CtrlMgr.CtrlLoading.loadingViewCom);
    gm('serverDay 2');
    await game.run(SYNC);
    const war = await game.open('ProxyGuozhan');
    const own = '组件_阵营_item1';
    expect([war.text(`${own}.text_city`), war.page(`${own}.状态`)]).toEqual(['19:00公布', '未公布']);
    gm('hour 19:00');
    await game.run(2 * SYNC);
    // The first war city is the target of force 1, whose item `own` names. The player must belong
    // to that force for the text below to say 我方.
    const [target] = game.world.game.state.world.warCities;
    const { name } = DI.Ref.RefMgrcity.getRef('id', target!.cityId)!;
    expect([war.text(`${own}.text_city`), war.page(`${own}.状态`)]).toEqual([name, '未开战']);
    // The holder by the server's own state. A city that nobody holds would be worded without the
    // 防守 half.
    const { force } = game.world.game.state.world.CmdWorldCity[target!.cityId]!;
    expect(war.text(`${own}.text_force`)).toBe(`我方进攻，${DI.Ref.RefMgrforce.getRef('id', force)!.name}防守`);
    war.tap(`${own}.btn_go`);
    await game.until(() => !UIMgr.instance.checkProxyByName('ProxyGuozhan'));
    await game.run(SYNC);
    const { x, y } = mainWorldEcs.mapViewUtil!.getCityPointById(target!.cityId)!;
    const at = mainWorldEcs.getStageXYByMapXY(x, y);
    // In the middle, or as near to it as the map's edge lets it come.
    const { width, height } = Stage.current;
    // Across, the city must stand exactly in the middle once rounded. Down, it is enough that it
    // lies on the stage.
    expect([Math.round(at.x), at.y > 0 && at.y < height]).toEqual([width / 2, true]);
});
