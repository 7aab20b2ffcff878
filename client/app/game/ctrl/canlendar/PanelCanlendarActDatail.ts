/*
 * Runs the dialog for one calendar event on one day, with its texts, rewards, countdown and a
 * button that leads there. The params kept by init decide what is shown: the city harvest of day 0
 * gets its own page, which askServer fills once the data has come, while other events need no
 * request. goToEvent answers whether the player leaves, and only then does the button close the
 * panel together with the calendar.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { DI } from '#app/controller/DI';
import { enumCalendarActivityKey as Event } from '#app/generated/refGen/RefEnum';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { DAY } from '#app/utils/dayRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { drawHarvest, followHarvest } from './drawHarvest';
import { drawStage } from './drawStage';
import { goToEvent } from './goToEvent';

/** `day` counts from today; `isAlone`: the calendar was opened for this alone. */
interface Params {
    actId: Event;
    day: number;
    isAlone?: boolean;
}

/** What an event is about, what it brings, and the way there. */
export class PanelCanlendarActDatail extends GamePanel.of('ui://日历/日历_活动前往弹窗')<Params> {
    static override readonly __cname = 'PanelCanlendarActDatail';
    private params!: Params;

    override init(params: Params): void {
        // Stored first, since isHarvest, updateView and updateTime read it.
        this.params = params;
        this.com.tm('btn_goto').setClick(() => this.enterActivity(params.actId, !params.day), this);
        this.com.setSelectedPage('今天', params.day ? '否' : '是');
        // Once the reward is taken the calendar goes too if it was opened for this alone;
        // otherwise it stays.
        if (this.isHarvest) followHarvest(this, this.com.tm('组件_征收'), () => this.close(params.isAlone));
        this.toolSet.addTimer(1000, this.updateTime, this);
        this.updateView();
    }

    /** What waits today can be taken here. */
    private get isHarvest(): boolean {
        // Day 0 is today: the same event on day 2 is drawn as an ordinary announcement, with no
        // reward to take.
        return this.params.actId === Event.chengchizhengshou && !this.params.day;
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        if (!this.isHarvest) return true;
        const isThere = await DI.ModelMgr.ModelCanlendar.requestCitySalaryInfo(how);
        // The panel may have been closed during the request, and then its components must not be
        // touched.
        if (isThere && !this.destroyed) {
            drawHarvest(this.com.tm('组件_征收'));
            this.com.toCenter();
        }
        return isThere;
    }

    updateView(): void {
        const { com } = this;
        // The id must have a row in the table, or this would throw.
        const {
            name,
            desc,
            desc2,
            day: seasons,
            icon,
            reward,
        } = DI.Ref.RefMgractivityCalendar.getRefAll().find(({ id }) => id === this.params.actId)!;
        com.setSelectedPage('类型', this.isHarvest ? '征收' : '活动');
        com.tm('icon').url = icon;
        com.tm('lb_title').text = name;
        com.tm('lb_desc').text = desc;
        // What comes once a year comes soon: a year has four days.
        const day = seasons.length === 1 ? TimeUtil.nearDay(TimeUtil.now() + this.params.day * DAY) : '';
        const { value: hour } = DI.Ref.RefMgrgameConfig.getRef('key', 'forceSalarySendHour');
        // Empty parts are dropped, so an event with several seasons shows `desc2` alone, without a
        // loose ` · `.
        com.tm('lb_time').text = this.isHarvest
            ? StringUtil.format(FW.G_W('下一笔税收{0}:00到'), hour)
            : [desc2, day].filter(Boolean).join(' · ');
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list'), reward);
        // Drawn at once, so the countdown does not wait for the first tick of the timer.
        this.updateTime();
    }

    updateTime(): void {
        drawStage(this.com, this.params.actId, this.params.day);
    }

    enterActivity(actId: Event, allowed = true): void {
        if (!goToEvent(actId, allowed)) return;
        this.close(true);
    }

    private close(withCalendar = false): void {
        this.unload();
        if (withCalendar) DI.CtrlMgr.CtrlCanlendar.closeLayerCandar();
    }
}

export const CanlendarActDatail = GamePanelProxy.of('CanlendarActDatail', PanelCanlendarActDatail);
