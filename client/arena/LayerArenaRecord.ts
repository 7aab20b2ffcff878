/*
 * Shows the fights that the server reports in pages of six and plays a chosen one again. askServer
 * fetches the whole list, and turning a page only cuts another slice out of it. The names of the
 * rings are borrowed from the main screen, looked up by arenaId. A row tells the result from the
 * defender's side if the player has defended, and otherwise from the attacker's.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdArenaRoleBattle } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { RequestSelectBattle } from '#app/generated/requestMsg/RequestArenaMsg';
import { RequestBattleReportInfo } from '#app/generated/requestMsg/RequestBattleMsg';
import { fillList } from '#app/game/uiBase/fillList';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';

const ROWS = 6;

/** The evening's fights for all rings, the latest first. Each can be watched. */
export class LayerArenaRecord extends GameLayer.of('ui://擂台/组件_擂台_战报') {
    static override readonly __cname = 'LayerArenaRecord';
    private records: readonly CmdArenaRoleBattle[] = [];
    private names = new Map<number, string>();
    private page = 1;

    override init(): void {
        const { com } = this;
        com.tm('list').initVirtualList(this, this.renderListItem);
        com.tm('按钮_上一页').setClick(this.onClickPrePage, this);
        com.tm('按钮_下一页').setClick(this.onClickNextPage, this);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestSelectBattle, {}, how);
        if (!reply) return false;
        const { arenaMain } = await DI.CtrlMgr.getCtrlArena();
        // The main screen may have no ui at this point. The map is then empty, and the rows show
        // an empty ring name.
        this.names = new Map(arenaMain.ui?.rings.map(({ arenaId, arenaName }) => [arenaId, arenaName]));
        this.records = reply.tlCmdArenaRoleBattle;
        this.com.setSelectedPage('多页', this.pages > 1 ? '是' : '否');
        fillList(this, this.records.slice(0, ROWS));
        this.updateList();
        return true;
    }

    private get pages(): number {
        // Rounds up, so 13 records make 3 pages. No records make 0 pages, which leaves both page
        // buttons disabled.
        return Math.ceil(this.records.length / ROWS);
    }

    private updateList(): void {
        const { com, page, pages } = this;
        com.tm('文本_页数').text = `${page}/${pages}`;
        com.tm('按钮_上一页').enabled = page > 1;
        com.tm('按钮_下一页').enabled = page < pages;
        // The last page may be short: with 13 records page 3 is slice(12, 18), which holds a
        // single record.
        com.tm('list').update(this.records.slice((page - 1) * ROWS, page * ROWS));
    }

    onClickPrePage(): void {
        // Repeats the condition of the button, so page can't fall below 1 whoever calls this.
        if (this.page <= 1) return;
        this.page--;
        this.updateList();
    }

    private onClickNextPage(): void {
        if (this.page >= this.pages) return;
        this.page++;
        this.updateList();
    }

    private renderListItem(_: number, item: Com<'ui://擂台/组件_擂台_战报_行'>, record: CmdArenaRoleBattle): void {
        const { arenaId, atkId, atkAvatar, atkName, atkForce, defId, defAvatar, defName, defForce } = record;
        const me = DI.CacheMgr.getCmdRole()!.id;
        // Whoever has defended reads how he has done himself.
        const isDefender = defId === me;
        // win is told from the attacker's side, so the defender reads the reverse. With win true
        // the defender gets 败 and anybody else 胜; with win false it is the other way round.
        item.setSelectedPage('结果', record.win === isDefender ? '败' : '胜');
        item.setSelectedPage('谁的', isDefender ? '右' : '左');
        item.setSelectedPage('自己', atkId === me || isDefender ? '是' : '否');
        item.tm('com_item_player1').updateByCmdX({ avatar: atkAvatar, force: atkForce });
        item.tm('com_item_player2').updateByCmdX({ avatar: defAvatar, force: defForce });
        item.tm('文本_名字左').text = atkName;
        item.tm('文本_名字右').text = defName;
        item.tm('文本_擂台名字').text = this.names.get(arenaId) ?? '';
        item.tm('文本_时间').text = TimeUtil.time2String2Time(record.reportTime);
        item.tm('按钮_回放').setClick(() => void this.watch(record), this);
    }

    private async watch({ reportId }: CmdArenaRoleBattle): Promise<void> {
        const reply = await this.ask(RequestBattleReportInfo, { battleId: reportId });
        if (!reply) return;
        const battle = await DI.CtrlMgr.getCtrlBattle();
        // The player may have closed the record while the report or the battle controller was
        // loading; in that case no fight is started.
        if (this.isValid) battle.showRecord(enumBattleType.arena, reply.tlCmdBattleWrap);
    }
}

export const ArenaRecord = GameLayerProxy.of('ArenaRecord', LayerArenaRecord);
