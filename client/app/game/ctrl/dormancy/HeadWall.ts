import type { ToolSet } from '#framework/base/ToolSet';
import type { Com } from '#platform/ui/Com';

type Cell = Com<'ui://休眠仓抽卡/组件_头像墙_格'>;

/** Cells begin to flicker one after the other, up to so many at a time. */
const BEGIN = 20;
const COLUMN = 14;
const MOTIONS = ['t0', 't1', 't2'] as const;
/** How long the light stays on a head, in milliseconds. */
const STEP = 170;
/** Between two heads that the light visits: it seems to jump. It is a prime beyond any number of heroes, so nobody is missed. */
const JUMP = 997;
/** From the first flicker until somebody steps out. */
const SHOW = 1500;

/** The wall of portraits over which the light runs while a draw is decided. */
export class HeadWall {
    private readonly cells: Cell[] = [];
    private selected = 0;

    constructor(
        wall: Com<'ui://休眠仓抽卡/组件_头像墙'>,
        private readonly toolSet: ToolSet,
    ) {
        for (let place = 0; place < wall.numChildren; place++) {
            const cell = wall.tm(`n${place}` as 'n0') as Cell;
            cell.setSelectedIndex('头像', place);
            this.cells.push(cell);
        }
    }

    /** `then` is called when somebody steps out, unless the screen has closed by then. */
    play(then: () => void): void {
        this.toolSet.removeAllTimer();
        this.cells.forEach((cell, i) => {
            this.toolSet.addDelay(BEGIN * Math.random() * (i % COLUMN), () => {
                cell.tmt(MOTIONS[i % MOTIONS.length]!).play(undefined, -1);
            });
        });
        this.toolSet.addTimer(STEP, this.moveLight, this);
        this.toolSet.addDelay(SHOW, then);
    }

    /** The light rests where it is. */
    stop(): void {
        this.toolSet.removeAllTimer();
        for (const cell of this.cells) for (const name of MOTIONS) cell.tmt(name).finish();
    }

    private moveLight(): void {
        this.cells[this.selected]?.setSelectedPage('选中', '否');
        this.selected = (this.selected + JUMP) % this.cells.length;
        this.cells[this.selected]?.setSelectedPage('选中', '是');
    }
}
