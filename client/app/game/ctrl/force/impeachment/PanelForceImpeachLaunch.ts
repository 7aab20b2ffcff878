/*
 * Lets a strong member put the president to the vote for diamonds, and gives way to the panel of
 * the running vote as soon as there is one. askServer keeps the officers' reply, from which the
 * president getter finds the present holder. A tap goes through onLaunch, which checks and asks
 * for confirmation, and then launch, which sends the request. A vote found by askServer and one
 * just launched both end in showVoting, which opens ForceImpeachGoing and unloads this panel.
 */
import { FW } from '#framework/FW';
import type { CmdForceImpeachLeaderInfoRspMsg, CmdForceOfficerListRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    RequestForceImpeachLeader,
    RequestForceImpeachLeaderInfo,
    RequestForceMemberList,
    RequestForceOfficerList,
} from '#app/generated/requestMsg/RequestForceMsg';
import { Post, VOTERS } from '#app/game/model/main/postRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { ForceImpeachGoing } from './PanelForceImpeachGoing';

/**
 * The position of a rule decides its text field, so the layout needs as many text_desc fields as
 * there are rules here.
 */
const RULES = [
    '阵营战力前十的成员可以发起弹劾，前十名均可投票',
    '同意过半则弹劾成功，发起者接任总统',
    '一天之内没有投票的，算作同意',
    '一天之内只能发起一次弹劾',
];

/** The player can put the president to the vote, to lead the force instead. */
export class PanelForceImpeachLaunch extends GamePanel.of('ui://阵营/组件_阵营_首领弹劾_发起') {
    static override readonly __cname = 'PanelForceImpeachLaunch';
    /**
     * With declare only the type is narrowed; no field is created that could overwrite what the
     * base class holds.
     */
    declare proxy: GamePanelProxy;
    override askServerEvery = 4000;
    /**
     * Null until the first complete answer. Until then president is undefined and a tap on the
     * launch button does nothing.
     */
    private cmdForceOfficerListRspMsg: CmdForceOfficerListRspMsg | null = null;

    override init(): void {
        const { com } = this;
        // The array counts from 0 and the fields from 1: the first rule goes to text_desc1, the
        // fourth to text_desc4. The cast names one known field so that the typed layout accepts a
        // computed name.
        RULES.forEach((rule, i) => (com.tm(`text_desc${i + 1}` as 'text_desc1').text = FW.G_W(rule)));
        com.tm('icon_consume').url = DI.Ref.RefMgrroleProperty.getRef('id', roleProperty.diamond)!.smallIcon;
        com.tm('text_consume').text = String(this.price);
        com.tm('btn_launch').setClick(this.onLaunch, this);
        com.tm('按钮_说明').setClick(
            () => this.proxy.parent.addPanel(GameLayer.ruleProxy!, { key: 'forceImpeach' }),
            this,
        );
    }

    private get price(): number {
        return DI.Ref.RefMgrgameConfig.getRef('key', 'impeachLeaderCostDiamond').value;
    }
    private get president() {
        return this.cmdForceOfficerListRspMsg?.tlCmdForceOfficial.find(({ officerId }) => officerId === Post.president);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        // Type 1 is the ranking by power. Its first page, cut to VOTERS rows, is exactly the group
        // that may launch.
        const [voting, officers, strongest] = await Promise.all([
            this.ask(RequestForceImpeachLeaderInfo, {}, how),
            this.ask(RequestForceOfficerList, {}, how),
            this.ask(RequestForceMemberList, { page: 1, size: VOTERS, type: 1 }, how),
        ]);
        if (!voting || !officers || !strongest) return false;
        // Has to be stored before showVoting, which takes the president's name from it.
        this.cmdForceOfficerListRspMsg = officers;
        // Somebody else was faster.
        if (voting.name) this.showVoting(voting);
        const { com, president } = this;
        com.tm('text_name').text = president?.name ?? FW.G_W('暂无');
        com.tm('com_item_player').updateHead(president?.avatar);
        const own = DI.CacheMgr.getCmdRole()!.id;
        // Being found in the page is enough; the place within it doesn't matter.
        const mayLaunch = strongest.tlCmdRankPower.some(({ roleId }) => roleId === own);
        com.tm('btn_launch').grayed = !mayLaunch;
        com.tm('btn_launch').enabled = mayLaunch;
        return true;
    }

    private onLaunch(): void {
        // The checks run from cheap to final: no president known, the player being president
        // himself, too few diamonds. Only then does the confirmation appear, and only its right
        // button runs launch.
        if (!this.president) return;
        if (this.president.roleId === DI.CacheMgr.getCmdRole()!.id) return DI.showTip(FW.G_W('不可发起弹劾'));
        if (!DI.ModelMgr.ModelRole.isPropertyOKById(this.price, roleProperty.diamond, true)) return;
        DI.CtrlMgr.CtrlTip.showPanelTip({
            tip: `${FW.G_W('是否确定发起弹劾，本次弹劾需要消耗钻石')}${this.price}`,
            isDouble: true,
            rightCallbackCaller: this,
            rightCallback: this.launch,
        });
    }

    private async launch(): Promise<void> {
        const reply = await this.ask(RequestForceImpeachLeader);
        // Without a reply the panel stays open, so the player can try again.
        if (reply) this.showVoting(reply);
    }

    private showVoting(voting: CmdForceImpeachLeaderInfoRspMsg): void {
        const { name: launchPlayerName = '', startTime: launchTime = 0, tlCmdForceVote } = voting;
        const playerName = this.president?.name ?? '';
        // Opened under the parent and not under this panel, which is unloaded right after.
        this.proxy.parent.addPanel(ForceImpeachGoing, { playerName, launchPlayerName, launchTime, tlCmdForceVote });
        this.unload();
    }
}

export const ForceImpeachLaunch = GamePanelProxy.of('ForceImpeachLaunch', PanelForceImpeachLaunch);
