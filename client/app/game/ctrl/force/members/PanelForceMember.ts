/*
 * Holds the three member rankings as tabs and opens on the one picked by index. init registers the
 * tabs and switches by the proxy's __cname; onSwitchToTab turns that name back into the key of
 * TABS, which is also the name of the page to show.
 */
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';
import { ProxyTabForceMemberFight } from './TabForceMemberFight';
import { ProxyTabForceMemberKill } from './TabForceMemberKill';
import { ProxyTabForceMemberLost } from './TabForceMemberLost';

/**
 * The order is what index refers to: 0 is power, 1 kills, 2 losses.
 */
const TABS = { 战力: ProxyTabForceMemberFight, 杀敌: ProxyTabForceMemberKill, 战损: ProxyTabForceMemberLost };

/** The members of the force, by power, kills and losses. */
export class PanelForceMember extends GamePanel.of('ui://阵营/组件_阵营_阵营成员')<{
    memberCount: number;
    index?: number;
}> {
    static override readonly __cname = 'PanelForceMember';

    override init({ index = 0 }: { index?: number }): void {
        this.setTabs(this.com.tm('list'), TABS);
        // An index outside 0 to 2 finds nothing, and no switch is made here.
        const asked = Object.values(TABS)[index];
        if (asked) this.proxy.switchTab2(asked.__cname);
    }

    override onSwitchToTab(name: string): void {
        const [title] = Object.entries(TABS).find(([, { __cname }]) => __cname === name) ?? [];
        if (title) this.com.setSelectedPage('tab', title as keyof typeof TABS);
    }
}

export const ForceMember = GamePanelProxy.of('ForceMember', PanelForceMember);
