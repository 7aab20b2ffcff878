import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { RequestItemUse } from '#app/generated/requestMsg/RequestItemMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** What is in the bag. */
export class ModelBag extends ModelBehavior {
    static override readonly __cname = 'ModelBag';

    getBagItemNum(itemId: number): number {
        return DI.CacheMgr.getCmdItem(itemId)?.number ?? 0;
    }

    /** Uses items and shows what that has brought. `chooseResId`: of a box, the goods that are wanted. */
    async requestUseItem(resId: number, number: number, chooseResId?: number): Promise<void> {
        const reply = await this.ask(RequestItemUse, { resId, number, chooseResId });
        if (!reply) return;
        const { CtrlTip } = DI.CtrlMgr;
        CtrlTip.showTipsUseSucess();
        FW.playSound('item');
        CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}
