/*
 * Sends the code just as it was typed, without trimming it. On a reply it shows the goods and
 * closes; without one the panel stays open with its text, so a mistyped code can be mended.
 */
import { DI } from '#app/controller/DI';
import { RequestCdKey } from '#app/generated/requestMsg/RequestActivityMsg';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

/** Changes a code into its gift. */
export class PanelRoleRedeemCode extends GamePanel.of('ui://角色信息/组件_角色信息_礼品兑换') {
    static override readonly __cname = 'PanelRoleRedeemCode';

    override init(): void {
        this.com.tm('btn_exchange').setClick(this.onBtnExchangeClick, this);
    }

    private async onBtnExchangeClick(): Promise<void> {
        const reply = await this.ask(RequestCdKey, { code: this.com.tm('input').text });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        this.unload();
    }
}

export const RoleRedeemCode = GamePanelProxy.of('RoleRedeemCode', PanelRoleRedeemCode);
