import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ArenaState, arenaState, arenaTimes } from './arenaRules';

/** When the ring challenge runs. */
export class ModelArena extends ModelBehavior {
    static override readonly __cname = 'ModelArena';

    /** When a phase begins today: 1 the preview, 2 the fighting, 3 the results, and 4 the end of it all. */
    getStateTime(phase: 1 | 2 | 3 | 4): number {
        return arenaTimes(TimeUtil.now(), TimeUtil.timeZone, DI.Ref)[phase - 1]!;
    }

    getActivityState(): ArenaState {
        const clock = { startDate: DI.ModelMgr.ModelTime.getServerStartDate(), timeZone: TimeUtil.timeZone };
        return arenaState(TimeUtil.now(), clock, DI.Ref);
    }

    /** Whether players see anything of it. */
    checkIsShowIcon(): boolean {
        const state = this.getActivityState();
        return state > ArenaState.none && state < ArenaState.closed;
    }
}
