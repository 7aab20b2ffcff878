/*
 * Runs the auction around one record in the world's state, the best bid so far. A player's bid is
 * checked against what auctionInfo shows, paid for, and put in place of the one before, whose
 * bidder is refunded. It also sets two timers of the world: one lets a rival answer, the other
 * hands over the prize at the end. The record isn't cleared afterwards, so whoever reads it for a
 * certain day has to compare its id.
 */
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    auctionOfDay,
    auctionTimes,
    startDay,
    STEP,
    type AuctionCalendar,
} from '#app/game/model/heroAuction/auctionRules';
import { heroPartId } from '#app/game/model/hero/heroRules';
import { GoodsType } from '#app/ref/goodsRules';
import type { CmdHeroAuctionInfo } from '#protobuf/messages';
import { pick, roll } from '../chance';
import { editionRows, isOpenHere } from '../editions';
import type { Timers } from '../rooms';
import { grant, grantWhatFits, spend } from './goods';
import { beSeen } from '../force/members';
import { invented } from '../people/population';
import { sendMail } from './mail';
import { tell } from './news';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import { proclaim } from './chat';
import { countSpent } from '../trade/ledger';
import type { Turn } from '../Turn';

/* One hero a day goes to whoever bids most. Somebody whom nobody plays bids against the players, up to a price. */

/** The highest bid of a day. */
export interface Auction {
    id: number;
    price: number;
    roleId: number;
}

const MINUTE = 60_000;
/** A rival thinks for so long before he bids more. */
const THINKING = { least: MINUTE, more: 4 * MINUTE };
/** He goes no higher than this above the floor. */
const RIVAL_PAYS = { least: 200, more: 1800 };

export function auctionCalendar(turn: Turn): AuctionCalendar {
    const { startDate: openedAt, timeZone } = turn.state;
    return { startDay: startDay(isOpenHere(turn, 'heroAuction_startday_old'), turn.ref), openedAt, timeZone };
}

/**
 * The timers look up their row here and not in auctionRows, which is empty from the second season
 * on: an auction that has a bid can still be settled then.
 */
const allRows = (turn: Turn) => editionRows(turn, 'heroAuction', 'auction');
/** The heroes of the season; later ones have no auction. */
export const auctionRows = (turn: Turn) => (turn.state.season > 1 ? [] : allRows(turn));

/** What there is to bid on, as clients show it. An id of 0: nothing today. */
export function auctionInfo(turn: Turn): CmdHeroAuctionInfo {
    const { state, now, roleId } = turn;
    const calendar = auctionCalendar(turn);
    const row = auctionOfDay(auctionRows(turn), calendar, now);
    if (!row) {
        return { id: 0, currentPrice: 0, status: 0, startTime: 0, endTime: 0, force: 0, isOffer: false, isFree: false };
    }
    const { start, end } = auctionTimes(row.id, calendar);
    const best = bestBid(turn, row.id);
    const bidder = best && state.roles[best.roleId]!.CmdRole;
    return {
        id: row.id,
        currentPrice: best?.price ?? row.floorPrice,
        status: now < end ? 1 : 2,
        startTime: start,
        endTime: end,
        force: bidder?.force ?? 0,
        isOffer: best?.roleId === roleId,
        isFree: false,
        roleName: bidder?.name,
    };
}

/**
 * A record left from another day counts as no bid: it neither raises today's price nor is paid
 * back.
 */
const bestBid = ({ state }: Turn, id: number): Auction | undefined =>
    state.world.auction?.id === id ? state.world.auction : undefined;

/** The diamonds are taken at once; whoever bid before gets his back. */
export function bid(turn: Turn, id: number, price: number): void {
    const info = auctionInfo(turn);
    if (!info.id || info.id !== id || turn.now >= info.endTime) refuse('auctionOver');
    // Whoever leads can't outbid himself, so lead has somebody else to refund.
    if (info.isOffer) refuse('isHighestBidder');
    if (price < info.currentPrice + STEP || price % STEP) refuse('bidTooLow');
    spend(turn, [{ resId: roleProperty.diamond, number: price }]);
    lead(turn, { id, price, roleId: turn.roleId });
    // The timers belong to the world, not to the bidder. Only a player's bid sets them, so the
    // rival answers bids but never opens an auction. He waits one to five minutes: a roll of 0.25
    // makes 60,000 + 60,000 ms, which is two.
    const world = turn.as(0);
    world.later('auctionEnds', info.endTime);
    world.later('rivalBids', turn.now + THINKING.least + Math.floor(roll(turn.state.world) * THINKING.more));
}

function lead(turn: Turn, next: Auction): void {
    // The old bid has to be read before the new one takes its place, or its diamonds would be
    // lost.
    const before = bestBid(turn, next.id);
    turn.state.world.auction = next;
    if (before) payBack(turn, before);
}

function payBack(turn: Turn, { roleId, price }: Auction): void {
    const own = turn.as(roleId);
    // Invented bidders pay nothing in rivalBids, so there is nothing to give back.
    if (own.role.script) return;
    grantWhatFits(own, [{ resId: roleProperty.diamond, number: price }]);
    countSpent(own, -price);
    remind(own, CmdRemindType.hero_auction, 1);
    own.push('CmdHeroAuctionRefundBroMsg', {});
    tell(turn, roleId, `拍卖有人出价更高，你的${price}钻石退回来了`);
}

export const auctionTimers = {
    /** Somebody else wants the hero too, but not at any price. */
    rivalBids(turn) {
        const { state, now } = turn;
        const { auction } = state.world;
        const rivals = invented(state);
        const row = auction && allRows(turn).find(({ id }) => id === auction.id);
        if (!row || !rivals.length || now >= auctionTimes(auction.id, auctionCalendar(turn)).end) return;
        // Luck starts from the auction's id, not from the world's running chance, so each answer
        // within one auction meets the same limit. With a floor of 1000 and a roll of 0.5 that is
        // 1000 + 200 + 900 = 2100.
        const luck = { chance: auction.id };
        const most = row.floorPrice + RIVAL_PAYS.least + roll(luck) * RIVAL_PAYS.more;
        if (auction.price + STEP > most) return;
        const roleId = pick(luck, rivals, () => 1);
        // The draw can fall on the one who leads already; he doesn't raise his own bid.
        if (roleId === auction.roleId) return;
        lead(turn, { id: auction.id, price: auction.price + STEP, roleId });
        beSeen(turn.as(roleId));
    },

    /** The hero's awakening goes straight to the winner, wherever he is. */
    auctionEnds(turn) {
        const { state, ref } = turn;
        const { auction } = state.world;
        if (!auction) return;
        const { script, CmdRole } = state.roles[auction.roleId]!;
        const { heroId } = allRows(turn).find(({ id }) => id === auction.id)!;
        const { name } = ref.RefMgrhero.getRef('resId', heroId)!;
        proclaim(turn, `${CmdRole.name}以${auction.price}钻石拍下了${name}的觉醒`);
        // Everybody hears who has won, but an invented winner gets neither goods nor mail.
        if (script) return;
        const winner = turn.as(auction.roleId);
        grant(winner, [{ resId: heroPartId(heroId, GoodsType.heroAwake, ref), number: 1 }]);
        remind(winner, CmdRemindType.hero_auction, 1);
        sendMail(winner, '英雄拍卖', `你以${auction.price}钻石拍下了${name}的觉醒。\n东西已经在你那里了，不用再取。`);
    },
} satisfies Timers;
