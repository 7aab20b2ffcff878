import { DI } from '#app/controller/DI';
import { GameECSBaseScrollSystem } from '#app/game/ecs/GameECSBaseScrollSystem';
import type { Edges } from '#app/game/ecs/NodeMoveScale';
import { sizeOfBars } from '#framework/layer/stagePlaces';
import type { MainWorldEcs } from '../MainWorldEcs';
import { ECSMainWorldMapSystem } from './ECSMainWorldMapSystem';

/** How small and how large the world can be shown. */
const [SMALLEST, LARGEST] = [0.45, 1.25];
/** So that the player's city and its neighbours fit on a phone. */
const FIRST = 0.7;
/** What the main screen covers of the world at each side, on a phone held upright and sideways. */
const COLUMNS: Edges = { left: 120, right: 124, top: 320, bottom: 500 };
const COLUMNS_SIDEWAYS: Edges = { left: 210, right: 290, top: 70, bottom: 230 };

/** Moves the world under the player's fingers, from his own main city on, and finds the city that he taps. */
export class ECSMainWorldScrollSystem extends GameECSBaseScrollSystem {
    static override readonly __cname = 'ECSMainWorldScrollSystem';

    constructor(private readonly mainWorldEcs: MainWorldEcs) {
        super(mainWorldEcs);
    }

    override load(): void {
        super.load();
        const mover = this.nodeMoveScale!;
        mover.minScale = SMALLEST;
        mover.maxScale = LARGEST;
        mover.setNodeScale(FIRST);
    }

    /** A player without a force sees the middle of the world. */
    override start(): void {
        const { force } = DI.CacheMgr.getCmdRole()!;
        const home = this.mainWorldEcs.mapViewUtil!.getCityPointById(
            DI.ModelMgr.ModelMainWorldCity.getMainCityId(force),
        );
        if (home) this.cameraAtMapPos(home.x, home.y);
        // Whoever loads next begins with what is in view.
        this.ecs.systemMgr.get(ECSMainWorldMapSystem)!.updateVisibleRectRange();
    }

    /** What comes up around a city must neither leave the screen nor lie below the columns at its sides. */
    makeRoom(x: number, y: number, reach: Edges): number {
        const size = sizeOfBars();
        const onStage = ({ left, right, top, bottom }: Edges): Edges => ({
            left: left * size,
            right: right * size,
            top: top * size,
            bottom: bottom * size,
        });
        const columns = size > 1 ? COLUMNS_SIDEWAYS : COLUMNS;
        return this.nodeMoveScale!.makeRoom(x, y, onStage(reach), onStage(columns));
    }

    override checkSelectEntityByStatePos(stageX: number, stageY: number) {
        return this.mainWorldEcs.mainWorldBuildingSystem?.checkSelectEntity(stageX, stageY);
    }
}
