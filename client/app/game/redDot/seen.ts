import { EngineMain } from '#engine/EngineMain';
import { DI } from '#app/controller/DI';

/*
 * What a player has looked at needs no badge until its next day or run, which has another number. His device remembers it.
 */

const keyOf = (what: string): string => `${what}_${DI.CacheMgr.getCmdRole()?.id}`;

export const isSeen = (what: string, run: number): boolean =>
    EngineMain.readLocalStorage(keyOf(what), '0') === String(run);

export const markSeen = (what: string, run: number): void => EngineMain.saveLocalStorage(keyOf(what), run);
