/*
 * Picks the season's page and task type for the shared list, and leaves requests, drawing and
 * taking rewards to the base class.
 */
import { TaskList } from '#app/game/model/bounty/ModelBounty';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabBountyTasksBase } from './TabBountyTasksBase';

/** The tasks of the week, and then those of the season. */
export class TabBountyTaskSeason extends TabBountyTasksBase {
    static override readonly __cname = 'TabBountyTaskSeason';
    protected readonly type = TaskList.season;

    override init(): void {
        // Chosen first, because super.init draws at once.
        this.com.setSelectedPage('类型', '赛季');
        super.init();
    }
}

export const ProxyTabBountyTaskSeason = GameTabProxy.of('ProxyTabBountyTaskSeason', TabBountyTaskSeason);
