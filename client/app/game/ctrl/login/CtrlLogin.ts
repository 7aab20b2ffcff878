import { CtrlBehavior } from '../../CtrlBehavior';

/** Logging in, choosing a server and creating a role. */
export class CtrlLogin extends CtrlBehavior {
    static override readonly __cname = 'CtrlLogin';

    /** There is no login screen yet. The program's first picture, which shows its background, stays in its place. */
    readonly login = { load: (): void => {} };
}
