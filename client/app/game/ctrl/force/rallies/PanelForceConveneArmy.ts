/*
 * Shows the heroes gathered for one rally and follows it until it sets out or is dissolved. The
 * rally in params is the shared state: the reply in askServer and the CmdBanditBroMsg event both
 * go to onBanditChanged, which either stores the new rally and redraws, or closes the panel.
 * takeBack and call only send requests and leave the list alone; the rows change with the next
 * news of the rally. openJoin passes the params on to ForceJoin and closes this panel.
 */
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdBanditBroMsg, CmdBanditHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestBanditHeroCacel,
    RequestBanditPublish,
    RequestBanditTeam,
} from '#app/generated/requestMsg/RequestBanditMsg';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ownHeroes, type RallyParams } from './ownHeroes';
import { ForceJoin } from './PanelForceJoin';

/** Who has come to a rally. The player can send heroes, take his own back, and call the others. */
export class PanelForceConveneArmy extends GamePanel.of('ui://阵营/组件_阵营_集结部队')<RallyParams> {
    static override readonly __cname = 'PanelForceConveneArmy';
    declare proxy: GamePanelProxy<RallyParams>;
    private params!: RallyParams;

    override init(params: RallyParams): void {
        const { com } = this;
        // Comes first, since the row drawing, the countdown and updateView all read the rally from
        // it.
        this.params = params;
        com.setSelectedPage('宝箱', params.hasRoom() ? '有空位' : '已满');
        com.tm('list').initVirtualList(this, this.renderListItem);
        com.tm('btn_join').setClick(this.openJoin, this);
        com.tm('btn_call').setClick(this.call, this);
        DI.Net.addEvent('CmdBanditBroMsg', this, this.onBanditChanged);
        this.toolSet.addTimer(1000, this.drawTime, this);
        this.updateView();
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const { level } = this.params.cmdBandit;
        // Asked by level and not by id, so the answer can already be the next rally of that level.
        // onBanditChanged tells the two apart by id.
        const reply = await this.ask(RequestBanditTeam, { level }, how);
        // Wrapped like a broadcast with a single rally, so that both sources follow the same
        // rules.
        if (reply) this.onBanditChanged({ tlCmdBandit: [reply.cmdBandit] });
        return !!reply;
    }

    /** Once the rally has set out, there is nothing left to be done here. */
    private onBanditChanged({ tlCmdBandit }: CmdBanditBroMsg): void {
        const { cmdBandit: last } = this.params;
        // A message can carry rallies of other levels; without one of this level it is ignored.
        const now = tlCmdBandit.find(({ level }) => level === last.level);
        if (!now) return;
        // Any of three signs ends it: another id, a state other than 0, or no heroes left. If id 7
        // was shown and id 8 arrives for the same level, the panel closes even though the new
        // rally is still gathering.
        if (now.id !== last.id || now.state || !now.tlCmdBanditHero.length) {
            if (now.state) DI.showTip(FW.G_W('集结队伍出发了'));
            // Whoever had heroes there has read why, or has called them back himself.
            else if (!ownHeroes(last).length) DI.showTip(FW.G_W('集结队伍已经解散'));
            return this.unload();
        }
        // A new object is made so that the one received from the caller stays unchanged; the other
        // params are carried over.
        this.params = { ...this.params, cmdBandit: now };
        this.updateView();
    }

    private updateView(): void {
        const { com } = this;
        const { tlCmdBanditHero: heroes } = this.params.cmdBandit;
        // maxTeamNum limits the heroes of the whole rally, while maxPlayerNum in isFull limits
        // those of one player.
        const { value: max } = DI.Ref.RefMgrbanditConfig.getRef('key', 'maxTeamNum');
        com.tm('text_num').setVar('num', heroes.length).setVar('max', max).flushVars();
        com.tm('list').update(heroes);
        // Grayed but not disabled here, so that openJoin can still answer a tap with the reason.
        com.tm('btn_join').grayed = this.isFull;
        this.drawTime();
    }

    /**
     * Counts the player's own heroes only. With a limit of 3 it becomes true at the third, however
     * many others have come.
     */
    private get isFull(): boolean {
        const { value: most } = DI.Ref.RefMgrbanditConfig.getRef('key', 'maxPlayerNum');
        return ownHeroes(this.params.cmdBandit).length >= most;
    }

    private drawTime(): void {
        const left = this.params.cmdBandit.endTime - TimeUtil.now();
        this.com.tm('text_time').text = TimeUtil.timeMillisecond2HMSStr(left);
    }

    private renderListItem(_: number, row: Com<'ui://阵营/组件_阵营_集结部队_行'>, hero: CmdBanditHero): void {
        row.tm('com_item_hero').updateByRefId(hero.resId);
        row.tm('text_hero_name').text = DI.Ref.getRefNameById(hero.resId);
        row.tm('text_name').text = hero.roleName;
        row.tm('text_fight_power').setVar('value', BigNum.shortNum(hero.power)).flushVars();
        const isOwn = hero.roleId === DI.CacheMgr.getCmdRole()!.id;
        // Taking back needs both: the hero is the player's own, and the time of the rally has not
        // run out.
        row.setSelectedPage('撤回', isOwn && this.params.cmdBandit.endTime > TimeUtil.now() ? '可' : '不可');
        row.tm('btn_reback').setClick(() => void this.takeBack(hero), this);
    }

    private takeBack({ resId }: CmdBanditHero): Promise<unknown> {
        // The request takes a list of heroes, and each button sends just its own.
        return this.ask(RequestBanditHeroCacel, { id: this.params.cmdBandit.id, heroId: [resId] });
    }

    private openJoin(): void {
        if (this.isFull) return DI.showTip(FW.G_W('超出上阵个数'));
        this.proxy.parent.addPanel(ForceJoin, this.params);
        this.unload();
    }

    private async call(): Promise<void> {
        if (await this.ask(RequestBanditPublish, { id: this.params.cmdBandit.id }))
            DI.showTip(FW.G_W('已召集在线成员'));
    }
}

export const ForceConveneArmy = GamePanelProxy.of('ForceConveneArmy', PanelForceConveneArmy);
