/*
 * Fits the fighters for the capital into the shared rank tab: TabRankBase calls for pages and
 * rows, and this class supplies the request, narrowed by type, and the merit in each row. A
 * subclass gives its layout through of and its scope through type.
 */
import { RequestCenterCityRank } from '#app/generated/requestMsg/RequestCenterCityMsg';
import { type RankPage, TabRankBase } from '#app/game/uiBase/TabRankBase';
import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import type { Com } from '#platform/ui/Com';
import type { CmdCenterCityRank } from '#protobuf/messages';

/** A tab with those who fight for the capital. */
export abstract class TabMeritRank<Params = void, Layout = any> extends TabRankBase<Params, Layout> {
    static override readonly __cname: string = 'TabMeritRank';
    static override of<A extends Address>(layout: A): LaidOut<abstract new <P = void>() => TabMeritRank<P, A>> {
        return laidOut(this, layout);
    }

    /** 1: the player's own force; 2: everybody. */
    protected abstract readonly type: number;

    protected override async requestRankData(
        asked: { page: number; size: number },
        how?: 'quietly',
    ): Promise<RankPage | null> {
        const reply = await this.ask(RequestCenterCityRank, { ...asked, type: this.type }, how);
        // A missing reply passes through as it is, so the base gets no page; otherwise the entries
        // are offered again as rows, the name that RankPage asks for.
        return reply && { ...reply, rows: reply.tlCmdCenterCityRank };
    }

    protected override renderListItem(
        index: number,
        row: Com<'ui://首府战/组件_首府战_排行_行'>,
        one: CmdCenterCityRank,
    ): void {
        super.renderListItem(index, row, one);
        row.tm('文本_战功').text = String(one.achievement);
    }
}
