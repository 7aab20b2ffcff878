import type { Obj } from '#platform/ui/Obj';
import { layOut } from '../stagePlaces';
import { UIBase } from '../UIBase';
import type { AppTabProxy } from './AppTabProxy';
import { ExtendTab, type TabBtnBehavior } from './ExtendTab';

/** The view of a tab. It lies in the child "节点_分页" of the component around it, or over all of that. */
export abstract class AppTab<Params = any, Layout = any> extends UIBase<Params, Layout> {
    static override readonly __cname: string = 'AppTab';

    declare proxy: AppTabProxy<Params>;
    declare parent: UIBase;
    private readonly tmTabBtnBehavior = new Map<AppTabProxy, TabBtnBehavior>();
    private extendTab: ExtendTab | undefined;
    private builtWidth = 0;

    protected override fitContainer(): void {
        const { com, container: around } = this.parent;
        const place = com.tmone<Obj | undefined>('节点_分页');
        if (place) com.addChildAt(this.container, com.getChildIndex(place) + 1);
        else around.addChild(this.container);
        layOut(this.com, this.parent.isSideways);
        this.builtWidth ||= this.com.width;
        const room = place ?? around;
        // In a screen with halves, a tab without any takes the right one.
        const width = this.parent.isSideways && !this.isSideways ? this.builtWidth : room.width;
        this.container.setPosition((place?.x ?? 0) + room.width - width, place?.y ?? 0);
        this.container.setSize(width, room.height);
    }

    /** The button that stands for one of the tab's own tabs; to be set until `init` is over. */
    setTabBtnBehavior(tab: AppTabProxy, behavior: TabBtnBehavior): void {
        this.tmTabBtnBehavior.set(tab, behavior);
    }

    override async initWrap(): Promise<void> {
        const isNew = !this.isInit;
        await super.initWrap();
        if (!isNew || !this.tmTabBtnBehavior.size) return;
        this.extendTab = new ExtendTab();
        this.extendTab.startup(this, this.tmTabBtnBehavior);
    }

    override onSwitchToTab(name: string): void {
        this.extendTab?.onSwitchToTab(name);
    }
}
