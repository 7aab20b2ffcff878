import '../../stage/navigator';
import { readFileSync } from 'node:fs';
import { headlessHost } from '../../stage/headlessHost';
import { Stage } from '../../stage/Stage';
import { frameBudget } from '../../stage/frameBudget';
import '../build';
import { Com } from '../Com';
import { clearMoving, movingCount } from '../moving';
import { Obj } from '../Obj';
import { Shape } from '../Shape';
import { UIPackage } from '../UIPackage';
import { find } from '../find';

const RESOURCES = 'build/resources';

interface Index {
    itemInfo: { tmUrlName: Record<string, { need?: Record<string, 1> }> };
}

let index: Index | undefined;

const read = (path: string): object => JSON.parse(readFileSync(`${RESOURCES}/${path}.json`, 'utf8')) as object;

/** Loads the packages that a component is made of, from the packed content. */
export function loadPackagesOf(address: string): void {
    index ??= read('fguiConfig/fguipkginfo') as Index;
    const item = index.itemInfo.tmUrlName[address];
    if (!item) throw new Error(`no layout ${address}`);
    const [, packageName] = /^ui:\/\/([^/]+)/.exec(address)!;
    if (!UIPackage.get(packageName!)) UIPackage.add(read(`fgui/${packageName}`));
    for (const needed of Object.keys(item.need ?? {})) {
        if (!UIPackage.item(needed)) loadPackagesOf(needed);
    }
}

/** A component on a stage without a screen, touched as fingers do, with time that runs only when told. */
export class TestStage {
    private constructor(
        readonly stage: Stage,
        readonly com: Com,
        private readonly aliveBefore: number,
    ) {}

    static async start(width = 750, height = 1334): Promise<Stage> {
        clearMoving();
        // Tests count frames, however slow the machine is.
        frameBudget.slowness = 0;
        return Stage.start(headlessHost(width, height));
    }

    /** Shows a component of the packed content, or one made by the test. */
    static async open(what: string | Com, width?: number, height?: number): Promise<TestStage> {
        const stage = await TestStage.start(width, height);
        const aliveBefore = Obj.alive - (typeof what === 'string' ? 0 : countOf(what));
        if (typeof what === 'string') loadPackagesOf(what);
        const com = typeof what === 'string' ? (UIPackage.create(what) as Com) : what;
        stage.root.addChild(com);
        return new TestStage(stage, com, aliveBefore);
    }

    /** The component at a path: names joined by dots, rows of a list counted from 1. */
    at<T extends Obj = Obj>(path: string): T {
        const found = find(this.com, path);
        if (!found) throw new Error(`nothing at "${path}" of ${this.com.url || 'the stage'}`);
        return found as T;
    }
    text(path: string): string {
        return (this.at(path) as unknown as { text: string }).text;
    }
    page(path: string): string | undefined {
        const dot = path.lastIndexOf('.');
        return (dot < 0 ? this.com : this.at<Com>(path.slice(0, dot))).getSelectedPage(path.slice(dot + 1));
    }

    private finger = { x: 0, y: 0 };

    press(where: string | { x: number; y: number }): void {
        this.finger = typeof where === 'string' ? middleOf(this.at(where)) : where;
        this.stage.touches.begin(1, this.finger.x, this.finger.y);
    }
    /** Moves the finger in a few steps, with a frame after each. */
    drag(dx: number, dy: number, steps = 4): void {
        for (let i = 0; i < steps; i++) {
            this.finger = { x: this.finger.x + dx / steps, y: this.finger.y + dy / steps };
            this.stage.touches.move(1, this.finger.x, this.finger.y);
            this.run(16);
        }
    }
    release(): void {
        this.stage.touches.end(1, this.finger.x, this.finger.y);
    }
    tap(where: string | { x: number; y: number }): void {
        this.press(where);
        this.run(50);
        this.release();
    }

    /** Something that takes all touches comes up in front. */
    cover(): Shape {
        const { root } = this.stage;
        return root.addChild(new Shape()).setSize(root.width, root.height);
    }

    countClicks(path: string): () => number {
        let clicks = 0;
        this.at(path).setClick(() => clicks++);
        return () => clicks;
    }

    run(ms: number): void {
        for (let left = ms; left > 0; left -= 16) this.stage.step(Math.min(16, left));
    }

    /** What is left once the component has ended. */
    leftovers(): { objects: number; moving: number } {
        this.com.destroy();
        this.run(16);
        return { objects: Obj.alive - this.aliveBefore, moving: movingCount() };
    }
}

function countOf(obj: Obj): number {
    let count = 1;
    if (obj instanceof Com) for (let i = 0; i < obj.numChildren; i++) count += countOf(obj.getChildAt(i)!);
    return count;
}

function middleOf(obj: Obj): { x: number; y: number } {
    return obj.localToGlobal(obj.width / 2, obj.height / 2);
}
