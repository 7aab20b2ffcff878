/*
 * Checks that a failed load rejects, tells the player and takes the mask away, and that a
 * successful one yields a controller that has gone through its entering steps.
 */
import { expect, test, vi } from 'vitest';
import { FW } from '#framework/FW';
import { TestGame } from '#tests/TestGame';
import { CtrlBehavior } from '../game/CtrlBehavior';
import { DI } from './DI';

const told: string[] = [];

class CtrlNowhere extends CtrlBehavior {
    static override readonly __cname = 'CtrlNowhere';
    override async enter(): Promise<void> {
        told.push('enter');
    }
    override async afterEnterGame(): Promise<void> {
        told.push('afterEnterGame');
    }
}

test('controllers that come with a bundle are ready when they are handed out', async () => {
    await TestGame.enter('new');
    // One that no bundle has.
    const getCtrlNowhere = DI.CtrlMgr['late']('nowhere', 'CtrlNowhere' as 'CtrlArena');
    const loadModule = vi.spyOn(DI.mainccCom.moduleMgr, 'loadModule');
    const notOpen = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showNotOpen');
    const masks = [vi.spyOn(FW, 'showLoading'), vi.spyOn(FW, 'removeLoading')];
    // How often the mask was shown and removed, in that order.
    const counts = (): number[] => masks.map(({ mock }) => mock.calls.length);
    loadModule.mockImplementationOnce(async () => {
        // The player waits for what the callback opens.
        expect(counts()).toEqual([1, 0]);
        return false;
    });
    // The callback matters here: without one no mask would be shown.
    await expect(getCtrlNowhere(() => {})).rejects.toThrow('nowhere');
    expect([notOpen.mock.calls.length, ...counts()]).toEqual([1, 1, 1]);

    loadModule.mockImplementationOnce(async () => {
        // Stands in for the bundle's own code, which adds its controller while it loads.
        DI.CtrlMgr.initCtrl(CtrlNowhere);
        return true;
    });
    expect(await getCtrlNowhere()).toBeInstanceOf(CtrlNowhere);
    expect(loadModule).toHaveBeenLastCalledWith('nowhere');
    expect(told).toEqual(['enter', 'afterEnterGame']);
    await getCtrlNowhere();
    // Still two loads, the failed and the successful one: the last call found the controller by
    // its name.
    expect(loadModule).toHaveBeenCalledTimes(2);
});
