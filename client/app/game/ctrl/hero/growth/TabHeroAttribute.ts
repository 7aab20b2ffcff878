/*
 * Draws a hero's attributes tab: his level, a four-cornered shape of his attributes, his soldiers
 * and his equipment. A new hero starts a tween on grown, and drawShape paints the shape at
 * whatever size grown has then; updateView uses the same method, so a record that changes midway
 * does not disturb the unfolding. The buttons lead on to levelling, forging, the suit and the
 * equipment slots. The proxy keeps the equipment panel opened last, where the guide can reach it.
 */
import { FW } from '#framework/FW';
import { tween, Tween } from '#platform/ui/tween';
import { DI } from '#app/controller/DI';
import type { HeroEquipInfo } from '#app/game/ctrl/equip/PanelHeroEquipInfo';
import { SUIT } from '#app/game/model/equip/equipRules';
import { highestLevel } from '#app/game/model/hero/heroRules';
import { equipType } from '#app/generated/refGen/RefEnum';
import { HeroTab, HeroTabProxy } from '../HeroTab';
import type { HeroMain } from '../LayerHeroMain';
import { drawSoldiers } from './drawSoldiers';
import { drawEquipSlot, type EquipSlot, equipSlots } from './equipSlots';
import { HeroUpgradeLevel } from './LayerHeroUpgradeLevel';

export class HeroAttribute extends HeroTabProxy {
    static override readonly __cname = 'HeroAttribute';
    /**
     * The tab class is declared further down, so it is named inside a method, which reads it when
     * called and not while the module loads.
     */
    getUIClass() {
        return TabHeroAttribute;
    }

    /** The player's equipment for the place that was opened last. */
    equipInfo: HeroEquipInfo | undefined;

    /**
     * A panel that is remembered but not loaded gives null.
     */
    guide_HeroEquipInfo(): HeroEquipInfo | null {
        return this.equipInfo?.isLoad ? this.equipInfo : null;
    }
}

/** From the upper corner of their shape on, clockwise. */
const ATTRIBUTES = ['troops', 'strength', 'intelligence', 'charm'] as const;
/**
 * Directions from the centre, with y growing downwards. The order matches ATTRIBUTES: troops point
 * up, strength right, intelligence down and charm left.
 */
const CORNERS = [
    [0, -1],
    [1, 0],
    [0, 1],
    [-1, 0],
] as const;
const [LINE, FILL] = ['#56626d', '#f5b64a'];
const GROW_TIME = 350;

/** How far the hero has come, what lies in him, the soldiers he leads, and what he wears. */
export class TabHeroAttribute extends HeroTab.of('ui://英雄新/组件_英雄_属性') {
    static override readonly __cname = 'TabHeroAttribute';
    declare proxy: HeroAttribute;
    protected override readonly follows = ['CmdHero', 'CmdEquip'] as const;
    /** How far the shape has grown. */
    grown = 1;

    override init(): void {
        super.init();
        const { com } = this;
        com.tm('btn_upgrade').setClick(this.openLevelUp, this);
        com.tm('btn_forging').setClick(this.openForge, this);
        com.tm('btn_suitDesc').setClick(this.openSuit, this);
        equipSlots.forEach((slot, i) => com.tm(`com_equip${i + 1}`).setClick(() => this.openSlot(slot), this));
    }

    /** Another hero's shape unfolds. */
    override showHero(): void {
        super.showHero();
        this.grown = 0;
        // The shape of the hero before may still be unfolding, and its tween would go on writing
        // grown beside the new one.
        Tween.stopAll(this);
        tween(this, { grown: 1 }, GROW_TIME, {
            owner: this,
            onUpdate: () => this.drawShape(),
        });
    }

    protected updateView(): void {
        const { com } = this;
        this.drawLevel();
        this.drawShape();
        drawSoldiers([com.tm('soldier1'), com.tm('soldier2')], this.hero);
        // Without a suit the number counts as 0, so the slots are drawn without it.
        const hasSuit = (this.suit?.num ?? 0) >= SUIT;
        com.setSelectedPage('套装', hasSuit ? '是' : '否');
        equipSlots.forEach((slot, i) => drawEquipSlot(com.tm(`com_equip${i + 1}`), slot, this.hero, hasSuit));
    }

    private drawLevel(): void {
        const { com } = this;
        const { level, exp } = this.hero;
        // The price of the next level; with no such row it is 0 and the text stays blank.
        const need = DI.Ref.RefMgrheroLevel.getRef('level', level + 1)?.exp ?? 0;
        const maxLevel = highestLevel(DI.CtrlMgr.CtrlMilitaryRank, DI.Ref);
        com.tm('text_level').setVar('level', level).setVar('maxLevel', maxLevel).flushVars();
        com.tm('文本_经验值').text = need ? `${exp}/${need}` : '';
        const bar = com.tm('进度条_经验');
        bar.max = need;
        bar.value = exp;
    }

    private drawShape(): void {
        const { com, hero, grown } = this;
        // Called again for each step of the tween, so the last drawing has to go first.
        const shape = com.tm('shape_att').clear();
        const radius = shape.width / 2;
        // The hero's own highest attribute reaches the edge, so the shape shows his balance and
        // not his strength beside others. Values of 200, 100, 50 and 100 reach 1, 0.5, 0.25 and
        // 0.5 of the radius.
        const most = Math.max(...ATTRIBUTES.map((key) => hero[key]));
        // Gives the corners as a flat list of x and y around the centre (radius, radius). With a
        // radius of 100 and a share of 0.5 they are (100, 50), (150, 100), (100, 150) and (50,
        // 100).
        const around = (share: (i: number) => number): number[] =>
            CORNERS.flatMap(([x, y], i) => [radius * (1 + x * share(i)), radius * (1 + y * share(i))]);
        for (const size of [0.5, 1]) {
            const ring = around(() => size);
            // The first corner is added once more at the end to close the ring.
            shape.drawLines([...ring, ...ring.slice(0, 2)], 2, LINE);
        }
        shape.drawPolygon(
            around((i) => (hero[ATTRIBUTES[i]!] / most) * grown),
            FILL,
            0.75,
        );
        for (const key of ATTRIBUTES) com.tm(`text_${key}`).text = String(hero[key]);
    }

    private openLevelUp(): void {
        (this.proxy.parent as HeroMain).addPanel(HeroUpgradeLevel, { heroId: this.heroId });
    }

    // ---- what he wears

    private get suit() {
        return DI.ModelMgr.ModelEquip.checkHeroSuitEquipInfo(this.hero);
    }

    /**
     * One field name serves twice: it gives the equipment type, and on the hero it gives what he
     * wears there. If the player has nothing of that type, a tip is shown and equipInfo stays as
     * it was.
     */
    private openSlot({ field }: EquipSlot): void {
        const { heroId, hero } = this;
        const type = equipType[field];
        if (DI.ModelMgr.ModelHero.getTlEquipByPartType(type).length) {
            const host = this.proxy.parent as HeroMain;
            this.proxy.equipInfo = DI.CtrlMgr.CtrlEquip.openSlot({ heroId, type, commonId: hero[field] }, host);
        } else DI.showTip(FW.G_W('暂无该类装备'));
    }

    private openForge(): void {
        if (DI.ModelMgr.ModelEquip.isForgeOpen) DI.CtrlMgr.CtrlEquip.equipList.load();
        else DI.CtrlMgr.CtrlGoto.gotoFunction('equipList');
    }

    private openSuit(): void {
        const { suit } = this;
        if (suit) DI.CtrlMgr.CtrlEquip.showSuit(suit, this.proxy.parent as HeroMain);
    }
}
