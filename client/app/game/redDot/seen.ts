import { EngineMain } from '#engine/EngineMain';
import { DI } from '#app/controller/DI';

/*
 * What a player has looked at needs no badge until its next day or run, which has another number. His device remembers it.
 */

const keyOf = (what: string): string => `${what}_${DI.CacheMgr.getCmdRole()?.id}`;

/** The day or run that he has looked at last; 0 for none. */
export const lastSeen = (what: string): number => Number(EngineMain.readLocalStorage(keyOf(what), '0'));
export const isSeen = (what: string, run: number): boolean => lastSeen(what) === run;

export const markSeen = (what: string, run: number): void => EngineMain.saveLocalStorage(keyOf(what), run);
