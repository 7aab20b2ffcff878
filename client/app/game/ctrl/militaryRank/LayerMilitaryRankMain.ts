import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdTask, CmdTaskMilitaryInfoRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestRoleActiveMilitary } from '#app/generated/requestMsg/RequestRoleMsg';
import { leadTo } from '#app/game/ctrl/chapterTask/cityWays';
import { nextOf } from '#app/game/ctrl/guide/errands';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { effectInWords } from './privilegeInWords';

type Privilege = RefRows['militaryPrivilege'];

interface RankParams {
    /** "militaryrank_special" shows the first rank with something to unlock. */
    goto?: string;
    /** The page that is shown first. */
    rank?: number;
}

export class MilitaryRankMain extends GameLayerProxy<RankParams | void> {
    static override readonly __cname = 'MilitaryRankMain';
    getUIClass() {
        return LayerMilitaryRankMain;
    }

    /** For the tutorial: a privilege, counted from 0. */
    guide_getAdditionItem(index: number): Com | null {
        return this.ui?.com.tm('list_addition').itemOf(index) ?? null;
    }
    /** One that the player should have, or the arrow that leads to it. */
    guide_getPrivilege(next: Privilege): Com | null {
        if (!this.ui) return null;
        const arrow = this.ui.guide_getArrow(next.military);
        const page = DI.Ref.RefMgrmilitaryPrivilege.getTlRef('military', next.military)!;
        return arrow ?? this.guide_getAdditionItem(page.indexOf(next));
    }
    /** What leads to the next rank. */
    guide_getWayUp(): Com | undefined {
        return this.ui?.guide_getWayUp();
    }
}

/** The ranks, a page for each: what one allows, what leads to it and what comes with it. The next one can be activated. */
export class LayerMilitaryRankMain extends GameLayer.of('ui://军衔/组件_军衔_主界面')<RankParams | void> {
    static override readonly __cname = 'LayerMilitaryRankMain';

    /** The tasks of this rank lead to the page that is shown: the rank after it. */
    private nowId = 0;
    /** The one drawn last: when an answer is missing, the arrows go on from there. */
    private drawnId = 0;
    private tasks: readonly CmdTask[] = [];

    override init(params: RankParams | void): void {
        const { com } = this;
        com.tm('btn_left').setClick(() => this.turnBy(-1), this);
        com.tm('btn_right').setClick(() => this.turnBy(1), this);
        com.tm('btn_activate').setClick(this.onBtnActivate, this);
        com.tm('按钮_累计特权查看').setClick(() => DI.CtrlMgr.CtrlMilitaryRank.openMilitaryRankCumulative(), this);
        com.tm('list_addition').initVirtualList(this, this.drawPrivilege);
        com.tm('list_condition').initVirtualList(this, this.drawTask);
        DI.CtrlMgr.CtrlMilitaryRank.hasSee();
        const first = params?.rank ? params.rank - 1 : this.rank;
        this.nowId = this.drawnId = params?.goto === 'militaryrank_special' ? this.findUnlock() : first;
    }

    /** The dialog above it may have unlocked something. */
    override becomeTop(): void {
        void this.askAnew('quietly');
    }

    private get rank(): number {
        return DI.ModelMgr.ModelRole.CmdRole.militaryRank;
    }
    private get highest(): number {
        return DI.Ref.RefMgrmilitaryRank.getRefAll().length;
    }

    /** The rank before the one with the privilege that the player should have next. */
    private findUnlock(): number {
        return (DI.CtrlMgr.CtrlMilitaryRank.nextPrivilege?.military ?? 1) - 1;
    }

    private turnBy(step: number): void {
        this.nowId += step;
        void this.askAnew();
    }

    /** The tasks that lead to the rank shown. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const page = Math.min(Math.max(this.nowId, 0), this.highest - 1);
        this.nowId = page;
        const info = await DI.ModelMgr.ModelBounty.requestMilitaryTaskInfo(page, how);
        // Another page may have been turned to meanwhile.
        if (this.destroyed || page !== this.nowId) return true;
        if (info) this.drawPage(info);
        else this.nowId = this.drawnId;
        return !!info;
    }

    private drawPage(info: CmdTaskMilitaryInfoRspMsg): void {
        const { com, highest, nowId } = this;
        const shown = nowId + 1;
        this.drawnId = nowId;
        this.tasks = info.tlCmdTask;
        const { name } = DI.Ref.RefMgrmilitaryRank.getRef('id', shown)!;
        com.tm('icon_ militaryrank ').url = ResourceMgr.handlePath(`军衔_${shown}.png`);
        this.setTitle(name);
        com.tm('list_addition').update(DI.Ref.RefMgrmilitaryPrivilege.getTlRef('military', shown));
        com.tm('list_condition').update(this.tasks);
        com.setSelectedPage('条件', this.tasks.length ? '有' : '无');
        const rewards = this.tasks.flatMap(({ id }) => DI.Ref.RefMgrmilitaryTask.getRef('id', id)!.rewards);
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list_reward'), rewards);

        const isReached = this.rank >= shown;
        const isReady = !isReached && this.tasks.every(({ cmdTaskStatusEnum }) => cmdTaskStatusEnum);
        com.tm('btn_activate').title = FW.G_W(isReached ? '已激活' : '激活');
        com.setSelectedPage('可激活', isReady ? '是' : '否');
        this.updateArrow('btn_left', 1, shown - 1);
        this.updateArrow('btn_right', shown + 1, highest);
    }

    /** An arrow is marked when something that the player can pay for waits beyond it. */
    private updateArrow(button: 'btn_left' | 'btn_right', from: number, to: number): void {
        const isWaiting = DI.CtrlMgr.CtrlMilitaryRank.getTlUnlockable().some(
            ({ military }) => military >= from && military <= to,
        );
        const arrow = this.com.tm(button);
        arrow.setSelectedPage('红点', isWaiting ? '有' : '无');
        arrow.visible = from <= to;
    }

    // ---- rows

    private drawPrivilege(_: number, item: Com<'ui://军衔/组件_军衔_特权'>, row: Privilege): void {
        const { CtrlMilitaryRank } = DI.CtrlMgr;
        const state = CtrlMilitaryRank.stateOf(row);
        const [first] = row.effect;
        item.icon = DI.Ref.RefMgrmilitaryType.getRef('type', first!.type)!.icon;
        item.title = row.effect.length > 1 ? FW.G_W('基础权限') : effectInWords(first!);
        item.setSelectedPage('状态', state);
        const isWaiting = CtrlMilitaryRank.getTlUnlockable().includes(row);
        item.setSelectedPage('红点', isWaiting ? '有' : '无');
        item.setClick(() => CtrlMilitaryRank.showMilitaryRankActivationInfo(row.id, state), this);
    }

    private drawTask(_: number, item: Com<'ui://军衔/组件_军衔_条件'>, task: CmdTask): void {
        const row = DI.Ref.RefMgrmilitaryTask.getRef('id', task.id)!;
        const reached = task.tlCmdTaskCondition[0]?.number ?? 0;
        item.title = row.name;
        item.setSelectedPage('状态', task.cmdTaskStatusEnum ? '已完成' : '未完成');
        item.tm('text_pro')
            .setVar('cur', BigNum.shortNum(reached))
            .setVar('max', BigNum.shortNum(row.completeCondition[0]!.number))
            .flushVars();
        item.tm('btn_goto').setClick(() => this.onBtnConditionGo(row), this);
    }

    private onBtnConditionGo(task: RefRows['militaryTask']): void {
        DI.CtrlMgr.CtrlGuide.send(task);
        leadTo(task);
    }

    // ---- the next rank

    /** What leads to the page of another rank. */
    guide_getArrow(rank: number): Com | undefined {
        const shown = this.drawnId + 1;
        return rank === shown ? undefined : this.com.tm(rank > shown ? 'btn_right' : 'btn_left');
    }
    /** The button that activates it, or else the way to a task for which he can do something. */
    guide_getWayUp(): Com | undefined {
        const { com, tasks } = this;
        if (com.getSelectedPage('可激活') === '是') return com.tm('btn_activate');
        const next = nextOf(DI.CtrlMgr.CtrlMilitaryRank.openTasks);
        const row = tasks.findIndex(({ id }) => id === next?.id);
        return com.tm('list_condition').itemOf(row)?.tm('btn_goto');
    }

    private async onBtnActivate(): Promise<void> {
        const shown = this.nowId + 1;
        if (shown <= this.rank) return DI.showTip(FW.G_W('已激活该等级军衔'));
        if (shown > this.rank + 1) return DI.showTip(FW.G_W('先激活上级军衔'));
        const reply = await this.ask(RequestRoleActiveMilitary);
        if (!reply) return;
        const { name, icon } = DI.Ref.RefMgrmilitaryRank.getRef('id', shown)!;
        DI.CtrlMgr.CtrlTip.showMoment({ key: 'promotion', name, icon }, reply.tlCmdGoods);
        DI.SDKMgr.submitData('levelUp');
        await this.askAnew();
    }
}
