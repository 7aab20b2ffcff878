import { ResourceMgr } from '#engine/ResourceMgr';
import { hooks } from '#platform/ui/hooks';
import type { UIPackage } from '#platform/ui/UIPackage';
import { Log } from '../log/Log';
import { FairyMgr } from './FairyMgr';
import { FguiUtil } from './FguiUtil';

const FOLDER = 'res/fgui/';

/**
 * Brings loaders what they show: packages that aren't there yet, and for loaders without a name their loose pictures.
 * These go with the packages of the components around them.
 */
export const FairyExtend_GLoader = {
    /** For each owner, how often it shows which picture. */
    tmtmGloaderImg: new Map<string, Map<string, number>>(),
    /** The same over all owners. */
    tmGloaderImgCount: new Map<string, number>(),

    init(): void {
        hooks.hold = (address) => this.count(address, true);
        hooks.letGo = (address) => this.count(address, false);
        hooks.loadPackageOf = (address) => FairyMgr.instance.loadByTlUrlAsync([address]);
        hooks.loosePicture = (owner, loader, ownerKey) => this.countPicture(owner, loader, ownerKey);
        FairyMgr.instance.eventProxy.addListener('removePackage', this, this.releasePackage);
    },

    /** What a loader shows stays in memory. */
    count(address: string, isShown: boolean): void {
        if (address.startsWith('ui://')) {
            if (FairyMgr.instance.getItemInfoByUrl(address)) void FairyMgr.instance.use(address, isShown);
        } else if (isShown) ResourceMgr.hold(address);
        else ResourceMgr.letGo(address);
    },

    countPicture(ownerIdAddress: string, loader: string, ownerKey?: string): string | undefined {
        if (!FguiUtil.isDefaultName(loader)) return undefined;
        const info = FairyMgr.instance.getItemInfoByUrl(ownerIdAddress);
        const picture = info?.loader?.[loader];
        if (!info || !picture) return undefined;
        if (picture.t !== 'image') {
            Log.inst.error('装载器icon加载,有配置没处理: ', loader, picture.t, picture.urln);
            return undefined;
        }
        const path = ResourceMgr.handlePath(FOLDER + picture.fn);
        const owner = ownerKey ?? info.urlName!;
        const counts = this.tmtmGloaderImg.get(owner) ?? new Map<string, number>();
        this.tmtmGloaderImg.set(owner, counts.set(path, (counts.get(path) ?? 0) + 1));
        this.tmGloaderImgCount.set(path, (this.tmGloaderImgCount.get(path) ?? 0) + 1);
        return path;
    },

    /** Gives back every picture that was counted for the owner. */
    releaseResGloaderImg(owner: string): void {
        for (const [path, count] of this.tmtmGloaderImg.get(owner) ?? []) {
            const total = this.tmGloaderImgCount.get(path);
            if (total === undefined) Log.inst.error('releaseResGloaderImg 删除资源异常:', path, owner);
            else if (total > count) this.tmGloaderImgCount.set(path, total - count);
            else {
                this.tmGloaderImgCount.delete(path);
                ResourceMgr.release(path);
            }
        }
        this.tmtmGloaderImg.delete(owner);
    },

    releasePackage(pkg: UIPackage): void {
        for (const { address } of pkg.items) this.releaseResGloaderImg(address);
    },
};
