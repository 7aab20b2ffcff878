import '#platform/stage/navigator';
import { expect, test, vi } from 'vitest';
import { ResourceMgr } from '#engine/ResourceMgr';
import { FairyExtend_GLoader } from './FairyExtend_GLoader';
import { FairyMgr } from './FairyMgr';

test('a loose picture stays as long as one of its owners needs it', () => {
    const release = vi.spyOn(ResourceMgr, 'release').mockImplementation(() => {});
    const item = (n: string) => ({
        ...{ id: 'item1', n, pkgId: 'pkg00001', pkgName: '包', t: 'component', url: `ui://pkg00001${n}` },
        ...{ urlName: `ui://包/${n}`, loader: { n3: { t: 'image', fn: '背景.jpg' } } },
    });
    const [a, b] = [item('a'), item('b')];
    FairyMgr.instance._pacakgeInfo = {
        itemInfo: { tmUrlName: { [a.urlName]: a, [b.urlName]: b }, tmUrl: { [a.url]: a, [b.url]: b } },
        pkgInfo: { tmName: {} },
    };
    const ask = (owner: string, loader: string) => FairyExtend_GLoader.countPicture(owner, loader);

    expect([ask(a.url, 'n3'), ask(a.url, 'n3'), ask(b.url, 'n3')]).toEqual(Array(3).fill('res/fgui/背景'));
    expect([ask(a.url, 'icon'), ask(a.url, 'n4')]).toEqual([undefined, undefined]);
    FairyExtend_GLoader.releaseResGloaderImg(a.urlName);
    FairyExtend_GLoader.releaseResGloaderImg(a.urlName);
    expect(release).not.toHaveBeenCalled();
    FairyExtend_GLoader.releaseResGloaderImg(b.urlName);
    expect(release).toHaveBeenCalledExactlyOnceWith('res/fgui/背景');
});
