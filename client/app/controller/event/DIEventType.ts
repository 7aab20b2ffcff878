import type { CmdBuildingCollect, CmdPveHeroInfo, CmdPveWeaponInfo } from '#protobuf/messages';

/** The game's own events. `DIEventData` tells which of them bring something along. */
export enum DIEventType {
    /** Something on the map of the main city was selected. */
    selectEntityId = 0,
    /** A touch began on a map: open menus close. */
    touchStart = 1,
    unlockLot = 2,
    /** The level-up button of the building list. */
    buildingAddListen = 3,
    /** A map was zoomed: what keeps its size on the screen scales against it. */
    mapScale = 4,
    mapMove = 5,
    /** A map has come to rest. */
    mapChangeEnd = 6,
    newMail = 7,
    addSoldier = 8,
    /** The offer for the first recharge is over. */
    removeFirstRechargeIcon = 9,
    removeSevenGiftIcon = 10,
    clickSevenGift = 11,
    chaptertask = 12,
    buildingCollect = 13,
    /** Heroes joined or left the team of the defence line. */
    pveFormationChange = 14,
    /** The automatic gun was switched on or off. */
    pveAutoAttackChange = 15,
    /** Heroes joined or left a march team. */
    formationChange = 16,
    closeNewHeroEff = 17,
    /** Automatic training of soldiers was switched on or off. */
    autoProduceChange = 18,
    dormancyUpdate = 19,
    FreeShopEnd = 20,
    zombieRefresh = 21,
    addNewChat = 22,
    /** The player's gold, supplies or the like changed ahead of the server. */
    updateRes = 23,
    capticalWarStart = 24,
    /** The page of a stage of the hero relic is to be shown. */
    openHeroRelicStage = 25,
    /** A hero began to clear zombies. */
    removeZombiesHeroWar = 26,
    /** A hero has cleared his zombies. */
    removeZombiesHeroFree = 27,
    showForgingEffect = 28,
    /** The equipment on show changed. */
    updateLayerEquipEquipInfo = 29,
    /** The draw whose result is on show is to be repeated. */
    drawCardAgain = 30,
    /** Tasks of the day, the season or the first seven days have changed. */
    taskLists = 31,
    /** The season's pass has another level, or was paid for. */
    bountyChange = 32,
    /** A section of the tutorial has begun or ended. */
    guideSection = 33,
}

/** What events bring along. Those that aren't named here bring nothing. */
export interface DIEventData {
    [DIEventType.selectEntityId]: number;
    [DIEventType.mapScale]: number;
    [DIEventType.addSoldier]: [buildingId: number, number: number];
    [DIEventType.buildingCollect]: CmdBuildingCollect;
    /** The whole team. */
    [DIEventType.pveFormationChange]: CmdPveHeroInfo[];
    /** The gun, with the end of its time. */
    [DIEventType.pveAutoAttackChange]: CmdPveWeaponInfo;
    [DIEventType.openHeroRelicStage]: number;
    /** The hero's `resId`. */
    [DIEventType.removeZombiesHeroWar]: number;
    [DIEventType.removeZombiesHeroFree]: number;
    /** The kind of draw, and the proxy of the screen that shows the result. */
    [DIEventType.drawCardAgain]: { type: number; proxy: object };
}

export type DIEventDataOf<T extends DIEventType> = T extends keyof DIEventData ? DIEventData[T] : void;
