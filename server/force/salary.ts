/*
 * Counts at a set hour how many paying cities of each kind a force holds, and stores just these
 * counts with the day and the time in the force's shared state. The goods aren't stored: they are
 * worked out from the tax table, both for the list that a player sees and for the step of the
 * track that he takes. The timer closes the old run of those who play before it overwrites the
 * counts.
 */
import { FORCES } from '#app/game/model/world/cityRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { serverDay } from '#app/utils/dayRules';
import { hourOfDay } from '#app/utils/eventRules';
import { type Goods, times, together } from '#app/ref/goodsRules';
import type { CmdCityTaxInfo, CmdGoods } from '#protobuf/messages';
import { closeRun, type Track } from '../trade/tracks';
import { timerKey } from '../timerKey';
import type { Turn } from '../Turn';
import { citiesNow } from '../world/worldCities';

/* Each noon the cities of a force pay every member what waits for him until the next noon. */

export interface Salary {
    /** The server's day on which it came; 0 for none yet. */
    day: number;
    sentAt: number;
    /** So many cities paid, by their kind. */
    cities: Record<number, number>;
}

/**
 * A new object for each call, so that forces don't share one record of cities.
 */
export const noSalary = (): Salary => ({ day: 0, sentAt: 0, cities: {} });

/**
 * Somebody whose force has no entry in the world gets an empty salary, so callers need no check of
 * their own.
 */
const salaryOf = ({ state, roleNow }: Turn): Salary => state.world.forces[roleNow.CmdRole.force]?.salary ?? noSalary();

/** What each kind of cities has paid. */
const paidBy = ({ ref }: Turn, { cities }: Salary): { cityType: number; number: number; goods: Goods[] }[] =>
    Object.entries(cities).map(([type, number]) => {
        const cityType = Number(type);
        return { cityType, number, goods: times(ref.RefMgrcityType.getRef('type', cityType)!.tax, number) };
    });

export const citySalary: Track = {
    name: 'citySalary',
    title: '城池征收',
    run: (turn) => salaryOf(turn).day,
    /** Each turn asks whether something waits, but hardly one what it is. */
    steps(turn) {
        const salary = salaryOf(turn);
        const step = {
            id: salary.day,
            earned: true,
            get rewards() {
                return together(paidBy(turn, salary).flatMap(({ goods }) => goods));
            },
        };
        // A force without paying cities has a day but no step, so nothing waits for its members.
        return Object.keys(salary.cities).length ? [step] : [];
    },
    badge: CmdRemindType.city_salary,
};

const toCmd = (goods: readonly Goods[]): CmdGoods[] =>
    together(goods).map(({ resId, number }) => ({ id: resId, number: String(number) }));

export function salaryInfo(turn: Turn): CmdCityTaxInfo[] {
    const salary = salaryOf(turn);
    const kinds = paidBy(turn, salary);
    if (!kinds.length) return [];
    const tlCmdCityTaxTypeInfo = kinds.map(({ goods, ...kind }) => ({ ...kind, tlCmdGoods: toCmd(goods) }));
    // Two cities of one kind with 100 of an item each and one of another kind with 50 give 200 and
    // 50 by kind, but 250 here.
    const tlCmdGoods = toCmd(kinds.flatMap(({ goods }) => goods));
    return [{ id: salary.day, sendTime: salary.sentAt, tlCmdCityTaxTypeInfo, tlCmdGoods }];
}

/** Each noon. */
export function planCitySalary(turn: Turn): void {
    const hour = turn.ref.RefMgrgameConfig.getRef('key', 'forceSalarySendHour').value;
    turn.later('citySalary', hourOfDay(turn.now, hour, turn.state.timeZone));
}

/** No midnight plans a world's first day. */
export function planFirstSalary(turn: Turn): void {
    // Day 0 means that no payment has come yet, and the look at the timers keeps one that is
    // already planned from being planned again.
    if (!salaryOf(turn).day && !turn.before.world.timers[timerKey('citySalary')]) planCitySalary(turn.as(0));
}

export const salaryTimers = {
    citySalary(turn: Turn): void {
        const { before, state, now, ref } = turn;
        // This has to come before the loop over the forces: the track reads the salary from the
        // state, and after that loop it would find the new one.
        for (const [id, { script }] of Object.entries(before.roles))
            if (!script) closeRun(turn.as(Number(id)), citySalary);
        const paying = Object.values(citiesNow(turn)).map(({ id, force }) => {
            const type = ref.RefMgrcity.getRef('id', id)!.cityType;
            return { type, force, pays: ref.RefMgrcityType.getRef('type', type)!.tax.length > 0 };
        });
        for (const force of FORCES) {
            // Counted afresh, so cities lost since the last noon drop out. Two paying cities of
            // type 3 and one of type 5 give { 3: 2, 5: 1 }.
            const cities: Record<number, number> = {};
            for (const one of paying)
                if (one.pays && one.force === force) cities[one.type] = (cities[one.type] ?? 0) + 1;
            const day = serverDay(now, state.startDate, state.timeZone);
            // Written even if no city pays, so that the last salary ends at this noon in any case.
            state.world.forces[force]!.salary = { day, sentAt: now, cities };
        }
    },
};
