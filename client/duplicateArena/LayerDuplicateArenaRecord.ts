/*
 * Fetches the reports of the player's ladder fights and draws one row for each. A row shows the
 * result, the change of place, the score in bouts, the time and the heroes of both sides. The
 * layer keeps no copy of the reports, so showing newer ones takes another call of askServer.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdCompeteReport } from '#protobuf/messages';
import { RequestCompeteReport } from '#app/generated/requestMsg/RequestCompeteMsg';
import { fillList } from '#app/game/uiBase/fillList';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';

type HeadRow = Com<'ui://竞技场/组件_竞技场_记录_英雄'>;

/** The player's latest fights, those in which others challenged him among them. */
export class LayerDuplicateArenaRecord extends GameLayer.of('ui://竞技场/组件_竞技场_记录') {
    static override readonly __cname = 'LayerDuplicateArenaRecord';

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.renderListItem);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestCompeteReport, {}, how);
        // Without a reply the list is left as it is.
        if (!reply) return false;
        fillList(this, reply.tlCmdCompeteReport);
        return true;
    }

    private renderListItem(_: number, item: Com<'ui://竞技场/组件_竞技场_记录_行'>, report: CmdCompeteReport): void {
        const { change, isWin, enemyName, time, winTimes, enemyWinTimes, tlHeroResId, tlEnemyResId } = report;
        item.setSelectedPage('结果', isWin ? '胜' : '败');
        // The sign of change decides: 3 shows as risen, -2 as fallen and 0 as unchanged. It is
        // read apart from isWin, so a fight can be won without a change of place.
        item.setSelectedPage('变化', change ? (change > 0 ? '升' : '降') : '无');
        item.tm('文本_名字').text = enemyName;
        item.tm('文本_比分').text = `${winTimes}:${enemyWinTimes}`;
        // Cuts off the last three characters, which turns a time such as 12:34:56 into 12:34.
        const minute = TimeUtil.time2String2Time(time).slice(0, -':00'.length);
        item.tm('文本_时间').text = `${TimeUtil.time2String5(time)} ${minute}`;
        const text = change > 0 ? FW.G_W('上升{0}名') : FW.G_W('下降{0}名');
        // The direction is already in the words, so the number goes in without its sign: -2 reads
        // as fallen by 2.
        item.tm('文本_变化').text = change ? StringUtil.format(text, Math.abs(change)) : FW.G_W('排名不变');
        for (const [name, heroes] of [
            ['list_left', tlHeroResId],
            ['list_right', tlEnemyResId],
        ] as const) {
            // The lists of heroes sit inside the row, so they get their renderer here, before the
            // update that needs it.
            item.tm(name).init(this, this.renderHero);
            item.tm(name).update(heroes);
        }
    }

    private renderHero(_: number, item: HeadRow, resId: number): void {
        // Switched off before the hero is set, which keeps the small portraits of the list plain.
        item.tm('com_item_hero').isShowEffect = false;
        item.tm('com_item_hero').updateByRefId(resId);
    }
}

export const DuplicateArenaRecord = GameLayerProxy.of('DuplicateArenaRecord', LayerDuplicateArenaRecord);
