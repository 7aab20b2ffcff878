import type { CtrlMainWorld } from '#mainWorld/CtrlMainWorld';
import { DI } from '#app/controller/DI';

/** The geography of the world, while the player is there. The first call may only begin to load the world's bundle. */
export function tileMapInView() {
    const found: CtrlMainWorld[] = [];
    // Called at once when the bundle is there.
    void DI.CtrlMgr.getCtrlMainWorld((world) => found.push(world));
    return found[0]?.mainWorldEcs.mapViewUtil?.tileMapUtil;
}
