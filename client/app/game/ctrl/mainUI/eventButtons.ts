import { DI } from '#app/controller/DI';
import { enumCalendarActivityKey as Event } from '#app/generated/refGen/RefEnum';
import { type EventStage, stageOf, timeLeft } from '#app/game/model/canlendar/eventStage';
import { CONTEST, contestEnd } from '#app/game/model/main/contestRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { MainButton } from './mainButtons';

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
    /** Its layout is `按钮_…`, made by `eventButton()` of `content/ui/主界面/_event.tsx`. */
    name: MainButton;
    /** The map that alone has it; otherwise it stands in the city and in the world. */
    onlyIn?: 'city' | 'world';
    badge?: RedDotType;
    /** Whether it goes on; asked once a second, as long as a panel is open. */
    isThere: () => boolean;
    /** How far it is; asked once a second while it is there. */
    stage: () => EventStage;
    /** Whether it shines, since nobody should miss what happens just now. */
    shines?: () => boolean;
    /** What stands below it while it goes on. */
    running?: (stage: EventStage) => string;
    open: () => void;
}
export type EventCom = Com<'ui://主界面/按钮_双倍战功'>;

const HOUR = 3600_000;
/** "5小时" or "59:08": the buttons stand close together. */
function briefly(stage: EventStage): string {
    const left = stage.at - TimeUtil.now();
    return left < HOUR ? timeLeft(stage).slice(3) : StringUtil.format(FW.G_W('{0}小时'), Math.floor(left / HOUR));
}

/** Counts down to the beginning; from then on each event has words of its own, or none. */
export function drawEvent(button: EventCom, { stage, running, shines }: EventButton): void {
    const now = stage();
    button.setSelectedPage('特效', shines?.() ? '有' : '无');
    button.setSelectedPage('状态', now.state);
    const words = now.state === '进行中' ? (running?.(now) ?? '') : briefly(now);
    button.tm('文本_倒计时').text = words;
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
        name: '国战',
        onlyIn: 'world',
        isThere: () => DI.ModelMgr.ModelMainWorldCity.nationalWar.isKnown,
        stage: () => stageOf(Event.guozhanrenwu),
        running: briefly,
        open: () => void DI.CtrlMgr.getCtrlMainWorld(({ proxyGuozhan }) => proxyGuozhan.load()),
    },
    {
        type: RightWorldBtnType.DOUBLE_COMBAT_MERIT,
        name: '双倍战功',
        onlyIn: 'world',
        isThere: () => {
            const [first, end] = DI.Ref.RefMgrgameConfig.getRef('key', 'double_combat_merit_open').value;
            return isHour(first!, end!);
        },
        stage: () => stageOf(Event.zhangongshuangbei),
        running: briefly,
        open: () => DI.showTip(FW.G_W('20-22点,攻城战斗可获得2倍战功奖励!')),
    },
    {
        type: RightWorldBtnType.KING_CONTENDS_FOR_HEGEMONY,
        name: '国王争霸',
        isThere: () => DI.ModelMgr.ModelTime.openServerDay <= CONTEST.day,
        stage: () => {
            const at = contestEnd({
                startDate: DI.ModelMgr.ModelTime.getServerStartDate(),
                timeZone: TimeUtil.timeZone,
            });
            return { state: TimeUtil.now() < at ? '进行中' : '已结束', at };
        },
        open: () => DI.CtrlMgr.CtrlForce.openKingRank(),
    },
    {
        type: RightWorldBtnType.CORPSE_TIDE_INVASION,
        name: '尸潮入侵',
        isThere: () => DI.ModelMgr.ModelZombie.checkIsShowZombieIcon(),
        stage: () => stageOf(Event.sangshiweicheng),
        running: () => FW.G_W('进行中'),
        open: () => DI.CtrlMgr.CtrlGoto.gotoFunction('sangshiweicheng'),
    },
    {
        type: RightWorldBtnType.BATTLE_FOR_THE_CAPITAL,
        name: '首府争夺战',
        badge: RedDotType.RDCaptialTaskReward,
        isThere: () => DI.ModelMgr.ModelCaptialWar.checkIsOpenDay(DI.ModelMgr.ModelTime.openServerDay),
        stage: () => stageOf(Event.shoufuzhengduozhan),
        open: () => void DI.CtrlMgr.getCtrlCaptialWar((war) => war.openLayerCaptialWarMain()),
    },
    {
        type: RightWorldBtnType.THE_KING_CONTENDS_FOR_HEGEMONY,
        name: '王者争霸',
        badge: RedDotType.RDTournamentSignUp,
        isThere: () => DI.ModelMgr.ModelTournament.isToday,
        stage: () => stageOf(Event.wangzhezhengba),
        shines: () => TimeUtil.now() > DI.ModelMgr.ModelTournament.endEnrollTime && isHour(0, 22),
        open: () => void DI.CtrlMgr.getCtrlTournament((tournament) => void tournament.openLayer()),
    },
    {
        type: RightWorldBtnType.ARENA,
        name: '擂台',
        isThere: () => DI.ModelMgr.ModelArena.checkIsShowIcon(),
        stage: () => stageOf(Event.leitai),
        open: () => void DI.CtrlMgr.getCtrlArena((arena) => arena.openLayerArenaMain()),
    },
    {
        type: RightWorldBtnType.FORCE_BUFF,
        name: '阵营增益',
        onlyIn: 'city',
        isThere: () => true,
        stage: () => ({ state: '进行中', at: 0 }),
        open: () => DI.CtrlMgr.CtrlForce.openForceBuff(),
    },
];
