import { ModelBehavior } from '#app/game/ModelBehavior';

/** The lottery of treasures. */
export class ModelActCastTreasure extends ModelBehavior {
    static override readonly __cname = 'ModelActCastTreasure';
    /** By how many days each of its rounds comes later on this server. */
    postponed: readonly number[] = [];

    setOpenDay(days: readonly number[]): void {
        this.postponed = days;
    }
}
