/*
 * Lets the player pick a piece from a list by slot and shows one operation tab for it. The
 * operation is fixed at opening and decides the title, the tab and which rows are listed. Clicks
 * on a slot or an item, as well as CmdEquip changes, all end in updateView, which keeps the chosen
 * commonId valid and passes it to the tab. The choice is held as a commonId, so it survives a
 * change of the piece's row.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdEquip } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { EquipOperation, EquipRow } from '#app/game/model/equip/equipLists';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { showStars } from '#app/game/uiBase/showStars';
import type { EquipTabProxy } from './EquipTab';
import { EquipMake } from './TabEquipMake';
import { EquipRefine } from './TabEquipRefine';
import { EquipStrengthen } from './TabEquipStrengthen';

export interface EquipParams {
    /** The place for equipment, from 1. */
    type?: number;
    _optType: EquipOperation;
    /** The row of the piece to begin with. */
    equipId?: number;
}

/**
 * Forging and star rises share one tab; init relies on this to tell making from improving.
 */
const OPERATIONS: Record<EquipOperation, { title: string; Tab: new () => EquipTabProxy }> = {
    forging: { title: '装备锻造', Tab: EquipMake },
    starUp: { title: '装备升星', Tab: EquipMake },
    washAndRefine: { title: '装备洗炼', Tab: EquipRefine },
    strengthen: { title: '装备强化', Tab: EquipStrengthen },
};
/** The places for equipment, from 1 on. */
const SLOTS = ['武器', '载具', '头盔', '装甲', '微章'] as const;

/** The forge: the player chooses a piece, and does one thing with it. Follows his equipment. */
export class LayerEquip extends GameLayer.of('ui://装备/组件_装备')<EquipParams> {
    static override readonly __cname = 'LayerEquip';
    private optType: EquipOperation = 'forging';
    private type = 1;
    /** The chosen piece, whatever becomes of it. */
    private commonId = 0;
    /**
     * Must be set before the first updateView, which calls show on it.
     */
    private tab!: EquipTabProxy;

    override init({ type = 1, _optType, equipId = 0 }: EquipParams): void {
        const { com, proxy } = this;
        const { title, Tab } = OPERATIONS[_optType];
        const running = DI.ModelMgr.ModelEquip.getCountDownCmdEquip();
        const isMaking = Tab === EquipMake;
        // A piece given by the caller comes first. Without one, forging and starUp begin with the
        // piece now in work, while the other operations look up 0 and may find no row.
        const first = DI.Ref.RefMgrequip.getRef('resId', equipId || (isMaking && running ? running.resId : 0));
        this.optType = _optType;
        this.setTitle(FW.G_W(title));
        SLOTS.forEach((name, i) => com.tm(`equip_tab.按钮_${name}`).setClick(() => this.clickEquipType(i + 1), this));
        com.tm('list').initVirtualList(this, this.renderListItem, this.onClickItem);
        this.tab = proxy.addTab(Tab as never);
        this.commonId = first?.commonId ?? 0;
        // The slot of the piece found wins over the type passed in, so that the list contains that
        // piece. This call also fills the list for the first time and gives the tab its commonId
        // before switchTab.
        this.clickEquipType(first?.type ?? type);
        proxy.switchTab(Tab as never);
        followRecords(this, ['CmdEquip'], this.updateView);
        const rows = DI.ModelMgr.ModelEquip.getTlEquipRef(this.type, this.optType);
        com.tm('list').scrollToView(rows.findIndex(({ commonId }) => commonId === this.commonId));
    }

    private clickEquipType(type: number): void {
        this.type = type;
        // Slots count from 1 and the names from 0, so slot 3 selects SLOTS[2], 头盔.
        this.com.tm('equip_tab').setSelectedPage('选中', SLOTS[type - 1]!);
        this.updateView();
    }

    private updateView(): void {
        const { com } = this;
        const rows = DI.ModelMgr.ModelEquip.getTlEquipRef(this.type, this.optType);
        // If the chosen piece is not in these rows, as after a change of slot, the first row takes
        // its place. With no rows the id becomes 0, which makes the tab hide itself.
        if (!rows.some(({ commonId }) => commonId === this.commonId)) this.commonId = rows[0]?.commonId ?? 0;
        com.setSelectedPage('空', rows.length ? '否' : '是');
        com.tm('节点_分页').visible = rows.length > 0;
        com.tm('list').update(rows);
        this.tab.show(this.commonId);
    }

    private renderListItem(_: number, item: Com<'ui://装备/组件_装备_项'>, row: EquipRow): void {
        const own = DI.CacheMgr.getCmdEquip(row.commonId);
        // A piece without a record is drawn from its table row, with level 0, no wearer and no
        // work running.
        drawEquipItem(item, own ?? { ...row, level: 0, heroId: 0, isQualityUp: false });
        item.setSelectedPage('选中', row.commonId === this.commonId ? '是' : '否');
        // Grey both without a record and with one of quality 0, since a piece in its first forging
        // is not yet usable.
        item.tm('com_equip').grayed = !own?.quality;
    }

    private onClickItem(_index: number, _item: Com, { commonId }: EquipRow): void {
        this.commonId = commonId;
        this.updateView();
    }
}

/** A piece to choose: whether somebody wears it, or the forge has it. */
export function drawEquipItem(
    item: Com<'ui://装备/组件_装备_项'>,
    equip: Pick<CmdEquip, 'resId' | 'quality' | 'level' | 'heroId' | 'isQualityUp'>,
): void {
    const { resId, level, heroId, isQualityUp } = equip;
    // Level 0 leaves the corner text empty; level 7 shows +7.
    item.tm('com_equip').updateByRefId(resId, level ? `+${level}` : '');
    // Work in the forge takes precedence over being worn, so a worn piece that is rising shows
    // 锻造中.
    item.setSelectedPage('状态', isQualityUp ? '锻造中' : heroId ? '穿戴' : '无');
    showStars(item.tm('com_star'), equip);
}

export const Equip = GameLayerProxy.of('Equip', LayerEquip);
