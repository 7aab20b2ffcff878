import type { Layouts } from '#platform/ui/layouts';
import type { UIBase } from './UIBase';
import type { UIBaseProxy } from './UIBaseProxy';

/** The address of a layout in `content/ui/`. */
export type Address = keyof Layouts;

interface Named {
    readonly __cname: string;
}
/** The base of a view whose component is known. */
export type LaidOut<View> = View & Named & { readonly layout: string };
/** A proxy that does nothing but open its view. */
export type Opener<Proxy, View> = (new () => Proxy & { getUIClass(): new () => View }) & Named;

/** What a view is opened with. */
export type ParamsOf<View extends UIBase> = View['proxy']['initParams'];

/** Gives a kind of views the address of a component. */
export function laidOut(Base: abstract new () => UIBase, layout: string): any {
    abstract class Laid extends Base {
        static readonly layout = layout;
    }
    return Laid;
}

/** Makes a kind of proxies the one of a view. */
export function opener(Base: abstract new () => UIBaseProxy, name: string, View: new () => UIBase): any {
    return class extends Base {
        static readonly __cname = name;
        getUIClass() {
            return View;
        }
    };
}
