import { hooks } from '#platform/ui/hooks';
import { Log } from '../log/Log';

/** Lets the UI kit write to the program's log. */
export const FairyExtend_GComponent = {
    init(): void {
        hooks.error = (...what) => Log.inst.error(...what);
        hooks.warn = (...what) => Log.inst.warn(...what);
    },
};
