/*
 * Fills the player's own page from his record and several tables, and ties its buttons to panels,
 * tips and the SDK. `init` sets the clicks, follows `CmdRole` and draws once; later draws come
 * from that record's changes, so a panel that changes the name or head needn't tell this page.
 * Each draw goes through `updateView`, which writes all fields again and not just the changed
 * ones.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import { host } from '#platform/host/host';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { RoleEditHead } from './PanelRoleEditHead';
import { RoleEditName } from './PanelRoleEditName';
import { RoleGameSetting } from './PanelRoleGameSetting';
import { RoleRedeemCode } from './PanelRoleRedeemCode';

/** Who the player is. From here he changes his name and head, sets the game up, takes gifts and leaves. Follows his record. */
export class LayerRoleMain extends GameLayer.of('ui://角色信息/组件_角色信息') {
    static override readonly __cname = 'LayerRoleMain';

    override init(): void {
        const { com, proxy } = this;
        const notOpen = (): void => DI.CtrlMgr.CtrlTip.showNotOpen();
        com.tm('btn_kefu').setClick(notOpen, this);
        com.tm('btn_term').setClick(notOpen, this);
        com.tm('btn_duihuanma').setClick(() => proxy.addPanel(RoleRedeemCode), this);
        com.tm('btn_setting').setClick(() => proxy.addPanel(RoleGameSetting), this);
        com.tm('btn_editname').setClick(() => proxy.addPanel(RoleEditName), this);
        com.tm('com_playerhead').setClick(() => proxy.addPanel(RoleEditHead), this);
        com.tm('btn_switchAccount').setClick(this.askToSwitch, this);
        com.tm('btn_closeGame').setClick(() => DI.SDKMgr.closeGame(), this);
        com.tm('按钮_复制').setClick(this.copyId, this);
        DI.CacheMgr.setEventChange('CmdRole', this, this.updateView);
        this.updateView();
    }

    /**
     * The switch is made only in the callback of the right button, so closing the question in
     * another way leaves the account as it is.
     */
    private askToSwitch(): void {
        DI.CtrlMgr.CtrlTip.showPanelTip({
            title: FW.G_W('切换账号'),
            tip: FW.G_W('确定要退出当前账号，回到登录界面吗？'),
            isDouble: true,
            rightCallback: () => DI.SDKMgr.switchAccount(),
        });
    }

    private copyId(): void {
        void host.copy(String(DI.ModelMgr.ModelRole.CmdRole.id));
        DI.showTip(FW.G_W('已复制'));
    }

    private updateView(): void {
        const { com } = this;
        const { ModelBuilding, ModelPublicData, ModelRole, ModelServer } = DI.ModelMgr;
        const { RefMgrforce, RefMgrmilitaryRank, RefMgrofficer } = DI.Ref;
        const role = ModelRole.CmdRole;
        // There may be no row for this id. Name and icon are then both emptied, so that nothing of
        // an earlier faction stays behind after a redraw.
        const force = RefMgrforce.getRef('id', role.force);
        com.tm('text_name').text = role.name;
        com.tm('text_id').text = String(role.id);
        com.tm('text_faction').text = force?.name ?? '';
        com.tm('icon_faction').url = force ? ResourceMgr.handlePath(force.icon2) : '';
        com.tm('text_fightpower').text = BigNum.shortNum(role.infactPower);
        com.tm('text_militaryrank').text = RefMgrmilitaryRank.getRef('id', role.militaryRank)?.name ?? '';
        // Without a row for `nobility` the page says "无", whereas a missing military rank just
        // leaves its text empty.
        com.tm('text_position').text = RefMgrofficer.getRef('id', role.nobility)?.name ?? FW.G_W('无');
        com.tm('text_zhanqu').text = ModelServer.serverInfo?.name ?? '';
        com.tm('text_level').text = String(ModelBuilding.hallLevel);
        com.tm('com_playerhead').updateByCmdX(role);
        // `avatar` is kept as text but names a hero by number, hence the conversion. Without a
        // record of that hero, or without `evolute` on it, the head is drawn as not awake.
        com.tm('com_playerhead').setAwake(!!DI.CacheMgr.getCmdHero(Number(role.avatar))?.evolute);
        // These two settings are text, so they are compared with 'true'. A plain truth test would
        // also take the text "false" for yes.
        com.tm('btn_switchAccount').visible = ModelPublicData.getSwitchAccount() === 'true';
        com.tm('btn_closeGame').visible = ModelPublicData.getCloseGame() === 'true';
    }
}

export const RoleMain = GameLayerProxy.of('RoleMain', LayerRoleMain);
