/*
 * Decides which buttons a selected building offers and what each of them opens. actionsOf() looks
 * at the building's table row, its training, and running research or forging, and returns actions
 * in display order; buildingActions then gives the button's name and the handler for each. The
 * list is a snapshot taken when it is asked for, so the handlers for speeding up research and
 * forging look at the state again when tapped.
 */
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';

/** What the ring around a building offers. */
export enum CityBuildingAction {
    /**
     * The members are numbered from 0 in this order, so one inserted in the middle shifts the
     * numbers of all that follow.
     */
    CITY_BUILDING_DETAILS,
    CITY_BUILDING_EQUIP_FORGING,
    CITY_BUILDING_CHANGE,
    CITY_BUILDING_LEVELUP,
    CITY_BUILDING_STARUP,
    CITY_BUILDING_TRAIN,
    CITY_BUILDING_UP_SPEED,
    CITY_BUILDING_GARRISON,
    CITY_BUILDING_BUILD,
    CITY_BUILDING_MILITARY_RANK,
    CITY_BUILDING_STUDY,
    CITY_BUILDING_RECRUIT,
    CITY_BUILDING_DECOMPOSE,
    CITY_BUILDING_SHOP,
    CITY_BUILDING_SOLDIER_TECH,
    CITY_BUILDING_EQUIP_SPEED,
    CITY_BUILDING_TECH_SPEED,
    CITY_BUILDING_EQUIP_WASHANDREFINE,
    CITY_BUILDING_EQUIP_STRENGTHEN,
    CITY_BUILDING_EQUIP_STARUP,
}

/** The last part of the button's name, and what a tap on it opens. */
interface Action {
    button: string;
    /**
     * Handlers that open something for the whole city ignore the id.
     */
    open: (buildingId: number) => unknown;
}

/**
 * Only a row whose `time` is exactly 0 counts. A missing row gives undefined and therefore false,
 * so an unknown id is treated like an ordinary building.
 */
const isFunctional = (buildingId: number): boolean => DI.Ref.RefMgrbuilding.getRef('resId', buildingId)?.time === 0;

/**
 * Short names for the keys of the table below and for the lists in actionsOf().
 */
const {
    CITY_BUILDING_DETAILS: details,
    CITY_BUILDING_EQUIP_FORGING: forging,
    CITY_BUILDING_CHANGE: change,
    CITY_BUILDING_LEVELUP: levelUp,
    CITY_BUILDING_STARUP: starUp,
    CITY_BUILDING_TRAIN: train,
    CITY_BUILDING_UP_SPEED: trainSpeed,
    CITY_BUILDING_GARRISON: garrison,
    CITY_BUILDING_BUILD: build,
    CITY_BUILDING_MILITARY_RANK: rank,
    CITY_BUILDING_STUDY: study,
    CITY_BUILDING_RECRUIT: recruit,
    CITY_BUILDING_DECOMPOSE: decompose,
    CITY_BUILDING_SHOP: shop,
    CITY_BUILDING_SOLDIER_TECH: soldierTech,
    CITY_BUILDING_EQUIP_SPEED: equipSpeed,
    CITY_BUILDING_TECH_SPEED: techSpeed,
    CITY_BUILDING_EQUIP_WASHANDREFINE: refine,
    CITY_BUILDING_EQUIP_STRENGTHEN: strengthen,
    CITY_BUILDING_EQUIP_STARUP: equipStarUp,
} = CityBuildingAction;

/**
 * The Record type demands an entry for every member of the enum, so a new action without one does
 * not compile.
 */
export const buildingActions: Record<CityBuildingAction, Action> = {
    [details]: {
        button: '详情',
        open: (id) => {
            const { CtrlMainCity } = DI.CtrlMgr;
            // Functional buildings have an information window of their own; the others open the
            // details.
            if (isFunctional(id)) CtrlMainCity.openLayerFunctionBuildingInfo(id);
            else CtrlMainCity.mainCityBuildingDetails.load(id);
        },
    },
    [change]: {
        button: '更换',
        open: (buildingId) => DI.CtrlMgr.CtrlMainCity.mainCityBuildingChange.load({ buildingId }),
    },
    [levelUp]: { button: '升级', open: (id) => DI.CtrlMgr.CtrlMainCity.mainCityBuildingLevel.load(id) },
    [starUp]: { button: '升星', open: (id) => DI.CtrlMgr.CtrlMainCity.mainCityBuildingStarUp.load(id) },
    [garrison]: { button: '驻守', open: (id) => DI.CtrlMgr.CtrlMainCity.mainCityBuildingHeroGarrison.load(id) },
    [build]: { button: '建筑', open: () => DI.CtrlMgr.CtrlMainCity.mainCityBuildingCore.load() },

    [train]: { button: '训练', open: (id) => DI.CtrlMgr.CtrlMainCity.mainCityBuildingTrain.load(id) },
    [trainSpeed]: { button: '加速', open: (id) => DI.CtrlMgr.CtrlCommon.mainCityBuildingTrainSpeed.load(id) },
    [soldierTech]: { button: '兵种科技', open: (buildingId) => DI.CtrlMgr.CtrlTech.soldierTech.load({ buildingId }) },

    [study]: { button: '研究', open: () => DI.CtrlMgr.CtrlTech.tech.load() },
    [techSpeed]: {
        button: '加速',
        // It may have ended while the ring was open.
        open: () => {
            const running = DI.ModelMgr.ModelTech.getLevelingCmdTech();
            if (running) DI.CtrlMgr.CtrlCommon.techSpeed.load(running.resId);
            else DI.CtrlMgr.CtrlTech.tech.load();
        },
    },

    [rank]: { button: '军衔', open: () => DI.CtrlMgr.CtrlMilitaryRank.militaryRankMain().load() },
    [recruit]: { button: '招募', open: () => DI.CtrlMgr.CtrlHeroZhaomu.heroZhaomu.load() },
    [decompose]: { button: '分解', open: () => DI.CtrlMgr.CtrlGoto.gotoFunction('decompose') },
    [shop]: { button: '商店', open: () => DI.CtrlMgr.CtrlShop.openLayerShopMain() },

    [forging]: { button: '锻造', open: () => DI.CtrlMgr.CtrlEquip.openOperation('forging') },
    [equipSpeed]: {
        button: '加速',
        open: () => {
            const running = DI.ModelMgr.ModelEquip.getCountDownCmdEquip();
            // Forging counts as done when nothing is running or its end has been reached. A
            // missing end time is taken as 0, which also means done, and the list opens instead of
            // the speed-up.
            const isReady = !running || (running.endTime ?? 0) <= TimeUtil.now();
            if (isReady) DI.CtrlMgr.CtrlEquip.equipList.load();
            else DI.CtrlMgr.CtrlCommon.equipSpeed.load({ equipCommonId: running.commonId });
        },
    },
    [refine]: { button: '洗炼', open: () => DI.CtrlMgr.CtrlEquip.openOperation('washAndRefine') },
    [strengthen]: { button: '强化', open: () => DI.CtrlMgr.CtrlEquip.openOperation('strengthen') },
    [equipStarUp]: { button: '升星', open: () => DI.CtrlMgr.CtrlEquip.openOperation('starUp') },
};

/** What a building offers now, from left to right. */
export function actionsOf(buildingId: number): CityBuildingAction[] {
    const { soldierType = 0 } = DI.Ref.RefMgrbuilding.getRef('resId', buildingId) ?? {};
    // This comes before the check for soldiers, so a building whose `time` is not 0 gets these
    // four even if its row names a soldier type.
    if (!isFunctional(buildingId)) return [details, change, levelUp, starUp];
    if (soldierType) {
        const { soldierProduceEndTime = 0 } = DI.CacheMgr.getCmdBuilding(buildingId) ?? {};
        // Training and speeding it up share one place in the ring. At the very moment of the end,
        // or without a record, training is offered again.
        return [details, soldierProduceEndTime > TimeUtil.now() ? trainSpeed : train, soldierTech];
    }
    // Reads a building's id from the game config. A missing row gives undefined, which matches no
    // id, so that case is simply passed over.
    const setting = (key: Parameters<typeof DI.Ref.RefMgrgameConfig.getRef>[1]): unknown =>
        DI.Ref.RefMgrgameConfig.getRef('key', key)?.value;
    // The cases are looked up at run time, from top to bottom, and compared strictly: the config
    // value must be of the same type as the id, and the first match wins.
    switch (buildingId) {
        case setting('cityHallBuildingId'):
            return [details, recruit, decompose, rank];
        case setting('graduateSchollBuildingId'):
            // Studying stays on offer while research runs; speeding up is added to it.
            return DI.ModelMgr.ModelTech.getLevelingCmdTech() ? [details, study, techSpeed] : [details, study];
        case setting('policeOfficeBuildingId'):
            return [details, shop];
        case setting('buildCoreBuildingId'):
            return [details, build];
        case setting('forgingBuildingId'):
            // With a forging under way, the speed-up is slipped in right after forging, and the
            // rest keep their order.
            return DI.ModelMgr.ModelEquip.getCountDownCmdEquip()
                ? [details, forging, equipSpeed, strengthen, refine, equipStarUp]
                : [details, forging, strengthen, refine, equipStarUp];
        default:
            // A functional building that the config does not name still has its details.
            return [details];
    }
}
