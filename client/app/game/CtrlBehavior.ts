import type { UIProxy } from '#framework/layer/UIProxy';
import { UIProxyMgr } from '#framework/layer/UIProxyMgr';
import { GameBehavior } from './GameBehavior';

type ProxyClass<T extends UIProxy> = (new () => T) & { readonly __cname: string };

/** Owns a feature's screens: others open them here. */
export abstract class CtrlBehavior extends GameBehavior {
    static override readonly __cname: string = 'CtrlBehavior';
    protected readonly tmUI = new Map<ProxyClass<UIProxy>, UIProxy>();

    /** The one proxy of a screen class. To be called once, by the feature that the screen belongs to. */
    protected createUI<T extends UIProxy>(Proxy: ProxyClass<T>): T {
        const known = UIProxyMgr.instance.getUIProxy(Proxy);
        if (known) {
            this.error('无法重复添加UI', Proxy.__cname);
            return known;
        }
        const proxy = UIProxyMgr.instance.addUIProxy(Proxy);
        this.tmUI.set(Proxy, proxy);
        return proxy;
    }

    override async exitWrap(): Promise<void> {
        for (const proxy of this.tmUI.values()) proxy.unload();
        await super.exitWrap();
    }
}
