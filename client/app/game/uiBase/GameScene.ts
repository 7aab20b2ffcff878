import { ask } from '#app/net/ask';
import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import { AppScene } from '#framework/layer/common/AppScene';

/** The view of a scene of the game. */
export abstract class GameScene<Params = void, Layout = any> extends AppScene<Params, Layout> {
    static override readonly __cname: string = 'GameScene';
    protected readonly ask = ask;

    /** The base of a view with this layout, whose names the compiler then knows. */
    static of<A extends Address>(layout: A): LaidOut<abstract new <P = void>() => GameScene<P, A>> {
        return laidOut(this, layout);
    }
}
