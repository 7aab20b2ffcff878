import type { RequestMsg } from '#framework/net/RequestMsg';
import { DI } from '../controller/DI';
import { GameBehavior } from './GameBehavior';

type RequestClass<Fields extends object, Reply> = new (
    fields: Partial<Fields>,
    caller: object,
    fCallback: (reply: Reply) => void,
) => RequestMsg<Fields, Reply>;

/** Keeps a feature's state, sends its requests and hears its messages. */
export abstract class ModelBehavior extends GameBehavior {
    static override readonly __cname: string = 'ModelBehavior';

    /** The reply to a request, or null when it failed; the player has read why by then. */
    protected ask<Fields extends object, Reply>(
        Request: RequestClass<Fields, Reply>,
        fields: Partial<Fields> = {},
    ): Promise<Reply | null> {
        return new Promise((resolve) => {
            // Replies arrive before the sending counts as done.
            void DI.Net.send(new Request(fields, this, resolve)).then(() => resolve(null));
        });
    }
}
