/*
 * Fades in a chapter's number and title and then spells out its story. The opening call fills the
 * texts from the row of pieceChapter and hides the story's letters; from then on the frame updates
 * bring them back one at a time. After the last letter the hint appears and a tap unloads the
 * layer.
 */
import { LayerOrder } from '#framework/layer/LayerOrder';
import { FW } from '#framework/FW';
import type { Text } from '#platform/ui/text/Text';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** Milliseconds until it is dark enough to read. */
const DUSK = 900;
/** A letter comes with every second frame. */
const SPEED = 2;

/** A chapter begins: its name, and its story letter by letter. A tap closes it once all can be read. Loaded with the chapter. */
export class LayerGuideShowChapter extends GameLayer.of('ui://新手引导/组件_篇章任务01')<{ pieceId: number }> {
    static override readonly __cname = 'LayerGuideShowChapter';
    private story!: Text;
    private cursor = 0;
    private frame = 0;
    /**
     * Counted from the moment the layer object is made, not from init.
     */
    private readonly startTime = TimeUtil.LocalNow() + DUSK;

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
        const story = (this.story = com.tm('test_content'));
        story.text = FW.G_W(desc1);
        // Moves the field by half of its spare width, so that the block of text stands in the
        // middle: a field 600 wide with text 400 wide moves 100 to the right. The text must be set
        // before this, as its width is measured here.
        story.x += (story.width - story.textWidth) / 2;
        story.reveal(0);
        com.tmt('t0').play();
    }

    override update(): void {
        // Alternates between 1 and 0, and only the 0 goes on.
        this.frame = (this.frame + 1) % SPEED;
        if (this.frame || TimeUtil.LocalNow() < this.startTime) return;
        // The cursor is raised first, so the first call reveals 1 letter. A story of 3 letters
        // takes three such turns, and the hint comes with the fourth.
        if (this.cursor < this.story.length) return this.story.reveal(++this.cursor);
        this.com.tm('hint').visible = true;
        this.answerTaps(this.unload);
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
