import type { UIBase } from '#framework/layer/UIBase';
import { Stage } from '#platform/stage/Stage';
import type { Obj } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';

type Level = RefRows['buildingLevel'];

/** The level after the building's own; at the top that one itself. */
export function nextLevelOf(buildingId: number): Level {
    const { RefMgrbuildingLevel } = DI.Ref;
    const level = DI.CacheMgr.getCmdBuilding(buildingId)?.level ?? 1;
    return (RefMgrbuildingLevel.getRef('level', level + 1) ?? RefMgrbuildingLevel.getRef('level', level))!;
}

/** Levels a building up as often as its button is pressed, or as long as it is held, gold lasts and his rank allows it. */
export class BuildingUpgrade {
    /** A held button calls on before the server has answered. */
    private isSending = false;

    /** `onLevelUp` is told what the new level has brought. */
    constructor(
        private readonly view: UIBase,
        private readonly onLevelUp: (buildingId: number, rewards: Level['rewards']) => void,
    ) {}

    bind(button: Obj, buildingId: number): void {
        button.setLongPress(() => void this.onClickBuildingUpGrade(buildingId), this.view);
    }

    private async onClickBuildingUpGrade(buildingId: number): Promise<void> {
        if (this.isSending) return;
        const { consume, level, rewards } = nextLevelOf(buildingId);
        const { ModelRole } = DI.ModelMgr;
        const isAllowed = level <= DI.CtrlMgr.CtrlMilitaryRank.maxBuildingLevel;
        if (!isAllowed || !ModelRole.isPropertyOKByKey(consume, 'gold')) {
            // He reads once why it ends.
            Stage.current.touches.stopHolding();
            if (isAllowed) DI.CtrlMgr.CtrlMainCity.moneyInsufficient.load(ModelRole.getGoldDiffer(consume));
            else DI.CtrlMgr.CtrlMilitaryRank.tellLimit(level);
            return;
        }
        this.isSending = true;
        const isDone = await DI.ModelMgr.ModelBuilding.buildingLevelUp(buildingId);
        this.isSending = false;
        if (isDone && this.view.isValid) this.onLevelUp(buildingId, rewards);
    }
}
