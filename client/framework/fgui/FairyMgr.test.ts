/*
 * Drives the shared `FairyMgr` through making, pooling and ending components, and reads the use
 * counts of three packages after each stage. Every test starts from the same small set of
 * components, in which one package needs the next.
 */
import { TestScreens } from '../layer/testing/TestScreens';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Com } from '#platform/ui/Com';
import { Loader } from '#platform/ui/Loader';
import { Obj } from '#platform/ui/Obj';
import type { PackedKid } from '#platform/ui/packed';
import { UIPackage } from '#platform/ui/UIPackage';
import { ToolSet } from '../base/ToolSet';
import { FairyMgr } from './FairyMgr';

vi.spyOn(console, 'log').mockImplementation(() => {});

const mgr = FairyMgr.instance;
const use = (of: string): PackedKid => ({ t: 'use', x: 0, y: 0, w: 90, h: 90, of });

let screens: TestScreens;
beforeEach(async () => {
    // 背包 reaches 皮肤 only through 道具/图标, so needs have to be followed through other components.
    screens = await TestScreens.start({
        'ui://背包/组件_背包': { kids: [use('ui://道具/图标'), use('ui://道具/边框')] },
        'ui://道具/图标': { kids: [use('ui://皮肤/底')], pages: [['品质', ['白', '红']]] },
        'ui://道具/边框': {},
        'ui://皮肤/底': {},
    });
});
afterEach(() => screens.stop());

/**
 * Asking makes the proxy of a package that the index knows, so one that was never used reads 0,
 * not undefined.
 */
const uses = (): (number | undefined)[] =>
    ['背包', '道具', '皮肤'].map((name) => mgr.getUIPackageProxy(name)?.packageUseNum);

test('a component brings the packages that it needs, each as long as somebody uses it', async () => {
    expect(mgr.getItemInfoByIdUrlName('ui://道具/图标')?.needAllPackage).toEqual(['皮肤']);
    const [bag, icon] = await Promise.all([
        mgr.createComAsync('ui://背包/组件_背包'),
        mgr.createComAsync('ui://道具/图标'),
    ]);
    expect(mgr.getItemInfoByIdUrlName('ui://背包/组件_背包')?.needAllPackage).toEqual(['道具', '皮肤']);
    expect(bag!.numChildren).toBe(2);
    // The bag counts once for each of the three packages, the icon once for 道具 and 皮肤. The use
    // that `createComAsync` takes while it loads has been given back by now.
    expect(uses()).toEqual([1, 2, 2]);
    mgr.deleteObject(icon);
    bag!.destroy();
    expect(uses()).toEqual([0, 0, 0]);

    const stay = new ToolSet();
    await mgr.hold(stay, '道具');
    // 背包 has no use left and goes; the tool set's reference makes `removeUnUsedByUrl` return early
    // for 道具.
    for (const name of ['背包', '道具']) mgr.removeUnUsedByUrl(`ui://${name}/`);
    expect(['背包', '道具'].map((name) => !!UIPackage.get(name))).toEqual([false, true]);
    stay.destroy();
    mgr.removeUnUsedByUrl('ui://道具/');
    expect(UIPackage.get('道具')).toBeUndefined();
});

test('a pooled component comes back as it was built, but not after it has ended with its parent', async () => {
    await mgr.loadByPkgNameAsync('道具');
    const create = (): Com => mgr.createCom('ui://道具/图标', 'pool')!;
    const icon = create();
    new Com().addChild(icon).setPosition(5, 5).setSelectedPage('品质', '红');
    mgr.deleteObject(icon);
    mgr.deleteObject(icon);
    // On its way into the pool the component leaves its parent and is restored: x is 0 again, not
    // 5, and the page is the first one.
    expect([icon.parent, icon.x, icon.getSelectedPage('品质')]).toEqual([undefined, 0, '白']);
    expect(create()).toBe(icon);

    const parent = new Com();
    parent.addChild(icon);
    parent.destroy();
    // Already ended with its parent, it is left alone here, and the pool refuses what is
    // destroyed; so the next one is built anew.
    mgr.deleteObject(icon, 'destroy');
    const next = create();
    expect([next === icon, next.destroyed]).toEqual([false, false]);

    mgr.deleteObject(next);
    const alive = Obj.alive;
    // A component that waits in its pool still counts as a use of its package, because the use is
    // given back only when it ends. Clearing the cache ends it, and the count falls to 0.
    mgr.clearCacheByUrl('ui://道具/图标');
    expect([next.destroyed, Obj.alive < alive, uses()[1]]).toEqual([true, true, 0]);
});

test('a loader brings the package of what it shows, and counts as long as it does', async () => {
    const [loader, other] = [new Loader(), new Loader()];
    for (const one of [loader, other]) one.url = 'ui://道具/图标';
    other.url = '';
    await screens.run(3);
    expect([loader.content, other.content]).toEqual([expect.any(Com), undefined]);
    // Two loaders were given the address, but `other` changed its mind before a frame ran and must
    // leave no use behind.
    expect(uses()).toEqual([0, 1, 1]);
    for (const one of [loader, other]) one.destroy();
    expect(uses()).toEqual([0, 0, 0]);
});

test('what is missing is reported, and nothing is created', async () => {
    expect(mgr.createCom('ui://背包/没有')).toBeUndefined();
    expect(await mgr.createComAsync('ui://没有/组件')).toBeUndefined();
    expect(screens.errors.join()).toContain('ui://背包/没有');
    expect(uses()).toEqual([0, 0, 0]);
});
