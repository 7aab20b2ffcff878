/*
 * Checks, in a running test game, that the lookups used by the tutorial find real objects. The
 * first test walks through the lots, then opens and removes the ring of each system, and ends with
 * heads and gun effects. The second does the same for buttons on ordinary screens. A renamed
 * component or a lot moved to another system shows up here.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { Obj } from '#platform/ui/Obj';
import { TestGame } from '#tests/TestGame';

/**
 * A function, because the city exists only after a test has entered the game.
 */
const city = () => DI.CtrlMgr.CtrlMainCity.mainCityEcs;

test('whoever leads a player finds every building, its ring and its head', async () => {
    const game = await TestGame.enter('late');
    const lots = city().mainCityBaseMassSystem!;
    const barracks = city().mainCityArmyProductionSystem!;
    const hall = city().mainCityHallBuildingSystem!;
    const institute = city().mainCityGraduateSchollBuildingSystem!;
    const centre = city().mainCityCoreBuildingSystem!;
    const forge = city().mainCityForgingBuildingSystem!;
    const bank = city().mainCityBankBuildingSystem!;
    const shop = city().mainCitySuperShopSystem!;
    const above = city().mainCityDecorateAboveBuildingSystem!;

    // Each system with the lots it must answer for; together they cover 1 to 19 without overlap.
    for (const [system, tlLot] of [
        [lots, [1, 2, 3, 4, 5, 6, 7, 8, 9]],
        [barracks, [10, 11, 12, 13]],
        [hall, [14]],
        [institute, [15]],
        [shop, [16]],
        [bank, [17]],
        [centre, [18]],
        [forge, [19]],
    ] as const) {
        for (const lot of tlLot) {
            const { x, y } = DI.ModelMgr.ModelBuilding.getBuildingPoint(`lot${lot}`)!;
            // Position and component are compared together, and the message names the lot that
            // failed.
            expect([system.getComVec2(lot), system.guide_getBuildingCom(lot)], `lot ${lot}`).toEqual([
                { x, y },
                expect.any(Obj),
            ]);
        }
    }
    // The system of the common lots must also find a building on a lot outside its own list, here
    // the institute's.
    expect(lots.guide_getBuildingCom(15)).toBeInstanceOf(Obj);

    const rings = [
        [lots, 3, () => lots.guide_getControllerChangeBtn()],
        [barracks, 12, () => barracks.guide_getControllerXunlianBtn()],
        [barracks, 10, () => barracks.guide_getControllerSoldierTechBtn()],
        [hall, 14, () => hall.guide_getControllerDecomposeBtn()],
        [institute, 15, () => institute.guide_getControllerClubBtn()],
        [forge, 19, () => forge.guide_equipStrengthBtn()],
    ] as const;
    for (const [system, lot, getButton] of rings) {
        // Before the selection there must be no button and no ring, so that the later success can
        // only come from the selection.
        expect([getButton(), system.guide_checkIsHadController()]).toEqual([null, false]);
        // The common lots are selected by lot number, the others by the id of the building that
        // stands on the lot.
        const id = system === lots ? lot : DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(lot);
        await game.while(system.selectEventIdLister(id));
        expect([getButton(), system.guide_checkIsHadController()]).toEqual([expect.any(Obj), true]);
        // The barracks come twice in the list, and their second round expects to start without a
        // ring.
        system.removeViewMainController();
    }
    // The centre is opened through the tutorial's own click, which takes a lot and not a building
    // id.
    await game.while(centre.guide_clickLot(18));
    expect(centre.guide_checkIsHadController()).toBe(true);
    centre.removeViewMainController();

    for (const head of [bank.guide_getHeadCom(), forge.guide_getForgingHeadCom(), shop.guide_headCom()]) {
        expect(head).toBeInstanceOf(Obj);
    }
    await game.while(Promise.all([above.fetchGunEffect(1), above.fetchGunEffect(2)]));
    // The order counts: 0 is asked first and answers false, then 1 and 2 answer true. The same
    // question for 0 at the end of the test answers true.
    expect([above.loadGunEffect(0), above.loadGunEffect(1), above.loadGunEffect(2)]).toEqual([false, true, true]);
    expect([above.guide_gunCom(), above.guide_Com().tm('组件_三角_警报')]).toEqual([expect.any(Obj), expect.any(Obj)]);
    expect(above.loadGunEffect(0)).toBe(true);
});

test('and the buttons of the screens', async () => {
    const game = await TestGame.enter('city');
    const task = await game.open('MainUITask');
    const bottom = await game.open('MainUIBottom');
    for (const button of [task.at('组件_篇章.btn_Chapter'), bottom.at('按钮_功能_宝箱'), bottom.at('按钮_功能_征战')]) {
        expect(button.shown).toBe(true);
    }
    const { mainCityBuildBuilding } = DI.CtrlMgr.CtrlMainCity;
    // The window opens in its own time, so the next line waits for it before its component is
    // looked up.
    mainCityBuildBuilding.load({ lot: 1, guide: true });
    await game.screen('MainCityBuildBuilding');
    expect(mainCityBuildBuilding.getGuideCom()).toBeInstanceOf(Obj);
});
