import { LayerOrder } from '#framework/layer/LayerOrder';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { typed } from './typed';

/** A letter comes with every second frame. */
const SPEED = 2;

/** A chapter begins: its name, and its story letter by letter. A tap closes it once all can be read. Loaded with the chapter. */
export class LayerGuideShowChapter extends GameLayer.of('ui://新手引导/组件_篇章任务01')<{ pieceId: number }> {
    static override readonly __cname = 'LayerGuideShowChapter';
    private text = '';
    private cursor = 0;
    private frame = 0;

    protected override get coreHeight(): number {
        return 600;
    }

    override getHasBackground(): boolean {
        return false;
    }

    override init({ pieceId }: { pieceId: number }): void {
        const { com } = this;
        const { chapter, name, desc1 } = DI.Ref.RefMgrpieceChapter.getRef('id', pieceId)!;
        com.toFullCenter();
        com.tm('text_num').text = chapter;
        com.tm('text_title').text = name;
        this.text = FW.G_W(desc1);
        // The whole stands in the middle, and letters that are there already stay where they are.
        const story = com.tm('test_content');
        story.text = this.text;
        story.x += (story.width - story.textWidth) / 2;
        story.text = '';
        com.tmt('t0').play();
    }

    override enter(): void {
        this.container.setClick(() => this.cursor >= this.text.length && this.unload(), this);
    }

    override update(): void {
        this.frame = (this.frame + 1) % SPEED;
        if (this.frame || this.cursor >= this.text.length) return;
        this.cursor = typed(this.text, this.cursor);
        this.com.tm('test_content').text = this.text.slice(0, this.cursor);
    }
}

export class GuideShowChapter extends GameLayerProxy<{ pieceId: number }> {
    static override readonly __cname = 'GuideShowChapter';
    getUIClass() {
        return LayerGuideShowChapter;
    }
    override getSortOrder(): number {
        return LayerOrder.Guide;
    }
}
