/*
 * Turns one battle report at a time into what is seen and heard. The effects are loaded first
 * through initRes; playAction then builds a run of steps from the report, and update drives that
 * run until it is finished. The run is handed this system, whose methods put effects, flights,
 * sounds and hit numbers on the field, at once or after a delay. Lives change as soon as a hit is
 * played, while its number may follow later. The one field that holds the run decides whether the
 * system counts as busy.
 */
import type { Sounds } from '#framework/FW';
import { frameBudget } from '#platform/stage/frameBudget';
import type { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { SkillType } from '#app/ref/skillRules';
import type { BattleECSBase } from './BattleECSBase';
import { BattleECSSystemBase } from './BattleECSSystemBase';
import { BattleLayerOrder } from './BattleLayerOrder';
import { BattleEffects } from './action/BattleEffects';
import { PlayBattleActionBase } from './action/PlayBattleActionBase';
import { PlayBattleActionBuff } from './action/PlayBattleActionBuff';
import {
    getBattleSkillRes,
    getBattleSounds,
    getRefSkillEffectAni,
    type AniEffect,
    type AniStep,
} from './action/skillAnis';
import type { BattleActionData, BattleAttackData, BattleNeeds } from './data/battleActions';
import type { BattleSoldierBase } from './data/BattleSoldierBase';
import { fetchCalls } from './SkillCalls';
import { BattleArmyECSCom } from './units/BattleArmyECSCom';
import { BattleUnitECSEntity } from './units/BattleUnitECSEntity';

/** Numbers of one action follow each other, each a little higher. */
const NUMBER_MS = 100;
/**
 * The third hit of an action (i = 2) shows its number after 200 ms and 60 higher than the first.
 */
const NUMBER_RISE = 30;
/** Numbers begin so far below the middle of their group. */
const NUMBER_Y = 20;
/**
 * Used when a step names no flyTime of its own.
 */
const FLIGHT_MS = 300;

/** What each kind of soldiers is known for. */
const SOLDIER_SIGNS: Record<number, string> = {
    500001: 'ui://战斗/组件_士兵技能提示_步兵',
    500002: 'ui://战斗/组件_士兵技能提示_骑兵',
    500003: 'ui://战斗/组件_士兵技能提示_远程兵',
    500004: 'ui://战斗/组件_士兵技能提示_战车',
};
const ASSIST_SIGN = 'ui://战斗/组件_辅助技能提示';
/** Might, wits, charm and command. */
const CONTEST_SIGNS = ['武力', '智力', '魅力', '统帅'].map((name) => `ui://战斗/组件_战斗属性提示_${name}`);
/**
 * Signs over one unit are stacked by this much: the third stands 68 above the first.
 */
const SIGN_HEIGHT = 34;

/** Shows what somebody does: the steps of his skill, the numbers, and the states that soldiers get into. */
export abstract class BattleActionSystemBase<
    Battle extends BattleECSBase = BattleECSBase,
> extends BattleECSSystemBase<Battle> {
    static override readonly __cname: string = 'BattleActionSystemBase';

    private readonly effects = new BattleEffects();
    private readonly playBattleActionBuff = new PlayBattleActionBuff(this);
    /**
     * Undefined while nothing is played; isFinish looks at nothing else.
     */
    private playBattleAction: PlayBattleActionBase | undefined;
    private initResFinish = false;

    /** Loads the effects of all that will be played. */
    async initRes(needs: BattleNeeds): Promise<void> {
        // A second call makes the system unready again until its own effects are there.
        this.initResFinish = false;
        // The armies begin in the same frame.
        await frameBudget.next();
        // The field may have been closed during that frame; then nothing is loaded and the system
        // stays unready.
        if (!this.isValid) return;
        // Not awaited yet, so that the calls and sounds below are asked for while the packages
        // load. Readiness depends on the packages alone.
        const effects = this.battleECS.hold(getBattleSkillRes(needs));
        fetchCalls(this.battleECS, needs.skills);
        DI.CtrlMgr.CtrlAudio.prepare(getBattleSounds(needs));
        await effects;
        this.initResFinish = true;
    }

    isInitActionFinish(): boolean {
        return this.initResFinish;
    }

    /**
     * A run still under way is simply replaced. Buffs and tips show at once, whereas the steps
     * move on only with update.
     */
    playAction(action: BattleActionData): void {
        const steps = getRefSkillEffectAni(this.battleECS.battleData, action);
        this.playBattleAction = new PlayBattleActionBase(steps, this, action);
        this.playBattleActionBuff.addBuffs(action);
        this.showTips(action);
    }

    /** Whoever acts calls out what he uses, and so does whoever is immune to it. */
    private showTips(action: BattleActionData): void {
        this.showSigns(action);
        const { hud } = this.battleECS;
        hud.playSkillTip(action);
        hud.playSkillTipImmune(action);
    }

    /** Signs over whoever acts: what his soldiers are known for, who helps them, and what he is better at. */
    private showSigns(action: BattleActionData): void {
        const { roleId, heroResId, targetType, skillResId, tlAssistSkillResId, tlCmdBattleAttributeEffect } = action;
        const group = this.battleECS.getBattleSoldierData(targetType, roleId, heroResId);
        // A hero who acts in person has no group, so the signs go over the hero himself.
        const actor = group ?? this.battleECS.getBattleHeroData(roleId, heroResId);
        const unit = this.battleECS.unitOf(actor);
        if (!unit) return;
        const skill = DI.Ref.RefMgrskill.getRef('resId', skillResId);
        // A group gets its own sign only for a skill of the soldier type whose resId differs from
        // its commonId.
        const isKnownFor = group && skill?.type === SkillType.soldier && skill.resId !== skill.commonId;
        // Listed from the bottom up. Contest types count from 1, so type 2 takes the second sign,
        // 智力; a type without a sign gives no url.
        const signs: [url: string | undefined, skillId?: number][] = [
            ...tlAssistSkillResId.map((id): [string, number] => [ASSIST_SIGN, id]),
            ...tlCmdBattleAttributeEffect.map(({ type }): [string | undefined] => [CONTEST_SIGNS[type - 1]]),
        ];
        // Put in front, it takes the lowest place and pushes the others up by one.
        if (isKnownFor) signs.unshift([SOLDIER_SIGNS[group.resId], skillResId]);
        for (const [i, [url, id]] of signs.entries()) {
            // An entry without a url shows nothing but still uses up its height, because i counts
            // on.
            const sign = url && this.showTip(url, unit.pos.x, unit.pos.y - SIGN_HEIGHT * i);
            // Contest signs carry no skill id and keep the text they were made with.
            const name = id && DI.Ref.RefMgrskill.getRef('resId', id)?.name;
            if (sign && name) sign.tm('title').text = name;
        }
    }

    override update(ms: number): void {
        const { playBattleAction: run } = this;
        if (!run) return;
        run.update(ms);
        if (!run.isFinish()) return;
        // Cleared before the buffs are handled, so isFinish is already true by then. Only a run
        // that ends here passes its buffs on to deleteBuff; one that is replaced or broken off
        // doesn't.
        this.playBattleAction = undefined;
        for (const { tlBattleBuff } of run.battleActionData.tlBattleAttack) {
            this.playBattleActionBuff.deleteBuff(tlBattleBuff);
        }
    }

    isFinish(): boolean {
        return !this.playBattleAction;
    }

    /** What is being played ends here. */
    forBeatDrum(): void {
        // Delays that the run has already started still go off, and buffs and effects stay;
        // clearEffects is what removes those two.
        this.playBattleAction = undefined;
    }

    deleteBuff(...args: Parameters<PlayBattleActionBuff['deleteBuff']>): void {
        this.playBattleActionBuff.deleteBuff(args[0]);
    }

    clearEffects(): void {
        this.playBattleAction = undefined;
        this.playBattleActionBuff.clear();
        this.effects.clear();
    }

    override destroy(): void {
        // Comes first, while the base class has not yet torn the system down.
        this.clearEffects();
        super.destroy();
    }

    // ---- for the steps

    /** The groups that stand against a unit. */
    enemiesOf({ side }: BattleUnitECSEntity): BattleUnitECSEntity[] {
        // Soldier groups carry this component and heroes another one, so heroes are not among the
        // enemies found.
        const units = this.ecs.entityMgr.getEntityByCom(BattleArmyECSCom, BattleUnitECSEntity);
        return [...units].filter((unit) => unit.side !== side);
    }

    place({ x = 0, y = 0, ground, delay = 0, spread = 0, ...effect }: AniEffect, at: Point): void {
        const parent = this.battleECS.getNode(ground ? BattleLayerOrder.armyWalkDown : BattleLayerOrder.effect);
        // With a delay of 200 and a spread of 100 the effect starts 200 to 300 ms from now. The
        // point is read only then, so a unit's live position counts as it is at that moment.
        this.after(delay + spread * Math.random(), () => {
            this.effects.play(effect, parent, { x: at.x + x, y: at.y + y });
        });
    }

    fly(
        { x = 0, y = 0, delay = 0, spread = 0, ...effect }: AniEffect,
        from: Point,
        to: Point,
        step: AniStep['param'],
    ): void {
        const { flyTime: ms = FLIGHT_MS, height = 0 } = step;
        const parent = this.battleECS.getNode(BattleLayerOrder.effect);
        // Fixed at the call, unlike the goal, which is read when the flight begins. The x offset
        // moves only the start; the y offset moves both ends.
        const start = { x: from.x + x, y: from.y + y };
        this.after(delay + spread * Math.random(), () => {
            this.effects.fly(effect, parent, start, { x: to.x, y: to.y + y }, { ms, height });
        });
    }

    playSound(key: keyof Sounds, delay: number): void {
        // Whether the field is visible is checked when the delay is over, not when the sound is
        // asked for.
        this.after(delay, () => this.battleECS.playSound(key));
    }

    private after(ms: number, act: () => void): void {
        // Below one millisecond it runs within the call itself, so the first number of an action
        // appears without waiting for a frame.
        if (ms < 1) act();
        else this.toolSet.addDelay(ms, act);
    }

    /** Numbers rise one after the other; soldiers are lost at once. */
    playHitEffect({ tlBattleAttack }: BattleActionData, url?: string): void {
        for (const [i, attack] of tlBattleAttack.entries()) {
            const group = this.battleECS.getBattleSoldierData(attack.targetType, attack.roleId, attack.heroResId);
            // A target without a group is passed over, yet its turn in time and height stays
            // empty.
            if (!group) continue;
            this.after(NUMBER_MS * i, () => this.showBattleAttackEffectTip(attack, group, -NUMBER_RISE * i, url));
            this.setLife(group, attack.life);
            // Only a loss makes the group recoil; a gain, or a missing number, doesn't.
            if ((attack.actualNumber ?? 0) < 0) this.battleECS.unitOf(group)?.pos.playRecoil();
        }
        // Once, after all lives are set, so that falling figures and bars follow from the final
        // state and not from each hit.
        this.battleECS.updateHP();
    }

    protected setLife(group: BattleSoldierBase, life: number | undefined): void {
        group.setLift(life);
    }

    /** The number of soldiers lost or won, or why there is none. */
    protected showBattleAttackEffectTip(
        attack: BattleAttackData,
        group: BattleSoldierBase,
        y: number,
        url?: string,
    ): void {
        // Looked up when the number is due, since the unit may have left the field during the
        // delay.
        const unit = this.battleECS.unitOf(group);
        const { actualNumber = 0, dodge, withstand } = attack;
        if (!unit) return;
        // A dodge goes before a withstood blow if both are reported.
        const word = dodge ? '闪避' : withstand ? '抵挡' : undefined;
        if (word) this.showWord(word, unit.pos, y);
        if (actualNumber) this.showNumber(attack, url, unit.pos, y);
    }

    protected showNumber(
        { actualNumber = 0, crit, block }: Pick<BattleAttackData, 'actualNumber' | 'crit' | 'block'>,
        url: string | undefined,
        { x, y }: Point,
        rise: number,
    ): void {
        const address = url ?? (actualNumber > 0 ? 'ui://战斗/组件_飘字_加HP' : 'ui://战斗/组件_飘字_受击');
        // For a unit at y = 400 the third number lands at 400 + 20 - 60 = 360.
        const com = this.showTip(address, x, y + NUMBER_Y + rise);
        if (!com) return;
        com.tm('组件_飘字.font_imgfont').text = String(actualNumber);
        // A critical hit that was also blocked is shown as critical.
        com.setSelectedPage('类型', crit ? '暴击' : block ? '格挡' : '普通');
    }

    private showWord(word: string, { x, y }: Point, rise: number): void {
        const com = this.showTip('ui://战斗/组件_飘字_文字', x, y + NUMBER_Y + rise);
        com?.setSelectedPage('类型', word);
    }

    /** Something to read that rises over the field and goes. */
    protected showTip(url: string, x: number, y: number): Com | undefined {
        return this.effects.play({ url }, this.battleECS.getNode(BattleLayerOrder.tip), { x, y });
    }
}
