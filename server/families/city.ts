/*
 * Answers requests about cities: the rewards, diamonds and salaries they give to members of the
 * force that holds them, and the orders and marks that officers set there. What a player has taken
 * is noted in his own record through changeOwn, while orders are kept for a force and a city and
 * written back as a whole list. Requests that cityWorks handles are spread into the same family.
 */
import { Take } from '#app/game/model/world/cityRules';
import { buildingOrder, fightingOrder, isMark, LONGEST_MARK } from '#app/game/model/world/orderRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { isBlank } from '#app/utils/textRules';
import type { CmdWorldCity } from '#protobuf/messages';
import type { Family } from '.';
import { cityWorks } from './cityWorks';
import { citySalary, salaryInfo } from '../force/salary';
import { grant, spend } from '../player/goods';
import { announce, ordersOf, postWith, writeOrders } from '../world/orders';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';
import { take } from '../trade/tracks';
import { cityOf } from '../world/worldCities';
import { diamondsIn, occupationReward, seenCity } from '../world/yields';

export const city: Family = {
    ...cityWorks,

    // ---- what cities give to each member of the force that holds them

    CityTakeOccupyReward(turn, { cityId }) {
        if (ownCity(turn, cityId).take === Take.taken) refuse('alreadyTaken');
        const goods = occupationReward(turn, cityId);
        if (!goods.length) refuse('noRewardHere');
        // Noted before the goods are granted; the next request then ends at the first check.
        changeOwn(turn, cityId, { take: Take.taken });
        return { tlCmdGoods: grant(turn, goods) };
    },

    CityTakeDiamond(turn, { cityId }) {
        ownCity(turn, cityId);
        // The amount is read before lastTakeDiamondTime moves to now. The other way round, the
        // time waited would already be lost.
        const number = diamondsIn(turn, cityId);
        if (!number) refuse('noRewardHere');
        changeOwn(turn, cityId, { lastTakeDiamondTime: turn.now });
        return { tlCmdGoods: grant(turn, [{ resId: roleProperty.diamond, number }]) };
    },

    // ---- what all its cities pay each member of a force

    CitySalaryInfo: (turn) => ({ tlCmdCityTaxInfo: salaryInfo(turn) }),
    CityTakeSalary: (turn, { id }) => ({ tlCmdGoods: take(turn, citySalary, id) }),

    // ---- what officers order there

    CityPublishGameOrder(turn, { cityId, type }) {
        const { ref, now, role } = turn;
        const { id: officerId } = postWith(turn, 'broadcastForceOrder');
        const { force, name: roleName } = role.CmdRole;
        const isOwn = cityOf(turn, cityId).force === force;
        const { cityType } = ref.RefMgrcity.getRef('id', cityId)!;
        // Fighting orders depend on who holds the city: a siege fits one of others, a garrison an
        // own one. Building orders fit only an own city, and only the one that belongs to its
        // type.
        const isFitting = type === fightingOrder(isOwn) || (isOwn && type === buildingOrder(cityType));
        if (!isFitting) refuse('orderDoesNotFit');
        const orders = ordersOf(turn, force, cityId);
        // Orders of different types may hold side by side; the same one can't be paid for twice
        // while it holds.
        if (orders.some((order) => order.type === type)) refuse('orderHolds');
        const { consume, time, reward } = ref.RefMgrgameOrder.getRef('type', type)!;
        spend(turn, [{ resId: roleProperty.diamond, number: consume }]);
        // The table gives seconds and the clock runs in milliseconds: a time of 3600 ends
        // 3,600,000 ms from now. The new order goes to the front.
        writeOrders(turn, force, cityId, [{ type, endTime: now + 1000 * time, roleName, officerId }, ...orders]);
        announce(turn, force, cityId, type);
        return { tlCmdGoods: grant(turn, reward) };
    },

    /** One mark a city; the type 0 takes it away. */
    CitySign(turn, { cityId, type, notice: typed = '' }) {
        const { ref, now, role } = turn;
        const { id: officerId } = postWith(turn, 'modifySign');
        const { force, name: roleName } = role.CmdRole;
        cityOf(turn, cityId);
        // All marks are dropped and other orders kept, so a new mark replaces the old one and type
        // 0 only has to write back what is left.
        const orders = ordersOf(turn, force, cityId).filter((order) => !isMark(order));
        if (!type) return writeOrders(turn, force, cityId, orders);
        if (!isMark({ type })) refuse('chooseMark');
        const notice = isBlank(typed) ? '' : typed.trim();
        // Measured after trimming, so spaces at the ends don't count. length counts UTF-16 units,
        // so many emoji count as two or more.
        if (notice.length > LONGEST_MARK) refuse('markTooLong', LONGEST_MARK);
        const { time } = ref.RefMgrgameOrder.getRef('type', type)!;
        writeOrders(turn, force, cityId, [
            ...orders,
            { type, endTime: now + 1000 * time, roleName, officerId, notice },
        ]);
    },
};

/** A city that the player's force holds, with his own part of it. */
function ownCity(turn: Turn, cityId: number): CmdWorldCity {
    // Called for its refusal as well as its result, so it must come before anything is given out.
    const city = seenCity(turn, cityId);
    if (city.force !== turn.role.CmdRole.force) refuse('notOurCity');
    return city;
}

function changeOwn({ role }: Turn, cityId: number, part: Partial<CmdWorldCity>): void {
    // Only the player's own record changes, not what others see of the city. Without an earlier
    // entry the spread adds nothing, and the new one consists of part alone.
    role.CmdWorldCity[cityId] = { ...role.CmdWorldCity[cityId], ...part };
}
