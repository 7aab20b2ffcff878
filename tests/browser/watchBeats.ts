import type { CDPSession, Page } from 'playwright-core';

declare global {
    /** Milliseconds that the game's own beats have taken, without drawing. */
    var beats: number[];
}

/** Puts a watch on the game's frames, and on the time of the page's thread: what else runs on the machine doesn't count. */
export async function watchBeats(page: Page): Promise<CDPSession> {
    await page.addInitScript(watchOffer);
    const cpu = await page.context().newCDPSession(page);
    await cpu.send('Performance.enable', { timeDomain: 'threadTicks' });
    return cpu;
}

/** Runs in the page before the game does, which offers its frame as a global. */
function watchOffer(): void {
    const offer: { update?: typeof globalThis.frameworkUpdate } = {};
    globalThis.beats = [];
    Object.defineProperty(globalThis, 'frameworkUpdate', {
        get() {
            return offer.update;
        },
        set(beat: (ms: number) => void) {
            offer.update = (ms) => {
                const begin = performance.now();
                beat(ms);
                globalThis.beats.push(performance.now() - begin);
            };
        },
    });
}

/** Milliseconds of script in a frame, drawing included, while something is done. */
export async function scriptOfFrame(page: Page, cpu: CDPSession, act: () => Promise<void>): Promise<number> {
    const read = async (): Promise<{ frames: number; seconds: number }> => {
        const { metrics } = await cpu.send('Performance.getMetrics');
        const frames = await page.evaluate(() => globalThis.beats.length);
        return { frames, seconds: metrics.find(({ name }) => name === 'ScriptDuration')!.value };
    };
    const before = await read();
    await act();
    const after = await read();
    return ((after.seconds - before.seconds) * 1000) / (after.frames - before.frames);
}
