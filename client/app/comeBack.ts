import { FW } from '#framework/FW';
import { DI } from './controller/DI';
import type { AccountUserInfo } from './game/model/login/ModelAccount';

const KEY = 'comeBack';

/** Where a player was when his page was loaded anew. */
interface Place {
    account: AccountUserInfo;
    isInWorld: boolean;
    /** Some screens come with bundles of their own. */
    bundles: string[];
    screens: [name: string, params: unknown][];
}

/**
 * In development code and tables change while somebody plays: the new page leads him straight back into the game, with
 * the screens that he had open. False when he wasn't in the game.
 */
export function comeBack(): boolean {
    if (!globalThis.ui || !globalThis.sessionStorage) return false;
    addEventListener('pagehide', remember);
    const place = sessionStorage.getItem(KEY);
    // If it leads nowhere, the next page begins with the login.
    sessionStorage.removeItem(KEY);
    if (place) void goTo(JSON.parse(place) as Place);
    return !!place;
}

function remember(): void {
    const account = DI.ModelMgr.ModelAccount.getUserInfo();
    if (!account || DI.GameStateMgr.getRunning()?.className !== 'GameStateRunning') return;
    const screens = globalThis.ui!.opened!();
    const isInWorld = screens.some(([name]) => name === 'MainWorld');
    const place = {
        account,
        isInWorld,
        bundles: DI.mainccCom.moduleMgr.readyModules,
        screens: screens.filter(canBeKept),
    };
    sessionStorage.setItem(KEY, JSON.stringify(place));
}

/** Scenes open by other ways, and functions can't be kept. */
function canBeKept([name, params]: Place['screens'][number]): boolean {
    const hasFunction = params instanceof Object && Object.values(params).some((one) => one instanceof Function);
    return !hasFunction && !/^Main(City|World)$/.test(name);
}

async function goTo({ account, isInWorld, bundles, screens }: Place): Promise<void> {
    const { CtrlMgr, GameStateMgr, ModelMgr } = DI;
    ModelMgr.ModelAccount.setUserInfo(account);
    await ModelMgr.ModelPublicData.getDataAfterLogin();
    globalThis.removeFirstLoading?.();
    GameStateMgr.swtichToRunning();
    // It has yet to arrive.
    await FW.Task.waitUntil(() => (CtrlMgr as Partial<typeof CtrlMgr>).CtrlMainCity?.isMainCityEnterFinish ?? false);
    if (isInWorld) await CtrlMgr.getCtrlMainWorld((world) => world.try2World());
    for (const name of bundles) await DI.mainccCom.moduleMgr.loadModule(name);
    for (const [name, params] of screens) globalThis.ui!.open!(name, params);
}
