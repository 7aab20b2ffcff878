/*
 * Drives an `AsyncFSM` with two states that write down each step, and checks the order of the
 * steps when wishes overlap or steps fail. Every test starts with a new machine at rest in `Day`
 * and with empty `steps`; through `during` it can act in the middle of a step.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AsyncFSM } from './AsyncFSM';
import { AsyncFSMState } from './AsyncFSMState';

const steps: string[] = [];
let machine: AsyncFSM;
/** Runs in the middle of a step, named like "Night enter". */
let during: Record<string, () => void>;

class Day extends AsyncFSMState {
    static override readonly __cname: string = 'Day';
    private async step(name: string): Promise<void> {
        await Promise.resolve();
        steps.push(`${this.className} ${name}`);
        during[`${this.className} ${name}`]?.();
    }
    override enter(): Promise<void> {
        return this.step('enter');
    }
    override exit(): Promise<void> {
        return this.step('exit');
    }
}
class Night extends Day {
    static override readonly __cname: string = 'Night';
}

/**
 * Immediates run after the pending promise callbacks, so a chain of steps that wait only for
 * promises is over by then.
 */
const settled = (): Promise<unknown> => new Promise(setImmediate);

beforeEach(async () => {
    for (const level of ['log', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
    during = {};
    machine = new AsyncFSM();
    machine.addState(Day);
    machine.addState(Night);
    machine.switchTo(Day);
    await settled();
    // Drops the "Day enter" of the setup.
    steps.length = 0;
});

test('of two wishes only the last one counts, if the first has not begun', async () => {
    machine.switchTo(Day);
    // `next` goes from Day to Night before the first run takes it. That run does the whole change;
    // the later ones find `next` empty.
    machine.switchTo(Night);
    machine.switchTo(Night);
    await settled();
    expect(steps).toEqual(['Day exit', 'Night enter']);
});

test('a wish during a change is carried out when its step has ended', async () => {
    during['Night enter'] = () => {
        // Night is entered twice here; without this the second time would ask for Night again, and
        // so on without end.
        during = {};
        expect(machine.getRunning()).toBeUndefined();
        machine.switchTo(Night);
    };
    machine.switchTo(Night);
    await settled();
    expect(steps).toEqual(['Day exit', 'Night enter', 'Night exit', 'Night enter']);
    expect(machine.getRunning()!.className).toBe('Night');
});

test('a step that fails does not stop the machine', async () => {
    // The machine makes Night its current state although Day failed to exit, and keeps it although
    // Night failed to enter.
    during['Day exit'] = during['Night enter'] = () => {
        throw new Error('broken');
    };
    machine.switchTo(Night);
    await settled();
    expect(machine.getRunning()!.className).toBe('Night');
    machine.switchTo(Day);
    await settled();
    expect(machine.getRunning()!.className).toBe('Day');
});
