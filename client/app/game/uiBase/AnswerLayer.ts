import { GameLayer } from './GameLayer';

/** A dialog that takes one answer: it closes with the first, whatever else is tapped before it is gone. */
export abstract class AnswerLayer<Params = void> extends GameLayer<Params> {
    static override readonly __cname: string = 'AnswerLayer';
    private isAnswered = false;

    /** Closes first: what the answer leads to may be the same dialog again. */
    protected answer(act?: () => unknown): void {
        if (this.isAnswered) return;
        this.isAnswered = true;
        this.unload();
        act?.();
    }
}
