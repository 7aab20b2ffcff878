/*
 * Checks what FW.init sets up: the hook that takes destroyed objects off the event buses, and the
 * one timer that trims the pools. No beat passes before the second test, so its minutes count from
 * zero.
 */
import { expect, test, vi } from 'vitest';
import { ScriptObject } from './base/ScriptObject';
import { UpdateBeat } from './base/UpdateBeat';
import { EventProxy } from './event/EventProxy';
import { FW } from './FW';
import { Pool } from './pool/Pool';

test('a destroyed object hears nothing more, from whichever bus', () => {
    const buses = [new EventProxy(), new EventProxy()];
    FW.init();

    const screen = new ScriptObject();
    const draw = vi.fn<() => void>();
    for (const bus of buses) bus.addListener('CmdHero', screen, draw);
    screen.destroy();
    for (const bus of buses) bus.execute('CmdHero');
    expect(draw).not.toHaveBeenCalled();
    expect(screen.isValid).toBe(false);
});

test('pools are trimmed once a minute, however often the framework was started', () => {
    FW.init();
    FW.init();
    const clear = vi.spyOn(new Pool(() => ({})), 'clear');
    // 120 beats of 1000 ms are two periods of 60,000; a second timer would make it four calls.
    for (let second = 0; second < 120; second++) UpdateBeat.tick(1000);
    expect(clear).toHaveBeenCalledTimes(2);
});
