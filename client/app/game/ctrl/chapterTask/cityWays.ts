import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { BuildingType } from '#app/ref/buildingTypes';
import { type Errand, taskFor } from '../guide/errands';
import { canMend, lackFor } from '../guide/lacks';
import type { MainCityEcs } from '../mainCity/ecs/MainCityEcs';

type TaskRow = RefRows['pieceTask'];
type Condition = TaskRow['completeCondition'][number];

/** The section of the tutorial that leads to whatever is missing. */
const MEND = 10_024;

/** The city's map, brought into view from wherever the player is; without a system if he leaves the game on the way. */
async function showCity(): Promise<MainCityEcs> {
    const { CtrlGoto, CtrlMainCity, CtrlPve } = DI.CtrlMgr;
    await CtrlPve.leaveBattle();
    if (!CtrlMainCity.isMainCityEnterFinish) {
        const stay = DI.GameStateMgr.enterGameStateTimes;
        CtrlGoto.gotoFunction('mainCity');
        await FW.Task.waitUntil(
            () => CtrlMainCity.isMainCityEnterFinish || stay !== DI.GameStateMgr.enterGameStateTimes,
        );
    }
    return CtrlMainCity.mainCityEcs;
}

/** Shows the building or the lot that a task speaks of; lot 0 is an empty one of the type. */
export async function lookAtPlace({ buildId, lot, lotType = 0 }: TaskRow['gotoParam']): Promise<void> {
    const city = await showCity();
    const map = city.mainCityMapSystem;
    if (buildId) await pointAt(city, map?.cameraAtBuilding(buildId));
    else if (lot) await pointAt(city, map?.cameraAtLot(lot));
    else if (lot === 0) await pointAtEmptyLot(city, map?.cameraAtEmptyLot(lotType));
    else await pointAt(city, map?.cameraAtLotType(lotType));
}

/** Once the camera is there. */
async function pointAt(city: MainCityEcs, lot: number | undefined): Promise<void> {
    if (lot) await DI.CtrlMgr.CtrlGoto.pointAt(() => (city.isDelayStateChange ? undefined : city.comOnLot(lot)));
}

/** Once more when it has been paid for: then something can be built there. */
async function pointAtEmptyLot(city: MainCityEcs, lot: number | undefined): Promise<void> {
    await pointAt(city, lot);
    const isOpen = (): boolean => DI.ModelMgr.ModelBuilding.checkLotIsUnlock(lot!);
    if (lot && !isOpen()) await DI.CtrlMgr.CtrlGoto.pointAt(() => (isOpen() ? city.comOnLot(lot) : undefined));
}

/** Points at the building that needs least to reach the level that a task asks for. */
async function lookAtBuildingToRaise({ subType: target }: Condition): Promise<void> {
    const [next] = DI.ModelMgr.ModelBuilding.subBuildingProduce
        .getAllLotCmdBuilding()
        .filter(({ level }) => level < target)
        .toSorted((a, b) => b.level - a.level);
    if (!next) {
        DI.showTip(FW.G_W('没有可升级的建筑，先去空地上建造吧'));
        return;
    }
    const city = await showCity();
    await pointAt(city, city.mainCityMapSystem?.cameraAtLot(next.lot));
}

/** What shows the money that waits on a lot. */
export const moneyOn = (city: MainCityEcs, lot: number) =>
    city.mainCityBaseMassSystem?.guide_getHeadCom(lot)?.tmone('btn_collect');

/** Points at money that waits, where there is most of it. */
export async function lookAtMoney(): Promise<void> {
    const full = DI.ModelMgr.ModelBuilding.subBuildingProduce.getFullest();
    if (!full) return lookAtPlace({ lotType: BuildingType.house });
    const city = await showCity();
    const lot = city.mainCityMapSystem?.cameraAtLot(full.lot);
    if (lot) await DI.CtrlMgr.CtrlGoto.pointAt(() => (city.isDelayStateChange ? undefined : moneyOn(city, lot)));
}

const show = (key: RefRows['goto']['key']) => (): void => DI.CtrlMgr.CtrlGoto.gotoFunction(key);

/** Where the things that tasks ask for are done. */
const WAYS: { readonly [Kind in enumCondition]?: (condition: Condition) => unknown } = {
    [enumCondition.lotOpen]: ({ subType }) => lookAtPlace({ lot: subType }),
    [enumCondition.built]: ({ subType }) => lookAtPlace({ lot: 0, lotType: subType }),
    [enumCondition.bankTaps]: () =>
        lookAtPlace({ buildId: DI.Ref.RefMgrgameConfig.getRef('key', 'bankBuildingId').value }),
    [enumCondition.collections]: lookAtMoney,
    [enumCondition.buildingsAtLevel]: lookAtBuildingToRaise,
    [enumCondition.buildingsAtStar]: show('bulidingCenter'),
    [enumCondition.trained]: show('armyCamp'),
    [enumCondition.gunHits]: show('pve'),
    [enumCondition.lineIncome]: () => DI.CtrlMgr.CtrlPve.openLayerPveHangReward(),
    [enumCondition.openBox]: show('chest'),
    [enumCondition.boxes]: show('chest'),
    [enumCondition.heroes]: show('zhaomu'),
    [enumCondition.recruits]: show('zhaomu'),
    [enumCondition.heroesAtLevel]: show('hero'),
    [enumCondition.skillLevels]: show('levelUpHeroSkill'),
    [enumCondition.decomposed]: show('decompose'),
    [enumCondition.heroesAtGrade]: show('hero'),
    [enumCondition.soldiersAtGrade]: show('hero'),
    [enumCondition.militaryRank]: show('militaryrank'),
    [enumCondition.privileges]: show('militaryrank_special'),
    [enumCondition.researched]: show('tech'),
    [enumCondition.goldEarned]: lookAtMoney,
    [enumCondition.goldRate]: show('moneyIncomeRate'),
    [enumCondition.gunLevel]: show('levelGun'),
    [enumCondition.cures]: show('cureSecretary'),
    [enumCondition.competes]: show('compete'),
    [enumCondition.explorations]: show('exploration'),
    [enumCondition.relicStage]: show('duplicate'),
    [enumCondition.equipsMade]: show('equipList'),
    [enumCondition.marches]: show('gotoWar'),
    [enumCondition.cityBattles]: show('cityWar'),
    [enumCondition.merit]: show('cityWar'),
};

/**
 * Brings the player to where he can go to work, with a section of the tutorial if he is led. If something is missing he
 * reads what, and is led to that.
 */
export function leadTo(errand: Errand): void {
    const { CtrlGoto, CtrlGuide } = DI.CtrlMgr;
    const lack = DI.ModelMgr.ModelGuide.isLed ? lackFor(errand.completeCondition) : undefined;
    CtrlGuide.errand = errand;
    // Whoever was led there in vain may look around by himself.
    if (!lack) return CtrlGuide.isInVain(errand) ? goToTask(errand.completeCondition) : go(errand);
    DI.showTip(lack.words);
    if (lack.first) leadTo(taskFor(lack.first));
    else if (canMend(lack)) CtrlGuide.excuteGuideByRefId(MEND);
    else if (lack.place) CtrlGoto.gotoFunction(lack.place);
}

function go({ completeCondition, gotoParam = {}, gotoKey }: Errand): void {
    const { guideSectionResId: section, key = gotoKey } = gotoParam;
    if (key) DI.CtrlMgr.CtrlGoto.gotoFunction(key);
    else if (!section) void lookAtPlace(gotoParam);
    else if (!DI.CtrlMgr.CtrlGuide.excuteGuideByRefId(section)) goToTask(completeCondition);
}

/** The same without a tutorial that leads him on. */
export function goToTask([condition]: TaskRow['completeCondition']): void {
    const way = WAYS[condition?.type as enumCondition];
    if (way) way(condition!);
    else DI.CtrlMgr.CtrlTip.showNotOpen();
}
