import { FW } from '#framework/FW';
import { DI } from './controller/DI';
import type { Camera } from './game/ecs/GameBaseECS';
import type { AccountUserInfo } from './game/model/login/ModelAccount';

const KEY = 'comeBack';

/** Where a player was when his page was loaded anew. */
interface Place {
    account: AccountUserInfo;
    isInWorld: boolean;
    isInLine: boolean;
    /** Where he looked on the map. */
    camera?: Camera;
    /** Some screens come with bundles of their own. */
    bundles: readonly string[];
    screens: [name: string, params: unknown][];
}

/** He isn't yet where the last page was. */
let isUnderWay = false;

/**
 * In development code and tables change while somebody plays: the new page leads him straight back into the game, with
 * the screens that he had open. False when he wasn't in the game.
 */
export function comeBack(): boolean {
    if (!globalThis.ui || !globalThis.sessionStorage) return false;
    addEventListener('pagehide', remember);
    const place = sessionStorage.getItem(KEY);
    if (!place) return false;
    isUnderWay = true;
    void goTo(JSON.parse(place) as Place).finally(() => (isUnderWay = false));
    return true;
}

function remember(): void {
    // The next edit came before he was there: he goes on to the same place.
    if (isUnderWay && !isAtLogin()) return;
    const account = DI.ModelMgr.ModelAccount.getUserInfo();
    if (account && DI.GameStateMgr.getRunning()?.className === 'GameStateRunning')
        sessionStorage.setItem(KEY, JSON.stringify(placeOf(account)));
    else sessionStorage.removeItem(KEY);
}

function placeOf(account: AccountUserInfo): Place {
    const open = globalThis.ui!.screens!();
    return {
        account,
        isInWorld: open.includes('SceneMainWorld'),
        isInLine: open.includes('SceneBattlePVE'),
        camera: DI.map?.camera,
        bundles: DI.mainccCom.moduleMgr.readyModules,
        screens: globalThis.ui!.opened!().filter(canBeKept),
    };
}

/** Scenes open by other ways, the line that was lost stands again, and functions can't be kept. */
function canBeKept([name, params]: Place['screens'][number]): boolean {
    const hasFunction = params instanceof Object && Object.values(params).some((one) => one instanceof Function);
    return !hasFunction && !/^(Main(City|World)|ConnectFail|MainCityCommandReceive)$/.test(name);
}

const isAtLogin = (): boolean => DI.GameStateMgr.getRunning()?.className === 'GameStateLogin';

async function goTo({ account, isInWorld, isInLine, camera, bundles, screens }: Place): Promise<void> {
    const { CtrlMgr, GameStateMgr, ModelMgr } = DI;
    ModelMgr.ModelAccount.setUserInfo(account);
    await ModelMgr.ModelPublicData.getDataAfterLogin();
    globalThis.removeFirstLoading?.();
    GameStateMgr.swtichToRunning();
    // It has yet to arrive.
    const isInCity = (): boolean => (CtrlMgr as Partial<typeof CtrlMgr>).CtrlMainCity?.isMainCityEnterFinish ?? false;
    await FW.Task.waitUntil(() => isInCity() || isAtLogin());
    if (isAtLogin()) return;
    if (isInWorld && (await CtrlMgr.getCtrlMainWorld()).try2World()) await FW.Task.waitUntil(() => !isInCity());
    await FW.Task.waitUntil(() => DI.map?.isDelayStateChange === false);
    DI.map!.camera = camera;
    if (isInLine) await (await CtrlMgr.getCtrlBattlePVE()).showBattlePVE();
    for (const name of bundles) await DI.mainccCom.moduleMgr.loadModule(name);
    for (const [name, params] of screens) globalThis.ui!.open!(name, params);
}
