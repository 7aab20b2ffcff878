/*
 * Offers a choice of skills by which another screen can filter heroes. The candidates are gathered
 * from the fragments the player holds, through the hero each belongs to. Taps change a local
 * choice, and the caller's callback receives it in exit. ownSkillsOf is shared, so that list and
 * filter go by the same skills.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GoodsType, goodsType, wholeOf } from '#app/ref/goodsRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

interface SkillSortParams {
    chosen: readonly number[];
    /**
     * Receives the whole new choice, not the changes; an empty list means that nothing is chosen.
     */
    apply: (skillIds: readonly number[]) => void;
}

/** What a hero knows from birth. */
export function ownSkillsOf(heroId: number): readonly number[] {
    const row = DI.Ref.RefMgrhero.getRef('resId', heroId);
    // A hero without a row has no skills. The four lists are simply joined, so a skill can occur
    // twice.
    return row ? [...row.skills, ...row.firstSkills, ...row.secondSkills, ...row.assistSkills] : [];
}

/** The skills of all heroes of whom the player has fragments: he chooses those that he looks for. The choice holds when this closes. */
export class LayerHeroDecomposeSkillSort extends GameLayer.of('ui://英雄/组件_技能筛选')<SkillSortParams> {
    static override readonly __cname = 'LayerHeroDecomposeSkillSort';
    private chosen: readonly number[] = [];
    /**
     * Does nothing until init sets the caller's callback, so exit can call it at any time.
     */
    private apply: SkillSortParams['apply'] = () => {};

    override init({ chosen, apply }: SkillSortParams): void {
        const { com } = this;
        this.chosen = chosen;
        this.apply = apply;
        com.tm('list').initVirtualList(this, this.setItem, (_: number, __: Com, { resId }: RefRows['skill']) => {
            // A tap toggles: a chosen skill drops out, any other is appended. A new array is made
            // each time, so the caller's list stays untouched.
            const others = this.chosen.filter((id) => id !== resId);
            this.chosen = others.length < this.chosen.length ? others : [...others, resId];
            this.updateView();
        });
        com.tm('按钮_清空').setClick(() => {
            this.chosen = [];
            this.updateView();
        }, this);
        com.tm('按钮_确定').setClick(this.unload, this);
        this.updateList();
        com.toCenter();
    }

    override exit(): void {
        // The confirm button merely closes the layer; the choice is handed over here, and there is
        // no way out that discards it.
        this.apply(this.chosen);
    }

    updateView(): void {
        // The skills offered stay the same while this is open, so redrawing the shown rows is
        // enough.
        this.com.tm('list').updateShowItem();
    }

    private updateList(): void {
        const fragments = DI.CacheMgr.getTlCmdFragment().filter(
            ({ resId, number }) => number > 0 && goodsType(resId) === GoodsType.heroFragment,
        );
        // The set lists a skill once even when several heroes share it.
        const ids = new Set(fragments.flatMap(({ resId }) => ownSkillsOf(wholeOf(resId, DI.Ref))));
        const skills = [...ids].map((resId) => DI.Ref.RefMgrskill.getRef('resId', resId)!);
        this.com.setSelectedPage('技能', skills.length ? '有' : '无');
        // Higher quality first, then the smaller id: qualities 3, 5, 5 with ids 1, 9, 4 give 4, 9,
        // 1.
        this.com.tm('list').update(skills.toSorted((a, b) => b.quality - a.quality || a.resId - b.resId));
    }

    private setItem(_: number, item: Com<'ui://英雄/组件_技能筛选_技能'>, { resId, name }: RefRows['skill']): void {
        item.setSelectedPage('选中', this.chosen.includes(resId) ? '是' : '否');
        item.tm('com_item').updateByRefId(resId);
        item.tm('com_item').hideLv();
        item.tm('title').text = name;
    }
}

export const ProxyHeroDecomposeSkillSort = GameLayerProxy.of(
    'ProxyHeroDecomposeSkillSort',
    LayerHeroDecomposeSkillSort,
);
