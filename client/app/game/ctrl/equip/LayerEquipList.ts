/*
 * Shows equipment by page, with badges for what can be forged or raised, and a panel for the piece
 * now in work. Turning a page or coming back to the top redraws everything through updateView. A
 * CmdEquip change first checks whether the order of the rows is the same, and then redraws only
 * the items whose record has changed. A timer keeps the countdown going by itself. Buttons lead on
 * to CtrlEquip, which opens the forge or the piece's window and completes the work.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdEquip } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { type EquipRow, SUITS } from '#app/game/model/equip/equipLists';
import { nextRise } from '#app/game/model/equip/equipRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { showStars } from '#app/game/uiBase/showStars';
import { equipName, wearerName } from './equipInWords';

/**
 * The index of a name is the page number that is passed to getTlRefEquipByType, so the order
 * matters.
 */
const PAGES = ['套装', '武器', '头盔', '装甲', '战靴', '载具'] as const;

/** All equipment there is, by pages, and what the forge works on now. Opened with the page to begin with. */
export class LayerEquipList extends GameLayer.of('ui://装备/组件_装备_列表')<number | { type?: number } | void> {
    static override readonly __cname = 'LayerEquipList';
    private type = SUITS;
    /**
     * The rows in the order last given to the list; onEquipChange compares new rows against them.
     */
    private _refEquipList: readonly EquipRow[] = [];
    /** The pieces as they were drawn. */
    private drawn = new Map<number, CmdEquip>();

    override init(page: number | { type?: number } | void): void {
        const { com } = this;
        // The page may come as a number or within an object. Without either, the first page with
        // work is chosen; findIndex passes name and index, which is the signature of hasWork. If
        // no page has work, its -1 gives way to SUITS.
        this.type = (typeof page === 'object' ? page.type : page) ?? Math.max(PAGES.findIndex(hasWork), SUITS);
        PAGES.forEach((name, i) => com.tm(`组件_分页栏.按钮_${name}`).setClick(() => this.turnTo(i), this));
        com.tm('list_equip').initVirtualList(this, this.renderListItem0);
        com.tm('按钮_加速').setClick(this.speedUp, this);
        com.tm('按钮_完成').setClick(this.onClickCompelete, this);
        // Equipment changes take the cheaper path of onEquipChange, not the full updateView.
        DI.CacheMgr.setEventChange('CmdEquip', this, this.onEquipChange);
        this.toolSet.addTimer(1000, this.setTimeProgress, this);
        this.updateView();
    }

    /**
     * Coming back from a window above, badges may have changed through records this screen does
     * not listen to, so all is drawn again.
     */
    override becomeTop(): void {
        this.updateView();
    }

    private turnTo(type: number): void {
        // A click on the open page must not redraw the list or throw away its scroll position.
        if (type === this.type) return;
        this.type = type;
        this.updateView();
        this.com.tm('list_equip').scrollTop();
    }

    private updateView(): void {
        const { com, type } = this;
        const { ModelEquip } = DI.ModelMgr;
        com.tm('组件_分页栏').setSelectedPage('c_page', PAGES[type] ?? PAGES[0]);
        this._refEquipList = ModelEquip.sortTlRefEquip(ModelEquip.getTlRefEquipByType(type), type === SUITS);
        com.tm('list_equip').update(this._refEquipList);
        this.updateTabRed();
        this.updateWeaponUpgrading();
    }

    /** While all stay in their places, only the pieces that changed are drawn anew. */
    private onEquipChange(): void {
        const { ModelEquip } = DI.ModelMgr;
        const rows = ModelEquip.sortTlRefEquip(ModelEquip.getTlRefEquipByType(this.type), this.type === SUITS);
        // Sorting may move a piece after a change. If any place now holds another commonId, items
        // no longer match their rows and the full redraw is needed.
        const isSame = rows.every(({ commonId }, i) => commonId === this._refEquipList[i]?.commonId);
        if (!isSame) return this.updateView();
        const list = this.com.tm('list_equip');
        this._refEquipList = rows;
        // The list gets the new rows even where no item is redrawn, so that items drawn later by
        // scrolling use current data.
        list.setItemData(rows);
        rows.forEach((row, i) => {
            const item = list.itemOf(i);
            // A place without an item is skipped. Records are compared by identity, so this relies
            // on a changed piece having a new record object; one that had no record before and has
            // none now counts as unchanged.
            if (item && ModelEquip.recordOf(row) !== this.drawn.get(row.commonId)) this.renderListItem0(i, item, row);
        });
        this.updateTabRed();
        this.updateWeaponUpgrading();
    }

    private updateTabRed(): void {
        PAGES.forEach((name, page) => {
            this.com.tm(`组件_分页栏.按钮_${name}`).setSelectedPage('红点', hasWork(name, page) ? '有' : '无');
        });
    }

    private renderListItem0(_: number, item: Com, row: EquipRow): void {
        const line = item as Com<'ui://装备/组件_装备_列表_行'>;
        const { ModelEquip } = DI.ModelMgr;
        const own = ModelEquip.recordOf(row);
        // Remembered at every drawing, so that onEquipChange can tell whether the item is out of
        // date.
        if (own) this.drawn.set(row.commonId, own);
        // Having a record is not enough to own a piece: while its first forging runs, it can have
        // a record but quality 0.
        const isOwned = row.quality > 0;
        const next = nextRise(row.resId, DI.Ref);
        // With no further rise the lookup uses 0; when that yields no text, the line below says
        // 已经满星.
        const gain = DI.Ref.RefMgrequip.getRef('resId', next?.resId ?? 0)?.skillDesc;
        line.setSelectedPage('拥有', isOwned ? '是' : '否');
        line.setSelectedPage('红点', hasBadge(row) ? '有' : '无');
        line.tm('com_equip').updateByRefId(row.resId);
        line.tm('com_equip').showTips = true;
        showStars(line.tm('com_star'), row);
        line.tm('text_name').text = equipName(row.resId, own?.level);
        line.tm('text_hero').text =
            own && isOwned ? `${FW.G_W('穿戴')}：${wearerName(own)}` : FW.G_W(own?.isQualityUp ? '锻造中' : '未锻造');
        line.tm('text_attr').text = gain ? `${FW.G_W('下一星')}：${gain}` : FW.G_W('已经满星');
        const button = line.tm('btn_oper');
        // Not owned gives 锻造, owned with a further rise 突破, and owned at full stars 查看, matching
        // the ways that open takes.
        button.title = FW.G_W(isOwned ? (next ? '突破' : '查看') : '锻造');
        button.setClick(() => this.open(row), this);
    }

    private open(row: EquipRow): void {
        const { CtrlEquip } = DI.CtrlMgr;
        // A piece at full stars has nothing left to do in the forge, so its information window
        // opens instead.
        if (row.quality && !nextRise(row.resId, DI.Ref)) return CtrlEquip.openLayerBagEquipInfo(row.resId);
        const _optType = row.quality ? 'starUp' : 'forging';
        CtrlEquip.equip.load({ type: row.type, _optType, equipId: row.resId });
    }

    // ---- what the forge works on

    private updateWeaponUpgrading(): void {
        const { com } = this;
        const running = DI.ModelMgr.ModelEquip.getCountDownCmdEquip();
        if (running) {
            // While resId still equals commonId, the panel shows the row after it: 1000 with
            // commonId 1000 shows 1001. Any other resId is shown as it is, so 1003 stays 1003.
            const target = running.resId === running.commonId ? running.resId + 1 : running.resId;
            com.tm('组件_正在突破装备').updateByRefId(target);
            com.tm('组件_正在突破装备名称').text = equipName(target);
        }
        // Called at once as well as by the timer, so that the panel does not show an old state
        // until the next tick.
        this.setTimeProgress();
    }

    private setTimeProgress(): void {
        const { com } = this;
        const running = DI.ModelMgr.ModelEquip.getCountDownCmdEquip();
        com.setSelectedPage('进行中', running ? '是' : '否');
        if (!running) return;
        // Worked out from endTime at each tick rather than counted down, so late ticks add no
        // error. A missing or past endTime gives 0, which is shown as completed; 90000 left is
        // formatted as 90 seconds.
        const left = Math.max((running.endTime ?? 0) - TimeUtil.now(), 0);
        com.setSelectedPage('完成', left ? '否' : '是');
        com.tm('text_time').text = left ? TimeUtil.timeSec2HMSStr(left / 1000) : FW.G_W('已经完成');
    }

    private speedUp(): void {
        const running = DI.ModelMgr.ModelEquip.getCountDownCmdEquip();
        if (running) DI.CtrlMgr.CtrlCommon.equipSpeed.load({ equipCommonId: running.commonId });
    }

    private onClickCompelete(): void {
        const running = DI.ModelMgr.ModelEquip.getCountDownCmdEquip();
        // Takes the piece in work at the moment of the click; if none is left, nothing is sent.
        if (running) void DI.CtrlMgr.CtrlEquip.completeRise(running.commonId);
    }
}

/** Whether a piece can be forged, or broken through. */
function hasBadge(row: EquipRow): boolean {
    const { ModelEquip } = DI.ModelMgr;
    const own = ModelEquip.recordOf(row);
    // A piece with no record or with quality 0 is checked for forging, any other for a
    // breakthrough.
    return own?.quality ? ModelEquip.canBreakThrough(own) : ModelEquip.canForge(row);
}

/** Whether a page has something that can be made better. */
const hasWork = (_: string, page: number): boolean => DI.ModelMgr.ModelEquip.getTlRefEquipByType(page).some(hasBadge);

export const EquipList = GameLayerProxy.of('EquipList', LayerEquipList);
