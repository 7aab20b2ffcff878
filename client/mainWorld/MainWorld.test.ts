import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { MAIN_CITIES } from '#app/game/model/world/cityRules';
import { Obj } from '#platform/ui/Obj';
import { TestGame } from '#tests/TestGame';
import type { CtrlMainWorld } from './CtrlMainWorld';

/** The player goes to the world, and waits until it is there. */
async function enterWorld(game: TestGame): Promise<CtrlMainWorld> {
    const world = await DI.CtrlMgr.getCtrlMainWorld();
    DI.CtrlMgr.CtrlGoto.gotoFunction('world');
    await game.until(() => world.mainWorldEcs.mainWorldDecorateSystem && !DI.CtrlMgr.CtrlLoading.loadingViewCom);
    return world;
}

async function backToCity(game: TestGame): Promise<void> {
    DI.CtrlMgr.CtrlGoto.gotoFunction('mainCity');
    await game.until(() => DI.CtrlMgr.CtrlMainCity.isMainCityEnterFinish);
}

test('the world begins at the own main city, and leaves nothing behind however often one comes', async () => {
    const game = await TestGame.enter('city');
    const world = await enterWorld(game);
    const { mainWorldEcs } = world;
    const home = mainWorldEcs.mapViewUtil!.getCityPointById(MAIN_CITIES[0]!)!;
    const at = mainWorldEcs.getStageXYByMapXY(home.x, home.y);
    expect([Math.round(at.x), Math.round(at.y)]).toEqual([375, 667]);
    expect(mainWorldEcs.mainWorldBuildingSystem!.guide_cityCom(MAIN_CITIES[0]!)).toBeDefined();
    await backToCity(game);
    const alive = Obj.alive;
    for (let i = 0; i < 20; i++) {
        await enterWorld(game);
        await backToCity(game);
    }
    expect(Obj.alive).toBeLessThanOrEqual(alive);
});
