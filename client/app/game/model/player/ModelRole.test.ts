/*
 * Tests the wallet of one shared role. What the player owns, the names of goods and the question
 * about diamonds come from small fakes put into DI, so a case sets an amount or a switch and then
 * looks at the answer, the tip or the callback.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { ModelRole } from './ModelRole';

const DIAMOND = 6;
const GOLD = 7;
/**
 * Gold is a text because as numbers 90071992547409930 and 90071992547409931 would both round to
 * the same value.
 */
const owned: Record<number, string | number> = { [DIAMOND]: 100, [GOLD]: '90071992547409930' };

const role = new ModelRole();
const showTip = vi.spyOn(DI, 'showTip').mockReturnValue();
const showUseDiamondTips = vi.fn();

beforeEach(() => {
    vi.clearAllMocks();
    // The role is shared and some cases switch this off.
    role.showDiamondTips = true;
    DI.Ref = { getRefNumById: (id: number) => owned[id] ?? 0, getRefNameById: (id: number) => `物品${id}` } as never;
    DI.CtrlMgr = { CtrlCommon: { showUseDiamondTips } } as never;
});

test('costs beyond 2^53 are compared to the last digit', () => {
    expect(role.isItemOKById('90071992547409930', GOLD)).toBe(true);
    expect(role.isItemOKById('90071992547409931', GOLD)).toBe(false);
});

test('of a list of costs the player reads the last that is short', () => {
    // Only diamonds are owned, so 5 and 9 are both short. The search runs from the end and stops
    // at 9, which gives one tip.
    const costs = [5, DIAMOND, 9].map((resId) => ({ resId, number: 1 }));
    expect([role.isItemOKByTlRef(costs), role.isItemOKByTlRef([]), role.isItemOKByTlRef()]).toEqual([
        false,
        true,
        true,
    ]);
    expect(showTip).not.toHaveBeenCalled();
    role.isItemOKByTlRef(costs, true);
    expect(showTip.mock.calls).toEqual([['物品9不足']]);
});

test.each([
    [0, true, false, false],
    [5, true, false, true],
    [5, false, false, false],
    [5, false, true, true],
])('%i diamonds, reminders %s, always %s: asks %s', (amount, showDiamondTips, mustShow, isAsked) => {
    role.showDiamondTips = showDiamondTips;
    const pay = vi.fn<() => void>();
    role.isUseDiamond(amount, pay, mustShow);
    // The faked question never calls back, so exactly one of the two has run.
    expect([showUseDiamondTips.mock.calls.length, pay.mock.calls.length]).toEqual(isAsked ? [1, 0] : [0, 1]);
});

test.each([
    ['刷新商品', '刷新商品'],
    [{ resId: 9, number: 1 }, '购买物品9'],
    [{ resId: 9, number: 10 }, '购买物品9×10'],
    [
        [
            { resId: 9, number: 10 },
            { resId: 8, number: 1 },
        ],
        '购买物品9×10、物品8',
    ],
])('the question names what diamonds buy: %j', (purpose, words) => {
    role.spendDiamonds(purpose, 5, () => {});
    expect(showUseDiamondTips.mock.calls[0]!.at(-1)).toBe(words);
});
