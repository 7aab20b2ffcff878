/*
 * Follows items through loading, replacement and the end of their owner, with a spied component
 * factory in place of the real one. Loads are started without waiting, so that something can
 * change before the component arrives.
 */
import { expect, test, vi } from 'vitest';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import { Com } from '#platform/ui/Com';
import { ViewExtendObj } from './ViewExtendObj';
import { ViewExtendObjItem } from './ViewExtendObjItem';

class Head extends ViewExtendObjItem {
    override async load(parent: Com): Promise<void> {
        await this.createCom('ui://test/head', parent);
    }
}

test('an item shows itself once its component arrives, as it is wanted by then; one that has ended gives it back', async () => {
    const com = new Com();
    vi.spyOn(FairyMgr.instance, 'createComAsync').mockResolvedValue(com);
    const deleted = vi.spyOn(FairyMgr.instance, 'deleteObject');
    const layer = new Com();
    const bag = new ViewExtendObj();
    const head = bag.addViewWorldItem(Head, 100, 200, 7);
    const loading = head.load(layer);
    // There is no component yet: the flag is kept in the item, and `createCom` applies it on
    // arrival.
    head.setVisible(false);
    await loading;
    expect([com.parent, com.x, com.y, com.visible, head.id]).toEqual([layer, 100, 200, false, 7]);

    // A second item of the same class ends the first, whose component goes back at once.
    const late = bag.addViewWorldItem(Head, 0, 0, 8);
    expect([head.isValid, deleted.mock.lastCall, bag.getViewWorldItem(Head)]).toEqual([false, [com], late]);
    const lateCom = new Com();
    vi.mocked(FairyMgr.instance.createComAsync).mockResolvedValue(lateCom);
    const arriving = late.load(layer);
    // The item ends while its component is still on the way, so `createCom` hands that back and
    // never places it.
    bag.destroy();
    await arriving;
    expect([late.com, deleted.mock.lastCall, lateCom.parent]).toEqual([undefined, [lateCom], undefined]);
    expect([bag.isValid, bag.getViewWorldItem(Head)]).toEqual([false, undefined]);
});
