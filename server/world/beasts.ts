import { IN_BATTLE } from '#app/game/model/hero/heroRules';
import { armiesNow, beastFacts, RewardStatus } from '#app/game/model/monsterInvasion/monsterRules';
import { CityType, FORCES, NOBODY } from '#app/game/model/world/cityRules';
import type { CmdBattleWrap, CmdGoods, CmdWorldMonsterInvasionInfo } from '#protobuf/messages';
import type { Fighter } from '../battle/Fighter';
import { fighterOf } from '../battle/fighterOf';
import { beginBattle, outcomeOf, watchBattle } from '../battle/liveBattles';
import { npcFighter } from '../battle/npcFighter';
import { pick } from '../chance';
import type { Timers } from '../rooms';
import { landOf } from './land';
import { grant } from '../player/goods';
import { sendRewards } from '../player/mail';
import { refuse } from '../Refusal';
import { checkLeader } from './teams';
import { countToll } from './toll';
import { timerKey } from '../timerKey';
import type { Turn } from '../Turn';
import { volunteers } from '../people/volunteers';
import { citiesNow, cityOf } from './worldCities';

/*
 * Beasts that invade cities of the forces. While somebody plays, new ones take the place of the last ones each hour; whoever
 * fought one that was beaten has a share in it. The people whom nobody plays hunt, too.
 */

export interface Beast {
    monsterId: number;
    /** Its armies at a moment; `armiesNow` says how many there are since. */
    soldierNumber: number;
    lastRecoverTime: number;
    /** Who fights it now. */
    party: { roleId: number; heroId: number }[];
    /** Players who have fought it, and those of them who have their reward. */
    hunters: number[];
    rewarded: number[];
}

const MINUTE = 60_000;
/** Beasts come to cities near the homes of the forces. */
const NEAR = 24;
/** After so long others hunt, several times before new beasts come, and so many at once. */
const [HUNT, HUNTERS] = [20 * MINUTE, 7];
/** Battles against beasts have numbers of their own among those for cities. */
const LAIR = 100_000;
const WAIT = 3000;

/** Beasts come as soon as somebody looks, and then each hour. */
export function expectBeasts(turn: Turn): void {
    if (!turn.before.world.timers[timerKey('beastsCome')]) comeAll(turn);
}

// ---- what players know of them

function statusFor({ soldierNumber, hunters, rewarded }: Beast, roleId: number): number | undefined {
    if (soldierNumber) return RewardStatus.alive;
    if (!hunters.includes(roleId)) return undefined;
    return rewarded.includes(roleId) ? RewardStatus.taken : RewardStatus.ready;
}

/** Those that concern a player: all that live, and the beaten ones in which he has a share. */
export const beastsFor = ({ state }: Turn, roleId: number): CmdWorldMonsterInvasionInfo[] =>
    Object.entries(state.world.beasts).flatMap(([cityId, beast]) => {
        const rewardStatus = statusFor(beast, roleId);
        if (rewardStatus === undefined) return [];
        const { monsterId, soldierNumber, lastRecoverTime, party } = beast;
        return {
            cityId: Number(cityId),
            monsterId,
            rewardStatus,
            soldierNumber,
            isBattle: Number(party.length > 0),
            lastRecoverTime,
        };
    });

/** Everybody has his own list. */
function tell(turn: Turn): void {
    for (const id of turn.present) {
        turn.push('CmdMonsterChangeBroMsg', { tlCmdWorldMonsterInvasionInfo: beastsFor(turn, id) }, id);
    }
}

// ---- hunting

export function hunt(turn: Turn, cityId: number, heroIds: readonly number[]): void {
    const { role, roleId, state } = turn;
    const beast = state.world.beasts[cityId];
    if (!beast?.soldierNumber) refuse('noBeast');
    const city = cityOf(turn, cityId);
    if (city.force !== role.CmdRole.force) refuse('notOurCity');
    if (city.state) refuse('cityFighting');
    if (beast.party.length) refuse('beastBusy');
    if (!heroIds.length) refuse('chooseHero');
    for (const heroId of heroIds) {
        checkLeader(turn, heroId);
        const place = role.heroesInWorld[heroId]!;
        if (place.cityId !== cityId) refuse('heroNotThere');
        if (!place.firstSoldierNumber && !place.secondSoldierNumber) refuse('soldiersShort');
    }
    fightBeast(
        turn,
        cityId,
        heroIds.map((heroId) => ({ roleId, heroId })),
    );
}

function fightBeast(turn: Turn, cityId: number, party: Beast['party']): void {
    const { state, ref, now } = turn;
    const beast = state.world.beasts[cityId]!;
    const heroes = party.map(({ roleId, heroId }) => fighterOf(turn.as(roleId).roleNow, heroId, turn));
    const row = ref.RefMgrmonsterInvasion.getRef('id', beast.monsterId)!;
    const [army] = state.season === 1 ? row.npcList_season_1 : row.npcList_season_2;
    const { number } = armiesNow({ ...beast, isBattle: 0 }, now, ref);
    const armies = Array.from({ length: number }, (_, i) =>
        npcFighter(ref, ref.RefMgrarmy.getRef('id', army!)!, -1 - i),
    );
    beginBattle(
        turn,
        LAIR + cityId,
        [
            { force: heroes[0]!.force, heroes },
            { force: NOBODY, heroes: armies },
        ],
        now + WAIT,
        'beastFought',
    );
    Object.assign(beast, { party, soldierNumber: number });
    for (const { roleId, heroId } of party) {
        if (state.roles[roleId]!.script) continue;
        turn.as(roleId).role.heroesInWorld[heroId]!.produceType = IN_BATTLE;
        if (!beast.hunters.includes(roleId)) beast.hunters.push(roleId);
    }
    tell(turn);
}

/** Where those who ask about the battle at a city find it: one for the city itself comes first. */
export function battlePlace({ before }: Turn, cityId: number): number {
    const { beasts, CmdWorldCity } = before.world;
    return beasts[cityId]?.party.length && !CmdWorldCity[cityId]?.state ? LAIR + cityId : cityId;
}

export const watchBeast = (
    turn: Turn,
    cityId: number,
    batchIndex?: number,
): { cmdBattleWrap?: CmdBattleWrap; startTime: number } => ({
    cmdBattleWrap: watchBattle(turn, LAIR + cityId, batchIndex),
    startTime: turn.before.world.liveBattles[LAIR + cityId]?.startTime ?? 0,
});

export function takeBeastReward(turn: Turn, cityId: number): CmdGoods[] {
    const { roleId, state } = turn;
    const beast = state.world.beasts[cityId];
    const status = beast && statusFor(beast, roleId);
    if (status === RewardStatus.taken) refuse('alreadyTaken');
    if (status !== RewardStatus.ready) refuse('noRewardYet');
    beast!.rewarded.push(roleId);
    return grant(turn, rewardOf(turn, beast!));
}

function rewardOf({ ref, state }: Turn, { monsterId }: Beast) {
    const row = ref.RefMgrmonsterInvasion.getRef('id', monsterId)!;
    return state.season === 1 ? row.reward_season_1 : row.reward_season_2;
}

// ---- coming and going

/** Those that are fought stay. Hunters who haven't come for their reward get it by mail. */
function clearBeasts(turn: Turn): void {
    const { beasts } = turn.state.world;
    for (const [cityId, beast] of Object.entries(beasts)) {
        if (beast.party.length) continue;
        if (!beast.soldierNumber) {
            const late = beast.hunters.filter((id) => !beast.rewarded.includes(id));
            for (const id of late) {
                sendRewards(
                    turn.as(id),
                    rewardOf(turn, beast),
                    '异兽讨伐奖励',
                    '你们放倒的那头异兽已经拖走了。\n你那份一直没人来领，搁久了招老鼠，先给你送来。',
                );
            }
        }
        delete beasts[Number(cityId)];
    }
}

/** Hunts that go on are decided, and all beasts leave. */
export function endHunts(turn: Turn): void {
    for (const [cityId, { party }] of Object.entries(turn.before.world.beasts)) {
        if (party.length) beastTimers['beastFought']!(turn, LAIR + Number(cityId));
    }
    clearBeasts(turn);
}

/** Three beasts for each force, the weakest where beginners can go. */
function comeAll(turn: Turn): void {
    const { state, ref, now } = turn;
    const { beasts } = state.world;
    clearBeasts(turn);
    const valueOf = ref.RefMgrmonsterInvasionConfig;
    const kinds = ref.RefMgrmonsterInvasion.getRefAll();
    for (const force of FORCES) {
        const lairs = lairsOf(turn, force);
        const left = valueOf.getRef('key', 'monsterMax').value - Object.keys(beasts).length;
        const places = kinds
            .slice(0, left)
            .flatMap(() => (lairs.length ? lairs.splice(lairs.indexOf(pick(state.world, lairs, () => 1)), 1) : []));
        const levelOf = (id: number): number => ref.RefMgrcity.getRef('id', id)!.minHeroLevel;
        places
            .toSorted((a, b) => levelOf(a) - levelOf(b))
            .forEach((cityId, i) => {
                const { id: monsterId } = kinds[i]!;
                const soldierNumber = beastFacts(monsterId, ref).armies;
                beasts[cityId] = {
                    monsterId,
                    soldierNumber,
                    lastRecoverTime: now,
                    party: [],
                    hunters: [],
                    rewarded: [],
                };
            });
    }
    const stay = MINUTE * valueOf.getRef('key', 'refreshTime').value;
    const world = turn.as(0);
    world.later('beastsCome', now + stay);
    for (let at = HUNT; at < stay; at += HUNT) world.later('beastHunt', now + at, at / HUNT);
    tell(turn);
}

/** Cities near home that a force's heroes reach through its own land. */
function lairsOf(turn: Turn, force: number): number[] {
    const { ref, state } = turn;
    const cities = citiesNow(turn);
    const spared: readonly number[] = ref.RefMgrmonsterInvasionConfig.getRef('key', 'removeCityIds').value;
    const isLair = (id: number): boolean => {
        const { cityType } = ref.RefMgrcity.getRef('id', id)!;
        const isOpen = cityType !== CityType.main && cityType !== CityType.capital && !spared.includes(id);
        return isOpen && !cities[id]!.state && !state.world.beasts[id];
    };
    return [...landOf((id) => cities[id]?.force, force).own].filter(isLair).slice(0, NEAR);
}

export const beastTimers = {
    /** Nobody sees them while nobody plays. */
    beastsCome(turn) {
        if (turn.isWatched) comeAll(turn);
    },

    /** The people whom nobody plays go for the strongest beast of their land, and leave the others to players. */
    beastHunt(turn) {
        if (!turn.isWatched) return;
        const { beasts } = turn.state.world;
        const cities = citiesNow(turn);
        for (const force of FORCES) {
            const lairs = Object.keys(beasts).map(Number);
            const [cityId] = lairs
                .filter((id) => cities[id]!.force === force && !cities[id]!.state && beasts[id]!.soldierNumber)
                .toSorted((a, b) => beasts[b]!.monsterId - beasts[a]!.monsterId);
            if (!cityId || beasts[cityId]!.party.length) continue;
            const hunters = volunteers(turn, force, cityId, HUNTERS);
            if (hunters.length) fightBeast(turn, cityId, hunters);
        }
    },

    beastFought(turn, place) {
        const { state, now } = turn;
        const cityId = place - LAIR;
        const beast = state.world.beasts[cityId];
        const battle = outcomeOf(turn, place);
        if (!beast || !battle) return;
        countToll(turn, battle);
        const lives = battle.batches.at(-1)?.after ?? new Map<Fighter, [number, number]>();
        const leftOf = (fighter: Fighter): readonly [number, number] | undefined => lives.get(fighter);
        const [hunters, armies] = battle.sides;
        for (const fighter of hunters.heroes) if (fighter) comeBack(turn, fighter, leftOf(fighter));
        const isLeft = (fighter: Fighter | undefined): boolean => {
            const left = fighter && leftOf(fighter);
            return !!fighter && (!left || left[0] + left[1] > 0);
        };
        Object.assign(beast, {
            party: [],
            soldierNumber: armies.heroes.filter(isLeft).length,
            lastRecoverTime: now,
        });
        tell(turn);
    },
} satisfies Timers;

/** Who has lost all his soldiers goes home. */
function comeBack(turn: Turn, fighter: Fighter, left?: readonly [number, number]): void {
    const role = turn.state.roles[fighter.roleId];
    if (!role || role.script) return;
    const place = turn.as(fighter.roleId).role.heroesInWorld[fighter.heroResId]!;
    place.produceType = 0;
    if (!left) return;
    Object.assign(place, { firstSoldierNumber: left[0], secondSoldierNumber: left[1] });
    if (!left[0] && !left[1]) place.cityId = 0;
}
