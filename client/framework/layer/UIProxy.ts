import { LayerOrder } from './LayerOrder';
import { LoadingHold } from './LoadingHold';
import { UIBaseProxy } from './UIBaseProxy';
import type { AppPanelProxy } from './common/AppPanelProxy';
import type { UI } from './UI';
import { UIMgr } from './UIMgr';

type ParamsOf<Proxy> = Proxy extends { initParams: infer Params } ? Params : never;
/** May be left out where a panel takes none. */
type ArgsOf<Proxy> = void extends ParamsOf<Proxy> ? [params?: ParamsOf<Proxy>] : [params: ParamsOf<Proxy>];

/** Opens and closes a screen. Both only ask for it: the screen manager follows as soon as it can. */
export abstract class UIProxy<Params = any> extends UIBaseProxy<Params> {
    static override readonly __cname: string = 'UIProxy';
    private static loadCount = 0;

    /** Whether the screen is asked for. */
    isLoad = false;
    /** Of two screens in one layer the one loaded later lies above. */
    loadIndex = 0;
    /** Whether nothing hides the screen, and whether its own code doesn't. */
    isVisible = true;
    isVisibleExcludeFull = true;
    readonly loading = new LoadingHold('loadUI');
    private readonly panels = new Set<AppPanelProxy>();

    abstract override getUIClass(): new () => UI<Params>;

    getSortOrder(): number {
        return LayerOrder.def;
    }
    getSortOrder2(): number {
        return this.loadIndex;
    }
    getSortOrder3(): number {
        return 0;
    }
    /** True for what is part of the scene, such as the main screen's bars: nobody waits for it to close, and `unLoadAll` leaves it. */
    getIsRedsident(): boolean {
        return false;
    }

    /** The game can't go on without it: when its files can't be had, the player reads so, and taps until they come. */
    get isVital(): boolean {
        return this.getIsRedsident();
    }

    /** False when the screen is open already; it keeps its view, and only the parameters are replaced. */
    load(params: Params): boolean {
        this.initParams = params;
        return this.setIsLoad(true);
    }

    /** Opens the screen as soon as no other one is open. */
    loadAwaitList(params: Params): boolean {
        this.initParams = params;
        return this.setIsLoad(true, true);
    }

    unload(): boolean {
        return this.setIsLoad(false);
    }

    setIsLoad(on: boolean, awaitList = false): boolean {
        if (on === this.isLoad) return false;
        this.isLoad = on;
        if (on) {
            this.loadIndex = ++UIProxy.loadCount;
            this.isVisible = this.isVisibleExcludeFull = true;
            if (!awaitList) this.loading.take();
            UIMgr.instance.load(this, awaitList);
        } else {
            // It closes soon, but not at once: no second tap reaches it.
            if (this.ui) this.ui.container.touchable = false;
            this.removeAllPanel();
            UIMgr.instance.unload(this);
        }
        return true;
    }

    /** Hides or shows the open screen. */
    setVisible(visible: boolean): void {
        this.isVisibleExcludeFull = visible;
        UIMgr.instance.arrange();
    }

    /** Opens a panel that belongs to this screen and closes with it. */
    override addPanel<T extends AppPanelProxy>(Panel: new () => T, ...[params]: ArgsOf<T>): T {
        const panel = new Panel();
        panel.parent = this;
        panel.isNeedDestroyed = true;
        panel.initParams = params;
        // A screen that closes takes no more.
        if (this.ui && !this.isLoad) return panel;
        this.panels.add(panel);
        // Otherwise it waits for this screen.
        if (this.ui) this.loadAllPanel();
        return panel;
    }
    loadAllPanel(): void {
        for (const panel of this.panels) panel.setIsLoad(true);
    }
    removeAllPanel(): void {
        for (const panel of this.panels) panel.unload();
    }
    forgetPanel(panel: AppPanelProxy): void {
        this.panels.delete(panel);
    }
}
