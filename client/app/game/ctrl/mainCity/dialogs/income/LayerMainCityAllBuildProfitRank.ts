import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import type { CmdRankRoleProduce, CmdRankRoleProduceRspMsg } from '#protobuf/messages';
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
    private page = 0;
    private totalPage = 1;

    private get list(): List {
        return this.com.tm('list');
    }

    override init(): void {
        const { com } = this;
        this.list.initVirtualList(this, this.renderListItem, this.onClickItem);
        this.list.setOn('pullUp', this.requestPage, this);
        const total = DI.ModelMgr.ModelBuilding.subBuildingProduce.getAllBuildProduce();
        com.tm('text_total').setVar('income', BigNum.shortNum(total)).flushVars();
        void this.requestPage();
    }

    private async requestPage(): Promise<void> {
        if (this.page >= this.totalPage) return;
        const request = new RequestRankRoleProduce({ page: ++this.page, size: PAGE }, this, this.onPage);
        // One that hasn't come is asked for again.
        if (!(await DI.Net.send(request))) this.page--;
    }

    private onPage({ tlCmdRankRoleProduce, myIndex, totalPage }: CmdRankRoleProduceRspMsg): void {
        this.totalPage = totalPage;
        this.rows = [...this.rows, ...tlCmdRankRoleProduce];
        this.com.tm('text_me').text = StringUtil.format(FW.G_W('我的排名：{0}'), myIndex || FW.G_W('未上榜'));
        fillList(this, this.rows);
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
