/*
 * Moves a player's heroes about the world: setting out, turning back, hurrying, and leaving a
 * battle by a dash at an enemy city or a retreat to an own one. Where a hero stands is kept in
 * role.heroesInWorld, and a cityId of 0 there is read as the main city of his force. Requests
 * check heroes and targets here and leave the movement to world/marches. The ways out of a battle
 * are worked out by the same function for the list a client sees and for the move itself, so the
 * two can't disagree.
 */
import { IN_BATTLE } from '#app/game/model/hero/heroRules';
import { canBeAttacked, MAIN_CITIES } from '#app/game/model/world/cityRules';
import { hasEnoughSoldiers, isHourOfAttack } from '#app/game/model/world/dispatchRules';
import { canGoBack, MarchType } from '#app/game/model/world/marchRules';
import { CmdFormationState } from '#app/generated/netProto/CmdInterface';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { hourAt } from '#app/utils/eventRules';
import type { CmdMarch, CmdMarchFormation } from '#protobuf/messages';
import type { Family } from '.';
import { leaveLiveBattle } from '../battle/liveBattles';
import { roll } from '../chance';
import { whole } from '../changes';
import { held, spend } from '../player/goods';
import {
    callBack,
    hurry,
    marchOf,
    marchTime,
    neighbours,
    routeTo,
    setOut,
    setOutTogether,
    stand,
} from '../world/marches';
import { refuse } from '../Refusal';
import { livesNow } from '../world/sieges';
import { checkLeader } from '../world/teams';
import type { Turn } from '../Turn';
import { wakeWanderers } from '../people/wanderers';
import { cityOf } from '../world/worldCities';

/** Heroes set out for cities, turn round, hurry, and get out of battles. */
export const worldMarches: Family = {
    WorldMarchList(turn) {
        wakeWanderers(turn);
        return { cmdMarchCacheAppMsg: whole(turn.state, turn.roleId, 'CmdMarch') };
    },

    /** The server ends marches by its own clock, whatever a client believes to have seen. */
    WorldMarchEnd: () => ({}),

    WorldMarch(turn, { heroResIds, toCityId = 0, cacelImmediately }) {
        turn.need('toWorld');
        const heroes = [...new Set(heroResIds)];
        if (!heroes.length) refuse('chooseHero');
        // For a recall the target city plays no part; every hero named must be on a march that can
        // still turn round.
        if (cacelImmediately) {
            for (const heroId of heroes) callBack(turn, marchToCallBack(turn, heroId));
            return;
        }
        // All heroes are checked and their routes found before anyone leaves, so one who can't go
        // holds back the whole party.
        const party = heroes.map((heroId) => {
            checkLeader(turn, heroId);
            checkTarget(turn, heroId, toCityId);
            const from = placeOf(turn, heroId);
            if (from === toCityId) refuse('heroIsThere');
            return { roleId: turn.roleId, heroId, route: routeTo(turn, from, toCityId) ?? refuse('unreachable') };
        });
        setOutTogether(turn, party);
    },

    /** One item, or its price, hurries all of these heroes. */
    WorldMarchSpeed(turn, { tlHeroResId, itemResId }) {
        const { ref } = turn;
        const config = ref.RefMgrgameConfig;
        const items = config.getRef('key', 'marchSpeedUpItemList').value;
        const kind = items.indexOf(itemResId);
        // An item outside the list has kind -1 and gives 0 seconds, as does one without a time in
        // its first effect. Both are refused below.
        const seconds = (kind >= 0 && ref.RefMgritem.getRef('resId', itemResId)?.effects[0]?.time) || 0;
        if (!seconds) refuse('cannotSpeedUp');
        // Heroes who aren't marching are passed over; it is refused only if none is left.
        const marches = [...new Set(tlHeroResId)].flatMap((heroId) => marchOf(turn, heroId) ?? []);
        if (!marches.length) refuse('noMarchToSpeedUp');
        // The first item in the list goes by the plain price, any other by the super one.
        const price = config.getRef('key', kind ? 'marchSuperSpeedCost' : 'marchSpeedCost').value;
        // Diamonds are taken only if the player doesn't hold the item. Either way he pays once,
        // however many marches there are.
        spend(turn, [
            held(turn, itemResId) ? { resId: itemResId, number: 1 } : { resId: roleProperty.diamond, number: price },
        ]);
        for (const march of marches) hurry(turn, march, 1000 * seconds);
    },

    WorldMarchFormationList(turn, { targetCityId }) {
        cityOf(turn, targetCityId);
        // Only heroes with a formationIndex other than 0 are listed.
        const leaders = Object.values(turn.roleNow.heroesInWorld).filter(({ formationIndex }) => formationIndex);
        return { targetCityId, cmdMarchFormation: leaders.map(({ resId }) => readiness(turn, resId, targetCityId)) };
    },

    // ---- out of a battle

    WorldDashCityList: (turn, { heroResId }) => ({ cityIds: waysOut(turn, heroResId, MarchType.dash) }),
    WorldRetreatCityList: (turn, { heroResId }) => ({ cityIds: waysOut(turn, heroResId, MarchType.retreat) }),

    WorldHeroDash(turn, { heroResId, cityId }) {
        // The client's choice is checked against the ways open now, as the battle may have changed
        // since it asked for the list.
        if (!waysOut(turn, heroResId, MarchType.dash).includes(cityId)) refuse('cannotCharge');
        // Has to come before leaveBattle, which already takes the hero out of the fight.
        checkTarget(turn, heroResId, cityId);
        // A share of 0: a dash costs nothing beyond what the fight has already taken.
        leaveBattle(turn, heroResId, 0);
        setOut(turn, heroResId, [placeOf(turn, heroResId), cityId], MarchType.dash);
    },

    /** Some soldiers are lost on the way. */
    WorldHeroRetreat(turn, { heroResId, cityId }) {
        if (!waysOut(turn, heroResId, MarchType.retreat).includes(cityId)) refuse('cannotRetreat');
        const [least, most] = turn.ref.RefMgrgameConfig.getRef('key', 'battleArmyReduceValue').value as [
            number,
            number,
        ];
        // The bounds are in thousandths. With 100 and 300 and a roll of 0.5 the share is (100 +
        // 0.5 × 200) / 1000, so a fifth of the soldiers is lost.
        leaveBattle(turn, heroResId, (least + roll(turn.role) * (most - least)) / 1000);
        setOut(turn, heroResId, [placeOf(turn, heroResId), cityId], MarchType.retreat);
    },
};

/** The city where a hero stands, or which he left last. */
const placeOf = ({ role }: Turn, heroId: number): number =>
    role.heroesInWorld[heroId]!.cityId || MAIN_CITIES[role.CmdRole.force - 1]!;

/**
 * Soldiers a hero has now in both rows, and how many his soldier entries allow together.
 */
function troopsOf({ role }: Turn, heroId: number): { number: number; capacity: number } {
    const { firstSoldierNumber, secondSoldierNumber } = role.heroesInWorld[heroId]!;
    const { cmdHeroSoldierInfo } = role.CmdHero[heroId]!;
    return {
        number: firstSoldierNumber + secondSoldierNumber,
        capacity: cmdHeroSoldierInfo.reduce((sum, { armyNumber }) => sum + armyNumber, 0),
    };
}

/** Refuses what a hero can't do yet, or not now. Who goes to an own city only has to have somebody with him. */
function checkTarget(turn: Turn, heroId: number, cityId: number): void {
    const { ref, now, state, role } = turn;
    const isOwn = cityOf(turn, cityId).force === role.CmdRole.force;
    const { cityType, minHeroLevel } = ref.RefMgrcity.getRef('id', cityId)!;
    const troops = troopsOf(turn, heroId);
    const limit = ref.RefMgrgameConfig.getRef('key', 'marchSoldierLimit').value;
    if (!hasEnoughSoldiers(troops, { cityType, isOwn }, limit)) refuse('soldiersShort');
    // The hero's level and the hour of attack matter only for cities of others.
    if (isOwn) return;
    if (role.CmdHero[heroId]!.level < minHeroLevel) refuse('heroLevelShort', minHeroLevel);
    if (!isHourOfAttack(cityType, hourAt(now, state.timeZone), ref)) refuse('notAttackableYet');
}

/**
 * Only an ordinary march can be called back, and only while canGoBack allows it; a dash or a
 * retreat has to run to its end.
 */
function marchToCallBack(turn: Turn, heroId: number): CmdMarch {
    const march = marchOf(turn, heroId) ?? refuse('heroNotMarching');
    const seconds = turn.ref.RefMgrgameConfig.getRef('key', 'marchBackTime').value;
    if (march.marchType !== MarchType.march || !canGoBack(march, seconds, turn.now)) refuse('cannotRecall');
    return march;
}

/** Whether a hero can go to a city, and how long it takes him. */
function readiness(turn: Turn, heroId: number, cityId: number): CmdMarchFormation {
    const { role, state } = turn;
    const from = placeOf(turn, heroId);
    const march = marchOf(turn, heroId);
    // An empty route means he is there already, a missing one that no way leads there. Both give a
    // time of 0 below, so only the state tells them apart.
    const route = from === cityId ? [] : routeTo(turn, from, cityId);
    // The first case that fits wins. A hero without soldiers in an embattled city shows as in
    // battle and not as idle, and a missing route is mentioned only for somebody who could
    // otherwise go.
    const stateNow = (): CmdFormationState => {
        if (march) return CmdFormationState.march;
        if (state.world.CmdWorldCity[from]!.state || role.heroesInWorld[heroId]!.produceType === IN_BATTLE)
            return CmdFormationState.battle;
        if (!troopsOf(turn, heroId).number) return CmdFormationState.idle;
        if (!route) return CmdFormationState.unreach;
        return from === cityId ? CmdFormationState.in_city : CmdFormationState.await;
    };
    return {
        resId: heroId,
        time: route?.length ? marchTime(turn, heroId, route) : 0,
        fightPower: role.CmdHero[heroId]!.infactPower,
        startTime: march?.startTime ?? 0,
        cmdFormationState: stateNow(),
    };
}

/** Cities beside the one where a hero fights: those of enemies to strike at, or his own to save himself. */
function waysOut(turn: Turn, heroId: number, way: MarchType): number[] {
    const { role, rights, ref } = turn;
    turn.own('CmdHero', heroId);
    const { force } = role.CmdRole;
    const from = placeOf(turn, heroId);
    // Whoever fights a beast there has no part in the battle for the city.
    const isHunting = role.heroesInWorld[heroId]!.produceType === IN_BATTLE;
    const isFighting = !marchOf(turn, heroId) && !isHunting && cityOf(turn, from).state;
    const isDash = way === MarchType.dash;
    // An empty list means no way out: he marches, hunts, stands in a city at peace, or the player
    // lacks the right to this move.
    if (!isFighting || !(isDash ? rights.canDash : rights.canRetreat)) return [];
    // A dash leads to neighbouring cities of others whose type can be attacked, a retreat to own
    // ones.
    return neighbours(turn, from).filter((id) => {
        const isOwn = cityOf(turn, id).force === force;
        return isDash ? !isOwn && canBeAttacked(ref.RefMgrcity.getRef('id', id)!.cityType) : isOwn;
    });
}

/** What the fight has cost the hero until now, and a share of the rest. */
function leaveBattle(turn: Turn, heroId: number, share: number): void {
    const place = turn.role.heroesInWorld[heroId]!;
    const cityId = placeOf(turn, heroId);
    // Has to be read before the hero leaves the live battle. If he has no place in the fight, the
    // numbers stored with him count.
    const [front, rear] = livesNow(turn, cityId, heroId) ?? [place.firstSoldierNumber, place.secondSoldierNumber];
    leaveLiveBattle(turn, cityId, heroId);
    stand(turn, heroId, cityId);
    // The share is taken from what is left, for each row by itself: 500 and 300 with a share of
    // 0.2 become 400 and 240.
    Object.assign(place, {
        firstSoldierNumber: Math.round(front * (1 - share)),
        secondSoldierNumber: Math.round(rear * (1 - share)),
    });
}
