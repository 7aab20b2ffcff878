/*
 * Shows the ladder in pages and starts challenges, purchases of further tries and the search for
 * other rivals. The last reply is kept in index; the head, the rows and the checks before a
 * challenge or a purchase read from it, and showPage picks from it the part that is in sight. A
 * challenge first asks the server whether the rival still holds his place and then opens the
 * line-up with all it needs. Tries and places are not changed locally: after a challenge or a
 * purchase the ladder is asked for anew.
 */
import { NOBODY } from '#app/game/model/world/cityRules';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdCompeteIndexRspMsg, CmdCompeteRoleInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    RequestCompeteBuy,
    RequestCompeteChallenge,
    RequestCompeteIndex,
    RequestCompeteRefresh,
} from '#app/generated/requestMsg/RequestCompeteMsg';
import { endOfLadder, neutralPower, openPlaces, priceOfChallenge } from '#app/game/model/duplicateArena/ladderRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { eventHours } from '#app/utils/eventRules';
import { getSaveBattleList } from './lastLineUp';

/** The page of those whom the player can challenge; those before it show the top. */
const RIVALS = 4;
/**
 * Rows on each of the pages before RIVALS, so pages 1 to 3 cover the first 30 of the top list.
 */
const PAGE = 10;
const [SECOND, COOL_DOWN] = [1000, 3000];

/** The ladder: the player's place, the rivals whom he can challenge, and who stands at the top. */
export class LayerDuplicateArenaMain extends GameLayer.of('ui://竞技场/组件_竞技场_挑战') {
    static override readonly __cname = 'LayerDuplicateArenaMain';
    protected override readonly _ruleKey = 'jingjichang';
    /**
     * Undefined until the first reply; buy and goToBattlePlayer do nothing before that.
     */
    private index: CmdCompeteIndexRspMsg | undefined;
    private rows: readonly CmdCompeteRoleInfo[] = [];
    private indexPage = RIVALS;
    /**
     * Milliseconds that the refresh button stays locked. Between two countdowns it rests at
     * COOL_DOWN, ready for the next one.
     */
    private refreshInterval = COOL_DOWN;

    override init(): void {
        const { com } = this;
        com.tm('list').initVirtualList(this, this.renderItemList);
        com.tm('按钮_上一页').setClick(() => this.showPage(this.indexPage - 1), this);
        com.tm('按钮_下一页').setClick(() => this.showPage(this.indexPage + 1), this);
        com.tm('按钮_刷新').setClick(this.onClickRefresh, this);
        com.tm('按钮_购买').setClick(this.buy, this);
        com.tm('按钮_商店').setClick(() => DI.CtrlMgr.CtrlShop.openLayerShopMain('ProxyTabShopArena'), this);
        com.tm('按钮_奖励').setClick(this.showRewards, this);
        com.tm('按钮_记录').setClick(this.openRecords, this);
        com.tm('按钮_刷新').title = FW.G_W('立即刷新');
        // Draws an empty list at first, as no reply is there yet; askServer fills it later.
        this.showPage(RIVALS);
    }

    /** Where everybody stands now. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestCompeteIndex, {}, how);
        if (!reply) return false;
        this.index = reply;
        this.updateHead();
        // Keeps the page that the player is on, so a refresh in the background does not throw him
        // back to the rivals.
        this.showPage(this.indexPage);
        return true;
    }

    private updateHead(): void {
        const { challengeTimes = 0, ranking = 0 } = this.index ?? {};
        // A place at or beyond the end of the ladder means that the player is not on it.
        const isIn = ranking < endOfLadder(DI.Ref);
        this.com.tm('文本_我的排名').text = isIn
            ? StringUtil.format(FW.G_W('我的排名：{0}'), ranking)
            : FW.G_W('我的排名：未上榜');
        const color = challengeTimes > 0 ? '#52a731' : '#cb3737';
        const text = FW.G_W('今日剩余次数：[color={0}]{1}[/color]');
        this.com.tm('文本_次数').text = StringUtil.format(text, color, challengeTimes);
    }

    private showPage(page: number): void {
        // Keeps the page within 1 and RIVALS, so the buttons may simply pass one less or one more.
        this.indexPage = Math.min(Math.max(page, 1), RIVALS);
        const { tlCmdCompeteRoleInfo = [], tlCmdCompeteRefreshInfo = [] } = this.index ?? {};
        // Page 2 starts at 10 and takes the rows 10 to 19, the eleventh to the twentieth of the
        // top. The page of rivals has a list of its own and is not cut.
        const from = PAGE * (this.indexPage - 1);
        this.rows = this.indexPage === RIVALS ? tlCmdCompeteRefreshInfo : tlCmdCompeteRoleInfo.slice(from, from + PAGE);
        this.com.setSelectedPage('页', String(this.indexPage) as '1');
        this.com.tm('按钮_上一页').visible = this.indexPage > 1;
        this.com.tm('按钮_下一页').visible = this.indexPage < RIVALS;
        this.com.tm('list').update(this.rows);
    }

    renderItemList(_: number, item: Com<'ui://竞技场/组件_竞技场_玩家'>, row: CmdCompeteRoleInfo): void {
        const { roleId, name, avatar, ranking, infactPower, tlHeroResId } = row;
        // A force of 0 counts as NOBODY, which marks a neutral rival. For such a row tlHeroResId
        // holds ids of armies instead of heroes, so both the power and the portraits are looked up
        // by way of the armies.
        const force = row.force || NOBODY;
        const isOwn = this.isOwn(row);
        const power = force === NOBODY ? neutralPower(tlHeroResId, DI.Ref) : infactPower;
        item.tm('文本_战力').text = BigNum.shortNum(power);
        item.tm('文本_排名').text = ranking < endOfLadder(DI.Ref) ? String(ranking) : FW.G_W('未上榜');
        item.tm('文本_名称').text = name;
        const heroes = item.tm('list_hero');
        heroes.init(this, (__, place, heroId: number) => place.tm('hero').updateByRefId(heroId));
        heroes.update(tlHeroResId.map((id) => (force === NOBODY ? DI.Ref.RefMgrarmy.getRef('id', id)!.heroResId : id)));
        item.tm('com_item_player').updateHead(avatar);
        item.tm('com_item_player').setClick(() => {
            // Rows without a positive roleId have no player whose details could be shown.
            if (roleId > 0) DI.CtrlMgr.CtrlTip.showPlayerInfo(roleId);
        }, this);
        item.tm('组件_阵营').updateByRefId(force);
        item.setSelectedPage('阵营', String(force) as '1');
        item.setSelectedPage('自己', isOwn ? '是' : '否');
        // Set for every row that is drawn, to true or false, because a virtual list uses its items
        // again for other rows. The top pages are just for looking, so the button stays hidden
        // there.
        item.tm('按钮_挑战').visible = !isOwn && this.indexPage === RIVALS;
        item.tm('按钮_挑战').setClick(() => void this.goToBattlePlayer(row), this);
    }

    private readonly isOwn = ({ roleId }: CmdCompeteRoleInfo): boolean => roleId === DI.CacheMgr.getCmdRole()?.id;

    /** Shows both line-ups, unless somebody else stands there by now. */
    async goToBattlePlayer({ roleId, name, ranking, tlHeroResId }: CmdCompeteRoleInfo): Promise<void> {
        // Held on to for the whole call: askAnew below may replace this.index during the wait,
        // while the places sent and the places handed to the line-up should belong to the same
        // state.
        const { index } = this;
        if (!index) return;
        if (!index.challengeTimes) {
            DI.showTip(FW.G_W('今日次数已用完，可以再买一次'));
            return this.buy();
        }
        const places = { rankIng: ranking, myRanking: index.ranking };
        const reply = await this.ask(RequestCompeteChallenge, places);
        if (!reply) return;
        // Not awaited, as the line-up need not wait for it. It also runs when the rival has
        // changed, so the list behind the tip shows who stands there now.
        void this.askAnew();
        if (reply.isChange) return DI.showTip(FW.G_W('该玩家排名已发生变化！'));
        const arena = await DI.CtrlMgr.getCtrlDuplicateArena();
        arena.openLayerSelectHero({
            rankIng: ranking,
            myRank: index.ranking,
            rivalName: name,
            isNpc: reply.isNpc,
            tlHeroResId: getSaveBattleList(),
            tlEnemys: reply.isNpc ? tlHeroResId : reply.tlCmdCompeteHeroInfo,
            isSweep: ranking > index.ranking && !index.tlSweepRole.includes(roleId),
            maxSelectHeroSum: openPlaces(DI.CacheMgr.getCmdRole()!.militaryRank, DI.Ref),
        });
    }

    // ---- more challenges, other rivals

    private buy(): void {
        if (!this.index) return;
        const { purchaseTimes } = this.index;
        const most = DI.Ref.RefMgrcompeteConfig.getRef('key', 'purchaseTimes').value;
        if (purchaseTimes >= most) return DI.showTip(FW.G_W('今日购买次数已用完，明天再来'));
        // The price depends on how many tries were bought before, so it is taken from the latest
        // index.
        const price = priceOfChallenge(purchaseTimes, DI.Ref);
        const { ModelRole } = DI.ModelMgr;
        if (!ModelRole.isPropertyOKById(price, roleProperty.diamond, true)) return;
        ModelRole.spendDiamonds(
            FW.G_W('购买1次挑战'),
            price,
            async () => {
                // The new number of tries is fetched from the server, and just when the purchase
                // went through.
                if (await this.ask(RequestCompeteBuy)) await this.askAnew();
            },
            true,
        );
    }

    async onClickRefresh(): Promise<void> {
        // Clears every timer of this toolSet, so that two countdowns never run at once. Another
        // timer kept in the same toolSet would be stopped as well.
        this.toolSet.removeAllTimer();
        this.toolSet.addTimer(SECOND, this.refreshButtonState, this);
        // Called at once so that the button locks on the tap and not a second later. The lock
        // begins before the request, so a failed one costs the wait too.
        this.refreshButtonState();
        const reply = await this.ask(RequestCompeteRefresh);
        if (!reply || !this.index) return;
        // The reply's fields replace those of the same name, and the rest of index, such as the
        // tries, stays.
        this.index = { ...this.index, ...reply };
        this.showPage(RIVALS);
    }

    /** Each second after a refresh, until the next one is free. */
    refreshButtonState(): void {
        const button = this.com.tm('按钮_刷新');
        const isFree = this.refreshInterval <= 0;
        button.title = isFree ? FW.G_W('立即刷新') : `${this.refreshInterval / SECOND}S`;
        button.enabled = isFree;
        button.grayed = !isFree;
        if (isFree) {
            // One second too many on purpose, as the line at the end takes it off again. The calls
            // thus show 3S, 2S and 1S, and the fourth frees the button and leaves 3000 for the
            // next round.
            this.refreshInterval = COOL_DOWN + SECOND;
            this.toolSet.removeAllTimer();
        }
        this.refreshInterval -= SECOND;
    }

    private async openRecords(): Promise<void> {
        const arena = await DI.CtrlMgr.getCtrlDuplicateArena();
        // The player may have closed the ladder while the controller was being fetched.
        if (this.isValid) arena.duplicateArenaRecord.load();
    }

    private showRewards(): void {
        const hint = FW.G_W('每天{0}:00按当时的排名发放');
        DI.CtrlMgr.CtrlCampaign.rankReward.load({
            hint: StringUtil.format(hint, eventHours.ladderPays),
            rows: DI.Ref.RefMgrcompeteRanking.getRefAll(),
            place: this.getMyRank(),
        });
    }

    /** The player's place; 0 before it is known. */
    getMyRank(): number {
        return this.index?.ranking ?? 0;
    }

    /** The button that challenges the first rival, as far as he is in sight. */
    guide_challenge(): Com | null {
        const first = this.rows.findIndex((row) => !this.isOwn(row));
        if (first < 0) return null;
        // A virtual list has items just for the rows near the view, so the row is scrolled into
        // sight before its item is asked for.
        this.com.tm('list').scrollToView(first);
        return this.com.tm('list').itemOf(first)?.tmone<Com>('按钮_挑战') ?? null;
    }
}

/** The tutorial asks it whom to challenge. */
export class DuplicateArenaMain extends GameLayerProxy {
    static override readonly __cname = 'DuplicateArenaMain';
    /**
     * Written as a class, not made with GameLayerProxy.of, because it adds a method that reaches
     * into the layer.
     */
    getUIClass() {
        return LayerDuplicateArenaMain;
    }

    guide_challenge(): Com | null {
        return this.ui?.guide_challenge() ?? null;
    }
}
