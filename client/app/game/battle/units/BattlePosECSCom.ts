import { ECSComponent } from '#framework/ecs/ECSComponent';
import type { Ease } from '#platform/ui/eases';
import type { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import { Tween, tween } from '#platform/ui/tween';

/** How far behind its place a unit comes into view. */
const ENTRY = 200;
const MARCH_IN = 500;
const COME_NEAR = 900;
/** How far a hit throws whoever it meets, and how soon he stands in his place again. */
const RECOIL = 12;
const RECOIL_MS = 280;

/** Where a unit stands on the field, and its marches. Everything that belongs to it moves along. */
export class BattlePosECSCom extends ECSComponent {
    static override readonly __cname = 'BattlePosECSCom';

    x = 0;
    y = 0;
    /** Where it rests between its actions. */
    base: Point;
    private readonly entry: Point;
    private readonly recoil = { way: 0 };

    constructor(
        far: Point,
        private readonly near: Point,
        /** The way from the enemy. */
        private readonly away: Point,
        private readonly coms: readonly Com[],
        private readonly playAction: (name: 'idle' | 'move') => void,
    ) {
        super();
        this.base = far;
        this.entry = { x: far.x + away.x * ENTRY, y: far.y + away.y * ENTRY };
        this.setPos(this.entry.x, this.entry.y);
    }

    /** A point so many pixels before its resting place. */
    towardsEnemy(distance: number): Point {
        return { x: this.base.x - this.away.x * distance, y: this.base.y - this.away.y * distance };
    }

    setPos(x: number, y: number): void {
        this.x = x;
        this.y = y;
        const { away, recoil } = this;
        for (const com of this.coms) com.setPosition(x + away.x * recoil.way, y + away.y * recoil.way);
    }

    /** A hit was felt. */
    playRecoil(): void {
        this.recoil.way = RECOIL;
        tween(this.recoil, { way: 0 }, RECOIL_MS, { owner: this, onUpdate: () => this.setPos(this.x, this.y) });
    }

    /** Walks there, and stands still. */
    playMove({ x, y }: Point, ms: number, ease: Ease = 'expoInOut'): void {
        this.playAction('move');
        const onUpdate = (): void => this.setPos(this.x, this.y);
        tween(this as { x: number; y: number }, { x, y }, ms, { ease, onUpdate, onEnd: () => this.playAction('idle') });
    }

    /** Comes in from behind. */
    playArmyMoveToBasePos(): void {
        this.setPos(this.entry.x, this.entry.y);
        this.playMove(this.base, MARCH_IN, 'linear');
    }

    /** Goes back to where it came from. */
    playRetreat(): void {
        this.playMove(this.entry, MARCH_IN, 'linear');
    }

    /** Happens once. */
    playMoveToNear(): void {
        if (this.base.x === this.near.x) return;
        this.base = this.near;
        this.playMove(this.near, COME_NEAR);
    }

    override destroy(): void {
        Tween.stopAll(this);
    }
}
