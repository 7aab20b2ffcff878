import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { UIBase } from '#framework/layer/UIBase';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { together } from '#app/ref/goodsRules';
import { SEASON } from '#app/utils/dayRules';
import { askPassState } from './passLevels';

/** What activates the paid track: its product, and its row in `rechargePayGift`. */
function product() {
    const { id: jsonIndex, payChannelKey: key } = DI.Ref.RefMgrrechargePayGift.getRefAll()[0]!;
    return { key, jsonIndex };
}

export function payForPass(): void {
    const { key, jsonIndex: id } = product();
    DI.ModelMgr.ModelRecharge.onPay(key, { fromType: 'bounty', id });
}

/** Draws what the paid track brings at once, what levels that were reached have ready, and what is still to come. */
export async function drawPaidPass(view: UIBase, com: Com<'ui://Zur/组件_战令奖励2'>): Promise<void> {
    const { bountyInfo, tlBountyLevel } = DI.ModelMgr.ModelBounty;
    if (!bountyInfo) return;
    const isActive = bountyInfo.active === 1;
    // Who has paid isn't asked to again, however long the answer takes.
    com.setSelectedPage('激活', isActive ? '是' : '否');
    const taken = isActive ? (await askPassState())?.taken : new Map<number, number>();
    if (view.destroyed) return;
    const reached = tlBountyLevel.filter(({ level }) => level <= bountyInfo.bountyLevel);
    const readyIn = ({ level, reward, highReward }: (typeof reached)[number]) => {
        const state = taken?.get(level) ?? 0;
        return [...(isActive && !state ? reward : []), ...(state < 2 ? highReward : [])];
    };
    const ready = taken ? reached.flatMap(readyIn) : [];
    com.setSelectedPage('待领', ready.length ? '有' : '无');
    com.tm('text_season').text = StringUtil.format(
        FW.G_W('赛季{0}内有效，剩{1}天'),
        bountyInfo.season,
        SEASON - DI.ModelMgr.ModelTime.openServerDay + 1,
    );
    com.tm('按钮_激活').title = StringUtil.format(
        FW.G_W('{0} 激活'),
        DI.ModelMgr.ModelRecharge.priceText(product().key),
    );
    const { CtrlCommon } = DI.CtrlMgr;
    CtrlCommon.setRewardList(com.tm('list_now'), DI.Ref.RefMgrgameConfig.getRef('key', 'bountyActiveReward').value);
    // The rarest first: what lies beyond the edge is more of the same.
    CtrlCommon.setRewardList(com.tm('list_ready'), together(ready).toReversed());
    const later = tlBountyLevel.slice(reached.length).flatMap(({ highReward }) => highReward);
    CtrlCommon.setRewardList(com.tm('list_later'), together(later).toReversed());
}
