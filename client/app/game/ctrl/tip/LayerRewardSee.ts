/*
 * Shows a list of rewards in a centred window, under its own title if one is given.
 */
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { RewardRow } from '../utils/CtrlCommon';

export interface RewardSeeParams {
    rewards: readonly RewardRow[];
    title?: string;
}

/** Shows what there is to win. */
export class LayerRewardSee extends GameLayer.of('ui://提示/组件_奖励预览')<RewardSeeParams> {
    static override readonly __cname = 'LayerRewardSee';

    override init({ rewards, title }: RewardSeeParams): void {
        if (title) this.setTitle(title);
        DI.CtrlMgr.CtrlCommon.setRewardList(this.com.tm('list'), rewards);
        // Only after the rows are in can the list take their size, and centring comes last because
        // it depends on the final size.
        this.com.tm('list').resizeToFit();
        this.com.toCenter();
    }
}

export const RewardSee = GameLayerProxy.of('RewardSee', LayerRewardSee);
