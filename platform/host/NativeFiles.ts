/** The files of a phone application: those of its package, and a folder where the game may write. */
export interface NativeFiles {
    /** Both end in "/". */
    readonly packagePath: string;
    readonly writablePath: string;
    /** The folders in which the game's files are looked for, one after the other. */
    searchPaths: readonly string[];
    /** Bytes for which the device has room. */
    readonly free: number;
    read(path: string): Uint8Array | undefined;
    /** Makes the folders that it needs. Fails when there is no room. */
    write(path: string, bytes: Uint8Array): void;
    /** Takes whole folders, too. What isn't there is no error. */
    remove(path: string): void;
}
