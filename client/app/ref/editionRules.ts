import type { RefBase, RefRows } from '../generated/refGen/RefBase';

/** Tables in several numbered editions, by the name that they share. */
export type Edited = { [Name in keyof RefRows]: Name extends `${infer Base}_1` ? Base : never }[keyof RefRows];
export type Edition<Base extends Edited> = RefRows[`${Base}_1`];

/** What decides about editions. */
export interface Server {
    serverSeasons: number;
    /** Whether `activityOpen` lists the server under that key. */
    getIsSeverActivityOpen(key: string): boolean;
}

/**
 * The name of the edition that applies to a server: from season 2 on the newest form of a season that has begun, else the
 * first edition that is open, else the last one.
 */
export function editionOf(server: Server, openKey: string, base: string, ref: RefBase): string {
    const isThere = (table: string): boolean => !!Reflect.get(ref, `RefMgr${table}`);
    for (let season = server.serverSeasons; season > 1; season--) {
        if (isThere(`${base}_season_${season}`)) return `${base}_season_${season}`;
    }
    let edition = 1;
    while (isThere(`${base}_${edition + 1}`) && !server.getIsSeverActivityOpen(`${openKey}_${edition}`)) edition++;
    return `${base}_${edition}`;
}
