import { ScriptObject } from '../base/ScriptObject';
import type { ECSImpl } from './ECSImpl';
import { ECSSystemStateEnum } from './ECSSystemStateEnum';

/** One concern of a world, such as its ground or its marches. Subclasses override the hooks; the world calls them. */
export abstract class ECSSystem extends ScriptObject {
    static override readonly __cname: string = 'ECSSystem';

    /** The world, once the system was added to it. */
    ecs!: ECSImpl;
    state = ECSSystemStateEnum.added;

    isRuning(): boolean {
        return this.state === ECSSystemStateEnum.running;
    }

    // ---- hooks, in their order; `destroy` is the last

    /** Fetches what `load` needs. The system may end meanwhile: test `isValid` after each await. */
    async loadAsync(): Promise<void> {}
    load(): void {}
    /** It may take its time, a turn for each piece, and has to stop when the system has ended. */
    start(): void | Promise<void> {}
    /** In each frame, before any system's `update`. */
    beforeUpdate(_ms: number): void {}
    update(_ms: number): void {}
    stop(): void {}
    /** Where a world ends in turns: takes down what the system has many of, a few for each turn. `destroy` takes the rest. */
    *thinOut(): Iterator<void> {}
    /** Undoes `load`. */
    unload(): void {}
}
