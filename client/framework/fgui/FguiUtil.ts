import { Clip } from '#platform/ui/Clip';
import { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { FairyMgr } from './FairyMgr';
import type { ItemInfo } from './PackageIndex';

/** Small helpers for components of the UI kit. */
export const FguiUtil = {
    /** Whether the build has named a child, because its layout doesn't. */
    isDefaultName(name: string): boolean {
        return /^n\d+$/.test(name);
    },

    getPkgUrlInfo(nameAddress: string): ItemInfo | undefined {
        return FairyMgr.instance.getItemInfoByUrl(nameAddress);
    },

    /** Plays all movie clips in a component, 0 times meaning for ever; `onEnd` is called with `args` when the longest has ended. */
    playComMovieAni<Args extends unknown[]>(
        component: Obj,
        times: number,
        _?: unknown,
        onEnd?: (...args: Args) => void,
        caller?: object,
        _last?: unknown,
        ...args: Args
    ): void {
        const clips = clipsIn(component);
        const longest = clips.find(({ length }) => clips.every((other) => other.length <= length));
        const end = (): void => onEnd?.apply(caller, args);
        for (const clip of clips) clip.play(times || -1, clip === longest ? end : undefined, caller);
        if (!longest) end();
    },
};

function clipsIn(obj: Obj): Clip[] {
    if (obj instanceof Clip) return [obj];
    if (!(obj instanceof Com)) return [];
    return Array.from({ length: obj.numChildren }, (_, i) => clipsIn(obj.getChildAt(i)!)).flat();
}
