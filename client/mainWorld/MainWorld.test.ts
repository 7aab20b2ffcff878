/*
 * Plays the world map in a whole game, from the city to the map and back, and checks what the
 * player would find there. Each test starts a game of its own in the city, then acts by touches,
 * by moving the camera or by changing the server's state. Loading and redrawing take time, so
 * `game.until` waits for a condition and `game.run` lets a span pass before a result is read.
 * Stage point (375, 667) is where a city lies once the camera was led to it, and both taps and
 * checks rest on that.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { CAPITAL, MAIN_CITIES } from '#app/game/model/world/cityRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { UIMgr } from '#framework/layer/UIMgr';
import { resources } from '#platform/assets/Resources';
import type { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import type { Picture } from '#platform/ui/Picture';
import { runGm } from '#server/gm';
import { TestGame } from '#tests/TestGame';
import type { CtrlMainWorld } from './CtrlMainWorld';
import { ECSMainWorldAirSystem } from './ecs/ECSMainWorldAirSystem';
import { CityController } from './views/ringRules';
import { ViewWorldController } from './views/ViewWorldController';
import { ViewWorldImageItem } from './views/ViewWorldImageItem';
import { ViewWorldNameItem } from './views/ViewWorldNameItem';

/**
 * The first main city is taken as the player's own. The cast tells the type checker that the list
 * has an entry, so `HOME` is a plain number.
 */
const [HOME] = MAIN_CITIES as [number];
/**
 * Handed to `game.run` before a changed picture is read; slower changes get two or three times as
 * much.
 */
const SETTLED = 1000;
const HOUR = 3_600_000;

/** The player goes to the world, and waits until it is there. */
async function enterWorld(game: TestGame): Promise<CtrlMainWorld> {
    const world = await DI.CtrlMgr.getCtrlMainWorld();
    DI.CtrlMgr.CtrlGoto.gotoFunction('world');
    // Both conditions are needed. The getter gives the decorate system only once it runs, but
    // steps still follow it; the loading view closes in the last of them, after the small map is
    // there. The view alone would not do, as it is also absent before the journey has begun.
    await game.until(() => world.mainWorldEcs.mainWorldDecorateSystem && !DI.CtrlMgr.CtrlLoading.loadingViewCom);
    return world;
}

async function backToCity(game: TestGame): Promise<void> {
    DI.CtrlMgr.CtrlGoto.gotoFunction('mainCity');
    await game.until(() => DI.CtrlMgr.CtrlMainCity.isMainCityEnterFinish);
}

test('the world begins at the own main city, and leaves nothing behind however often one comes', async () => {
    const game = await TestGame.enter('city');
    // `MainWorldEcs.instance` is made once and only unloaded between stays, so a layer or system
    // kept from one round would meet the next one here.
    for (let i = 0; i < 20; i++) {
        const { mainWorldEcs } = await enterWorld(game);
        const home = mainWorldEcs.mapViewUtil!.getCityPointById(HOME)!;
        const { x, y } = mainWorldEcs.getStageXYByMapXY(home.x, home.y);
        expect([Math.round(x), Math.round(y)]).toEqual([375, 667]);
        expect(mainWorldEcs.mainWorldBuildingSystem!.guide_cityCom(HOME)).toBeDefined();
        await backToCity(game);
        // Entering waits for the small map by this same name. If its proxy outlived the stay, the
        // wait of the next entry would be over at once.
        expect(UIMgr.instance.checkProxyByName('MainUIMinMap')).toBe(false);
    }
});

test('a tap on a city opens its ring, and a touch elsewhere closes it', async () => {
    const game = await TestGame.enter('city');
    const { mainWorldEcs } = await enterWorld(game);
    const system = mainWorldEcs.mainWorldBuildingSystem!;
    const { touches } = game.stage;
    // After `enterWorld` the own city lies at this point, so the tap needs no camera move first.
    touches.begin(1, 375, 667);
    touches.end(1, 375, 667);
    await game.run(SETTLED);
    expect(system.guide_checkIsHadController()).toBe(true);
    const ring = system._viewWorldObj!.getViewWorldItem(ViewWorldController)!;
    // The own main city offers its details but no attack: `getButton` gives nothing for that one,
    // which `!!` turns into false.
    expect([ring.id, !!ring.getButton(CityController.DETAILS), !!ring.getButton(CityController.ATTACK)]).toEqual([
        HOME,
        true,
        false,
    ]);
    // This is 317 above the city's point. No time passes before the check, so the ring has to go
    // with the touch itself.
    touches.begin(1, 375, 350);
    touches.end(1, 375, 350);
    expect(system.guide_checkIsHadController()).toBe(false);
});

test('the camera finds a city from anywhere, and what shows there follows its owners', async () => {
    const game = await TestGame.enter('city');
    const { mainWorldEcs } = await DI.CtrlMgr.getCtrlMainWorld();
    // Both calls are made from the city and neither is awaited. Id 0 stands for no city and
    // returns before anything is entered; the capital's call brings the player into the world by
    // itself.
    void mainWorldEcs.cameraAtCity(0);
    void mainWorldEcs.cameraAtCity(CAPITAL);
    await game.until(() => mainWorldEcs.mainWorldBuildingSystem?.guide_cityCom(CAPITAL));
    const system = mainWorldEcs.mainWorldBuildingSystem!;
    // Views are kept by entity id, not by city id, hence the translation.
    const plate = system._tmViewWorldObj.get(system.getEntityId(CAPITAL))!.getViewWorldItem(ViewWorldNameItem)!
        .com as Com;
    const picture = system._tmViewWorldObj
        .get(system.getEntityId(CAPITAL))!
        .getViewWorldItem(ViewWorldImageItem)!
        .cityCom.tmone<Picture>('picture');
    const dark = picture.color;
    expect(plate.getSelectedPage('势力')).toBe('4');
    // After this the plate turns from page '4' to '2', `getIsAtt` is true, and the picture goes
    // from 0x7c88a0 to 0xffffff. The old colour was read above, because the same picture object is
    // changed in place.
    game.world.game.change(({ state }) => Object.assign(state.world.CmdWorldCity[CAPITAL]!, { force: 2, state: 1 }));
    await game.run(SETTLED);
    expect([plate.getSelectedPage('势力'), system.getIsAtt(CAPITAL)]).toEqual(['2', true]);
    expect([dark, picture.color]).toEqual([0x7c88a0, 0xffffff]);

    // The tutorial's own world begins and ends without news of any city.
    const isGuideWorld = vi.spyOn(DI.ModelMgr.ModelMainWorldCity, 'getIsGuideWorld');
    // The city's record says force 2 all the while. As long as the spy reports a lesson the plate
    // shows 4, and afterwards 2 again. The event is the only cue to redraw, and it must take
    // effect before `dispatchEvent` returns.
    for (const [isLesson, force] of [
        [true, '4'],
        [false, '2'],
    ] as const) {
        isGuideWorld.mockReturnValue(isLesson);
        DI.DIEvent.dispatchEvent(DIEventType.guideSection);
        expect(plate.getSelectedPage('势力')).toBe(force);
    }
    // This test came in without `enterWorld`, so the last steps of entering may still be under
    // way.
    await game.until(() => !DI.CtrlMgr.CtrlLoading.loadingViewCom);
});

test('a name that a button would cut fades while the map is at rest, also when the button comes later', async () => {
    const game = await TestGame.enter('city');
    const { mainWorldEcs } = await enterWorld(game);
    const { mainWorldBuildingSystem: cities, mainWorldScrollSystem: scroll } = mainWorldEcs;
    const plate = cities!._tmViewWorldObj.get(cities!.getEntityId(HOME))!.getViewWorldItem(ViewWorldNameItem)!.com!;
    const column = await game.screen('MainUIRight');
    // The starting place is kept for the way back at the end, and the scale turns distances on the
    // stage into distances on the map.
    const { x, y, scale } = mainWorldEcs.camera!;
    const goUnder = async (name: string): Promise<void> => {
        const button = column.at<Com>(name);
        const [from, to] = [plate.localToGlobal(), button.localToGlobal(button.width / 2, button.height / 2)];
        const camera = mainWorldEcs.camera!;
        // Moves the camera by the plate's distance from the middle of the button. With the plate
        // 100 left of it at scale 0.5, the camera goes -100 / 0.5 = -200 on the map, and the plate
        // slides 100 to the right, under the button.
        mainWorldEcs.cameraAtMapPos(camera.x + (from.x - to.x) / scale, camera.y + (from.y - to.y) / scale);
        await game.run(SETTLED);
    };
    expect(plate.alpha).toBe(1);
    await goUnder('按钮_功能_更多');
    expect(plate.alpha).toBe(0);
    // The first tap unfolds the menu, so that the place of the training button can be read; the
    // second folds it again before the camera moves.
    column.tap('按钮_功能_更多');
    await game.run(SETTLED);
    const place = column.at('按钮_自动训练').localToGlobal();
    column.tap('按钮_功能_更多');
    await goUnder('按钮_自动训练');
    // A folded button cuts nothing, so the name stays visible beneath it. The unchanged place
    // proves that the camera went to the spot where the button will appear.
    expect([plate.alpha, column.at('按钮_自动训练').localToGlobal()]).toEqual([1, place]);
    // Now the button comes to a resting map: the name has to fade without any camera move to set
    // it off.
    column.tap('按钮_功能_更多');
    await game.run(SETTLED);
    expect(plate.alpha).toBe(0);
    scroll!.cameraAtMapPos(x, y);
    await game.run(SETTLED);
    expect(plate.alpha).toBe(1);
});

test('a city that was taken smokes for an hour, and little moves in view at a time', async () => {
    const game = await TestGame.enter('city');
    const { mainWorldEcs } = await enterWorld(game);
    const air = mainWorldEcs.ecs.systemMgr.get(ECSMainWorldAirSystem)!.getGComponent('air')!;
    const clouds = (): Com[] => Array.from({ length: air.numChildren }, (_, i) => air.getChildAt(i) as Com);
    const [cityId] = mainWorldEcs.mapViewUtil!.tileMapUtil.tileMap.file.cityEdgeCity[HOME]!;
    const { x, y } = mainWorldEcs.mapViewUtil!.getCityPointById(cityId!)!;
    // Smoke stands exactly on the city's map point, which tells it from whatever else the air
    // holds. The children are read anew at each call, as they come and go.
    const isSmoking = (): boolean => clouds().some((cloud) => cloud.x === x && cloud.y === y);

    mainWorldEcs.cameraAtMapPos(x, y);
    await game.run(2 * SETTLED);
    // Without this check, smoke that had been there from the start would pass for the smoke of the
    // conquest.
    expect(isSmoking()).toBe(false);
    game.world.game.change((turn) => runGm(turn, `take ${cityId} 2`));
    await game.run(SETTLED);
    expect(isSmoking()).toBe(true);
    await game.sleep(HOUR);
    await game.run(2 * SETTLED);
    expect(isSmoking()).toBe(false);

    // Around the capital nothing but ruins are left.
    mainWorldEcs.mainWorldScrollSystem!.setNodeScale(0.45);
    mainWorldEcs.cameraAtMapPos(9607, 6804);
    await game.run(3 * SETTLED);
    // The length is exact, so too few would fail as well as too many.
    expect(clouds()).toHaveLength(30);
    // Each child counts as a bare point with a margin of 400. With the screen's left edge at 1000,
    // one at x = 600 is still in view and one at 599 is not.
    const isInView = (cloud: Com): boolean =>
        mainWorldEcs.isScreenIntersects({ x: cloud.x, y: cloud.y, width: 0, height: 0 }, 400);
    expect(clouds().every(isInView)).toBe(true);
});

test('a tap on the large map leads to the city there, and closes it', async () => {
    const game = await TestGame.enter('city');
    const { mainWorldEcs, mainWorldMinMap } = await enterWorld(game);
    const map = (await game.open('MainWorldMinMap')).at<Com>('map');
    const { mapWidth, mapHeight, tileMap } = mainWorldEcs.mapViewUtil!.tileMapUtil;
    const city = mainWorldEcs.mapViewUtil!.getCityPointById(tileMap.file.cityEdgeCity[HOME]![0]!)!;
    // The city's share of the land is carried over to the picture of it: x = 3000 on land 12000
    // wide is a quarter, so 150 on a picture 600 wide. Only then is it turned into a stage point
    // for the finger.
    const { x, y } = map.localToGlobal((city.x / mapWidth) * map.width, (city.y / mapHeight) * map.height);
    game.stage.touches.begin(1, x, y);
    game.stage.touches.end(1, x, y);
    await game.until(() => !mainWorldMinMap.isLoad);
    await game.run(SETTLED);
    const at = mainWorldEcs.getStageXYByMapXY(city.x, city.y);
    expect([Math.round(at.x), Math.round(at.y)]).toEqual([375, 667]);
});

test('a lit map opens on the cities that can be visited, and moves to one when none is in sight', async () => {
    const game = await TestGame.enter('city');
    const world = await enterWorld(game);
    // With this list empty, the capital taken in the next line is what the map has to move to.
    const others = vi.spyOn(DI.ModelMgr.ModelMainWorldCity, 'getReadyCityIds').mockReturnValue([]);
    game.world.game.change((turn) => runGm(turn, `take ${CAPITAL} 1`));
    // The server's change must have reached the client's red dot before the map opens, since the
    // page is expected to be right from the start.
    await game.until(() => DI.ModelMgr.ModelRedDot.getRD(RedDotType.RDCityVisible)?.isActive);
    world.openMinMap();
    const screen = await game.screen('MainWorldMinMap');
    expect(screen.page('显示')).toBe('视察');
    const { mapWidth, mapHeight } = world.mainWorldEcs.mapViewUtil!.tileMapUtil;
    const capital = world.mainWorldEcs.mapViewUtil!.getCityPointById(CAPITAL)!;
    const map = screen.at<Com>('map');
    const { x } = map.localToGlobal((capital.x / mapWidth) * map.width, (capital.y / mapHeight) * map.height);
    expect(Math.round(x)).toBe(375);
    others.mockRestore();
    // The next opening begins with what was shown last.
    screen.tap('btn_hero');
});

test('a mark on the large map leads to its own city, and what is seen of a city on the land means it', async () => {
    const game = await TestGame.enter('city');
    const { mainWorldEcs, mainWorldMinMap } = await enterWorld(game);
    const tap = ({ x, y }: Point): void => {
        game.stage.touches.begin(1, x, y);
        game.stage.touches.end(1, x, y);
    };
    // The hero is at home: his name stands high above it.
    const map = (await game.open('MainWorldMinMap')).at<Com>('map');
    const layers = Array.from({ length: map.numChildren }, (_, i) => map.getChildAt(i) as Com);
    // Several layers may hold a child of this name, and some children may have no `getChild` at
    // all. The mark wanted is the one with a title.
    const mark = layers
        .flatMap((layer) => layer.getChild?.(`cityId_${HOME}`) ?? [])
        .find((one) => (one as Com).title) as Com;
    // Touches the mark 5 below its top edge, well off the city's own point, and still has to lead
    // to `HOME`.
    tap(mark.localToGlobal(mark.width / 2, 5));
    await game.until(() => !mainWorldMinMap.isLoad);
    await game.run(SETTLED);
    const home = mainWorldEcs.mapViewUtil!.getCityPointById(HOME)!;
    const at = mainWorldEcs.getStageXYByMapXY(home.x, home.y);
    expect([Math.round(at.x), Math.round(at.y)]).toEqual([375, 667]);

    const system = mainWorldEcs.mainWorldBuildingSystem!;
    // At the city's height 150 to the left still hits, but 100 further up it no longer does, so
    // the area is not a plain box of that size.
    expect(system.checkSelectEntity(at.x - 150, at.y)).toBe(HOME);
    expect(system.checkSelectEntity(at.x - 150, at.y - 100)).toBeUndefined();
    // These 160 are in the city's own units, so the zoom of the map is counted in, unlike the
    // stage distances above.
    const { x, y } = system.guide_cityCom(HOME)!.localToGlobal(0, 160);
    expect(system.checkSelectEntity(x, y)).toBe(HOME);

    // Small places are hit as easily, also on what rises above them.
    const small = mainWorldEcs.mapViewUtil!.tileMapUtil.tileMap.file.cityEdgeCity[HOME]!.find((id) => id < 500)!;
    await mainWorldEcs.cameraAtCity(small);
    await game.run(2 * SETTLED);
    const place = system.guide_cityCom(small)!;
    for (const [right, down] of [
        [110, 0],
        [-110, 0],
        [0, -110],
    ] as const) {
        const finger = place.localToGlobal(right, down);
        expect(system.checkSelectEntity(finger.x, finger.y)).toBe(small);
    }
});

test('when a part of the world is lost on the way, the player is back in his city, and the next try succeeds', async () => {
    const game = await TestGame.enter('city');
    // Drops the file if it is already held, so that the next entry has to go through
    // `resources.load`.
    resources.release('res/world_decorate');
    const { load } = resources;
    // The one file resolves to undefined, as a lost file does, while other paths still reach the
    // real loader with `resources` as its `this`.
    resources.load = (path, type) =>
        path === 'res/world_decorate' ? Promise.resolve(undefined) : load.call(resources, path, type);
    // The flag still stands from the start in the city. Unless it is cleared, the wait below would
    // end before the world was even tried.
    DI.CtrlMgr.CtrlMainCity.isMainCityEnterFinish = false;
    DI.CtrlMgr.CtrlGoto.gotoFunction('world');
    await game.until(() => DI.CtrlMgr.CtrlMainCity.isMainCityEnterFinish);
    resources.load = load;
    // Succeeds only if the broken stay left nothing half-built in the shared world.
    await enterWorld(game);
});
