/*
 * Rolls new values for a piece and lets the player keep or drop them. A roll leaves `newResId`
 * beside `resId` in the lines of the record, and the page of the tab follows from that: waiting to
 * be saved, free to refine, or not possible. The buttons only send requests; no handler here
 * redraws, so what is shown comes from the record at the next update. Each line can also be
 * locked, or opened in a panel of its own.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdEquipRefine } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestEquipRefine,
    RequestEquipRefineGiveUp,
    RequestEquipRefineLock,
    RequestEquipRefineSave,
} from '#app/generated/requestMsg/RequestEquipMsg';
import { canRefine, REFINE_LINES } from '#app/game/model/equip/equipRules';
import { showStars } from '#app/game/uiBase/showStars';
import { drawCost, isShort } from './drawEquip';
import { equipName, refineInWords } from './equipInWords';
import { EquipTab, EquipTabProxy } from './EquipTab';

/** Gives a piece other values, by luck. The player sees them beside the old ones, and keeps which he likes. */
export class TabEquipRefine extends EquipTab.of('ui://装备/组件_装备_洗炼') {
    static override readonly __cname = 'TabEquipRefine';

    override init(): void {
        super.init();
        const { com } = this;
        com.tm('list').init(this, this.renderListItem);
        com.tm('btn_refine').setClick(this.refine, this);
        com.tm('btn_save').setClick(this.save, this);
        com.tm('btn_giveUp').setClick(() => void this.ask(RequestEquipRefineGiveUp, this.which), this);
    }

    /**
     * Built at each read, so the buttons that are wired once in `init` send the piece chosen at
     * the time of the tap.
     */
    private get which() {
        return { commonId: this.commonId };
    }
    private get cost() {
        return DI.Ref.RefMgrequipConfig.getRef('key', 'refineConsume').value;
    }

    protected updateView(): void {
        const { com, equip } = this;
        if (!equip) return;
        // Gives REFINE_LINES rows whatever the record holds. A piece with two refined lines shows
        // those two, then bare ones such as { index: 2 }, which still know their place for the
        // lock and the panel.
        const lines = Array.from({ length: REFINE_LINES }, (_, index) => equip.tlCmdEquipRefine[index] ?? { index });
        // One line with a new value is enough to make the whole piece wait. A piece that can't be
        // refined shows '不可' even then, because that is tested first.
        const isWaiting = equip.tlCmdEquipRefine.some(({ newResId }) => newResId);
        com.setSelectedPage('状态', !canRefine(equip, DI.Ref) ? '不可' : isWaiting ? '待保存' : '可洗炼');
        com.tm('text_name').text = equipName(equip.resId, equip.level);
        com.tm('com_equip1').updateByRefId(equip.resId);
        showStars(com.tm('com_star1'), equip);
        com.tm('list').update(lines);
        drawCost(com.tm('com_cost'), this.cost[0]!);
    }

    private renderListItem(_: number, row: Com<'ui://装备/组件_装备_洗炼_行'>, line: Partial<CmdEquipRefine>): void {
        // The defaults let a bare line read as empty and unlocked.
        const { resId = 0, newResId = 0, lock = false, index = 0 } = line;
        row.setSelectedPage('属性', resId ? '有' : '无');
        row.setSelectedPage('新属性', newResId ? '有' : '无');
        row.setSelectedPage('锁', lock ? '是' : '否');
        row.tm('text_now').text = refineInWords(resId) || FW.G_W('未洗炼');
        // The new value if there is one; otherwise a locked line says so, and an open one shows a
        // question mark.
        row.tm('text_next').text = refineInWords(newResId) || (lock ? FW.G_W('已锁定') : '？');
        // Asks for the opposite of the state just drawn. The order comes from the line itself, not
        // from the row's position.
        const ask = { ...this.which, order: index, lock: !lock };
        row.tm('btn_lock').setClick(() => void this.ask(RequestEquipRefineLock, ask), this);
        row.tm('btn_high').setClick(() => DI.CtrlMgr.CtrlEquip.equipHightRefine.load({ ...this.which, index }), this);
    }

    private async refine(): Promise<void> {
        if (!isShort(this.cost, this.host)) await this.ask(RequestEquipRefine, this.which);
    }

    private async save(): Promise<void> {
        const reply = await this.ask(RequestEquipRefineSave, this.which);
        // Only saving shows the gain in power; a roll that is still waiting doesn't.
        if (reply) DI.CtrlMgr.CtrlTip.showHeroPowerAddTips(reply.infactPower ?? '');
    }
}

export const EquipRefine = EquipTabProxy.of('EquipRefine', TabEquipRefine);
