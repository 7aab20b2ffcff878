/*
 * Loads the income ranking in pages and adds them to one growing list. Opening asks for the first
 * page and pulling up for the next, both through requestPage, which keeps to one request at a time
 * and stops after the last page. The page number moves on when a reply has arrived, so a failed
 * page is asked for again. The player's own total comes from the local model, his place from the
 * reply.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import type { CmdRankRoleProduce } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestRankRoleProduce } from '#app/generated/requestMsg/RequestRankMsg';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawRankRow } from '#app/game/uiBase/drawRankRow';
import { fillList } from '#app/game/uiBase/fillList';

const PAGE = 20;

/** The players whose cities earn most, page by page; a tap on one shows his buildings. */
export class LayerMainCityAllBuildProfitRank extends GameLayer.of('ui://建筑系统/组件_收益排行') {
    static override readonly __cname = 'LayerMainCityAllBuildProfitRank';
    private rows: CmdRankRoleProduce[] = [];
    /**
     * The last page received; 0 before the first, so requests start at page 1.
     */
    private page = 0;
    /**
     * Starts at 1 so that the first request passes the check against page 0; replies then bring
     * the real number.
     */
    private totalPage = 1;
    private isAsking = false;

    private get list(): List {
        return this.com.tm('list');
    }

    override init(): void {
        const { com } = this;
        this.list.initVirtualList(this, this.renderListItem, this.onClickItem);
        this.list.setOn('pullUp', () => void this.requestPage(), this);
        const total = DI.ModelMgr.ModelBuilding.subBuildingProduce.getAllBuildProduce();
        com.tm('text_total').setVar('income', BigNum.shortNum(total)).flushVars();
    }

    /** The first page; the others follow as the player scrolls. */
    override askServer(how?: 'quietly'): Promise<boolean> {
        // With a page already there nothing is asked, as another request would append the next
        // page without a pull.
        return this.page ? Promise.resolve(true) : this.requestPage(how);
    }

    private async requestPage(how?: 'quietly'): Promise<boolean> {
        // A pull while a request is running counts as success and asks nothing; with 3 pages in
        // all, the same holds once page is 3.
        if (this.isAsking || this.page >= this.totalPage) return true;
        this.isAsking = true;
        const reply = await this.ask(RequestRankRoleProduce, { page: this.page + 1, size: PAGE }, how);
        this.isAsking = false;
        if (!reply) return false;
        this.page++;
        this.totalPage = reply.totalPage;
        this.rows = [...this.rows, ...reply.tlCmdRankRoleProduce];
        // A myIndex of 0 is shown as having no place in the ranking.
        const place = reply.myIndex || FW.G_W('未上榜');
        this.com.tm('text_me').text = StringUtil.format(FW.G_W('我的排名：{0}'), place);
        fillList(this, this.rows);
        return true;
    }

    private renderListItem(_: number, row: Com<'ui://建筑系统/组件_收益排行_行'>, one: CmdRankRoleProduce): void {
        drawRankRow(row, one);
        row.tm('text_num').setVar('income', BigNum.shortNum(one.value)).flushVars();
    }

    private onClickItem(_: number, __: Com, { roleId, name }: CmdRankRoleProduce): void {
        DI.CtrlMgr.CtrlMainCity.mainCityAllOtherBuildInfo.load({ roleId, name });
    }
}

export const MainCityAllBuildProfitRank = GameLayerProxy.of(
    'MainCityAllBuildProfitRank',
    LayerMainCityAllBuildProfitRank,
);
