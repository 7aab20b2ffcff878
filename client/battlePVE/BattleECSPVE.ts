import { UIMgr } from '#framework/layer/UIMgr';
import type { Touch } from '#platform/stage/Touches';
import type { Obj } from '#platform/ui/Obj';
import type { Point } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { BattleECSBase } from '#app/game/battle/BattleECSBase';
import { RELOAD } from '#app/game/model/pve/lineRules';
import type { BattleActionData } from '#app/game/battle/data/battleActions';
import { ask } from '#app/net/ask';
import { RequestPveAttack } from '#app/generated/requestMsg/RequestPveBattleMsg';
import { TimeUtil } from '#app/utils/TimeUtil';
import type {
    CmdPveBattle,
    CmdPveBattleWeaponAttack,
    CmdPveBattleWeaponBroMsg,
    CmdPveHeroInfo,
    CmdPveInfoRspMsg,
    CmdPveWeaponInfo,
} from '#protobuf/messages';
import { BattleDataInfo } from './BattleDataInfo';
import type { BattleDataPlay } from './BattleDataPlay';
import { BattlerPlayStep } from './BattlerPlayStep';
import { BattleStepsPVE } from './BattleStepsPVE';
import { BattleActionSystemPVE } from './systems/BattleActionSystemPVE';
import { BattleArmySystemPVE } from './systems/BattleArmySystemPVE';
import { BattleMapSystemPVE } from './systems/BattleMapSystemPVE';
import { BattleUIFailSystemPVE } from './systems/BattleUIFailSystemPVE';
import { BattleUISystemPVE } from './systems/BattleUISystemPVE';
import { BattleUIWinSystemPVE } from './systems/BattleUIWinSystemPVE';

/** What the defence line is opened with. */
export interface BattlePVEParams {
    /** The team and the gun. */
    readonly cmdBattleWrap: Pick<CmdPveInfoRspMsg, 'tlCmdPveHeroInfo' | 'cmdPveWeaponInfo'>;
    /** Takes the next record that has come. */
    readonly getNextBattleData: () => CmdPveBattle | undefined;
    /** More have come than one can still watch. */
    readonly isBehind: () => boolean;
}

const PACKAGES = ['soldier_战场站位', '战斗特效', '战斗', '英雄称号_特效', '合体技'];
/** What sections give. */
const REWARDS = ['资源', '英雄经验', '宝箱', '材料'].map((type) => `图标_道具_${type}`);

/** A finger that moves less than this has tapped. */
const TAP = 24;
/** Pixels by which the field trembles with each. */
const JOLT = 5;

/** The defence line: the fight as the server sends it, and the player's gun, which hits at once. */
export class BattleECSPVE extends BattleECSBase<BattlePVEParams> {
    static override readonly __cname = 'BattleECSPVE';

    private readonly ask = ask;
    readonly battleData = new BattleDataInfo();
    protected readonly steps = new BattleStepsPVE(this);
    /** Five places, some of them empty. */
    private tlCmdPveHeroInfo: readonly CmdPveHeroInfo[] = [];
    private cmdPveWeaponInfo!: CmdPveWeaponInfo;

    /** Somebody stands on the field. */
    canFire = false;
    /** Shots land anywhere in the group instead of where the player has tapped. */
    randomFire = false;
    /** Hits that the tutorial still waits for. */
    guide_gunFileTime = 0;
    private requestPveAttacking = false;
    private lastFireTime = 0;

    protected override async initAsync(): Promise<void> {
        DI.CtrlMgr.CtrlAudio.stopMusic();
        const { cmdBattleWrap } = this.initParams;
        ({ tlCmdPveHeroInfo: this.tlCmdPveHeroInfo, cmdPveWeaponInfo: this.cmdPveWeaponInfo } = cmdBattleWrap);
        await this.hold(PACKAGES);
        if (!this.isValid) return;
        const { systemMgr } = this.ecs;
        for (const System of [
            BattleMapSystemPVE,
            BattleUISystemPVE,
            BattleUIFailSystemPVE,
            BattleArmySystemPVE,
            BattleActionSystemPVE,
            BattleUIWinSystemPVE,
        ])
            systemMgr.add(new System(this));
        this.rootCom.opaque = true;
        this.rootCom.setOn('touchEnd', this.gunFight, this);
        DI.DIEvent.addEvent(DIEventType.pveFormationChange, this, this.refrestHeroList);
        DI.DIEvent.addEvent(DIEventType.pveAutoAttackChange, this, this.refreshGun);
        DI.Net.addEvent('CmdPveBattleWeaponBroMsg', this, this.cmdPveBattleWeaponBroFunc);
        this.steps.step = BattlerPlayStep.toStart;
    }

    get army(): BattleArmySystemPVE {
        return this.get(BattleArmySystemPVE);
    }
    get hud(): BattleUISystemPVE {
        return this.get(BattleUISystemPVE);
    }

    /** Everybody stands on the field. */
    setReady(): void {
        this.canFire = true;
        this.onReady?.();
        this.onReady = undefined;
        // What a section has given shows only for a moment: its pictures have to be there.
        void this.hold(REWARDS);
    }

    /** Leaves for what lies below. */
    tryCloseBattle(): void {
        void DI.CtrlMgr.getCtrlBattlePVE((ctrl) => ctrl.closeBattle());
    }

    /** No dialog lies over it. */
    get isOnTop(): boolean {
        return !UIMgr.instance.getRunningByNotRedsident();
    }

    // ---- how far it is

    get battleDataPlay(): BattleDataPlay | undefined {
        return this.steps.play;
    }
    get playingAction(): BattleActionData | undefined {
        return this.battleDataPlay?.getPlayingBattleAction();
    }

    /** Whom the gun can hit; as long as they are on their way, where they will be. */
    guide_enemyCom(): Obj | undefined {
        const enemy = this.battleData.defBattleHero;
        if (!enemy || !this.canFire) return undefined;
        return this.isNearBattle() ? this.unitOf(enemy)?.com : this.hud.guide_com().tm('位置_战场');
    }

    // ---- the player's team and his gun

    getTlCmdPveHeroInfo(): readonly CmdPveHeroInfo[] {
        return this.tlCmdPveHeroInfo;
    }
    getCmdPveWeaponInfo(): CmdPveWeaponInfo {
        return this.cmdPveWeaponInfo;
    }

    private refrestHeroList(team: readonly CmdPveHeroInfo[]): void {
        this.tlCmdPveHeroInfo = team;
        this.get(BattleMapSystemPVE).refrestFormationChange(team);
        this.hud.updateTeam();
    }
    private refreshGun(gun: CmdPveWeaponInfo): void {
        this.cmdPveWeaponInfo = gun;
        this.hud.updateAutoGun();
    }

    /** A tap on the field: the gun answers at once, and what it has hit follows with the server's reply. */
    private async gunFight({ x, y, startX, startY }: Touch): Promise<void> {
        DI.ModelMgr.ModelGuide.saveLoopGuideTimeByKey('');
        this.hud.closeSlotMenu();
        if (Math.hypot(x - startX, y - startY) > TAP || !this.checkCanFire()) return;
        this.requestPveAttacking = true;
        this.lastFireTime = TimeUtil.LocalNow();
        const at = this.rootCom.globalToLocal(x, y);
        this.fire(at);
        const reply = await this.ask(RequestPveAttack, {}, 'quietly');
        this.requestPveAttacking = false;
        if (reply?.cmdPveBattleWeaponAttack)
            this.gunFightResult(reply.cmdPveBattleWeaponAttack, this.randomFire ? undefined : at);
    }

    private checkCanFire(): boolean {
        const isLoaded = TimeUtil.LocalNow() - this.lastFireTime >= RELOAD;
        const enemy = this.battleData.defBattleHero;
        const isSomeoneThere = !!enemy && this.battleData.getHeroHP(enemy.roleId, enemy.heroResId) > 0;
        return this.canFire && !this.requestPveAttacking && isLoaded && isSomeoneThere;
    }

    private fire(at: Point): void {
        this.shake(JOLT);
        this.hud.onFire(this.rootCom.localToGlobal(at.x, at.y));
    }

    /** A shot that the gun has fired by itself. */
    private cmdPveBattleWeaponBroFunc({ cmdPveBattleWeaponAttack: hit }: CmdPveBattleWeaponBroMsg): void {
        const at = this.gunFightResult(hit);
        if (at) this.fire(at);
    }

    /** Shows whom a shot has hit: where the player has tapped, or anywhere in the group. Answers the place. */
    private gunFightResult(hit: CmdPveBattleWeaponAttack, tapped?: Point): Point | undefined {
        const { roleId, heroResId, targetType, actualNumber = 0, life } = hit;
        if (roleId > 0) {
            this.warn('数据错误，不能攻打己方', hit);
            return undefined;
        }
        const group = this.battleData.getBattleSoldier(roleId, heroResId, targetType);
        const unit = this.unitOf(group);
        if (!group || !unit) {
            this.log(group ? '找不到目标实体' : '找不到目标');
            return undefined;
        }
        const at = this.army.getPlacePos(unit, tapped);
        group.shoot(life);
        this.get(BattleActionSystemPVE).playGunEffect(at, actualNumber);
        this.updateHP();
        if (this.guide_gunFileTime > 0) this.guide_gunFileTime--;
        return at;
    }
}
