import { TabRankAchievement } from '../rank/TabRankAchievement';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';

/** The ranking that the window of rankings shows, too. */
export class TabAchievementRank extends TabRankAchievement {
    static override readonly __cname = 'TabAchievementRank';
}

export const AchievementRank = GameTabProxy.of('AchievementRank', TabAchievementRank);
