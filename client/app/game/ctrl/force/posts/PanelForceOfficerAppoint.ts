/*
 * Offers the strongest members for one post. askServer keeps the rows as they came,
 * updateViewRankList filters and sorts them, and each drawn row shows either the button to appoint
 * or the one to remove, depending on whether the member has a post. A successful appointment
 * closes the panel. A successful removal asks the server anew, so that the member can come back as
 * one free to be appointed.
 */
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdRankPower } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestForceCancelOfficial,
    RequestForceCommissionOfficial,
    RequestForceMemberList,
} from '#app/generated/requestMsg/RequestForceMsg';
import { drawRankRow } from '#app/game/uiBase/drawRankRow';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { awayFor } from '../drawMember';

/** So many of the strongest can be chosen. */
const CANDIDATES = 50;

/** Members for a post, the strongest first. Who has another one has to give that up before. */
export class PanelForceOfficerAppoint extends GamePanel.of('ui://阵营/组件_阵营_阵营职务_任命')<{ officerId: number }> {
    static override readonly __cname = 'PanelForceOfficerAppoint';
    override askServerEvery = 4000;
    private officerId = 0;
    private _tlCmdRankPower: readonly CmdRankPower[] = [];

    override init({ officerId }: { officerId: number }): void {
        this.officerId = officerId;
        this.com.tm('com_pub_layer').title = DI.Ref.RefMgrofficer.getRef('id', officerId)!.name;
        this.com.tm('list_rank').initVirtualList(this, this.renderListItem);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestForceMemberList, { page: 1, size: CANDIDATES, type: 1 }, how);
        if (!reply) return false;
        // Replaced only by a successful reply; after a failed one the former rows stay on show.
        this._tlCmdRankPower = reply.tlCmdRankPower;
        this.updateViewRankList();
        return true;
    }

    private updateViewRankList(): void {
        const own = DI.CacheMgr.getCmdRole()!.id;
        // The player himself and the present holder of this post are left out, so 50 rows with
        // both among them leave 48. Number makes the order numeric: compared as text, '900' would
        // stand before '1000'.
        const rows = this._tlCmdRankPower
            .filter(({ roleId, nobility }) => roleId !== own && nobility !== this.officerId)
            .toSorted((a, b) => Number(b.value) - Number(a.value));
        this.com.setSelectedPage('列表', rows.length ? '有' : '无');
        this.com.tm('list_rank').update(rows);
    }

    private renderListItem(index: number, row: Com<'ui://阵营/组件_阵营_阵营职务_任命_行'>, one: CmdRankPower): void {
        // The place is counted anew in the filtered list, so it has no gaps: if the second row was
        // left out, the server's third is shown as 2.
        drawRankRow(row, { ...one, index: index + 1 }, { place: 'text_rank', name: 'text_name' });
        // No post is looked up as 0, and finding no entry marks the member as free.
        const post = DI.Ref.RefMgrofficer.getRef('id', one.nobility ?? 0);
        row.tm('text_fight_power').text = BigNum.shortNum(one.value);
        row.setSelectedPage('职务', post ? '有' : '无');
        row.tm('text_officer').text = post?.name ?? '';
        row.setSelectedPage('在线', one.loginOutTime ? '否' : '是');
        row.tm('text_online').text = awayFor(one.loginOutTime);
        row.setSelectedPage('操作', post ? '卸任' : '任命');
        // Both handlers are set whichever button shows, because rows of a virtual list are reused
        // and must not act on the member drawn there before.
        row.tm('btn_appoint').setClick(() => void this.appoint(one), this);
        row.tm('btn_remove').setClick(() => void this.remove(one), this);
    }

    private async appoint({ roleId }: CmdRankPower): Promise<void> {
        const reply = await this.ask(RequestForceCommissionOfficial, { roleId, officerId: this.officerId });
        // When the request fails the list stays open for another choice.
        if (!reply) return;
        DI.showTip(FW.G_W('任命成功'));
        this.unload();
    }

    private async remove({ nobility = 0 }: CmdRankPower): Promise<void> {
        // What is given up is the post the member holds now, not the one this panel fills: with
        // the panel open for post 4, a member with post 6 sends 6.
        if (await this.ask(RequestForceCancelOfficial, { officerId: nobility })) void this.askAnew();
    }
}

export const ForceOfficerAppoint = GamePanelProxy.of('ForceOfficerAppoint', PanelForceOfficerAppoint);
