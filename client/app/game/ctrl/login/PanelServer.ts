/*
 * Lists the servers in tabs and stores the id of the tapped one in ModelServer. updateView
 * regroups the model's servers into tmTab, whose insertion order is the order of the tabs;
 * updateList then fills the list from the tab at tabIndex. Opening and the timer go through
 * updateView, while a tap on a tab only redraws from the map already built.
 */
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { type ServerInfo, ServerState } from '#app/game/model/server/ModelServer';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

const REFRESH = 8000;
/** The tab with the servers on which the account has roles; the others are seasons. */
const MINE = 0;
const SEASONS = '一二三四五六七八九十';
const STATE_PAGES: Record<ServerState, string> = {
    [ServerState.maintenance]: '维护',
    [ServerState.fresh]: '新服',
    [ServerState.smooth]: '流畅',
    [ServerState.busy]: '火爆',
};

export function showServerState(com: Com, { state }: ServerInfo): void {
    com.setSelectedPage('状态', STATE_PAGES[state]);
}

/** The servers of the game, by their seasons. The one that the player taps is entered next. */
export class PanelServer extends GamePanel.of('ui://登录/组件_服务器') {
    static override readonly __cname = 'PanelServer';
    private tmTab = new Map<number, ServerInfo[]>();
    private tabIndex = 0;

    override async initAsync(): Promise<void> {
        // drawServer looks up rank names without waiting, so their table has to be loaded first.
        await DI.Ref.RefMgrmilitaryRank.preloadRef();
    }

    override init(): void {
        this.com.tm('list_tab').initVirtualList(this, this.drawTab, this.onClickTabItem);
        this.com.tm('list').initVirtualList(this, this.drawServer, this.onClickServer);
        this.updateView();
        // Without the login screen the panel requests the list itself, and the answer may come
        // after it has closed, hence isValid.
        this.toolSet.addTimer(REFRESH, () => {
            // The login screen keeps the list up to date itself.
            if (UIMgr.instance.checkProxyByName('Login')) this.updateView();
            else void DI.ModelMgr.ModelServer.requestServerListAfterFirstData(() => this.isValid && this.updateView());
        });
    }

    updateView(): void {
        const { tlRoleInfo = [], tlServerList } = DI.ModelMgr.ModelServer;
        const mine = tlServerList.filter(({ id }) => tlRoleInfo.some(({ serverId }) => serverId === id));
        this.tmTab = new Map(mine.length ? [[MINE, mine]] : []);
        // Servers S1 and S2 of season 1 and S3 of season 2, with a role on S1, give the tabs 0:
        // [S1], 2: [S3], 1: [S2, S1]. The reversal puts the last server first, and a Map keeps the
        // order in which its keys were first set. A season must not be 0, or its servers would
        // join MINE.
        for (const server of tlServerList.toReversed()) {
            this.tmTab.set(server.season, [...(this.tmTab.get(server.season) ?? []), server]);
        }
        this.com.tm('list_tab').update([...this.tmTab.keys()]);
        this.updateList();
    }
    private updateList(): void {
        this.com.tm('list').update(this.getTlServerList(this.tabIndex + 1));
    }

    /** The servers of a tab; tabs count from 1. */
    getTlServerList(tabIndex: number): readonly ServerInfo[] {
        // tabIndex 1 is the first key of the map, whatever its season; a position past the last
        // tab gives an empty list.
        return [...this.tmTab.values()][tabIndex - 1] ?? [];
    }

    private drawTab(index: number, tab: Com<'ui://登录/按钮_服务器_分页'>, season: number): void {
        // Season 3 gives '三' (index 2); from 11 on there is no character, so the number itself is
        // shown: 赛季11.
        tab.title = season === MINE ? FW.G_W('我的角色') : FW.G_W(`赛季${SEASONS[season - 1] ?? season}`);
        tab.setSelectedPage('选中', index === this.tabIndex ? '是' : '否');
    }

    onClickTabItem(index: number): void {
        this.tabIndex = index;
        // The seasons are unchanged; the tabs are drawn again to move the mark of the selected
        // one.
        this.com.tm('list_tab').refreshVirtualList();
        this.updateList();
    }

    private drawServer(_: number, row: Com<'ui://登录/组件_服务器_行'>, server: ServerInfo): void {
        const { serverId, tlRoleInfo } = DI.ModelMgr.ModelServer;
        const role = tlRoleInfo?.find((one) => one.serverId === server.id);
        showServerState(row, server);
        row.setSelectedPage('选中', server.id === serverId ? '是' : '否');
        row.setSelectedPage('角色', role ? '有' : '无');
        row.tm('text_name').text = server.name;
        row.tm('text_state').text = FW.G_W(STATE_PAGES[server.state]);
        // text_role is not touched here; the page '无' set above stands for the missing role.
        if (!role) return;
        const rank = DI.Ref.RefMgrmilitaryRank.getRef('id', role.militaryRank)?.name ?? '';
        row.tm('text_role').text = `${rank} ${role.name}`;
    }

    private onClickServer(_: number, __: Com, server: ServerInfo): void {
        const { ModelServer } = DI.ModelMgr;
        // A server that can't be used leaves the panel open and the chosen id as it was.
        if (!ModelServer.isUsable(server)) return DI.showTip(FW.G_W('服务器维护中，请稍后再来'));
        ModelServer.serverId = server.id;
        this.unload();
    }
}

export const Server = GamePanelProxy.of('Server', PanelServer);
