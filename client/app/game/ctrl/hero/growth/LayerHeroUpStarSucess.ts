/*
 * Shows a hero before and after he won a star, side by side, with a list of what his two kinds of
 * soldiers gained. The old state comes in as the parameter and the new one is read from the cache,
 * so the layer has to be opened after the cache has changed, with a copy that did not change along
 * with it. Both drawing methods work from that pair.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdHero, CmdHeroSoldierInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { effectHeadType } from '#app/generated/refGen/RefEnum';
import { COLORS, readGrade } from '#app/game/model/hero/heroRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/**
 * One row of the list: place 0 stands for the soldiers in front and 1 for those behind, and field
 * is the value that is compared.
 */
interface Change {
    title: string;
    place: 0 | 1;
    field: 'attack' | 'defence' | 'armyNumber';
}

const CHANGES: readonly Change[] = [
    { title: '前军攻击', place: 0, field: 'attack' },
    { title: '后军攻击', place: 1, field: 'attack' },
    { title: '前军防御', place: 0, field: 'defence' },
    { title: '后军防御', place: 1, field: 'defence' },
    { title: '前军兵力', place: 0, field: 'armyNumber' },
    { title: '后军兵力', place: 1, field: 'armyNumber' },
];

/** A hero has won a star: what he and his soldiers were, and what they are now. Opened with him as he was. */
export class LayerHeroUpStarSucess extends GameLayer.of('ui://英雄新/组件_英雄_升星成功')<CmdHero> {
    static override readonly __cname = 'LayerHeroUpStarSucess';
    /**
     * The hero as he was, then as he is now. It has to be filled before the list is updated,
     * because drawChange reads it.
     */
    private heroes: readonly CmdHero[] = [];

    override init(before: CmdHero): void {
        const { com } = this;
        this.heroes = [before, DI.CacheMgr.getCmdHero(before.resId)!];
        com.tm('eff_show').setHeadType(effectHeadType.shengxing);
        com.tm('按钮_空').setClick(this.unload, this);
        // Sides count from 1 in the component names, so index 0 fills the cards and texts that end
        // in 1.
        this.heroes.forEach((hero, i) => this.drawHero(hero, i + 1));
        com.tm('list').init(this, this.drawChange);
        com.tm('list').update(CHANGES);
    }

    private drawHero(hero: CmdHero, side: number): void {
        const { com } = this;
        const { color, star, step } = readGrade(hero.grade);
        com.tm(`组件_卡牌${side}`).updateByCmdHero(hero);
        com.setSelectedPage(side === 1 ? '星级1' : '星级2', String(color));
        com.tm(`文本_阶级${side}`)
            .setVar('color', COLORS[color]!)
            .setVar('star', star)
            .setVar('grade', step)
            .flushVars();
    }

    private drawChange(
        _: number,
        item: Com<'ui://英雄新/组件_英雄_升星成功_行'>,
        { title, place, field }: Change,
    ): void {
        // Soldiers that are not found count as 0 on that side. A rise from 120 to 150 turns the
        // page to 是; an equal or lower value gives 否.
        const [before, now] = this.heroes.map((hero) => soldiersAt(hero, place)?.[field] ?? 0);
        item.title = title;
        item.setSelectedPage('增加', now! > before! ? '是' : '否');
        item.tm('num1').text = String(before);
        item.tm('num2').text = String(now);
    }
}

const soldiersAt = (hero: CmdHero, place: 0 | 1): CmdHeroSoldierInfo | undefined => {
    const { firstSoldierType } = DI.Ref.RefMgrhero.getRef('resId', hero.resId)!;
    // Place 0 looks for the hero's first soldier type, place 1 for the first entry of another
    // type, so the order of the entries does not matter.
    return hero.cmdHeroSoldierInfo.find(({ resId }) => (resId === firstSoldierType) === !place);
};

export const HeroUpStarSucess = GameLayerProxy.of('HeroUpStarSucess', LayerHeroUpStarSucess);
