import { expect, test } from 'vitest';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import { UIBase } from '#framework/layer/UIBase';
import { UIBaseProxy } from '#framework/layer/UIBaseProxy';
import { TestGame } from './TestGame';

type ScreenClass = { readonly name: string; readonly __cname: string; readonly prototype: unknown };

const modules = import.meta.glob<object>(
    ['../client/**/*.ts', '!../client/{main,engine,framework}/**', '!**/index.ts', '!**/*.{test,bench}.ts'],
    { eager: true },
);

/** All exported classes of screens, panels and tabs, and of their proxies, by the names under which they are exported. */
const classes = Object.values(modules)
    .flatMap((module) => Object.entries(module) as [string, ScreenClass][])
    .filter(([, Class]) => Class?.prototype instanceof UIBase || Class?.prototype instanceof UIBaseProxy);

test('screens are found by the names of their classes, and their layouts exist', async () => {
    await TestGame.start();
    expect(classes.length).toBeGreaterThan(100);
    const known = new Map<string, ScreenClass>();
    for (const [name, Class] of classes) {
        expect(known.get(name) ?? Class, `two classes have the name ${name}`).toBe(Class);
        known.set(name, Class);
        // Some leave out what kind of class they are.
        expect(Object.hasOwn(Class, '__cname') && name.endsWith(Class.__cname), `__cname of ${name}`).toBe(true);
        const { prototype } = Class;
        if (!(prototype instanceof UIBaseProxy) || !prototype.getUIClass) continue;
        const proxy = Object.assign(Object.create(prototype) as UIBaseProxy, { initParams: {} });
        expect(FairyMgr.instance.getItemInfoByUrl(proxy.getUrl()), `${name}: ${proxy.getUrl()}`).toBeDefined();
    }
});
