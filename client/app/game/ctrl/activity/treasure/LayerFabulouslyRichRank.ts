/*
 * Draws a ranking that loads page by page, together with the player's own place, points and reward
 * steps. `askServer` fetches the loaded pages anew and replaces the rows, while `loadMore` adds
 * one page when the list is pulled up. Both pass the figures to `take` and the rows to `show`, and
 * both rely on `page`. Claiming a step redraws only the steps.
 */
import type { Com } from '#platform/ui/Com';
import { FW } from '#framework/FW';
import type { CmdFabulouslyRichRspMsg, CmdRankFabulouslyRich } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestFabulouslyRichReward } from '#app/generated/requestMsg/RequestActivityMsg';
import { RequestFabulouslyRich } from '#app/generated/requestMsg/RequestRankMsg';
import { followRun } from '#app/game/ctrl/activityCommon/followRun';
import { drawRankRow } from '#app/game/uiBase/drawRankRow';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { rewardOfPlace } from '#app/ref/goodsRules';
import { drawSteps } from './drawSteps';

/**
 * Rows on a page. Both requests must use the same size, or their page numbers would cut the
 * ranking at different places.
 */
const SIZE = 10;

/** Who pays and spends the most diamonds within a day. The ranking grows as the player pulls it up. */
export class LayerFabulouslyRichRank extends GameLayer.of('ui://活动_富可敌国/组件_富可敌国') {
    static override readonly __cname = 'LayerFabulouslyRichRank';
    protected override readonly _ruleKey = 'fukediguo';
    private rows: readonly CmdRankFabulouslyRich[] = [];
    /** The last page that is there. */
    private page = 1;
    /**
     * Starts equal to `page`, so a pull before the first reply asks for nothing.
     */
    private totalPage = 1;
    private integral = 0;
    private isAsking = false;

    override init(): void {
        const { com } = this;
        com.tm('list').initVirtualList(this, this.drawRow, (_index, _row, { roleId }: CmdRankFabulouslyRich) =>
            DI.CtrlMgr.CtrlTip.showPlayerInfo(roleId),
        );
        com.tm('list').setOn('pullUp', () => void this.loadMore(), this);
        com.tm('按钮_查看').setClick(() => DI.CtrlMgr.CtrlActivity.openFabulouslyRichRankReward(), this);
        followRun(this, 'fabulouslyRich', com.tm('文本_时间'));
        followPurchases(this);
        DI.ModelMgr.ModelActivity.watchRun('fabulouslyRich');
    }

    /** All pages that were there, from the first one on. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        // Gathered apart from `this.rows`, so if one page fails the old list stays as it was.
        const rows: CmdRankFabulouslyRich[] = [];
        for (let page = 1; page <= this.page; page++) {
            const reply = await this.ask(RequestFabulouslyRich, { page, size: SIZE }, how);
            if (!reply) return false;
            rows.push(...reply.tlCmdRankFabulouslyRich);
            // Replies of pages in between don't redraw the place, the points and the steps.
            if (page === this.page || page >= reply.totalPage) this.take(reply);
        }
        this.show(rows);
        return true;
    }

    private async loadMore(): Promise<void> {
        // A second pull during a request would ask for the same page again and raise `page` twice.
        // With page 2 of 3 loaded, one pull asks for page 3 and the next one stops here.
        if (this.isAsking || this.page >= this.totalPage) return;
        this.isAsking = true;
        const reply = await this.ask(RequestFabulouslyRich, { page: this.page + 1, size: SIZE });
        this.isAsking = false;
        if (!reply) return;
        // Raised only after a reply, so a page that failed is asked for again at the next pull.
        this.page++;
        this.take(reply);
        this.show([...this.rows, ...reply.tlCmdRankFabulouslyRich]);
    }

    /** Nobody stands there twice, though places may have changed between two pages. */
    private show(rows: readonly CmdRankFabulouslyRich[]): void {
        const seen = new Set<number>();
        // `seen.add` returns the set, which is truthy, so the last term both notes the player and
        // keeps the row. The first row of a player wins: roleIds 7, 8, 7 become 7, 8. Rows with
        // index -1 are dropped.
        this.rows = rows.filter(({ index, roleId }) => index !== -1 && !seen.has(roleId) && seen.add(roleId));
        this.com.tm('list').update(this.rows);
    }

    /**
     * A reply without `integral` counts as 0 points, and a `myIndex` of 0 or none is written as
     * not ranked.
     */
    private take({ myIndex, totalPage, integral = 0, tlCmdFabulouslyRichState }: CmdFabulouslyRichRspMsg): void {
        [this.totalPage, this.integral] = [totalPage, integral];
        this.com
            .tm('文本_名次')
            .setVar('rank', myIndex ? String(myIndex) : FW.G_W('未上榜'))
            .flushVars();
        this.com.tm('文本_我的积分').setVar('num', integral).flushVars();
        this.updateRewards(tlCmdFabulouslyRichState);
    }

    private updateRewards(states: CmdFabulouslyRichRspMsg['tlCmdFabulouslyRichState']): void {
        // A step counts as taken only if the server lists it with status 1; a step it doesn't list
        // is not taken.
        const isTaken = (id: number): boolean => states.some(({ resId, status }) => resId === id && status === 1);
        const rows = DI.Ref.RefMgrfabulouslyRichReward.getRefAll();
        drawSteps(this.com, rows, this.integral, isTaken, (id) => this.takeReward(id));
    }

    private async takeReward(id: number): Promise<void> {
        const reply = await this.ask(RequestFabulouslyRichReward, { id });
        if (!reply) return;
        this.updateRewards(reply.tlCmdFabulouslyRichState);
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }

    private drawRow(_: number, row: Com<'ui://活动_富可敌国/组件_富可敌国_行'>, one: CmdRankFabulouslyRich): void {
        const { index, value } = one;
        drawRankRow(row, one);
        // Places 1, 2 and 3 get pages 0, 1 and 2; each place from 4 on gets page 3.
        row.setSelectedIndex('宝箱类型', Math.min(index, 4) - 1);
        row.tm('文本_积分').text = `${FW.G_W('积分:')}${value}`;
        const rewards = rewardOfPlace(index, DI.ModelMgr.ModelActivity.getRoundReward());
        row.tm('load').visible = rewards.length > 0;
        // Set at each drawing, so the click uses the rewards of the row's present place. A place
        // without rewards opens the list of all rewards instead of a preview.
        row.tm('按钮_奖励预览').setClick(() => {
            if (rewards.length) DI.CtrlMgr.CtrlTip.showRewardSee({ rewards });
            else DI.CtrlMgr.CtrlActivity.openFabulouslyRichRankReward();
        }, row);
    }
}

export const ProxyLayerActivityFabulously = GameLayerProxy.of('ProxyLayerActivityFabulously', LayerFabulouslyRichRank);
