/*
 * Lists the titles in the order of the merit places that bring them, each with its effect, its
 * source and, if owned, the time left. `updateLaterTime` hands the whole list over anew; it runs
 * at opening and is given to `followRecords` for `CmdTitle`, so order, ownership and remaining
 * time are redrawn together.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TimeUtil } from '#app/utils/TimeUtil';

type Title = RefRows['title'];

/** All titles for heroes: what they add, how long one's own last, and where the others are won. */
export class TabAchievementTitle extends GameTab.of('ui://战功/组件_战功_称号') {
    static override readonly __cname = 'TabAchievementTitle';
    override updateLaterTimeMax = 1000;

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawTitle);
        this.com.tm('btn_places').setClick(() => DI.CtrlMgr.CtrlAchievement.achievementReward.load(), this);
        followRecords(this, ['CmdTitle'], this.updateLaterTime);
        this.updateLaterTime();
    }

    override updateLaterTime(): void {
        const titles = DI.Ref.RefMgrtitle.getRefAll();
        // `toSorted` copies, so the shared table keeps its order. Two titles without a place give
        // Infinity - Infinity, which is NaN; sorting treats that as equal and leaves them in table
        // order.
        this.com.tm('list').update(titles.toSorted((a, b) => this.placeOf(a) - this.placeOf(b)));
    }

    /** The place in the ranking of merit that brings it; titles of other contests have none, and come last. */
    private placeOf({ resId }: Title): number {
        const rows = DI.Ref.RefMgrachievementSeasonRank.getRefAll();
        // The start of the range counts: a title given for places 4 to 10 yields 4.
        return rows.find(({ reward }) => reward.some((one) => one.resId === resId))?.index[0] ?? Infinity;
    }

    private drawTitle(_: number, item: Com<'ui://战功/组件_战功_称号_行'>, title: Title): void {
        const { resId, desc, days, gotoKey } = title;
        const isOwned = DI.ModelMgr.ModelHero.checkIsTitleActive(resId);
        const place = this.placeOf(title);
        // Infinity marks a title that no ranking row gives; its source is then read from the goto
        // table.
        const from = Number.isFinite(place)
            ? StringUtil.format(FW.G_W('战功排行第{0}名'), place)
            : DI.Ref.RefMgrgoto.getRef('key', gotoKey).gotoDesc;
        item.tm('组件_英雄称号').updateByRefId(resId);
        item.tm('text_attribute').text = desc;
        item.tm('text_from').text = StringUtil.format(FW.G_W('{0}，有效{1}天'), from ?? '', days);
        item.setSelectedPage('状态', isOwned ? '已获得' : '未获得');
        if (isOwned) {
            // The `!` relies on `checkIsTitleActive` being true only when a record is there. Times
            // are in milliseconds, while the formatter gets seconds.
            const left = (DI.CacheMgr.getCmdTitle(resId)!.endTime - TimeUtil.now()) / 1000;
            item.tm('文本_有效期').text = TimeUtil.timeSec2HMSStr7(left);
        }
        item.tm('btn_go').setClick(() => {
            // The way to merit is its battles: its ranking is next door.
            DI.CtrlMgr.CtrlGoto.gotoFunction(gotoKey === 'achievement' ? 'getAchievement' : gotoKey);
        }, this);
    }
}

export const AchievementTitle = GameTabProxy.of('AchievementTitle', TabAchievementTitle);
