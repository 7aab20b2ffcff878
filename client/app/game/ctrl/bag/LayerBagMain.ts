/*
 * Builds the bag screen, where a tap on a button turns to a page of the layout and to the tab that
 * fills it. The tabs draw themselves; this class only switches between them. Apart from them, one
 * button asks the server to use everything that can be used at once and shows the rewards from its
 * answer.
 */
import type { TabClass } from '#framework/layer/UIBaseProxy';
import { DI } from '#app/controller/DI';
import { RequestItemUseAll } from '#app/generated/requestMsg/RequestItemMsg';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { ProxyTabBagEquip } from './TabBagEquip';
import { ProxyTabBagItem } from './TabBagItem';
import { ProxyTabBagSkill } from './TabBagSkill';
import { ProxyTabBagSoldier } from './TabBagSoldier';

/** By the buttons from the first on. */
const TABS: readonly ['道具' | '技能' | '士兵' | '装备', TabClass<GameTabProxy>][] = [
    ['道具', ProxyTabBagItem],
    ['技能', ProxyTabBagSkill],
    ['士兵', ProxyTabBagSoldier],
    ['装备', ProxyTabBagEquip],
];
/**
 * Matched to TABS by index, so both lists must keep the same order and length: btn_tab3 opens
 * '士兵', the third entry.
 */
const BUTTONS = ['btn_tab1', 'btn_tab2', 'btn_tab3', 'btn_tab4'] as const;

/** What the player holds: items, fragments of skills, soldiers and equipment. Some of it can be used all at once. */
export class LayerBagMain extends GameLayer.of('ui://背包/组件_背包') {
    static override readonly __cname = 'LayerBagMain';
    private isUsing = false;

    override init(): void {
        const { com, proxy } = this;
        const { value: most } = DI.Ref.RefMgrgameConfig.getRef('key', 'bagAutoUseMaxNum');
        TABS.forEach(([page, Tab], i) => {
            proxy.addTab(Tab);
            com.tm(BUTTONS[i]!).setClick(() => {
                com.setSelectedPage('标签页', page);
                proxy.switchTab(Tab);
            }, this);
        });
        com.tm('btn_use').setClick(this.useAll, this);
        com.tm('文本_提示').setVar('num', most).flushVars();
        // No button has been tapped yet, so page and tab are set by hand, both together as in the
        // click handler.
        com.setSelectedPage('标签页', '道具');
        proxy.switchTab(ProxyTabBagItem);
    }

    private async useAll(): Promise<void> {
        // Taps during a running request are dropped. The flag falls before the rewards are shown,
        // and without a reply no rewards are shown.
        if (this.isUsing) return;
        this.isUsing = true;
        const reply = await this.ask(RequestItemUseAll);
        this.isUsing = false;
        if (reply) DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const BagMain = GameLayerProxy.of('BagMain', LayerBagMain);
