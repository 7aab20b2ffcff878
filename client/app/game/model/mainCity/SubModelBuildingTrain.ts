import type { CmdBuilding, CmdRoleAutoProduceBroMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** The kinds of soldiers that fight in front, and behind. */
const FRONT = [500_001, 500_002];
const BEHIND = [500_003, 500_004];

/** The soldiers in the barracks. */
export class SubModelBuildingTrain extends ModelBehavior {
    static override readonly __cname = 'SubModelBuildingTrain';

    /** How barracks train without being asked; `readAutoTrain` reads it. */
    autoProduce = 0;

    onAddEvent(): void {
        DI.CacheMgr.setEventUpdate('CmdBuilding', this, this.onBuilding);
        DI.Net.addEvent('CmdRoleAutoProduceBroMsg', this, this.onAutoProduce);
    }

    onRemoveEvent(): void {
        DI.CacheMgr.removeEventUpdate('CmdBuilding', this, this.onBuilding);
        DI.Net.removeEvent('CmdRoleAutoProduceBroMsg', this, this.onAutoProduce);
    }

    getSoldierNumber(soldierType: number): number {
        return DI.CacheMgr.getCmdSoldier(soldierType)?.number ?? 0;
    }

    getFrontSoldierNum(): number {
        return this.sumOf(FRONT);
    }

    getBehindSoldierNum(): number {
        return this.sumOf(BEHIND);
    }

    private sumOf(soldierTypes: readonly number[]): number {
        return soldierTypes.reduce((sum, type) => sum + this.getSoldierNumber(type), 0);
    }

    /** A training has ended when its beginning is gone; barracks that train by themselves begin the next one at once. */
    private onBuilding({ resId, number = 0 }: CmdBuilding, _: Partial<CmdBuilding>, old: Partial<CmdBuilding>): void {
        if (!old.soldierProduceStartTime) return;
        DI.DIEvent.dispatchEvent(DIEventType.addSoldier, [resId, old.number ?? number]);
    }

    private onAutoProduce({ autoProduce }: CmdRoleAutoProduceBroMsg): void {
        this.autoProduce = autoProduce;
        DI.DIEvent.dispatchEvent(DIEventType.autoProduceChange);
    }
}
