/*
 * Replays the reports of a finished battle against its own numbers and gathers each contradiction
 * as a sentence instead of stopping at the first. The wraps are taken in order, and a new
 * BatchCheck gets the soldiers afresh from each wrap that has a batch. Two things pass from batch
 * to batch: the buff ids seen so far and the time at which the last batch ended. So the wraps have
 * to come complete and in the order of play.
 */
import { BattleAttackTargetType, BattleBatchType, BattleBuffStatus } from '#app/game/model/battle/battleRules';
import type { RefBase } from '#app/generated/refGen/RefBase';
import type { CmdBattleAction, CmdBattleBatch, CmdBattleBuff, CmdBattleForce, CmdBattleWrap } from '#protobuf/messages';

/** What is wrong with a finished battle's report, in words; nothing when it can be played as it stands. */
export function checkReport(wraps: readonly CmdBattleWrap[], ref: RefBase): string[] {
    const faults: string[] = [];
    // Shared by all batches, so a buff that came in batch 1 may still go in batch 2.
    const marks = new Set<number>();
    let time = 0;
    wraps.forEach((wrap, i) => {
        const isLast = i === wraps.length - 1;
        const { cmdBattleField: field, cmdBattleBatch: batch } = wrap;
        const result = field.battleWinFightType ?? field.battleWinForce;
        // The result has to stand on the last wrap and nowhere else. Of three wraps, one at index
        // 1 is "an early result", and none at index 2 is "no result".
        if ((result !== undefined) !== isLast) faults.push(`wrap ${i}: ${isLast ? 'no' : 'an early'} result`);
        if (field.battleId !== wraps[0]!.cmdBattleField.battleId) faults.push(`wrap ${i}: of another battle`);
        if (!batch) {
            // The last wrap may lack a batch, as when a side had nobody to send and no pair
            // fought.
            if (!isLast) faults.push(`wrap ${i}: no batch`);
            return;
        }
        // The constructor already notes faults in the starting soldiers; run() adds to the same
        // list and returns it.
        const check = new BatchCheck(wrap.tlCmdBattleForce, batch, ref, marks, time);
        faults.push(...check.run().map((fault) => `batch ${batch.batchIndex}: ${fault}`));
        if (batch.batchIndex !== i + 1) faults.push(`wrap ${i}: batch ${batch.batchIndex}`);
        time = batch.endTime;
    });
    return faults;
}

/** Plays one batch as a client does, and notes what doesn't fit. */
class BatchCheck {
    private readonly faults: string[] = [];
    /** Soldiers by hero and row. */
    private readonly lives = new Map<string, number>();
    /**
     * Only its size is read: the same hero of the same role on both sides would leave one entry
     * instead of two.
     */
    private readonly sides = new Map<string, number>();

    constructor(
        private readonly forces: readonly CmdBattleForce[],
        private readonly batch: CmdBattleBatch,
        private readonly ref: RefBase,
        private readonly marks: Set<number>,
        private time: number,
    ) {
        for (const { fightType, tlCmdBattleHero } of forces) {
            // Only the first hero of each force fights in this batch; those behind him are still
            // waiting.
            for (const { roleId, heroResId, tlCmdBattleHeroSoldier } of tlCmdBattleHero.slice(0, 1)) {
                for (const { soldierIndex, life, initLife } of tlCmdBattleHeroSoldier) {
                    // A row may come in empty, with 0 of 900, but its full strength has to be
                    // above zero, since winner() divides by the sum of these.
                    this.must(initLife > 0 && life >= 0 && life <= initLife, `life ${life} of ${initLife}`);
                    this.lives.set(`${roleId} ${heroResId} ${soldierIndex}`, life);
                    this.sides.set(`${roleId} ${heroResId}`, fightType);
                }
            }
        }
    }

    run(): readonly string[] {
        const { batch, forces, lives } = this;
        // The attacker, type 1, has to come first because winner() tells the sides apart by their
        // place.
        this.must(forces.map(({ fightType }) => fightType).join() === '1,2', 'not two sides');
        this.must(this.sides.size === 2 && lives.size === 4, 'not two heroes with two rows each');
        this.must(batch.battleType === BattleBatchType.usual, `type ${batch.battleType}`);
        this.goOn(batch.startTime);
        batch.tlCmdBattleRound.forEach((round, i) => {
            this.must(round.roundIndex === i + 1, `round ${round.roundIndex} in place ${i + 1}`);
            this.goOn(round.startTime);
            this.mark(round.tlCmdBattleBuff);
            for (const combat of round.tlCmdBattleCombat) {
                this.goOn(combat.startTime);
                this.must(combat.tlCmdBattleAction.length > 0, 'a combat without actions');
                for (const action of combat.tlCmdBattleAction) this.act(action);
            }
            this.goOn(round.endTime!);
        });
        this.goOn(batch.endTime);
        this.must(this.winner() === batch.winForce, `force ${batch.winForce} wins against the lives`);
        return this.faults;
    }

    private act(action: CmdBattleAction): void {
        const { roleId, heroResId, skillResId, targetType, tlCmdBattleAttack, immuneSkillId } = action;
        const who = `${roleId} ${heroResId}`;
        this.goOn(action.startTime);
        this.must(!!this.ref.RefMgrskill.getRef('resId', skillResId), `no skill ${skillResId}`);
        // A hero acts while either row has soldiers, a row only with its own. An unknown hero
        // gives NaN, which counts as fallen.
        const isAlive =
            targetType === BattleAttackTargetType.hero
                ? !!(this.lives.get(`${who} 1`)! + this.lives.get(`${who} 2`)!)
                : !!this.lives.get(`${who} ${targetType}`);
        this.must(isAlive, `${who} ${targetType} acts without soldiers`);
        // Exactly one of the two has to be there: hits, or the skill that made this one fail. Both
        // together are as wrong as neither.
        this.must(!!tlCmdBattleAttack.length !== !!immuneSkillId, `skill ${skillResId} does nothing, or in vain`);
        for (const hit of tlCmdBattleAttack) {
            const row = `${hit.roleId} ${hit.heroResId} ${hit.targetType}`;
            const before = this.lives.get(row);
            this.must(!!before, `${row} is hit without soldiers`);
            this.must(
                !!this.ref.RefMgrskillEffect.getRef('id', hit.skillEffectResId),
                `no effect ${hit.skillEffectResId}`,
            );
            // Losses are negative: 1000 and -120 make 880. A missing number changes nothing, and a
            // missing life isn't compared.
            const after = (before ?? 0) + (hit.actualNumber ?? 0);
            this.must((hit.life ?? after) === after, `${row} has ${hit.life} after ${before} and ${hit.actualNumber}`);
            // The calculated number is kept, not the told one, and the next hit or action is
            // judged by it.
            this.lives.set(row, after);
            this.mark(hit.tlCmdBattleBuff);
        }
    }

    /**
     * Ids stay in the set after a buff has gone, so none can be added a second time in the same
     * battle.
     */
    private mark(buffs: readonly CmdBattleBuff[]): void {
        for (const { id, status } of buffs) {
            if (status === BattleBuffStatus.added) {
                this.must(!this.marks.has(id), `buff ${id} comes twice`);
                this.marks.add(id);
            } else this.must(this.marks.has(id), `buff ${id} goes without having come`);
        }
    }

    /** The force that the lives speak for. */
    private winner(): number {
        // Compares shares, not numbers: 300 left of 1000 is 0.3 and beats 500 left of 2000, which
        // is 0.25. On equal shares the defender wins.
        const share = ({ tlCmdBattleHero: [hero] }: CmdBattleForce): number => {
            const { roleId, heroResId, tlCmdBattleHeroSoldier: rows } = hero!;
            const left = rows.reduce(
                (sum, one) => sum + this.lives.get(`${roleId} ${heroResId} ${one.soldierIndex}`)!,
                0,
            );
            return left / rows.reduce((sum, { initLife }) => sum + initLife, 0);
        };
        const [atk, def] = this.forces as [CmdBattleForce, CmdBattleForce];
        return share(atk) > share(def) ? atk.force : def.force;
    }

    /**
     * Equal times pass. The new time is taken over even when it goes back, so later times are
     * measured against it.
     */
    private goOn(time: number): void {
        this.must(time >= this.time, `time goes back from ${this.time} to ${time}`);
        this.time = time;
    }

    private must(holds: boolean, otherwise: string): void {
        if (!holds) this.faults.push(otherwise);
    }
}
