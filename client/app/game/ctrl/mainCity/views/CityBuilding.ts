import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { Com } from '#platform/ui/Com';
import type { CmdBuilding } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { buildingOf } from '../ecs/ECSMainCityFunctionBuildingSystem';

/** The levels from which on a building looks larger. */
const GROWN = [25, 150, 350];

/** A building as it stands in the city: larger with its level, brighter with its stars, and smoking if it has a chimney. */
export class CityBuilding extends Com {
    private resId = 0;

    show(buildingId: number): void {
        this.resId = buildingId;
        this.redraw();
    }

    override initByAddChild(): void {
        DI.CacheMgr.setEventUpdate('CmdBuilding', this, this.onBuilding);
    }
    override doBeforeRemoveChild(): void {
        DI.CacheMgr.removeEventUpdate('CmdBuilding', this, this.onBuilding);
    }

    private onBuilding({ resId }: CmdBuilding): void {
        if (resId === this.model) this.redraw();
    }

    /** Buildings that don't grow themselves grow with the city hall. */
    private get model(): number {
        return DI.Ref.RefMgrbuilding.getRef('resId', this.resId)?.time ? this.resId : buildingOf('cityHallBuildingId');
    }

    private redraw(): void {
        const row = DI.Ref.RefMgrbuilding.getRef('resId', this.resId);
        if (!row) return;
        const { level = 1, star = 0 } = DI.CacheMgr.getCmdBuilding(this.model) ?? {};
        const grown = GROWN.filter((least) => level >= least).length;
        this.tm('图').url = ResourceMgr.handlePath(row.icon3.replace('_0.', `_${grown}.`));
        this.tm('星').url = row.time && star ? ResourceMgr.handlePath(`建筑_星级_${star}.png`) : '';
        const moving = `ui://城市动静/${this.resId}_${grown}`;
        this.tm('动').url = FW.FairyMgr.getItemInfoByUrl(moving) ? moving : '';
    }
}
