import { sizeOfBars } from '#framework/layer/stagePlaces';
import { UIMgr } from '#framework/layer/UIMgr';
import { Stage } from '#platform/stage/Stage';
import type { Touch } from '#platform/stage/Touches';
import { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';

/** What the player may tap is never smaller, whatever it looks like. */
const LEAST = { width: 165, height: 188 };
const MARGIN = 4;
/** How far down the screen words about a field stand: above whoever fights there. Others stand above their target. */
const WORDS_AT = 0.18;
/** From the finger's usual place to that of a mirrored one. */
const MIRRORED = -108;

/** How something is pointed at. */
export interface Focus {
    /** 0: without the finger. */
    readonly showFinger?: number;
    /** 1: the finger comes from the other side. */
    readonly flipx?: number;
    /** Words above it. */
    readonly tips?: string;
    /** 1: whoever taps beside it is told more; `tips` is a key of `guideConfig` then, too. */
    readonly showTips?: number;
    /** All but the target is dark, unless the player may do something else. */
    readonly isSpotlight?: boolean;
    /** From the middle of the target to the finger. */
    readonly offsetX?: number;
    readonly offsetY?: number;
}

/** The hand is so large. */
const HAND = { width: 90, height: 150 };

/** Puts a finger at a point. The hand comes from below and from the right, as far as there is room for it in `place`. */
export function placeFinger(finger: Obj, x: number, y: number, place: { width: number; height: number }): void {
    finger.setPosition(x, y).setScale(x + HAND.width > place.width ? -1 : 1, y + HAND.height > place.height ? -1 : 1);
}

/** The second tap on a screen that closes with the first isn't meant for what lies below. */
function isClosing(): boolean {
    const top = UIMgr.instance.getRunningByNotRedsident();
    return !!top && !top.isLoad;
}

/** Lies over all screens and points at one thing. It takes the taps meant for that, and all others while the tutorial insists. */
export class GuideCom extends Com<'ui://新手引导/组件_新手引导'> {
    /** Touches beside the target go nowhere. */
    isForce = false;
    /** The player uses the target himself: his touches go through. */
    isHole = false;
    /** He uses a screen that lies above the target, or has to close one. */
    isAway = false;
    isOpen = false;
    /** His last touch was for something else. */
    hasStrayed = false;
    onTap: (() => void) | undefined;
    onMiss: ((focus: Focus) => void) | undefined;
    private target: Obj | undefined;
    private focus: Focus = {};

    override setupAfterAdd(): void {
        super.setupAfterAdd();
        this.setOn('click', this.onClick, this);
    }

    /** It covers the whole stage, whatever its size is now. */
    fit(): this {
        const { width, height } = Stage.current;
        const size = sizeOfBars();
        this.zoom = size;
        return this.setScale(size).setSize(width / size, height / size);
    }

    override hit(x: number, y: number): Obj | undefined {
        if (this.isAway || this.isOpen) return this.isForce && isClosing() ? this : undefined;
        if (this.isOnTarget(x, y)) return this.isHole ? undefined : this;
        return this.isForce ? this : undefined;
    }

    /** Something is pointed at, and the player sees it. */
    get isInSight(): boolean {
        const { x, y, width, height } = this.tm('组件_点击');
        const isWithin = (middle: number, size: number): boolean => middle >= 0 && middle <= size;
        return this.isPointing && isWithin(x + width / 2, this.width) && isWithin(y + height / 2, this.height);
    }
    /** Whether a touch at a point of the stage is what the finger asks for. */
    isMeant(stageX: number, stageY: number): boolean {
        const { x, y } = this.globalToLocal(stageX, stageY);
        return this.isAway || this.isOnTarget(x, y);
    }

    get isPointing(): boolean {
        return !!this.target;
    }

    private isOnTarget(x: number, y: number): boolean {
        if (!this.target) return false;
        const box = this.tm('组件_点击');
        return x >= box.x && y >= box.y && x < box.x + box.width && y < box.y + box.height;
    }

    private onClick({ x, y }: Touch): void {
        const at = this.globalToLocal(x, y);
        if (this.isOnTarget(at.x, at.y)) this.onTap?.();
        else this.onMiss?.(this.focus);
    }

    /** Follows the target wherever it moves. */
    point(target: Obj, focus: Focus): void {
        if (!this.target || this.isForce) UIMgr.instance.reveal(target);
        const corner = target.localToGlobal(0, 0);
        const end = target.localToGlobal(target.width, target.height);
        const from = this.globalToLocal(corner.x, corner.y);
        const to = this.globalToLocal(end.x, end.y);
        this.setFocus((from.x + to.x) / 2, (from.y + to.y) / 2, to.x - from.x, to.y - from.y, focus);
        this.target = target;
        this.focus = focus;
    }

    /** Points at a place on the screen. */
    private setFocus(x: number, y: number, width: number, height: number, focus: Focus): void {
        const { showFinger, flipx, tips = '', isSpotlight, offsetX = 0, offsetY = 0 } = focus;
        const finger = this.tm('动画_新手引导_手指');
        const hasFinger = showFinger !== 0;
        if (!this.target) {
            this.setSelectedPage('显示', '是');
            this.setSelectedPage('显示手指', hasFinger ? '是' : '否');
            this.setSelectedPage('提示', tips ? '是' : '否');
            this.tm('文本_提示').text = tips;
            finger.setSelectedPage('聚光', isSpotlight && this.isForce ? '是' : '否');
            if (hasFinger) finger.tmt('t0').play(undefined, -1);
        }
        placeFinger(finger, x + offsetX + (flipx ? MIRRORED : 0), y + offsetY, this);
        if (flipx) finger.scaleX = -1;
        const box = this.tm('组件_点击');
        box.setSize(Math.max(width, LEAST.width) + MARGIN, Math.max(height, LEAST.height) + MARGIN);
        box.setPosition(x - box.width / 2, y - box.height / 2);
        const words = this.tm('组件_提示');
        // What belongs to a button stands right above it: that stays in sight.
        words.y = y > this.height / 2 ? box.y - 2 * words.height : WORDS_AT * this.height;
    }

    /** Points at nothing. */
    hide(): void {
        if (!this.target) return;
        this.target = undefined;
        this.setSelectedPage('显示', '否');
        this.setSelectedPage('显示手指', '否');
        this.setSelectedPage('提示', '否');
        this.tm('动画_新手引导_手指').tmt('t0').stop();
    }

    /** Somebody has tapped beside the target: the finger shows itself. */
    playOutside(): void {
        if (this.target) this.tm('动画_新手引导_手指').tmt('t1').play();
    }
}
