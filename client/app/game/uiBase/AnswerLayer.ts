import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import { GameLayer } from './GameLayer';

/** A dialog that takes one answer: it closes with the first, whatever else is tapped before it is gone. */
export abstract class AnswerLayer<Params = void, Layout = any> extends GameLayer<Params, Layout> {
    static override readonly __cname: string = 'AnswerLayer';

    /** The base of a view with this layout, whose names the compiler then knows. */
    static override of<A extends Address>(layout: A): LaidOut<abstract new <P = void>() => AnswerLayer<P, A>> {
        return laidOut(this, layout);
    }
    private isAnswered = false;

    /** Closes first: what the answer leads to may be the same dialog again. */
    protected answer(act?: () => unknown): void {
        if (this.isAnswered) return;
        this.isAnswered = true;
        this.unload();
        act?.();
    }
}
