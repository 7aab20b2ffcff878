import { GameECSBaseCom } from '#app/game/ecs/GameECSBaseCom';
import { GameECSBaseEntity } from '#app/game/ecs/GameECSBaseEntity';

/** What is drawn in one cell. */
export interface GridCell {
    gx: number;
    gy: number;
    /** By layer. */
    tmGridInfo: Map<string, { imgId: number }>;
}

export class ECSMainWorldGridCom extends GameECSBaseCom {
    static override readonly __cname = 'ECSMainWorldGridCom';

    constructor(readonly cell: GridCell) {
        super();
    }
    get gx(): number {
        return this.cell.gx;
    }
    get gy(): number {
        return this.cell.gy;
    }
    get tmGridInfo(): GridCell['tmGridInfo'] {
        return this.cell.tmGridInfo;
    }
}

/** A cell of the land that is in view, or was until lately. */
export class ECSMainWorldGridEntity extends GameECSBaseEntity {
    static override readonly __cname = 'ECSMainWorldGridEntity';

    constructor(
        id: number,
        private readonly cell: GridCell,
    ) {
        super(id);
    }
    override initCom(): void {
        this.addCom(new ECSMainWorldGridCom(this.cell));
    }
}
