import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import { GameUI } from './GameUI';

/** The view of a panel. */
export abstract class GamePanel<Params = void, Layout = any> extends GameUI<Params, Layout> {
    static override readonly __cname: string = 'GamePanel';

    /** The base of a view with this layout, whose names the compiler then knows. */
    static of<A extends Address>(layout: A): LaidOut<abstract new <P = void>() => GamePanel<P, A>> {
        return laidOut(this, layout);
    }
}
