import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** The lottery in which a suit is cast. */
export class ModelActCastTreasure extends ModelBehavior {
    static override readonly __cname = 'ModelActCastTreasure';
    /** By how many days each of its runs comes later on this server. */
    postponed: readonly number[] = [];

    setOpenDay(days: readonly number[]): void {
        this.postponed = days;
    }

    checkIsActOpen(): boolean {
        return !!DI.ModelMgr.ModelActivity.runOf('castTreasure');
    }
    readRedDot(): void {
        DI.ModelMgr.ModelActivity.watchRun('castTreasure');
    }
}
