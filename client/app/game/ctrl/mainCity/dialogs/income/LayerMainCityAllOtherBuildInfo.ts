import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdBuilding } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestRoleBuilding } from '#app/generated/requestMsg/RequestRoleMsg';
import { baseIncome } from '#app/game/model/mainCity/buildingRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawBuilding } from '../drawBuilding';
import { fillList } from '#app/game/uiBase/fillList';

interface OtherPlayer {
    roleId: number;
    name?: string;
}

/** The buildings that earn in another player's city, with what each earns by itself. */
export class LayerMainCityAllOtherBuildInfo extends GameLayer.of('ui://建筑系统/组件_他人建筑')<OtherPlayer> {
    static override readonly __cname = 'LayerMainCityAllOtherBuildInfo';
    private buildings: CmdBuilding[] = [];

    override async initAsync({ roleId }: OtherPlayer): Promise<void> {
        await DI.Net.send(
            new RequestRoleBuilding({ roleId }, this, ({ tlCmdBuilding }) => {
                this.buildings = tlCmdBuilding.filter(({ resId, lot }) => lot && isEarning(resId));
            }),
        );
    }

    override init({ name = '' }: OtherPlayer): void {
        const { com } = this;
        this.setTitle(StringUtil.format(FW.G_W('{0}的城'), name));
        com.tm('list').initVirtualList(this, this.renderListItem);
        fillList(
            this,
            this.buildings.toSorted((a, b) => baseIncome(b, DI.Ref) - baseIncome(a, DI.Ref)),
        );
    }

    private renderListItem(_: number, row: Com<'ui://建筑系统/组件_建筑_行'>, building: CmdBuilding): void {
        drawBuilding(row, building, baseIncome(building, DI.Ref));
        row.tm('btn_building').setClick(() => DI.CtrlMgr.CtrlMainCity.mainCityBuildingInfo.load(building.resId), this);
    }
}

export const MainCityAllOtherBuildInfo = GameLayerProxy.of('MainCityAllOtherBuildInfo', LayerMainCityAllOtherBuildInfo);

const isEarning = (buildingId: number): boolean => !!DI.Ref.RefMgrbuilding.getRef('resId', buildingId)?.time;
