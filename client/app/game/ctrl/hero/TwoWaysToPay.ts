/*
 * Draws up to two ways of paying and remembers which one is chosen. The owner calls show with the
 * ways and later asks usesDiamonds; a click on a panel changes the choice and draws again.
 */
import type { UIBase } from '#framework/layer/UIBase';
import type { Com } from '#platform/ui/Com';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { DI } from '#app/controller/DI';
import type { Goods } from '#app/ref/goodsRules';
import { priceInWords } from './priceInWords';

type Panel = Com<'ui://英雄新/组件_英雄_付款'>;

/** Something is paid with an item or with diamonds, as the player likes. */
export class TwoWaysToPay {
    private chosen: number | undefined;

    constructor(
        private readonly view: UIBase,
        private readonly panels: readonly [Panel, Panel],
    ) {}

    get usesDiamonds(): boolean {
        return this.chosen === roleProperty.diamond;
    }

    /** Draws both ways; the first one that the player can pay is chosen until he chooses himself. */
    show(ways: readonly Goods[]): void {
        const { ModelRole } = DI.ModelMgr;
        // The choice holds while it is among the ways. Otherwise the first affordable one is
        // taken, or the last if none is, so the ways mustn't be empty.
        if (!ways.some(({ resId }) => resId === this.chosen)) {
            this.chosen = (ways.find((way) => ModelRole.isItemOKByRef(way)) ?? ways.at(-1)!).resId;
        }
        this.panels.forEach((panel, i) => {
            const way = ways[i];
            // With a single way the second panel is hidden.
            panel.visible = !!way;
            if (!way) return;
            panel.tm('com_item').updateByRefId(way.resId);
            panel.tm('title').text = priceInWords(way);
            panel.setSelectedPage('足够', ModelRole.isItemOKByRef(way) ? '是' : '否');
            panel.setSelectedPage('勾选按钮', ways.length > 1 ? '有' : '无');
            panel.setSelectedPage('选中', way.resId === this.chosen ? '是' : '否');
            panel.tm('按钮_勾选').selected = way.resId === this.chosen;
            panel.setClick(() => {
                this.chosen = way.resId;
                this.show(ways);
            }, this.view);
        });
    }
}
