import { Quads } from '#platform/stage/Quads';
import type { Loader } from '#platform/ui/Loader';
import { type Moving, startMoving, stopMoving } from '#platform/ui/moving';
import { Obj } from '#platform/ui/Obj';
import { Picture } from '#platform/ui/Picture';
import { EYES, HEIGHT } from './eyes';
import { moved, poseAt } from './livePose';

/** The picture is cut into so many strips, whose corners move. */
const ROWS = 16;

/** In milliseconds: how long the eyes are closed, and the time between two blinks. Now and then a second one follows at once. */
const CLOSED = 120;
const [SHORTEST, LONGEST] = [2200, 6000];
const AT_ONCE = 200;
const TWICE = 0.2;
/** What moves so slowly is drawn 30 times a second at most. */
const STEP = 30;

/** Draws what a loader holds as somebody who breathes, and who blinks with what a second one holds: his eyes closed. */
export class LivingPortrait extends Obj implements Moving {
    heroId = 0;
    private time = 0;
    private drawn = 0;
    private nextBlink = SHORTEST;

    constructor(
        private readonly open: Loader,
        private readonly closed: Loader,
    ) {
        super(new Quads((quads) => this.draw(quads)));
        // Whole pixels would be steps.
        (this.node as Quads).roundPixels = false;
    }

    override initByAddChild(): void {
        startMoving(this);
    }
    override doBeforeRemoveChild(): void {
        stopMoving(this);
    }

    advance(ms: number): boolean {
        if (!this.seen) return true;
        this.time += ms;
        if (this.time > this.nextBlink + CLOSED) {
            const wait = Math.random() < TWICE ? AT_ONCE : SHORTEST + Math.random() * (LONGEST - SHORTEST);
            this.nextBlink = this.time + wait;
        }
        if (this.time < this.drawn + STEP) return true;
        this.drawn = this.time;
        (this.node as Quads).refresh();
        return true;
    }

    private draw(quads: Quads): void {
        const open = this.open.content;
        const texture = textureIn(this.open);
        if (!open || !texture) return;
        const closed = this.time > this.nextBlink ? textureIn(this.closed) : undefined;
        const [from, to] = EYES.map((y) => y / HEIGHT) as [number, number];
        const pose = poseAt(this.heroId, this.time);
        const scale = open.height / HEIGHT;
        const corner = (x: number, y: number): [number, number] => {
            const [movedX, movedY] = moved(pose, x / scale, y * HEIGHT);
            return [open.x + movedX * scale, open.y + movedY * scale];
        };
        for (let row = 0; row < ROWS; row++) {
            const [top, bottom] = [row / ROWS, (row + 1) / ROWS];
            const corners = [corner(0, top), corner(open.width, top), corner(open.width, bottom), corner(0, bottom)];
            if (closed && top >= from && bottom <= to) {
                const [upper, lower] = [top, bottom].map((y) => (y - from) / (to - from)) as [number, number];
                quads.addPart(closed, [0, upper, 1, lower], corners.flat());
            } else quads.addPart(texture, [0, top, 1, bottom], corners.flat());
        }
    }
}

function textureIn({ content }: Loader) {
    return content instanceof Picture ? content.frame?.texture : undefined;
}
