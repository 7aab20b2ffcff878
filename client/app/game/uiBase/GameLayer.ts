import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import type { Obj } from '#platform/ui/Obj';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { GamePanelProxy } from './GamePanelProxy';
import { GameUI } from './GameUI';

/** The view of a full screen or a dialog. */
export abstract class GameLayer<Params = void, Layout = any> extends GameUI<Params, Layout> {
    static override readonly __cname: string = 'GameLayer';

    /** The base of a view with this layout, whose names the compiler then knows. */
    static of<A extends Address>(layout: A): LaidOut<abstract new <P = void>() => GameLayer<P, A>> {
        return laidOut(this, layout);
    }

    /** Shows the rule text of a key. Whoever has that panel puts it here. */
    static ruleProxy: (new () => GamePanelProxy<{ key: RefRows['gameRule']['key'] }>) | undefined;

    /** The key of the screen's rule text, which its button "按钮_说明" opens; '' when there is none. */
    protected readonly _ruleKey: RefRows['gameRule']['key'] | '' = '';

    override async initWrap(): Promise<void> {
        await super.initWrap();
        if (this._ruleKey) this.com.tmone<Obj | undefined>('按钮_说明')?.setClick(this.onClcikRule, this);
    }

    onClcikRule(): void {
        const key = this._ruleKey;
        if (key && GameLayer.ruleProxy) this.proxy.addPanel(GameLayer.ruleProxy, { key });
    }
}
