import { DI } from '#app/controller/DI';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';

/** The cheapest way to recruit. */
export const COMMON = 1;

/** The ticket of a way to recruit, how many there are, and the price that takes its place. */
export function recruitCost(type: number) {
    const row = DI.Ref.RefMgrdrawcard.getRef('id', type)!;
    const [ticket] = row.itemConsume;
    const resId = ticket!.resId;
    const needed = Number(ticket!.number);
    const held = DI.CacheMgr.getCmdItem(resId)?.number ?? 0;
    return { row, ticketId: resId, needed, held, isEnough: held >= needed };
}

/** "有3张": what the next draw takes, as a picture and a text. */
export function costShown(type: number): { icon: string; title: string } {
    const { row, ticketId, needed, held, isEnough } = recruitCost(type);
    if (isEnough) return { icon: DI.Ref.getRefSmallIconById(ticketId), title: `${held}/${needed}` };
    const { littleIcon } = DI.Ref.RefMgrroleProperty.getRef('id', row.priceType)!;
    return {
        icon: `ui://公用0/${littleIcon}`,
        title: `${BigNum.shortNum(DI.Ref.getRefNumById(row.priceType))}/${BigNum.shortNum(row.priceValue)}`,
    };
}

/** "20次内必得橙色英雄". */
export function sureInWords(type: number): string {
    const { heroList, round } = DI.Ref.RefMgrdrawcard.getRef('id', type)!;
    const { quality } = DI.Ref.RefMgrhero.getRef('resId', heroList[0]!)!;
    return StringUtil.format(FW.G_W('{0}次内必得[color={1}]{2}色英雄[/color]'), round, ...colourOf(quality));
}

const COLOURS = ['白', '绿', '蓝', '紫', '橙', '红'];
const colourOf = (quality: number): [string, string] => [
    String(DI.Ref.RefMgrresheroquality.getRef('quality', quality)?.color),
    COLOURS[quality] ?? '',
];

/** The colour of "橙色英雄碎片". */
export const colourNamedBy = (words: string): string => colourOf(COLOURS.indexOf(words.charAt(0)))[0];
