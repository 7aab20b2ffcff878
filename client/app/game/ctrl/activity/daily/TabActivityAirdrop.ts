import { drawReward, type EarnedReward, type RewardCom } from '#app/game/ctrl/activityCommon/drawReward';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';

/** Supplies from the sky. None are planned: the list is empty, and no window lists the tab. */
export class TabActivityAirdrop extends GameTab.of('ui://活动_空降补给/组件_活动_空降补给') {
    static override readonly __cname = 'TabActivityAirdrop';

    override init(): void {
        const list = this.com.tm('list');
        list.initVirtualList(this, (_: number, row: RewardCom, reward: EarnedReward) => drawReward(list, row, reward));
        list.update([]);
    }
}

export const ActivityAirdrop = GameTabProxy.of('ActivityAirdrop', TabActivityAirdrop);
