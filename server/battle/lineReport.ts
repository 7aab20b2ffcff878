/*
 * Turns one record of the defence line into the message that clients play, and notes along the way
 * how many soldiers the enemy has at each moment of it. One clock runs through all actions in
 * their order: an action is written at the current time, then its skill's cost moves the clock on.
 * The soldiers in the facts are those from before the first action, and hits bring the enemy's
 * count up to date. Heroes, actions and marks are written by the same functions as other battles,
 * then moved to the field names of this message.
 */
import {
    BattleBuffStatus,
    type BattleFightType,
    COME_NEAR,
    MARCH_IN,
    NEAR_ROUND,
} from '#app/game/model/battle/battleRules';
import type { RefBase } from '#app/generated/refGen/RefBase';
import type { CmdGoods, CmdPveBattle, CmdPveBattleForce, CmdPveBattleSkillAction } from '#protobuf/messages';
import type { Fighter } from './Fighter';
import type { Lives } from './fight';
import type { Combat, Mark } from './log';
import { BANNER, marks, SLOWER, writeAction, writeHero } from './report';

/** Soldiers of the enemy who fights, in front and behind, from a moment on. */
export type Seen = [at: number, front: number, rear: number];

/** One record of the defence line: a round, or a part of it. */
export interface LineFacts {
    readonly sectionId: number;
    readonly batchId: number;
    readonly round: number;
    /** The player's and the dead; those who fight come first. */
    readonly heroes: readonly [readonly Fighter[], readonly Fighter[]];
    /**
     * Soldiers as the record begins. A hero who isn't in here has what his rows say.
     */
    readonly lives: Lives;
    readonly ended: readonly Mark[];
    readonly combats: readonly Combat[];
    readonly winner?: BattleFightType;
    readonly goods?: readonly CmdGoods[];
}

export interface LineRecord {
    readonly battle: CmdPveBattle;
    /** What players see of the enemy while it plays. */
    readonly seen: Seen[];
    /** When it has been played. */
    readonly end: number;
}

export function writeLineRecord(ref: RefBase, facts: LineFacts, now: number): LineRecord {
    const { sectionId, batchId, round, heroes, lives, combats, winner, goods = [] } = facts;
    const [enemy] = heroes[1];
    // A copy, because the hits below write into it, while the forces are still to be written from
    // the old numbers.
    const left = [...(lives.get(enemy!) ?? enemy!.rows.map(({ life }) => life))] as [number, number];
    const seen: Seen[] = [[now, ...left]];
    const partner = combats.find((combat) => combat.partner)?.partner;
    // Marching in belongs to the first round and coming near to NEAR_ROUND; other rounds start at
    // once.
    let time = now + (round === 1 ? MARCH_IN : 0) + (round === NEAR_ROUND ? COME_NEAR : 0);
    const actions = combats.flatMap((combat) =>
        combat.actions.map((action): CmdPveBattleSkillAction => {
            if (partner) time += BANNER;
            const cost = ref.RefMgrskill.getRef('resId', action.skill)!.time;
            // The two lists are taken out so that they don't also go along under their old names.
            const { tlCmdBattleAttack, tlCmdBattleAttributeEffect, ...written } = writeAction(ref, action, time, cost);
            for (const { target, part, life } of action.hits) {
                // A hit without a life changes no count. Parts start at 1 and places in the array
                // at 0.
                if (target === enemy && life !== undefined) left[part - 1] = life;
            }
            time += cost;
            // One entry for each action, at its end, also when the enemy lost nobody: two actions
            // give three entries with the one from the start.
            seen.push([time, ...left]);
            return {
                ...written,
                endTime: time,
                tlCmdPveBattleAttack: tlCmdBattleAttack.map(({ tlCmdBattleBuff, ...hit }) => ({
                    ...hit,
                    tlCmdPveBattleBuff: tlCmdBattleBuff,
                })),
                tlCmdPveBattleAttributeEffect: tlCmdBattleAttributeEffect,
            };
        }),
    );
    const battle: CmdPveBattle = {
        sectionId,
        batchId,
        roundIndex: round,
        tlCmdPveBattleForce: heroes.map((side, i) => writeForce(side, i + 1, lives)),
        tlCmdPveBattleBuff: marks(ref, facts.ended, BattleBuffStatus.removed),
        tlCmdPveBattleSkillAction: actions,
        winFightType: winner,
        tlCmdGoods: [...goods],
        heroResId: partner,
    };
    // Only the end is stretched: 10000 ms of play end 10500 ms after now.
    return { battle, seen, end: now + Math.ceil((time - now) * SLOWER) };
}

const writeForce = (heroes: readonly Fighter[], fightType: number, lives: Lives): CmdPveBattleForce => ({
    fightType,
    armyNum: heroes.length,
    tlCmdPveBattleHero: heroes.map((hero, i) => {
        const { tlCmdBattleHeroSoldier, ...written } = writeHero(hero, i, lives.get(hero));
        return { ...written, tlCmdPveBattleHeroSoldier: tlCmdBattleHeroSoldier };
    }),
});
