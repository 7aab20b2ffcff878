/*
 * Places the buildings that a subclass lists, one after another. For each, init goes from the
 * settings key to the building's id, its lot and the lot's point on the map, then creates the
 * component, the entity with its views, and the button above it. The helpers below fall back on
 * the first entry, so the list must not be empty.
 */
import { frameBudget } from '#platform/stage/frameBudget';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { ViewMainHead } from '../views/ViewMainHead';
import { ViewMainHeadOperation, type HeadKind } from '../views/ViewMainHeadOperation';
import { ECSMainCityBuildingBaseSystem } from './ECSMainCityBuildingBaseSystem';
import type { ECSMainCityEntity } from './ECSMainCityEntity';

/** The settings that name buildings. */
type BuildingKey = Extract<RefRows['gameConfig']['key'], `${string}BuildingId`>;

export const buildingOf = (key: BuildingKey): number => DI.Ref.RefMgrgameConfig.getRef('key', key).value;

interface FunctionBuilding {
    key: BuildingKey;
    /** Its component in the package "功能建筑". */
    component: string;
    headKind: HeadKind;
}

/** Buildings with a use of their own. Each stands on a lot that is meant for it, under a button for its main use. */
export abstract class ECSMainCityFunctionBuildingSystem extends ECSMainCityBuildingBaseSystem {
    static override readonly __cname: string = 'ECSMainCityFunctionBuildingSystem';

    /**
     * A subclass fills this after the constructors here have run, so they can't read it yet.
     */
    protected abstract readonly buildings: readonly FunctionBuilding[];

    override async loadAsync(): Promise<void> {
        // The components in init are created without waiting, so their package has to be there
        // before.
        await this.fetch('功能建筑', '建筑系统', '新建筑弹窗');
    }

    protected override async init(): Promise<void> {
        const parent = this.scene.buildingMainCom!;
        const { ModelBuilding } = DI.ModelMgr;
        for (const { key, component, headKind } of this.buildings) {
            await frameBudget.next();
            if (!this.isValid) return;
            const buildingId = buildingOf(key);
            // A building on lot 7 stands at the point named 'lot7'.
            const { x, y } = ModelBuilding.getBuildingPoint(`lot${ModelBuilding.getBuildingLot(buildingId)}`)!;
            const com = this.createCom(`ui://功能建筑/${component}`, parent).setPosition(x, y);
            com.tm('建筑').show(buildingId);
            await frameBudget.next();
            // Stopping here loses nothing: createCom has noted the component, and destroy gives it
            // back.
            if (!this.isValid) return;
            const view = this.createBuildEntity(buildingId, com);
            const head = this.getEntity(buildingId)!.pointOf('head');
            const operation = view.addViewWorldItem(ViewMainHeadOperation, head.x, head.y, buildingId);
            const name = view.getViewWorldItem(ViewMainHead)!;
            // The name plate exists only once createBuildEntity has run; from here on each of the
            // two knows the other.
            [operation.neighbour, name.neighbour] = [name, operation];
            operation.load(this.scene.headsCom!, headKind);
        }
    }

    /**
     * Undefined until init has reached that building, and for ids of other systems.
     */
    protected getHead(buildingId = buildingOf(this.buildings[0]!.key)): ViewMainHeadOperation | undefined {
        return this._tmViewMainCityObj.get(buildingId)?.getViewWorldItem(ViewMainHeadOperation);
    }

    /** The component of the system's only building. */
    protected get building(): Com {
        // Usable only after init has placed the building; before that there is no entity to read
        // from.
        return this.getEntity(buildingOf(this.buildings[0]!.key))!.com;
    }

    /** Where there is only one, nobody has to name its lot. */
    protected override entityOn(lot?: number): ECSMainCityEntity | undefined {
        return this.buildings.length > 1 ? super.entityOn(lot) : this.getEntity(buildingOf(this.buildings[0]!.key));
    }
}
