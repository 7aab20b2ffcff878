/*
 * Sends uncaught errors and unhandled promise rejections from native builds to a configured web
 * address. Both listeners reduce what they get to a message and a stack for one shared function,
 * which logs the stack, filters, and remembers when each stack was last sent.
 */
import { EngineMain } from '#engine/EngineMain';
import { FW } from '#framework/FW';
import { Log } from '#framework/log/Log';
import { DI } from './controller/DI';
import { TimeUtil } from './utils/TimeUtil';

/** Milliseconds in which the same error isn't reported again. */
const QUIET = 10_000;

const lastReports = new Map<string, number>();

/**
 * From now on, errors that players of phone applications meet in the game are reported. Nothing is unless the build
 * names a service for it (`VITE_ERROR_URL`).
 */
export function reportErrors(): void {
    if (!EngineMain.isNative) return;
    globalThis.addEventListener('error', ({ message, error }) => report(message, (error as Error)?.stack ?? ''));
    globalThis.addEventListener('unhandledrejection', ({ reason }) => {
        // A rejection can carry anything: a plain string has no `message`, so it becomes the
        // message itself with an empty stack, and null gives "null".
        const { message = String(reason), stack = '' } = (reason ?? {}) as Partial<Error>;
        report(message, stack);
    });
}

function report(reason: string, errorLog: string): void {
    Log.inst.log(errorLog);
    const url = import.meta.env.VITE_ERROR_URL as string | undefined;
    const role = DI.CacheMgr.getCmdRole();
    // The role's id goes into the report, so nothing is sent before there is a role. An empty
    // stack passes the last check.
    if (!url?.startsWith('https://') || !role || (errorLog && !/error/i.test(errorLog))) return;
    const now = TimeUtil.now();
    // Skipped repeats don't renew the time: an error at 0, 4 and 10 seconds is sent at 0 and at
    // 10.
    if (now - (lastReports.get(errorLog) ?? 0) < QUIET) return;
    lastReports.set(errorLog, now);
    const { ModelPublicData, ModelServer } = DI.ModelMgr;
    const version = String(ModelPublicData.versionData!.versionCode);
    void FW.Http.get(
        url,
        {
            type: '1',
            platform: EngineMain.sDeviceInfo,
            deviceModel: ModelPublicData.deviceInfo.deviceModel,
            channel: ModelPublicData.getChannelCode() ?? '',
            serverId: String(ModelServer.serverId),
            playerId: String(role.id),
            codeVersion: version,
            resVersion: version,
            date: TimeUtil.time2String2_(now),
            subType: 1,
            errorLog,
            reason,
        },
        false,
        false,
    );
}
