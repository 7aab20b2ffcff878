import { CtrlBehavior } from '../../CtrlBehavior';

/** The calendar of the season and its events. */
export class CtrlCanlendar extends CtrlBehavior {
    static override readonly __cname = 'CtrlCanlendar';
}
