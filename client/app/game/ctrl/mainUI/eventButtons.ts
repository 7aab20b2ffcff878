import { DI } from '#app/controller/DI';
import { ArenaState } from '#app/game/model/arena/arenaRules';
import { CONTEST, contestEnd } from '#app/game/model/main/contestRules';
import { nationalWarIn } from '#app/game/model/world/nationalWarRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { TimeUtil } from '#app/utils/TimeUtil';
import type { Address } from '#framework/layer/laidOut';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';

export enum RightWorldBtnType {
    NATIONAL_WAR,
    DOUBLE_COMBAT_MERIT,
    KING_CONTENDS_FOR_HEGEMONY,
    CORPSE_TIDE_INVASION,
    BATTLE_FOR_THE_CAPITAL,
    THE_KING_CONTENDS_FOR_HEGEMONY,
    ARENA,
    FORCE_BUFF,
}

export interface EventButton {
    type: RightWorldBtnType;
    /** Made by `eventButton()` of `content/ui/主界面/_event.tsx`. */
    url: Address;
    /** The map that alone has it; otherwise it stands in the city and in the world. */
    onlyIn?: 'city' | 'world';
    badge?: RedDotType;
    /** Asked once a second, as long as a panel is open. */
    isThere: () => boolean;
    /** Once a second while it is there. */
    draw: (button: EventCom) => void;
    open: () => void;
}
export type EventCom = Com<'ui://主界面/按钮_双倍战功'>;

/** Counts down to the beginning; from then on the event goes on until it is over. */
export function drawEvent(button: EventCom, start: number, isOver: boolean): void {
    const left = start - TimeUtil.now();
    const state = isOver ? '已结束' : '进行中';
    button.setSelectedPage('状态', left > 0 ? '预告' : state);
    button.tm('文本_倒计时').text = left > 0 ? TimeUtil.timeMillisecond2HMSStr(left) : '';
}

const isHour = (first: number, end: number): boolean => {
    const hour = DI.ModelMgr.ModelTime.getHours();
    return first <= hour && hour < end;
};

/**
 * What happens on the whole server: the buttons at the upper right, in this order from the edge on. An event adds its
 * entry here, a layout of three lines (`按钮_双倍战功.tsx`) and a picture `功能_…`; the panels do the rest.
 */
export const EVENT_BUTTONS: readonly EventButton[] = [
    {
        type: RightWorldBtnType.NATIONAL_WAR,
        url: 'ui://主界面/按钮_国战',
        onlyIn: 'world',
        isThere: () => {
            const { ModelTime } = DI.ModelMgr;
            return nationalWarIn(ModelTime.openServerDay, ModelTime.getHours(), DI.Ref).isKnown;
        },
        draw: (button) => {
            const [start] = DI.Ref.RefMgrplayingConfig.getRef('key', 'time').value;
            drawEvent(button, TimeUtil.getDayHourTime(TimeUtil.now(), start!), false);
        },
        open: () => void DI.CtrlMgr.getCtrlMainWorld(({ proxyGuozhan }) => proxyGuozhan.load()),
    },
    {
        type: RightWorldBtnType.DOUBLE_COMBAT_MERIT,
        url: 'ui://主界面/按钮_双倍战功',
        onlyIn: 'world',
        isThere: () => {
            const [first, end] = DI.Ref.RefMgrgameConfig.getRef('key', 'double_combat_merit_open').value;
            return isHour(first!, end!);
        },
        draw: (button) => {
            const now = TimeUtil.now();
            const [, end] = DI.Ref.RefMgrgameConfig.getRef('key', 'double_combat_merit_open').value;
            button.setSelectedPage('状态', '进行中');
            button.tm('文本_倒计时').text = TimeUtil.timeMillisecond2HMSStr(TimeUtil.getDayHourTime(now, end!) - now);
        },
        open: () => DI.showTip(FW.G_W('20-22点,攻城战斗可获得2倍战功奖励!')),
    },
    {
        type: RightWorldBtnType.KING_CONTENDS_FOR_HEGEMONY,
        url: 'ui://主界面/按钮_国王争霸',
        isThere: () => DI.ModelMgr.ModelTime.openServerDay <= CONTEST.day,
        draw: (button) => {
            const state = { startDate: DI.ModelMgr.ModelTime.getServerStartDate(), timeZone: TimeUtil.timeZone };
            drawEvent(button, 0, TimeUtil.now() >= contestEnd(state));
        },
        open: () => DI.CtrlMgr.CtrlForce.openKingRank(),
    },
    {
        type: RightWorldBtnType.CORPSE_TIDE_INVASION,
        url: 'ui://主界面/按钮_尸潮入侵',
        isThere: () => DI.ModelMgr.ModelZombie.checkIsShowZombieIcon(),
        draw: (button) => {
            const left = DI.ModelMgr.ModelZombie.getTimeToSiege();
            button.setSelectedPage('状态', left > 0 ? '预告' : '进行中');
            button.tm('文本_倒计时').text = left > 0 ? TimeUtil.timeMillisecond2HMSStr(left) : FW.G_W('进行中');
        },
        open: () => DI.CtrlMgr.CtrlGoto.gotoFunction('sangshiweicheng'),
    },
    {
        type: RightWorldBtnType.BATTLE_FOR_THE_CAPITAL,
        url: 'ui://主界面/按钮_首府争夺战',
        badge: RedDotType.RDCaptialTaskReward,
        isThere: () => DI.ModelMgr.ModelCaptialWar.checkIsOpenDay(DI.ModelMgr.ModelTime.openServerDay),
        draw: (button) => {
            const { ModelCaptialWar } = DI.ModelMgr;
            drawEvent(button, ModelCaptialWar.getStartTime(), ModelCaptialWar.checkIsEnd());
        },
        open: () => void DI.CtrlMgr.getCtrlCaptialWar((war) => war.openLayerCaptialWarMain()),
    },
    {
        type: RightWorldBtnType.THE_KING_CONTENDS_FOR_HEGEMONY,
        url: 'ui://主界面/按钮_王者争霸',
        badge: RedDotType.RDTournamentSignUp,
        isThere: () => DI.ModelMgr.ModelTournament.isToday,
        draw: (button) => {
            const { hours, isFighting } = DI.ModelMgr.ModelTournament;
            drawEvent(button, hours.start, !isFighting);
        },
        open: () => void DI.CtrlMgr.getCtrlTournament((tournament) => void tournament.openLayer()),
    },
    {
        type: RightWorldBtnType.ARENA,
        url: 'ui://主界面/按钮_擂台',
        isThere: () => DI.ModelMgr.ModelArena.checkIsShowIcon(),
        draw: (button) => {
            const { ModelArena } = DI.ModelMgr;
            drawEvent(button, ModelArena.getStateTime(2), ModelArena.getActivityState() >= ArenaState.over);
        },
        open: () => void DI.CtrlMgr.getCtrlArena((arena) => arena.openLayerArenaMain()),
    },
    {
        type: RightWorldBtnType.FORCE_BUFF,
        url: 'ui://主界面/按钮_阵营增益',
        onlyIn: 'city',
        isThere: () => true,
        draw: (button) => drawEvent(button, 0, false),
        open: () => DI.CtrlMgr.CtrlForce.openForceBuff(),
    },
];
