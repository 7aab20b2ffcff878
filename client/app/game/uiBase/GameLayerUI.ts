import { ask } from '#app/net/ask';
import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import { Stage } from '#platform/stage/Stage';
import { UI } from '#framework/layer/UI';
import { fitToClearPlace, sizeOfBars } from '#framework/layer/stagePlaces';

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
    protected override get wantedSize(): number {
        return sizeOfBars();
    }
    /** The middle of a wide window belongs to the map: bars stand at its edges. */
    protected override get wantsSideways(): boolean {
        return Stage.current.width > Stage.current.height;
    }
    protected override fitContainer(): void {
        fitToClearPlace(this.container, this.wantedSize);
    }
}
