import type { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import { editionOf, type Edited, type Edition } from '#app/ref/editionRules';
import type { Turn } from './Turn';

/** Under which number clients and tables know this server. */
export const SERVER_ID = 1;

/** Whether this server has a feature that others lack: the client asks the same table. */
export const isOpenHere = ({ ref }: Pick<Turn, 'ref'>, key: `${enumActivityOpen}`): boolean =>
    ref.RefMgractivityOpen.getRef('key', key).openSever.includes(SERVER_ID);

/** The rows of that edition of a table which applies here. `openKey` begins the names in `activityOpen`. */
export function editionRows<Base extends Edited>(turn: Turn, base: Base, openKey: string = base, season = turn.season) {
    const getIsSeverActivityOpen = (key: string): boolean => isOpenHere(turn, key as enumActivityOpen);
    const server = { serverSeasons: season, getIsSeverActivityOpen };
    const table = editionOf(server, openKey, base, turn.ref);
    return turn.ref[`RefMgr${table}` as `RefMgr${Base}_1`].getRefAll() as readonly Edition<Base>[];
}
