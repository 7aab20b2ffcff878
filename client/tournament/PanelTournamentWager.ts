/*
 * Takes a bet of diamonds on one player. The slider holds the amount, the button shows it as the
 * price, and bet passes it to spendDiamonds, whose callback sends the request and, if that
 * succeeds, calls showWager and closes the panel.
 */
import { FW } from '#framework/FW';
import type { CmdTournamentRoleInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestTournamentWager } from '#app/generated/requestMsg/RequestTournamentMsg';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

/** A bet on one of the last eight: once in a tournament. */
export class PanelTournamentWager extends GamePanel.of('ui://王者争霸/组件_争霸_押注')<CmdTournamentRoleInfo> {
    static override readonly __cname = 'PanelTournamentWager';

    override init(player: CmdTournamentRoleInfo): void {
        const { com } = this;
        com.tm('com_item_player').updateByCmdX(player);
        com.tm('文本_名字').text = player.name;
        const { value: most } = DI.Ref.RefMgrtournamentConfig.getRef('key', 'diamondMax');
        com.tm('slider').setRange(1, most, most);
        com.tm('slider').setOn('change', this.updateView, this);
        com.tm('btn_buy').setClick(this.bet, this);
        // Writes the first price, before the player has moved the slider.
        this.updateView();
    }

    private updateView(): void {
        this.com.tm('btn_buy.文本_价格').text = String(this.com.tm('slider').value);
    }

    private bet(): void {
        const { roleId } = this.proxy.initParams;
        // Read once, so that the sum to spend and the sum in the request agree even if the slider
        // moves meanwhile.
        const number = this.com.tm('slider').value;
        DI.ModelMgr.ModelRole.spendDiamonds(FW.G_W('押注'), number, async () => {
            // A failed request leaves the panel open and skips showWager.
            if (!(await this.ask(RequestTournamentWager, { roleId, number }))) return;
            void DI.CtrlMgr.getCtrlTournament((ctrl) => ctrl.showWager());
            this.unload();
        });
    }
}

export const TournamentWager = GamePanelProxy.of('TournamentWager', PanelTournamentWager);
