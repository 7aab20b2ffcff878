/*
 * Shows one skill of a hero and lets him raise it or go on to forgetting it. The id in the params
 * is the only state: the present row, its family of levels and the next row are looked up from it
 * whenever they are read. A level gained therefore only replaces that id and draws again. The
 * preview of the next level opens as a small screen of its own, defined at the end.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestHeroSkillLevelUp } from '#app/generated/requestMsg/RequestHeroMsg';
import { Needs, type SkillType } from '#app/ref/skillRules';
import type { ViewHeroItemSmall } from '#app/game/fguiExtend/heroes/ViewHeroItemSmall';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { inColor } from '#app/game/uiBase/inColor';
import { showPrice } from '../priceInWords';

type SkillRow = RefRows['skill'];

export interface HeroSkillInfoParams {
    skillId: number;
    heroId: number;
    type: SkillType;
    /** Whether the hero can forget it. */
    canReset?: boolean;
    /** Only tells about it. */
    justRef?: boolean;
}

/** One skill of a hero: what it does and will do, who is born with it, and the way to its next level or out of his head. */
export class LayerHeroSkillInfo extends GameLayer.of('ui://英雄新/组件_英雄_技能_详情')<HeroSkillInfoParams> {
    static override readonly __cname = 'LayerHeroSkillInfo';
    private params!: HeroSkillInfoParams;

    override init(params: HeroSkillInfoParams): void {
        const { com } = this;
        // A copy, because levelUp writes the new skill id into it and the caller's object must not
        // change.
        this.params = { ...params };
        com.setSelectedPage('可重置', params.canReset ? '是' : '否');
        com.setSelectedPage('仅展示', params.justRef ? '是' : '否');
        com.tm('btn_next').setClick(this.showNext, this);
        com.tm('按钮_升级').setClick(this.levelUp, this);
        com.tm('按钮_重置').setClick(this.reset, this);
        com.tm('list_hero').init(this, (_: number, item: ViewHeroItemSmall, heroId: number) => {
            item.showTips = true;
            item.updateByRefId(heroId);
        });
        // The price is drawn again when fragments or the role's goods change.
        followRecords(this, ['CmdFragment', 'CmdRole'], this.updateView);
        this.updateView();
    }

    private get row(): SkillRow {
        return DI.Ref.RefMgrskill.getRef('resId', this.params.skillId)!;
    }
    /**
     * All rows with the same commonId, which are the levels of one skill.
     */
    private get family(): readonly SkillRow[] {
        return DI.Ref.RefMgrskill.getTlRef('commonId', this.row.commonId)!;
    }
    /**
     * Undefined at the highest level. The search stays inside the family, so the id that follows
     * can't turn out to be another skill's.
     */
    private get next(): SkillRow | undefined {
        return this.family.find(({ resId }) => resId === this.params.skillId + 1);
    }

    private updateView(): void {
        const { com, row, family, next, params } = this;
        // Levels count from the base id: with commonId 1200, row 1203 is level 3. In a family of
        // 11 rows the text below reads 3/10, since the base row counts as level 0.
        const level = row.resId - row.commonId;
        com.tm('组件_技能_图标').updateByRefId(row.resId);
        com.tm('组件_技能_图标').hideLv();
        com.tm('name').text = row.name;
        com.tm('level').text = `[color=#ffa34f]${level}[/color]/${family.length - 1}`;
        com.tm('desc1').text = row.desc;
        com.tm('desc2').text = this.laterEffect('seniorDesc');
        com.tm('desc3').text = this.laterEffect('gradeDesc');
        const heroes = DI.ModelMgr.ModelHero.getTlHeroResIdBySkillId(row.commonId);
        com.setSelectedPage('英雄', heroes.length ? '有' : '无');
        com.tm('list_hero').update(heroes);
        com.setSelectedPage('c_不可升级', next ? '否' : '是');
        // At the highest level the button takes no taps, so levelUp can rely on there being a next
        // row.
        com.tm('按钮_升级').touchable = !!next;
        com.setSelectedPage('消耗', next?.consume.length === 1 ? '一种' : '两种');
        // With no next level an empty price clears what the list showed before.
        showPrice(this, com.tm('list_consume'), next?.consume ?? []);
        if (!params.justRef) this.showConditions();
        com.toCenter();
    }

    /** What this level or a later one switches on: green once it does. */
    private laterEffect(column: 'seniorDesc' | 'gradeDesc'): string {
        const { row } = this;
        // A '0' in the column means that the row has no such text. If levels 1 to 4 have '0' and
        // level 5 a text, a skill at level 2 shows that of level 5 in gray; from level 5 on the
        // row's own text is shown in green.
        const text = this.family.find((one) => one.resId >= row.resId && one[column] !== '0')?.[column];
        return text ? inColor(row[column] === '0' ? '#AEA494' : '#52A731', text) : '';
    }

    private showConditions(): void {
        const { com } = this;
        const { ModelHero } = DI.ModelMgr;
        // The conditions are read from the family's first row, so they stay the same whatever
        // level the skill has reached.
        const { learnConditions } = this.family[0]!;
        const person = learnConditions.find(({ type }) => type === Needs.person);
        const { showStr } = ModelHero.getSkillLearnInfo(learnConditions, this.params.heroId);
        // Four cases: a condition on the person together with others, on the person alone, only
        // others, or none at all.
        com.setSelectedPage('要求类型', person ? (showStr ? '两者' : '类型') : showStr ? '四维' : '无');
        com.tm('文本_类型要求').text = person ? ModelHero.getSkillTypeConditionInfo(person) : '';
        com.tm('文本_四维要求').text = showStr;
    }

    private showNext(): void {
        const { next } = this;
        if (next) DI.CtrlMgr.CtrlHero.heroSkillNext.load({ desc: next.desc });
        else DI.showTip(FW.G_W('已经最高级'));
    }

    private async levelUp(): Promise<void> {
        const { heroId, skillId, type } = this.params;
        // The request carries the present skill id; the id of the level reached comes back in the
        // reply.
        const reply = await this.ask(RequestHeroSkillLevelUp, { heroId, skillId, type });
        if (!reply) return;
        FW.playSound('upgrade');
        // Has to be set before the redraw, which derives level, price and next row from it.
        this.params.skillId = reply.skillId;
        this.updateView();
        DI.CtrlMgr.CtrlTip.showHeroPowerAddTips(reply.infactPower ?? '');
    }

    private reset(): void {
        const { heroId, skillId, type } = this.params;
        const { CtrlHero, CtrlMilitaryRank } = DI.CtrlMgr;
        // Forgetting is a privilege of rank; without it the tip is shown and this screen stays
        // open.
        if (!CtrlMilitaryRank.resetSkill) return DI.showTip(FW.G_W('军衔达到少将可学习技能遗忘特权'));
        CtrlHero.openLayerHeroResetSkill(heroId, type, skillId);
        // The screen for forgetting takes over, so this one doesn't stay behind with a skill that
        // may be gone.
        this.unload();
    }
}

export const HeroSkillInfo = GameLayerProxy.of('HeroSkillInfo', LayerHeroSkillInfo);

/** What a skill does at its next level. */
export class LayerHeroSkillNext extends GameLayer.of('ui://英雄新/组件_英雄_技能_下一级')<{ desc: string }> {
    static override readonly __cname = 'LayerHeroSkillNext';

    override init({ desc }: { desc: string }): void {
        this.com.tm('desc').text = desc;
        this.com.toCenter();
    }
}

export const HeroSkillNext = GameLayerProxy.of('HeroSkillNext', LayerHeroSkillNext);
