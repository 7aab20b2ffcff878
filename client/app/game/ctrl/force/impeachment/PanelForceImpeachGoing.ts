/*
 * Follows a running vote on the president and takes the player's own choice. init draws the votes
 * handed over in the params and starts the countdown; later lists come from askServer and from the
 * reply to the player's vote, and pass through updateView. An empty list in a reply means that the
 * vote is over: askServer then calls end, which tells the result and unloads the panel. The params
 * stay as they were at opening, and both the countdown and the result are worked out from them.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdForceVote } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestForceImpeachLeaderInfo,
    RequestForceImpeachLeaderVote,
    RequestForceOfficerList,
} from '#app/generated/requestMsg/RequestForceMsg';
import { Post } from '#app/game/model/main/postRules';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { DAY } from '#app/utils/dayRules';
import { TimeUtil } from '#app/utils/TimeUtil';

interface Params {
    /** The president. */
    playerName: string;
    launchPlayerName: string;
    launchTime: number;
    tlCmdForceVote: readonly CmdForceVote[];
}

/**
 * These numbers are sent to the server and compared with the vote field of each row; 0 is left for
 * a member who has not voted.
 */
const [AGREE, OPPOSE] = [1, 2];
/**
 * Indexed by the vote number, so the order must match AGREE and OPPOSE: 0 gives 未投票, 1 gives 同意, 2
 * gives 反对.
 */
const PAGES = ['未投票', '同意', '反对'] as const;

/** The vote on the president. The strongest members decide: whoever isn't among them, or has voted, only looks on. */
export class PanelForceImpeachGoing extends GamePanel.of('ui://阵营/组件_阵营_首领弹劾_进行中')<Params> {
    static override readonly __cname = 'PanelForceImpeachGoing';
    override askServerEvery = 3000;
    private params!: Params;

    override init(params: Params): void {
        const { com } = this;
        const { playerName, launchPlayerName, tlCmdForceVote } = params;
        // Must be set before drawTime runs, since that reads launchTime from it.
        this.params = params;
        com.tm('text_name').text = playerName;
        com.tm('text_launch_player').setVar('name', launchPlayerName).flushVars();
        com.tm('list_msg').initVirtualList(this, this.renderListItem);
        com.tm('btn_agree').setClick(() => this.vote(AGREE), this);
        com.tm('btn_oppose').setClick(() => this.vote(OPPOSE), this);
        this.toolSet.addTimer(1000, this.drawTime, this);
        this.drawTime();
        this.updateView(tlCmdForceVote);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        // The officers are needed as well as the votes, because an ended vote is judged by who is
        // president now. If either reply is missing, nothing is redrawn.
        const [officers, voting] = await Promise.all([
            this.ask(RequestForceOfficerList, {}, how),
            this.ask(RequestForceImpeachLeaderInfo, {}, how),
        ]);
        if (!officers || !voting) return false;
        const head = officers.tlCmdForceOfficial.find(({ officerId }) => officerId === Post.president);
        this.com.tm('com_item_player').updateHead(head?.avatar);
        if (voting.tlCmdForceVote.length) this.updateView(voting.tlCmdForceVote);
        else this.end(head?.name);
        return true;
    }

    /** The two whom it was about have read so already. */
    private end(president = ''): void {
        // The launcher being president now counts as success; another name, or no president at
        // all, counts as failure. The comparison goes by name, since the params carry no role id.
        const { playerName, launchPlayerName } = this.params;
        const words = president === launchPlayerName ? '弹劾通过，{0}成为总统' : '弹劾没有通过，{0}仍是总统';
        const isOwn = [playerName, launchPlayerName].includes(DI.CacheMgr.getCmdRole()!.name);
        if (!isOwn) DI.showTip(StringUtil.format(FW.G_W(words), president));
        this.unload();
    }

    private updateView(votes: readonly CmdForceVote[]): void {
        const { com } = this;
        const own = votes.find(({ roleId }) => roleId === DI.CacheMgr.getCmdRole()!.id);
        // Only an own row with vote 0 gives 有. A player who is not in the list, or whose vote is 1
        // or 2, gets 无.
        com.setSelectedPage('投票', own && !own.vote ? '有' : '无');
        const count = (choice: number): string =>
            StringUtil.format(FW.G_W('{0}人'), votes.filter(({ vote }) => vote === choice).length);
        com.tm('text_agree_num').text = count(AGREE);
        com.tm('text_oppose_num').text = count(OPPOSE);
        com.tm('list_msg').update(votes);
    }

    private drawTime(): void {
        // The vote ends DAY after its launch, so one launched six hours ago has eighteen left.
        const left = TimeUtil.timeMillisecond2HMSStr(this.params.launchTime + DAY - TimeUtil.now());
        this.com.tm('text_launch_time').text = StringUtil.format(FW.G_W('还剩 {0}'), left);
    }

    private renderListItem(
        _: number,
        row: Com<'ui://阵营/组件_阵营_首领弹劾_消息'>,
        { name, vote }: CmdForceVote,
    ): void {
        row.tm('text_desc').text = name;
        row.setSelectedPage('投票', PAGES[vote]!);
    }

    /** The last vote that is needed ends it. */
    private async vote(vote: number): Promise<void> {
        const reply = await this.ask(RequestForceImpeachLeaderVote, { vote });
        if (!reply) return;
        DI.showTip(FW.G_W('投票成功'));
        // An empty list here can't tell who won, as this reply is not read for a president. Asking
        // anew sends askServer for both lists, and that leads to end.
        if (reply.tlCmdForceVote.length) this.updateView(reply.tlCmdForceVote);
        else void this.askAnew('quietly');
    }
}

export const ForceImpeachGoing = GamePanelProxy.of('ForceImpeachGoing', PanelForceImpeachGoing);
