/*
 * Three layers that inform about tactics and change nothing: which one beats which, one tactic of
 * a player's hero, and the tactic that a hero uses. The last two differ in where their tactic
 * comes from and meet in drawTactic. They follow no records here, so they show the state at the
 * time of opening.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { showGrades, showTactics, tacticOf, type Tactic } from './showTactics';

/** What somebody else's hero fights with. */
export interface HeroTactics {
    strategyId: number;
    strategyGrade: number;
    strategyLevel: number;
}

/** Which tactic beats which; those of the hero whose id this is opened with stand out. */
export class LayerTacticsDesc extends GameLayer.of('ui://战术/组件_战术_战术克制')<number> {
    static override readonly __cname = 'LayerTacticsDesc';

    override init(heroId: number): void {
        const { com } = this;
        const { RefMgrhero, RefMgrstrategy } = DI.Ref;
        // A hero that isn't in the table has no tactics of his own, and then no row stands out.
        const own = RefMgrhero.getRef('resId', heroId)?.strategys ?? [];
        type Row = Com<'ui://战术/组件_战术_战术克制_行'>;
        // The row's own id is the tactic on the first side, its strategyId the one on the second.
        // Both icons are those of grade 1, as no hero's progress is meant here.
        com.tm('list').init(this, (_: number, row: Row, { id, name, strategyId }: RefRows['strategy']) => {
            const { ModelHero } = DI.ModelMgr;
            row.setSelectedPage('自己', own.includes(id) ? '是' : '否');
            row.tm('icon1').url = ModelHero.getHeroTacticsIconRes(id, 1);
            row.tm('icon2').url = ModelHero.getHeroTacticsIconRes(strategyId, 1);
            row.tm('text_name1').text = name;
            row.tm('text_name2').text = RefMgrstrategy.getRef('id', strategyId)?.name ?? '';
        });
        // The table has a row for each level of a tactic; taking level 0 lists a tactic once.
        com.tm('list').update(RefMgrstrategy.getTlRef('level', 0));
        com.toCenter();
    }
}

export const ProxyTacticsDesc = GameLayerProxy.of('ProxyTacticsDesc', LayerTacticsDesc);

/** One tactic of one of the player's heroes. */
export class LayerHeroTacticsInfo extends GameLayer.of('ui://战术/组件_战术_战术详情')<{
    heroId: number;
    tacticsId: number;
}> {
    static override readonly __cname = 'LayerHeroTacticsInfo';

    override init({ heroId, tacticsId }: { heroId: number; tacticsId: number }): void {
        // Works for a tactic that the hero hasn't touched, too: tacticOf then gives level 0 and
        // grade 1.
        drawTactic(this, tacticOf(heroId, tacticsId));
    }
}

export const ProxyHeroTacticsInfo = GameLayerProxy.of('ProxyHeroTacticsInfo', LayerHeroTacticsInfo);

/** The tactic that a hero uses: the player's own, or somebody else's. */
export class LayerHeroSelectTacticsInfo extends GameLayer.of('ui://战术/组件_战术_详情')<{
    heroId: number;
    other: HeroTactics | null;
}> {
    static override readonly __cname = 'LayerHeroSelectTacticsInfo';

    override init({ heroId, other }: { heroId: number; other: HeroTactics | null }): void {
        // Data about somebody else's hero goes first and only has its fields renamed to fit
        // Tactic. With null the player's own records are asked by the hero's id.
        const tactic = other
            ? { id: other.strategyId, grade: other.strategyGrade, level: other.strategyLevel }
            : DI.ModelMgr.ModelHero.getHeroTacticsStrategyInfo(heroId);
        // A hero of the player's may use no tactic; then nothing is filled in.
        if (tactic) drawTactic(this, tactic);
    }
}

export const ProxyHeroSelectTacticsInfo = GameLayerProxy.of('ProxyHeroSelectTacticsInfo', LayerHeroSelectTacticsInfo);

/**
 * Both layers have the same parts under the same names, which is what lets one function draw them.
 * The grades list is bound to the view that is passed in.
 */
function drawTactic(view: LayerHeroTacticsInfo | LayerHeroSelectTacticsInfo, tactic: Tactic): void {
    const { com } = view;
    com.tm('icon').url = DI.ModelMgr.ModelHero.getHeroTacticsIconRes(tactic.id, tactic.grade);
    showTactics(com.tm('com_tactics'), tactic);
    showGrades(view, com.tm('list'), tactic);
    com.toCenter();
}
