import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { drawRankRow, type Ranked } from './drawRankRow';
import { GameTab } from './GameTab';

/** Where the layout has what turns the pages. */
const TURNER = {
    last: '组件_底部.按钮_上一页',
    next: '组件_底部.按钮_下一页',
    mine: '组件_底部.文本_我的排名',
    page: '组件_底部.文本_页',
};

/** What stands for players who haven't chosen a hero as their picture. */
const NO_HERO = 'img_icon_hero_half_0.png';

/** One page of a ranking, and the player's own place in all of it; 0 for none. */
export interface RankPage {
    rows: readonly Ranked[];
    myIndex?: number;
    totalPage: number;
}

/** A tab with a ranking, page by page: as many rows as fit. Its layout is made with `Ranking`. */
export abstract class TabRankBase<Params = void, Layout = any> extends GameTab<Params, Layout> {
    static override readonly __cname: string = 'TabRankBase';
    static override of<A extends Address>(layout: A): LaidOut<abstract new <P = void>() => TabRankBase<P, A>> {
        return laidOut(this, layout);
    }

    protected readonly turner = TURNER;
    private _curPage = 1;
    private _maxPage = 1;
    private _pageSize = 1;

    /** Fetches one page; null when it didn't arrive. */
    protected abstract requestRankData(
        asked: { page: number; size: number },
        how?: 'quietly',
    ): Promise<RankPage | null>;

    /** What all these layouts have. */
    private get view(): Com {
        return this.com as Com;
    }

    override init(_params: Params): void {
        const { turner, view } = this;
        const list = view.tm('list');
        list.initVirtualList(this, this.renderListItem, this.onClickItem);
        this._pageSize = list.rowsInView;
        view.tm(turner.last).setClick(this.onPrePageClick, this);
        view.tm(turner.next).setClick(this.onNextPageClick, this);
    }

    override askServer(how?: 'quietly'): Promise<boolean> {
        return this.changePage(this._curPage, how);
    }

    onPrePageClick(): void {
        if (this._curPage > 1) void this.changePage(this._curPage - 1);
    }
    onNextPageClick(): void {
        if (this._curPage < this._maxPage) void this.changePage(this._curPage + 1);
    }

    private async changePage(page: number, how?: 'quietly'): Promise<boolean> {
        const reply = await this.requestRankData({ page, size: this._pageSize }, how);
        if (!reply) return false;
        const { rows, myIndex, totalPage } = reply;
        // The ranking has become shorter.
        if (!rows.length && page > totalPage) return this.changePage(totalPage, how);
        [this._curPage, this._maxPage] = [page, totalPage];
        const { turner, view } = this;
        view.setSelectedPage('列表', rows.length ? '有' : '无');
        if (page === 1) this.showFirst(rows[0]);
        view.tm('list').update(rows);
        view.tm(turner.mine).text = myIndex ? String(myIndex) : FW.G_W('未上榜');
        view.tm(turner.page).text = `${page}/${totalPage}`;
        return true;
    }

    /** Layouts made with `RankingTab` show him large in a wide window. */
    private showFirst(first?: Ranked): void {
        const place = this.view.tmone<Com<'ui://公用0组件/组件_榜首'> | undefined>('com_first');
        if (!place) return;
        const hero = DI.Ref.RefMgrhero.getRef('resId', first?.heroId ?? Number(first?.avatar));
        place.setSelectedPage('榜首', first ? '有' : '无');
        place.tm('icon').url = ResourceMgr.handlePath(hero?.image ?? NO_HERO);
        place.tm('text_name').text = first?.name ?? '';
    }

    /** Who holds a place; what he has achieved is left to each tab. */
    protected renderListItem(_: number, row: Com, one: Ranked): void {
        drawRankRow(row, one);
    }

    /** Shows who somebody is. */
    protected onClickItem(_: number, _row: Com, { roleId }: Ranked): void {
        if (roleId) DI.CtrlMgr.CtrlTip.showPlayerInfo(roleId);
    }
}
