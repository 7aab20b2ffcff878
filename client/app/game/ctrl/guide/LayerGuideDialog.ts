import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { LayerOrder } from '#framework/layer/LayerOrder';
import type { Text } from '#platform/ui/text/Text';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';

/** What is said, line by line: rows of `guideConfig`. */
export interface Talk {
    tlTalk: readonly { readonly obj: string; readonly desc: string }[];
    canClose: 1;
    /** 0: in a bubble. */
    chuantou: 0;
}

/** So high are those who speak. */
const SPEAKER = 360;

/** Somebody speaks to the player, letter by letter. A tap shows the whole line, the next one goes on. */
export class LayerGuideDialog extends GameLayer.of('ui://新手引导/组件_对话气泡')<Talk> {
    static override readonly __cname = 'LayerGuideDialog';
    private talk!: Talk['tlTalk'];
    private index = 0;
    /** The line that is being said, and how much of it has been. */
    private field!: Text;
    private cursor = 0;
    private startTime = 0;

    protected override get coreHeight(): number {
        return SPEAKER;
    }

    /** What it is about stays in sight. */
    override getHasBackground(): boolean {
        return false;
    }

    override init({ tlTalk }: Talk): void {
        this.talk = tlTalk;
        this.answerTaps(this.onTap);
        this.updateView();
    }

    private onTap(): void {
        if (this.cursor < this.field.length) this.show(this.field.length);
        else this.updateView();
    }

    updateView(): void {
        const line = this.talk[this.index++];
        if (!line) return this.unload();
        const { com } = this;
        const { dir, name, url } = DI.Ref.RefMgrguideConfig.getRef('key', line.obj)!.value!;
        const { text = '', delay = 0 } = DI.Ref.RefMgrguideConfig.getRef('key', line.desc)!;
        const isLeft = dir === 'left';
        com.setSelectedPage('方向', isLeft ? '左' : '右');
        com.tm(isLeft ? 'licon' : 'ricon').url = ResourceMgr.handlePath(url);
        com.tm(isLeft ? 'text_left_name' : 'text_right_name').text = FW.G_W(name);
        this.field = com.tm(isLeft ? 'text_left_content' : 'text_right_content');
        this.field.text = FW.G_W(text);
        this.startTime = TimeUtil.LocalNow() + delay;
        this.show(0);
    }

    override update(): void {
        if (this.cursor < this.field.length && TimeUtil.LocalNow() >= this.startTime) this.show(this.cursor + 1);
    }

    private show(letters: number): void {
        this.cursor = letters;
        this.field.reveal(letters);
        this.com.tm('next').visible = letters >= this.field.length;
    }
}

export class GuideDialog extends GameLayerProxy<Talk> {
    static override readonly __cname = 'GuideDialog';
    getUIClass() {
        return LayerGuideDialog;
    }
    override getSortOrder(): number {
        return LayerOrder.Guide;
    }
}
