/*
 * Looks up one rule by its key and shows its title and text in a centred panel, each line of the
 * text as a list row.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

type RuleKey = RefRows['gameRule']['key'];

/** The rules of a screen in words, from the table `gameRule`. A screen's button "按钮_说明" opens it. */
export class PanelGameRule extends GamePanel.of('ui://提示/组件_规则说明')<{ key: RuleKey }> {
    static override readonly __cname = 'PanelGameRule';

    override init({ key }: { key: RuleKey }): void {
        const rule = DI.Ref.RefMgrgameRule.getRef('key', key);
        // A missing rule is only logged: the panel still opens, with an empty title and no text.
        if (!rule) this.warn('no rule', key);
        this.setTitle(rule?.title ?? '');
        this.com.tm('list').initVirtualList(this, (_: number, row: Com, text: string) => {
            row.tm('text_desc').text = text;
        });
        // A text of 'a\nb' gives two rows, 'a' and 'b'.
        this.com.tm('list').update(rule?.desc.split('\n'));
        this.com.tm('list').resizeToFit();
        this.com.toCenter();
    }
}

export const ProxyGameRule = GamePanelProxy.of('ProxyGameRule', PanelGameRule);
