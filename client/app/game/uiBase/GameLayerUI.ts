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
    /** A column at an edge: it stands at that of the window, however wide that is. */
    protected isColumn(): boolean {
        return false;
    }
    /** Nothing stands above or below columns in a wide window. */
    protected override get wantsSideways(): boolean {
        const { width, height } = Stage.current;
        return this.isColumn() ? width > height : super.wantsSideways;
    }

    /** In a wide window it stands at the left edge: it lies over a battle, which takes the middle. */
    protected isLeftOnPhone(): boolean {
        return false;
    }

    protected override fitContainer(): void {
        const { container, wantedSize: size } = this;
        fitToClearPlace(container, size);
        if (this.isColumn()) return;
        const spare = container.width - Stage.current.screenWidth;
        if (size === 1 || !this.isLeftOnPhone()) container.x += (size * spare) / 2;
        container.width -= spare;
    }
}
