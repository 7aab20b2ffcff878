/*
 * Fills the four places of a city's income with amounts, pages and click handlers, and the first
 * one also with two taxed goods. incomeSlots decides which kind of income stands in which place.
 * Amounts are looked up by that kind but click targets by the place, so a salary that moves
 * forward keeps its amount and leads where its new place leads. The caller's close reaches the
 * targets through WAYS.
 */
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { Income, incomeSlots } from './incomeRules';

type Slot = Com<'ui://世界弹窗/组件_城池详情_收益'>;

/** Taxes of a city that pays none. */
const NO_TAX = [10, 11].map((resId) => ({ resId, number: 0 }));

/** Where the income in each of the four places arrives, whatever it shows. */
const WAYS: readonly ((close: () => void) => void)[] = [toCalendar, toTreasury, (close) => close(), toCalendar];

function toCalendar(close: () => void): void {
    DI.CtrlMgr.CtrlCanlendar.openLayerDuplicate();
    close();
}
function toTreasury(): void {
    DI.CtrlMgr.CtrlGoto.gotoFunction('forceExchequer');
}

/** Fills the four places with what a city brings to those who hold it. */
export function drawIncome(slots: readonly Slot[], cityId: number, close: () => void): void {
    const { cityType } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
    const { diamond, makeDiamond, initTax, tax, salary } = DI.Ref.RefMgrcityType.getRef('type', cityType)!;
    const { RefMgrgameConfig } = DI.Ref;
    const yieldsHourly = RefMgrgameConfig.getRef('key', 'diamondSalaryCityList').value.includes(cityId);
    // A city without a cached record counts as never occupied. With a diamond of 100 and an
    // initTax of 500, the occupation shows 600 before the first capture and 100 after it.
    const isFirst = makeDiamond === 1 && !DI.CacheMgr.getCmdWorldCity(cityId)?.firstOccupy;
    const diamonds: Record<Income, number | string> = {
        [Income.TAX]: 0,
        [Income.OCCUPATION]: diamond + (isFirst ? Number(initTax[0]?.number ?? 0) : 0),
        [Income.HOURLY]: yieldsHourly ? RefMgrgameConfig.getRef('key', 'hourDiamond').value : 0,
        [Income.SALARY]: BigNum.shortNum(salary.find(({ resId }) => resId === roleProperty.diamond)?.number ?? 0),
    };
    const isOwn = DI.ModelMgr.ModelMainWorldCity.checkCityIsSelfForce(cityId);
    // Without daily diamonds the salary stands in the second place and the last two are marked
    // empty. Empty places still get a kind, an amount and a handler, so slots must hold four
    // components.
    for (const [i, { income, isEmpty }] of incomeSlots(diamond, yieldsHourly).entries()) {
        const slot = slots[i]!;
        slot.setSelectedIndex('c_type', income);
        slot.setSelectedPage('占领', isOwn ? '是' : '否');
        slot.setSelectedPage('空', isEmpty ? '是' : '否');
        slot.tm('label_diamond').text = String(diamonds[income]);
        slot.tm('btn_goto').setClick(() => WAYS[i]!(close), slot);
    }
    // Both goods are always filled, so a tax list that isn't empty needs at least two entries.
    const taxes = tax.length ? tax : NO_TAX;
    for (const [i, name] of (['com_item_1', 'com_item_2'] as const).entries()) {
        const { resId, number } = taxes[i]!;
        const goods = slots[0]!.tm(name);
        // The item shows the shortened number, while the tip that a click opens gets the full one.
        goods.updateByRefId(resId, BigNum.shortNum(number));
        goods.setClick(() => DI.CtrlMgr.CtrlBag.showItmeTips({ resId, numStr: String(number) }), goods);
    }
}
