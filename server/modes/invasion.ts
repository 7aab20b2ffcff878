import { NOBODY } from '#app/game/model/world/cityRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import {
    isRunOver,
    lastSettlement,
    nextSettlement,
    periodOf,
    WAVE_TIME,
} from '#app/game/model/duplicate/invasionRules';
import { rewardOfPlace } from '#app/ref/goodsRules';
import type { CmdBattleWrap, CmdHero } from '#protobuf/messages';
import { fight, type Fight } from '../battle/fight';
import type { Fighter } from '../battle/Fighter';
import { fighterOf } from '../battle/fighterOf';
import { npcFighter } from '../battle/npcFighter';
import { writeReport } from '../battle/report';
import { roll } from '../chance';
import { wavesOf } from '../people/deeds';
import type { Timers } from '../rooms';
import { sendRewards } from '../player/mail';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Role } from '../state';
import type { Turn } from '../Turn';

/*
 * The corpse invasion: some heroes go in, and every wave is stronger than the one before. How far they come is known at
 * once; the player sees it bit by bit.
 */

/** What the corpse invasion knows of one player. */
export interface Invasion {
    /** Tries of today: those that are used up, and those that were bought. */
    used: number;
    bought: number;
    /** Waves beaten since the last settlement: in the best run, and in all. */
    maxKill: number;
    totalKill: number;
    /** The run that goes on, or whose reward waits. */
    run?: Run;
}

export interface Run {
    startTime: number;
    kills: number;
    /** Whether its reward was taken. */
    isPaid: boolean;
}

/** What it takes to see a player's last run once more. */
export interface KeptRun {
    readonly heroes: readonly Fighter[];
    readonly seed: number;
    readonly period: number;
    readonly at: number;
    /** Where its luck stood at the end: under other rules or tables it was another fight. */
    readonly end: number;
}

/** Corpses of later periods begin as strong as those of earlier ones were so many waves on. */
const AHEAD = 1;
/** A replay shows the last waves, and of each side those who come next. */
const SHOWN_WAVES = 20;
const SHOWN_HEROES = 5;

export const isInvasionOpen = ({ role, ref }: Turn): boolean =>
    role.CmdRole.militaryRank >= ref.RefMgrcorpseInvasionConfig.getRef('key', 'military').value;

export const triesLeft = ({ role: { invasion }, ref }: Turn): number =>
    Math.max(ref.RefMgrcorpseInvasionConfig.getRef('key', 'freeTimes').value + invasion.bought - invasion.used, 0);

/** Whether kills wait for their reward, now or at the end of the run. */
export const isUnpaid = ({ kills, isPaid }: Run): boolean => kills > 0 && !isPaid;

export const endOf = ({ startTime, kills }: Run): number => startTime + WAVE_TIME * Math.max(kills, 1);

/** Waves that the player has seen beaten by now, until he takes his reward for them. */
export function killsNow({ now }: Turn, run: Run): number {
    if (run.isPaid) return 0;
    if (isRunOver(endOf(run), now)) return run.kills;
    return Math.min(Math.floor(Math.max(now - run.startTime, 0) / WAVE_TIME), run.kills);
}

/** Lights the badge while kills wait, or a try is left and nobody is out. */
export function remindOfInvasion(turn: Turn): void {
    const { run } = turn.role.invasion;
    const isOut = run && !isRunOver(endOf(run), turn.now);
    const waiting = run && isUnpaid(run) ? 1 : triesLeft(turn);
    remind(turn, CmdRemindType.corpse_invasion, isInvasionOpen(turn) && !isOut ? waiting : 0);
}

/** Sends heroes in. */
export function beginRun(turn: Turn, heroes: readonly CmdHero[]): void {
    const { role, roleId, roleNow, state, now, ref } = turn;
    const facts = {
        heroes: heroes.map(({ resId }) => fighterOf(roleNow, resId, turn, true)),
        seed: Math.floor(roll(role) * 2 ** 31),
        period: periodOf(now, turn.calendar, ref),
    };
    const { wins, end } = fightOut(turn, facts);
    const run: Run = { startTime: now, kills: wins[0], isPaid: false };
    role.invasion.run = run;
    state.world.invasions[roleId] = { ...facts, at: now, end };
    turn.later('invasionEnds', endOf(run));
    turn.as(0).later('invasionSettles', nextSettlement(now, turn.calendar, ref));
}

/** Ahead of its time. */
export function endRun(turn: Turn): void {
    const { run } = turn.role.invasion;
    if (!run || endOf(run) <= turn.now) return;
    run.startTime -= endOf(run) - turn.now;
    turn.later('invasionEnds', endOf(run));
}

function fightOut({ ref, state }: Turn, { heroes, seed, period }: Omit<KeptRun, 'at' | 'end'>): Fight {
    const { value: growth } = ref.RefMgrcorpseInvasionConfig.getRef('key', 'growthFactor');
    const [attack, defence, front, rear] = growth as [number, number, number, number];
    // What one step of any growth adds to the soldiers in front.
    const one = ref.RefMgrsoldierGrade.getRefAll().find(({ grade }) => grade === 1)!;
    // Their leader is as good as his name says.
    const { name } = ref.RefMgrcorpseInvasionInfo.getRef('periods', period)!;
    const heroLevel = Number(/lv\.(\d+)/.exec(name)![1]);
    const waves = ref.RefMgrcorpseInvasion.getRefAll().flatMap((wave) => {
        const steps = wave.id - 1 + AHEAD * (period - 1);
        return (state.season > 1 ? wave.npcList_season_2 : wave.npcList_season_1).map((id) => {
            const army = ref.RefMgrarmy.getRef('id', id)!;
            const grown = {
                ...army,
                heroLevel,
                attackValue: army.attackValue + attack * one.attack * steps,
                defenceValue: army.defenceValue + defence * one.defence * steps,
                firstSoldierNum: Math.round(army.firstSoldierNum * (1 + (front * steps) / 1000)),
                secondSoldierNum: Math.round(army.secondSoldierNum * (1 + (rear * steps) / 1000)),
            };
            return npcFighter(ref, grown, -wave.id);
        });
    });
    const force = heroes[0]!.force;
    return fight(
        ref,
        [
            { force, heroes },
            { force: NOBODY, heroes: waves },
        ],
        seed,
    );
}

/** The last run as a replay. */
export function watchRun(turn: Turn): CmdBattleWrap[] {
    const kept = turn.state.world.invasions[turn.roleId];
    const done = kept && fightOut(turn, kept);
    if (!done || done.end !== kept.end) refuse('reportExpired');
    const batches = done.batches.slice(-SHOWN_WAVES).map(({ heroes: [own, corpses], ...batch }) => ({
        ...batch,
        heroes: [own.slice(0, SHOWN_HEROES), corpses.slice(0, SHOWN_HEROES)] as const,
    }));
    const wraps = writeReport(turn.ref, { ...done, batches }, { battleId: '', startTime: kept.at });
    return wraps.map((wrap, i) => ({ ...wrap, levelNum: -batches[i]!.heroes[1][0]!.roleId }));
}

/** Waves that everybody has beaten since the last settlement, the most first. */
export function invasionRanking(turn: Turn): { role: Role; waves: number }[] {
    const { before, now, ref } = turn;
    const since = lastSettlement(now, turn.calendar, ref);
    const { value: rank } = ref.RefMgrcorpseInvasionConfig.getRef('key', 'military');
    return Object.values(before.roles)
        .filter(({ CmdRole }) => CmdRole.militaryRank >= rank)
        .map((role) => ({ role, waves: wavesOf(role, since, now) }))
        .filter(({ waves }) => waves)
        .toSorted(
            ({ role: a, waves }, { role: b, waves: others }) =>
                others - waves || b.invasion.maxKill - a.invasion.maxKill || a.CmdRole.id - b.CmdRole.id,
        );
}

export const invasionTimers = {
    /** The result of a run counts from its end on. */
    invasionEnds({ role: { invasion } }) {
        const { kills } = invasion.run!;
        invasion.totalKill += kills;
        invasion.maxKill = Math.max(invasion.maxKill, kills);
    },

    /** Everybody is paid for his place, and all begin anew. */
    invasionSettles(turn) {
        const { ref, now } = turn;
        invasionRanking(turn.at(now - 1)).forEach(({ role: { script, CmdRole } }, i) => {
            if (script) return;
            const player = turn.as(CmdRole.id);
            sendRewards(
                player,
                rewardOfPlace(i + 1, ref.RefMgrcorpseInvasionRanking.getRefAll()),
                '尸潮入侵排名奖励',
                `这一轮尸潮清点完了，你排在第${i + 1}名。`,
            );
            Object.assign(player.role.invasion, { maxKill: 0, totalKill: 0 });
        });
        turn.later('invasionSettles', nextSettlement(now, turn.calendar, ref));
    },
} satisfies Timers;
