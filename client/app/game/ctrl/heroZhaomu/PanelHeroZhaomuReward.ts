/*
 * Lists the chances of each way to recruit on a tab of its own. One abstract tab does all the
 * work, and its three subclasses only say which type of row to show. The panel adds the tabs, ties
 * a button to each and opens the default one.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { colourNamedBy, sureInWords } from './recruitCost';

/** The chances of one way to recruit, as they are drawn. */
abstract class TabChances extends GameTab.of('ui://英雄招募/组件_英雄_招募_奖励预览_碎片') {
    static override readonly __cname: string = 'TabChances';
    /**
     * Subclasses set this as a field, and such fields are filled only after the base constructor
     * has run. It can be read in init, but not in a constructor of this class.
     */
    protected abstract readonly drawCardType: number;

    override init(): void {
        this.com.tm('text_sure').text = sureInWords(this.drawCardType) + FW.G_W('，不计入下列概率。');
        const list = this.com.tm('list');
        // The list must know how to draw a row before update gives it the rows.
        list.initVirtualList(this, this.drawChance);
        // The table holds the chances of all types together; each tab keeps only its own.
        list.update(DI.Ref.RefMgrdrawcardPro.getRefAll().filter(({ type }) => type === this.drawCardType));
    }

    private drawChance(
        _: number,
        row: Com<'ui://英雄招募/组件_英雄_招募_概率'>,
        { goodsName, proabaility }: RefRows['drawcardPro'],
    ): void {
        row.tm('text_name').text = goodsName;
        row.tm('text_name').color = colourNamedBy(goodsName);
        row.tm('text_chance')
            .setVar('percent', proabaility / 10)
            .flushVars();
    }
}

export class TabHeroZhaomuReward extends TabChances {
    static override readonly __cname = 'TabHeroZhaomuReward';
    /**
     * Must equal the type in the chance table; with a number that has no rows, the list would stay
     * empty.
     */
    protected readonly drawCardType = 1;
}
export class TabHeroZhaomuReward2 extends TabChances {
    static override readonly __cname = 'TabHeroZhaomuReward2';
    protected readonly drawCardType = 2;
}
export class TabHeroZhaomuReward3 extends TabChances {
    static override readonly __cname = 'TabHeroZhaomuReward3';
    protected readonly drawCardType = 3;
}
export const ProxyTabHeroZhaomuReward = GameTabProxy.of('ProxyTabHeroZhaomuReward', TabHeroZhaomuReward);
export const ProxyTabHeroZhaomuReward2 = GameTabProxy.of('ProxyTabHeroZhaomuReward2', TabHeroZhaomuReward2);
export const ProxyTabHeroZhaomuReward3 = GameTabProxy.of('ProxyTabHeroZhaomuReward3', TabHeroZhaomuReward3);

/** What each way to recruit brings, and how likely. */
export class PanelHeroZhaomuReward extends GamePanel.of('ui://英雄招募/组件_英雄_招募_奖励预览') {
    static override readonly __cname = 'PanelHeroZhaomuReward';

    override init(): void {
        const { com, proxy } = this;
        // Maps each button's name in the UI to its tab; the tabs are added in this order.
        const tabs = {
            btn_tab_normal_hero: ProxyTabHeroZhaomuReward,
            btn_tab_high_hero: ProxyTabHeroZhaomuReward2,
            btn_tab_epic_hero: ProxyTabHeroZhaomuReward3,
        } as const;
        for (const [button, Tab] of Object.entries(tabs)) {
            // Switching goes by the name that addTab returns, so each button keeps the name of its
            // own tab.
            const { tabName } = proxy.addTab<GameTabProxy>(Tab);
            com.tm(button as keyof typeof tabs).setClick(() => void proxy.switchTab2(tabName), this);
        }
        // Comes last, when all tabs have been added.
        proxy.switchDefaultTab();
    }
}

export const ProxyHeroZhaomuReward = GamePanelProxy.of('ProxyHeroZhaomuReward', PanelHeroZhaomuReward);
