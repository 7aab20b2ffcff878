import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** The calendar of the season and its events. */
export class CtrlCanlendar extends CtrlBehavior {
    static override readonly __cname = 'CtrlCanlendar';
    /** The calendar's screen. There is none yet. */
    readonly canlendar = {
        load: (_params?: { needoHarventClick: boolean }): void => DI.CtrlMgr.CtrlTip.showNotOpen(),
    };
}
