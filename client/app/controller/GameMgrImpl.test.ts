/*
 * Leads features through one stay and checks what each hears, whether it was there from the start,
 * came in the middle or came after the end. They write their steps into the shared `steps`, which
 * is compared at the end.
 */
import { expect, test, vi } from 'vitest';
import { GameBehavior } from '../game/GameBehavior';
import { GameMgrImpl } from './GameMgrImpl';

const steps: string[] = [];

class Feature extends GameBehavior {
    constructor(private readonly name: string) {
        super();
    }
    private async step(name: string): Promise<void> {
        await Promise.resolve();
        steps.push(`${this.name} ${name}`);
        if (this.name === 'broken') throw new Error(name);
    }
    override enter(): Promise<void> {
        return this.step('enter');
    }
    override afterEnterGame(): Promise<void> {
        return this.step('afterEnterGame');
    }
    override exit(): Promise<void> {
        return this.step('exit');
    }
}

class Registry extends GameMgrImpl {
    get caughtUp(): Promise<unknown> {
        return this.arrivals;
    }
}

test('a feature that comes in the middle of a stay catches up, and one that fails harms no other', async () => {
    const error = vi.spyOn(console, 'error').mockImplementation(() => {});
    const registry = new Registry();
    registry.addModule(new Feature('broken'));
    registry.addModule(new Feature('hero'));
    await registry.enter();
    await registry.afterEnterGame();
    // `told` now holds three steps, so this one gets `enter`, `afterEnterGame` and `askServer` one
    // after the other.
    registry.addModule(new Feature('battle'));
    await registry.caughtUp;
    await registry.exit();
    // `exit` has emptied `told`, so there is nothing to catch up on.
    registry.addModule(new Feature('late'));
    await registry.caughtUp;
    expect(steps.filter((step) => !step.startsWith('broken'))).toEqual([
        'hero enter',
        'hero afterEnterGame',
        'battle enter',
        'battle afterEnterGame',
        'hero exit',
        'battle exit',
    ]);
    // The broken one throws in `enter`, `afterEnterGame` and `exit`; its inherited `askServer`
    // does nothing and so can't fail.
    expect(error).toHaveBeenCalledTimes(3);
});
