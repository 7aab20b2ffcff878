/*
 * Common ground of the member rankings: it fetches a page of one ranking and draws the rows. A
 * subclass gives its layout through of, the ranking's number in _type and the reply's field in
 * _list. requestRankData brings the server's reply into the RankPage form that TabRankBase
 * expects, and renderListItem fills a row from one entry.
 */
import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdForceMemberListRspMsg, CmdRankDie } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestForceMemberList } from '#app/generated/requestMsg/RequestForceMsg';
import { drawRankRow } from '#app/game/uiBase/drawRankRow';
import { type RankPage, TabRankBase } from '#app/game/uiBase/TabRankBase';
import { awayFor } from '../drawMember';

/** One ranking of the force's members. */
export abstract class TabForceMemberBase<Params = void, Layout = any> extends TabRankBase<Params, Layout> {
    static override readonly __cname: string = 'TabForceMemberBase';
    /**
     * Passes on the class it is called on together with the layout, so that a subclass inherits
     * the methods here and has its own layout's components typed.
     */
    static override of<A extends Address>(layout: A): LaidOut<abstract new <P = void>() => TabForceMemberBase<P, A>> {
        return laidOut(this, layout);
    }

    /** What the server calls it, and where its rows are. */
    protected abstract readonly _type: number;
    protected abstract readonly _list: 'tlCmdRankPower' | 'tlCmdRankKill' | 'tlCmdRankDie';
    /**
     * Component names that each subclass's layout has to contain.
     */
    protected override readonly turner = {
        last: 'btn_last',
        next: 'btn_next',
        mine: 'text_my_rank',
        page: 'text_page',
    };

    protected override async requestRankData(
        asked: { page: number; size: number },
        how?: 'quietly',
    ): Promise<RankPage | null> {
        const reply: CmdForceMemberListRspMsg | null = await this.ask(
            RequestForceMemberList,
            { ...asked, type: this._type },
            how,
        );
        // The player's own row comes beside the page.
        const [own] = reply?.tlCmdRankOnline ?? [];
        // The reply type has a field for each ranking, and _list picks the one that belongs to
        // _type. A failed request stays null; without an own row myIndex is undefined.
        return reply && { rows: reply[this._list], totalPage: reply.totalPage, myIndex: own?.index };
    }

    /**
     * The rankings carry their value as text or as a number, so the type is widened to take both.
     */
    protected override renderListItem(
        _: number,
        row: Com<'ui://阵营/组件_阵营_阵营成员_节点'>,
        one: Omit<CmdRankDie, 'value'> & { value: string | number },
    ): void {
        drawRankRow(row, one, { place: 'text_rank', name: 'text_name' });
        // A missing post or city is looked up as 0. When no entry is found, the page and the texts
        // are reset, so that a reused row keeps nothing of another member.
        const post = DI.Ref.RefMgrofficer.getRef('id', one.nobility ?? 0);
        const city = DI.Ref.RefMgrcity.getRef('id', one.cityId ?? 0);
        row.setSelectedPage('职务', post ? '有' : '无');
        row.tm('text_officer').text = post?.name ?? '';
        row.tm('text_city').text = city ? StringUtil.format(FW.G_W('{0}执政官'), city.name) : '';
        // A logout time of 0 or none means that the member is online.
        row.setSelectedPage('在线', one.loginOutTime ? '否' : '是');
        row.tm('text_online').text = awayFor(one.loginOutTime);
        row.tm('text_num').text = BigNum.shortNum(one.value);
    }

    /** Members know each other. */
    protected override onClickItem(): void {}
}
