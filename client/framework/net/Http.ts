import { request, withQuery, type HttpOptions, type Params } from '#platform/net/Http';
import { Clock } from '../base/Clock';
import { ScriptObject } from '../base/ScriptObject';
import { EventProxy } from '../event/EventProxy';

/** Null counts as no. */
type Flag = boolean | null;

/** Asks web services. Whatever goes wrong, the answer is null. */
export class Http extends ScriptObject {
    static override readonly __cname: string = 'Http';
    static readonly instance = new Http();
    /** Milliseconds until a call has failed. */
    static readonly maxTime = 60_000;
    /** "send" and "receive" with the address, for the calls that want it. */
    static readonly msgEventProxy = new EventProxy();
    /** Carries the calls. Tests put their own services behind it. */
    static request = request;

    /** `random` passes by all caches. Without `json` the answer is text. */
    get(
        url: string,
        params?: Params | null,
        events: Flag = true,
        random: Flag = true,
        json: Flag = true,
    ): Promise<any> {
        const address = withQuery(url, params ?? {});
        return this.call(random ? uncached(address) : address, { reply: json ? 'json' : 'text' }, events);
    }

    /** Sends a form. */
    post(url: string, params?: Params | null, _reserved?: null, events: Flag = true): Promise<any> {
        return this.call(uncached(url), { form: params ?? {} }, events);
    }

    private async call(url: string, options: HttpOptions, events: Flag): Promise<any> {
        if (events) Http.msgEventProxy.execute('send', url, options.form);
        try {
            return await Http.request(url, { ...options, timeout: Http.maxTime });
        } catch (error) {
            this.error(String(error));
            return null;
        } finally {
            if (events) Http.msgEventProxy.execute('receive', url);
        }
    }
}

function uncached(url: string): string {
    return withQuery(url, { h5t: Clock.now() });
}
