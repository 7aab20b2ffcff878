import { ModelBehavior } from '../../ModelBehavior';

/** The buildings on the lots of the city. */
export class ModelBuilding extends ModelBehavior {
    static override readonly __cname = 'ModelBuilding';

    readonly subBuildingProduce = {
        /** What all buildings yield; with a building, what that was before it grew. Nothing stands yet. */
        getAllBuildProduce: (_buildingId?: number): string => '0',
    };
}
