import { FW } from '../FW';
import { adjustViewFullPhone } from './adjustViewFullPhone';
import { FairyExtend_GComponent } from './FairyExtend_GComponent';
import { FairyExtend_GLoader } from './FairyExtend_GLoader';
import { FairyExtend_UIPackage } from './FairyExtend_UIPackage';
import { FairyMgr } from './FairyMgr';

export const FrameworkInit = {
    /** Connects the UI kit with the program; to be awaited before the first component is built. */
    async initFgui(): Promise<void> {
        FW.FairyMgr = FairyMgr.instance;
        FW.adjustViewFullPhone = adjustViewFullPhone;
        FairyExtend_GComponent.init();
        FairyExtend_GLoader.init();
        FairyExtend_UIPackage.init();
        await FairyMgr.instance.loadPackageAsync();
    },
};
