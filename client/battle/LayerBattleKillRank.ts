/*
 * Shows the kill ranking of one city's battle. The proxy is loaded with the city's id, and
 * askServer sends that id along, writes the player's own rank and kills and passes the rows to
 * fillList. The virtual list set up in init draws them through drawRow, and showPlayer opens the
 * details of the player in a row.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdBattleKillRank } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestBattleRank } from '#app/generated/requestMsg/RequestBattleMsg';
import { drawRankRow } from '#app/game/uiBase/drawRankRow';
import { fillList } from '#app/game/uiBase/fillList';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** Who has beaten most soldiers in the battle for a city, as far as it has gone. Loaded with the city's id. */
export class LayerBattleKillRank extends GameLayer.of('ui://战斗/组件_歼敌榜')<number> {
    static override readonly __cname = 'LayerBattleKillRank';

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawRow, this.showPlayer);
    }

    /**
     * Without a reply it returns false and leaves texts and list as they were.
     */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestBattleRank, { cityId: this.proxy.initParams }, how);
        if (!reply) return false;
        const { com } = this;
        const { tlCmdBattleKillRank, myIndex, myKill } = reply;
        // A myIndex of 0 or none reads as 未上榜; 3 gives 我的排名：3.
        com.tm('text_me').text = StringUtil.format(FW.G_W('我的排名：{0}'), myIndex || FW.G_W('未上榜'));
        com.tm('text_total').text = StringUtil.format(FW.G_W('我的歼敌：{0}'), myKill);
        fillList(this, tlCmdBattleKillRank);
        return true;
    }

    private drawRow(_: number, row: Com<'ui://战斗/组件_歼敌榜_行'>, one: CmdBattleKillRank): void {
        drawRankRow(row, one);
        row.tm('文本_歼敌').text = String(one.kill);
    }

    private showPlayer(_: number, __: Com, { roleId }: CmdBattleKillRank): void {
        void DI.CtrlMgr.getCtrlMainWorld((world) => {
            // The world controller arrives through a callback, and this layer may be closed by
            // then.
            if (this.isValid) world.mainCityPlayerInfo.load(roleId);
        });
    }
}

export const BattleKillRank = GameLayerProxy.of('BattleKillRank', LayerBattleKillRank);
