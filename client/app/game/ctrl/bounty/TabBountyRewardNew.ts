/*
 * Draws every level of the pass in one virtual list, with a preview of the next milestone beside
 * it. updateView is the one way to redraw: it waits for the PassState, stores it for
 * renderListItem, and then fills the list and the preview. Entering also scrolls to where the
 * player left off, while later updates leave the scroll position alone.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import {
    askPassState,
    drawLevel,
    drawPreview,
    drawTaking,
    followPass,
    milestoneAfter,
    type PassState,
} from './passLevels';

/** All levels of the pass: what was taken, what waits, and the next one that is worth waiting for. */
export class TabBountyRewardNew extends GameTab.of('ui://Zur/组件_Zur_奖励_新') {
    static override readonly __cname = 'TabBountyRewardNew';
    private state: PassState = { level: 0, isActive: false, taken: new Map() };

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.renderListItem);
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
        if (this.destroyed || !state) return;
        this.state = state;
        const { ModelBounty } = DI.ModelMgr;
        // Filled before any scrolling, so that the row to scroll to exists.
        this.com.tm('list').update(ModelBounty.tlBountyLevel);
        if (isDefault) this.switchToDefaultPage();
        // At level 60 this looks for level 70, and near the end for the last level. With no levels
        // loaded nothing is found, and the preview stays as it was.
        const next = ModelBounty.tlBountyLevel.find((row) => row.level === milestoneAfter(state.level, this.lastLevel));
        if (!next) return;
        drawLevel(this.com.tm('next_tips'), next);
        drawPreview(this.com.tm('next_tips'), next);
    }

    /**
     * The number of rows stands for the highest level, which holds as long as levels count from 1
     * without gaps.
     */
    private get lastLevel(): number {
        return DI.ModelMgr.ModelBounty.tlBountyLevel.length;
    }

    /** To the first level that still has something to give. */
    private switchToDefaultPage(): void {
        const { isActive, taken } = this.state;
        let done = 0;
        // The last level is left out, so the count never goes past the last index. With levels 1
        // to 3 finished it is 3, the zero-based index of level 4.
        for (let level = 1; level < this.lastLevel; level++) {
            const state = taken.get(level) ?? 0;
            // Without activation the basic reward alone finishes a level, since its second row
            // can't be taken yet.
            if (state === 2 || (state === 1 && !isActive)) done++;
        }
        this.com.tm('list').scrollToView(done, false, isActive);
    }

    private renderListItem(_: number, item: Com<'ui://Zur/组件_Zur_奖励_等级'>, row: RefRows['bountyLevel_1']): void {
        drawTaking(this, item, row, this.state, () => void this.updateView());
    }
}

export const ProxyTabBountyRewardNew = GameTabProxy.of('ProxyTabBountyRewardNew', TabBountyRewardNew);
