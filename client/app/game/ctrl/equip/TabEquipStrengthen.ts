/*
 * Raises a piece by one level at a time, with a chance to fail that adds to a progress bar
 * instead. `nextLevel` is the hinge: it gives the costs and the chance for the view, and the level
 * to announce after a success. A failure ends in a tip, a success in a sound, the gain in power
 * and a layer of its own. The comparison of two levels is exported, because that layer shows the
 * same rows.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { DI } from '#app/controller/DI';
import { RequestEquipStrengthen } from '#app/generated/requestMsg/RequestEquipMsg';
import { levelChance, nextLevel, SURE } from '#app/game/model/equip/equipRules';
import { showStars } from '#app/game/uiBase/showStars';
import { type Change, drawChange, drawCosts, isShort } from './drawEquip';
import { bonusInWords, equipName } from './equipInWords';
import { EquipTab, EquipTabProxy } from './EquipTab';

/** Makes a piece stronger, level by level. */
export class TabEquipStrengthen extends EquipTab.of('ui://装备/组件_装备_强化') {
    static override readonly __cname = 'TabEquipStrengthen';

    override init(): void {
        super.init();
        const { com } = this;
        com.tm('list_change').init(this, drawChange);
        com.tm('text_risk').text = FW.G_W('失败不降级；进度满时必定成功');
        com.tm('btn_strengthen').setClick(this.strengthen, this);
    }

    protected updateView(): void {
        const { com, equip } = this;
        if (!equip) return;
        const { resId, level } = equip;
        const next = nextLevel(equip, DI.Ref);
        com.setSelectedPage('c_状态', next ? '可强化' : '满级');
        com.tm('text_name').text = equipName(resId, level);
        // Side 1 shows the level as it is and side 2 the one after: at level 7 they read +7 and
        // +8. The stars are the same on both.
        for (const at of [1, 2] as const) {
            com.tm(`com_equip${at}`).updateByRefId(resId, `+${level + at - 1}`);
            showStars(com.tm(`com_star${at}`), equip);
        }
        // Drawn before the return below, so a piece at its highest level still shows its values,
        // with no next ones beside them.
        com.tm('list_change').update(strengthChanges(resId, level, next?.level));
        if (!next) return;
        const chance = levelChance(next, equip);
        com.tm('text_chance')
            .setVar('chance', chance / 10)
            .flushVars();
        // Progress and its maximum are both divided by ten, so the bar keeps its proportion and
        // its numbers match the percentages in the tips.
        com.tm('bar_progress').max = SURE / 10;
        com.tm('bar_progress').value = equip.levelProgress / 10;
        drawCosts(com.tm('com_cost'), next.consume);
    }

    private async strengthen(): Promise<void> {
        const { commonId, equip } = this;
        // Taken before the request. After a success the record may already hold the new level, and
        // `nextLevel` would then point one too far.
        const next = equip && nextLevel(equip, DI.Ref);
        if (!next || isShort(next.consume, this.host)) return;
        const reply = await this.ask(RequestEquipStrengthen, { commonId });
        if (!reply) return;
        const { success, hit, addProgress, infactPower = '' } = reply;
        // A failed try still has a reply; only a missing reply ends silently above. An
        // `addProgress` of 25 reads as 2.5%, and `hit` merely changes the wording.
        if (!success) {
            const text = hit ? '强化失败，暴击！进度+{0}%' : '强化失败，进度+{0}%';
            DI.showTip(StringUtil.format(FW.G_W(text), addProgress / 10));
            return;
        }
        FW.playSound('equip');
        DI.CtrlMgr.CtrlTip.showHeroPowerAddTips(infactPower);
        DI.CtrlMgr.CtrlEquip.equipStrengthenSucess.load({
            cmdEquip: DI.CacheMgr.getCmdEquip(commonId)!,
            lv: next.level,
        });
    }
}

/** What a level brings, beside another one. */
export function strengthChanges(resId: number, level: number, next?: number): Change[] {
    // Levels are kept per type of equipment, so the piece's type is needed to find a row.
    const { type } = DI.Ref.RefMgrequip.getRef('resId', resId)!;
    const at = (one: number) => DI.Ref.RefMgrequipLevel.getRef(['level', 'type'], one, type);
    // Bonuses of one level are joined into one text. A level without a row, or without bonuses,
    // reads '无'.
    const baseOf = (one: number): string => at(one)?.attributeBase.map(bonusInWords).join('，') || FW.G_W('无');
    // Special bonuses are listed only for the level to come, each in a row of its own. Without
    // `next` just the two rows for level and base values remain.
    const special = next === undefined ? [] : (at(next)?.attributeHigh ?? []);
    return [
        { title: '强化等级', now: String(level), next: next === undefined ? undefined : String(next) },
        { title: '基础属性', now: baseOf(level), next: next === undefined ? undefined : baseOf(next) },
        ...special.map((bonus) => ({ title: '特殊强化', now: '', next: bonusInWords(bonus) })),
    ];
}

export const EquipStrengthen = EquipTabProxy.of('EquipStrengthen', TabEquipStrengthen);
