import { UIPackage } from '#platform/ui/UIPackage';
import { FairyMgr } from './FairyMgr';

/** Brings atlases that arrive after their package to the pictures that wait for them. */
export const FairyExtend_UIPackage = {
    init(): void {
        FairyMgr.instance.eventProxy.addListener('loadResource', null, UIPackage.atlasLoaded);
    },
};
