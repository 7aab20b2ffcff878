import { ScriptObject } from '../base/ScriptObject';
import type { UIProxy } from './UIProxy';

type ProxyClass<T extends UIProxy> = new () => T;

/** Keeps the one proxy of each screen class. */
export class UIProxyMgr extends ScriptObject {
    static override readonly __cname: string = 'UIProxyMgr';
    static readonly instance = new UIProxyMgr();

    private readonly tmUIProxyMap = new Map<ProxyClass<UIProxy>, UIProxy>();

    /** The proxy of the class, made when it is first asked for. */
    addUIProxy<T extends UIProxy>(Proxy: ProxyClass<T>): T {
        const proxy = this.getUIProxy(Proxy) ?? new Proxy();
        this.tmUIProxyMap.set(Proxy, proxy);
        return proxy;
    }

    getUIProxy<T extends UIProxy>(Proxy: ProxyClass<T>): T | undefined {
        return this.tmUIProxyMap.get(Proxy) as T | undefined;
    }
}
