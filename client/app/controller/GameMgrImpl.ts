import { ScriptObject } from '#framework/base/ScriptObject';
import type { GameBehavior } from '../game/GameBehavior';

type Step = 'enter' | 'afterEnterGame' | 'askServer' | 'exitWrap';

type Classes = Record<string, new () => GameBehavior>;
/** The objects of classes, by the names of these. */
export type Made<All extends Classes> = { readonly [Name in keyof All]: InstanceType<All[Name]> };

/** Holds controllers or models and leads them through each stay in the game. */
export abstract class GameMgrImpl extends ScriptObject {
    static override readonly __cname: string = 'GameMgrImpl';
    private readonly modules: GameBehavior[] = [];
    /** What the members have been told of the current stay. */
    private readonly told: Step[] = [];
    /** Over when those that came in the middle of a stay have caught up. */
    protected arrivals: Promise<unknown> = Promise.resolve();

    addModule<T extends GameBehavior>(module: T): T {
        this.modules.push(module);
        if (this.told.length) this.arrivals = Promise.all([this.arrivals, this.catchUp(module)]);
        return module;
    }

    /** Makes one of each class, and offers it by its name. */
    addAll(classes: Classes): void {
        for (const [name, Class] of Object.entries(classes))
            Object.assign(this, { [name]: this.addModule(new Class()) });
    }

    async enter(): Promise<void> {
        await this.tellAll('enter');
    }

    async afterEnterGame(): Promise<void> {
        await this.tellAll('afterEnterGame');
        await this.tellAll('askServer');
    }

    /** The role has entered once more, on a new connection. Those who have yet to ask will do so by themselves. */
    async enterAnew(): Promise<void> {
        if (!this.told.includes('askServer')) return;
        await Promise.all(this.modules.map((module) => this.tell(module, 'askServer')));
    }

    async exit(): Promise<void> {
        this.told.length = 0;
        await Promise.all(this.modules.map((module) => this.tell(module, 'exitWrap')));
    }

    /** All begin at once, in their order, so that what they wait for comes side by side. */
    private async tellAll(step: Step): Promise<void> {
        await this.arrivals;
        this.told.push(step);
        await Promise.all(this.modules.map((module) => this.tell(module, step)));
    }

    private async catchUp(module: GameBehavior): Promise<void> {
        for (const step of this.told.slice()) if (this.told.includes(step)) await this.tell(module, step);
    }

    /** A feature that fails doesn't keep the player from the others. */
    private async tell(module: GameBehavior, step: Step): Promise<void> {
        try {
            await module[step]();
        } catch (error) {
            this.error(module.className, step, error);
        }
    }
}
