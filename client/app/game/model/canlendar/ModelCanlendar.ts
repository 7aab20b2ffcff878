import { ModelBehavior } from '#app/game/ModelBehavior';

/** The events of each day of the season. */
export class ModelCanlendar extends ModelBehavior {
    static override readonly __cname = 'ModelCanlendar';
    /** Whether income of the player's cities waits for him. He has none yet. */
    readonly isPushReceiveBtn: boolean = false;

    /** Shows the calendar, the first time that it is called. There is none yet. */
    openCanlendarViewOnce(): void {}
}
