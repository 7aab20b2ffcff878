/*
 * Takes a new name, checks the price and the text on the client, and then asks the server. Each
 * check that fails returns with the panel open and the typed text untouched; only a reply leads to
 * the closing `unload`.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestRoleChangeName } from '#app/generated/requestMsg/RequestRoleMsg';
import { LONGEST_NAME } from '#app/game/model/player/roleRules';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

/** Sells the player another name. What the server refuses can be mended and sent again. */
export class PanelRoleEditName extends GamePanel.of('ui://角色信息/组件_角色信息_改名') {
    static override readonly __cname = 'PanelRoleEditName';

    /**
     * Read from the table at each use, so the price shown and the price checked have one source.
     */
    private get price(): number {
        return DI.Ref.RefMgrgameConfig.getRef('key', 'changeNameConsume').value;
    }

    override init(): void {
        this.com.tm('text_diamond').text = String(this.price);
        this.com.tm('input').maxLength = LONGEST_NAME;
        this.com.tm('btn_sure').setClick(this.onBtnSureClick, this);
    }

    private async onBtnSureClick(): Promise<void> {
        const { ModelRole } = DI.ModelMgr;
        const input = this.com.tm('input');
        const name = input.text.trim();
        // The diamonds come first: a player who can't pay gets no further, whatever he has typed.
        if (!ModelRole.isPropertyOKById(this.price, roleProperty.diamond, true)) return;
        // The name is trimmed by now, so " 老兵 " counts as "老兵". Blanks alone, or the name he
        // already has, end here without a request.
        if (!name || name === ModelRole.CmdRole.name) return DI.showTip(FW.G_W('请输入新的名字'));
        if (!(await this.ask(RequestRoleChangeName, { name }))) return;
        DI.showTip(FW.G_W('修改成功'));
        DI.SDKMgr.submitData('changeName');
        this.unload();
    }
}

export const RoleEditName = GamePanelProxy.of('RoleEditName', PanelRoleEditName);
