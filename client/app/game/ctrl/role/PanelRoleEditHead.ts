/*
 * Lists the heads the player can pick, marks one of them and sends it when he confirms. The choice
 * lives in `selectId` alone: a tap changes it and redraws the list, and the server hears nothing
 * until the button is pressed. It starts as the head worn now, so that one is marked on opening.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { RequestRoleChangeAvatar } from '#app/generated/requestMsg/RequestRoleMsg';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

/** Lets the player wear the head of one of his heroes. */
export class PanelRoleEditHead extends GamePanel.of('ui://角色信息/组件_角色信息_更换头像') {
    static override readonly __cname = 'PanelRoleEditHead';
    private selectId = 0;

    override isAsyncRes(): boolean {
        return false;
    }

    override init(): void {
        this.selectId = Number(DI.ModelMgr.ModelRole.CmdRole.avatar);
        this.com.tm('list_head').init(this, this.setItem, this.onClickHead);
        this.com.tm('btn_sure').setClick(this.onBtnSureClick, this);
        this.updateView();
    }

    private updateView(): void {
        this.com.tm('list_head').update(DI.ModelMgr.ModelPlayerHead.getTlHeadId());
    }

    private setItem(_: number, item: Com<'ui://角色信息/组件_角色信息_头像'>, headId: number): void {
        item.tm('com_playerhead').updateHead(headId);
        item.tm('com_playerhead').setAwake(!!DI.CacheMgr.getCmdHero(headId)?.evolute);
        item.setSelectedPage('选中', headId === this.selectId ? '是' : '否');
    }

    private onClickHead(_index: number, _item: Com, headId: number): void {
        this.selectId = headId;
        // The whole list is updated, since the old mark has to go as the new one appears.
        this.updateView();
    }

    private async onBtnSureClick(): Promise<void> {
        // Only a reply closes the panel. Without one it stays open and the choice is kept.
        if (await this.ask(RequestRoleChangeAvatar, { avatar: String(this.selectId) })) this.unload();
    }
}

export const RoleEditHead = GamePanelProxy.of('RoleEditHead', PanelRoleEditHead);
