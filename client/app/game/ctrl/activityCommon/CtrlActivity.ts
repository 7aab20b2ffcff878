import { DI } from '#app/controller/DI';
import { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { WelfareMain } from '#app/game/ctrl/activity/welfare/LayerWelfareMain';

/** Activities and welfare, each in its window. */
export class CtrlActivity extends CtrlBehavior {
    static override readonly __cname = 'CtrlActivity';
    readonly welfareMain = this.createUI(WelfareMain);

    /** `tabName`: the class of the tab's proxy. An open window opens anew there. */
    openWelfareMain(tabName?: string): void {
        const { ModelServer } = DI.ModelMgr;
        const isPack = tabName === 'ProxyTabActivitySuper';
        if (isPack && !ModelServer.getIsSeverActivityOpen(enumActivityOpen.daily_sign_1)) return;
        this.welfareMain.unload();
        this.welfareMain.load(tabName);
    }
}
