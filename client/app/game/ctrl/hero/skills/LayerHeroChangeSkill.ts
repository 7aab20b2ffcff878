/*
 * Lets a player teach a hero a skill. On opening, the candidates are sorted once and one is
 * chosen; later taps only move the selection, and the view is redrawn around it with the price of
 * the first level. Learning checks conditions and price again before the request goes out, and a
 * reply closes the screen. The selection is shared by the row drawing, the button and the request,
 * so it has to be set before a redraw.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestHeroSkillLearn } from '#app/generated/requestMsg/RequestHeroMsg';
import { Needs, type SkillType } from '#app/ref/skillRules';
import { teachable } from '#app/game/model/hero/heroSkillRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { showPrice } from '../priceInWords';

type SkillRow = RefRows['skill'];

export interface HeroChangeSkillParams {
    heroResId: number;
    type: SkillType;
    /** The slot, from 0. */
    index: number;
    /** Of that kind of skills. */
    title: string;
    skillType: SkillType;
}

/** What the hero can learn for an empty slot, the best first; what he isn't fit for stands below. */
export class LayerHeroChangeSkill extends GameLayer.of('ui://英雄新/组件_英雄_技能_学习')<HeroChangeSkillParams> {
    static override readonly __cname = 'LayerHeroChangeSkill';
    private params!: HeroChangeSkillParams;
    /**
     * Undefined when there is nothing to teach; the drawing and the request both stop then.
     */
    private selected: SkillRow | undefined;

    override init(params: HeroChangeSkillParams): void {
        const { com } = this;
        this.params = params;
        this.setTitle(FW.G_W('学习') + FW.G_W(params.title));
        com.tm('list').initVirtualList(this, this.drawSkill, (_: number, __: Com, row: SkillRow) => {
            this.selected = row;
            this.updateView();
        });
        com.tm('按钮_学习').setClick(this.learn, this);
        const skills = this.skills;
        // The badge of the slot tells of one that the player can pay for, too.
        const chosen = Math.max(skills.findIndex(this.isReady, this), 0);
        // When no skill is ready, findIndex gives -1, which is raised to 0, so the first row is
        // chosen. With an empty list this stays undefined.
        this.selected = skills[chosen];
        com.setSelectedPage('列表', skills.length ? '有' : '无');
        com.tm('list').update(skills);
        if (chosen) com.tm('list').scrollToView(chosen);
        // Fragments and the role's goods can change while the screen is open, so the button and
        // the price are drawn again. The order of the rows stays as it was on opening.
        followRecords(this, ['CmdFragment', 'CmdRole'], this.updateView);
        this.updateView();
        com.toCenter();
    }

    /**
     * Sorts anew on every read, which is why init keeps the result. The hero has to be among the
     * player's own.
     */
    private get skills(): SkillRow[] {
        const hero = DI.CacheMgr.getCmdHero(this.params.heroResId)!;
        const weight = (row: SkillRow): number => row.commonId * (this.canLearn(row) ? row.quality : 1);
        // What can be learnt goes first, and within a group the greater weight. Two learnable rows
        // with commonId 100 and quality 3, and commonId 200 and quality 1, weigh 300 and 200, so
        // the first one leads. Quality doesn't count for those he can't learn.
        return teachable(hero, this.params.skillType, DI.Ref).toSorted(
            (a, b) => Number(this.canLearn(b)) - Number(this.canLearn(a)) || weight(b) - weight(a),
        );
    }
    private canLearn({ learnConditions }: SkillRow): boolean {
        return DI.ModelMgr.ModelHero.getSkillLearnInfo(learnConditions, this.params.heroResId).canLearn;
    }

    /**
     * Stricter than canLearn: the player must also be able to pay for the first level.
     */
    private isReady(row: SkillRow): boolean {
        return this.canLearn(row) && DI.ModelMgr.ModelRole.isItemOKByTlRef(this.firstLevelOf(row).consume);
    }

    /**
     * The listed row stands just before level one, so id 1200 takes its price and description from
     * row 1201. That row has to exist.
     */
    private firstLevelOf({ resId }: SkillRow): SkillRow {
        return DI.Ref.RefMgrskill.getRef('resId', resId + 1)!;
    }

    private updateView(): void {
        const { com, selected } = this;
        // Comes before the return and also after a new selection, because the rows draw their own
        // selected mark.
        com.tm('list').updateShowItem();
        if (!selected) return;
        com.tm('按钮_学习').grayed = !this.canLearn(selected);
        showPrice(this, com.tm('list_consume'), this.firstLevelOf(selected).consume);
    }

    private drawSkill(_: number, item: Com<'ui://英雄新/组件_英雄_技能_学习_行'>, row: SkillRow): void {
        const { ModelHero } = DI.ModelMgr;
        const person = row.learnConditions.find(({ type }) => type === Needs.person);
        const { showStr } = ModelHero.getSkillLearnInfo(row.learnConditions, this.params.heroResId);
        item.setSelectedPage('选中', row === this.selected ? '是' : '否');
        item.setSelectedPage('可学习', this.canLearn(row) ? '是' : '否');
        item.tm('com_item').showTips = true;
        item.tm('com_item').updateByRefId(row.resId);
        item.tm('title').text = row.name;
        item.tm('text_need').text = `${person ? ModelHero.getSkillTypeConditionInfo(person) : ''} ${showStr}`.trim();
        item.tm('text_desc').text = this.firstLevelOf(row).desc;
    }

    private async learn(): Promise<void> {
        const { selected, params } = this;
        if (!selected) return;
        // The button is only drawn gray, so a tap on an unfit skill is answered here with a tip.
        if (!this.canLearn(selected)) return DI.showTip(FW.G_W('他还不满足学习条件，先照条件提升'));
        const { consume } = this.firstLevelOf(selected);
        if (!DI.ModelMgr.ModelRole.isItemOKByTlRef(consume, true)) return;
        const { heroResId: heroId, type, index } = params;
        // The request names the listed row, not the first level's row that gave the price.
        const reply = await this.ask(RequestHeroSkillLearn, { heroId, skillId: selected.resId, type, index });
        // Without a reply the screen stays open and the player can try again.
        if (!reply) return;
        DI.showTip(FW.G_W('学习成功'));
        this.unload();
    }
}

export const HeroChangeSkill = GameLayerProxy.of('HeroChangeSkill', LayerHeroChangeSkill);
