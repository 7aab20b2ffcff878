import { FW } from '#framework/FW';
import { ask } from '#app/net/ask';
import { UI } from '#framework/layer/UI';
import type { Obj } from '#platform/ui/Obj';
import { GameUIUtil } from './GameUIUtil';

/** What screens and panels get from the standard parts of their component, without code of their own. */
export abstract class GameUI<Params = void, Layout = any> extends UI<Params, Layout> {
    static override readonly __cname: string = 'GameUI';
    protected readonly ask = ask;

    /** The parts are connected after the screen's own `init`: a button that it has hidden stays without effect. */
    override async initWrap(): Promise<void> {
        await super.initWrap();
        this.isFullFlag = !!GameUIUtil.getUIFullCoverCom(this.com);
        this.setCloseClick();
        this.setBackClick();
        if (GameUIUtil.getFloatCom(this.com)) this.enableFloat();
    }

    protected override get head(): Obj | undefined {
        return this.com.tmone('com_pub_layer') ?? this.com.tmone('com_pub');
    }

    protected override makeMore(): Obj | undefined {
        const more = FW.FairyMgr.createCom('ui://提示/组件_下面还有');
        if (more) more.touchable = false;
        more?.tmt('t0').play(undefined, -1);
        return more;
    }

    /** What has been won stands around the middle of the screen, which has no head: more needn't be seen. */
    protected override get needsHeight(): number {
        const { com } = this;
        if (!com.tmone('eff_show')) return super.needsHeight;
        let far = 0;
        for (let i = 0; i < com.numChildren; i++) {
            const { shown, y, height } = com.getChildAt(i)!;
            // Others cover everything.
            if (shown && y > 0) far = Math.max(far, com.height / 2 - y, y + height - com.height / 2);
        }
        return 2 * far;
    }

    setTitle(text: string): void {
        const title = GameUIUtil.getUITitleCom(this.com);
        if (title) title.text = text;
    }

    setCloseClick(fn: () => void = this.onClose): void {
        this.setClick(GameUIUtil.getUICloseCom(this.com), fn);
    }
    setBackClick(fn: () => void = this.unload): void {
        this.setClick(GameUIUtil.getUIBackCom(this.com), fn);
    }
    private setClick(button: Obj | undefined, fn: () => void): void {
        if (button?.shown) button.setClick(fn, this);
    }

    /** The close button has been tapped. */
    onClose(): void {
        this.unload();
    }
}
