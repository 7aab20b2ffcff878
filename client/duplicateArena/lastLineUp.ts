import { EngineMain } from '#engine/EngineMain';
import { Func } from '#framework/utils/Func';
import { DI } from '#app/controller/DI';

const KEY = 'tlArenaHeroResMap';

/** The line-up of the last challenge, which the device keeps; it counts only for the role that has sent it. */
export function getSaveBattleList(): number[] {
    const kept = Func.getJsonDataByStr(EngineMain.readLocalStorage(KEY, ''));
    const { roleId, battleList } = (kept ?? {}) as { roleId?: unknown; battleList?: unknown };
    if (roleId !== DI.CacheMgr.getCmdRole()?.id || !Array.isArray(battleList)) return [];
    return battleList.filter((id): id is number => typeof id === 'number');
}

export function saveBattleList(battleList: readonly number[]): void {
    EngineMain.saveLocalStorage(KEY, JSON.stringify({ roleId: DI.CacheMgr.getCmdRole()!.id, battleList }));
}
