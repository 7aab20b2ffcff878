/*
 * Fills one window with the details of a hero, whoever he belongs to. The opening params decide
 * where askServer gets him: from a request about an owner, from a request about an army, or from
 * the player's own cache. It keeps him in `hero`, puts the equipment into `equips` where the
 * source gives it, and then calls updateView. The code for slots, suit and skill clicks reads
 * those fields and not an argument, so they have to be set before anything is drawn.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import type { Com } from '#platform/ui/Com';
import type { CmdEquip, CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestHeroInfo, RequestHeroInfoByNpc } from '#app/generated/requestMsg/RequestHeroMsg';
import { GoodsType, wholeOf } from '#app/ref/goodsRules';
import type { ViewSkilltem } from '#app/game/fguiExtend/goods/ViewSkilltem';
import { SUIT } from '#app/game/model/equip/equipRules';
import { heroPartId } from '#app/game/model/hero/heroRules';
import { SKILL_TYPES } from '#app/game/model/hero/heroSkillRules';
import { newHero, NO_MEANS } from '#app/game/model/hero/newHeroRules';
import { wornBy } from '#app/game/model/hero/strengthRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { showStars } from '#app/game/uiBase/showStars';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawSoldiers } from './growth/drawSoldiers';
import { equipSlots, type EquipSlot } from './growth/equipSlots';
import { drawLegend } from './growth/drawLegend';

/** The player's hero, somebody else's, one of an army that nobody plays, or one of the tables. */
export interface HeroInfoParams {
    /** The hero, his fragments, or what awakens him. */
    heroId: number;
    /** Shows him awakened. */
    evolute?: boolean;
    /** Whose hero it is. */
    roleId?: number;
    /** Without an owner: his army, and its kind (1 of the world, 2 of the defence line, 3 of a campaign). */
    armyId?: number;
    armyType?: number;
}

const ATTRIBUTES = ['troops', 'strength', 'intelligence', 'charm'] as const;

/** Any hero: who he is, what is in him, whom he leads, what he can do and what he wears. Follows the player's own. */
export class LayerHeroInfo extends GameLayer.of('ui://英雄/组件_英雄详情')<HeroInfoParams> {
    static override readonly __cname = 'LayerHeroInfo';
    private hero: CmdHero | undefined;
    private equips: readonly CmdEquip[] = [];

    protected override get leastWidth(): number {
        return 1280;
    }

    override init(params: HeroInfoParams): void {
        const { com } = this;
        com.tm('list_skill').init(this, this.drawSkill);
        com.tm('list_equip').init(this, this.drawEquip);
        com.tm('list_text').init(this, this.drawText);
        com.tm('btn_suitDesc').setClick(this.openSuit, this);
        // The id may be that of a fragment or of an awakening item, so it is turned into the whole
        // hero first, and then into the fragment whose sources the button shows.
        const fragmentId = heroPartId(wholeOf(params.heroId, DI.Ref), GoodsType.heroFragment, DI.Ref);
        com.tm('btn_ways').setClick(() => DI.CtrlMgr.CtrlBag.showItmeTips({ resId: fragmentId }), this);
        // Others' heroes stay as they were told.
        const isOwn = !params.roleId && !params.armyId;
        // A changed record runs askServer again, which for the player's own hero only reads the
        // cache and redraws. An owner of 0 counts as none.
        if (isOwn) followRecords(this, ['CmdHero', 'CmdEquip'], () => void this.askServer());
    }

    /** Only others' heroes have to be asked for. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        // An owner takes precedence when an army is given too, and an army without a kind counts
        // as one of the world.
        const { heroId: id, evolute, roleId = 0, armyId, armyType = 1 } = this.proxy.initParams;
        const heroId = wholeOf(id, DI.Ref);
        if (roleId > 0) {
            const reply = await this.ask(RequestHeroInfo, { roleId, heroId }, how);
            // Without a reply the fields and the view stay as they are, and the caller gets false.
            if (!reply) return false;
            this.hero = reply.cmdHero;
            this.equips = reply.tlCmdEquip;
        } else if (armyId) {
            const reply = await this.ask(RequestHeroInfoByNpc, { armyId: [armyId], type: armyType }, how);
            if (!reply) return false;
            // Only the hero is taken from this reply; `equips` isn't touched and began as an empty
            // list. If the reply holds nobody, he is undefined and nothing is drawn, though the
            // result is still true.
            this.hero = reply.tlCmdHero[0];
        } else {
            // A hero whom the player hasn't got is built from the tables, so that updateView can
            // draw him like any other.
            this.hero = DI.CacheMgr.getCmdHero(heroId) ?? newHero(heroId, NO_MEANS, DI.Ref);
            this.equips = DI.CacheMgr.getTlCmdEquip();
        }
        // `hero` is set even for one whom the player lacks, so the cache has to be asked again
        // whether he is owned.
        const isMissing = !roleId && !armyId && !DI.CacheMgr.getCmdHero(heroId);
        this.com.setSelectedPage('途径', isMissing ? '有' : '无');
        // The awakened look goes into a copy, because this may be the cached record itself. `hero`
        // keeps the real state, so only what updateView takes from its argument is drawn awakened.
        if (this.hero) this.updateView(evolute ? { ...this.hero, evolute } : this.hero);
        return true;
    }

    private updateView(hero: CmdHero): void {
        const { com } = this;
        const { desc, home } = DI.Ref.RefMgrhero.getRef('resId', hero.resId)!;
        const { born, awakened } = DI.ModelMgr.ModelHero.getTalents(hero.resId);
        com.tm('home').url = ResourceMgr.handlePath(home);
        com.tm('com_hero').updateByRefId(hero.resId, hero.level, hero.grade, hero.evolute);
        com.tm('infactPower_imgfont').text = hero.infactPower;
        com.tm('text_desc').text = desc ?? '';
        com.setSelectedPage('套装', (this.suit?.num ?? 0) >= SUIT ? '是' : '否');
        com.setSelectedPage('限定', DI.ModelMgr.ModelHero.isPayHero(hero.resId) ? '是' : '否');
        for (const key of ATTRIBUTES) com.tm(`text_${key}`).text = String(hero[key]);
        drawSoldiers([com.tm('soldier1'), com.tm('soldier2')], hero);
        // One flat list: the skills of each type follow in the order of SKILL_TYPES.
        com.tm('list_skill').update(SKILL_TYPES.flatMap((type) => skillsOf(hero, type)));
        com.tm('list_equip').update(equipSlots);
        com.tm('list_text').update([...born, ...(hero.evolute ? awakened : [])]);
        com.setSelectedPage('传奇', drawLegend(com.tm('组件_传奇属性'), hero.resId, hero.grade) ? '是' : '否');
    }

    private get suit() {
        // Worked out anew at each reading, and undefined while there is no hero.
        return this.hero && DI.ModelMgr.ModelEquip.checkHeroSuitEquipInfo(this.hero, this.equips);
    }

    private openSuit(): void {
        const { suit } = this;
        if (suit) DI.CtrlMgr.CtrlEquip.showSuit(suit, this.proxy);
    }

    private drawSkill(_: number, item: ViewSkilltem, skillId: number): void {
        const heroId = this.hero!.resId;
        item.updateByRefId(skillId);
        item.setClick(() => DI.CtrlMgr.CtrlHero.heroSkillInfo.load({ skillId, heroId, type: 1, justRef: true }), this);
    }

    private drawEquip(_: number, item: Com<'ui://英雄/组件_英雄详情_装备'>, { field, caption }: EquipSlot): void {
        // `field` names the hero's property that holds the commonId for this slot. The search is
        // among what wornBy yields for him, because `equips` may be the player's whole stock.
        const worn = wornBy(this.hero!, this.equips).find(({ commonId }) => commonId === this.hero![field]);
        item.title = caption;
        item.setSelectedPage('部位', caption);
        item.setSelectedPage('穿戴', worn ? '有装备' : '没装备');
        // The row below can only be looked up for a worn piece, so an empty slot ends with its
        // pages set.
        if (!worn) return;
        const row = DI.Ref.RefMgrequip.getRef('resId', worn.resId)!;
        const icon = item.tm('com_pub_item');
        icon.showTips = true;
        icon.updateByRefId(worn.resId);
        item.setSelectedPage('套装品质', String(row.suitQuality));
        showStars(item.tm('com_star'), worn);
        // Level 0 adds nothing to the name, while level 3 adds "+3".
        item.tm('text_name').text = worn.level ? `${row.name}+${worn.level}` : row.name;
    }

    private drawText(_: number, item: Com<'ui://英雄/组件_英雄详情_文字'>, text: string): void {
        item.title = text;
    }
}

/**
 * Ids of 0 or less are dropped before drawing: [11, 0, 12] becomes [11, 12].
 */
const skillsOf = (hero: CmdHero, type: number): number[] =>
    DI.ModelMgr.ModelHero.getTlSkills(hero, type, false).filter((skillId) => skillId > 0);

export const HeroInfo = GameLayerProxy.of('HeroInfo', LayerHeroInfo);
