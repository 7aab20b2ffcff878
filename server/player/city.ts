import { harvestOf, incomeOf, type City, type Harvest } from '#app/game/model/mainCity/buildingRules';
import { hourOfDay } from '#app/utils/eventRules';
import { DAY, dayStart, SEASON, serverDay } from '#app/utils/dayRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { CmdBuilding } from '#protobuf/messages';
import { addBuilding } from './buildings';
import { pick } from '../chance';
import { planSalaries } from '../force/castellans';
import { planCitySalary } from '../force/salary';
import { collectTaxes, planDividend } from '../force/treasury';
import type { Timers } from '../rooms';
import { grant } from './goods';
import { listActivities } from '../trade/activityList';
import { planTournament } from '../modes/tournament';
import { planMerit } from '../world/merit';
import { planZombies } from '../world/zombieSieges';
import type { Turn } from '../Turn';
import { proclaim } from './chat';

/** Buildings that a force is favoured in each day. */
const FAVOURED = 3;

/** A turn, or what is known of a player who has none. */
type Owner = Pick<Turn, 'roleNow' | 'state' | 'ref' | 'now'>;

/** What favours a player's force on the day of a moment: the same whenever it is asked for. */
export function forceBuffs({ roleNow, state, ref }: Owner, at: number): number[] {
    const day = serverDay(at, state.startDate, state.timeZone);
    const { force } = roleNow.CmdRole;
    const luck = { chance: 1000 * day + force + 10 * (state.world.forces[force]?.buffDraws ?? 0) };
    let rows = ref.RefMgrforceBuff.getRefAll();
    return Array.from({ length: FAVOURED }, () => {
        const row = pick(luck, rows, ({ weight }) => weight);
        rows = rows.filter((other) => other !== row);
        return row.id;
    });
}

/** All that decides how much the player's city earns at a moment. */
export function cityOf(turn: Owner, at = turn.now): City {
    const role = turn.roleNow;
    return {
        buildings: Object.values(role.CmdBuilding),
        techs: Object.values(role.CmdTech),
        forceBuffs: forceBuffs(turn, at),
    };
}

/** The buildings in which gold waits. */
function harvests(turn: Turn, at: number): [CmdBuilding, Harvest][] {
    const city = cityOf(turn, at);
    return city.buildings
        .map((one): [CmdBuilding, Harvest] => [one, harvestOf(one, incomeOf(one, city, turn.ref), turn.ref, at)])
        .filter(([, { gold }]) => gold);
}

/** Keeps what buildings have earned, before anything changes how much that is. */
export function setAside(turn: Turn, at = turn.now): void {
    for (const [{ resId }, { gold, since }] of harvests(turn, at)) {
        Object.assign(turn.own('CmdBuilding', resId), { gold: String(gold), lastCollectTime: since });
    }
}

/** Gives the player what waits in all buildings. */
export function collect(turn: Turn): { resId: number; gold: string }[] {
    return harvests(turn, turn.now).map(([{ resId }, { gold, since }]) => {
        Object.assign(turn.own('CmdBuilding', resId), { gold: '0', lastCollectTime: 0, lastProduceTime: since });
        grant(turn, [{ resId: roleProperty.gold, number: gold }]);
        return { resId, gold: String(gold) };
    });
}

/** Opens a lot, with the building that always stands there. */
export function openLot(turn: Turn, lot: number): void {
    const { role, ref } = turn;
    const { resId } = ref.RefMgrbuildingLot.getRef('id', lot)!;
    role.lots.push(lot);
    if (resId) addBuilding(turn, resId, lot);
    growHall(turn);
    const soldierType = ref.RefMgrbuilding.getRef('resId', resId)?.soldierType;
    if (!soldierType) return;
    const times = ref.RefMgrsoldierConfig.getRef('key', 'maxTime').value;
    role.CmdSoldierTech[soldierType] = { resId: soldierType, level: 1, addPro: 0, exp: 0, times, recoverTime: 0 };
}

/** The hall is as high as the highest building, and its level is the player's. */
export function growHall({ role, ref }: Turn): void {
    const hall = role.CmdBuilding[ref.RefMgrgameConfig.getRef('key', 'cityHallBuildingId').value];
    if (hall) hall.level = Math.max(...Object.values(role.CmdBuilding).map(({ level }) => level));
}

export const cityTimers = {
    /** The events of the day and each player's own day come by themselves: one that fails holds back neither others nor tomorrow. */
    newDay(turn) {
        const { state, before, now } = turn;
        turn.later('newDay', dayStart(now, state.timeZone) + DAY);
        if (turn.seasonDay > SEASON) turn.later('newSeason', now, turn.season + 1);
        turn.later('planDay', now);
        if (turn.seasonDay === SEASON) {
            proclaim(turn, `今天是赛季${turn.season}的最后一天，零点重开地图。没领的奖励会随信送到。`);
        }
        for (const [id, { script }] of Object.entries(before.roles)) {
            if (!script) turn.as(Number(id)).later('newDayOfRole', now);
        }
    },

    planDay(turn) {
        const { state, now, ref } = turn;
        const { value: evening } = ref.RefMgrplayingConfig.getRef('key', 'entryShowTime');
        const { value: battleHour } = ref.RefMgrcenterConfig.getRef('key', 'battleHour');
        turn.later('nationalWar', hourOfDay(now, evening, state.timeZone));
        turn.later('capitalWar', hourOfDay(now, battleHour, state.timeZone));
        planTournament(turn);
        planZombies(turn);
        collectTaxes(turn);
        planDividend(turn);
        planMerit(turn);
        planSalaries(turn);
        planCitySalary(turn);
        listActivities(turn);
    },
} satisfies Timers;

/** Other buildings are favoured, and what is counted by the day begins anew. */
export function beginDay(turn: Turn): void {
    setAside(turn, turn.now - 1);
    turn.role.CmdTaskType = {};
    Object.assign(turn.role.exploration, { tlCompleteResId: [], times: 0 });
    for (const one of Object.values(turn.role.draws)) one.today = 0;
    Object.assign(turn.role.ladder, { fought: 0, bought: 0, swept: [] });
    Object.assign(turn.role.invasion, { used: 0, bought: 0 });
}
