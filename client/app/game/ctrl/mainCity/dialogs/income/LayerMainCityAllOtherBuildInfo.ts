/*
 * Shows which buildings earn in a player's city and how much, highest first. Opening sets the
 * title and prepares the list; the rows come from the server's reply, which is filtered, given an
 * income and sorted before it is drawn. The same layer serves the player's own city, where the
 * income comes from his local model instead of being worked out from the reply.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdBuilding } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestRoleBuilding } from '#app/generated/requestMsg/RequestRoleMsg';
import { incomeOf } from '#app/game/model/mainCity/buildingRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawBuilding } from '../drawBuilding';
import { fillList } from '#app/game/uiBase/fillList';

interface OtherPlayer {
    roleId: number;
    name?: string;
}

interface Earner {
    building: CmdBuilding;
    income: number;
}

/** The buildings that earn in another player's city, with what each earns there. */
export class LayerMainCityAllOtherBuildInfo extends GameLayer.of('ui://建筑系统/组件_他人建筑')<OtherPlayer> {
    static override readonly __cname = 'LayerMainCityAllOtherBuildInfo';

    override init({ roleId, name = '' }: OtherPlayer): void {
        const { com } = this;
        this.setTitle(StringUtil.format(FW.G_W('{0}的城'), name));
        com.setSelectedPage('城主', isSelf(roleId) ? '自己' : '别人');
        com.tm('list').initVirtualList(this, this.renderListItem);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const { roleId } = this.proxy.initParams;
        const reply = await this.ask(RequestRoleBuilding, { roleId }, how);
        // Without a reply the list stays as it was.
        if (!reply) return false;
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        // What others have researched, nobody tells.
        const city = { buildings: reply.tlCmdBuilding, techs: [], forceBuffs: [] };
        // For others incomeOf gets a city with empty techs and forceBuffs, so it reckons with
        // their buildings alone.
        const incomeIn = (one: CmdBuilding): number =>
            isSelf(roleId) ? subBuildingProduce.incomeAs(one) : incomeOf(one, city, DI.Ref);
        // Keeps the buildings that have a lot and a time in the reference table; one with lot 0 or
        // time 0 gets no row.
        const earning = reply.tlCmdBuilding.filter(({ resId, lot }) => lot && isEarning(resId));
        const rows = earning.map((building) => ({ building, income: incomeIn(building) }));
        fillList(
            this,
            rows.toSorted((a, b) => b.income - a.income),
        );
        return true;
    }

    private renderListItem(_: number, row: Com<'ui://建筑系统/组件_建筑_行'>, { building, income }: Earner): void {
        // The income is passed in ready-made, since drawOwnBuilding would look up the viewer's own
        // building with that id.
        drawBuilding(row, building, income);
        row.tm('btn_building').setClick(() => DI.CtrlMgr.CtrlMainCity.mainCityBuildingInfo.load(building.resId), this);
    }
}

export const MainCityAllOtherBuildInfo = GameLayerProxy.of('MainCityAllOtherBuildInfo', LayerMainCityAllOtherBuildInfo);

const isEarning = (buildingId: number): boolean => !!DI.Ref.RefMgrbuilding.getRef('resId', buildingId)?.time;
/**
 * Without a cached role the comparison is with undefined, so the city counts as another's.
 */
const isSelf = (roleId: number): boolean => roleId === DI.CacheMgr.getCmdRole()?.id;
