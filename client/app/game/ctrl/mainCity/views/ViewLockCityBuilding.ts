/*
 * Covers a locked lot until the server's unlock message arrives and the model confirms that this
 * lot is open. Then the lock is deleted and two effects play; the end of the first one shows the
 * building as unlocked and takes this item out of its bag. While locked, lots with a price follow
 * the player's role data, to show whether he can pay.
 */
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { BUILDING_TYPES, BuildingType } from '#app/ref/buildingTypes';
import type { ViewExtendObj } from '#app/game/ctrl/viewExtend/ViewExtendObj';
import { ViewExtendObjItem } from '#app/game/ctrl/viewExtend/ViewExtendObjItem';

const CITY_HALL = 14;

const tlEffect = [
    'ui://主城地图/组件_特效_主城_建筑解锁_01',
    'ui://主城地图/组件_特效_主城_建筑解锁_02',
    'ui://主城地图/组件_特效_主城_建筑解锁_03',
];
const tlEffectBoom = 'ui://主城地图/组件_特效_主城_清理杂物';

const LOCK = 'ui://功能建筑/组件_建筑_待解锁';

/** Those of all lots that lie in a layer. */
export function showLocks(parent: Com, visible: boolean): void {
    for (let i = 0; i < parent.numChildren; i++) {
        const lock = parent.getChildAt(i)!;
        // Other children share the layer; the address of the component tells the locks from them.
        if (lock instanceof Com && lock.url === LOCK) lock.visible = visible;
    }
}

/** Lies over a locked lot, with its price. When the lot opens, the debris flies off and the lock is gone. */
export class ViewLockCityBuilding extends ViewExtendObjItem {
    static override readonly __cname = 'ViewLockCityBuilding';

    private parent!: Com;
    private owner!: ViewExtendObj;
    private building!: Com;
    /**
     * Kept here because the effects hang on the parent, apart from this item's own component.
     */
    private readonly effects: Com[] = [];

    /** `building` is on the lot, `owner` the bag that this item is in. */
    override async load(parent: Com, owner: ViewExtendObj, building: Com): Promise<void> {
        this.parent = parent;
        this.owner = owner;
        this.building = building;
        building.setSelectedPage('解锁', '否');
        DI.Net.addEvent('CmdBuildingUnlockLotRspMsg', this, this.onUnlockLot);
        const com = await this.createCom(LOCK, parent);
        if (!com) return;
        const { type, consume } = DI.Ref.RefMgrbuildingLot.getRef('id', this.id)!;
        com.setSelectedPage('类型', BUILDING_TYPES[type]!);
        com.setSelectedIndex('显示', type === BuildingType.functional ? 0 : 1);
        // Functional lots show no price, so they need no listener for the player's means either.
        if (type === BuildingType.functional) return;
        com.tm('text_gold').text = BigNum.shortNum(consume[0]!.number);
        this.checkEnough();
        DI.CacheMgr.setEventUpdate('CmdRole', this, this.checkEnough);
    }

    checkEnough(): void {
        const { consume } = DI.Ref.RefMgrbuildingLot.getRef('id', this.id)!;
        this.com?.setSelectedIndex('足够', DI.ModelMgr.ModelRole.isItemOKByTlRef(consume) ? 1 : 0);
    }

    private onUnlockLot(): void {
        // The message reaches the locks of all lots, so each checks its own.
        if (!DI.ModelMgr.ModelBuilding.checkLotIsUnlock(this.id)) return;
        // Without this, the next lot to open would start the effects here again.
        DI.Net.removeEvent('CmdBuildingUnlockLotRspMsg', this, this.onUnlockLot);
        DI.CacheMgr.removeEventUpdate('CmdRole', this, this.checkEnough);
        DI.showTip(FW.G_W('解锁成功'));
        FW.FairyMgr.deleteObject(this.com);
        this.com = undefined;
        // Lot 5 gives 2 and so the third effect, the city hall on 14 the first, and lot 12 the
        // second.
        const look = this.id <= 9 ? 2 : this.id === CITY_HALL ? 0 : 1;
        this.play(tlEffect[look]!, () => {
            this.building.setSelectedPage('解锁', '是');
            this.owner.removeViewWorldItem(ViewLockCityBuilding);
        });
        // Has no callback: the unlock effect alone decides when the item goes.
        this.play(tlEffectBoom);
    }

    private play(address: string, onEnd?: () => void): void {
        const effect = FW.FairyMgr.createCom(address, 'pool')!;
        this.effects.push(effect);
        effect.setPosition(this.building.x, this.building.y).toParent(this.parent);
        effect.tmt('t0').play(onEnd);
    }

    override destroy(): void {
        // Covers the case, too, that the item is destroyed while an effect still plays.
        for (const effect of this.effects) FW.FairyMgr.deleteObject(effect);
        super.destroy();
    }
}
