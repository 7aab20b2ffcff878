import type { RequestMsg } from '#framework/net/RequestMsg';
import { DI } from '../controller/DI';

type RequestClass<Fields extends object, Reply> = new (
    fields: Fields,
    caller: object,
    fCallback: (reply: Reply) => void,
) => RequestMsg<Fields, Reply>;

/** What may be left out is left out at the end only. */
type Asked<Fields> = object extends Fields ? [fields?: Fields, how?: 'quietly'] : [fields: Fields, how?: 'quietly'];

/**
 * The reply to a request. Null when it failed, and the player has read why; or when whoever asks has ended meanwhile.
 * What the game does by itself asks 'quietly': the player can tap on. Models, controllers and views have it as a method.
 */
export function ask<Fields extends object, Reply>(
    this: object,
    Request: RequestClass<Fields, Reply>,
    ...[fields, how]: Asked<Fields>
): Promise<Reply | null> {
    return new Promise((resolve) => {
        // Replies arrive before the sending counts as done.
        const request = new Request(fields ?? ({} as Fields), this, resolve);
        request.isQuiet = how === 'quietly';
        void DI.Net.send(request).then(() => resolve(null));
    });
}
