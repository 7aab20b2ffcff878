// Looks after the main thread. Plain JavaScript, so that it is there at once.
import { writeSync } from 'node:fs';
import { Session } from 'node:inspector/promises';
import { SourceMap } from 'node:module';
import { setTimeout } from 'node:timers/promises';
import { workerData } from 'node:worker_threads';

const { beats, seconds } = workerData;
/**
 * The counter of beats begins at 0, so the first look takes this for a new beat and sets `since`.
 */
let last = -1;
let since = 0;
// Work, not time: on a busy machine everything takes longer.
const worked = () => {
    // Counts all threads of the process, in microseconds: 15,000,000 for user and 6,000,000 for
    // system make 21 seconds.
    const { user, system } = process.cpuUsage();
    return (user + system) / 1e6;
};
while (true) {
    await setTimeout(1000);
    const beat = Atomics.load(beats, 0);
    if (beat !== last) {
        last = beat;
        since = worked();
    } else if (worked() - since > seconds) {
        // The main thread may not answer the debugger. After three seconds the empty list wins,
        // and the message goes out without a place.
        const places = await Promise.race([findPlaces(), setTimeout(3000, [])]);
        writeSync(
            2,
            `${places[0] ?? 'what was begun'} never ends${places.length > 1 ? `, for ${places.at(-1)}` : ''}\n`,
        );
        // Needs nothing from the stuck thread, which couldn't run a handler for a milder signal.
        process.kill(process.pid, 'SIGKILL');
    }
}

/** The lines of the content at which the main thread is, the innermost first. */
async function findPlaces() {
    const session = new Session();
    session.connectToMainThread();
    const scripts = new Map();
    // Listens before the debugger is enabled, since enabling it reports the scripts that are
    // already loaded; frames name their script only by id.
    session.on('Debugger.scriptParsed', ({ params }) => scripts.set(params.scriptId, params));
    const paused = new Promise((resolve) =>
        session.once('Debugger.paused', ({ params }) => resolve(params.callFrames)),
    );
    await session.post('Debugger.enable');
    await session.post('Debugger.pause');
    return (await paused).flatMap(({ location }) => {
        const { url, sourceMapURL } = scripts.get(location.scriptId) ?? {};
        const [file] = /(?<!tools\/)content\/.+\.tsx?$/.exec(decodeURI(url ?? '')) ?? [];
        return file ? `${file}:${lineOf(location, sourceMapURL)}` : [];
    });
}

function lineOf({ lineNumber, columnNumber }, map) {
    const [, data] = /^data:.*base64,(.*)$/.exec(map ?? '') ?? [];
    if (!data) return lineNumber + 1;
    // Lines count from 0 here and in the map: 9 in the running code may be 6 in the source, told
    // as 7. Without an entry the running line stands.
    const entry = new SourceMap(JSON.parse(Buffer.from(data, 'base64').toString())).findEntry(lineNumber, columnNumber);
    return (entry.originalLine ?? lineNumber) + 1;
}
