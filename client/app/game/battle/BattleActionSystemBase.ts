import type { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import type { BattleECSBase } from './BattleECSBase';
import { BattleECSSystemBase } from './BattleECSSystemBase';
import { BattleLayerOrder } from './BattleLayerOrder';
import { BattleEffects } from './action/BattleEffects';
import { PlayBattleActionBase } from './action/PlayBattleActionBase';
import { PlayBattleActionBuff } from './action/PlayBattleActionBuff';
import { getBattleSkillRes, getRefSkillEffectAni, type AniEffect, type AniStep } from './action/skillAnis';
import type { BattleActionData, BattleAttackData, BattleNeeds } from './data/battleActions';
import type { BattleSoldierBase } from './data/BattleSoldierBase';
import { BattleArmyECSCom } from './units/BattleArmyECSCom';
import { BattleUnitECSEntity } from './units/BattleUnitECSEntity';

/** Numbers of one action follow each other, each a little higher. */
const NUMBER_MS = 100;
const NUMBER_RISE = 30;
/** Numbers begin so far below the middle of their group. */
const NUMBER_Y = 20;
const FLIGHT_MS = 300;

/** Shows what somebody does: the steps of his skill, the numbers, and the states that soldiers get into. */
export abstract class BattleActionSystemBase<
    Battle extends BattleECSBase = BattleECSBase,
> extends BattleECSSystemBase<Battle> {
    static override readonly __cname: string = 'BattleActionSystemBase';

    private readonly effects = new BattleEffects();
    private readonly playBattleActionBuff = new PlayBattleActionBuff(this);
    private playBattleAction: PlayBattleActionBase | undefined;
    private initResFinish = false;

    /** Loads the effects of all that will be played. */
    initRes(needs: BattleNeeds): void {
        this.initResFinish = false;
        void this.battleECS.packages.load(getBattleSkillRes(needs)).then(() => {
            this.initResFinish = true;
        });
    }

    isInitActionFinish(): boolean {
        return this.initResFinish;
    }

    playAction(action: BattleActionData): void {
        const steps = getRefSkillEffectAni(this.battleECS.battleData, action);
        this.playBattleAction = new PlayBattleActionBase(steps, this, action);
        this.playBattleActionBuff.addBuffs(action);
        this.showTips(action);
    }

    /** Hook: tells in words what is done. */
    protected showTips(_action: BattleActionData): void {}

    override update(ms: number): void {
        const { playBattleAction: run } = this;
        if (!run) return;
        run.update(ms);
        if (!run.isFinish()) return;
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
        this.clearEffects();
        super.destroy();
    }

    // ---- for the steps

    /** The groups that stand against a unit. */
    enemiesOf({ side }: BattleUnitECSEntity): BattleUnitECSEntity[] {
        const units = this.ecs.entityMgr.getEntityByCom(BattleArmyECSCom, BattleUnitECSEntity);
        return [...units].filter((unit) => unit.side !== side);
    }

    place({ url, x = 0, y = 0, scale, ground, delay = 0, spread = 0 }: AniEffect, at: Point): void {
        const parent = this.battleECS.getNode(ground ? BattleLayerOrder.armyWalkDown : BattleLayerOrder.effect);
        this.after(delay + spread * Math.random(), () => {
            if (url) this.effects.play(url, parent, { x: at.x + x, y: at.y + y }, scale);
        });
    }

    fly(
        { url, x = 0, y = 0, scale = 1, delay = 0, spread = 0 }: AniEffect,
        from: Point,
        to: Point,
        step: AniStep['param'],
    ): void {
        const { flyTime: ms = FLIGHT_MS, height = 0 } = step;
        const parent = this.battleECS.getNode(BattleLayerOrder.effect);
        const start = { x: from.x + x, y: from.y + y };
        this.after(delay + spread * Math.random(), () => {
            if (url) this.effects.fly(url, parent, start, { x: to.x, y: to.y + y }, { ms, height, scale });
        });
    }

    private after(ms: number, act: () => void): void {
        if (ms < 1) act();
        else this.toolSet.addDelay(ms, act);
    }

    /** Numbers rise one after the other; soldiers are lost at once. */
    playHitEffect({ tlBattleAttack }: BattleActionData, url?: string): void {
        for (const [i, attack] of tlBattleAttack.entries()) {
            const group = this.battleECS.getBattleSoldierData(attack.targetType, attack.roleId, attack.heroResId);
            if (!group) continue;
            this.after(NUMBER_MS * i, () => this.showBattleAttackEffectTip(attack, group, -NUMBER_RISE * i, url));
            this.setLife(group, attack.life);
        }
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
        const unit = this.ecs.entityMgr.get(group.key) as BattleUnitECSEntity | undefined;
        const { actualNumber = 0, dodge, withstand } = attack;
        if (!unit) return;
        const word = dodge ? '闪避' : withstand ? '抵挡' : undefined;
        if (word) this.showWord(word, unit.pos, y);
        if (actualNumber) this.showNumber(attack, url, unit.pos, y);
    }

    private showNumber(
        { actualNumber = 0, crit, block }: BattleAttackData,
        url: string | undefined,
        { x, y }: Point,
        rise: number,
    ): void {
        const address = url ?? (actualNumber > 0 ? 'ui://战斗/组件_飘字_加HP' : 'ui://战斗/组件_飘字_受击');
        const com = this.showTip(address, x, y + NUMBER_Y + rise);
        if (!com) return;
        com.tm('组件_飘字.font_imgfont').text = String(actualNumber);
        com.setSelectedPage('类型', crit ? '暴击' : block ? '格挡' : '普通');
    }

    private showWord(word: string, { x, y }: Point, rise: number): void {
        const com = this.showTip('ui://战斗/组件_飘字_文字', x, y + NUMBER_Y + rise);
        com?.setSelectedPage('类型', word);
    }

    /** Something to read that rises over the field and goes. */
    protected showTip(url: string, x: number, y: number): Com | undefined {
        return this.effects.play(url, this.battleECS.getNode(BattleLayerOrder.tip), { x, y });
    }
}
