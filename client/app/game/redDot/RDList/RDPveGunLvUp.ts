import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { RDCmdRemindTypeBase } from '../RDCmdRemindTypeBase';

/** So soon after the login nothing is news. */
const SETTLED = 10_000;

/** The gun of the defence line can grow: the player is told when that begins. */
export class RDPveGunLvUp extends RDCmdRemindTypeBase {
    static override readonly __cname = 'RDPveGunLvUp';

    protected override onLit(): void {
        const { loginTime = 0 } = DI.ModelMgr.ModelLogin;
        if (TimeUtil.now() - loginTime > SETTLED) DI.showTaskFinishTip(FW.G_W('您的机枪已达升级条件'), false);
    }
}
