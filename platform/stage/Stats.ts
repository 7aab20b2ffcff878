import { Obj } from '../ui/Obj';
import { Text } from '../ui/text/Text';
import { Stage } from './Stage';

/** A line for developers along the left edge, where nothing else is written; new each second: frames a second, the longest of them, and how many objects there are. */
export class Stats extends Text {
    private frames = 0;
    private time = 0;
    private longest = 0;

    constructor() {
        super();
        this.setup({ x: 0, y: 0, w: 0, h: 0, auto: 3, size: 18, outline: true });
        this.alpha = 0.6;
        this.rotation = -90;
        Stage.current.onFrame(this.count, this);
    }

    private count(ms: number): void {
        this.frames++;
        this.time += ms;
        this.longest = Math.max(this.longest, ms);
        if (this.time < 1000) return;
        const rate = Math.round((this.frames * 1000) / this.time);
        this.text = `${rate} fps  ${Math.round(this.longest)} ms  ${Obj.alive}`;
        this.setPosition(0, (Stage.current.height + this.width) / 2);
        this.frames = this.time = this.longest = 0;
    }
}
