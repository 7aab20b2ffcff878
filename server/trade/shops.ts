/*
 * Each shop is a table of rows and a number for its current run; what a player bought there is
 * stored with that number and counts as forgotten once the number changes. Buying and refreshing
 * follow the same path: `visit` gives the valid state, checks refuse what isn't allowed, the price
 * is spent, and a new state is stored on the role. Nothing has to be cleared at midnight, as an
 * outdated state is simply not used.
 */
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { RefBase } from '#app/generated/refGen/RefBase';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    canRefresh,
    equipmentDay,
    isEquipment,
    isSoldOut,
    priceAt,
    refreshPrice,
    type ShopRow,
} from '#app/game/model/shop/shopRules';
import { times } from '#app/ref/goodsRules';
import type { CmdGoods, CmdShopGoods } from '#protobuf/messages';
import { roll } from '../chance';
import { grant, spend } from '../player/goods';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Turn } from '../Turn';
import type { ShopState } from './state';

/* Shops for the game's own currencies. */

interface Shop {
    /**
     * `crit` is in thousandths: 100 is a chance of one in ten for double goods.
     */
    rows: (ref: RefBase) => readonly (ShopRow & { readonly crit?: number })[];
    /** Limits hold until this changes. */
    run: (turn: Turn) => number;
}

const daily = ({ day }: Turn): number => day;

/**
 * Resetting depends on `run` alone: with the day for most shops, with the season for `bounty`, and
 * not at all for `banknote`, whose run stays 0.
 */
export const shops = {
    resource: { rows: (ref) => ref.RefMgrresourceGoods.getRefAll(), run: daily },
    skill: { rows: (ref) => ref.RefMgrskillGoods.getRefAll(), run: daily },
    medal: { rows: (ref) => ref.RefMgrheroGoods.getRefAll(), run: daily },
    arena: { rows: (ref) => ref.RefMgrcompeteGoods.getRefAll(), run: daily },
    banknote: { rows: (ref) => ref.RefMgrmoneyGoods.getRefAll(), run: () => 0 },
    bounty: { rows: (ref) => ref.RefMgrbountyGoods.getRefAll(), run: ({ state }) => state.season },
} satisfies Record<string, Shop>;

export type ShopName = keyof typeof shops;

/** What the player has done there in this run. */
function visit(turn: Turn, name: ShopName): ShopState {
    // A fresh state is returned but not stored, so looking at a shop changes nothing. A known one
    // is the role's own object, which is why callers build a new state instead of changing it.
    const run = shops[name].run(turn);
    const known = turn.role.shops[name];
    return known?.run === run ? known : { run, bought: {}, refreshes: 0 };
}

/**
 * Object keys are strings, so the ids are turned back into numbers.
 */
const recordsOf = ({ bought }: ShopState): CmdShopGoods[] =>
    Object.entries(bought).map(([id, buyTimes]) => ({ id: Number(id), buyTimes }));

export function shopInfo(turn: Turn, name: ShopName): { tlCmdShopGoods: CmdShopGoods[]; refreshTimes: number } {
    const state = visit(turn, name);
    return { tlCmdShopGoods: recordsOf(state), refreshTimes: state.refreshes };
}

export function buyInShop(
    turn: Turn,
    name: ShopName,
    id: number,
): { tlCmdGoods: CmdGoods[]; cmdShopGoods: CmdShopGoods } {
    const { role, ref } = turn;
    const { rows }: Shop = shops[name];
    const row = rows(ref).find((one) => one.id === id) ?? refuse('notFound');
    const state = visit(turn, name);
    // Counted before this purchase, as `priceAt` expects: with prices `[0, 10]` a count of 0 makes
    // it free.
    const bought = state.bought[id] ?? 0;
    // All refusals of the shop come before `spend`, so that nobody pays for what he doesn't get.
    if (isSoldOut(row, bought)) refuse('soldOut');
    if (isEquipment(row)) checkEquipment(turn, row);
    spend(turn, [{ resId: row.priceType, number: priceAt(row, bought) }]);
    // A row without `crit` never gets as far as `roll`.
    const isLucky = !!row.crit && roll(role) < row.crit / 1000;
    const tlCmdGoods = grant(turn, isLucky ? times(row.goods, 2) : row.goods);
    // The whole state is stored with its run, which also replaces one left from an earlier run.
    role.shops[name] = { ...state, bought: { ...state.bought, [id]: bought + 1 } };
    return { tlCmdGoods, cmdShopGoods: { id, buyTimes: bought + 1 } };
}

/** A piece is sold once, to whoever has none as good, and not in the server's first days. */
function checkEquipment(turn: Turn, row: ShopRow): void {
    if (turn.seasonDay < equipmentDay(turn.season, turn.ref)) refuse('equipNotForSale');
    if (hasPiece(turn, row)) refuse('hasEquip');
}

function hasPiece({ role, ref }: Turn, { goods }: ShopRow): boolean {
    // The first of the goods decides which piece the row stands for.
    const { commonId, quality } = ref.RefMgrequip.getRef('resId', goods[0]!.resId)!;
    // An equal or better piece under the same `commonId` counts as having it. With none there, -1
    // lies below any quality from 0 up, so the row can be bought.
    return (role.CmdEquip[commonId]?.quality ?? -1) >= quality;
}

/** The rows of the arena shop whose equipment the player has. */
export const finishedPieces = (turn: Turn): string =>
    shops.arena
        .rows(turn.ref)
        .flatMap((row) => (isEquipment(row) && hasPiece(turn, row) ? row.id : []))
        .join();

/** All can be bought again, if there is anything that was. */
export function refreshShop(turn: Turn, name: ShopName): void {
    const { run, bought, refreshes } = visit(turn, name);
    if (!canRefresh(shops[name].rows(turn.ref), ({ id }) => bought[id] ?? 0)) refuse('nothingToRefresh');
    // The price goes by the refreshes already made in this run, before this one is added.
    const number = refreshPrice(refreshes, turn.ref);
    spend(turn, [{ resId: roleProperty.diamond, number }]);
    // Purchases are cleared but the count of refreshes goes on, or the next one would be priced as
    // the first again.
    turn.role.shops[name] = { run, bought: {}, refreshes: refreshes + 1 };
}

/** Something in the resource shop costs nothing. */
export function remindOfShop(turn: Turn): void {
    const { bought } = visit(turn, 'resource');
    // Prices are strings, hence the comparison with '0'. A row that was free once and has been
    // bought is judged by its next price.
    const isFree = (row: ShopRow): boolean => priceAt(row, bought[row.id] ?? 0) === '0';
    remind(turn, CmdRemindType.shop_resource, shops.resource.rows(turn.ref).filter(isFree).length);
}
