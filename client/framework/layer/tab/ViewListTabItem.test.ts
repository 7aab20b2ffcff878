/*
 * Builds a list of two tab buttons from small test layouts and checks which button is selected
 * after each request. The callbacks added along the way change what a request may do, so the steps
 * depend on their order. The last part checks the red dots on the buttons.
 */
import { TestScreens } from '../testing/TestScreens';
import { expect, test } from 'vitest';
import { UIPackage } from '#platform/ui/UIPackage';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import { ViewListTabItem } from './ViewListTabItem';
import { ViewTabItem } from './ViewTabItem';

test('a list of tab buttons selects what its screen allows', async () => {
    const screens = await TestScreens.start({
        'ui://分页/红点': {
            pages: [['红点', ['否', '是']]],
            kids: [{ t: 'text', n: 'title', x: 0, y: 0, w: 20, h: 20, size: 18, text: '' }],
        },
        'ui://分页/按钮': {
            as: 'button',
            w: 100,
            h: 50,
            pages: [
                ['选中', ['no', 'yes']],
                ['红点', ['否', '是']],
                ['数字红点', ['否', '是']],
            ],
            kids: [
                {
                    t: 'use',
                    n: '组件_红点',
                    x: 80,
                    y: 0,
                    w: 20,
                    h: 20,
                    of: 'ui://分页/红点',
                },
            ],
        },
        'ui://分页/列表': {
            kids: [{ t: 'list', n: '分页列表', x: 0, y: 0, w: 750, h: 50, dir: 'row', item: 'ui://分页/按钮' }],
        },
    });
    // Both classes are registered before the list is created, so that the list and its buttons are
    // made as these classes.
    UIPackage.register('ui://分页/按钮', ViewTabItem);
    UIPackage.register('ui://分页/列表', ViewListTabItem);
    const list = (await FairyMgr.instance.createComAsync('ui://分页/列表')) as ViewListTabItem;
    const records = ['Bag', 'Shop'].map((className) => ({ className, btnPage: className }));
    list.init({ tlBtnList: records, isCreateListItem: true });
    const selected = (): (string | undefined)[] => records.map((_, i) => list.getComTab(i)!.getSelectedPage('选中'));

    list.swithToTab('Shop');
    expect(selected()).toEqual(['no', 'yes']);
    // A name that no record has selects the first button.
    list.swithToTab('Nobody');
    expect(selected()).toEqual(['yes', 'no']);
    const turned: string[] = [];
    list.addCallback('swithTab', (name) => turned.push(name));
    // With a `swithTab` callback but no `canSwitchTo`, the request is refused: "Bag" stays
    // selected and the callback isn't called. Once `canSwitchTo` returns true, the same request
    // goes through.
    list.swithToTab('Shop');
    expect([selected(), turned]).toEqual([['yes', 'no'], []]);
    list.addCallback('canSwitchTo', () => true);
    list.swithToTab('Shop');
    expect([selected(), turned]).toEqual([['no', 'yes'], ['Shop']]);

    const button = list.getComTab(0)!;
    const badge = button.tm('组件_红点');
    list.setTabRedDot(0, true, 3);
    expect([badge.title, badge.getSelectedPage('红点'), button.getSelectedPage('数字红点')]).toEqual(['3', '是', '是']);
    // A count of 0 is not the same as no count: the text is empty, but the button stays on its
    // page for numbers. Only leaving the count out turns that page off.
    list.setTabRedDot(0, true, 0);
    expect([badge.title, button.getSelectedPage('数字红点')]).toEqual(['', '是']);
    list.setTabRedDot(0, true);
    expect(button.getSelectedPage('数字红点')).toBe('否');
    expect(list.getComTab(2)).toBeUndefined();
    screens.stop();
});
