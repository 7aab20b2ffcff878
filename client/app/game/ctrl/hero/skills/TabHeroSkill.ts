/*
 * Shows the skill slots of one hero, one kind of skill at a time. A tap on a kind stores it and
 * redraws both lists; the slots are read from ModelHero whenever they are needed, so the chosen
 * kind is the state this class adds. The red dots on kinds and slots and the row that the guide
 * points at come from canSkillRise, so they agree with each other. A tap on a slot hands over to
 * CtrlHero: to the details of a skill, or to the choice of a new one.
 */
import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdHeroSkillInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { SkillType } from '#app/ref/skillRules';
import type { ViewExTabBtn } from '#app/game/fguiExtend/tabs/ViewExTabBtn';
import { skillIn } from '#app/game/model/hero/heroSkillRules';
import { canSkillRise } from '#app/game/redDot/canGrow';
import { HeroTab, HeroTabProxy } from '../HeroTab';
import { isSixth, whatOpens } from './whatOpens';

type Row = Com<'ui://英雄新/组件_英雄_技能_栏位'>;
interface Kind {
    type: SkillType;
    title: string;
}

/**
 * The order counts: the first kind is the one shown at the start, and guide_get2RdTab relies on
 * the front standing at index 1.
 */
const KINDS: readonly Kind[] = [
    { type: SkillType.hero, title: '英雄技能' },
    { type: SkillType.front, title: '前军技能' },
    { type: SkillType.rear, title: '后军技能' },
    { type: SkillType.assist, title: '辅助技能' },
    { type: SkillType.bond, title: '合击技' },
];

export class HeroSkill extends HeroTabProxy {
    static override readonly __cname = 'HeroSkill';
    getUIClass() {
        return TabHeroSkill;
    }

    /** Where the skills of the front are. */
    guide_get2RdTab(): Com | undefined {
        // Counted from zero, so 1 is SkillType.front in KINDS. Gives undefined as long as the tab
        // has no ui.
        return this.ui?.com.tm('list_tab').itemOf(1);
    }
    /** A skill that can rise now. */
    guide_getUpSkillCom(): Com | undefined {
        return this.ui?.guide_getUpSkillCom();
    }
}

/** The hero's slots for skills of one kind at a time. An empty one asks for a skill, a filled one tells about it. */
export class TabHeroSkill extends HeroTab.of('ui://英雄新/组件_英雄_技能') {
    static override readonly __cname = 'TabHeroSkill';
    protected override readonly follows = ['CmdHero', 'CmdFragment', 'CmdRole'] as const;
    /**
     * The tabs' marks, the slots and the clicks are worked out from this, so it has to be set
     * before updateView runs.
     */
    private kind = KINDS[0]!;

    override init(): void {
        super.init();
        const { com } = this;
        com.tm('list_tab').init(this, this.drawKind, (_: number, __: Com, kind: Kind) => {
            this.kind = kind;
            this.updateView();
        });
        com.tm('list').init(this, this.drawSlot);
    }

    private get slots(): readonly CmdHeroSkillInfo[] {
        return DI.ModelMgr.ModelHero.getTlHeroSkillInfo(this.hero, this.kind.type, false);
    }

    protected updateView(): void {
        // KINDS stays the same, yet its list is updated too: drawKind works out the mark of the
        // chosen kind and the red dots.
        this.com.tm('list_tab').update(KINDS);
        this.com.tm('list').update(this.slots);
    }

    private drawKind(_: number, item: ViewExTabBtn, kind: Kind): void {
        item.draw(FW.G_W(kind.title), kind === this.kind);
        // The dot belongs to the kind being drawn, not to the chosen one, so a kind that isn't
        // open can still call for attention.
        const skills = DI.ModelMgr.ModelHero.getTlSkills(this.hero, kind.type);
        item.setSelectedPage(
            '红点',
            skills.some((skillId) => canSkillRise(this.heroId, kind.type, skillId)) ? '有' : '无',
        );
    }

    private drawSlot(_: number, row: Row, slot: CmdHeroSkillInfo): void {
        const { hero, kind } = this;
        const isOpen = DI.ModelMgr.ModelHero.isSkillSlotOpen(hero, kind.type, slot);
        const closedBy = isOpen ? '' : whatOpens(hero, kind.type, slot.index);
        // Skills of the bond kind aren't chosen by the player: clickSlot opens no choice for them
        // either.
        const canLearn = isOpen && kind.type !== SkillType.bond;
        row.setSelectedPage('类型', slot.commonId ? '技能' : '空位');
        row.setSelectedPage('解锁', isOpen ? '是' : '否');
        row.setSelectedPage('可学习', canLearn ? '是' : '否');
        row.setSelectedPage('红点', isOpen && canSkillRise(hero.resId, kind.type, skillIn(slot)) ? '有' : '无');
        // For an open slot closedBy is empty, so the text about bond skills is put here whatever
        // the kind.
        row.tm('文本_提示').text = closedBy || FW.G_W('没有合击技');
        row.tm('tips').text = closedBy;
        // The handler holds the slot and its state as of this drawing, so a tap acts on what the
        // row shows.
        row.tm('按钮_空').setClick(() => this.clickSlot(slot, isOpen), this);
        if (slot.commonId) this.drawSkill(row, skillIn(slot));
    }

    private drawSkill(row: Row, skillId: number): void {
        const { RefMgrskill } = DI.Ref;
        const skill = RefMgrskill.getRef('resId', skillId)!;
        // A family is the rows that share a commonId, and its levels are consecutive ids. With
        // commonId 5000 and eleven rows, skill 5003 has 5004 as its next level and is shown as
        // 3/10, because the row of level 0 doesn't count.
        const family = RefMgrskill.getTlRef('commonId', skill.commonId)!;
        const next = family.find(({ resId }) => resId === skillId + 1);
        const isActive = DI.ModelMgr.ModelHero.checkHeroSkillActive(this.heroId, skillId);
        row.tm('com_item').updateByRefId(skillId);
        row.tm('com_item').hideLv();
        row.setSelectedPage('失效', isActive ? '否' : '是');
        row.setSelectedPage('满级', next ? '否' : '是');
        row.tm('title').text = isActive
            ? `[color=#E6D8BC]${skill.name}[/color]`
            : `[color=#AEA494]${skill.name}[/color][color=#cb3737]${FW.G_W('(失效)')}[/color]`;
        row.tm('level').text = `[color=#ffa34f]${skillId - skill.commonId}[/color]/${family.length - 1}`;
        // The price of a level stands in that level's own row, so the next row tells what rising
        // costs. At the top there is no next one, and the price of the present level fills the bar
        // instead.
        const [cost] = (next ?? skill).consume;
        if (!cost) return;
        const owned = DI.Ref.getRefNumById(cost.resId);
        const bar = row.tm('组件_进度条');
        bar.max = Number(cost.number);
        // Capped for the bar alone: with 250 owned of 100 needed it stands at 100, while the text
        // still gives the 250.
        bar.value = Math.min(Number(owned), bar.max);
        const text = `${BigNum.shortNum(owned)}/${BigNum.shortNum(cost.number)}`;
        bar.tm('title').text = text;
        row.tm('consume').text = next ? text : `${FW.G_W('已满级')} ${text}`;
    }

    private clickSlot(slot: CmdHeroSkillInfo, isOpen: boolean): void {
        const { heroId, kind } = this;
        const { CtrlHero } = DI.CtrlMgr;
        if (slot.commonId) {
            const canReset = isOpen && DI.ModelMgr.ModelHero.isSkillLearned(heroId, slot.commonId);
            CtrlHero.heroSkillInfo.load({ skillId: skillIn(slot), heroId, type: kind.type, canReset });
        } else if (!isOpen) {
            // The other closed slots don't answer a tap; their row already says what they wait
            // for.
            if (isSixth(kind.type, slot.index)) DI.showTip(FW.G_W('激活技能上限特权解锁'));
        } else if (kind.type !== SkillType.bond) {
            CtrlHero.openLayerHeroChangeSkill(heroId, kind.type, slot.index, kind.title, kind.type);
        }
    }

    /**
     * Searches the slots of the chosen kind, with the same conditions as the red dot in drawSlot.
     * A skill of another kind isn't found before that kind is tapped.
     */
    guide_getUpSkillCom(): Com | undefined {
        const canRise = (slot: CmdHeroSkillInfo): boolean =>
            slot.commonId > 0 &&
            DI.ModelMgr.ModelHero.isSkillSlotOpen(this.hero, this.kind.type, slot) &&
            canSkillRise(this.heroId, this.kind.type, skillIn(slot));
        return this.com.tm('list').itemOf(this.slots.findIndex(canRise));
    }
}
