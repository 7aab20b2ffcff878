import { ViewExtend } from '#framework/fgui/ViewExtend';
import type { Owner } from '#platform/ui/events';
import type { List } from '#platform/ui/list/List';
import { DI } from '#app/controller/DI';
import type { RedDotType } from '#app/game/redDot/RedDotType';
import type { ViewExTabBtn } from './ViewExTabBtn';

export interface TabRow {
    title: string;
    tabName: string;
    /** For strips with pictures. */
    icon?: string;
    /** Follows by itself. */
    badge?: RedDotType;
}

/** Tabs of which one is selected; it is the screen that turns to them. */
export class ViewExTabList<Row extends TabRow = TabRow> extends ViewExtend {
    static override readonly __cname = 'ViewExTabList';
    private rows: readonly Row[] = [];
    private selected: string | undefined;
    /** Something waited in the selected tab. */
    private wasLit = false;

    private get list(): List {
        return this.tmone('分页列表');
    }

    /** `onClick` is told of taps, after the tab has been selected. */
    init<Caller extends Owner>(
        rows: readonly Row[],
        selectedTabName: string | undefined,
        onClick: (this: Caller, index: number, item: ViewExTabBtn, row: Row) => void,
        caller: Caller,
    ): void {
        this.rows = rows;
        this.selected = selectedTabName;
        this.list.init(this, this.drawTab, (index: number, item: ViewExTabBtn, row: Row) => {
            this.swithToTab(row.tabName);
            onClick.call(caller, index, item, row);
        });
        this.list.update(rows);
        const { eventProxy } = DI.CtrlMgr.CtrlRedDot;
        for (const { badge } of rows) if (badge !== undefined) eventProxy.addListener(badge, this, this.followBadges);
        this.wasLit = this.isLit(this.selected);
    }

    private drawTab(_: number, item: ViewExTabBtn, { title, tabName, icon, badge }: Row): void {
        item.draw(title, tabName === this.selected);
        if (icon) item.icon = icon;
        if (badge !== undefined) DI.CtrlMgr.CtrlCommon.setCompRedDot(item, badge);
    }

    private isLit(tabName: string | undefined): boolean {
        return DI.ModelMgr.ModelRedDot.isLit(this.rows.find((row) => row.tabName === tabName)?.badge);
    }

    /** Whoever is done with a tab sees where something else waits. */
    private followBadges(): void {
        this.redraw();
        const isLit = this.isLit(this.selected);
        const next = this.rows.findIndex(({ tabName }) => this.isLit(tabName));
        if (this.wasLit && !isLit && next >= 0) this.list.scrollToView(next, true);
        this.wasLit = isLit;
    }

    private redraw(): void {
        this.list.updateShowItem();
    }

    swithToTab(tabName: string): void {
        const index = this.rows.findIndex((row) => row.tabName === tabName);
        if (index < 0) return;
        this.selected = tabName;
        this.wasLit = this.isLit(tabName);
        this.list.scrollToView(index);
        this.redraw();
    }

    /** A phone was turned: the chosen tab stays in sight, with as many before it as there is room for. */
    protected override sized(): void {
        super.sized();
        if (!this.selected) return;
        this.list.scrollTop();
        this.swithToTab(this.selected);
    }

    /** For badges and locks. */
    getComTab(tabName: string): ViewExTabBtn | undefined {
        return this.list.itemOf(this.rows.findIndex((row) => row.tabName === tabName)) as ViewExTabBtn | undefined;
    }
}
