import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { type ActivityTabData, isTabOn } from './activityTabs';

/** A window of tabs that come and go: those that are on when it opens. Loaded with the name of a tab's proxy, or with none. */
export abstract class LayerActivityMainBase extends GameLayer.of('ui://活动/组件_活动_主界面')<string | undefined> {
    static override readonly __cname: string = 'LayerActivityMainBase';
    protected readonly _title: string = '';
    /** All that there may be, in their order. */
    protected abstract readonly _tlCommonTabData: readonly ActivityTabData[];
    protected _tlTabData: readonly ActivityTabData[] = [];

    override async initAsync(tabName?: string): Promise<void> {
        this._tlTabData = this.getTlTabData(tabName);
        // Somebody was led to something that is over, or hasn't begun.
        if (!tabName || this.has(tabName) || this.destroyed) return;
        DI.showTip(FW.G_W('活动未开启'));
        this.unload();
    }

    protected getTlTabData(tabName?: string): readonly ActivityTabData[] {
        const isWanted = (tab: ActivityTabData): boolean => !tab.isUnlisted || tab.cls.__cname === tabName;
        const tabs = this._tlCommonTabData.filter(isWanted);
        return tabs.filter(isTabOn);
    }

    private has(tabName: string): boolean {
        return this._tlTabData.some(({ cls }) => cls.__cname === tabName);
    }

    override init(tabName?: string): void {
        this.setTitle(FW.G_W(this._title));
        const rows = this._tlTabData.map(({ name, cls, tabIcon, rd }) => ({
            title: FW.G_W(name),
            Tab: cls,
            icon: `ui://活动/${tabIcon}`,
            badge: rd,
        }));
        this.com.setSelectedPage('分页', rows.length ? '有' : '无');
        // Nobody has to look for what waits.
        const lit = rows.find(({ badge }) => DI.ModelMgr.ModelRedDot.isLit(badge));
        this.setTabRows(this.com.tm('com_tabs'), rows, tabName ?? lit?.Tab.__cname);
    }
}
