import type { CmdEquip, CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { type EquipRow, equipsFor, SUITS } from './equipLists';
import { nextLevel, nextRise, runningRise, suitOf } from './equipRules';

/** The place for equipment that each page of the list shows; the first shows suits. */
const PAGES = [SUITS, 1, 3, 4, 5, 2];

/** The player's equipment. */
export class ModelEquip extends ModelBehavior {
    static override readonly __cname = 'ModelEquip';

    /** The equipment for a place that an operation can be done with, in the order to show it. */
    getTlEquipRef(type: number, operation: string): readonly EquipRow[] {
        return equipsFor(type, operation, { ...this.means, equips: DI.CacheMgr.getTlCmdEquip() }, DI.Ref);
    }

    private get means() {
        return {
            canPay: (consume: EquipCost) => DI.ModelMgr.ModelRole.isItemOKByTlRef(consume),
            hasAll: DI.ModelMgr.ModelServer.getIsSeverActivityOpen(enumActivityOpen.equip_exclude_1_7),
        };
    }

    /** All equipment on a page of the list: what the player has as it is, the rest unforged. */
    getTlRefEquipByType(page: number): readonly EquipRow[] {
        const type = PAGES[page];
        const { hasAll } = this.means;
        const { RefMgrequip } = DI.Ref;
        return RefMgrequip.getRefAll()
            .filter(({ resId, commonId }) => resId === commonId)
            .filter((row) => (type === SUITS ? row.sameType > 0 : row.type === type))
            .filter((row) => hasAll || !row.exclude_1_7 || this.getEquipStatus(row))
            .map((row) => RefMgrequip.getRef('resId', this.recordOf(row)?.resId ?? 0) ?? row);
    }

    /** First what the forge works on, then what can be forged, what the player has, and the rest. Suits stay together. */
    sortTlRefEquip(rows: readonly EquipRow[], isSuits: boolean): EquipRow[] {
        const weight = (row: EquipRow): number => {
            const record = this.recordOf(row);
            const state = record?.isQualityUp ? 3 : this.canForge(row) ? 2 : row.quality ? 1 : 0;
            return isSuits ? 10 * row.sameType : 100 * state + row.suitQuality;
        };
        return rows.toSorted((a, b) => weight(b) - weight(a) || a.commonId - b.commonId);
    }

    recordOf({ commonId }: Pick<EquipRow, 'commonId'>): CmdEquip | undefined {
        return DI.CacheMgr.getCmdEquip(commonId);
    }

    /** The suit of which a hero wears most pieces; three of them make it count. */
    checkHeroSuitEquipInfo(hero: CmdHero, equips = DI.CacheMgr.getTlCmdEquip()) {
        return suitOf(hero, equips, DI.Ref);
    }

    /** What is being forged, or broken through. */
    getCountDownCmdEquip(): CmdEquip | undefined {
        return runningRise(DI.CacheMgr.getTlCmdEquip());
    }

    /** Whether the player has a piece, or is about to; 0: not at all. */
    getEquipStatus(row: Pick<EquipRow, 'commonId'>): number {
        const record = this.recordOf(row);
        return record?.quality || Number(!!record?.isQualityUp);
    }

    /** Whether the forge has its lot in the city. */
    get isForgeOpen(): boolean {
        const { ModelBuilding } = DI.ModelMgr;
        const { value: forge } = DI.Ref.RefMgrgameConfig.getRef('key', 'forgingBuildingId');
        return ModelBuilding.checkLotIsUnlock(ModelBuilding.getBuildingLot(forge));
    }
    /** What it offers for a piece. */
    get forgeState(): '未开启' | '开启' | '强化' {
        if (!this.isForgeOpen) return '未开启';
        return DI.CtrlMgr.CtrlMilitaryRank.strength ? '强化' : '开启';
    }

    // ---- whether there is something to do

    private canPay(resId: number): boolean {
        const rise = nextRise(resId, DI.Ref);
        return !!rise && !this.getCountDownCmdEquip() && DI.ModelMgr.ModelRole.isItemOKByTlRef(rise.consume);
    }

    /** Whether a piece that the player lacks can be forged now. */
    canForge(row: EquipRow): boolean {
        return !this.recordOf(row)?.quality && this.canPay(row.commonId);
    }
    /** Whether something can be forged, or waits to be taken. */
    hasToForge(): boolean {
        const running = this.getCountDownCmdEquip();
        if (running) return (running.endTime ?? 0) <= TimeUtil.now();
        return DI.Ref.RefMgrequip.getTlRef('quality', 0)!.some((row) => this.canForge(row));
    }
    canBreakThrough({ resId, quality }: CmdEquip): boolean {
        return quality > 0 && this.canPay(resId);
    }
    canStrengthen(equip: CmdEquip): boolean {
        if (!equip.quality || !DI.CtrlMgr.CtrlMilitaryRank.strength) return false;
        const next = nextLevel(equip, DI.Ref);
        return !!next && DI.ModelMgr.ModelRole.isItemOKByTlRef(next.consume);
    }
}

type EquipCost = NonNullable<ReturnType<typeof nextRise>>['consume'];
