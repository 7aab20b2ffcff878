import type { List } from '#platform/ui/list/List';
import type { Text } from '#platform/ui/text/Text';
import { Log } from '#framework/log/Log';
import { ViewExtend } from '#framework/fgui/ViewExtend';
import type { AppTabProxy } from './AppTabProxy';
import type { ViewTabItem } from './ViewTabItem';

/** A button of the list, and the tab that it stands for. */
export interface TabRecord {
    className: string;
    /** The button's text. */
    btnPage: string;
    _class?: new () => AppTabProxy;
    index?: number;
    param?: unknown;
}

/** What the screen around the list needs to make a tab. */
export interface TabParam extends Pick<TabRecord, '_class' | 'className' | 'btnPage'> {
    record: TabRecord;
}

export interface TabListParams {
    tlBtnList: TabRecord[];
    param?: unknown;
    caller?: { addTabMgr?(tabs: TabParam[], mgrName: string): void };
    /** Tells several lists of one screen apart. */
    mgrName?: string;
    /** The screen makes the tabs and turns to them. */
    isTabCreateClass?: boolean;
    isCreateListItem?: boolean;
}

export interface ViewListTabItemCallback {
    canSwitchTo?(className: string): boolean;
    swithTab?(className: string): void;
    swithTo?(className: string, _: undefined, mgrName: string): void;
}

/** A list of tab buttons, of which one is selected. */
export class ViewListTabItem extends ViewExtend {
    static override readonly __cname: string = 'ViewListTabItem';

    private params: TabListParams = { tlBtnList: [] };
    private callback: ViewListTabItemCallback | undefined;
    private _selectClassName = '';

    private get _tabList(): List {
        return this.tmone('分页列表');
    }

    init(params: TabListParams): void {
        const { tlBtnList, param, caller, mgrName = 'default' } = params;
        this.params = { ...params, mgrName };
        tlBtnList.forEach((record, index) => Object.assign(record, { index, param }));
        if (params.isTabCreateClass) {
            const tabs = tlBtnList.map((record) => ({ ...record, record }));
            caller?.addTabMgr?.(tabs, mgrName);
        }
        if (!params.isCreateListItem) return;
        this._tabList.init(this, this.drawItem, (_, __, { className }: TabRecord) => this.swithToTab(className));
        this._tabList.update(tlBtnList);
    }

    private drawItem(_: number, item: ViewTabItem, { className, btnPage }: TabRecord): void {
        item.setItemText(btnPage);
        item.setSelectState(className === this._selectClassName);
    }

    setCallback(callback: ViewListTabItemCallback | undefined): void {
        this.callback = callback;
    }
    addCallback<K extends keyof ViewListTabItemCallback>(key: K, fn: ViewListTabItemCallback[K]): void {
        this.callback = { ...this.callback, [key]: fn };
    }

    /** Without any callbacks every tab is open; with some, only those that they allow. */
    canSwitchTo(className: string): boolean {
        return !this.callback || !!this.callback.canSwitchTo?.(className);
    }

    /** What a tap on the button does. */
    swithToTab(className: string): void {
        if (!this.getTabData(className)) return this.swithToDefaultTab();
        if (!this.canSwitchTo(className)) return;
        this.swithTab(className);
        this.swithTo(className);
    }
    swithTab(className: string): void {
        this.callback?.swithTab?.(className);
    }
    /** Selects the button. */
    swithTo(className: string): void {
        if (!this.getTabData(className)) {
            Log.inst.error(`要切的分页不存在：${className}`);
            return this.swithToDefaultTab();
        }
        if (!this.canSwitchTo(className)) return;
        this._selectClassName = className;
        this._tabList.updateShowItem();
        if (this.params.isTabCreateClass) this.callback?.swithTo?.(className, undefined, this.params.mgrName!);
    }
    swithToDefaultTab(): void {
        const first = this.params.tlBtnList[0];
        if (first) this.swithToTab(first.className);
    }

    getTabData(className: string): TabRecord | undefined {
        return this.params.tlBtnList.find((record) => record.className === className);
    }
    getTabDataIndex(className: string): number {
        return this.getTabData(className)?.index ?? -1;
    }
    getComTab(index: number): ViewTabItem | undefined {
        return this._tabList.itemOf(index) as ViewTabItem | undefined;
    }
    setTabRedDot(index: number, on: boolean, number?: number): void {
        this.getComTab(index)?.setRedDot(on, number);
    }

    /** Texts of different lengths are drawn smaller by themselves; here all get the smallest size. */
    updateToSameFontSize(): void {
        const items = this.params.tlBtnList.flatMap((_, index) => this.getComTab(index) ?? []);
        const size = Math.min(...items.map((item) => item.tmone<Text>('title').fontSize));
        for (const item of items) item.setItemFontSize(size);
    }

    override resetItem(): void {
        this.callback = undefined;
    }
}
