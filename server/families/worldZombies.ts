/*
 * Answers the list of besieged cities and the request to fight zombies in a city of the player's
 * own force. A fight goes through its refusals first, then builds both sides, runs the battle and
 * writes the surviving soldiers back to the hero's place. Only after that does the result decide
 * whether he goes home, a besieger is beaten or the city counts as cleared for this player.
 */
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { hasZombies, NOBODY } from '#app/game/model/world/cityRules';
import type { Family } from '.';
import { doBattle } from '../battle/battles';
import { fighterOf } from '../battle/fighterOf';
import { npcFighter } from '../battle/npcFighter';
import { grant } from '../player/goods';
import { refuse } from '../Refusal';
import { CLEARING, reportBattle } from '../world/reports';
import { checkLeader } from '../world/teams';
import { countToll } from '../world/toll';
import { cityOf, clearCity } from '../world/worldCities';
import { beatBesieger, besieger, zombieInfo } from '../world/zombieSieges';

/**
 * Zombies besiege cities, and they have come into those that a force has just taken: there each player clears them for his
 * own reward.
 */
export const worldZombies: Family = {
    WorldZombieCityList: (turn) => ({ tlCmdWorldZombieInfo: zombieInfo(turn) }),

    /** A hero who stands in the city fights. If he loses he goes home with whom he has left, and the zombies stay. */
    WorldOccupyNpc(turn, { cityId, heroResId }) {
        const { role, ref } = turn;
        const { force } = role.CmdRole;
        // The player's own record is spread last, so the fields it has win over those of the city
        // that all share. Without such a record the spread adds nothing, and take falls back to 0
        // if the city has none either.
        const { force: holder, state, take = 0 } = { ...cityOf(turn, cityId), ...role.CmdWorldCity[cityId] };
        const { cityType, occupyNpc } = ref.RefMgrcity.getRef('id', cityId)!;
        const { occupyReward } = ref.RefMgrcityType.getRef('type', cityType)!;
        if (holder !== force) refuse('notOurCity');
        if (state) refuse('cityFighting');
        // An army outside comes before the zombies within, and it can be fought by players who
        // have already cleared the city for themselves.
        const outside = besieger(turn, cityId);
        if (!outside && !hasZombies(occupyReward, take)) refuse('noZombies');
        checkLeader(turn, heroResId);
        const place = role.heroesInWorld[heroResId]!;
        if (place.cityId !== cityId) refuse('heroNotThere');
        if (!place.firstSoldierNumber && !place.secondSoldierNumber) refuse('soldiersShort');

        // This very object is the key under which the battle's last batch keeps the soldiers left,
        // so it has to be the one handed to doBattle.
        const hero = fighterOf(turn.roleNow, heroResId, turn);
        const armies = (outside ? [outside] : occupyNpc).map((id) => ref.RefMgrarmy.getRef('id', id)!);
        // The armies are numbered -1, -2, -3 and so on, so no two of them share a number.
        const zombies = armies.map((army, i) => npcFighter(ref, army, -1 - i));
        const fight = doBattle(turn, [
            { force, heroes: [hero] },
            { force: NOBODY, heroes: zombies },
        ]);
        countToll(turn, fight);
        const [firstSoldierNumber, secondSoldierNumber] = fight.batches.at(-1)!.after.get(hero)!;
        Object.assign(place, { firstSoldierNumber, secondSoldierNumber });
        const isWon = fight.winner === BattleFightType.atk;
        // The survivors are already written to the place, so a beaten hero takes them home.
        if (!isWon) place.cityId = 0;
        else if (outside) beatBesieger(turn, cityId);
        else clearCity(turn, cityId);
        // Only a besieger pays here, and then armies has just that one entry. Clearing the city
        // from within brings no goods in this answer; that reward has a request of its own.
        const goods = isWon && outside ? grant(turn, armies[0]!.reward) : [];
        const merit = goods.find(({ id }) => id === roleProperty.achievement);
        reportBattle(turn, cityId, fight, CLEARING, Number(merit?.number ?? 0));
        return { tlCmdBattleWrap: fight.report({ goods }), cityId, heroResId };
    },
};
