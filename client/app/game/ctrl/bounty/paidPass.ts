import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { type Goods, together } from '#app/ref/goodsRules';

/** What activates the paid track: its product, and its row in `rechargePayGift`. */
function product() {
    const { id: jsonIndex, payChannelKey: key } = DI.Ref.RefMgrrechargePayGift.getRefAll()[0]!;
    return { key, jsonIndex };
}

export function payForPass(): void {
    const { key, jsonIndex: id } = product();
    DI.ModelMgr.ModelRecharge.onPay(key, { fromType: 'bounty', id });
}

/** Draws what the paid track brings at once, by the levels that were reached, and what is still to come. */
export function drawPaidPass(com: Com<'ui://Zur/组件_战令奖励2'>): void {
    const { bountyInfo, tlBountyLevel } = DI.ModelMgr.ModelBounty;
    if (!bountyInfo) return;
    const isActive = bountyInfo.active === 1;
    const rewards = (isMeant: (level: number) => boolean): readonly Goods[] =>
        tlBountyLevel.filter(({ level }) => isMeant(level)).flatMap(({ highReward }) => highReward);
    const now = [
        ...DI.Ref.RefMgrgameConfig.getRef('key', 'bountyActiveReward').value,
        ...rewards((level) => level <= bountyInfo.bountyLevel),
    ];
    com.setSelectedPage('激活', isActive ? '是' : '否');
    com.tm('text_season').text = StringUtil.format(FW.G_W('赛季{0}内有效'), bountyInfo.season);
    com.tm('按钮_激活').title = StringUtil.format(
        FW.G_W('{0} 激活'),
        DI.ModelMgr.ModelRecharge.priceText(product().key),
    );
    DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list_now'), together(now));
    const later = together(rewards((level) => level > bountyInfo.bountyLevel));
    // The rarest first: what lies below the edge is more of the same.
    DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list_later'), later.toReversed());
}
