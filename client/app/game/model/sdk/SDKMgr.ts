import { ScriptObject } from '#framework/base/ScriptObject';
import { FW } from '#framework/FW';
import { DI } from '../../../controller/DI';
import type { PayExtra } from '../recharge/ModelRecharge';

/** The publishing channel's own services: accounts, payment, reports. There is no channel yet. */
export class SDKMgr extends ScriptObject {
    static override readonly __cname: string = 'SDKMgr';

    getDeviceId(): string {
        return '';
    }

    loginOut(): void {}

    pay(_payKey: string, _payExtra: PayExtra): void {
        DI.showTip(FW.G_W('暂时无法充值'));
    }
}
