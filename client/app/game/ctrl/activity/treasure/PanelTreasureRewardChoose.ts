/*
 * Lets the player fill a fixed number of places for each quality from the prizes of the season.
 * `init` sorts the ids it is given into `chosen`, a click changes the list of one quality and
 * redraws it, and the OK button sends all ids at once. Until then nothing reaches the server, so
 * closing the panel earlier drops the changes. Quality 1 stands at index 0 in `chosen`, `numbers`
 * and `NAMES`, but the components are named from 1.
 */
import type { Com } from '#platform/ui/Com';
import { StringUtil } from '#framework/utils/StringUtil';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestEndTreasureChoice } from '#app/generated/requestMsg/RequestActivityMsg';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

type Row = RefRows['endTreasure'];

const NAMES = ['普通奖励', '精良奖励', '珍稀奖励'];

/** The player chooses the prizes of the wheel: so many of each quality. Loaded with those that stand there. */
export class PanelTreasureRewardChoose extends GamePanel.of('ui://活动_末日宝藏/组件_选择奖励')<readonly number[]> {
    static override readonly __cname = 'PanelTreasureRewardChoose';
    /** By quality, in the order in which they were chosen. */
    private chosen: Row[][] = [];

    override init(ids: readonly number[]): void {
        // Each id handed in must be in the table; the lines below read the rows without a check.
        const now = ids.map((id) => DI.Ref.RefMgrendTreasure.getRef('id', id)!);
        this.chosen = this.numbers.map((_, i) => now.filter(({ quality }) => quality === i + 1));
        for (const i of this.numbers.keys()) {
            this.com.tm(`list${i + 1}`).initVirtualList(this, this.drawPrize, this.onClickPrize);
            this.updateView(i);
        }
        this.com.tm('btn_ok').setClick(this.onClickOk, this);
    }

    /**
     * How many prizes each quality needs. Its length also decides how many lists are set up.
     */
    private get numbers(): readonly number[] {
        return DI.Ref.RefMgrshopConfig.getRef('key', 'endTreasureChoice').value;
    }

    private updateView(i: number): void {
        const pool = DI.Ref.RefMgrendTreasure.getTlRef('season', DI.ModelMgr.ModelServer.seasonOfRows) ?? [];
        const words = this.com.tm(`text_quality${i + 1}`);
        words.setVar('name', FW.G_W(NAMES[i]!)).setVar('num', this.chosen[i]!.length);
        words.setVar('total', this.numbers[i]!).flushVars();
        this.com.tm(`list${i + 1}`).update(pool.filter(({ quality }) => quality === i + 1));
    }

    private drawPrize(_: number, item: Com<'ui://活动_末日宝藏/组件_选择_物品'>, row: Row): void {
        const [{ resId, number } = { resId: 0, number: 0 }] = row.goods;
        item.tm('com_item').updateByRefId(resId, number);
        item.tm('text_name').text = DI.Ref.getRefNameById(resId);
        // Rows are compared by identity, here and in `onClickPrize`, so this needs the table to
        // hand out the same objects by id and by season.
        item.setSelectedPage('选中', this.chosen[row.quality - 1]!.includes(row) ? '是' : '否');
    }

    /** One too many takes the place of the first. */
    private onClickPrize(_: number, _item: Com, row: Row): void {
        const i = row.quality - 1;
        const others = this.chosen[i]!.filter((one) => one !== row);
        const isNew = others.length === this.chosen[i]!.length;
        // With two places and A, B chosen, a click on C gives B, C, as `slice` keeps the last two.
        // A click on A instead takes it out and leaves B.
        this.chosen[i] = isNew ? [...others, row].slice(-this.numbers[i]!) : others;
        this.updateView(i);
    }

    private async onClickOk(): Promise<void> {
        // Finds the first quality that isn't full and names it to the player; -1 means that all
        // are full.
        const lacking = this.numbers.findIndex((number, i) => this.chosen[i]!.length < number);
        if (lacking >= 0) {
            const words = FW.G_W('{0}还没选满');
            return DI.showTip(StringUtil.format(words, FW.G_W(NAMES[lacking]!)));
        }
        const reply = await this.ask(RequestEndTreasureChoice, { id: this.chosen.flat().map(({ id }) => id) });
        if (reply) this.unload();
    }
}

export const TreasureRewardChoose = GamePanelProxy.of('TreasureRewardChoose', PanelTreasureRewardChoose);
