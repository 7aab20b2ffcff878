/*
 * Sets up the bank with a head for collecting and gives a tap its own meaning: on an unlocked lot
 * it goes straight to the head, on a locked one it asks to unlock.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { ECSMainCityFunctionBuildingSystem } from './ECSMainCityFunctionBuildingSystem';

/** The bank, which pays by the tap. */
export class ECSMainCityBankBuildingSystem extends ECSMainCityFunctionBuildingSystem {
    static override readonly __cname = 'ECSMainCityBankBuildingSystem';

    protected readonly buildings = [
        { key: 'bankBuildingId', component: '组件_建筑_银行', headKind: 'collect' },
    ] as const;

    protected override async select(buildingId: number): Promise<void> {
        const { ModelBuilding } = DI.ModelMgr;
        const lot = ModelBuilding.getBuildingLot(buildingId);
        if (ModelBuilding.checkLotIsUnlock(lot)) this.getHead()!.tapBank();
        else await ModelBuilding.unlockLot(lot);
        // Reached after the unlocking has settled; if that throws, the camera stays where it is.
        this.cameraAt(buildingId);
    }

    guide_getHeadCom(): Com | undefined {
        return this.getHead()?.guide_getHeadOperationCom();
    }
}
