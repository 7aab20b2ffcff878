import { groundsToGlass } from '#framework/layer/groundsToGlass';
import { edgesTaken, fitToStage, sizeOnPhone } from '#framework/layer/stagePlaces';
import { Stage } from '#platform/stage/Stage';
import type { Insets } from '#platform/stage/StageHost';
import type { Com } from '#platform/ui/Com';
import { GameScene } from '#app/game/uiBase/GameScene';

/** In wide windows things are hardly drawn larger. */
const PHONE = 1.15;
/** So much has room beside one another there. */
const WIDTH = 1450;

/** A scene before the game: on a phone held sideways all of it is drawn larger, and arranged anew. */
export abstract class FrontScene<Params = void, Layout = any> extends GameScene<Params, Layout> {
    static override readonly __cname: string = 'FrontScene';

    override async initWrap(): Promise<void> {
        await super.initWrap();
        // Its pages and the film have pictures of their own.
        this.toolSet.addUpdateFrame(() => groundsToGlass(this.com, this.edges), this);
    }

    protected override get edges(): Insets {
        return { ...edgesTaken(this.container.scaleX), top: 0 };
    }

    protected override fitContainer(): void {
        const { container } = this;
        const size = Math.max(Math.min(sizeOnPhone(), Stage.current.width / WIDTH), 1);
        fitToStage(container, size);
        const { left, right, bottom } = this.edges;
        container.x += left * size;
        container.setSize(container.width - left - right, container.height - bottom);
        container.zoom = size;
        (this.com as Com).setSelectedPage('形状', size > PHONE ? '横' : '竖');
    }
    /** It has its size already. */
    protected override get wantedSize(): number {
        return 1;
    }
}
