/*
 * Shows the levels of a pass in fixed pages instead of one long scroll. Entering, returning to the
 * top and a bountyChange event all lead to updateView, which waits for a new PassState, stores it
 * and redraws. The stored state and the page number are shared by the list, the page text and the
 * row renderer. Only entering picks the page anew, so a player who has leafed on keeps his place
 * after taking a reward.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { askPassState, drawTaking, followPass, type PassState } from './passLevels';

const HEIGHT = 96;
const GAP = 8;

/** The levels of the older pass, as many on a page as the screen has room for. */
export class TabBountyReward extends GameTab.of('ui://Zur/组件_Zur_奖励') {
    static override readonly __cname = 'TabBountyReward';
    private page = 1;
    private state: PassState = { level: 0, isActive: false, taken: new Map() };

    private get rows(): readonly RefRows['bountyLevel_1'][] {
        return DI.Ref.RefMgrbountyLevel_1.getRefAll();
    }
    /** At least one, however little room there is. */
    private get pageSize(): number {
        // A row takes 104 with its gap, so a list 530 high holds 5 lines. Sideways there are two
        // rows to a line, which makes it 10.
        const lines = Math.max(Math.floor(this.com.tm('list').height / (HEIGHT + GAP)), 1);
        return this.isSideways ? 2 * lines : lines;
    }
    private get pages(): number {
        return Math.ceil(this.rows.length / this.pageSize);
    }

    override init(): void {
        const { com } = this;
        com.tm('list').initVirtualList(this, this.renderListItem);
        com.tm('按钮_上一页').setClick(this.onPrePageClick, this);
        com.tm('按钮_下一页').setClick(this.onNextPageClick, this);
        DI.DIEvent.addEvent(DIEventType.bountyChange, this, () => void this.updateView());
        followPass(this, this.com);
    }
    override enter(): void {
        void this.updateView(true);
    }
    override becomeTop(): void {
        void this.updateView();
    }

    private async updateView(isDefault = false): Promise<void> {
        const state = await askPassState();
        // The tab may have been destroyed during the wait. Without an answer the last state stays
        // drawn.
        if (this.destroyed || !state) return;
        this.state = state;
        if (isDefault) this.page = this.pageWithReward();
        this.updateList();
    }

    /** The one with the first reward that can be taken, or with the level that comes next. */
    private pageWithReward(): number {
        const { level, isActive, taken } = this.state;
        const full = isActive ? 2 : 1;
        // With level 12, no activation and every basic reward taken, the first match is level 13
        // at index 12. At 5 rows a page that gives page 3. If nothing matches, -1 is raised to 0
        // and page 1 opens.
        const first = this.rows.findIndex((row) => row.level > level || (taken.get(row.level) ?? 0) < full);
        return Math.floor(Math.max(first, 0) / this.pageSize) + 1;
    }

    private onPrePageClick(): void {
        if (this.page > 1) this.page--;
        this.updateList();
    }
    private onNextPageClick(): void {
        if (this.page < this.pages) this.page++;
        this.updateList();
    }

    private updateList(): void {
        const { page, pageSize } = this;
        this.com.tm('list').update(this.rows.slice((page - 1) * pageSize, page * pageSize));
        this.com.tm('text_page').text = `${page}/${this.pages}`;
    }

    private renderListItem(_: number, item: Com<'ui://Zur/组件_Zur_奖励_行'>, row: RefRows['bountyLevel_1']): void {
        // Its rows have the parts of the newer ones.
        drawTaking(
            this,
            item as Com as Com<'ui://Zur/组件_Zur_奖励_等级'>,
            row,
            this.state,
            () => void this.updateView(),
        );
    }
}

export const ProxyTabBountyReward = GameTabProxy.of('ProxyTabBountyReward', TabBountyReward);
