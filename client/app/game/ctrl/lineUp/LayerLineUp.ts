/*
 * Keeps one line-up, an array of hero ids by place, and draws both lists from it. A subclass
 * supplies the enemies, opens the screen for changing a hero and starts the fight; it has to call
 * showLineUps, which sets up the lists and the button. The first showing, a drag and a change of
 * hero all end in onHeroChange, the one place here that replaces the line-up, so the count and the
 * rows keep in step with it.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { CtrlBattle } from '#battle/CtrlBattle';
import { DI } from '#app/controller/DI';
import { inLineUpOrder } from '#app/game/model/hero/lineUpRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import type { HeroChange } from './LayerChangeHero';
import { fitPlace, letDrag, type LineUpHero, type LineUpRow, showDuel, showPlace } from './showLineUp';

const PLACES = 5;

/** The player's line-up against his rival's, place against place. He moves his heroes with the finger, changes them, and begins. */
export abstract class LayerLineUp<Params> extends GameLayer.of('ui://竞技场/组件_竞技场_布阵')<Params> {
    static override readonly __cname: string = 'LayerLineUp';
    /** Hero ids by place; 0 where nobody stands. */
    protected lineUp: readonly number[] = [];

    /** So many of the places, from the first on, are the player's to fill. */
    protected get open(): number {
        return PLACES;
    }
    protected abstract getEnemyDataList(): readonly LineUpHero[];
    protected abstract openChange(change: HeroChange): void;
    protected abstract fight(battle: CtrlBattle): Promise<void>;

    /** To be called with the last line-up. Whoever has none sends his strongest. */
    protected showLineUps(last: readonly number[]): void {
        const { com } = this;
        com.tm('list_left').init(this, this.renderListItem_left, this.change);
        com.tm('list_right').init(this, this.renderEnemy);
        com.tm('按钮_挑战').setClick(this.begin, this);
        const strongest = inLineUpOrder(DI.CacheMgr.getTlCmdHero(), []).map(({ resId }) => resId);
        // A last line-up of nothing but zeros counts as none. The list of all heroes may be longer
        // than the places; onHeroChange cuts it.
        this.onHeroChange(last.some(Boolean) ? last : strongest);
    }

    /** Nothing is spent on a fight that can't be shown. */
    private begin(): void {
        void DI.CtrlMgr.getCtrlBattle((battle) => void this.fight(battle));
    }

    /** Takes a line-up, by place. */
    onHeroChange(lineUp: readonly number[]): void {
        const { com, open } = this;
        // There are PLACES entries whatever comes in: with `open` 3, the list [11, 12] becomes
        // [11, 12, 0, 0, 0]. Ids beyond the open places are dropped.
        this.lineUp = Array.from({ length: PLACES }, (_, i) => (i < open ? (lineUp[i] ?? 0) : 0));
        const count = this.lineUp.filter(Boolean).length;
        com.tm('文本_我方部队').text = StringUtil.format(FW.G_W('我方部队{0}/{1}'), count, open);
        com.tm('list_left').update(this.lineUp);
        // The enemies' rows compare their power with the hero opposite, so they are out of date as
        // soon as he changes.
        this.updateRightList();
    }

    updateRightList(): void {
        const enemies = this.getEnemyDataList();
        const text = FW.G_W('敌方部队{0}/{1}');
        this.com.tm('文本_敌方部队').text = StringUtil.format(text, enemies.length, enemies.length);
        this.com.tm('list_right').update(enemies);
    }

    private renderListItem_left(index: number, item: LineUpRow, heroId: number): void {
        fitPlace(this.com.tm('list_left'), item);
        const hero = this.heroAt(index);
        showPlace(item, hero, this.tipsText(index));
        showDuel(item, 0, hero, this.getEnemyDataList()[index]);
        letDrag(this.com.tm('list_left'), item, index, !!heroId, (to) => this.move(index, to));
    }

    private renderEnemy(index: number, item: LineUpRow, enemy: LineUpHero): void {
        fitPlace(this.com.tm('list_right'), item);
        showPlace(item, enemy);
        showDuel(item, 1, enemy, this.heroAt(index));
    }

    private heroAt(index: number): LineUpHero | undefined {
        const heroId = this.lineUp[index];
        return heroId ? DI.CacheMgr.getCmdHero(heroId) : undefined;
    }

    /** Why nobody stands on a place. */
    tipsText(_index: number): string {
        return FW.G_W('点击选择英雄');
    }

    private move(from: number, to: number): void {
        const lineUp = [...this.lineUp];
        // A drag from place 0 to 2 turns [11, 12, 0] into [0, 12, 11]. If the target isn't open,
        // the copy stays as it was and the player reads why.
        if (to < this.open) [lineUp[from], lineUp[to]] = [lineUp[to]!, lineUp[from]!];
        else DI.showTip(this.tipsText(to));
        // Needed even when nothing has moved, as letDrag leaves the redrawing to its caller.
        this.onHeroChange(lineUp);
    }

    private change(index: number): void {
        if (index >= this.open) return DI.showTip(this.tipsText(index));
        const callBack = (lineUp: readonly number[]): void => {
            // The answer may come when this screen has already closed.
            if (this.isValid) this.onHeroChange(lineUp);
        };
        // The copy holds the open places only; onHeroChange fills the answer up with zeros again.
        this.openChange({ index, heroList: this.lineUp.slice(0, this.open), callBack });
    }
}
