import { DI } from '#app/controller/DI';
import { enumCalendarActivityKey as Event } from '#app/generated/refGen/RefEnum';
import { hourOfZombies, ZOMBIE_KINDS } from '#app/game/model/modelZombie/zombieRules';
import { CityType } from '#app/game/model/world/cityRules';
import { eventHours, nextTimeAt } from '#app/utils/eventRules';
import { TimeUtil } from '#app/utils/TimeUtil';

/** How far an event is. */
export interface EventStage {
    state: '预告' | '进行中' | '已结束';
    /** When that changes, or has. */
    at: number;
}

/** From when to when; what is settled at one moment begins and ends there. */
type Span = readonly [start: number, end: number];

const hours = (first: number, end = first): Span => {
    const now = TimeUtil.now();
    return [TimeUtil.getDayHourTime(now, first), TimeUtil.getDayHourTime(now, end)];
};

const settings = () => DI.Ref.RefMgrgameConfig;

/** The zombies that are there or on their way, else those who will come next. */
function zombies(): Span {
    const { ModelZombie } = DI.ModelMgr;
    const now = TimeUtil.now();
    if (ModelZombie.checkIsShowZombieIcon())
        return [now + ModelZombie.getTimeToSiege(), now + ModelZombie.getTimeToLeave()];
    const sieges = ZOMBIE_KINDS.map((kind) => hours(hourOfZombies(kind, DI.Ref)));
    return sieges.find(([start]) => start > now) ?? sieges.at(-1)!;
}

function capitalWar(): Span {
    const { ModelCaptialWar } = DI.ModelMgr;
    const start = ModelCaptialWar.getStartTime();
    const isOver = ModelCaptialWar.checkIsEnd();
    return [start, isOver ? start : hours(DI.Ref.RefMgrcenterConfig.getRef('key', 'battleEndTime').value)[0]];
}

const SPANS: Readonly<Record<Event, () => Span>> = {
    [Event.zuanshichengzhengduo]: () => {
        const [[first, end] = []] = DI.Ref.RefMgrcityType.getRef('type', CityType.diamonds)!.attackTime;
        return hours(first!, end);
    },
    // What noon has brought can be taken until the next one.
    [Event.chengchizhengshou]: () => {
        const { value: hour } = settings().getRef('key', 'forceSalarySendHour');
        return [0, nextTimeAt(TimeUtil.now(), hour, TimeUtil.timeZone)];
    },
    [Event.zhenyingjinku]: () => hours(settings().getRef('key', 'forceRewardHour').value),
    [Event.guozhanrenwu]: () => {
        const [first, end] = DI.Ref.RefMgrplayingConfig.getRef('key', 'time').value;
        return hours(first!, end);
    },
    [Event.zhanjijiesuan]: () => hours(eventHours.meritSettled),
    [Event.wangzhezhengba]: () => {
        const { start, end } = DI.ModelMgr.ModelTournament.hours;
        return [start, end];
    },
    [Event.sangshiweicheng]: zombies,
    // It is fought until it is settled.
    [Event.shichaoruqin]: () => hours(0, DI.Ref.RefMgrcorpseInvasionConfig.getRef('key', 'settlementTime').value),
    [Event.shoufuzhengduozhan]: capitalWar,
    [Event.leitai]: () => {
        const { ModelArena } = DI.ModelMgr;
        return [ModelArena.getStateTime(2), ModelArena.getStateTime(3)];
    },
    [Event.zhangongshuangbei]: () => {
        const [first, end] = settings().getRef('key', 'double_combat_merit_open').value;
        return hours(first!, end);
    },
};

/** How far an event is on a day that has it. Buttons, calendar and badges all ask here. */
export function stageOf(event: Event): EventStage {
    const [start, end] = SPANS[event]();
    const now = TimeUtil.now();
    if (now < start) return { state: '预告', at: start };
    return now < end ? { state: '进行中', at: end } : { state: '已结束', at: end };
}

/** What is left until an event begins or ends; '' when nothing will. */
export const timeLeft = ({ state, at }: EventStage): string =>
    state === '已结束' || !at ? '' : TimeUtil.timeMillisecond2HMSStr(at - TimeUtil.now());
