import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import type { CmdPveWeaponInfo } from '#protobuf/messages';
import { BattleUITask } from './LayerBattleUITask';
import { PveAutoAttack } from './LayerPveAutoAttack';
import { PveBox } from './LayerPveBox';
import { PveBoxInfo } from './LayerPveBoxInfo';
import { PveBuyItem } from './LayerPveBuyItem';
import { PveEditTeam } from './LayerPveEditTeam';
import { PveGunLvUp } from './LayerPveGunLvUp';
import { PveHangReward } from './LayerPveHangReward';

/** The menus of the defence line: gun, team, boxes and what it has earned. */
export class CtrlPve extends CtrlBehavior {
    static override readonly __cname = 'CtrlPve';

    readonly pveBox = this.createUI(PveBox);
    readonly pveHangReward = this.createUI(PveHangReward);
    readonly pveGunLvUp = this.createUI(PveGunLvUp);
    readonly pveAutoAttack = this.createUI(PveAutoAttack);
    readonly pveBuyItem = this.createUI(PveBuyItem);
    readonly pveEditTeam = this.createUI(PveEditTeam);
    readonly battleUITask = this.createUI(BattleUITask);
    readonly pveBoxInfo = this.createUI(PveBoxInfo);

    /** The tutorial has opened the way home, until the battlefield opens again. */
    private isUnlocked = false;

    /** Before the fourth chapter there is no city to go home to. */
    get isCityLocked(): boolean {
        return !this.isUnlocked && DI.ModelMgr.ModelChapterTask.is2Pve();
    }
    unlockCity(): void {
        this.isUnlocked = true;
    }
    /** The battlefield opens. */
    lockCity(): void {
        this.isUnlocked = false;
    }

    /**
     * Closes the battlefield, which no jump to another place does by itself, and waits until it is gone. False as long as
     * the player has no city to go to.
     */
    async leaveBattle(): Promise<boolean> {
        const isOpen = (): boolean => UIMgr.instance.checkProxyByName('BattlePVE');
        if (!isOpen()) return true;
        if (this.isCityLocked) {
            DI.showTip(FW.G_W('先守住防线，完成前三篇就能回城'));
            return false;
        }
        void DI.CtrlMgr.getCtrlBattlePVE((ctrl) => ctrl.closeBattle());
        await FW.Task.waitUntil(() => !isOpen());
        return true;
    }

    /** Opens the battlefield, and shows whom the gun is for. */
    async showHowToFire(): Promise<void> {
        const line = await DI.CtrlMgr.getCtrlBattlePVE();
        await line.showBattlePVE();
        void DI.CtrlMgr.CtrlGoto.pointAt(() => line.battle.battleECS?.guide_enemyCom());
    }

    openLayerPveBox(): void {
        this.pveBox.load();
    }
    openLayerPveGunLvUp(): void {
        this.pveGunLvUp.load();
    }
    openLayerPveHangReward(): void {
        this.pveHangReward.load();
    }
    openLayerPveAutoAttack(gun: CmdPveWeaponInfo): void {
        this.pveAutoAttack.load(gun);
    }
}
