/*
 * Draws the technologies as rows of slots joined by lines, with a bar for the running research. A
 * change in the cached technologies redraws the lists; each slot drawn leaves its end time in a
 * map, and a one-second timer goes through that map and the bar instead of drawing the tree again.
 * Turning a page asks for one scroll to what can be researched, while other updates leave the
 * position alone. A wide window shows both pages side by side, a narrow one the chosen page.
 */
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import type { Obj } from '#platform/ui/Obj';
import type { Shape } from '#platform/ui/Shape';
import { tween, Tween } from '#platform/ui/tween';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { LevelUpType } from '#app/game/model/tech/ModelTech';
import { levelOf } from '#app/game/model/tech/techRules';
import type { TechRow } from '#app/game/model/tech/techTree';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { stretchRow } from '#app/game/uiBase/stretchRow';
import { TechLevel } from './PanelTechLevel';
import { showResearch } from './showResearch';

interface TechParams {
    /** The page of the tree, from 1. */
    branch: number;
}

export class Tech extends GameLayerProxy<TechParams | void> {
    static override readonly __cname = 'Tech';
    getUIClass() {
        return LayerTech;
    }

    override load(params: TechParams | void): boolean {
        // When the check refuses, load gives false and the window isn't opened.
        return DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('graduateScholl', true) && super.load(params);
    }
}

type Row = Com<'ui://科技/组件_科技_行'>;

const ROW_HEIGHT = 274;
/** Rows that stay above the one that the tree scrolls to, and the part of it that does. */
const ROWS_ABOVE = 2.7;
const SCROLL_TIME = 700;
/** The page of the tabs on which both are open. */
const BOTH = 2;
const LINE = 4;
const LIT = '#f5b64a';
const UNLIT = '#454c54';

/** The tree of technologies in two pages, and the research that runs. Loads what the server knows and follows it. */
export class LayerTech extends GameLayer.of('ui://科技/组件_科技')<TechParams | void> {
    static override readonly __cname = 'LayerTech';

    /**
     * Counted from 0, unlike TechParams.branch, so a window opened without parameters starts on
     * the second page.
     */
    private page = 1;
    /**
     * Good for one update: turnTo sets it and updateView clears it, so that a change in the data
     * doesn't move the list away from where the player is looking.
     */
    private isToScroll = true;
    /** When the research ends that a slot shows. */
    private readonly endTimes = new Map<Com, number>();
    /**
     * The last panel opened, which may have been closed since.
     */
    private levelPanel: InstanceType<typeof TechLevel> | undefined;

    override async initAsync(): Promise<void> {
        await DI.ModelMgr.ModelTech.requestTechInfo();
    }

    override init(params: TechParams | void): void {
        const { com } = this;
        for (const list of [com.tm('list'), com.tm('list_other')]) {
            list.initVirtualList(this, (index: number, row: Row, tech: TechRow) => {
                stretchRow(list, row, ROW_HEIGHT);
                // The row above tells where the lines start. The first row has none, and renderRow
                // touches it only if the row's lineType asks for lines.
                this.renderRow(row, tech, list.getItemData(index - 1));
            });
            // A finger on the list ends the automatic scroll, which would otherwise pull against
            // it.
            list.setOn('touchBegin', () => Tween.stopAll(this), this);
        }
        com.tm('togBtn.page0').setClick(this.page0, this);
        com.tm('togBtn.page1').setClick(this.page1, this);
        com.tm('com_running.btn_help').setClick(() => DI.ModelMgr.ModelTech.requestTechHelp(), this);
        com.tm('com_running.btn_speed').setClick(this.speedUp, this);
        DI.CacheMgr.setEventChange('CmdTech', this, this.updateView);
        this.toolSet.addTimer(1000, this.updateTimes, this);
        // Branch 1 is page 0.
        this.turnTo(params ? params.branch - 1 : this.page);
    }

    /** The lists in sight, each with the page that it shows: a wide window has room for both. */
    private get trees(): { list: List; rows: readonly TechRow[] }[] {
        const { com, isSideways, page } = this;
        const rowsOf = (at: number): readonly TechRow[] => DI.ModelMgr.ModelTech.getTlTechInfoByType(at + 1);
        if (!isSideways) return [{ list: com.tm('list'), rows: rowsOf(page) }];
        // Both pages are listed here, whichever one `page` names.
        return [com.tm('list'), com.tm('list_other')].map((list, at) => ({ list, rows: rowsOf(at) }));
    }

    override onViewResize(): void {
        super.onViewResize();
        // Turning the window can change how many lists are in sight, so tabs, rows and scroll are
        // all set again.
        this.turnTo(this.page);
    }

    private page0(): void {
        this.turnTo(0);
    }
    private page1(): void {
        this.turnTo(1);
    }
    private turnTo(page: number): void {
        this.page = page;
        this.com.tm('togBtn').setSelectedIndex('c_page', this.isSideways ? BOTH : page);
        this.isToScroll = true;
        this.updateView();
    }

    private updateView(): void {
        // Forgets the slots of the last drawing; drawTech enters them again as rows are drawn,
        // including those that scroll into sight later.
        this.endTimes.clear();
        for (const { list, rows } of this.trees) {
            list.update(rows);
            if (this.isToScroll) this.scrollToOpen(list, rows);
        }
        this.isToScroll = false;
        this.updateTimes();
    }

    /** To the first row with something to research, or else to the last that is open. */
    private scrollToOpen(list: List, rows: readonly TechRow[]): void {
        const { ModelTech } = DI.ModelMgr;
        // Counts the rows with something not locked, up to and including the first with something
        // to research. That is the row's place as long as no fully locked row comes before it.
        let count = 0;
        for (const { obj } of rows) {
            const types = obj.map((resId) => ModelTech.checkLevelUp(resId).levelUpType);
            if (types.some((type) => type !== LevelUpType.locked)) count++;
            if (types.includes(LevelUpType.now)) break;
        }
        // With four rows counted this is (4 - 2.7) * 274, about 356; with one or two it stays at
        // 0.
        const scrollY = Math.max(0, count - ROWS_ABOVE) * ROW_HEIGHT;
        // Each scroll starts from the top, so it runs downwards whatever the position was.
        list.scrollTop();
        tween(list, { scrollY }, SCROLL_TIME, { owner: this });
    }

    // ---- a row

    private renderRow(row: Row, { obj, lineType }: TechRow, above: TechRow): void {
        const techItem = row.tm('techItem');
        // The number of technologies picks the arrangement, and slotOf finds the slots by the same
        // number: the second of four is obj4_2.
        techItem.setSelectedPage('数量', String(obj.length));
        row.setSelectedPage('线', lineType);
        if (lineType !== '无') this.drawline(row.tm('line'), techItem, obj, above.obj);
        obj.forEach((resId, i) => this.drawTech(slotOf(techItem, obj, i), resId));
    }

    /** Leads from each technology above to those that need it, in the light once it is far enough. */
    private drawline(shape: Shape, techItem: Com, obj: readonly number[], above: readonly number[]): void {
        // Wipes what was drawn for the last row shown here; lines would pile up otherwise.
        const { height } = shape.clear();
        const middleOf = ({ x, width }: Obj): number => x + width / 2;
        const lines = obj.flatMap((resId, i) => {
            const to = middleOf(slotOf(techItem, obj, i));
            // Takes what the first level needs, and of that only what stands in the row directly
            // above; a need from further up gets no line.
            const needs = levelOf(resId, 1, DI.Ref)!.needPlayerTechLevel.filter((need) => above.includes(need.resId));
            return needs.map((need) => ({
                from: middleOf(slotOf(techItem, above, above.indexOf(need.resId))),
                to,
                isLit: DI.ModelMgr.ModelTech.getTechInfo(need.resId).level >= need.level,
            }));
        });
        // Unlit lines go first, so that a lit one lies on top where they share a stretch. Each
        // goes down half the height, across, and down the rest.
        for (const { from, to, isLit } of lines.toSorted((a, b) => Number(a.isLit) - Number(b.isLit)))
            shape.drawLines([from, 0, from, height / 2, to, height / 2, to, height], LINE, isLit ? LIT : UNLIT);
    }

    private drawTech(slot: Com, resId: number): void {
        const { ModelTech } = DI.ModelMgr;
        const { name, level, maxlevel, endTime } = ModelTech.getTechInfo(resId);
        const { levelUpType } = ModelTech.checkLevelUp(resId);
        slot.tm('text_name').text = name;
        slot.tm('text_number').text = `${level}/${maxlevel}`;
        slot.setSelectedPage('满级', level === maxlevel ? '是' : '否');
        slot.setSelectedPage('可研究', levelUpType === LevelUpType.now ? '是' : '否');
        slot.tm('item').updateByRefId(resId, levelUpType !== LevelUpType.locked);
        slot.setClick(() => this.openLevel(resId), this);
        // Keyed by slot and not by technology: a slot used again for another technology overwrites
        // its old entry, and no countdown is left behind.
        this.endTimes.set(slot, endTime);
        // Shows the right time at once, without waiting for the next tick.
        this.updateTime(slot);
    }

    private openLevel(resId: number): void {
        this.levelPanel = this.proxy.addPanel(TechLevel, { resId });
    }

    // ---- the research that runs

    private updateTimes(): void {
        for (const slot of this.endTimes.keys()) this.updateTime(slot);
        const { ModelTech } = DI.ModelMgr;
        const running = ModelTech.getLevelingCmdTech();
        const com = this.com.tm('com_running');
        com.setSelectedPage('状态', running ? '研究中' : '空闲');
        // In a wide window the trees need the height.
        this.com.setSelectedPage('进度', running || !this.isSideways ? '有' : '无');
        // The rest describes the running research and has nothing to read without one.
        if (!running) return;
        com.setSelectedPage('求助', ModelTech.checkIsShowHelpBtn() ? '有' : '无');
        com.tm('item').updateByRefId(running.resId);
        com.tm('text_name').text = ModelTech.getTechInfo(running.resId).name;
        showResearch(com.tm('bar_time'), running);
    }

    private updateTime(slot: Com): void {
        // The entry is there because drawTech sets it before it calls this, and updateTimes goes
        // through the map's own keys. An end time of 0 gives a negative rest, which hides the
        // countdown.
        const left = (this.endTimes.get(slot)! - TimeUtil.now()) / 1000;
        slot.setSelectedPage('倒计时', left > 0 ? '是' : '否');
        slot.tm('text_time').text = left > 0 ? TimeUtil.timeSec2HMSStr(left) : '';
    }

    private speedUp(): void {
        const running = DI.ModelMgr.ModelTech.getLevelingCmdTech();
        // The id is the whole parameter of TechSpeed. Nothing opens if the research has ended in
        // the meantime.
        if (running) DI.CtrlMgr.CtrlCommon.techSpeed.load(running.resId);
    }

    // ---- for the tutorial

    /** The slot of a technology in sight, or brought there from further up or down. */
    guide_getTechItem(resId: number): Com | null {
        const has = ({ obj }: TechRow): boolean => obj.includes(resId);
        // Looks only at the pages in sight: in a narrow window a technology of the other page
        // gives null.
        const tree = this.trees.find(({ rows }) => rows.some(has));
        if (!tree) return null;
        const { list, rows } = tree;
        const index = rows.findIndex(has);
        // The opening scroll may still be running and would carry the list away from the row
        // again.
        Tween.stopAll(this);
        list.scrollToView(index);
        const { obj } = rows[index]!;
        const row = list.itemOf(index);
        // The list may have no item for the row even now, so the result can still be null.
        return row ? slotOf(row.tm('techItem'), obj, obj.indexOf(resId)) : null;
    }

    guide_getPanelLvUp(): InstanceType<typeof TechLevel> | null {
        // A panel that has been closed counts as none, though the field still holds it.
        return this.levelPanel?.isLoad ? this.levelPanel : null;
    }
}

/** One of the technologies that stand side by side. */
const slotOf = (techItem: Com, { length }: readonly number[], i: number): Com => techItem.tm(`obj${length}_${i + 1}`);
