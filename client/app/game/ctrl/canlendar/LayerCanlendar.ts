/*
 * Shows eight days as tabs and as pages to swipe, with the season, the events of each day and the
 * buffs of the force. The shared state is cur_sel_day: taps and scrolling both end in selectDay,
 * which redraws the season only when the day changes. A timer each second refreshes the time left
 * for the buffs and, while today is selected, today's events. askServer brings the buffs and draws
 * all days again, since they are offsets from a today that moves on.
 */
import type { Com } from '#platform/ui/Com';
import { StringUtil } from '#framework/utils/StringUtil';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCalendarActivityKey as Event } from '#app/generated/refGen/RefEnum';
import { RequestForceBuffInfo } from '#app/generated/requestMsg/RequestForceMsg';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { stretchRow } from '#app/game/uiBase/stretchRow';
import { DAY } from '#app/utils/dayRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { drawStage } from './drawStage';

/** Today and the next seven days. */
const DAYS = [0, 1, 2, 3, 4, 5, 6, 7];
/**
 * Indexed by what getSeasonByDay gives, from 0 for spring to 3 for winter.
 */
const SEASONS = ['春', '夏', '秋', '冬'] as const;
/**
 * The space between two events, which drawPage counts in when it tests whether the high rows fit.
 */
const GAP = 8;
/** On days with few events each has room for a word about it. */
const [ROW, HIGH_ROW] = [88, 140];

/** What waits behind an event. */
const BADGES: { readonly [E in Event]?: RedDotType } = {
    [Event.chengchizhengshou]: RedDotType.RDForceCitySalaryInfo,
    [Event.zhenyingjinku]: RedDotType.RDFORCE_STORAGE,
    [Event.wangzhezhengba]: RedDotType.RDTournamentAll,
};

type Row = RefRows['activityCalendar'];
type EventRow = Com<'ui://日历/组件_日历_活动'>;

/** What happens today and in the next days, and what favours the force. With `needoHarventClick` what the cities have paid lies over it. */
export class LayerCanlendar extends GameLayer.of('ui://日历/组件_日历')<{ needoHarventClick: boolean } | undefined> {
    static override readonly __cname = 'LayerCanlendar';
    /**
     * An offset from today, from 0 to 7, and not a date.
     */
    private cur_sel_day = 0;

    protected override get leastWidth(): number {
        return 1500;
    }

    override init(params?: { needoHarventClick: boolean }): void {
        const { com } = this;
        const buffs = com.tm('组件_日历_增益');
        buffs.tm('list_cur').initVirtualList(this, this.drawBuff);
        buffs.tm('list_next').initVirtualList(this, this.drawBuff);
        com.tm('list_day').init(this, this.drawDay, (day) => this.selectDay(day, true));
        com.tm('list_day').update(DAYS);
        com.tm('list_page').initVirtualList(this, this.drawPage);
        // isTapped is left out here, so selectDay follows the page but doesn't set it while the
        // player is still swiping.
        com.tm('list_page').setOn('scroll', () => this.selectDay(com.tm('list_page').page), this);
        com.tm('list_page').update(DAYS);
        // Only today's events carry badges, so a change needs no more than a redraw of today's
        // page.
        for (const badge of Object.values(BADGES))
            DI.CtrlMgr.CtrlRedDot.listen(this, badge, () => this.updateTabPages());
        this.toolSet.addTimer(1000, this.updateTime, this);
        this.updateTime();
        // selectDay does nothing for day 0, as that is selected from the start, so the first
        // drawing of the season has to be asked for here.
        this.refeshBySeason();
        DI.ModelMgr.ModelCanlendar.readEvents();
        if (params?.needoHarventClick)
            DI.CtrlMgr.CtrlCanlendar.openCanlendarActDatail(Event.chengchizhengshou, 0, true);
    }

    /** The pages are as large as their list, once that has its new place. */
    override onViewResize(): void {
        super.onViewResize();
        this.toolSet.addDelay(100, () => this.com.tm('list_page').updateShowItem());
    }

    /** Buffs change at midnight, when all screens ask anew. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const buffs = await this.ask(RequestForceBuffInfo, {}, how);
        if (!buffs) return false;
        const com = this.com.tm('组件_日历_增益');
        com.tm('list_cur').update(buffs.tlBuffId);
        com.tm('list_next').update(buffs.tlNextBuffId);
        com.tm('text_startTime').setVar('time', DI.ModelMgr.ModelTime.getForceBuffStartStr()).flushVars();
        // DAYS stays the same, but after midnight its offsets mean other dates, seasons and
        // events, so tabs and pages are both filled again.
        this.com.tm('list_day').update(DAYS);
        this.com.tm('list_page').update(DAYS);
        this.refeshBySeason();
        return true;
    }

    private updateTime(): void {
        // Held at 0, so that the time doesn't run below zero between the end of the buffs and the
        // arrival of the next ones.
        const left = TimeUtil.timeSec2HMSStr2(Math.max(DI.ModelMgr.ModelTime.getForceBuffEndTime(), 0));
        this.com.tm('组件_日历_增益.text_endTime').setVar('time', left).flushVars();
        this.updateTabPages();
    }

    /** Today's events, which come nearer. */
    private updateTabPages(): void {
        // Today is offset 0, hence the negation. While another day is selected, today's page isn't
        // redrawn.
        if (!this.cur_sel_day) this.todaysPage?.tm('list').updateShowItem();
    }
    private get todaysPage(): Com<'ui://日历/组件_日历_页'> | undefined {
        // The list may have no item for today's page at the moment; updateTabPages then skips the
        // redraw.
        return this.com.tm('list_page').itemOf(0) as Com<'ui://日历/组件_日历_页'> | undefined;
    }

    // ---- days

    private selectDay(day: number, isTapped = false): void {
        // The page is set before the comparison below, so a tap on the day that is selected
        // already still brings its page into place.
        if (isTapped) this.com.tm('list_page').page = day;
        // `in` tests the index, which equals the value because DAYS runs from 0 without gaps: 7
        // passes, 8 and -1 don't. Scroll events within the same page also end here, so the season
        // isn't redrawn at each step of a swipe.
        if (day === this.cur_sel_day || !(day in DAYS)) return;
        this.cur_sel_day = day;
        this.refeshBySeason();
    }

    private refeshBySeason(): void {
        const { com, cur_sel_day: day } = this;
        const { ModelCanlendar, ModelCaptialWar, ModelTime } = DI.ModelMgr;
        const season = ModelCanlendar.getSeasonByDay(day);
        com.setSelectedIndex('季节', season);
        // The offset is added to the server's day: on its day 5, the tab with offset 2 asks about
        // day 7.
        com.setSelectedPage('首府', ModelCaptialWar.checkIsOpenDay(ModelTime.openServerDay + day) ? '开战' : '平静');
        // Seasons count from 0 but the ids of this table from 1, so season 3 takes the icon with
        // id 4.
        com.tm('img_bg').url = DI.Ref.RefMgrseasonIcon.getRef('id', season + 1)!.icon;
        // The season is filled in before G_W is called, so G_W gets one of four whole texts, and
        // only the year is left for format.
        const words = FW.G_W(`第{0}年·${SEASONS[season]}季`);
        com.tm('text_season').text = StringUtil.format(words, ModelCanlendar.getYearByDay(day));
        com.tm('text_left').text = ModelCanlendar.seasonInWords(day);
        com.tm('list_day').selectedIndex = day;
        com.tm('list_day').updateShowItem();
    }

    private drawDay(_: number, button: Com<'ui://日历/按钮_日期'>, day: number): void {
        const { ModelCanlendar } = DI.ModelMgr;
        button.title = day ? TimeUtil.time4String(TimeUtil.now() + day * DAY) : FW.G_W('今天');
        button.setSelectedIndex('季节', ModelCanlendar.getSeasonByDay(day));
    }

    private drawPage(_: number, page: Com<'ui://日历/组件_日历_页'>, day: number): void {
        const { ModelCanlendar, ModelTime } = DI.ModelMgr;
        const list = this.com.tm('list_page');
        // Read at each drawing, so after a resize it is enough to redraw the items for the pages
        // to fit.
        page.setSize(list.width, list.height);
        // The server's first day counts as 1, hence the -1: on its day 5, offset 2 gives the start
        // date plus 6 days.
        const date = ModelTime.getServerStartDate() + (day + ModelTime.openServerDay - 1) * DAY;
        page.tm('lb_date').text = TimeUtil.time3String(date, false);
        page.tm('lb_day').text = TimeUtil.time4String(date);
        page.tm('lb_year').text = StringUtil.format(FW.G_W('第{0}年'), ModelCanlendar.getYearByDay(day));
        page.setSelectedIndex('季节', ModelCanlendar.getSeasonByDay(day));
        const rows = this.getTlRow(day);
        // Between n rows lie only n - 1 gaps, so one GAP is added to the height to make up for the
        // last. Four high rows take 4 * 148 = 592, which just fits a list of 584, as 584 + 8 is
        // 592; a fifth makes all rows low.
        const isFew = rows.length * (HIGH_ROW + GAP) <= page.tm('list').height + GAP;
        // The callbacks hold this page's day and isFew. A page item can come to serve another day,
        // so they are set anew at each drawing.
        page.tm('list').initVirtualList(
            this,
            (index: number, item: EventRow, row: Row) => {
                stretchRow(page.tm('list'), item, isFew ? HIGH_ROW : ROW);
                item.setSelectedPage('说明', isFew ? '有' : '无');
                this.drawEvent(index, item, row, day);
            },
            (_index: number, _item: EventRow, { id }: Row) => DI.CtrlMgr.CtrlCanlendar.openCanlendarActDatail(id, day),
        );
        page.tm('list').update(rows);
    }

    /** By their hours; of several at the same one the featured event is the first. */
    private getTlRow(day: number): readonly Row[] {
        // The sort is stable, so events with the same sortTime keep the order in which the model
        // gives them.
        return DI.ModelMgr.ModelCanlendar.getTlOpenActivity(day).toSorted((a, b) => a.sortTime - b.sortTime);
    }

    private drawEvent(_: number, item: EventRow, { id, name, desc, desc2, icon }: Row, day: number): void {
        item.tm('icon').url = icon;
        item.tm('lb_title').text = name;
        item.tm('lb_time').text = desc2;
        item.tm('lb_desc').text = desc;
        item.setSelectedIndex('季节', DI.ModelMgr.ModelCanlendar.getSeasonByDay(day));
        drawStage(item, id, day);
        // Badges tell what waits now, so later days get none, and neither does an event that
        // BADGES doesn't list.
        const badge = day ? undefined : BADGES[id as Event];
        // The comparison with undefined lets a badge with the value 0 count too. The dot is
        // switched off expressly, because the item may have shown one for another event.
        if (badge === undefined) item.setSelectedPage('红点', '无');
        else DI.CtrlMgr.CtrlCommon.setCompRedDot(item, badge);
    }

    /**
     * Draws the rows of both lists, the current buffs and the next ones; each list numbers its own
     * from 1.
     */
    private drawBuff(index: number, row: Com<'ui://日历/组件_日历_增益_行'>, id: number): void {
        const { detail } = DI.Ref.RefMgrforceBuff.getRef('id', id)!;
        row.tm('text')
            .setVar('index', index + 1)
            .setVar('detail', detail)
            .flushVars();
    }
}

export const Canlendar = GameLayerProxy.of('Canlendar', LayerCanlendar);
