/*
 * Runs the shops that open for a while: orders that may come free, a discount shop, gifts of the
 * player's choice with coin shops, and boxes for diamonds bought. What was bought stands in
 * `role.shops` under a name and is stamped with a run; `visit` reads it and `note` counts a
 * purchase, so a new run starts empty without any clean-up. What was paid comes from the payments,
 * not from these records. A purchase first passes the checks for opening, row and limit, and only
 * then are goods granted.
 */
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { openingAt, poolOf } from '#app/game/model/activity/offerRules';
import { COIN_SHOPS, isNeeded, isThere } from '#app/game/model/activity/chooseRules';
import { hourAt, hourOfDay } from '#app/utils/eventRules';
import type {
    CmdGoods,
    CmdShopChooseGoodsList,
    CmdShopDiscountInfo,
    CmdShopFreeInfo,
    CmdShopGoods,
} from '#protobuf/messages';
import { roll } from '../chance';
import { grant, held, spend } from '../player/goods';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Turn } from '../Turn';
import { needRun, paidIn, runOf, serialNow } from './runs';
import type { ShopState } from './state';
import { countWaiting, take, taken, type Track } from './tracks';

/* Shops that are open for a while. What was bought there counts for one run. */

const NOTHING: ShopState = { run: 0, bought: {}, refreshes: 0 };

/**
 * Only reads: the record of an earlier run stays in the role until a write replaces it. With run 3
 * stored, a visit for run 4 shows no purchases and 0 refreshes. The empty `bought` is the one
 * object of NOTHING, so callers must copy it and never change it.
 */
export function visit({ role }: Turn, name: string, run: number): ShopState {
    const known = role.shops[name];
    return known?.run === run ? known : { ...NOTHING, run };
}

export const boughtIn = ({ bought }: ShopState): CmdShopGoods[] =>
    Object.entries(bought).map(([id, buyTimes]) => ({ id: Number(id), buyTimes }));

/** Notes a purchase; refuses the one too many. */
export function note(turn: Turn, name: string, run: number, id: number, most: number): void {
    const shop = visit(turn, name, run);
    const times = (shop.bought[id] ?? 0) + 1;
    // With a limit of 2, the third purchase makes `times` 3 and is refused before anything is
    // written.
    if (times > most) refuse('soldOut');
    // Copies rather than changes, which keeps NOTHING empty and carries the refreshes over. The
    // first purchase of a run also replaces the record of the one before.
    turn.role.shops[name] = { ...shop, bought: { ...shop.bought, [id]: times } };
}

const diamonds = (number: number) => [{ resId: roleProperty.diamond, number }];

// ---- orders that may come free

/** One in so many. */
const FREE_ORDERS = 10;

const pool = (turn: Turn): RefRows['shopFree'][] =>
    poolOf(turn.ref.RefMgrshopFree.getRefAll(), turn.seasonDay, turn.season);

/** The day's opening that is on or comes next; after the last one, that of tomorrow. */
function opening({ now, state, ref }: Turn): { startTime: number; endTime: number } {
    const { value: hours } = ref.RefMgrshopConfig.getRef('key', 'shopFreeHour');
    const found = openingAt(hours, hourAt(now, state.timeZone));
    // When no opening is left today, the first one is moved by a day: hours 12 to 14 become 36 to
    // 38, counted from today's midnight.
    const [start, end] = found ?? hours[0]!.map((hour) => hour + 24);
    const at = (hour: number): number => hourOfDay(now, hour, state.timeZone);
    return { startTime: at(start!), endTime: at(end!) };
}

/**
 * The start is enough to compare, because `opening` gives one that is on or still to come, not one
 * that is over.
 */
const isFreeShopOpen = (turn: Turn): boolean => opening(turn).startTime <= turn.now;

/** The extra purchases are the shop's refreshes. */
const freeShop = (turn: Turn): ShopState => visit(turn, 'free', turn.day);
const timesBought = ({ bought }: ShopState): number => Object.values(bought).reduce((sum, times) => sum + times, 0);
/**
 * The limit is for the rows of the day together. With 5 purchases as the base and 2 refreshes it
 * is 5 * (1 + 2) = 15.
 */
const most = ({ ref }: Turn, { refreshes }: ShopState): number =>
    ref.RefMgrshopConfig.getRef('key', 'shopFreeBuyTimes').value * (1 + refreshes);

export const freeShopBoxes: Track = {
    name: 'freeShopBoxes',
    title: '限时免单',
    run: ({ day }) => day,
    steps(turn) {
        const bought = timesBought(freeShop(turn));
        // A box has the number of purchases it takes as its id, so the `count` that
        // `openFreeShopBox` gets names the box directly.
        return turn.ref.RefMgrshopConfig.getRef('key', 'shopFreeRewards').value.map(({ number, rewards }) => ({
            id: number,
            earned: bought >= number,
            rewards,
            isOwed: true,
        }));
    },
};

function freeInfo(turn: Turn): CmdShopFreeInfo {
    const shop = freeShop(turn);
    return { buyTimes: timesBought(shop), totalBuyTimes: most(turn, shop), tlCmdShopGoods: boughtIn(shop) };
}

/**
 * The pool of the day needs at least one row, as the first one gives the `poolId`.
 */
export const freeShopInfo = (turn: Turn) => ({
    poolId: pool(turn)[0]!.poolId,
    cmdShopFreeInfo: freeInfo(turn),
    extraBuyTimes: freeShop(turn).refreshes,
    receiveRecord: taken(turn, freeShopBoxes),
    ...opening(turn),
});

export function buyInFreeShop(turn: Turn, id: number) {
    const { role } = turn;
    if (!isFreeShopOpen(turn)) refuse('activityNotOpen');
    const row = pool(turn).find((one) => one.id === id) ?? refuse('notFound');
    const shop = freeShop(turn);
    // This limit covers the whole day; the one of the single row, `row.count`, is checked by
    // `note` below. Both have to hold.
    if (timesBought(shop) >= most(turn, shop)) refuse('soldOut');
    // Whoever can't pay can't try his luck, either.
    if (held(turn, roleProperty.diamond) < row.price) spend(turn, diamonds(row.price));
    // Comes before the roll, so a sold-out row is refused before luck is tried, and a free order
    // uses up a purchase and counts for the boxes like a paid one.
    note(turn, 'free', turn.day, id, row.count);
    const free = roll(role) < 1 / FREE_ORDERS;
    if (free) role.freeOrders.push({ id, time: turn.now });
    else spend(turn, diamonds(row.price));
    // `freeInfo` reads the role again and so already includes this purchase.
    return { tlCmdGoods: grant(turn, [row.goods]), free, cmdShopFreeInfo: freeInfo(turn) };
}

export function buyMoreOrders(turn: Turn): { extraBuyTimes: number; totalBuyTimes: number } {
    if (!isFreeShopOpen(turn)) refuse('activityNotOpen');
    const { value: prices } = turn.ref.RefMgrshopConfig.getRef('key', 'shopFreeBuyShopCount');
    const shop = freeShop(turn);
    // The refreshes made so far are the index of the next price. With prices 50, 100 and 200, the
    // second refresh costs 100, and a fourth finds no price and is refused.
    spend(turn, diamonds(prices[shop.refreshes] ?? refuse('soldOut')));
    const after = { ...shop, refreshes: shop.refreshes + 1 };
    // `visit` has stamped the copy with today, so a refresh before the first order also drops what
    // was bought on an earlier day.
    turn.role.shops['free'] = after;
    return { extraBuyTimes: after.refreshes, totalBuyTimes: most(turn, after) };
}

export const openFreeShopBox = (turn: Turn, count: number) => ({
    tlCmdGoods: take(turn, freeShopBoxes, count),
    receiveRecord: taken(turn, freeShopBoxes),
});

/** 1: orders are taken, and the player has some left. Whatever is above that are boxes that wait. */
function remindOfFreeShop(turn: Turn): void {
    const shop = freeShop(turn);
    const boxes = countWaiting(turn, freeShopBoxes);
    const hasOrders = isFreeShopOpen(turn) && timesBought(shop) < most(turn, shop);
    // Three waiting boxes give 4, whether orders are left or not; without boxes it is 1 or 0.
    remind(turn, CmdRemindType.shop_free, boxes ? 1 + boxes : Number(hasOrders));
}

// ---- diamonds go further

const discountRows = (turn: Turn, run: number): RefRows['discountShop'][] =>
    poolOf(turn.ref.RefMgrdiscountShop.getRefAll(), run, turn.season);

export const discountsBought = (turn: Turn): CmdShopDiscountInfo[] =>
    boughtIn(visit(turn, 'discount', serialNow('discountShop')(turn)));

export function discountInfo(turn: Turn) {
    const run = runOf(turn, 'discountShop');
    if (!run) return { open: false, tlCmdShopDiscountInfo: [] };
    // `run.run` chooses the rows on sale, while the purchases are kept under the serial. The two
    // must not be swapped, or the record of a run would not be found again.
    return {
        open: true,
        poolId: discountRows(turn, run.run)[0]!.poolId,
        recharge: paidIn(turn, 'discountShop').rmb,
        endTime: run.endTime,
        tlCmdShopDiscountInfo: discountsBought(turn),
    };
}

export function buyAtDiscount(
    turn: Turn,
    id: number,
): { tlCmdGoods: CmdGoods[]; tlCmdShopDiscountInfo: CmdShopGoods[] } {
    const { run, serial } = needRun(turn, 'discountShop');
    const row = discountRows(turn, run).find((one) => one.id === id) ?? refuse('notFound');
    // Only yuan paid during this run open a row; earlier payments don't help.
    if (paidIn(turn, 'discountShop').rmb < row.recharge) refuse('notReached');
    note(turn, 'discount', serial, id, row.count);
    spend(turn, diamonds(row.price));
    return { tlCmdGoods: grant(turn, [row.goods]), tlCmdShopDiscountInfo: discountsBought(turn) };
}

/** How much of what the player has opened is left, and within his means. */
function remindOfDiscounts(turn: Turn): void {
    const run = runOf(turn, 'discountShop');
    const { rmb } = paidIn(turn, 'discountShop');
    const { bought } = visit(turn, 'discount', run?.serial ?? 0);
    const own = held(turn, roleProperty.diamond);
    // Without a run, or before the first payment in it, nothing is counted.
    const open = run && rmb ? discountRows(turn, run.run).filter(({ recharge }) => rmb >= recharge) : [];
    // Each row is held against the full balance: with 500 diamonds, two rows at 300 both count,
    // though only one can be bought.
    const left = open.filter(({ id, count, price }) => (bought[id] ?? 0) < count && own >= price);
    remind(turn, CmdRemindType.shop_discount, left.length);
}

// ---- a gift of the player's own choice

/** Choices that the player has earned in all runs: those that he hasn't used stay. */
function choices(turn: Turn): number {
    const { ref, role } = turn;
    const { value: price } = ref.RefMgrshopConfig.getRef('key', 'shopChooseDiamond');
    const sums = new Map<number, number>();
    for (const { at, diamond } of role.payments) {
        // The turn is set to the moment of the payment, which gives the run it fell into. Payments
        // outside a run are skipped.
        const run = serialNow('selfSelectGift')(turn.at(at));
        if (run) sums.set(run, (sums.get(run) ?? 0) + diamond);
    }
    // Rounded down for each run, and the rest is lost: at a price of 100, two runs with 150 each
    // give 1 + 1 = 2 choices, not 3.
    return [...sums.values()].reduce((count, sum) => count + Math.floor(sum / price), 0);
}

const coinShop = (turn: Turn, type: number): ShopState => visit(turn, `coin${type}`, serialNow('selfSelectGift')(turn));
const exchanges = (turn: Turn): CmdShopChooseGoodsList[] =>
    COIN_SHOPS.map((_, i) => ({ type: i + 1, tlCmdShopGoods: boughtIn(coinShop(turn, i + 1)) }));

export const chooseInfo = (turn: Turn) => ({
    count: turn.role.choicesUsed,
    maxCount: choices(turn),
    rechargeDiamond: paidIn(turn, 'selfSelectGift').diamond,
    endTime: runOf(turn, 'selfSelectGift')?.endTime ?? 0,
    tlCmdShopChooseGoodsList: exchanges(turn),
});

export function choose(turn: Turn, id: number): { count: number; tlCmdGoods: CmdGoods[] } {
    const { role, ref, seasonDay, season } = turn;
    // Choices from earlier runs stay, but they can be used only while a run is on.
    needRun(turn, 'selfSelectGift');
    const row = ref.RefMgrchooseShop.getRef('id', id) ?? refuse('notFound');
    if (!isThere(row, seasonDay, season)) refuse('notFound');
    if (role.choicesUsed >= choices(turn)) refuse('notReached');
    return { tlCmdGoods: grant(turn, row.goods), count: ++role.choicesUsed };
}

export function exchange(turn: Turn, type: number, id: number) {
    const { role, ref, seasonDay, season } = turn;
    const { serial } = needRun(turn, 'selfSelectGift');
    // Types count from 1, as in `exchanges`; type 0 looks at index -1, finds nothing and is
    // refused.
    const { table } = COIN_SHOPS[type - 1] ?? refuse('notFound');
    const row = ref[table].getRef('id', id);
    if (!row || !isThere(row, seasonDay, season)) return refuse('notFound');
    const bag = (resId: number): number => role.CmdItem[resId]?.number ?? 0;
    // The first of the goods alone decides whether the player still has a use for the row.
    if (!isNeeded(row.goods[0]!.resId, Object.values(role.CmdEquip), bag, ref)) refuse('notNeeded');
    // Name and serial have to match those of `coinShop`, which reads this count back.
    note(turn, `coin${type}`, serial, id, row.times);
    spend(turn, row.price);
    return { tlCmdGoods: grant(turn, row.goods), tlCmdShopChooseGoodsList: exchanges(turn) };
}

const remindOfChoices = (turn: Turn): void =>
    remind(
        turn,
        CmdRemindType.shop_choose,
        runOf(turn, 'selfSelectGift') ? Math.max(choices(turn) - turn.role.choicesUsed, 0) : 0,
    );

// ---- boxes of diamonds for whoever buys diamonds

export const supplyInfo = (turn: Turn) => {
    const run = runOf(turn, 'diamondSupply');
    return {
        period: run?.run ?? 0,
        rechargeDiamond: paidIn(turn, 'diamondSupply').diamond,
        recordReceive: Object.keys(visit(turn, 'supply', run?.serial ?? 0).bought).map(Number),
        endTime: run?.endTime ?? 0,
    };
};

export function openSupply(turn: Turn, id: number): { recordReceive: number[]; rewardDiamond: number } {
    const { run, serial } = needRun(turn, 'diamondSupply');
    const row = turn.ref.RefMgrdiamondSupply.getRef('id', id);
    // Also catches an unknown id: without a row the left side is undefined, which equals no run.
    if (row?.round !== run) return refuse('notFound');
    if (paidIn(turn, 'diamondSupply').diamond < row.recharge) refuse('notReached');
    // A limit of 1 lets each box open once in a run.
    note(turn, 'supply', serial, id, 1);
    const [least, highest] = row.range as [number, number];
    // Both ends can come up: for 20 to 50, a roll of 0.5 gives 20 + floor(0.5 * 31) = 35, and a
    // roll just below 1 gives 50.
    const rewardDiamond = least + Math.floor(roll(turn.role) * (highest - least + 1));
    grant(turn, diamonds(rewardDiamond));
    return { recordReceive: supplyInfo(turn).recordReceive, rewardDiamond };
}

export function remindOfOfferShops(turn: Turn): void {
    remindOfFreeShop(turn);
    remindOfDiscounts(turn);
    remindOfChoices(turn);
}
