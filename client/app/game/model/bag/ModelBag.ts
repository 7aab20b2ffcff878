import { FW } from '#framework/FW';
import type { CmdItem } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestItemUse } from '#app/generated/requestMsg/RequestItemMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** What is in the bag. */
export class ModelBag extends ModelBehavior {
    static override readonly __cname = 'ModelBag';

    private isUsing = false;

    getBagOfCmdItem(itemId: number): CmdItem | undefined {
        return DI.CacheMgr.getCmdItem(itemId);
    }
    getBagItemNum(itemId: number): number {
        return this.getBagOfCmdItem(itemId)?.number ?? 0;
    }

    /** Uses items and shows what that has brought. `chooseResId`: of a box, the goods that are wanted. */
    async requestUseItem(resId: number, number: number, chooseResId?: number): Promise<void> {
        // A second tap, while the first is still on its way.
        if (this.isUsing) return DI.showTip(FW.G_W('正在使用，请稍候'));
        this.isUsing = true;
        const reply = await this.ask(RequestItemUse, { resId, number, chooseResId });
        this.isUsing = false;
        if (!reply) return;
        const { CtrlTip } = DI.CtrlMgr;
        CtrlTip.showTipsUseSucess();
        FW.playSound('item');
        CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}
