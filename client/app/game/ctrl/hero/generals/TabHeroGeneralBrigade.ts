/*
 * Shows who leads the front and the rear for a hero, and lets the player appoint, change or
 * dismiss them. Each update first settles whether the hero himself serves another, then draws both
 * places from his soldier records. Appointing opens a separate dialog, while dismissing sends its
 * request from here. Places count from 0 within the tab and from 1 where they are passed on as a
 * soldier type.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdHeroSoldierInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestHeroSecondClear } from '#app/generated/requestMsg/RequestHeroMsg';
import { StandingSoldiers } from '#app/game/SoldierAni/StandingSoldiers';
import { HeroTab, HeroTabProxy } from '../HeroTab';

type Panel = Com<'ui://英雄新/组件_英雄_副将_位置'>;
type SkillRow = RefRows['skill'];

/**
 * The position is the place: 0 in front, 1 behind.
 */
const PLACES = ['前军副将', '后军副将'] as const;

/** The two heroes who lead the front and the rear for this one; or, when he serves another himself, whom. */
export class TabHeroGeneralBrigade extends HeroTab.of('ui://英雄新/组件_英雄_副将') {
    static override readonly __cname = 'TabHeroGeneralBrigade';
    /**
     * Holds the figures of both places, told apart by the place, and is destroyed together with
     * the tab.
     */
    private readonly soldiers = new StandingSoldiers();

    override release(): void {
        this.soldiers.destroy();
    }

    protected updateView(): void {
        this.updateBecomeTop();
    }
    updateBecomeTop(): void {
        // Called for the page and texts it sets; the result is not used here, and the two places
        // are drawn in either case.
        this.isMainHero();
        this.showGeneralBrigade();
    }

    /** Whether he serves nobody. */
    isMainHero(): boolean {
        const { com, hero } = this;
        const { mainHeroId = 0 } = hero;
        com.setSelectedPage('副将', mainHeroId ? '是' : '否');
        if (!mainHeroId) return true;
        const { name, image } = DI.Ref.RefMgrhero.getRef('resId', mainHeroId)!;
        // If the first record of the hero he serves names this one, he leads the front; otherwise
        // the rear is assumed. That also happens when the other hero is not in the cache.
        const [front] = DI.CacheMgr.getCmdHero(mainHeroId)?.cmdHeroSoldierInfo ?? [];
        const place = PLACES[front?.heroId === hero.resId ? 0 : 1];
        com.tm('hero_img').url = ResourceMgr.handlePath(image);
        com.tm('text_tips').text = StringUtil.format(FW.G_W('已成为{0}\n{1}'), name, FW.G_W(place));
        com.tm('按钮_前往副将').title = `${FW.G_W('前往')} ${name}`;
        com.tm('按钮_前往副将').setClick(() => this.jumpToHero(mainHeroId), this);
        return false;
    }

    private jumpToHero(heroId: number): void {
        DI.CtrlMgr.CtrlHero.heroMain.ui?.goHeroToSkillView(heroId);
    }

    private showGeneralBrigade(): void {
        // The order of the records gives the place: the first goes to item1, the next to item2.
        this.hero.cmdHeroSoldierInfo.forEach((info, place) =>
            this.drawPlace(this.com.tm(place ? 'item2' : 'item1'), info, place),
        );
    }

    private drawPlace(panel: Panel, info: CmdHeroSoldierInfo, place: number): void {
        const second = DI.CacheMgr.getCmdHero(info.heroId ?? 0);
        // Entry 0 of the result is used for the front and entry 2 for the rear. The red dot needs
        // both an empty place and this sign.
        const waiting = DI.ModelMgr.ModelHero.checkHeroGeneralBrigade(this.heroId)[place ? 2 : 0];
        panel.title = FW.G_W(PLACES[place]!);
        panel.setSelectedPage('副将', second ? '有' : '无');
        panel.setSelectedPage('红点', !second && waiting ? '有' : '无');
        this.soldiers.show(place, panel.tm('com_solider_icon'), info.resId);
        // Carries the current holder along, 0 if there is none, so that the dialog knows whom it
        // would replace. All three buttons open it.
        const choose = (): void => this.choose(place, info.heroId ?? 0);
        for (const name of ['按钮_空', '按钮_任命', '按钮_更换'] as const) panel.tm(name).setClick(choose, this);
        panel.tm('text_name').text = second ? DI.Ref.getRefNameById(second.resId) : FW.G_W('未任命副将');
        // Everything below needs an appointed hero; an empty place keeps only its title, soldiers
        // and buttons for choosing.
        if (!second) return;
        panel.tm('com_hero').updateByCmdX(second);
        panel.tm('按钮_卸任').setClick(() => void this.clear(second.resId), this);
        const soldier = DI.Ref.RefMgrsoldier.getRef('resId', info.resId)!;
        // The lookup counts places from 1, hence the added one.
        const [active, passive] = this.getActAndPassSkill(second.resId, place + 1, soldier);
        const { CtrlHero } = DI.CtrlMgr;
        this.drawSkill(panel, 'active', active, info.activeLevel, (refActiveSkill, skillLevel) =>
            CtrlHero.openHeroGeneralActiveSkillInfo({ refActiveSkill, skillLevel }),
        );
        this.drawSkill(panel, 'passive', passive, info.passiveLevel, (refSkill, skillLevel) =>
            CtrlHero.openHeroGeneralPassiveSkillInfo({ refSkill, skillLevel }),
        );
    }

    /** What the profession of a second general does, and what his soldiers are known for. */
    getActAndPassSkill(heroId: number, place: number, soldier: RefRows['soldier']): [SkillRow, SkillRow | null] {
        const { RefMgrhero, RefMgrheroJob, RefMgrskill } = DI.Ref;
        const job = RefMgrheroJob.getRef('jobId', RefMgrhero.getRef('resId', heroId)!.type)!;
        // The active skill comes from the profession: its first list for place 1, its second for
        // place 2. The passive skill comes from the soldiers, and with none listed the id 0 is
        // looked up, where no row gives null.
        const [active] = place === 1 ? job.firstSkill : job.secondSkill;
        const [passive = 0] = soldier.skill;
        return [RefMgrskill.getRef('resId', active!)!, RefMgrskill.getRef('resId', passive) ?? null];
    }

    private drawSkill(
        panel: Panel,
        kind: 'active' | 'passive',
        skill: SkillRow | null,
        level = 1,
        open: (skill: SkillRow, level: number) => void,
    ): void {
        // The kind picks both the icon and its text. Without a skill the icon is hidden and the
        // text emptied; a level that is not given counts as 1, so the text reads as the name
        // followed by 1.
        const icon = panel.tm(`skill_${kind}`);
        icon.visible = !!skill;
        panel.tm(`text_${kind}`).text = skill ? `${skill.name} ${level}` : '';
        if (!skill) return;
        icon.updateByRefId(skill.resId);
        icon.hideLv();
        icon.setClick(() => open(skill, level), this);
    }

    private choose(place: number, makeResId: number): void {
        const { heroId } = this;
        // While second generals are not open for this hero, a tap goes no further than this check.
        if (!DI.ModelMgr.ModelHero.checkIsOpenSecondGenera(heroId)) return;
        // Place 0 is passed on as soldier type 1, place 1 as 2.
        DI.CtrlMgr.CtrlHero.openHeroGeneralMakeView({ heroId, soldierType: place + 1, makeResId });
    }

    /** The request names the one who goes: his hero may have another. */
    private async clear(heroId: number): Promise<void> {
        const reply = await this.ask(RequestHeroSecondClear, { heroId });
        // Without a reply no tip appears; a reply that names no power passes an empty string on.
        if (reply) DI.CtrlMgr.CtrlTip.showHeroPowerAddTips(reply.infactPower ?? '');
    }
}

export const HeroGeneralBrigade = HeroTabProxy.of('HeroGeneralBrigade', TabHeroGeneralBrigade);
