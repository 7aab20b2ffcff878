import { expect, test } from 'vitest';
import { UIMgr } from '#framework/layer/UIMgr';
import type { UIProxy } from '#framework/layer/UIProxy';
import { Button } from '#platform/ui/Button';
import { Com } from '#platform/ui/Com';
import { List } from '#platform/ui/list/List';
import { TestGame } from './TestGame';

const TURNED = [844, 390, { left: 47, right: 47, bottom: 21 }] as const;

/** Where everything in a screen lies: its parts, lists and buttons. */
function placesIn(com: Com): string[] {
    const found: string[] = [];
    for (let i = 0; i < com.numChildren; i++) {
        const kid = com.getChildAt(i)!;
        if (!kid.shown || !(kid instanceof Com)) continue;
        const { x, y } = kid.localToGlobal();
        const end = kid.localToGlobal(kid.width, kid.height);
        found.push(`${kid.name || kid.url} ${[x, y, end.x, end.y].map(Math.round).join(' ')}`);
        if (!(kid instanceof List || kid instanceof Button)) found.push(...placesIn(kid));
    }
    // What keeps in sight while the rest scrolls has come to the top.
    return found.sort();
}

const PAGES: readonly [name: string, params?: object, tap?: string][] = [
    // Tabs in a tab.
    ['ProxyBountyMain', undefined, '按钮_任务'],
    ['HeroMain', { heroId: 610_001 }],
    ['ForceMain'],
    ['WelfareMain'],
    ['ProxyRankMain'],
    ['ProxyLayerChatMain'],
    ['Mail'],
    // A dialog with a list.
    ['MainCityAllBuildProfit'],
];

test('what is open follows a turn of the phone, and lies then where it would lie if it were opened there', async () => {
    const game = await TestGame.enter('late');
    for (const [name, params, tap] of PAGES) {
        const open = async (): Promise<UIProxy> => {
            const screen = await game.open(name, params);
            if (tap) screen.tap(tap);
            await game.run(1000);
            return screen.proxy as UIProxy;
        };
        const opened = await open();
        const look = (): string[] => [name, ...placesIn(opened.ui!.container)];
        const upright = look();
        await game.hold(...TURNED);
        const turned = look();
        opened.unload();
        await game.until(() => !UIMgr.instance.isWorking());
        await open();
        expect(turned).toEqual(look());
        await game.hold();
        expect(look()).toEqual(upright);
        opened.unload();
        await game.until(() => !UIMgr.instance.isWorking());
    }
});
