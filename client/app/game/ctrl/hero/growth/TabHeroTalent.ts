/*
 * Shows a hero's talents, his legend, his story and a moving figure of him. Turning to a hero
 * replaces the story and the figure, while updateView redraws the legend and the talent list,
 * which depend on his grade and his awakening. The tab owns the figure and destroys it on a change
 * of hero and on release.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { SoldierAni } from '#app/game/SoldierAni/SoldierAni';
import { HeroTab, HeroTabProxy } from '../HeroTab';
import { drawLegend } from './drawLegend';

interface Talent {
    text: string;
    state: '已激活' | '觉醒';
}

/** What the hero was born with, what an awakening adds, and what a legend brings to everybody; also how he fights, and who he was. */
export class TabHeroTalent extends HeroTab.of('ui://英雄新/组件_英雄_天赋') {
    static override readonly __cname = 'TabHeroTalent';

    /**
     * Undefined until the first hero is shown, which is why its uses elsewhere are optional.
     */
    private figure: SoldierAni | undefined;

    override init(): void {
        super.init();
        this.com.tm('list').init(this, this.drawTalent);
        this.com.tm('btn_figure').setClick(() => this.figure?.playAttack(true), this);
    }

    override release(): void {
        this.figure?.destroy();
    }

    override showHero(): void {
        super.showHero();
        const { com, heroId } = this;
        com.tm('text_desc').text = DI.Ref.RefMgrhero.getRef('resId', heroId)!.desc ?? '';
        // The old figure has to go before its reference is overwritten, or nothing could destroy
        // it later.
        this.figure?.destroy();
        this.figure = SoldierAni.createHero(heroId, true);
        this.figure.container.toParent(com.tm('btn_figure.node'));
        this.figure.playIdle();
    }

    protected updateView(): void {
        const { com, heroId, hero } = this;
        drawLegend(com.tm('组件_传奇属性'), heroId, hero.grade);
        com.tm('list').update(this.talents);
    }

    private get talents(): Talent[] {
        // Inborn talents count as active at once; the awakened ones are listed too, but stay at 觉醒
        // until the hero has evolved.
        const { born, awakened } = DI.ModelMgr.ModelHero.getTalents(this.heroId);
        return [
            ...born.map((text) => ({ text, state: '已激活' as const })),
            ...awakened.map((text) => ({
                text,
                state: this.hero.evolute ? ('已激活' as const) : ('觉醒' as const),
            })),
        ];
    }

    private drawTalent(_: number, item: Com<'ui://英雄新/组件_英雄_天赋_行'>, { text, state }: Talent): void {
        // The name ends at the first full-width colon, and later ones stay in the description:
        // 勇猛：攻击：+5 gives 勇猛 and 攻击：+5. A text without a colon is all name.
        const [name = '', ...desc] = text.split('：');
        item.setSelectedPage('状态', state);
        item.tm('text_name').text = name;
        item.tm('text_desc').text = desc.join('：');
    }
}

export const HeroTalent = HeroTabProxy.of('HeroTalent', TabHeroTalent);
