import type { Frame } from './Frame';

/** What the kit asks of the program around it. The program replaces members at start; the defaults serve tests and tools. */
export const hooks = {
    error: (...what: unknown[]): void => console.error(...what),
    warn: (...what: unknown[]): void => console.warn(...what),

    /** Something has answered a finger: the sound that it has of its own, or '' for the click of all. */
    playTap: (_sound: string): void => {},

    /** Pictures by resource path: those held already, and those that must be loaded. */
    heldPicture: (_path: string): Frame | undefined => undefined,
    loadPicture: async (_path: string): Promise<Frame | undefined> => undefined,

    /** A loader shows what lies at an address ("ui://..." or a resource path), or shows it no longer. */
    hold: (_address: string): void => {},
    letGo: (_address: string): void => {},

    /** A loader is to show something of a package that isn't there. */
    loadPackageOf: async (_address: string): Promise<void> => {},

    /** The loose picture for a loader without name and address, counted for its owner: a resource path. */
    loosePicture: (_ownerIdAddress: string, _loader: string, _ownerKey?: string): string | undefined => undefined,
};
