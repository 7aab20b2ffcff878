import { EngineMain } from '#engine/EngineMain';
import { FW } from '#framework/FW';
import { Stage } from '#platform/stage/Stage';
import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';
import type { CollectType } from './CollectExtend';

const START = 'setup';
const FINISH = 'end';

/**
 * Reports how far new players come, so that we see where they give up. Each device reports until its player has
 * reached the city once. Nothing is reported unless the build names a service for it (`VITE_TRACK_URL`).
 */
export class ModelCollect extends ModelBehavior {
    static override readonly __cname = 'ModelCollect';
    private _isClose = false;

    /** To be called before anything else is reported. */
    collectStart(): void {
        this.collect(START);
    }

    /** The player has entered the city for the first time. */
    collectFinish(): void {
        this.collect(FINISH);
    }

    submitCollect(milestone: CollectType): void {
        this.collect(milestone);
    }

    /** The extra text "fail" marks a milestone that wasn't reached. */
    collect(milestone: string, extra = ''): void {
        if (milestone === START && EngineMain.readLocalStorage(FINISH) === '1') this._isClose = true;
        if (this._isClose) return;
        this.sendEvenet(milestone, extra);
        if (milestone !== FINISH) return;
        this._isClose = true;
        EngineMain.saveLocalStorage(FINISH, '1');
    }

    private sendEvenet(milestone: string, extra: string): void {
        const url = this.getUrl();
        if (!url) return;
        const { ModelPublicData, ModelServer, ModelAccount } = DI.ModelMgr;
        const { deviceInfo, versionData } = ModelPublicData;
        const { width, height } = Stage.current;
        const notes = [deviceInfo?.deviceId && `deviceid:${deviceInfo.deviceId}`, extra === 'fail' && 'error:errorLog'];
        const report = {
            APIVersion: '0.6.0',
            udId: DI.SDKMgr.getDeviceId(),
            serverId: ModelAccount.getUserInfo() ? String(ModelServer.serverId) : '',
            kingdom: milestone,
            phylum: 0,
            status: extra || 'null',
            source: EngineMain.sDeviceInfo || 'browser',
            creative: versionData?.channel ?? '',
            clientVersion: '1.0.0',
            gameId: '5',
            phone: deviceInfo?.deviceModel ?? '',
            system: deviceInfo?.systemVersion ?? '',
            ratio: `${width}*${height}`,
            extra: notes.filter(Boolean).join(','),
            simulator: deviceInfo?.simulator ?? 0,
        };
        void FW.Http.get(url, report, false, false, false);
    }

    private getUrl(): string | undefined {
        const service = import.meta.env.VITE_TRACK_URL as string | undefined;
        return service?.startsWith('https://') ? `${service}/bridge/track/add` : undefined;
    }
}
