/*
 * Draws the main screen of the player's force from two sources. Name, notice, member number and
 * officers are asked from the server in askServer, kept in two fields and drawn as the replies
 * arrive. City counts, emblem and the right to edit come from cached records and reference tables,
 * and drawOwn draws them again when those records change. The notice field is shared with the
 * player's own typing, so updateView leaves its text alone while he edits or while his words are
 * on their way. The buttons open panels on this layer or hand over to CtrlForce.
 */
import { FW } from '#framework/FW';
import { Input } from '#platform/ui/text/Input';
import type { CmdForceInfoRspMsg, CmdForceOfficial } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestForceImpeachLeaderInfo,
    RequestForceInfo,
    RequestForceModifyNotice,
    RequestForceOfficerList,
} from '#app/generated/requestMsg/RequestForceMsg';
import { LONGEST_NOTICE, Post } from '#app/game/model/main/postRules';
import { CityType } from '#app/game/model/world/cityRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { ForceDirector } from './castellans/PanelForceDirector';
import { ForceOfficer } from './posts/PanelForceOfficer';
import { ForceImpeachGoing } from './impeachment/PanelForceImpeachGoing';
import { ForceImpeachLaunch } from './impeachment/PanelForceImpeachLaunch';
import { ForceMember } from './members/PanelForceMember';
import { showHome } from './showHome';

/** Where cities are counted, by their type. */
const CITIES = {
    text_bigcity_num: [CityType.main, CityType.diamonds],
    text_city_num: [CityType.depot],
    text_fort_num: [CityType.fort],
    text_town_num: [CityType.town],
    text_stronghold_num: [CityType.stronghold],
} satisfies Record<string, CityType[]>;

/**
 * The keys are names of buttons in the layout and the values are the badge kinds: init listens to
 * the values, refreshRD walks the pairs. A new badge needs only a line here, provided that its
 * button has a child redPoint.
 */
const BADGES = {
    btn_force_exchequer: RedDotType.RDFORCE_STORAGE,
    btn_zombie_attack: RedDotType.RDFORCE_BANDIT,
    btn_impeach_leader: RedDotType.RDFORCE_LEADER,
} as const;

/** The player's force: who leads it, what he tells the others, what it holds, and the ways to all that its members do together. */
export class LayerForceMain extends GameLayer.of('ui://阵营/组件_阵营_主界面') {
    static override readonly __cname = 'LayerForceMain';
    /**
     * Null until the first reply. updateView reads it without a check, so it must be set before
     * that is called; the other readers fall back to an empty notice or to 0 members.
     */
    private cmdForceInfoRspMsg: CmdForceInfoRspMsg | null = null;
    private tmCmdForceOfficial: readonly CmdForceOfficial[] = [];
    /** The notice as the player has just written it is on its way to the server. */
    private isWriting = false;
    /**
     * Must stay short enough for open screens to follow what other players do: the test changes
     * president and notice from a second player and expects both here after 5000.
     */
    override askServerEvery = 4000;

    override isAsyncRes(): boolean {
        return false;
    }

    override init(): void {
        const { com, proxy } = this;
        const { CtrlRedDot } = DI.CtrlMgr;
        com.tm('btn_force_officer').setClick(() => proxy.addPanel(ForceOfficer), this);
        com.tm('btn_force_exchequer').setClick(() => DI.CtrlMgr.CtrlForce.openLayerExchequer(), this);
        com.tm('btn_zombie_attack').setClick(() => DI.CtrlMgr.CtrlForce.openLayerZombie(), this);
        com.tm('btn_city_director').setClick(() => proxy.addPanel(ForceDirector), this);
        com.tm('btn_force_member').setClick(this.openMembers, this);
        com.tm('btn_impeach_leader').setClick(this.impeach, this);
        com.tm('btn_edit').setClick(this.editNotice, this);
        com.tm('com_gonggao.text_gonggao').maxLength = LONGEST_NOTICE;
        com.tm('com_gonggao.text_gonggao').setOn('editEnd', this.onNoticeEdited, this);
        for (const name of ['btn_force_target', 'btn_force_battle', 'btn_force_task'] as const) {
            com.tm(name).setClick(() => DI.showTip(FW.G_W('暂未开放')), this);
        }
        for (const kind of Object.values(BADGES)) CtrlRedDot.listen(this, kind, () => this.refreshRD());
        followRecords(this, ['CmdWorldCity', 'CmdRole'], this.drawOwn);
        this.drawOwn();
    }

    /**
     * Both requests run side by side and are judged apart. If the officers fail, the force is
     * still drawn but the result is false; if the force fails, the president's name may already be
     * new, as askOfficers draws it by itself.
     */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const [reply, hasOfficers] = await Promise.all([this.ask(RequestForceInfo, {}, how), this.askOfficers(how)]);
        if (!reply) return false;
        this.cmdForceInfoRspMsg = reply;
        this.updateView();
        return hasOfficers;
    }

    /** Somebody else may lead the force since a panel was opened. */
    override becomeTop(): void {
        void this.askOfficers('quietly');
    }

    private async askOfficers(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestForceOfficerList, {}, how);
        if (!reply) return false;
        this.tmCmdForceOfficial = reply.tlCmdForceOfficial;
        this.com.tm('text_president_name').text = this.president?.name ?? FW.G_W('暂无');
        return true;
    }

    /**
     * Looked up anew at each reading, so it follows the latest officer list. Undefined while the
     * post is vacant or before the first reply.
     */
    private get president(): CmdForceOfficial | undefined {
        return this.tmCmdForceOfficial.find(({ officerId }) => officerId === Post.president);
    }

    private updateView(): void {
        const { com } = this;
        const { id, name, notice, memberNumber } = this.cmdForceInfoRspMsg!.cmdForce;
        // The pages of this controller are named by force id; the cast merely satisfies the typed
        // page names.
        com.setSelectedPage('势力', String(id) as '1');
        com.tm('text_force_name').text = name;
        com.tm('text_member_num').setVar('num', memberNumber).flushVars();
        const input = com.tm('com_gonggao.text_gonggao');
        // The regular refresh would otherwise wipe out half-typed words, or put the old notice
        // back between the end of editing and the server's answer.
        if (Input.editing !== input && !this.isWriting) input.text = notice;
    }

    /** What the player's own records tell. */
    private drawOwn(): void {
        const { com } = this;
        const { force, nobility } = DI.CacheMgr.getCmdRole()!;
        const { RefMgrcity, RefMgrforce, RefMgrofficer } = DI.Ref;
        // flatMap filters and maps in one go: a city of another force gives an empty array and
        // vanishes, one of the player's gives its type.
        const types = DI.CacheMgr.getTlCmdWorldCity().flatMap((city) =>
            city.force === force ? RefMgrcity.getRef('id', city.id)!.cityType : [],
        );
        for (const [name, counted] of Object.entries(CITIES)) {
            // With the types main, diamonds and fort, text_bigcity_num gets 2, text_fort_num 1 and
            // the other counters 0. The cast lets includes accept types outside the narrower list.
            const num = types.filter((type) => (counted as number[]).includes(type)).length;
            com.tm(name as keyof typeof CITIES)
                .setVar('num', num)
                .flushVars();
        }
        showHome(com.tm('icon_home'), force);
        com.tm('icon_force').url = RefMgrforce.getRef('id', force)?.icon ?? '';
        // The player's nobility is the id of his row in the officer table. Without such a row the
        // comparison is false and the notice stays closed to him.
        const mayEdit = RefMgrofficer.getRef('id', nobility)?.modifyNotice === 1;
        com.setSelectedPage('修改公告', mayEdit ? '可' : '不可');
        com.tm('com_gonggao.text_gonggao').touchable = mayEdit;
    }

    private refreshRD(): void {
        const { ModelMain, ModelRedDot } = DI.ModelMgr;
        for (const [name, kind] of Object.entries(BADGES)) {
            // The impeachment badge has a second cause beside its count: a mark of 1 in ModelMain,
            // which impeach sets back to 0. The other badges depend on their count alone, and a
            // missing record counts as 0.
            const isVote = kind === RedDotType.RDFORCE_LEADER && ModelMain.leaderAndImpeaching === 1;
            const button = this.com.tm(name as keyof typeof BADGES);
            button.tm('redPoint').visible = isVote || (ModelRedDot.getRD(kind)?.getNumber() ?? 0) > 0;
        }
    }

    // ---- the notice

    private editNotice(): void {
        const input = this.com.tm('com_gonggao.text_gonggao');
        // drawOwn has stored the right to edit in touchable, so this needs no second look at the
        // officer table.
        if (input.touchable) input.focus();
        else DI.showTip(FW.G_W('权限不足'));
    }

    /** What is refused, or empty, gives way to what stood there. */
    private async onNoticeEdited(): Promise<void> {
        const input = this.com.tm('com_gonggao.text_gonggao');
        const notice = input.text.trim();
        // Set before the request and cleared right after it, so that a refresh arriving in between
        // can't draw the old notice over the new one.
        this.isWriting = true;
        // Blank input is never sent. It gives null like a refused request, so both skip the block
        // below and end with the stored notice.
        const reply = notice ? await this.ask(RequestForceModifyNotice, { notice }) : null;
        this.isWriting = false;
        if (reply) {
            this.cmdForceInfoRspMsg = reply;
            DI.showTip(FW.G_W('修改成功'));
        }
        // The layer may have been closed during the wait, hence the check before the field is
        // touched. After a success this shows the server's wording, after a failure the last known
        // notice.
        if (this.isValid) input.text = this.cmdForceInfoRspMsg?.cmdForce.notice ?? '';
    }

    // ---- ways

    private openMembers(): void {
        // The member list shares its unlock condition with 'rank'.
        if (!DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('rank', true)) return;
        this.proxy.addPanel(ForceMember, { memberCount: this.cmdForceInfoRspMsg?.cmdForce.memberNumber ?? 0 });
    }

    private async impeach(): Promise<void> {
        // The officers are asked again because the choice below depends on who is president now,
        // not on who was at the last refresh. Neither request is quiet, since the player himself
        // has tapped.
        const [reply, hasOfficers] = await Promise.all([this.ask(RequestForceImpeachLeaderInfo), this.askOfficers()]);
        if (!reply || !hasOfficers) return;
        // Having looked at the matter settles the mark. The badge goes out at once unless its own
        // count is still above 0.
        DI.ModelMgr.ModelMain.leaderAndImpeaching = 0;
        this.refreshRD();
        if (!this.president) return DI.showTip(FW.G_W('暂时没有总统。'));
        const { name: launchPlayerName, startTime: launchTime = 0, tlCmdForceVote } = reply;
        // A reply without the name of a launcher means that no impeachment is running, so the
        // panel for starting one opens instead of the one for voting.
        if (!launchPlayerName) return void this.proxy.addPanel(ForceImpeachLaunch);
        const playerName = this.president.name;
        this.proxy.addPanel(ForceImpeachGoing, { playerName, launchPlayerName, launchTime, tlCmdForceVote });
    }
}

export const ForceMain = GameLayerProxy.of('ForceMain', LayerForceMain);
