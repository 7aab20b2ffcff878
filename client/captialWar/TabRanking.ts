/*
 * Shows the ranking one page at a time, all of it through changePage: entering the tab and both
 * page buttons end there, and only a reply moves page and data on. init has to run before the
 * first request, because it measures how many rows fit and thereby sets the size of a page.
 */
import { DI } from '#app/controller/DI';
import { RequestCenterCityRank } from '#app/generated/requestMsg/RequestCenterCityMsg';
import { drawRankRow } from '#app/game/uiBase/drawRankRow';
import { GameTab } from '#app/game/uiBase/GameTab';
import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdCenterCityRank, CmdCenterCityRankRspMsg } from '#protobuf/messages';

/**
 * Height reckoned for one row, without the gap to the next.
 */
const ROW = 100;

/** A tab with a ranking of those who fight for the capital, page by page: as many rows as fit. */
export abstract class TabRanking<Params = void, Layout = any> extends GameTab<Params, Layout> {
    static override readonly __cname: string = 'TabRanking';
    static override of<A extends Address>(layout: A): LaidOut<abstract new <P = void>() => TabRanking<P, A>> {
        return laidOut(this, layout);
    }

    /** 1: the player's own force; 2: everybody. */
    protected abstract readonly type: number;
    /** What all these tabs have. */
    private get view(): Com {
        // The cast drops the layout's type, which is still open here, so that children can be
        // reached by name.
        return this.com as Com;
    }
    private page = 1;
    private size = 1;
    private data: CmdCenterCityRankRspMsg | null = null;

    override init(): void {
        const list = this.view.tm('list');
        list.initVirtualList(this, this.renderListItem);
        // Whole rows only: a height of 600 with a gap of 10 gives 600 / 110 = 5.45, so 5. A list
        // lower than one row would give 0 and is raised to 1.
        this.size = Math.max(Math.floor(list.height / (ROW + list.lineGap)), 1);
        const foot = this.view.tm('组件_底部');
        foot.tm('按钮_上一页').setClick(this.onPrePageClick, this);
        foot.tm('按钮_下一页').setClick(this.onNextPageClick, this);
    }
    override enter(): void {
        // Asks again for the page last shown, so coming back to the tab does not start over at
        // page 1.
        this.updateView();
    }
    updateView(): void {
        void this.changePage(this.page);
    }

    onPrePageClick(): void {
        if (this.page > 1) void this.changePage(this.page - 1);
    }
    onNextPageClick(): void {
        // Before the first reply data is null and the total counts as 1, so the button does
        // nothing on page 1.
        if (this.page < (this.data?.totalPage ?? 1)) void this.changePage(this.page + 1);
    }

    private async changePage(page: number): Promise<void> {
        const reply = await this.ask(RequestCenterCityRank, { page, size: this.size, type: this.type });
        // Without a reply, page, data and rows stay those last shown.
        if (!reply) return;
        // If the total has fallen to 3, an asked page 4 is kept as 3, so the foot does not read
        // 4/3.
        this.page = Math.min(page, reply.totalPage);
        this.data = reply;
        const { tlCmdCenterCityRank: rows, myIndex, totalPage } = reply;
        this.view.setSelectedPage('列表', rows.length ? '有' : '无');
        this.view.tm('list').update(rows);
        const foot = this.view.tm('组件_底部');
        // A myIndex of 0, or none at all, means that the player is not ranked.
        foot.tm('文本_我的排名').text = myIndex ? String(myIndex) : FW.G_W('未上榜');
        foot.tm('文本_页').text = `${this.page}/${totalPage}`;
    }

    private renderListItem(_: number, row: Com<'ui://首府战/组件_首府战_排行_行'>, one: CmdCenterCityRank): void {
        drawRankRow(row, one);
        row.tm('文本_战功').text = String(one.achievement);
        row.setClick(() => DI.CtrlMgr.CtrlTip.showPlayerInfo(one.roleId), this);
    }
}
