import { ScriptObject } from '../base/ScriptObject';
import type { UIProxy } from './UIProxy';

type ProxyClass<T extends UIProxy> = (new () => T) & { readonly __cname: string };

/** Keeps the one proxy of each screen class, whether the screen is open or not. */
export class UIProxyMgr extends ScriptObject {
    static override readonly __cname: string = 'UIProxyMgr';
    static readonly instance = new UIProxyMgr();

    private readonly tmUIProxyMap = new Map<string, UIProxy>();

    /** The proxy of the class, made when it is first asked for. */
    addUIProxy<T extends UIProxy>(Proxy: ProxyClass<T>): T {
        const proxy = this.getUIProxy(Proxy) ?? new Proxy();
        this.tmUIProxyMap.set(Proxy.__cname, proxy);
        return proxy;
    }

    getUIProxy<T extends UIProxy>(Proxy: ProxyClass<T>): T | undefined {
        return this.getUIProxyByName(Proxy.__cname) as T | undefined;
    }
    getUIProxyByName(name: string): UIProxy | undefined {
        return this.tmUIProxyMap.get(name);
    }

    /** For developers and tests: the proxy, or an error that names those with similar names. */
    find(name: string): UIProxy {
        const proxy = this.getUIProxyByName(name);
        if (proxy) return proxy;
        const plain = (word: string): string => word.toLowerCase().replace(/^(layer|proxy)/, '');
        const similar = [...this.tmUIProxyMap.keys()].filter((one) =>
            [plain(one).includes(plain(name)), plain(name).includes(plain(one))].includes(true),
        );
        throw new Error(`no controller has a screen "${name}"${similar.length ? `, but ${similar.join(', ')}` : ''}`);
    }
}
