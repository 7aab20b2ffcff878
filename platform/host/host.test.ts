/*
 * Checks how `host.system` is found: from the browser's user agent and touch points, unless a
 * mini-game runtime or the application's shell gives it. `host` reads the globals at each access,
 * so a stub counts at once and has to be undone after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { host } from './host';
import { testMiniGame } from './testing/testMiniGame';
import { TestShell } from './testing/TestShell';

afterEach(() => vi.unstubAllGlobals());

test.each([
    ['Mozilla/5.0 (Linux; Android 14; Pixel 8) Chrome/130 Mobile', 5, 'android'],
    ['Mozilla/5.0 (iPhone; CPU iPhone OS 17_5 like Mac OS X) Safari', 5, 'ios'],
    ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Safari', 5, 'ios'],
    ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Safari', 0, 'other'],
    ['Mozilla/5.0 (Windows NT 10.0; Win64; x64) Chrome/130', 10, 'other'],
])('%s with %i fingers is %s', (userAgent, maxTouchPoints, system) => {
    vi.stubGlobal('navigator', { userAgent, maxTouchPoints });
    expect(host.system).toBe(system);
});

test('the application or runtime around the page knows better than the page', () => {
    vi.stubGlobal('miniGame', testMiniGame({ system: 'other' }));
    expect(host.system).toBe('other');
    // The runtime's stub still stands here, so 'ios' shows that the shell goes before it.
    vi.stubGlobal('nativeShell', new TestShell('ios'));
    expect(host.system).toBe('ios');
});
