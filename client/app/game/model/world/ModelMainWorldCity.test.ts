/*
 * Plays the search for a target and the fetching of rewards in a running test game, with client
 * models and server together. Each test enters the world first, because the search finds nothing
 * before the map is there. GM lines change the world on the server, and the client's models are
 * then asked what they see.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { runGm } from '#server/gm';
import { TestGame } from '#tests/TestGame';
import { CityType, MAIN_CITIES, NOBODY } from './cityRules';

const [HOME] = MAIN_CITIES as [number];

async function enterWorld(): Promise<{ game: TestGame; gm: (line: string) => Promise<void> }> {
    const game = await TestGame.enter('city');
    const world = await DI.CtrlMgr.getCtrlMainWorld();
    DI.CtrlMgr.CtrlGoto.gotoFunction('world');
    await game.until(() => world.mainWorldEcs.mainWorldDecorateSystem && !DI.CtrlMgr.CtrlLoading.loadingViewCom);
    const gm = async (line: string): Promise<void> => {
        // The line runs in the name of the player's role; the game then runs on, so that the
        // models know of the change before the test looks.
        game.world.game.change((turn) => runGm(turn, line), DI.CacheMgr.getCmdRole()!.id);
        await game.run(50);
    };
    return { game, gm };
}

test('the next city to attack lies beyond own ones, suits the hero, and can be reached by road', async () => {
    await enterWorld();
    const { ModelMainWorldCity: cities, ModelMapAStartTreeAlgorithm: ways, ModelHero } = DI.ModelMgr;
    const target = cities.getAttCityId()!;
    const { cityType, minHeroLevel } = DI.Ref.RefMgrcity.getRef('id', target)!;
    expect([cities.checkCityIsSelfForce(target), cityType === CityType.diamonds]).toEqual([false, false]);
    expect(minHeroLevel).toBeLessThanOrEqual(ModelHero.getFormationHero()[0]!.level);
    const route = ways.findRoute(HOME, target)!;
    expect([route[0]!.fromCityId, route.at(-1)!.toCityId]).toEqual([HOME, target]);
    // The last leg is left out, since it ends in the target, which isn't an own city.
    expect(route.slice(0, -1).every(({ toCityId }) => cities.checkCityIsSelfForce(toCityId))).toBe(true);
    // With the flag, the first own city beside the hero will do.
    expect(cities.checkCityIsSelfForce(cities.getAttCityId(true)!)).toBe(true);
    // Beginners find nothing to attack.
    cities._tmRoad.clear();
    // `checkCity2City` doesn't forget an earlier search itself: the city found above would still
    // stand here and fail the check below.
    cities._findCityId = undefined;
    cities.checkCity2City(HOME, { level: 1 });
    expect(cities._findCityId).toBeUndefined();
});

test('the reward of a city that was taken waits until it is fetched', async () => {
    const { game, gm } = await enterWorld();
    const { ModelMainWorldCity: cities } = DI.ModelMgr;
    const town = DI.Ref.RefMgrcity.getRefAll().find(
        ({ cityType, force }) => cityType === CityType.town && force === NOBODY,
    )!.id;
    expect(cities.getTlSelfNotTakeCityId()).toEqual([]);
    await gm(`take ${town} 1`);
    expect(cities.getTlSelfNotTakeCityId()).toEqual([town]);
    await gm(`clear ${town}`);
    expect(cities.tryCityVisitation(town)).toBe(true);
    await game.run(200);
    // The call above only sent the request, hence the wait. Now nothing is left to fetch, so the
    // second call returns false and sends nothing.
    expect([cities.getTlSelfNotTakeCityId(), cities.tryCityVisitation(town)]).toEqual([[], false]);
});
