/*
 * Finds the state of a hero's tactic and draws it, for the several layers that show one. The
 * functions share the small type Tactic, which may come from the player's records or be put
 * together by the caller for somebody else's hero.
 */
import { FW } from '#framework/FW';
import type { UIBase } from '#framework/layer/UIBase';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import type { CmdHeroStrategyInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';

export type Tactic = Pick<CmdHeroStrategyInfo, 'id' | 'level' | 'grade'>;

/** What a hero has made of a tactic so far. */
export const tacticOf = (heroId: number, id: number): Tactic =>
    DI.CacheMgr.getCmdHero(heroId)?.tlCmdHeroStrategyInfo.find((one) => one.id === id) ?? { id, level: 0, grade: 1 };

export const titleOf = ({ id, level }: Tactic): string =>
    `${DI.Ref.RefMgrstrategy.getRef('id', id)?.name ?? ''} LV.${level}`;

/** Shows what a tactic adds. */
export function showTactics(panel: Com<'ui://战术/组件_战术_属性'>, tactic: Tactic): void {
    const { id, level, grade } = tactic;
    const { ModelHero } = DI.ModelMgr;
    // The table must have a row for this level, level 0 included, since untouched tactics start
    // there.
    const row = ModelHero.getHeroTacticsRefByLevel(id, level)!;
    panel.tm('title').text = titleOf(tactic);
    panel.tm('text_grade').text = ModelHero.getHeroTacticsColorText(grade);
    panel.tm('text_base').text = ModelHero.formatHeroTacticsDesc(row, 1);
    // An empty description means that nothing is active yet; a hint on how to get it takes its
    // place.
    panel.tm('text_high').text = ModelHero.formatHeroTacticsDesc(row, 2) || FW.G_W('升满每阶等级后激活');
    panel.tm('text_against').text = ModelHero.formatHeroTacticsDesc(row, 3);
    panel.tm('text_active').text = ModelHero.formatHeroTacticsGradeDesc(id, grade) || FW.G_W('进阶后激活');
}

/** Lists what the grades of a tactic add, without the first, which adds nothing; those that are reached are lit. */
export function showGrades(view: UIBase, list: List, { id, grade }: Tactic): void {
    const { ModelHero } = DI.ModelMgr;
    list.init(view, (_: number, row: Com<'ui://战术/组件_战术_阶级_行'>, one: number) => {
        row.tm('title').text = ModelHero.getHeroTacticsColorText(one);
        row.tm('text_desc').text = ModelHero.formatHeroTacticsGradeDesc(id, one);
        row.setSelectedPage('激活', one <= grade ? '是' : '否');
    });
    const rows = DI.Ref.RefMgrstrategyGrade.getTlRef('id', id) ?? [];
    // The list is given bare grade numbers, which the drawing function above gets as its last
    // argument. At grade 3 the rows 2 and 3 are lit and 4 isn't.
    list.update(rows.filter(({ attribute }) => attribute.length).map((row) => row.grade));
}
