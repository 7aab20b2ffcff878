/*
 * Runs the lower part of the defence line's screen: it turns the gun and shows its shots, counts
 * down the automatic fire, marks locked buttons and draws the team with its soldiers' strength.
 * The data stays with battleECS and the caches; the menu reads it anew at each update and keeps
 * little more than the chosen place and whether a hero is idle. Places are numbered from 1 in
 * orders and from 0 in the list, and the code converts between the two.
 */
import { FW } from '#framework/FW';
import { ToolSet } from '#framework/base/ToolSet';
import { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { BattleEffects } from '#app/game/battle/action/BattleEffects';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { TimeUtil } from '#app/utils/TimeUtil';
import type { CmdPveHeroInfo } from '#protobuf/messages';
import type { BattleECSPVE } from './BattleECSPVE';

/** Up to so far to each side the gun can turn, in degrees. */
const REACH = 80;
/** From the ring of the gun to its muzzle, and to where the shells fall out. */
const BARREL = 200;
/**
 * Measured with the gun upright, y pointing down: 40 to the right and 50 up. It has to be rotated
 * along with the gun.
 */
const BREECH = { x: 40, y: -50 };
const FLIGHT = 70;
const SHELLS = 3;

type Place = Com<'ui://战斗PVE/组件_战斗_阵位'>;

/** Below the battlefield: the gun, the five places of the team, and the way to everything about them. */
export class BattleMenuPVE {
    /** For the tutorial: an empty place was tapped, and nobody can take it. */
    guide_isNotCanUpHero = false;

    private readonly toolSet = new ToolSet();
    private readonly effects = new BattleEffects();
    /** Bullets and shells. */
    private readonly shots = new Com();
    /** The place whose menu is open. */
    private selectIndex = 0;
    private hasIdleHero = false;
    /** What the tutorial has locked, whatever the player has reached. */
    private readonly prohibited = new Set<'按钮_回城' | '按钮_自动'>();

    constructor(
        private readonly battleECS: BattleECSPVE,
        readonly com: Com<'ui://战斗PVE/组件_菜单'>,
    ) {
        const { CtrlGoto, CtrlPve, CtrlRedDot } = DI.CtrlMgr;
        com.tm('list').initVirtualList(this, this.renderHeroListItem);
        // Drawn apart: what comes and goes here costs the rest of the screen nothing.
        this.shots.layer = true;
        // Directly above the gun, so that shots are drawn over it but under whatever comes later
        // in the component.
        com.addChildAt(this.shots, com.getChildIndex(com.tm('组件_枪')) + 1);
        const clicks = {
            按钮_英雄: () => CtrlGoto.gotoFunction('hero'),
            按钮_宝箱: () => CtrlPve.openLayerPveBox(),
            按钮_收益: () => CtrlPve.openLayerPveHangReward(),
            按钮_自动: () => this.openAutoGun(),
            按钮_升级: () => CtrlPve.openLayerPveGunLvUp(),
            按钮_回城: () => this.clickBack(),
            按钮_空: () => this.closeSlotMenu(),
            '组件_上阵菜单.按钮_编队': () => this.editTeam(this.selectIndex),
            '组件_上阵菜单.按钮_解散': () => this.dismiss(),
        };
        // Object.entries widens the paths to plain strings; the cast only satisfies the typing of
        // tm.
        for (const [path, click] of Object.entries(clicks)) com.tm(path as '按钮_空').setClick(click, this);
        const badges = [
            ['按钮_宝箱', RedDotType.RDPveBoxAll],
            ['按钮_收益', RedDotType.RDPveHang],
            ['按钮_升级', RedDotType.RDPveGunLvUp],
        ] as const;
        for (const [name, badge] of badges) CtrlRedDot.follow(battleECS, com.tm(name), badge);
        DI.DIEvent.addEvent(DIEventType.chaptertask, battleECS, () => this.updateLocks());
        DI.CacheMgr.setEventChange('CmdHero', battleECS, () => this.updateTeam());
        // The countdown is shown in seconds and nothing announces that it has run out, so it is
        // looked at once a second.
        this.toolSet.addTimer(1000, this.updateAutoGun, this);
        DI.CtrlMgr.CtrlPve.lockCity();
        this.updateAutoGun();
        this.updateLocks();
        this.updateTeam();
    }

    /**
     * Ends only what the menu holds itself, the timer and the effects. Badges and listeners were
     * registered in the name of battleECS.
     */
    destroy(): void {
        this.toolSet.destroy();
        this.effects.clear();
    }

    // ---- the gun

    /** It turns to a point of the stage and fires there. */
    fire({ x, y }: Point): void {
        const { com, effects, shots } = this;
        const gun = com.tm('组件_枪');
        const target = com.globalToLocal(x, y);
        // Zero is straight up and clockwise is positive, hence x first and y turned round. A
        // target 300 to the right and 300 above gives 45 degrees; one level with the gun on the
        // right gives 90, which is cut to 80.
        const angle = (Math.atan2(target.x - gun.x, gun.y - target.y) * 180) / Math.PI;
        gun.rotation = Math.min(Math.max(angle, -REACH), REACH);
        gun.tmt('t0').play();
        const [sin, cos] = [Math.sin((gun.rotation * Math.PI) / 180), Math.cos((gun.rotation * Math.PI) / 180)];
        // Uses the angle after the cut, so the shot leaves the barrel as it is drawn. Upright that
        // is 200 above the gun; at 80 degrees about 197 to the right and 35 up. The bullet still
        // flies to the target itself.
        const muzzle = { x: gun.x + sin * BARREL, y: gun.y - cos * BARREL };
        effects.fly({ url: 'ui://战斗特效/弹道_光', scale: 1.5, light: 1 }, shots, muzzle, target, {
            ms: FLIGHT,
            height: 0,
        });
        // The breech offset turned by the same angle. Upright it stays 40 right and 50 up; at 80
        // degrees it comes to about 56 right and 31 down.
        const breech = { x: gun.x + BREECH.x * cos - BREECH.y * sin, y: gun.y + BREECH.x * sin + BREECH.y * cos };
        // Picks one of the shell components 1 to 3 at random.
        effects.play({ url: `ui://战斗PVE/组件_弹壳_${1 + Math.floor(Math.random() * SHELLS)}` }, shots, breech);
    }

    get isAutoGun(): boolean {
        return this.battleECS.getCmdPveWeaponInfo().endTime > TimeUtil.now();
    }

    updateAutoGun(): void {
        const left = this.battleECS.getCmdPveWeaponInfo().endTime - TimeUtil.now();
        this.com.setSelectedPage('自动中', left > 0 ? '是' : '否');
        const { ModelBag, ModelFunctionLimit } = DI.ModelMgr;
        const hasItem = DI.Ref.RefMgrpveItem.getRefAll().some(({ id }) => ModelBag.getBagItemNum(id) > 0);
        // The dot invites the player to start automatic fire, so it needs all three: the gun is
        // not running, an item for it is in the bag, and the function is open.
        const isIdle = left <= 0 && hasItem && ModelFunctionLimit.checkFunctionLimit('autoGun');
        this.com.tm('按钮_自动').setSelectedPage('红点', isIdle ? '有' : '无');
        if (left > 0) this.com.tm('文本_自动时间').text = TimeUtil.timeMillisecond2HMSStr(left);
    }

    // ---- what is still closed

    /** There is no city to go back to before the fourth chapter, and no trigger that pulls itself before the fifth leads to it. */
    updateLocks(): void {
        const { ModelFunctionLimit } = DI.ModelMgr;
        const isClosed = {
            按钮_回城: DI.CtrlMgr.CtrlPve.isCityLocked,
            按钮_自动: !ModelFunctionLimit.checkFunctionLimit('autoGun'),
        };
        for (const name of ['按钮_回城', '按钮_自动'] as const) {
            const isLocked = isClosed[name] || this.prohibited.has(name);
            this.com.tm(name as '按钮_回城').setSelectedPage('锁', isLocked ? '是' : '否');
        }
    }

    private clickBack(): void {
        if (!this.prohibited.has('按钮_回城')) void DI.CtrlMgr.CtrlPve.leaveBattle();
    }
    private openAutoGun(): void {
        const isClosed = !DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('autoGun', true);
        if (isClosed || this.prohibited.has('按钮_自动')) return;
        DI.CtrlMgr.CtrlPve.openLayerPveAutoAttack(this.battleECS.getCmdPveWeaponInfo());
    }

    /**
     * Kept apart from the real locks: when the tutorial lifts its ban, updateLocks shows the
     * button as locked if the player has not reached it yet.
     */
    prohibit(name: '按钮_回城' | '按钮_自动', isProhibited: boolean): void {
        if (isProhibited) this.prohibited.add(name);
        else this.prohibited.delete(name);
        this.updateLocks();
    }

    // ---- the team

    private get team(): readonly CmdPveHeroInfo[] {
        // Sorted into a copy, so the team held by battleECS keeps its order. The list relies on
        // one entry per place without gaps, because it takes index + 1 as the order.
        return this.battleECS.getTlCmdPveHeroInfo().toSorted((a, b) => a.order - b.order);
    }

    updateTeam(): void {
        const { team } = this;
        const placed = new Set(team.map(({ heroResId }) => heroResId));
        // Must be known before the list is updated, since each item that is drawn reads it.
        this.hasIdleHero = DI.CacheMgr.getTlCmdHero().some(({ resId }) => !placed.has(resId));
        this.closeSlotMenu();
        this.com.tm('list').update(team.map(({ heroResId }) => heroResId));
    }

    /** Soldiers were lost. */
    updateHP(): void {
        for (const [i, { heroResId }] of this.team.entries()) {
            // The list is virtual, so a place out of view may have no item. It gets its strength
            // when it is rendered.
            const place = this.com.tm('list').drawnItemOf(i) as Place | undefined;
            if (place && heroResId) this.drawHP(place.tm('组件_编队'), heroResId);
        }
    }

    private drawHP(card: Com<'ui://战斗PVE/组件_战斗_编队'>, heroResId: number): void {
        const { battleData } = this.battleECS;
        const fighter = battleData.getMyBattleHero(heroResId);
        const bar = card.tm('组件_进度条');
        // A hero of the team who is not in the present record shows an empty bar, 0 of 100.
        bar.max = fighter ? battleData.getHeroInitHP(fighter.roleId, heroResId) : 100;
        bar.value = fighter ? battleData.getHeroHP(fighter.roleId, heroResId) : 0;
    }

    private renderHeroListItem(index: number, item: Place, heroResId: number): void {
        const hero = DI.CacheMgr.getCmdHero(heroResId);
        item.setSelectedPage('空', hero ? '否' : '是');
        item.setSelectedPage('空闲英雄', this.hasIdleHero ? '有' : '无');
        // Set before the return below, because an empty place has to answer a tap as well.
        item.tm('按钮_上阵').setClick(() => this.clickPlace(index + 1, !!hero), this);
        if (!hero) return;
        const card = item.tm('组件_编队');
        card.tm('com_item_hero').updateByCmdX(hero);
        card.tm('文本_名字').text = DI.Ref.RefMgrhero.getRef('resId', heroResId)!.name;
        card.tm('文本_等级').text = String(hero.level);
        card.tm('通用_战术').showTactic(heroResId);
        this.drawHP(card, heroResId);
    }

    private clickPlace(order: number, isTaken: boolean): void {
        if (!isTaken) return this.editTeam(order);
        // Remembered for the two buttons of the menu. Closing the menu does not reset it, so
        // dismiss can close first and still use it.
        this.selectIndex = order;
        const list = this.com.tm('list');
        const place = list.itemOf(order - 1)!;
        // The place's x counts from the list, the menu's from the whole component: a list at 20
        // and a place at 240 put the menu at 260.
        this.com.tm('组件_上阵菜单').x = list.x + place.x;
        this.com.setSelectedPage('上阵菜单', '有');
    }

    closeSlotMenu(): void {
        this.com.setSelectedPage('上阵菜单', '无');
    }

    private editTeam(order: number): void {
        this.closeSlotMenu();
        const heroResId = this.battleECS.getTlCmdPveHeroInfo().find((place) => place.order === order)?.heroResId ?? 0;
        // Only an empty place can be refused. On a taken one the editor opens even when no hero is
        // idle.
        this.guide_isNotCanUpHero = !heroResId && !this.hasIdleHero;
        if (this.guide_isNotCanUpHero) return DI.showTip(FW.G_W('没有可上阵的英雄'));
        DI.CtrlMgr.CtrlPve.pveEditTeam.load({ order, cmdHero: DI.CacheMgr.getCmdHero(heroResId) });
    }

    private async dismiss(): Promise<void> {
        this.closeSlotMenu();
        const { ModelPve } = DI.ModelMgr;
        // The request goes out only after the check has passed, as one hero must stay. Nothing is
        // redrawn here; the list changes with the next updateTeam.
        if (await ModelPve.checkCanHeroDown()) await ModelPve.reqPveFromationDown(this.selectIndex);
        else DI.showTip(FW.G_W('至少保留一名英雄'));
    }
}
