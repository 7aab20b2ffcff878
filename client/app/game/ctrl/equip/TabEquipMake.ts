/*
 * Draws a piece beside its next star and starts, speeds up or completes the rise between them.
 * `nextRise` decides whether there is one; costs, chance, time and the price in diamonds all
 * follow from it. The view is redrawn as a whole when the tab updates, while a timer refreshes
 * only the state and the time left each second. Starting goes through one request for both ways,
 * and the way with diamonds then completes the rise as well.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestEquipQualityUp } from '#app/generated/requestMsg/RequestEquipMsg';
import { TimeUtil } from '#app/utils/TimeUtil';
import { nextRise, riseChance, riseDiamonds } from '#app/game/model/equip/equipRules';
import { drawChange, drawCosts, isShort, showSide, type Change } from './drawEquip';
import { equipName } from './equipInWords';
import { EquipTab, EquipTabProxy } from './EquipTab';

/** Forges a piece, or breaks it through to its next star: in its time, or at once for diamonds. */
export class TabEquipMake extends EquipTab.of('ui://装备/组件_装备_锻造') {
    static override readonly __cname = 'TabEquipMake';

    override init(): void {
        super.init();
        const { com } = this;
        com.tm('list_change').init(this, drawChange);
        com.tm('按钮_开始').setClick(() => this.action(false), this);
        com.tm('按钮_立即完成').setClick(() => this.action(true), this);
        com.tm('按钮_加速').setClick(
            () => DI.CtrlMgr.CtrlCommon.equipSpeed.load({ equipCommonId: this.commonId }),
            this,
        );
        com.tm('按钮_完成').setClick(() => void DI.CtrlMgr.CtrlEquip.completeRise(this.commonId), this);
        this.toolSet.addTimer(1000, this.setTimeProgress, this);
    }

    /** The piece as it is. */
    private get equipId(): number {
        // A piece without a record has no resId yet, so the commonId is used as the id of its
        // first row in the table.
        return this.equip?.resId ?? this.commonId;
    }

    protected updateView(): void {
        const { com, equip, equipId } = this;
        const rise = nextRise(equipId, DI.Ref);
        com.tm('text_name').text = equipName(equipId, equip?.level);
        showSide(com, 1, equipId);
        com.tm('list_change').update(this.getChanges());
        this.setTimeProgress();
        // Name, changes and progress are drawn above this line, so they are right for a piece at
        // its highest star too. Below it everything needs a rise to come.
        if (!rise) return;
        showSide(com, 2, rise.resId);
        com.tm('text_chance')
            .setVar('chance', riseChance(rise, equip) / 10)
            .flushVars();
        drawCosts(com.tm('com_cost'), rise.consume);
        com.tm('按钮_开始').title = FW.G_W(equip?.quality ? '突破' : '锻造');
        com.tm('text_time').text = TimeUtil.timeSec2HMSStr(rise.time);
        const cost = com.tm('cost_diamond');
        cost.icon = DI.Ref.getRefSmallIconById(roleProperty.diamond);
        cost.title = String(riseDiamonds(rise.time, DI.Ref));
    }

    /** What each star adds, from the one to come on. */
    private getChanges(): Change[] {
        // Stars not yet reached come first, and the sort is stable, so each group keeps its table
        // order. With quality 2 and rows 1 to 5 the result is 3, 4, 5, 1, 2. Only star 3 fills
        // `next`; the others put their text in `now`.
        const { quality = 0 } = this.equip ?? {};
        return (DI.Ref.RefMgrequip.getTlRef('commonId', this.commonId) ?? [])
            .filter((row) => row.skillDesc)
            .toSorted((a, b) => Number(a.quality <= quality) - Number(b.quality <= quality))
            .map((row) => ({
                title: `${row.quality}${FW.G_W('星')}`,
                now: row.quality === quality + 1 ? '' : row.skillDesc!,
                next: row.quality === quality + 1 ? row.skillDesc! : undefined,
            }));
    }

    private setTimeProgress(): void {
        const { com, equip } = this;
        // The timer also runs while no piece is chosen, and then there is nothing to draw.
        if (!this.commonId) return;
        // In milliseconds and never below 0, so a rise whose end has passed counts as ready rather
        // than showing a negative time.
        const left = Math.max((equip?.endTime ?? 0) - TimeUtil.now(), 0);
        const isIdle = !equip?.isQualityUp;
        // Not rising: '可开始' if a next star exists, else '满级'. Rising: '进行中' while time is left,
        // '可完成' at 0. A rise with 90,000 ms to go is in progress and shows 90 seconds.
        const state = isIdle ? (nextRise(this.equipId, DI.Ref) ? '可开始' : '满级') : left ? '进行中' : '可完成';
        com.setSelectedPage('c_状态', state);
        com.tm('text_left').text = TimeUtil.timeSec2HMSStr(left / 1000);
    }

    private action(immediately: boolean): void {
        const rise = nextRise(this.equipId, DI.Ref);
        // The goods are needed for both ways; diamonds replace only the time. If something is
        // short, `isShort` has already opened the panel for it.
        if (!rise || isShort(rise.consume, this.host)) return;
        if (!immediately) return void this.onEquipQualityUp({ commonId: this.commonId, immediately });
        // Kept apart from `this`, so that the callback still concerns the same piece if another
        // one has been chosen by the time it runs.
        const { commonId } = this;
        DI.ModelMgr.ModelRole.spendDiamonds(
            StringUtil.format(FW.G_W('立即完成{0}'), this.com.tm('按钮_开始').title),
            riseDiamonds(rise.time, DI.Ref),
            () => void this.onEquipQualityUp({ commonId, immediately }),
        );
    }

    /** What is paid with diamonds is ready at once. */
    private async onEquipQualityUp(ask: { commonId: number; immediately: boolean }): Promise<void> {
        const isBegun = await this.ask(RequestEquipQualityUp, ask);
        // Completion is asked for only once the start has been accepted; a refused start ends
        // here.
        if (isBegun && ask.immediately) await DI.CtrlMgr.CtrlEquip.completeRise(ask.commonId);
    }
}

export const EquipMake = EquipTabProxy.of('EquipMake', TabEquipMake);
