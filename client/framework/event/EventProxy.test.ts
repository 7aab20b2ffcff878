/*
 * Runs `EventProxy` with a small listener that records what it is told. The first test covers
 * adding twice, both orders of arguments and removal; the second changes the listeners from inside
 * a running event and lets one of them throw.
 */
import { expect, test, vi } from 'vitest';
import { throwAside } from '../utils/throwAside';
import { EventProxy } from './EventProxy';

vi.mock(import('../utils/throwAside'), () => ({ throwAside: vi.fn<typeof throwAside>() }));

class Screen {
    heard: unknown[][] = [];

    constructor(private readonly then?: () => void) {}

    draw(...data: unknown[]): void {
        // `execute` hands over three values whether or not they were given; the unused ones arrive
        // as undefined and are dropped here.
        this.heard.push(data.filter((one) => one !== undefined));
        this.then?.();
    }
}

test('a listener is called on its caller, as long as it is one', () => {
    const bus = new EventProxy();
    const screen = new Screen();
    bus.addListener('gold', screen, screen.draw);
    bus.addListener('gold', screen, screen.draw);
    bus.addWithCaller(0, screen.draw, screen);
    bus.execute('gold', 1, 2);
    bus.execute(0);
    expect(screen.heard).toEqual([[1, 2], []]);

    bus.removeListener('gold', screen, screen.draw);
    bus.execute('gold');
    bus.removeCallerListener(screen);
    bus.execute(0);
    expect(screen.heard).toHaveLength(2);
});

test('listeners may go, come and fail while an event is told', () => {
    const bus = new EventProxy();
    const late = new Screen();
    const closed = new Screen();
    const fault = new Error('broken');
    const first = new Screen(() => {
        bus.removeCallerListener(closed);
        bus.addListener('day', late, late.draw);
        throw fault;
    });
    const last = new Screen();
    for (const screen of [first, closed, last]) bus.addListener('day', screen, screen.draw);
    bus.execute('day');
    // `closed` is marked as removed before its turn and skipped; `late` is in the list that
    // replaced the one under way, so it would hear the next event.
    expect([first, closed, last, late].map(({ heard }) => heard.length)).toEqual([1, 0, 1, 0]);
    expect(throwAside).toHaveBeenCalledExactlyOnceWith(fault);
});
