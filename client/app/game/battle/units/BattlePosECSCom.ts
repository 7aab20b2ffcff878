import { ECSComponent } from '#framework/ecs/ECSComponent';
import type { Ease } from '#platform/ui/eases';
import type { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import { Tween, tween } from '#platform/ui/tween';
import type { Stand } from '../formation';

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
    private readonly recoil = { way: 0 };

    constructor(
        private stand: Stand,
        private readonly coms: readonly Com[],
        private readonly playAction: (name: 'idle' | 'move') => void,
    ) {
        super();
        this.base = stand.far;
        this.setPos(this.entry.x, this.entry.y);
    }

    private get entry(): Point {
        return this.towardsEnemy(-ENTRY);
    }

    /** The field is seen from another side: the unit stands in its new place at once. */
    turn(stand: Stand): void {
        const isNear = this.base === this.stand.near;
        this.stand = stand;
        this.base = isNear ? stand.near : stand.far;
        Tween.stopAll(this);
        this.setPos(this.base.x, this.base.y);
        this.playAction('idle');
    }

    /** A point so many pixels before its resting place. */
    towardsEnemy(distance: number): Point {
        const { base, stand } = this;
        return { x: base.x - stand.away.x * distance, y: base.y - stand.away.y * distance };
    }

    setPos(x: number, y: number): void {
        this.x = x;
        this.y = y;
        const { recoil } = this;
        const { away } = this.stand;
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
        const { near } = this.stand;
        if (this.base.x === near.x) return;
        this.base = near;
        this.playMove(near, COME_NEAR);
    }

    override destroy(): void {
        Tween.stopAll(this);
    }
}
