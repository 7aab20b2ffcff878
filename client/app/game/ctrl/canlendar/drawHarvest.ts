/*
 * Fills the harvest component from the salary message in ModelCanlendar, of which only the first
 * city tax entry is used. followHarvest must run first, as it sets up the list and the button;
 * drawHarvest can then be repeated, and the red dot calls it again.
 */
import type { Com } from '#platform/ui/Com';
import type { UIBase } from '#framework/layer/UIBase';
import { StringUtil } from '#framework/utils/StringUtil';
import { FW } from '#framework/FW';
import type { CmdCityTaxTypeInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { BigNum } from '#libutil/BigNum';

/** Shows in a dialog what the cities of the force have paid, which closes when the player has taken it. */
export function followHarvest(view: UIBase, com: Com<'ui://日历/组件_征收'>, close: () => void): void {
    const { CtrlCanlendar, CtrlRedDot } = DI.CtrlMgr;
    com.tm('list_kind').init(view, drawKind);
    com.tm('btn_receive').setClick(() => {
        // Read at the tap and not at setup, since the message may arrive later; without an entry
        // the tap does nothing.
        const info = DI.ModelMgr.ModelCanlendar.cmdCitySalaryInfoRspMsg?.tlCmdCityTaxInfo[0];
        if (info) void CtrlCanlendar.getHarvestRewards(info.id, close);
    }, view);
    CtrlRedDot.listen(view, RedDotType.RDForceCitySalaryInfo, () => drawHarvest(com));
}

export function drawHarvest(com: Com<'ui://日历/组件_征收'>): void {
    const { ModelCanlendar } = DI.ModelMgr;
    const info = ModelCanlendar.cmdCitySalaryInfoRspMsg?.tlCmdCityTaxInfo[0];
    const kinds = info?.tlCmdCityTaxTypeInfo ?? [];
    const hour = DI.Ref.RefMgrgameConfig.getRef('key', 'forceSalarySendHour').value;
    com.tm('文本_说明').text = StringUtil.format(FW.G_W('每天{0}点，本阵营占领的城池一起缴税。'), hour);
    // A missing entry wins over the flag: only when there is one does the flag tell what can be
    // taken from what has been.
    com.setSelectedPage('状态', !info ? '无' : ModelCanlendar.isPushReceiveBtn ? '可领取' : '已领取');
    com.tm('list_kind').update(kinds, kinds.length);
    DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list_reward'), info?.tlCmdGoods ?? []);
}

function drawKind(_: number, row: Com<'ui://日历/组件_征收_行'>, kind: CmdCityTaxTypeInfo): void {
    row.tm('文本_名称').text = DI.Ref.RefMgrcityType.getRef('type', kind.cityType)!.desc;
    row.tm('文本_数量').setVar('number', kind.number).flushVars();
    // Each kind must bring at least two goods; a shorter list would throw here.
    for (const [i, name] of (['com_item_1', 'com_item_2'] as const).entries()) {
        const { id, number } = kind.tlCmdGoods[i]!;
        row.tm(name).updateByRefId(id, BigNum.shortNum(number));
    }
}
