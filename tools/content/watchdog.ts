import { Worker } from 'node:worker_threads';

/**
 * Ends this process when it has worked for so many seconds without calling what is returned here, and says at which line of
 * the content. Nothing else can end a loop that never ends: no timer runs then, and no signal is heard.
 */
export function watch(seconds: number): () => void {
    const beats = new Int32Array(new SharedArrayBuffer(4));
    const workerData = { beats, seconds };
    new Worker(new URL('./watchdog-thread.mjs', import.meta.url), { workerData, execArgv: [] }).unref();
    return () => void Atomics.add(beats, 0, 1);
}

/** Does so for a process that loads content. */
export function watchContent(): void {
    setInterval(watch(20), 500).unref();
}
