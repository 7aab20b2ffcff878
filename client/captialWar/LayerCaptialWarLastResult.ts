/*
 * Asks for one page of the last war's ranking and draws the whole screen from that single reply.
 * init only prepares the list; askServer fills in the winner and hands the rows to fillList, and
 * drawRow writes each of them. Without a reply nothing is drawn and askServer returns false.
 */
import { DI } from '#app/controller/DI';
import { RequestCenterCityLastRank } from '#app/generated/requestMsg/RequestCenterCityMsg';
import { CAPITAL, NOBODY } from '#app/game/model/world/cityRules';
import { drawRankRow } from '#app/game/uiBase/drawRankRow';
import { fillList } from '#app/game/uiBase/fillList';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdCenterCityRank } from '#protobuf/messages';

/** So many of the best are remembered. */
const SHOWN = 50;

/** Who won the last war for the capital, and who fought best in it. */
export class LayerCaptialWarLastResult extends GameLayer.of('ui://首府战/组件_首府战_上届') {
    static override readonly __cname = 'LayerCaptialWarLastResult';

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawRow);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestCenterCityLastRank, { page: 1, size: SHOWN }, how);
        if (!reply) return false;
        const { com } = this;
        // A reply without a forceId counts as a capital that nobody holds. RefMgrforce needs a row
        // for NOBODY too, because the name is read before the two cases part.
        const { tlCmdCenterCityRank, forceId = NOBODY } = reply;
        const city = DI.Ref.RefMgrcity.getRef('id', CAPITAL)!.name;
        const force = DI.Ref.RefMgrforce.getRef('id', forceId)!.name;
        // {0} is the force and {1} the city. Both are passed in either case; the sentence for an
        // unheld capital merely leaves {0} out.
        const text = FW.G_W(forceId === NOBODY ? '{1}还没有主人' : '{0}占领了{1}');
        com.tm('text_winner').text = StringUtil.format(text, force, city);
        com.tm('com_force').updateByRefId(forceId);
        fillList(this, tlCmdCenterCityRank);
        return true;
    }

    private drawRow(_: number, row: Com<'ui://首府战/组件_首府战_排行_行_窄'>, one: CmdCenterCityRank): void {
        drawRankRow(row, one);
        row.tm('文本_战功').text = String(one.achievement);
    }
}

export const CaptialWarLastResult = GameLayerProxy.of('CaptialWarLastResult', LayerCaptialWarLastResult);
