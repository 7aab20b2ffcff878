/*
 * Counts one loose picture for two components and checks that its file is released with the last
 * of them.
 */
import '#platform/stage/navigator';
import { expect, test, vi } from 'vitest';
import { ResourceMgr } from '#engine/ResourceMgr';
import { FairyExtend_GLoader } from './FairyExtend_GLoader';
import { FairyMgr } from './FairyMgr';

test('a loose picture stays as long as one of its owners needs it', () => {
    const release = vi.spyOn(ResourceMgr, 'release').mockImplementation(() => {});
    const item = (n: string) => ({
        n,
        pkgName: '包',
        t: 'component',
        urlName: `ui://包/${n}`,
        loader: {
            n3: {
                t: 'image',
                fn: '背景.jpg',
            },
        },
    });
    const [a, b] = [item('a'), item('b')];
    FairyMgr.instance._pacakgeInfo = {
        itemInfo: { tmUrlName: { [a.urlName]: a, [b.urlName]: b } },
        pkgInfo: { tmName: {} },
    };
    const ask = (owner: string, loader: string) => FairyExtend_GLoader.countPicture(owner, loader);

    expect([ask(a.urlName, 'n3'), ask(a.urlName, 'n3'), ask(b.urlName, 'n3')]).toEqual(Array(3).fill('res/fgui/背景'));
    expect([ask(a.urlName, 'icon'), ask(a.urlName, 'n4')]).toEqual([undefined, undefined]);
    FairyExtend_GLoader.releaseResGloaderImg(a.urlName);
    // The owner's counts went with the first call, so this one takes nothing off: of three uses,
    // the two of a are gone and the one of b remains.
    FairyExtend_GLoader.releaseResGloaderImg(a.urlName);
    expect(release).not.toHaveBeenCalled();
    // One use is left and b gives back one: 1 isn't greater than 1, so the total is deleted and
    // the file released.
    FairyExtend_GLoader.releaseResGloaderImg(b.urlName);
    expect(release).toHaveBeenCalledExactlyOnceWith('res/fgui/背景');
});
