/*
 * Takes the force that holds the capital as its load parameter and draws all but one page from it.
 * Whether the player took part is the server's to say: askServer asks for his achievement and sets
 * only the page 参战. Both buttons unload the screen, and the one for the ranking opens the last
 * result as well.
 */
import { DI } from '#app/controller/DI';
import { RequestCenterCityTaskInfo } from '#app/generated/requestMsg/RequestCenterCityMsg';
import { CAPITAL, NOBODY } from '#app/game/model/world/cityRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';

/** The war is over: the force that holds the capital now, and what whoever has fought got for it. */
export class LayerCaptialWarWinForce extends GameLayer.of('ui://首府战/组件_首府战_胜利')<number> {
    static override readonly __cname = 'LayerCaptialWarWinForce';

    /** Only whoever has fought gets something. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestCenterCityTaskInfo, {}, how);
        // An achievement of 0 gives 否; without a reply the page stays as it was.
        if (reply) this.com.setSelectedPage('参战', reply.achieveMent ? '是' : '否');
        return !!reply;
    }

    override init(force: number): void {
        const { com } = this;
        // Compared with the player's own force: if they are the same, the rewards come from
        // winReward, with any other value from failReward.
        const isOurs = force === DI.CacheMgr.getCmdRole()!.force;
        const { value: rewards } = DI.Ref.RefMgrcenterConfig.getRef('key', isOurs ? 'winReward' : 'failReward');
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list_reward'), rewards);
        const { icon, name } = DI.Ref.RefMgrforce.getRef('id', force)!;
        const text = FW.G_W(force === NOBODY ? '今晚没有人攻下{0}' : '占领了首府{0}');
        com.tm('icon_force').url = icon;
        com.tm('text_force').text = name;
        com.tm('text_desc').text = StringUtil.format(text, DI.Ref.RefMgrcity.getRef('id', CAPITAL)!.name);
        com.setSelectedPage('归属', force === NOBODY ? '无' : '阵营');
        com.setSelectedPage('自己', isOurs ? '是' : '否');
        com.tm('btn_ok').setClick(() => this.unload(), this);
        com.tm('btn_rank').setClick(() => {
            // Unloaded at once, without waiting for the controller that opens the next screen.
            this.unload();
            void DI.CtrlMgr.getCtrlCaptialWar((war) => war.openLayerCaptialWarLastResult());
        }, this);
    }
}

export const CaptialWarWinForce = GameLayerProxy.of('CaptialWarWinForce', LayerCaptialWarWinForce);
