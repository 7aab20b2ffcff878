import { EngineMain } from '#engine/EngineMain';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { seasonOfRows } from '#app/utils/dayRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ModelBehavior } from '#app/game/ModelBehavior';
import type { PayInfo, RoleInfo } from '../public/ServerDataAfterLogin';
import type { ServerGameConfig } from '../public/ServerBackstageData';

export enum ServerState {
    /** Nobody gets in. */
    maintenance = 0,
    fresh = 1,
    smooth = 2,
    busy = 3,
}

export interface ServerInfo {
    id: number;
    name: string;
    /** The server that it was merged into; 0 when it stands alone. */
    parentId?: number;
    season: number;
    state: ServerState;
    /** Where its sockets are. */
    url: string;
    /** Where its days turn at midnight, in minutes east of Greenwich. */
    timeZone: number;
}

/** The game's servers, and the one that the player has chosen. */
export class ModelServer extends ModelBehavior {
    static override readonly __cname = 'ModelServer';
    /** For testers: the server counts as one that opened today, without any older edition. */
    static checkNewSever = false;

    /** The season of the server that was entered last. */
    serverSeasons = 1;
    /** By which tables know it. */
    get seasonOfRows(): number {
        return seasonOfRows(this.serverSeasons);
    }
    /** The account's roles; there once it has logged in. */
    tlRoleInfo: readonly RoleInfo[] | undefined;
    private _serverId: number | undefined;
    private _tlServerList: readonly ServerInfo[] = [];
    private tlUsable: readonly ServerInfo[] = [];
    private readonly tmServer = new Map<number, ServerInfo>();
    private lastServerKey = '';

    constructor() {
        super();
        DI.Ref.server = this;
    }

    /** The connection that follows goes to the chosen server. */
    override enter(): void {
        const { serverInfo } = this;
        if (!serverInfo) return;
        DI.Net.netSocket.connectUrl = serverInfo.url;
        TimeUtil.timeZone = serverInfo.timeZone;
    }

    // ---- the list

    get tlServerList(): readonly ServerInfo[] {
        return this._tlServerList;
    }
    getServerInfoById(id?: number): ServerInfo | undefined {
        return id === undefined ? undefined : this.tmServer.get(id);
    }
    isUsable({ id }: ServerInfo): boolean {
        return this.tlUsable.some((server) => server.id === id);
    }

    injectServerListData(serverList: readonly ServerInfo[], ignoreServerState?: unknown): void {
        this._tlServerList = serverList;
        this.tlUsable = serverList.filter(({ state }) => state !== ServerState.maintenance || !!ignoreServerState);
        this.tmServer.clear();
        for (const server of serverList) this.tmServer.set(server.id, server);
    }

    /** Brings the list up to date, for testers with their own servers. */
    async requestServerListAfterFirstData(callback: () => void): Promise<void> {
        const { serverBackstageData, isUseWhiteList } = DI.ModelMgr.ModelPublicData;
        const { whiteListUrl, serverGameConfig } = serverBackstageData!;
        const url = (isUseWhiteList && whiteListUrl) || serverGameConfig!.bgDataUrl!;
        const reply: ServerGameConfig | null = await FW.Http.get(url, {}, false);
        if (Array.isArray(reply?.serverList)) this.injectServerListData(reply.serverList, reply.ignoreServerState);
        callback();
    }

    // ---- the choice

    get serverId(): number {
        return this._serverId ?? this.defaultServerId ?? 1;
    }
    set serverId(id: number) {
        this._serverId = id;
    }
    get serverInfo(): ServerInfo | undefined {
        return this.getServerInfoById(this.serverId);
    }

    /** The server that was entered last on this device, else the newest one. */
    get defaultServerId(): number | undefined {
        const last = Number(EngineMain.readLocalStorage(this.lastServerKey));
        return (this.getServerInfoById(last) ?? this.tlUsable.at(-1))?.id;
    }
    /** Each edition has its own servers. */
    initDefaultServerId(versionFlag = ''): void {
        this.lastServerKey = `lastServer_${versionFlag}`;
    }
    saveServerId(): void {
        EngineMain.saveLocalStorage(this.lastServerKey, this.serverId);
    }

    // ---- what differs between servers

    /** Whether the server has a feature, or runs an edition, that others lack. Merged servers are as the one they joined. */
    getIsSeverActivityOpen(key: string): boolean {
        if (ModelServer.checkNewSever) return false;
        const row = DI.Ref.RefMgractivityOpen.getRef('key', key);
        if (row) return row.openSever.includes(this.serverInfo?.parentId || this.serverId);
        this.log(`activityOpen没有找到配置："${key}"`);
        return false;
    }

    getPayInfoById(key: string): PayInfo | undefined {
        return DI.ModelMgr.ModelPublicData.serverDataAfterLogin?.getPayInfoById(key);
    }
}
