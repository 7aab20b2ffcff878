/*
 * Lets the player pick an item and spend it on a time of automatic fire. Two things are drawn
 * apart from each other: the time left, which follows the gun's end time and a timer of one
 * second, and the items, which follow the bag and the selection. Using an item the player lacks
 * leads to buying it instead.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdPveWeaponInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { TimeUtil } from '#app/utils/TimeUtil';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** Items that let the gun fire by itself for a while. Loaded with the gun. */
export class LayerPveAutoAttack extends GameLayer.of('ui://战斗PVE/组件_PVE_自动攻击')<CmdPveWeaponInfo> {
    static override readonly __cname = 'LayerPveAutoAttack';
    private endTime = 0;
    private selected = 0;

    override init(gun: CmdPveWeaponInfo): void {
        // Must come before updateView, which places the arrow and the description only at the
        // selected item.
        this.selected = DI.Ref.RefMgrpveItem.getRefAll()[0]!.id;
        this.com.tm('按钮_使用').setClick(this.use, this);
        DI.DIEvent.addEvent(DIEventType.pveAutoAttackChange, this, this.showGun);
        DI.CacheMgr.setEventChange('CmdItem', this, this.updateView);
        this.toolSet.addTimer(1000, this.updateTime, this);
        this.showGun(gun);
        this.updateView();
    }
    /**
     * Draws the items anew when the layer is on top again, for instance after the one for buying
     * was open above it.
     */
    override becomeTop(): void {
        this.updateView();
    }

    /**
     * Serves both the gun given at loading and the one that comes with the event; the time is
     * drawn at once, without waiting for the next tick.
     */
    private showGun({ endTime }: CmdPveWeaponInfo): void {
        this.endTime = endTime;
        this.updateTime();
    }

    private updateTime(): void {
        // In milliseconds; zero or less means that the automatic fire is over, and then only the
        // page changes.
        const left = this.endTime - TimeUtil.now();
        this.com.setSelectedPage('自动中', left > 0 ? '是' : '否');
        if (left <= 0) return;
        const time = TimeUtil.timeMillisecond2HMSStr(left);
        this.com.tm('文本_自动时间').text = StringUtil.format(FW.G_W('自动开火中 {0}'), time);
    }

    private updateView(): void {
        const { com } = this;
        for (const [i, { id, continueTime }] of DI.Ref.RefMgrpveItem.getRefAll().entries()) {
            // The places on the screen count from 1, so there must be one for each row of the
            // table.
            const item = com.tm(`item${i + 1}` as 'item1');
            const row = DI.Ref.RefMgritem.getRef('resId', id)!;
            item.tm('icon').url = row.icon;
            item.tm('文本_名字').text = row.name;
            item.tm('文本_数量').text = `X${DI.ModelMgr.ModelBag.getBagItemNum(id)}`;
            // The table holds seconds: 1800 is shown as 30 minutes.
            item.tm('文本_时间').text = StringUtil.format(FW.G_W('{0}分钟'), continueTime / 60);
            item.setSelectedPage('选中', id === this.selected ? '是' : '否');
            item.setClick(() => this.select(id), this);
            item.tm('按钮_加').setClick(() => DI.CtrlMgr.CtrlPve.pveBuyItem.load(id), this);
            if (id === this.selected) this.pointAt(item, row.desc);
        }
    }

    private pointAt(item: Com, desc: string): void {
        const arrow = this.com.tm('图标_箭头');
        // Centres the arrow on the item: at x 200 with a width of 100, an arrow 20 wide goes to
        // 240.
        arrow.x = item.x + (item.width - arrow.width) / 2;
        this.com.tm('文本_描述').text = desc;
    }

    private select(id: number): void {
        if (id === this.selected) return;
        this.selected = id;
        this.updateView();
    }

    private async use(): Promise<void> {
        // With none in the bag, the tap opens the purchase of this item and sends no request to
        // use it.
        if (!DI.ModelMgr.ModelBag.getBagItemNum(this.selected)) {
            DI.CtrlMgr.CtrlPve.pveBuyItem.load(this.selected);
            return;
        }
        if (await DI.ModelMgr.ModelPve.requestPveOpenAutoAttack(this.selected)) DI.CtrlMgr.CtrlTip.showTipsUseSucess();
    }
}

export const PveAutoAttack = GameLayerProxy.of('PveAutoAttack', LayerPveAutoAttack);
