import type { BattleECSBase } from './BattleECSBase';
import { BattleECSSystemBase } from './BattleECSSystemBase';
import type { BattleActionData } from './data/battleActions';
import type { SkillCalls } from './SkillCalls';

/** The screen over a battlefield, on which heroes call out what they use. */
export abstract class BattleUISystemBase<
    Battle extends BattleECSBase = BattleECSBase,
> extends BattleECSSystemBase<Battle> {
    static override readonly __cname: string = 'BattleUISystemBase';

    protected calls: SkillCalls | undefined;

    /** Soldiers were lost. */
    abstract updateHP(): void;
    /** Shows those who strike together, and calls when they have been seen. False: nobody does. */
    abstract playHejiSkillDesc(done: () => void): boolean;

    playSkillTip({ roleId, heroResId, skillResId }: BattleActionData): void {
        const hero = this.battleECS.getBattleHeroData(roleId, heroResId);
        if (hero) this.calls?.call(hero.fightType, heroResId, skillResId);
    }

    /** The one who was to be harmed answers. */
    playSkillTipImmune({ roleId, heroResId, immuneSkillId }: BattleActionData): void {
        const hero = this.battleECS.getBattleHeroData(roleId, heroResId);
        const rival = hero && this.battleECS.battleData!.getRival(hero);
        if (rival && immuneSkillId) this.calls?.call(rival.fightType, rival.heroResId, immuneSkillId, true);
    }

    override destroy(): void {
        super.destroy();
        this.calls?.destroy();
    }
}
