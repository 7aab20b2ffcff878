import { DI } from '#app/controller/DI';
import { BattleUIPanelSystemPVE } from './BattleUIPanelSystemPVE';

/** Where the player gets stronger. */
const WAYS = { 按钮_英雄升星: 'hero', 按钮_科技研究: 'tech', 按钮_装备提升: 'equipList' } as const;

/** The line is lost: ways to make the next try a better one. */
export class BattleUIFailSystemPVE extends BattleUIPanelSystemPVE {
    static override readonly __cname = 'BattleUIFailSystemPVE';
    protected readonly url = 'ui://战斗PVE/通关失败_PVE';

    override start(): void {
        for (const [name, key] of Object.entries(WAYS)) {
            this.com?.tm(name).setClick(() => DI.CtrlMgr.CtrlGoto.gotoFunction(key), this);
        }
        this.com?.tm('按钮_福利增强').setClick(this.openGifts, this);
    }

    /** The offer for the first recharge, or else what there is to have for nothing. */
    private openGifts(): void {
        const { CtrlActivity, CtrlMainUI, getCtrlFirstRechargeAct } = DI.CtrlMgr;
        const isOffered = CtrlMainUI.mainUILeft.isShowFirstRecharge && !DI.ModelMgr.ModelRecharge.rechargeMoney;
        if (isOffered) void getCtrlFirstRechargeAct((ctrl) => ctrl.openLayerFirstRecharge());
        else CtrlActivity.openWelfareMain('ProxyTabActivitySuper');
    }
}
