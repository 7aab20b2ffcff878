import { expect, test, vi } from 'vitest';
import { FW } from '#framework/FW';
import { TestGame } from '#tests/TestGame';
import { CtrlBehavior } from '../game/CtrlBehavior';
import { DI } from './DI';

const told: string[] = [];

class CtrlSevenAct extends CtrlBehavior {
    static override readonly __cname: string = 'CtrlSevenAct';
    override async enter(): Promise<void> {
        told.push(`${this.className} enter`);
    }
    override async afterEnterGame(): Promise<void> {
        told.push(`${this.className} afterEnterGame`);
    }
}
class CtrlFirstRechargeAct extends CtrlSevenAct {
    static override readonly __cname: string = 'CtrlFirstRechargeAct';
}

test('controllers that come with a bundle are ready when they are handed out', async () => {
    await TestGame.enter('new');
    const loadModule = vi.spyOn(DI.mainccCom.moduleMgr, 'loadModule');
    loadModule.mockImplementationOnce(async () => {
        for (const Ctrl of [CtrlFirstRechargeAct, CtrlSevenAct]) DI.CtrlMgr.initCtrl(Ctrl);
        return true;
    });
    const first = await DI.CtrlMgr.getCtrlFirstRechargeAct();
    expect(loadModule).toHaveBeenCalledExactlyOnceWith('earlyActivity');
    expect(told.toSorted()).toEqual([
        'CtrlFirstRechargeAct afterEnterGame',
        'CtrlFirstRechargeAct enter',
        'CtrlSevenAct afterEnterGame',
        'CtrlSevenAct enter',
    ]);
    expect(first).toBeInstanceOf(CtrlFirstRechargeAct);
    expect(await DI.CtrlMgr.getCtrlSevenAct()).toBeInstanceOf(CtrlSevenAct);
    expect(loadModule).toHaveBeenCalledOnce();

    const notOpen = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showNotOpen');
    const masks = [vi.spyOn(FW, 'showLoading'), vi.spyOn(FW, 'removeLoading')];
    const counts = (): number[] => masks.map(({ mock }) => mock.calls.length);
    loadModule.mockImplementationOnce(async () => {
        // The player waits for what the callback opens.
        expect(counts()).toEqual([1, 0]);
        return false;
    });
    await expect(DI.CtrlMgr.getCtrlCastTreasure(() => {})).rejects.toThrow('castTreasure');
    expect([notOpen.mock.calls.length, ...counts()]).toEqual([1, 1, 1]);
});
