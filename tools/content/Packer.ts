/** Files by their path in the game's resources. */
export type Files = Map<string, string | Uint8Array>;

/** Makes a file that takes long, and those that come with it. */
export type Later = () => Promise<Files>;

/**
 * One kind of content: it turns sources into resources. It may keep what it made between two runs;
 * modules that it imports are the same objects as before unless they have changed.
 */
export interface Packer {
    name: string;
    /** Files and folders of the repository, its own code too: it packs again when they change, or a module that they import. */
    reads: string[];
    /**
     * Gives all its files, at least by name: what has to be drawn or played is made while somebody plays already. Those that
     * differ from before are written, and those it no longer gives are removed. It is told the names that others have given
     * before.
     */
    pack(named: readonly string[]): Promise<Map<string, string | Uint8Array | Later>>;
}
