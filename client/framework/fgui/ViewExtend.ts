import { Com } from '#platform/ui/Com';
import { ScriptObject } from '../base/ScriptObject';

/**
 * The base of the game's widgets: the UI kit builds the components of a widget's address as instances of its class.
 *
 * `setupAfterAdd` is called when the widget and all its children are built, `doBeforeRemoveChild` when it leaves its parent.
 */
export class ViewExtend extends Com {
    static readonly __cname: string = 'ViewExtend';

    get isValid(): boolean {
        return !this.destroyed;
    }

    /** Hook: forgets what the widget showed. Called before it shows something new, and when it goes back to its pool. */
    resetItem(): void {}

    releaseByRemove(): void {
        this.resetItem();
    }

    override restore(): void {
        super.restore();
        this.releaseByRemove();
    }

    /** Like every object of the program, a widget that has ended hears nothing more from the network and the cache. */
    override dispose(): void {
        super.dispose();
        ScriptObject.scriptObjectDestroy?.(this as unknown as ScriptObject);
    }
}
