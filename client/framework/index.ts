import { UpdateBeat } from './base/UpdateBeat';
import { FW } from './FW';
import { Http } from './net/Http';

/* The entry of the bundle "framework". */

declare global {
    /** The framework's frame, left here for the start component to take over. */
    var frameworkUpdate: ((ms: number) => void) | undefined;
}

FW.Http = Http.instance;
globalThis.frameworkUpdate = (ms) => UpdateBeat.tick(ms);
