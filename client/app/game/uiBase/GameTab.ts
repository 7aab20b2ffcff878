import { ask } from '#app/net/ask';
import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import { AppTab } from '#framework/layer/tab/AppTab';

/** The view of a tab. */
export abstract class GameTab<Params = void, Layout = any> extends AppTab<Params, Layout> {
    static override readonly __cname: string = 'GameTab';
    protected readonly ask = ask;

    /** The base of a view with this layout, whose names the compiler then knows. */
    static of<A extends Address>(layout: A): LaidOut<abstract new <P = void>() => GameTab<P, A>> {
        return laidOut(this, layout);
    }
}
