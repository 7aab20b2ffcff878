import { FairyMgr } from '#framework/fgui/FairyMgr';
import type { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import { Tween, tween } from '#platform/ui/tween';
import type { SoldierAni } from '#app/game/SoldierAni/SoldierAni';
import { SoldierAniPlayAction } from '#app/game/SoldierAni/SoldierAniPlayAction';

/** The feet of a figure stand so far below the middle of its picture. */
export const FEET = 29;
/** The dead lie there for a while. */
const LIES_MS = 900;
const FADES_MS = 500;

/** Somebody on the field, with his shadow. */
export class Figure {
    private readonly shadow: Com | undefined;
    hasFallen = false;

    constructor(
        readonly ani: SoldierAni,
        /** Where he stands, from the middle of his unit. */
        public at: Point,
        private readonly scale: number,
        shadowUrl: string | undefined,
        com: Com,
        ground: Com,
    ) {
        com.addChild(ani.container).setScale(scale);
        this.shadow = shadowUrl ? FairyMgr.instance.createCom(shadowUrl, 'pool') : undefined;
        if (this.shadow) ground.addChild(this.shadow).setScale(scale);
        this.standAt(at);
    }

    standAt(at: Point): void {
        this.at = at;
        this.ani.container.setPosition(at.x, at.y - FEET * this.scale);
        this.shadow?.setPosition(at.x, at.y);
    }

    /** He falls, and stays down; `onEnd` when nothing is left of him to see. */
    fall(onEnd?: () => void): void {
        if (this.hasFallen) return;
        this.hasFallen = true;
        this.ani.play(SoldierAniPlayAction.over, undefined, false, () => false);
        if (this.shadow) tween(this.shadow, { alpha: 0 }, FADES_MS, { owner: this });
        if (onEnd) tween(this.ani.container, { alpha: 0 }, FADES_MS, { delay: LIES_MS, owner: this, onEnd });
    }

    destroy(): void {
        Tween.stopAll(this);
        this.ani.destroy();
        FairyMgr.instance.deleteObject(this.shadow);
    }
}
