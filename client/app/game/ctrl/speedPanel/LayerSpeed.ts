/*
 * Lets the player choose a kind of speed-up item and an amount, and spends them through the proxy,
 * which knows the job's end and the request to send. A change of items or of the choice redraws
 * the list and sets the slider anew; the slider itself and the one-second timer only rewrite the
 * times. The end is asked from the proxy each time and not kept, so a job shortened elsewhere
 * shows at the next tick.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { itemType } from '#app/generated/refGen/RefEnum';
import { TimeUtil } from '#app/utils/TimeUtil';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import type { SpeedProxy } from './SpeedProxy';
import { countSpeedItems } from './speedUpRules';

type Item = RefRows['item'];

/** Spends speed-up items on a running job; it closes when the job is over. Follows the player's items. */
export class LayerSpeed extends GameLayer.of('ui://提示/组件_加速')<any> {
    static override readonly __cname = 'LayerSpeed';
    declare proxy: SpeedProxy<any>;
    private readonly items = DI.Ref.RefMgritem.getTlRef('type', itemType.speedUp) ?? [];
    private selected: Item | undefined;

    override init(): void {
        const { com } = this;
        com.tm('list_item').init(this, this.renderListItem, this.onClickItem);
        com.tm('slider_item_num').setOn('change', this.updateTime, this);
        com.tm('btn_use').setClick(this.onClickUse, this);
        DI.CacheMgr.setEventChange('CmdItem', this, this.onItems);
        this.toolSet.addTimer(1000, this.updateTime, this);
        this.onItems();
    }

    /** A kind that is used up makes way for the next. */
    private onItems(): void {
        const isOwned = ({ resId }: Item): boolean => this.getOwned(resId) > 0;
        // Keeps the choice while any of that kind are left, or else takes the first kind owned.
        // With none owned it falls back to the first row, so there is still a description, with a
        // slider that stays at 0.
        if (!this.selected || !isOwned(this.selected)) this.selected = this.items.find(isOwned) ?? this.items[0];
        this.updateView();
    }

    private getOwned(itemId: number): number {
        return Number(DI.Ref.getRefNumById(itemId));
    }

    private updateView(): void {
        this.com.tm('list_item').update(this.items);
        this.updateSelectInfo();
    }

    private renderListItem(_: number, row: Com<'ui://提示/组件_加速_道具'>, { resId }: Item): void {
        row.setSelectedPage('选中', resId === this.selected?.resId ? '是' : '否');
        row.tm('goods').updateByRefId(resId, this.getOwned(resId));
        row.tm('goods').grayed = !this.getOwned(resId);
    }

    private onClickItem(_index: number, _row: Com, item: Item): void {
        this.selected = item;
        this.updateView();
    }

    /** Suggests how many of the chosen items to use. */
    private updateSelectInfo(): void {
        const { selected } = this;
        this.com.tm('文本_道具描述').text = selected?.desc ?? '';
        // Seconds that one item takes off. Without a choice or an effect it is 0, and then both
        // counts are 0 as well.
        const unit = selected?.effects[0]?.time ?? 0;
        const owned = selected ? this.getOwned(selected.resId) : 0;
        const { max, suggested } = countSpeedItems(unit, owned, this.proxy.getEndTime(), TimeUtil.now());
        // With 7,300 seconds left and 99 one-hour items the slider goes up to 3 and starts at 2,
        // since the last 100 seconds aren't worth an hour.
        this.com.tm('slider_item_num').setRange(0, max, suggested);
        // Writes the texts for the new range without relying on the slider to report a change.
        this.updateTime();
    }

    private updateTime(): void {
        const left = (this.proxy.getEndTime() - TimeUtil.now()) / 1000;
        // An end time of 0, which stands for no job, ends up here too.
        if (left <= 0) {
            this.unload();
            return;
        }
        const { com } = this;
        const { value, max } = com.tm('slider_item_num');
        // In seconds, like `left`: two one-hour items save 7,200, so 7,300 become 100.
        const saved = value * (this.selected?.effects[0]?.time ?? 0);
        com.tm('text_use_item_count').setVar('use', value).setVar('max', max).flushVars();
        com.tm('text_time').text = TimeUtil.timeSec2HMSStr(left);
        com.tm('text_time_after').text = TimeUtil.timeSec2HMSStr(left - saved);
        com.tm('btn_use').enabled = value > 0;
    }

    private async onClickUse(): Promise<void> {
        // The button is enabled only above 0, and the slider can't get there without a chosen
        // item, which is why the `!` holds.
        await this.proxy.speedUp({ resId: this.selected!.resId, number: this.com.tm('slider_item_num').value });
        // The panel may have closed while the server was answering, for instance because the job
        // ended; its parts must not be touched then.
        if (this.isValid) this.updateSelectInfo();
    }
}
