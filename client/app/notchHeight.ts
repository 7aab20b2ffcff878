import { EngineMain } from '#engine/EngineMain';
import { Func } from '#framework/utils/Func';
import { host } from '#platform/host/host';
import { Stage } from '#platform/stage/Stage';

const HEIGHT_KEY = 'liuhaiHeight';
const USUAL = 44;
const MOST = 100;
const MOST_IN_MINI_GAME = 70;
const MOST_IN_APPLICATION = 60;

/** How much room the notch takes, in pixels of the design: what the player has set, else what the device says. */
export function notchHeight(barHeight = 0): number {
    const stored = Func.toNum(EngineMain.readLocalStorage(HEIGHT_KEY), -1);
    return Math.min(MOST, Math.max(0, stored >= 0 ? stored : measured(barHeight)));
}

function measured(barHeight: number): number {
    if (EngineMain.isMiniGameWeiXin) {
        return host.miniGame!.window ? Math.min(MOST_IN_MINI_GAME, Stage.current.insets.top) : USUAL;
    }
    if (EngineMain.isBrowser) return Stage.current.insets.top;
    return Math.min(MOST_IN_APPLICATION, Math.max(USUAL, barHeight));
}
