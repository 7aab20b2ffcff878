import type { UIBaseProxy } from '#framework/layer/UIBaseProxy';
import type { Stage } from '#platform/stage/Stage';
import type { Com } from '#platform/ui/Com';
import { find } from '#platform/ui/find';
import type { Obj } from '#platform/ui/Obj';

/** An open screen as its player sees and touches it. Paths are child names joined by dots; rows of lists count from 1. */
export class TestScreen {
    constructor(
        private readonly stage: Stage,
        readonly proxy: UIBaseProxy,
    ) {}

    /** The tab that it has turned to. */
    get tab(): TestScreen {
        return new TestScreen(this.stage, this.proxy.getRunningTab()!);
    }

    at<T extends Obj = Obj>(path: string): T {
        const { ui, className } = this.proxy;
        const found = ui && (find(ui.com, path) ?? find(ui.container, path));
        if (!found) throw new Error(ui ? `nothing at "${path}" of ${className}` : `${className} is closed`);
        return found as T;
    }

    text(path: string): string {
        return (this.at(path) as Obj & { text: string }).text;
    }

    /** The page of a controller: its name is the last part of the path. */
    page(path: string): string | undefined {
        const parts = path.split('.');
        const controller = parts.pop()!;
        return this.at<Com>(parts.join('.')).getSelectedPage(controller);
    }

    /** A finger on the middle of an object; what lies above it gets the touch. */
    tap(path: string): void {
        const target = this.at(path);
        const { x, y } = target.localToGlobal(target.width / 2, target.height / 2);
        const { touches } = this.stage;
        touches.begin(1, x, y);
        touches.end(1, x, y);
    }
}
