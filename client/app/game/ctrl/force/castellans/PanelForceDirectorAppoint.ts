/*
 * Offers the strongest members of the force as castellans for one city and sends the choice to the
 * server. init fixes the city and the condition to be met, and askServer fetches the candidates
 * again and again, with the present castellan on top. Appointing and removing go through one
 * method, which closes the panel on success; the list of cities beneath follows the city records
 * by itself.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdRankPower } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestForceMemberList, RequestForceSetCityCastellan } from '#app/generated/requestMsg/RequestForceMsg';
import { rankAllowing } from '#app/game/model/militaryRank/rankRules';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { awayFor } from '../drawMember';

/** So many of the strongest can be chosen. */
const CANDIDATES = 50;

/** Somebody is found to govern a city, or the castellan is sent away. */
export class PanelForceDirectorAppoint extends GamePanel.of('ui://阵营/组件_阵营_阵营主官_任命')<{ cityId: number }> {
    static override readonly __cname = 'PanelForceDirectorAppoint';
    override askServerEvery = 4000;
    private cityId = 0;

    override init({ cityId }: { cityId: number }): void {
        this.cityId = cityId;
        this.com.tm('com_pub_layer').title = DI.Ref.RefMgrcity.getRef('id', cityId)!.name;
        // The condition is read from the rank table: rankAllowing finds the rank that brings the
        // right, so the text follows the table.
        const rank = DI.Ref.RefMgrmilitaryRank.getRef('id', rankAllowing('canBeAppointedMayor', 1, DI.Ref)!)!;
        const condition = FW.G_W('军衔到{0}、开通“可被任命执政官”的成员才能上任');
        this.com.tm('text_condition').text = StringUtil.format(condition, rank.name);
        this.com.tm('list_player').initVirtualList(this, this.renderListItem);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const { cityId } = this;
        const reply = await this.ask(RequestForceMemberList, { page: 1, size: CANDIDATES, type: 1, cityId }, how);
        if (!reply) return false;
        // Whoever governs it stands first.
        const rows = reply.tlCmdRankPower.toSorted((a, b) => Number(this.isCastellan(b)) - Number(this.isCastellan(a)));
        // Judged after sorting, which leaves the length as it was; an empty list gets a page of
        // its own.
        this.com.setSelectedPage('列表', rows.length ? '有' : '无');
        this.com.tm('list_player').update(rows);
        return true;
    }

    /**
     * Decided from the cached city record, not from the member row. As a number it is 1 or 0,
     * which puts the castellan first, and the stable sort leaves the others in the server's order.
     * A city without castellan gives undefined, which equals no role id.
     */
    private isCastellan({ roleId }: CmdRankPower): boolean {
        return DI.CacheMgr.getCmdWorldCity(this.cityId)?.tlCmdWorldCityCastellan[0]?.roleId === roleId;
    }

    private renderListItem(_: number, row: Com<'ui://阵营/组件_阵营_阵营主官_任命_行'>, one: CmdRankPower): void {
        const isHere = this.isCastellan(one);
        // For the castellan of this city the panel's own city is used, so the row agrees with
        // isCastellan. Anybody else shows the city he governs, if there is one.
        const city = DI.Ref.RefMgrcity.getRef('id', isHere ? this.cityId : (one.cityId ?? 0));
        row.tm('com_item_player').updateHead(one.avatar);
        row.tm('text_name').text = one.name;
        row.tm('text_fight_power').text = BigNum.shortNum(one.value);
        row.setSelectedPage('主政城市', city ? '有' : '无');
        row.tm('text_city').text = city ? StringUtil.format(FW.G_W('{0}执政官'), city.name) : '';
        // A time of 0 and a missing one both mean online, just as in awayFor below.
        row.setSelectedPage('在线', one.loginOutTime ? '否' : '是');
        row.tm('text_offline').text = awayFor(one.loginOutTime);
        row.setSelectedPage('操作', isHere ? '卸任' : '任命');
        // Both buttons get their action on each drawing, because rows of a virtual list are used
        // again for other members. The page set above tells whether the row is for appointing or
        // removing.
        row.tm('btn_appoint').setClick(() => void this.onBtnAppointClick(one.roleId, one.name), this);
        row.tm('btn_remove').setClick(() => void this.onBtnAppointClick(0, ''), this);
    }

    /** 0 leaves the city without a castellan. */
    private async onBtnAppointClick(roleId: number, roleName: string): Promise<void> {
        const reply = await this.ask(RequestForceSetCityCastellan, { roleId, cityId: this.cityId, roleName });
        // After a refusal the panel stays open, so that somebody else can be chosen.
        if (!reply) return;
        DI.showTip(FW.G_W(roleId ? '任命成功' : '卸任成功'));
        this.unload();
    }
}

export const ForceDirectorAppoint = GamePanelProxy.of('ForceDirectorAppoint', PanelForceDirectorAppoint);
