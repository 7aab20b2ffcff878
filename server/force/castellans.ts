/*
 * Keeps who governs which city of a force, and pays for it. Players appoint through setCastellan,
 * while govern fills what is vacant with people whom nobody plays; both write the same list in the
 * city, which holds one castellan or none. The castellan's name is copied into that list, so a
 * change of name has to be carried over. The salary timer goes through all cities, gathers them by
 * castellan and sends each player one mail.
 */
import { takesCastellan } from '#app/game/model/main/castellanRules';
import { addPrivileges } from '#app/game/model/militaryRank/rankRules';
import { FORCES } from '#app/game/model/world/cityRules';
import { serverDay } from '#app/utils/dayRules';
import { hourOfDay } from '#app/utils/eventRules';
import { sendRewards } from '../player/mail';
import { tell } from '../player/news';
import { refuse } from '../Refusal';
import type { Role } from '../state';
import type { Turn } from '../Turn';
import { isInCapital } from '../world/capitalWar';
import { citiesNow, cityOf } from '../world/worldCities';
import { leavesUndone, membersOf, rolesNow } from './members';

/* Members who govern cities of their force, and are paid for it every evening. */

const canGovern = ({ script, CmdRole, privileges }: Role, { ref }: Turn): boolean =>
    script > 0 || addPrivileges(CmdRole.militaryRank, privileges, ref).canBeAppointedMayor;

/**
 * Members whom nobody plays pass whatever their rank; a player needs the privilege, from his
 * military rank or added to it.
 */
export const candidates = (turn: Turn, force: number): Role[] =>
    membersOf(turn, force).filter((role) => canGovern(role, turn));

const typeOf = ({ ref }: Turn, cityId: number): number => ref.RefMgrcity.getRef('id', cityId)!.cityType;

/** A city of the player's force gets a castellan, once a day; 0 takes it from whoever has it. */
export function setCastellan(turn: Turn, cityId: number, roleId: number): void {
    const { role, state, now, ref } = turn;
    const { force } = role.CmdRole;
    const city = cityOf(turn, cityId);
    if (city.force !== force) refuse('notOurCity');
    // Used twice: during the capital war cities within the capital are closed to appointments, and
    // the types of city that take a castellan may differ as well.
    const isPeace = !state.world.capitalWar.isOn;
    if (!isPeace && isInCapital(turn, cityId)) refuse('capitalAtWar');
    if (!takesCastellan(typeOf(turn, cityId), isPeace)) refuse('noCastellanHere');
    const { name } = ref.RefMgrcity.getRef('id', cityId)!;
    // Read before the list is replaced below, as it is the only trace of who has to be told that
    // he is out.
    const [last] = city.tlCmdWorldCityCastellan;
    if (roleId) {
        // refuse doesn't return, so from here on next is a role that exists.
        const next = rolesNow(turn)[roleId] ?? refuse('noSuchRole');
        if (next.CmdRole.force !== force) refuse('notOfOurForce');
        if (!canGovern(next, turn)) refuse('cannotGovern');
        // Kept by city and server day. A city given on day 3 can't be given again on day 3, even
        // if it was vacated in between, but it can on day 4. Taking a city away with 0 neither
        // asks for this nor changes it.
        const { castellansGiven } = state.world.forces[force]!;
        const today = serverDay(now, state.startDate, state.timeZone);
        if (castellansGiven[cityId] === today) refuse('oneCastellanADay');
        castellansGiven[cityId] = today;
        // The new list replaces the old one whole, so a city never gets a second castellan here.
        city.tlCmdWorldCityCastellan = [{ force, ownName: next.CmdRole.name, roleId }];
        tell(turn, roleId, `你已成为${name}的执政官`);
    } else city.tlCmdWorldCityCastellan = [];
    // Nobody is told that he is out when the same castellan is appointed again. With 0 the former
    // one is told, and nobody is if the city was vacant.
    if (last && last.roleId !== roleId) tell(turn, last.roleId, `你不再担任${name}的执政官`);
}

/** Cities tell their castellan's name. */
export function renameCastellan({ state, role: { CmdRole } }: Turn): void {
    const governed = Object.values(state.world.CmdWorldCity).flatMap((city) => city.tlCmdWorldCityCastellan);
    // Only the copied names change; the roleId that ties the entry to its role stays as it is.
    for (const one of governed) if (one.roleId === CmdRole.id) one.ownName = CmdRole.name;
}

/** People whom nobody plays govern what is vacant. Where a player can appoint castellans, that waits for him, but not for ever. */
export function govern(turn: Turn): void {
    const { ref, state } = turn;
    const cities = Object.values(citiesNow(turn));
    for (const force of FORCES) {
        const members = membersOf(turn, force);
        // One such player is enough to hold back the whole force: his office lets him appoint
        // castellans, and he hasn't yet left his duties undone.
        const isWaiting = members.some(
            (role) =>
                !role.script &&
                ref.RefMgrofficer.getRef('id', role.CmdRole.nobility)?.commissionCastellan &&
                !leavesUndone(turn, role),
        );
        // An empty list skips the cities below, which also keeps the remainder there from being
        // taken by 0.
        const people = isWaiting ? [] : members.filter(({ script }) => script);
        for (const { id, force: owner, tlCmdWorldCityCastellan } of people.length ? cities : []) {
            const isVacant = owner === force && !tlCmdWorldCityCastellan.length;
            if (!isVacant || !takesCastellan(typeOf(turn, id), !state.world.capitalWar.isOn)) continue;
            // The city's id picks the person: with 5 people city 17 goes to index 2, since 17 % 5
            // is 2. This spreads the cities over the people without a roll. The day's appointment
            // isn't used up either, so a player can still give the city to somebody else today.
            const { name, id: roleId } = people[id % people.length]!.CmdRole;
            state.world.CmdWorldCity[id]!.tlCmdWorldCityCastellan = [{ force, ownName: name, roleId }];
        }
    }
}

/** Each evening. */
export function planSalaries(turn: Turn): void {
    const { state, now, ref } = turn;
    const hour = ref.RefMgrgameConfig.getRef('key', 'castellenSalaryHour').value;
    turn.later('castellansPaid', hourOfDay(now, hour, state.timeZone));
}

/**
 * Paying doesn't plan the next evening; that takes another call of planSalaries.
 */
export const castellanTimers = {
    /** One mail for all cities that somebody governs. */
    castellansPaid(turn: Turn): void {
        const { before, ref } = turn;
        const governed = new Map<number, number[]>();
        for (const { id, tlCmdWorldCityCastellan } of Object.values(before.world.CmdWorldCity)) {
            for (const { roleId } of tlCmdWorldCityCastellan) {
                // Castellans whom nobody plays get no salary, so they are left out before any mail
                // is put together.
                if (!before.roles[roleId]!.script) governed.set(roleId, [...(governed.get(roleId) ?? []), id]);
            }
        }
        for (const [roleId, cities] of governed) {
            // Looked up city by city, so two cities of the same type pay twice.
            const salaries = cities.flatMap((id) => ref.RefMgrcityType.getRef('type', typeOf(turn, id))!.salary);
            const { name } = ref.RefMgrcity.getRef('id', cities[0]!)!;
            // The number includes the city that is named: with two cities the mail names the first
            // and says 2, with one it gives just the name.
            const all = cities.length > 1 ? `${name}等${cities.length}座城` : name;
            sendRewards(turn.as(roleId), salaries, '执政官俸禄', `${all}今天平安无事，这是你的俸禄。`);
        }
    },
};
