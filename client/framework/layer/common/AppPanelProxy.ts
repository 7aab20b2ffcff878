import { LayerOrder } from '../LayerOrder';
import { UIProxy } from '../UIProxy';

/** Opens a panel: a screen that belongs to another one, made with `addPanel` for one opening. */
export abstract class AppPanelProxy<Params = any> extends UIProxy<Params> {
    static override readonly __cname: string = 'AppPanelProxy';

    declare parent: UIProxy;

    /** Above its screen, whichever layer that is in. */
    override getSortOrder(): number {
        return Math.max(LayerOrder.def, this.parent.getSortOrder());
    }

    override setIsLoad(on: boolean, awaitList?: boolean): boolean {
        if (!on) this.parent.forgetPanel(this);
        return super.setIsLoad(on, awaitList);
    }
}
