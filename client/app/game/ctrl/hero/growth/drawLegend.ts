import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { wholeOf } from '#app/ref/goodsRules';
import { CommonUtils } from '#app/game/ctrl/utils/CommonUtils';
import { COLORS, readGrade } from '#app/game/model/hero/heroRules';

const LEGEND = 6;
const RED = 5;

/** Shows what a legend brings to all heroes at a grade, with the next star and at the highest one. False for others. */
export function drawLegend(com: Com<'ui://英雄新/组件_传奇属性'>, heroOrAwakeId: number, grade: number): boolean {
    const heroId = wholeOf(heroOrAwakeId, DI.Ref);
    const rows = DI.Ref.RefMgrheroAttribute.getTlRef('heroId', heroId) ?? [];
    const isLegend = DI.Ref.RefMgrhero.getRef('resId', heroId)?.quality === LEGEND && rows.length > 0;
    com.setSelectedPage('传奇属性', isLegend ? '有' : '无');
    if (!isLegend) return false;
    const last = rows.at(-1)!;
    const next = rows.find(({ star }) => star > grade) ?? last;
    com.tm('文本_属性').text = rows.findLast(({ star }) => star <= grade)!.desc;
    com.tm('文本_下级')
        .setVar('value', next.attribute[0]!.value)
        .setVar(
            'desc',
            next.star >= last.star ? CommonUtils.ChangeTxtByQ(RED, FW.G_W('（已满级）')) : whenInWords(next.star),
        )
        .flushVars();
    com.tm('文本_满级').setVar('value', last.attribute[0]!.value).flushVars();
    return true;
}

/** The grade from which something holds, in its colour. */
function whenInWords(grade: number): string {
    const { color, star } = readGrade(grade);
    return CommonUtils.ChangeTxtByQ(color + 2, StringUtil.format(FW.G_W('（{0}·{1}星激活）'), COLORS[color]!, star));
}
