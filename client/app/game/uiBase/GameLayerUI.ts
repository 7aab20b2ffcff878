import { ask } from '#app/net/ask';
import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import { UI } from '#framework/layer/UI';
import { Stage } from '#platform/stage/Stage';

/** The view of a bar of the main screen. */
export abstract class GameLayerUI<Params = void, Layout = any> extends UI<Params, Layout> {
    static override readonly __cname: string = 'GameLayerUI';
    protected readonly ask = ask;

    /** The base of a view with this layout, whose names the compiler then knows. */
    static of<A extends Address>(layout: A): LaidOut<abstract new <P = void>() => GameLayerUI<P, A>> {
        return laidOut(this, layout);
    }

    override getHasBackground(): boolean {
        return false;
    }
    override getOfferPlace(): undefined {}
    /** Bars leave room for the map. */
    protected override get readable(): number {
        return 0.48;
    }
    /** A column at an edge: it stands at that of the window, however wide that is. */
    protected isColumn(): boolean {
        return false;
    }

    protected override fitContainer(): void {
        const { width, height, screenWidth } = Stage.current;
        const size = this.wantedOnPhone;
        const room = this.isColumn() ? width / size : screenWidth;
        const { container } = this;
        container
            .setScale(size)
            .setPosition((screenWidth - room * size) / 2, 0)
            .setSize(room, height / size);
        container.zoom = size;
    }
}
