/*
 * Puts a hero into one place of a team and shows who holds it. The window opens with the place and
 * its present hero, and askServer then fetches the candidates for the list. A tap on a row and the
 * button for the strongest both end in choose, which asks the server first and changes the screen
 * once a team has come back. The slot and the mark in the list both read `selected`, so it has to
 * be set before either is redrawn.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { showAdjutant } from '#app/game/ctrl/lineUp/showLineUp';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

interface Params {
    /** The place in the team, from 1 to 5. */
    order: number;
    /** Who stands there. */
    cmdHero: CmdHero | undefined;
}

/** Who stands in one place of the defence line's team: a tap sends a hero there at once. */
export class LayerPveEditTeam extends GameLayer.of('ui://战斗PVE/组件_PVE_编队')<Params> {
    static override readonly __cname = 'LayerPveEditTeam';
    /** The candidates are on their way. */
    requesting = false;
    private selected: CmdHero | undefined;
    private candidates: readonly CmdHero[] = [];

    override init({ order, cmdHero }: Params): void {
        const { com } = this;
        this.selected = cmdHero;
        com.tm('com_pub').title = StringUtil.format(FW.G_W('小队{0}'), order);
        com.tm('com_pub.btn_close').setClick(this.unload, this);
        com.tm('list').initVirtualList(this, this.renderListItem, (_index, _item, hero: CmdHero) => this.choose(hero));
        com.tm('组件_计策').setClick(() => DI.showTip(FW.G_W('暂未开放')), this);
        com.tm('按钮_一键编队').setClick(this.chooseBest, this);
        com.tm('按钮_保存编队').setClick(this.unload, this);
        this.updateSlot();
    }

    /** Whoever stands here already is among them, so that the list doesn't jump under the finger. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        this.requesting = true;
        const heroes = await DI.ModelMgr.ModelPve.getCanUpTlCmdHero(how);
        this.requesting = false;
        // The window may have been closed during the wait, so its components are touched after
        // this check alone.
        if (!heroes || !this.isValid) return false;
        // An empty place has `selected` undefined, which the filter drops: three heroes from the
        // server give three rows, or four when somebody already stands here.
        this.candidates = [this.selected, ...heroes].filter((hero) => hero !== undefined);
        this.com.setSelectedPage('候选', this.candidates.length ? '有' : '无');
        this.com.tm('list').update(this.candidates);
        return true;
    }

    private updateSlot(): void {
        const { com, selected } = this;
        com.setSelectedPage('英雄', selected ? '有' : '无');
        com.tm('text_name').text = selected ? nameOf(selected) : FW.G_W('选一名英雄守住防线');
        com.tm('组件_战术').updateByRefId(selected?.resId ?? 0);
        // The text is read back from the component updated one line above, so these two lines
        // can't change places.
        com.tm('文本_战术').text = com.tm('组件_战术').text;
        // Without a hero or soldier info both are undefined, yet both adjutants are still updated
        // below, so that a change of hero reaches them too.
        const [front, rear] = selected?.cmdHeroSoldierInfo ?? [];
        showAdjutant(com.tm('组件_副官1'), front?.heroId);
        showAdjutant(com.tm('组件_副官2'), rear?.heroId);
        if (!selected) return;
        com.tm('com_item_hero').updateByCmdX(selected);
        com.tm('text_power').text = BigNum.shortNum(selected.infactPower);
    }

    private renderListItem(_: number, item: Com<'ui://公用0组件/组件_编队_英雄'>, hero: CmdHero): void {
        item.tm('com_item_hero').updateByCmdX(hero);
        item.tm('text_name').text = nameOf(hero);
        item.tm('text_power').text = BigNum.shortNum(hero.infactPower);
        item.setSelectedPage('选中', hero.resId === this.selected?.resId ? '是' : '否');
    }

    private async choose(hero: CmdHero): Promise<void> {
        // A tap on the hero who already stands here costs no request.
        if (hero.resId === this.selected?.resId) return;
        const team = await DI.ModelMgr.ModelPve.reqPveFromationUp(this.proxy.initParams.order, hero.resId);
        // An empty team counts as a refusal: the former hero stays selected and nothing is
        // redrawn.
        if (!team.length || !this.isValid) return;
        this.selected = hero;
        this.updateSlot();
        this.com.tm('list').updateShowItem();
    }

    /** Whoever is there already stays, unless somebody is stronger. */
    private async chooseBest(): Promise<void> {
        // Sorts a copy by falling power, so the list on screen keeps its order: powers 300, 900
        // and 500 put 900 first. Without candidates `best` is undefined.
        const [best] = this.candidates.toSorted((a, b) =>
            BigNum.isGreaterThan(b.infactPower, a.infactPower) ? 1 : -1,
        );
        // An empty place counts as -1, so that even a hero of power 0 may fill it. With 500
        // standing here, a best of 500 changes nothing, while 501 does.
        if (best && BigNum.isGreaterThan(best.infactPower, this.selected?.infactPower ?? -1)) await this.choose(best);
    }

    /** For the tutorial: a candidate, brought into view. */
    guide_getHeroItem(heroId: number): Com | undefined {
        // `candidates` is what the list was last given, so an index in one is the index in the
        // other.
        const index = this.candidates.findIndex(({ resId }) => resId === heroId);
        if (index < 0) return undefined;
        // Scrolling comes first because a virtual list keeps items just for the rows near its
        // view.
        this.com.tm('list').scrollToView(index);
        return this.com.tm('list').itemOf(index);
    }
    isIn(heroId: number): boolean {
        return this.selected?.resId === heroId;
    }
}

export const PveEditTeam = GameLayerProxy.of('PveEditTeam', LayerPveEditTeam);

/**
 * Stands below the class that uses it, which works because it is called after the module has
 * loaded.
 */
const nameOf = ({ resId }: CmdHero): string => DI.Ref.getRefNameById(resId);
