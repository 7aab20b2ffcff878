import { DI } from '#app/controller/DI';
import { NativeSDK } from './NativeSDK';
import { nativePublishers } from './nativePublishers';
import type { SubmitDataUserInfoType } from './SDKEnum';

const NOTHING = '无';

/** A publisher who hears of roles in one line, whose values are known by their places. */
export class SarnikaSDK extends NativeSDK {
    static override readonly __cname = 'SarnikaSDK';

    constructor() {
        super(nativePublishers.SarnikaSDK);
    }
    override init(): void {}
    override isNeedClearAccountWhenSwitch(): boolean {
        return false;
    }

    /** There may be no role yet. */
    override submitDataUserInfo(event: SubmitDataUserInfoType = 'levelUp'): void {
        const { ModelBuilding, ModelLogin, ModelServer } = DI.ModelMgr;
        const { id, name } = ModelServer.serverInfo!;
        const role = DI.CacheMgr.getCmdRole();
        const line = [
            event,
            id,
            name,
            role?.id ?? '',
            role?.name ?? '',
            '0',
            NOTHING,
            NOTHING,
            '0',
            NOTHING,
            ModelBuilding.hallLevel || 1,
            role?.power ?? 0,
            role?.vipLevel ?? 0,
            ModelLogin.createRoleTime,
            '0',
            '钻石',
            role?.diamond ?? 0,
            '0',
            NOTHING,
            '0',
            NOTHING,
        ];
        // A comma in a name would move all that follows it.
        DI.SDKMgr.callJS('upDateUserInfo', line.map((value) => String(value).replaceAll(',', '，')).join(','));
    }
}
