/*
 * Lists what a box can hold and marks the one thing chosen. PanelItemUseHelper runs the slider and
 * the request: it hands the number of boxes to updateList, which scales the amounts in the rows,
 * and fetches the choice through a callback when the button is tapped.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdItem } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { PanelItemUseHelper } from './PanelItemUseHelper';

type Content = RefRows['itemBoxPro'];

/** Opens boxes for the one thing in them that the player chooses. */
export class PanelItemUseSelect extends GamePanel.of('ui://背包/组件_选择宝箱')<{ cmdItem: CmdItem }> {
    static override readonly __cname = 'PanelItemUseSelect';
    private contents: readonly Content[] = [];
    private chosen = 0;

    override init({ cmdItem }: { cmdItem: CmdItem }): void {
        const { com } = this;
        const { resId } = cmdItem;
        this.contents = DI.Ref.RefMgritemBoxPro.getTlRef('boxResId', resId) ?? [];
        // The first content is chosen from the start, so the button has something to ask for even
        // before a row is tapped.
        this.chosen = this.contents[0]?.resId ?? 0;
        com.tm('text_name').text = DI.Ref.getRefNameById(resId) + FW.G_W('：选择一种奖励');
        // The list needs its renderer before the helper starts, because initListen calls
        // updateList at once.
        com.tm('list').init(this, this.renderListItem, (_index, _row, content: Content) => this.choose(content));
        new PanelItemUseHelper(
            this,
            cmdItem,
            (useNum) => this.updateList(useNum),
            () => this.chosen,
        ).initListen(1);
        com.toCenter();
    }

    private choose({ resId }: Content): void {
        this.chosen = resId;
        // Draws the rows again, so that the mark leaves the old choice and appears on the new one.
        this.com.tm('list').refreshVirtualList();
    }

    private times = 1;
    private updateList(useNum: number): void {
        // With the slider at 0 the rows still show what one box gives. A minNumber of 5 reads 5 at
        // 0 and at 1 box, and 15 at 3.
        this.times = Math.max(useNum, 1);
        this.com.tm('list').update(this.contents, Math.min(this.contents.length, 12));
    }

    private renderListItem(_: number, row: Com<'ui://背包/组件_选择宝箱_奖励'>, { resId, minNumber }: Content): void {
        row.tm('goods').updateByRefId(resId, minNumber * this.times);
        row.setSelectedPage('选中', resId === this.chosen ? '是' : '否');
    }
}

export const ItemUseSelect = GamePanelProxy.of('ItemUseSelect', PanelItemUseSelect);
