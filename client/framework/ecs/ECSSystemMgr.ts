import { frameBudget } from '#platform/stage/frameBudget';
import { throwAside } from '../utils/throwAside';
import type { ClassOf } from './ECSEntity';
import type { ECSImpl } from './ECSImpl';
import type { ECSSystem } from './ECSSystem';
import { ECSSystemStateEnum } from './ECSSystemStateEnum';

/** Brings the systems of a world up and down, and gives them their frames. */
export class ECSSystemMgr {
    static readonly __cname: string = 'ECSSystemMgr';

    /** Ends when all systems that were added so far run, or have failed to. */
    loading = Promise.resolve();
    private readonly systems: ECSSystem[] = [];

    constructor(private readonly ecs: ECSImpl) {}

    /** Systems fetch what they need side by side, then load and start in the order in which they were added. */
    add(system: ECSSystem): this {
        system.ecs = this.ecs;
        this.systems.push(system);
        this.loading = this.bringUp(system, this.loading);
        return this;
    }

    get<T extends ECSSystem>(SystemClass: ClassOf<T>): T | undefined {
        return this.systems.find((system) => system instanceof SystemClass) as T | undefined;
    }

    /** By the name of its class. */
    getByName(name: string): ECSSystem | undefined {
        return this.systems.find((system) => system.className === name);
    }

    isLoadedAndRunningAll(): boolean {
        return this.systems.every((system) => system.isRuning());
    }

    update(ms: number): void {
        for (const system of this.systems) if (system.isRuning()) call(system, system.beforeUpdate, ms);
        for (const system of this.systems) if (system.isRuning()) call(system, system.update, ms);
    }

    /** Ends all systems, the latest first: it may build on earlier ones. */
    clear(): void {
        // Whoever comes next doesn't wait for those that were still on their way.
        this.loading = Promise.resolve();
        for (let system = this.systems.pop(); system; system = this.systems.pop()) end(system);
    }

    /** The same, in turns. */
    async clearInTurns(): Promise<void> {
        for (const system of this.systems.toReversed()) {
            await thinOut(system);
            // The world may have been cleared at once meanwhile.
            if (system.state === ECSSystemStateEnum.ended) continue;
            this.systems.splice(this.systems.indexOf(system), 1);
            end(system);
            await frameBudget.next();
        }
    }

    private async bringUp(system: ECSSystem, before: Promise<void>): Promise<void> {
        const hasEnded = (): boolean => system.state === ECSSystemStateEnum.ended;
        try {
            await system.loadAsync();
            await before;
            if (hasEnded()) return;
            // Set first, so that a load that fails half-way is undone.
            system.state = ECSSystemStateEnum.loaded;
            system.load();
            await frameBudget.next();
            if (hasEnded()) return;
            await system.start();
            if (hasEnded()) return;
            system.state = ECSSystemStateEnum.running;
        } catch (error) {
            if (hasEnded()) return;
            // The world goes on without it.
            throwAside(error);
            this.systems.splice(this.systems.indexOf(system), 1);
            end(system);
        }
    }
}

async function thinOut(system: ECSSystem): Promise<void> {
    try {
        const turns = system.thinOut();
        while (!turns.next().done) await frameBudget.next();
    } catch (error) {
        throwAside(error);
    }
}

function end(system: ECSSystem): void {
    const { state } = system;
    system.state = ECSSystemStateEnum.ended;
    if (state === ECSSystemStateEnum.running) call(system, system.stop);
    if (state !== ECSSystemStateEnum.added) call(system, system.unload);
    call(system, system.destroy);
}

/** A step that fails keeps neither the other steps nor the other systems from their turn. */
function call(system: ECSSystem, step: (ms: number) => void, ms = 0): void {
    try {
        step.call(system, ms);
    } catch (error) {
        throwAside(error);
    }
}
