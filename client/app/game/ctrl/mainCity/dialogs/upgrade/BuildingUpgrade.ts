import type { UIBase } from '#framework/layer/UIBase';
import type { Obj } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';

/** Milliseconds until a button that was held up to the rank's limit answers again. */
const REST = 1500;

type Level = RefRows['buildingLevel'];

/** The level after the building's own; at the top that one itself. */
export function nextLevelOf(buildingId: number): Level {
    const { RefMgrbuildingLevel } = DI.Ref;
    const level = DI.CacheMgr.getCmdBuilding(buildingId)?.level ?? 1;
    return (RefMgrbuildingLevel.getRef('level', level + 1) ?? RefMgrbuildingLevel.getRef('level', level))!;
}

/**
 * Levels a building up as often as its button is pressed, or as long as it is held. With too little gold it shows where
 * to get some; the button rests until the player is back.
 */
export class BuildingUpgrade {
    /** A held button calls on before the server has answered. */
    private isSending = false;

    /** `draw` shows the view anew and binds its buttons again; `onLevelUp` is told what the new level has brought. */
    constructor(
        private readonly view: UIBase,
        private readonly draw: () => void,
        private readonly onLevelUp: (buildingId: number, rewards: Level['rewards']) => void,
    ) {}

    bind(button: Obj, buildingId: number): void {
        button.setLongPress(() => void this.onClickBuildingUpGrade(button, buildingId), this.view);
    }

    private async onClickBuildingUpGrade(button: Obj, buildingId: number): Promise<void> {
        if (this.isSending) return;
        const { consume, level, rewards } = nextLevelOf(buildingId);
        if (level > DI.CtrlMgr.CtrlMilitaryRank.maxBuildingLevel) {
            button.setLongPress(() => {});
            DI.CtrlMgr.CtrlMilitaryRank.tellLimit(level);
            this.view.toolSet.addDelay(REST, this.draw, this.view);
            return;
        }
        if (!DI.ModelMgr.ModelRole.isPropertyOKByKey(consume, 'gold')) {
            const { moneyInsufficient } = DI.CtrlMgr.CtrlMainCity;
            button.setLongPress(() => {});
            moneyInsufficient.load(DI.ModelMgr.ModelRole.getGoldDiffer(consume));
            moneyInsufficient.setCloseCallBack(this.draw, this.view);
            return;
        }
        this.isSending = true;
        const isDone = await DI.ModelMgr.ModelBuilding.buildingLevelUp(buildingId);
        this.isSending = false;
        if (isDone && this.view.isValid) this.onLevelUp(buildingId, rewards);
    }
}
