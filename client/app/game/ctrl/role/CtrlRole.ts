import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { RoleMain } from './LayerRoleMain';

/** The player's page, his settings and other players' pages. */
export class CtrlRole extends CtrlBehavior {
    static override readonly __cname = 'CtrlRole';

    private readonly main = this.createUI(RoleMain);

    roleMain(): typeof this.main {
        return this.main;
    }
}
