/** The files of a phone application: those of its package, and a folder where the game may write. */
export interface NativeFiles {
    /** Both end in "/". */
    readonly packagePath: string;
    readonly writablePath: string;
    /** The folders in which the game's files are looked for, one after the other. */
    searchPaths: readonly string[];
    read(path: string): Uint8Array | undefined;
    /** Makes the folders that it needs. */
    write(path: string, bytes: Uint8Array): void;
    /** These take whole folders, too. What isn't there is no error. */
    move(from: string, to: string): void;
    remove(path: string): void;
}
