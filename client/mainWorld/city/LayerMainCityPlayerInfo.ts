/*
 * Shows another player's name, power, force and heroes from a reply of the server, and lets the
 * viewer copy the name or open one of the heroes. The role's id that init stores is sent by
 * askServer and passed on again when a hero is clicked, so init has to run before the request.
 * updateView draws the reply and keeps the name, which copyName needs later. Each row of the list
 * works out its hero's suit through suitRowOf.
 */
import { DI } from '#app/controller/DI';
import { awakenedName } from '#app/game/uiBase/awakenedName';
import { SUIT } from '#app/game/model/equip/equipRules';
import { byPower } from '#app/game/model/hero/heroRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { RequestRoleInfo } from '#app/generated/requestMsg/RequestRoleMsg';
import { FW } from '#framework/FW';
import { Func } from '#framework/utils/Func';
import type { Com } from '#platform/ui/Com';
import type { CmdEquip, CmdHero, CmdRoleInfoRspMsg } from '#protobuf/messages';

/** Another player, with his heroes from the strongest on. Loaded with his role's id. */
export class LayerMainCityPlayerInfo extends GameLayer.of('ui://世界弹窗/组件_玩家信息')<number> {
    static override readonly __cname = 'LayerMainCityPlayerInfo';
    private roleId = 0;
    private roleName = '';

    override init(roleId: number): void {
        const { com } = this;
        this.roleId = roleId;
        com.tm('list').initVirtualList(this, this.renderListItem, this.onClickHero);
        com.tm('btn_copy').setClick(this.copyName, this);
        com.tm('btn_chat').setClick(() => DI.CtrlMgr.CtrlTip.showNotOpen(), this);
    }

    /**
     * Without a reply the window and roleName stay as they were, and the caller gets false.
     */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestRoleInfo, { roleId: this.roleId }, how);
        if (reply) this.updateView(reply);
        return !!reply;
    }

    private updateView(role: CmdRoleInfoRspMsg): void {
        const { com } = this;
        this.roleName = role.roleName;
        com.tm('com_playerhead').updateByCmdX({ avatar: role.avatar });
        com.tm('text_player_name').text = role.roleName;
        com.tm('text_player_att').text = role.infactPower;
        com.tm('com_force_tag').updateByRefId(role.force);
        // A force that has no row in the table leaves the text empty.
        com.tm('text_force').text = DI.Ref.RefMgrforce.getRef('id', role.force)?.name ?? '';
        com.setSelectedPage('英雄', role.tlCmdHero.length ? '有' : '无');
        // Heroes of equal power go by the lower resId, 7 before 12, so their order doesn't change
        // between replies. toSorted makes a new array and leaves the one in the reply as it came.
        com.tm('list').update(role.tlCmdHero.toSorted((a, b) => byPower(a, b) || a.resId - b.resId));
    }

    private renderListItem(index: number, item: Com<'ui://世界弹窗/组件_玩家信息_英雄'>, hero: CmdHero): void {
        const { resId, evolute, infactPower } = hero;
        item.tm('com_hero_num').text = String(index + 1);
        item.tm('com_item_hero').updateByCmdX(hero);
        const name = DI.Ref.getRefNameById(resId);
        item.tm('text_hero_name').text = evolute ? awakenedName(name) : name;
        item.tm('text_hero_att').text = infactPower;
        const suit = suitRowOf(hero);
        // Rows of a virtual list are used again for other heroes, so one without a suit has to set
        // page 0 and an empty name, or the suit of the hero shown before would remain.
        item.setSelectedIndex('套装品质', suit?.suitQuality ?? 0);
        item.tm('text_suit_name').text = suit?.sameName ?? '';
    }

    private onClickHero(_: number, _item: Com, { resId }: CmdHero): void {
        DI.CtrlMgr.CtrlHero.openLayerHeroInfo({ heroId: resId, roleId: this.roleId });
    }

    private async copyName(): Promise<void> {
        // Until a reply has been drawn the name is empty, and a click does nothing.
        if (!this.roleName) return;
        await Func.copy(this.roleName);
        DI.showTip(FW.G_W('已复制'));
    }
}

/** Another player's equipment isn't known, only which pieces his hero wears: enough to tell the suit by the weapon. */
function suitRowOf(hero: CmdHero) {
    // Empty places, whose id is 0 or missing, drop out: weapon 501, hat 0 and jacket 502 give two
    // entries. Each id serves as both commonId and resId.
    const worn = [hero.weapon, hero.hat, hero.jacket, hero.pants, hero.vehicle].flatMap((commonId) =>
        commonId ? [{ commonId, resId: commonId }] : [],
    );
    // The cast passes these off as full records, though every field but commonId and resId is
    // undefined in them.
    const suit = DI.ModelMgr.ModelEquip.checkHeroSuitEquipInfo(hero, worn as CmdEquip[]);
    // Fewer pieces than SUIT, or no result at all, which counts as 0, mean no suit.
    return (suit?.num ?? 0) >= SUIT ? DI.Ref.RefMgrequip.getRef('resId', hero.weapon) : undefined;
}

export const MainCityPlayerInfo = GameLayerProxy.of('MainCityPlayerInfo', LayerMainCityPlayerInfo);
