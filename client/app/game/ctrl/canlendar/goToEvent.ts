/*
 * Sends the player to where a calendar event is played and tells the caller whether to close its
 * screens. goToEvent turns away events of other days, then runs the entry in WAYS, which makes
 * whatever checks the event needs. True means the player is on the way, and the panel closes
 * itself with the calendar; false leaves both open.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCalendarActivityKey as Event } from '#app/generated/refGen/RefEnum';
import { campaignModes } from '#app/game/ctrl/campaign/campaignModes';
import { DuplicateKey } from '#app/game/ctrl/campaign/DuplicateKey';

/**
 * Its type is the literal `false`, so a way can refuse and answer in one `return`.
 */
const refuse = (words: string): false => {
    DI.showTip(FW.G_W(words));
    return false;
};

/** Closes all screens and goes there; whoever may not yet reads why. */
const goto = (key: RefRows['goto']['key']): boolean => {
    DI.CtrlMgr.CtrlGoto.gotoFunction(key);
    return true;
};

function enterMode(key: keyof typeof campaignModes): boolean {
    const { isOpen, hint, enter } = campaignModes[key];
    if (!isOpen()) return refuse(hint);
    enter();
    return true;
}

const canEnterWorld = (): boolean => DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('toWorld', true);

async function toNationalWar(): Promise<void> {
    // The war's screen is loaded only after the world has been entered; if that fails, nothing is
    // loaded.
    if (await DI.CtrlMgr.CtrlGoto.enterWorld()) (await DI.CtrlMgr.getCtrlMainWorld()).proxyGuozhan.load();
}

/** Where each event is played. False: the player stays, and has read why. */
const WAYS: Readonly<Record<Event, () => boolean>> = {
    // Opens another layer and keeps the calendar, hence false though nothing was refused.
    [Event.zuanshichengzhengduo]: () => {
        DI.CtrlMgr.CtrlCanlendar.openLayerGotoDiamondCity();
        return false;
    },
    // The harvest is taken in the panel itself, so there is nowhere to go.
    [Event.chengchizhengshou]: () => false,
    [Event.zhenyingjinku]: () => {
        DI.CtrlMgr.CtrlForce.openLayerExchequer();
        return true;
    },
    [Event.guozhanrenwu]: () => {
        if (!DI.ModelMgr.ModelCanlendar.checkCountryWarShow()) return refuse('活动未开放');
        if (!canEnterWorld()) return false;
        // Not awaited: the answer comes at once, and the panel can close while the world is still
        // being entered.
        void toNationalWar();
        return true;
    },
    [Event.zhanjijiesuan]: () => {
        if (!DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('rank', true)) return false;
        DI.CtrlMgr.CtrlRank.openLayerRankMain('ProxyTabRankAchievement');
        return true;
    },
    [Event.wangzhezhengba]: () => enterMode(DuplicateKey.KEY_WANGZHE_ZHENGBA),
    [Event.sangshiweicheng]: () => DI.CtrlMgr.CtrlCanlendar.gotoZombieCity(DI.ModelMgr.ModelZombie.getIconType()),
    [Event.shichaoruqin]: () => enterMode(DuplicateKey.KEY_SHICHAO_RUQING),
    [Event.shoufuzhengduozhan]: () => {
        if (!DI.ModelMgr.ModelCaptialWar.checkIsShowIcon()) return refuse('活动未开放');
        if (!canEnterWorld()) return false;
        void DI.CtrlMgr.getCtrlCaptialWar((war) => void war.cameraAtCaptial());
        return true;
    },
    [Event.leitai]: () => (DI.ModelMgr.ModelArena.checkIsShowIcon() ? goto('arena') : refuse('活动未开始')),
    [Event.zhangongshuangbei]: () => canEnterWorld() && goto('world'),
};

/** Leads to an event of today. False when the calendar stays open. */
export const goToEvent = (event: Event, isToday: boolean): boolean => (isToday ? WAYS[event]() : refuse('活动未开放'));
