import { BattleFightType } from '#app/game/model/battle/battleRules';
import {
    ArenaState,
    arenaState,
    arenaTimes,
    holdingBonus,
    MAX_TIMES,
    recoveries,
} from '#app/game/model/arena/arenaRules';
import { inLineUpOrder } from '#app/game/model/hero/lineUpRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { CmdArenaRoleBattle, CmdArenaSelfInfo } from '#protobuf/messages';
import { doBattle, type Fought } from '../battle/battles';
import type { LineUp } from '../battle/fight';
import { withRows } from '../battle/Fighter';
import { pick, roll } from '../chance';
import { beSeen } from '../force/members';
import type { Timers } from '../rooms';
import { playersSide, roleOf } from './lineUps';
import { grantWhatFits } from '../player/goods';
import { sendRewards } from '../player/mail';
import type { Turn } from '../Turn';

/*
 * The ring challenge: on some evenings everybody fights for a few rings. A winner takes the ring and part of its pool of
 * power; the rest belongs to whoever stands there at the end. Those whom nobody plays fight, too.
 */

const NAMES = [
    '天台晾衣场',
    '地下车库',
    '菜市场肉铺',
    '旧地铁站',
    '停电的商场',
    '二十四小时健身房',
    '影院三号厅',
    '高架桥下',
    '码头集装箱',
    '体育馆后门',
];
const MINUTE = 60_000;
/** Fights of an evening that can be looked up. */
const REPORTS = 100;
/** How likely somebody goes to a ring without an owner; to others the likelier, the more it helps him. */
const EMPTY = 10;

/** While nobody plays, they come so much more seldom: whoever logs in waits until it has all been fought out. */
const UNSEEN = 8;

/** What is known of one evening; the next one begins anew. */
export interface Rings {
    /** The server's day. */
    day: number;
    /** The number of the ring whose pool is worth more. Nobody knows it before the fighting. */
    darkHorse: number;
    rings: Ring[];
    players: Record<number, Contender>;
    /** The latest first. */
    reports: CmdArenaRoleBattle[];
}

interface Ring {
    /** `wins`: how many he has beaten there. */
    owner?: { roleId: number; time: number; heroes: number[]; wins: number };
    /** Power that winners have carried away. */
    taken: number;
}

interface Contender {
    tries: number;
    /** Tries that had come back when they were counted last. */
    recovered: number;
    bought: number;
    /** The ring that he takes for the dark horse; 0: none yet. */
    guess: number;
    /** When he has challenged somebody last. */
    foughtAt: number;
}

/** This evening's rings. They are set up when somebody asks for them first; there are none while the event can't be seen. */
export function ringsOf(turn: Turn): Rings | undefined {
    const { state, now, ref } = turn;
    const { world, timeZone } = state;
    const phase = arenaState(now, turn.calendar, ref);
    if (phase === ArenaState.none || phase === ArenaState.closed) return undefined;
    const { day } = turn;
    if (world.rings?.day === day) return world.rings;
    world.rings = {
        day,
        darkHorse: 1 + Math.floor(roll(world) * NAMES.length),
        players: {},
        reports: [],
        rings: NAMES.map(() => ({ taken: 0 })),
    };
    const [, begin, end] = arenaTimes(now, timeZone, ref);
    const events = turn.as(0);
    events.later('ringsBegin', begin);
    events.later('ringVisit', begin + MINUTE);
    events.later('ringsPay', begin + MINUTE);
    events.later('ringsEnd', end);
    return world.rings;
}

/** Those whom nobody plays come in time, whether somebody looks or not. */
export const openRings = (turn: Turn): void => void ringsOf(turn);

/** What the rings know of the player, with the tries that he has now. */
export function contenderOf({ roleId, now, state, ref }: Turn, { players }: Rings): Contender {
    const recovered = recoveries(now, state.timeZone, ref);
    const one = (players[roleId] ??= { tries: MAX_TIMES, recovered, bought: 0, guess: 0, foughtAt: 0 });
    one.tries = Math.min(one.tries + recovered - one.recovered, MAX_TIMES);
    one.recovered = recovered;
    return one;
}

/** The power that a ring is worth: it grows with every minute of the fighting. */
function poolOf({ now, state, ref }: Turn, { taken }: Ring): number {
    const config = ref.RefMgrarenaConfig;
    const [, begin, end] = arenaTimes(now, state.timeZone, ref);
    const minutes = Math.max(Math.floor((Math.min(now, end) - begin) / MINUTE), 0);
    const [first, more] = [config.getRef('key', 'initialElectricity'), config.getRef('key', 'autoElectricity')];
    return first.value + more.value * minutes - taken;
}

export function ringInfo(turn: Turn, { rings }: Rings, arenaId: number): CmdArenaSelfInfo {
    const ring = rings[arenaId - 1]!;
    const { owner } = ring;
    return {
        arenaId,
        arenaName: NAMES[arenaId - 1]!,
        electricity: String(poolOf(turn, ring)),
        ...(owner && {
            cmdArenaOwnerInfo: {
                ...personOf(turn, owner.roleId),
                time: owner.time,
                tlHeroIds: owner.heroes,
            },
        }),
    };
}

function personOf(turn: Turn, id: number) {
    const { name, avatar, force } = roleOf(turn, id).CmdRole;
    return { roleId: id, name, avatar, force };
}

interface Outcome {
    isWon: boolean;
    /** The power that the winner carries away. */
    loot: number;
    /** None when nobody stood there. */
    battle: Fought | undefined;
}

/** Somebody goes for a ring. Everybody hears how it ends. */
export function goForRing(turn: Turn, evening: Rings, arenaId: number, heroIds: readonly number[]): Outcome {
    const { roleId, now, ref } = turn;
    const ring = evening.rings[arenaId - 1]!;
    const battle = ring.owner && fightOwner(turn, ring.owner, heroIds);
    const isWon = battle?.winner !== BattleFightType.def;
    const share = ref.RefMgrarenaConfig.getRef('key', 'successElectricity').value;
    const loot = battle && isWon ? Math.floor(poolOf(turn, ring) * share) : 0;
    if (battle) {
        const [atk, def] = [roleId, ring.owner!.roleId].map((id) => personOf(turn, id));
        evening.reports.unshift({
            arenaId,
            reportTime: now,
            reportId: battle.battleId,
            win: isWon,
            atkId: atk!.roleId,
            atkAvatar: atk!.avatar,
            atkName: atk!.name,
            atkForce: atk!.force,
            defId: def!.roleId,
            defAvatar: def!.avatar,
            defName: def!.name,
            defForce: def!.force,
        });
        evening.reports.splice(REPORTS);
    }
    if (isWon) {
        ring.owner = { roleId, time: now, heroes: [...heroIds], wins: Number(!!battle) };
        ring.taken += loot;
    } else ring.owner!.wins++;
    announce(turn, ring, arenaId);
    const cmdArenaChallengeInfo = personOf(turn, roleId);
    const cmdArenaSelfInfo = ringInfo(turn, evening, arenaId);
    turn.push('CmdArenaChangeBroMsg', { cmdArenaSelfInfo, cmdArenaChallengeInfo, result: Number(isWon) }, 0);
    return { isWon, loot, battle };
}

/** Everybody hears of those who win again and again. */
function announce(turn: Turn, { owner }: Ring, arenaId: number): void {
    const steps = (['defeatBro1', 'defeatBro2', 'defeatBro3'] as const).map(
        (key) => turn.ref.RefMgrarenaConfig.getRef('key', key).value,
    );
    const { roleId, wins } = owner!;
    if (!steps.includes(wins)) return;
    const { name } = personOf(turn, roleId);
    turn.push('CmdTipsBroMsg', { tips: `${name}在${NAMES[arenaId - 1]}连胜${wins}场` }, 0);
}

function fightOwner(turn: Turn, { roleId, time, heroes }: NonNullable<Ring['owner']>, heroIds: readonly number[]) {
    const { state, now, ref } = turn;
    const bonus = 1 + holdingBonus(time, now, state.timeZone, ref) / 100;
    // The world's luck: those whom nobody plays have none of their own.
    return doBattle(turn.as(0), [
        stronger(playersSide(turn, turn.roleId, heroIds), bonus),
        playersSide(turn, roleId, heroes),
    ]);
}

const stronger = ({ force, heroes }: LineUp, rate: number): LineUp => ({
    force,
    heroes: heroes.map(
        (hero) =>
            hero &&
            withRows(hero, ({ attack, defence }) => ({
                attack: Math.round(attack * rate),
                defence: Math.round(defence * rate),
            })),
    ),
});

export const ringTimers = {
    /** The dark horse is known, and who has guessed it is paid. */
    ringsBegin(turn) {
        const { darkHorse, players } = turn.state.world.rings!;
        const number = turn.ref.RefMgrarenaConfig.getRef('key', 'guessAward').value;
        for (const [id, { guess }] of Object.entries(players)) {
            if (guess !== darkHorse) continue;
            sendRewards(
                turn.as(Number(id)),
                [{ resId: roleProperty.diamond, number }],
                '猜中黑马擂台',
                `今晚的黑马是${NAMES[darkHorse - 1]}，你押对了。\n赢来的钻石都在这里。`,
            );
        }
    },

    /** Somebody whom nobody plays goes for a ring. */
    ringVisit(turn) {
        const { state, before, now, ref, present } = turn;
        const { world } = state;
        const evening = world.rings!;
        const owners = new Set(evening.rings.map(({ owner }) => owner?.roleId));
        const people = Object.values(before.roles).filter(({ script, CmdRole: { id } }) => script && !owners.has(id));
        if (people.length) {
            const { CmdRole, CmdHero } = pick(world, people, () => 1);
            const ring = pick(world, evening.rings, ({ owner }) =>
                owner ? 1 + holdingBonus(owner.time, now, state.timeZone, ref) / 100 : EMPTY,
            );
            const arenaId = evening.rings.indexOf(ring) + 1;
            const most = ref.RefMgrarenaConfig.getRef('key', 'battleMax').value;
            const heroIds = inLineUpOrder(Object.values(CmdHero), []).map(({ resId }) => resId);
            const own = turn.as(CmdRole.id);
            goForRing(own, evening, arenaId, heroIds.slice(0, most));
            beSeen(own);
        }
        const pace = present.size ? 1 : UNSEEN;
        const next = now + Math.round(MINUTE * pace * (0.5 + roll(world) / 2));
        if (next < arenaTimes(now, state.timeZone, ref)[2]) turn.later('ringVisit', next);
    },

    /** Each minute on a ring is paid for at once; only players are. */
    ringsPay(turn) {
        const { state, now, ref } = turn;
        const award = ref.RefMgrarenaConfig.getRef('key', 'occupyAward').value;
        for (const { owner } of state.world.rings!.rings) {
            if (owner && !turn.before.roles[owner.roleId]!.script) grantWhatFits(turn.as(owner.roleId), award);
        }
        if (now < arenaTimes(now, state.timeZone, ref)[2]) turn.later('ringsPay', now + MINUTE);
    },

    /** The pools belong to those who hold the rings. */
    ringsEnd(turn) {
        const { darkHorse, rings } = turn.state.world.rings!;
        const more = turn.ref.RefMgrarenaConfig.getRef('key', 'unexpectedArenaBuff').value;
        rings.forEach((ring, i) => {
            const number = Math.floor(poolOf(turn, ring) * (i + 1 === darkHorse ? 1 + more : 1));
            if (!ring.owner) return;
            sendRewards(
                turn.as(ring.owner.roleId),
                [{ resId: roleProperty.power, number }],
                '守擂奖励',
                `散场的时候，守着${NAMES[i]}的是你。\n奖池里的电力归你了。`,
            );
        });
    },
} satisfies Timers;
