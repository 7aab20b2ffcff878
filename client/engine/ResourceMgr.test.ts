/*
 * Runs ResourceMgr on a table of files in memory; an address that isn't in FILES is answered with
 * 404. The tests depend on their order: the first reads the index, and only through it does
 * 'hero.json' in the second become 'ref/hero'.
 */
import { expect, test, vi } from 'vitest';
import { resources } from '#platform/assets/Resources';
import { headlessHost } from '#platform/stage/headlessHost';
import { Stage } from '#platform/stage/Stage';
import { ResourceMgr } from './ResourceMgr';

const FILES: Record<string, unknown> = {
    'uiIconConfig.json': { '': ['version.json'], 'res/uiIcon': ['登录_背景.jpg'], ref: ['hero.json'] },
    'ref/hero.json': [{ resId: 1 }],
};
resources.open({
    base: '',
    read: async (address) => {
        const file = FILES[decodeURI(address)];
        return file ? Response.json(file) : new Response(null, { status: 404 });
    },
});

test('names of files become paths once the index has come, however late', async () => {
    const error = vi.spyOn(console, 'error').mockImplementation(() => {});
    const { 'uiIconConfig.json': index } = FILES;
    // Without the index the first load fails, which brings up the TryAgain child that is clicked
    // below.
    delete FILES['uiIconConfig.json'];
    const stage = await Stage.start(headlessHost());
    const ready = ResourceMgr.initUIIconConfig();
    await vi.waitFor(() => expect(stage.root.getChild('TryAgain')).toBeDefined());
    FILES['uiIconConfig.json'] = index;
    stage.touches.simulateClick(stage.root.getChild('TryAgain')!);
    await ready;
    // The index knows names with their extension, so a bare 'hero' gets no folder. Only the last
    // extension is cut: the dot in 'a.b' stays.
    expect(
        ['登录_背景.jpg', 'version.json', 'hero', 'fgui/a.b/公用_0.png'].map((name) => ResourceMgr.handlePath(name)),
    ).toEqual(['res/uiIcon/登录_背景', 'version', 'hero', 'fgui/a.b/公用_0']);
    error.mockRestore();
});

test('what is held reaches the callback before the call returns', async () => {
    const heard: unknown[] = [];
    const hear = (asset: unknown): void => void heard.push(asset);
    await ResourceMgr.load('hero.json', hear, undefined, 'json');
    // Not awaited on purpose: the second entry can be there only if the callback ran within the
    // call.
    void ResourceMgr.load('hero.json', hear, undefined, 'json');
    expect(heard).toEqual([FILES['ref/hero.json'], FILES['ref/hero.json']]);
});
