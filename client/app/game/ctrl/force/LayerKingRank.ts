/*
 * Shows the ranking of the contest for one force at a time, with the player's own place and the
 * time left. A tap on a tab changes selectedForce and asks again; askServer then fills the list,
 * unless the player has moved on to another tab. A timer redraws the time each second and, when
 * the end comes while the layer is open, asks once more for the final places.
 */
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdRankPower } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestRankRolePower } from '#app/generated/requestMsg/RequestRankMsg';
import { contestEnd, contestReward } from '#app/game/model/main/contestRules';
import { FORCES } from '#app/game/model/world/cityRules';
import { drawRankRow } from '#app/game/uiBase/drawRankRow';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';
import { showHome } from './showHome';

/** So many of each force are shown. */
const SHOWN = 50;
/** The server's clock may be a little behind. */
const SETTLING = 3000;
const NAMES = ['文本_本阵营', '文本_阵营A', '文本_阵营B'] as const;

/** Who leads in the contest for each force, the player's own first. */
export class LayerKingRank extends GameLayer.of('ui://阵营/组件_阵营_国王争霸') {
    static override readonly __cname = 'LayerKingRank';
    protected override readonly _ruleKey = 'keyRank';
    /**
     * Must stay above the next two fields, whose initialisers read it in order of declaration.
     * With three FORCES and force 3 the tabs become 3, 1, 2: (2 + 0) % 3 + 1, (2 + 1) % 3 + 1 and
     * (2 + 2) % 3 + 1.
     */
    private readonly myForce = DI.CacheMgr.getCmdRole()!.force;
    /** The forces of the tabs: the player's, the next one, and the one before. */
    private readonly _tabForce = [0, 1, 2].map((after) => ((this.myForce - 1 + after) % FORCES.length) + 1);
    private selectedForce = this.myForce;
    /**
     * Taken only from replies about the player's own force, so it keeps its value while other tabs
     * are looked at. 0 or less is shown as unranked.
     */
    private _myRank = 0;
    /**
     * False at the start, so a layer opened after the end doesn't ask for final places: the first
     * drawTime finds no change from running to over.
     */
    private isOn = false;

    override init(): void {
        const { com } = this;
        com.tm('list').initVirtualList(this, this.renderListItem);
        const tabs = com.tm('分页签');
        this._tabForce.forEach((force, i) => {
            tabs.tm(NAMES[i]!).text = DI.Ref.RefMgrforce.getRef('id', force)!.name;
            // The buttons are numbered from 1, the tabs from 0. The cast stands for all three
            // names, as a template string is too wide for the typed lookup.
            tabs.tm(`按钮_阵营${i + 1}` as '按钮_阵营1').setClick(() => this.turnTo(force), this);
        });
        this.toolSet.addTimer(1000, this.drawTime, this);
        this.drawTime();
        this.drawForce();
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        // Remembered before the wait, because turnTo may change selectedForce before the reply is
        // here. A late reply for the old tab would otherwise fill the list of the new one.
        const force = this.selectedForce;
        const reply = await this.ask(RequestRankRolePower, { page: 1, size: SHOWN, force }, how);
        if (!reply) return false;
        // Another tab was chosen meanwhile.
        if (force !== this.selectedForce) return true;
        if (force === this.myForce) this._myRank = reply.myIndex;
        this.com.setSelectedPage('列表', reply.tlCmdRankPower.length ? '有' : '无');
        this.com.tm('list').update(reply.tlCmdRankPower);
        this.drawOwn();
        return true;
    }

    private turnTo(force: number): void {
        this.selectedForce = force;
        this.drawForce();
        // Emblem and page have changed already, but the rows of the former tab stay until the
        // reply comes.
        void this.askAnew();
    }

    private drawForce(): void {
        showHome(this.com.tm('icon_home'), this.selectedForce);
        this.com.setSelectedPage('自己', this.selectedForce === this.myForce ? '是' : '否');
    }

    private drawOwn(): void {
        const { com, _myRank } = this;
        const role = DI.CacheMgr.getCmdRole()!;
        com.tm('文本_我的排名').text = _myRank > 0 ? String(_myRank) : FW.G_W('未上榜');
        com.tm('文本_角色名字').text = role.name;
        com.tm('文本_战功').text = BigNum.shortNum(role.infactPower);
        com.tm('com_item_player').updateByCmdX(role);
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('myRewardList'), contestReward(_myRank, DI.Ref));
    }

    private drawTime(): void {
        const startDate = DI.ModelMgr.ModelTime.getServerStartDate();
        const left = contestEnd({ startDate, timeZone: TimeUtil.timeZone }) - TimeUtil.now();
        // Whoever has looked on sees the places that count.
        if (left <= 0 && this.isOn) this.toolSet.addDelay(SETTLING, () => void this.askAnew('quietly'));
        // Set after the check above, which compares the new time with the former state. In the
        // other order the end would never be noticed; as it stands, it is noticed in one tick
        // only.
        this.isOn = left > 0;
        this.com.setSelectedPage('结束', this.isOn ? '否' : '是');
        this.com.tm('text_time').text = TimeUtil.timeSec2HMSStr2(left / 1000);
    }

    private renderListItem(_: number, row: Com<'ui://阵营/组件_阵营_国王争霸_行'>, one: CmdRankPower): void {
        drawRankRow(row, one);
        row.tm('文本_战力').text = BigNum.shortNum(one.value);
        DI.CtrlMgr.CtrlCommon.setRewardList(row.tm('list'), contestReward(one.index, DI.Ref));
    }
}

export const KingRank = GameLayerProxy.of('KingRank', LayerKingRank);
