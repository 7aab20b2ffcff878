/*
 * Shortens the marches of the chosen teams with an item, or with diamonds in its place. `chosen`
 * holds the leaders' ids: a tap toggles one, and `updateView` drops those whose march is gone. A
 * press on an item goes through the checks in `use`, then `spendDiamonds`, whose callback
 * `speedUp` sends the request; changed march and item records redraw the screen. The tutorial's
 * subclass takes its marches from elsewhere and alters their end times itself, without a request.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdMarch } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestWorldMarchSpeed } from '#app/generated/requestMsg/RequestWorldMsg';
import { fillList } from '#app/game/uiBase/fillList';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';

/** Two presses in a shorter time count as one. */
const GUARD = 500;

type TeamRow = Com<'ui://战斗编队/组件_行军加速_队伍'>;

/** Brings marching teams to their cities sooner, for items or diamonds. */
export class LayerBattleFormationSpeedUp<Params = number | undefined> extends GameLayer.of(
    'ui://战斗编队/组件_战斗编队_行军加速',
)<Params> {
    static override readonly __cname: string = 'LayerBattleFormationSpeedUp';
    private readonly chosen = new Set<number>();
    private pressedAt = 0;

    override init(params: Params): void {
        const { com } = this;
        const heroId = this.heroIn(params);
        // The team the layer was opened for starts out chosen; without one the player has to tap a
        // team first.
        if (heroId) this.chosen.add(heroId);
        com.tm('list').init(this, this.renderTeam, (_index, _row, { heroResId }: CmdMarch) => this.toggle(heroResId));
        com.tm('list_item').init(this, this.renderItem);
        // Each second only the countdown texts are rewritten, not the whole list.
        this.toolSet.addTimer(1000, this.updateTime, this);
        followRecords(this, ['CmdMarch', 'CmdItem'], this.updateView);
        this.updateView();
    }

    /**
     * The cast fits only the default `Params`, a plain hero id; a subclass with other parameters
     * has to override this.
     */
    protected heroIn(params: Params): number | undefined {
        return params as number | undefined;
    }
    protected getMarches(): readonly CmdMarch[] {
        return DI.ModelMgr.ModelMarch.getSelfTlCmdMarch();
    }

    protected updateView(): void {
        const marches = this.getMarches();
        // Otherwise `speedUp` would go on sending the id of a hero who has already arrived. A Set
        // allows deleting the current element while it is looped over.
        for (const id of this.chosen) if (!marches.some(({ heroResId }) => heroResId === id)) this.chosen.delete(id);
        fillList(this, marches);
        this.com.tm('list_item').update(DI.Ref.RefMgrgameConfig.getRef('key', 'marchSpeedUpItemList').value);
    }

    // ---- the teams

    private renderTeam(_: number, row: TeamRow, march: CmdMarch): void {
        const hero = DI.CacheMgr.getCmdHero(march.heroResId);
        row.tm('com_item_hero').updateByCmdX(hero ?? { resId: march.heroResId });
        row.tm('文本_名字').text = DI.Ref.getRefNameById(march.heroResId);
        // The last city of the route is the goal: for [3, 7, 12] the row names city 12.
        const city = DI.Ref.RefMgrcity.getRef('id', march.tlCityId.at(-1)!);
        row.tm('文本_目标').text = StringUtil.format(FW.G_W('前往 {0}'), city?.name ?? '');
        row.setSelectedPage('选中', this.chosen.has(march.heroResId) ? '是' : '否');
        drawTime(row, march);
    }

    private toggle(heroId: number): void {
        // `delete` returns false if the id wasn't there, and just then it is added.
        if (!this.chosen.delete(heroId)) this.chosen.add(heroId);
        this.updateView();
    }

    private updateTime(): void {
        this.getMarches().forEach((march, i) => {
            // Rows and marches are matched by place, so `getMarches` must keep the order the list
            // was filled with.
            const row = this.com.tm('list').itemOf(i) as TeamRow | undefined;
            if (row) drawTime(row, march);
        });
    }

    // ---- the items

    protected renderItem(index: number, row: Com<'ui://战斗编队/组件_行军加速_道具'>, itemResId: number): void {
        const owned = Number(DI.Ref.getRefNumById(itemResId));
        // The price depends on the place in `marchSpeedUpItemList`: the first item takes
        // `marchSpeedCost`, later ones `marchSuperSpeedCost`.
        const price = DI.Ref.RefMgrgameConfig.getRef('key', index ? 'marchSuperSpeedCost' : 'marchSpeedCost').value;
        row.tm('goods').updateByRefId(itemResId);
        row.tm('文本_名字').text = DI.Ref.getRefNameById(itemResId);
        row.tm('文本_数量').text = StringUtil.format(FW.G_W('拥有 {0}'), owned);
        row.setSelectedPage('拥有', owned ? '是' : '否');
        row.tm('按钮_购买.文本_价格').text = String(price);
        row.tm('按钮_使用').setClick(() => this.use(itemResId, 0), this);
        row.tm('按钮_购买').setClick(() => this.use(itemResId, price), this);
    }

    /** `price`: diamonds, for whoever has no such item. */
    protected use(itemResId: number, price: number): void {
        const now = TimeUtil.now();
        // One time for all items and both buttons. After a press at 1000, one at 1499 is dropped
        // and one at 1500 counts; a dropped press doesn't extend the wait.
        if (now - this.pressedAt < GUARD) return;
        this.pressedAt = now;
        const { ModelRole } = DI.ModelMgr;
        // A price of 0 means an owned item is used, which needs no diamonds.
        if (price > 0 && !ModelRole.isPropertyOKById(price, roleProperty.diamond, true)) return;
        if (!this.chosen.size) return DI.showTip(FW.G_W('请选择要加速的队列'));
        ModelRole.spendDiamonds({ resId: itemResId, number: 1 }, price, () => void this.speedUp(itemResId));
    }

    private async speedUp(itemResId: number): Promise<void> {
        const reply = await this.ask(RequestWorldMarchSpeed, { tlHeroResId: [...this.chosen], itemResId });
        if (reply) DI.showTip(FW.G_W('加速成功'));
    }
}

function drawTime(row: TeamRow, { endTime }: CmdMarch): void {
    // Milliseconds become seconds, and a march past its end shows zero instead of a negative time.
    row.tm('文本_倒计时').text = TimeUtil.timeSec2HMSStr(Math.max(endTime - TimeUtil.now(), 0) / 1000);
}

export const BattleFormationSpeedUp = GameLayerProxy.of('BattleFormationSpeedUp', LayerBattleFormationSpeedUp);

interface GuideMarch {
    /** Who leads it. */
    resId: number;
    /** So many uses bring it home. */
    times: number;
}

/** The same in the tutorial, whose marches only this device knows. */
class LayerGuideBattleFormationSpeedUp extends LayerBattleFormationSpeedUp<GuideMarch> {
    static override readonly __cname = 'LayerGuideBattleFormationSpeedUp';
    private used = 0;

    protected override heroIn({ resId }: GuideMarch): number {
        return resId;
    }
    /** It costs nothing here. */
    protected override renderItem(
        index: number,
        row: Com<'ui://战斗编队/组件_行军加速_道具'>,
        itemResId: number,
    ): void {
        // Has to run first, since it sets the same page by the number owned. The click handlers it
        // installs reach the `use` below.
        super.renderItem(index, row, itemResId);
        row.setSelectedPage('拥有', '是');
    }
    protected override getMarches(): readonly CmdMarch[] {
        return DI.ModelMgr.ModelMarch.tlGuideCmdMarch;
    }
    protected override use(): void {
        const { ModelMarch } = DI.ModelMgr;
        const now = TimeUtil.now();
        // With `times` 3 and 80 seconds left, the first use leaves 40, the second 20, and the
        // third resets the march.
        if (++this.used >= this.proxy.initParams.times) ModelMarch.resetGuideMarch();
        else for (const march of ModelMarch.tlGuideCmdMarch) march.endTime -= (march.endTime - now) / 2;
        ModelMarch.isUpdateMarch = true;
        // The marches were changed in place without a server reply, so the redraw is called
        // directly.
        this.updateView();
    }

    /** The row of the first item. */
    guide_useCom(): Com | undefined {
        return this.com.tm('list_item').itemOf(0);
    }
}

export const GuideBattleFormationSpeedUp = GameLayerProxy.of(
    'GuideBattleFormationSpeedUp',
    LayerGuideBattleFormationSpeedUp,
);
