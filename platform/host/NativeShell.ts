import type { NativeFiles } from './NativeFiles';

/**
 * The phone application around the game, as the application itself puts it into the page.
 * It speaks back through the global function `globalCallByNativeWithInfo`, with JSON text.
 */
export interface NativeShell {
    /** Only with them the game can replace its own files. */
    readonly files?: NativeFiles;
    readonly system: 'android' | 'ios';
    /** Runs a static method of one of the application's classes at once. Methods that answer do so in text, mostly JSON. */
    call(className: string, method: string, argument?: string): string | undefined;
}

declare global {
    var nativeShell: NativeShell | undefined;
    var globalCallByNativeWithInfo: ((json: string) => void) | undefined;
}
