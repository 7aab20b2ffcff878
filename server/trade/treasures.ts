/*
 * Runs three treasures from which prizes are drawn by weight: a wheel fed by payments, draws for
 * diamonds that also bring points, and the casting of a suit with a cap for each run. All three go
 * through draw, which keeps its count in role.treasures.runs under the run's serial. Draws left
 * for the wheel aren't stored but reckoned from the payments less wheelDraws, while points are a
 * stored balance. The two reward tracks read the same count of draws, and their useUp turns what
 * is left into goods when the last run or the season ends.
 */
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { Offer } from '#app/game/model/activity/offerRules';
import { drawPrice } from '#app/game/model/activity/treasureRules';
import { type Goods, times } from '#app/ref/goodsRules';
import { seasonOfRows } from '#app/utils/dayRules';
import type { CmdGoods } from '#protobuf/messages';
import { pick } from '../chance';
import { grant, spend } from '../player/goods';
import { sendRewards } from '../player/mail';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Turn } from '../Turn';
import { boughtIn, note, visit } from './offerShops';
import { needRun, runOf, serialNow } from './runs';
import type { DrawState, TreasureState } from './state';
import { countWaiting, type Track } from './tracks';

/* Treasures out of which players draw. How often counts for one run; draws and points that are left stay for the season's next. */

type Treasure = keyof TreasureState['runs'] & Offer;

const setting = ({ ref }: Turn) => ref.RefMgrshopConfig;

/** What the player has drawn in the run that is on. */
function drawnIn(turn: Turn, treasure: Treasure): DrawState {
    // Only one run is stored for each treasure. Under another serial a fresh count is given back,
    // but nothing is written until draw does so.
    const run = serialNow(treasure)(turn);
    const known = turn.roleNow.treasures.runs[treasure];
    return known?.run === run ? known : { run, draws: 0, won: {} };
}

interface Prize {
    id: number;
    weight: number;
    goods: readonly Goods[];
    /** How often somebody can win it in a run; -1: always. */
    times?: number;
}

/** Draws so many times. What can't be won again makes room for the others. */
function draw<P extends Prize>(turn: Turn, treasure: Treasure, prizes: readonly P[], count: number): P[] {
    const before = drawnIn(turn, treasure);
    const won = { ...before.won };
    const drawn = Array.from({ length: count }, () => {
        // Filtered anew for each draw, so a prize with `times` 1 that is won by the third draw of
        // ten is out for the other seven.
        const left = prizes.filter(({ id, times = -1 }) => times < 0 || (won[id] ?? 0) < times);
        const prize = pick(turn.role, left, ({ weight }) => weight);
        if ((prize.times ?? -1) >= 0) won[prize.id] = (won[prize.id] ?? 0) + 1;
        return prize;
    });
    turn.role.treasures.runs[treasure] = { ...before, draws: before.draws + count, won };
    return drawn;
}

/** One entry for each draw, in their order. */
const give = (turn: Turn, prizes: readonly Prize[]): CmdGoods[] => prizes.flatMap(({ goods }) => grant(turn, goods));

/** Whether what is left can't be used any more when the run ends. */
const isLastRun = (turn: Turn, treasure: Treasure): boolean => !!runOf(turn, treasure)?.isLast;

const payDiamonds = (turn: Turn, number: number): void => spend(turn, [{ resId: roleProperty.diamond, number }]);

// ---- the end of days: purchases bring draws, and the player chooses what he can win

const wheelPool = ({ ref, season }: Turn): readonly RefRows['endTreasure'][] =>
    ref.RefMgrendTreasure.getTlRef('season', seasonOfRows(season)) ?? [];

/** As many of each quality as the settings say. */
function isChoice(turn: Turn, ids: readonly number[]): boolean {
    const rows = wheelPool(turn).filter(({ id }) => ids.includes(id));
    const { value: numbers } = setting(turn).getRef('key', 'endTreasureChoice');
    // numbers[0] says how many of quality 1 are needed, numbers[1] how many of quality 2, and so
    // on. The lengths are compared as well to keep out doubles and ids that aren't in the pool:
    // eight ids with one doubled match only seven rows.
    const isRight = numbers.every((number, i) => rows.filter(({ quality }) => quality === i + 1).length === number);
    return isRight && ids.length === rows.length;
}

/** Until he has chosen, the first of each quality stand there. */
function chosenOf(turn: Turn): number[] {
    const { chosen } = turn.roleNow.treasures;
    // The stored choice is checked against the pool of the present season, so one that no longer
    // fits gives way to the default instead of leaving the wheel short of prizes.
    if (isChoice(turn, chosen)) return chosen;
    const { value: numbers } = setting(turn).getRef('key', 'endTreasureChoice');
    const pool = wheelPool(turn);
    return numbers.flatMap((number, i) =>
        pool
            .filter(({ quality }) => quality === i + 1)
            .slice(0, number)
            .map(({ id }) => id),
    );
}

/** Yuan paid in each run of it. */
function yuanByRun(turn: Turn): Map<number, number> {
    const sums = new Map<number, number>();
    for (const { at, rmb } of turn.roleNow.payments) {
        // A payment belongs to the run that was on when it was made, not to the one that is on
        // now. Those made outside a run bring no draws.
        const run = runOf(turn.at(at), 'endTreasure');
        if (run) sums.set(run.startTime, (sums.get(run.startTime) ?? 0) + rmb);
    }
    return sums;
}

/** Draws that the player has left, of all runs. */
function drawsLeft(turn: Turn): number {
    const { value: price } = setting(turn).getRef('key', 'endTreasureDrawPrice');
    // Rounded down for each run by itself: at a price of 10, 68 yuan in one run and 15 in the next
    // give 6 + 1 = 7 draws, not 8.
    const earned = [...yuanByRun(turn).values()].reduce((sum, yuan) => sum + Math.floor(yuan / price), 0);
    return earned - turn.roleNow.treasures.wheelDraws;
}

export const endTreasureRewards: Track = {
    name: 'endTreasure',
    title: '末日宝藏',
    run: serialNow('endTreasure'),
    steps(turn) {
        const { draws } = drawnIn(turn, 'endTreasure');
        const rows = turn.ref.RefMgrendTreasureReward.getTlRef('season', seasonOfRows(turn.season)) ?? [];
        return rows.map(({ id, times, reward }) => ({ id, earned: draws >= times, rewards: reward, isOwed: true }));
    },
    // earningOf calls this before it gathers what is owed, so the draws made here still count in
    // `steps` and can earn further rewards.
    useUp(turn, isSeasonOver) {
        if (isSeasonOver || isLastRun(turn, 'endTreasure')) useUpDraws(turn);
    },
};

/** Draws of earlier runs count as if they had been paid for in this one. */
export function wheelInfo(turn: Turn) {
    const run = runOf(turn, 'endTreasure');
    const { value: price } = setting(turn).getRef('key', 'endTreasureDrawPrice');
    const { draws } = drawnIn(turn, 'endTreasure');
    const rest = (yuanByRun(turn).get(run?.startTime ?? 0) ?? 0) % price;
    // With 68 yuan paid at 10 a draw this is 10 × 6 + 8 = 68. Turning the wheel doesn't change it,
    // since a draw only moves from those left to those made. In the next run, 2 draws left over
    // show as 20.
    return { rechargeSum: price * (drawsLeft(turn) + draws) + rest, drawTimes: draws, tlResId: chosenOf(turn) };
}

export function choosePrizes(turn: Turn, ids: readonly number[]): { tlResId: number[] } {
    needRun(turn, 'endTreasure');
    if (!isChoice(turn, ids)) refuse('wrongChoice');
    turn.role.treasures.chosen = [...ids];
    return { tlResId: [...ids] };
}

/** So many draws are remembered. */
const RECORDS = 50;

export function turnWheel(turn: Turn): { tlCmdGoods: CmdGoods[] } {
    needRun(turn, 'endTreasure');
    if (drawsLeft(turn) < 1) refuse('noDrawsLeft');
    return { tlCmdGoods: give(turn, drawFromWheel(turn, 1)) };
}

/** Draws that are paid for and left. */
function useUpDraws(turn: Turn): void {
    const count = drawsLeft(turn);
    if (count < 1) return;
    // These prizes go by mail, so they aren't granted here as turnWheel does.
    const goods = drawFromWheel(turn, count).flatMap((prize) => prize.goods);
    sendRewards(turn, goods, '末日宝藏收摊', `转盘收摊了。\n你还有${count}次没转，替你转完了。`);
}

function drawFromWheel(turn: Turn, count: number): readonly Prize[] {
    const chosen = chosenOf(turn);
    const prizes = wheelPool(turn).filter(({ id }) => chosen.includes(id));
    const drawn = draw(turn, 'endTreasure', prizes, count);
    const { treasures } = turn.role;
    // drawsLeft falls only through this total, so every way of turning the wheel has to pass here.
    treasures.wheelDraws += count;
    const records = drawn.map(({ id: resId }) => ({ time: turn.now, resId }));
    // Newest first: `drawn` is in the order of drawing, so it is turned round before the older
    // records follow. 31 new ones leave room for 19 old.
    treasures.wheelRecord = [...records.toReversed(), ...treasures.wheelRecord].slice(0, RECORDS);
    return drawn;
}

// ---- the end of the world: draws bring points, and those buy what is rare

const worldEndRow = <R extends { round: number }>(turn: Turn, rows: readonly R[]): R[] => {
    // `run` picks the round in the tables, while `serial` marks what the player did in a run. When
    // no run is on, the round is undefined and no row matches.
    const round = runOf(turn, 'worldEndsTreasure')?.run;
    return rows.filter((row) => row.round === round);
};

export const worldEndRewards: Track = {
    name: 'worldEndsTreasure',
    title: '末世珍宝',
    run: serialNow('worldEndsTreasure'),
    steps(turn) {
        if (!runOf(turn, 'worldEndsTreasure')) return [];
        const { draws } = drawnIn(turn, 'worldEndsTreasure');
        return worldEndRow(turn, turn.ref.RefMgrworldEndTreasureAward.getRefAll()).map(({ id, times, reward }) => ({
            id,
            earned: draws >= times,
            rewards: reward,
            isOwed: true,
        }));
    },
    badge: CmdRemindType.world_ends_treasure,
    useUp(turn, isSeasonOver) {
        if (isSeasonOver || isLastRun(turn, 'worldEndsTreasure')) spendPoints(turn);
    },
};

const itemsOf = (turn: Turn, treasure: Treasure) =>
    boughtIn(visit(turn, treasure, serialNow(treasure)(turn))).map(({ id, buyTimes }) => ({
        id,
        count: buyTimes,
    }));

export const worldEndInfo = (turn: Turn) => {
    const { run, endTime } = needRun(turn, 'worldEndsTreasure');
    return {
        round: run,
        endTime,
        count: drawnIn(turn, 'worldEndsTreasure').draws,
        integral: turn.role.treasures.points,
        tlCmdWorldEndsTreasureShopItem: itemsOf(turn, 'worldEndsTreasure'),
    };
};

export function drawAtWorldEnd(turn: Turn, count: number) {
    needRun(turn, 'worldEndsTreasure');
    if (count !== 1 && count !== 5) refuse('notFound');
    payDiamonds(turn, drawPrice(count, turn.ref));
    const prizes = worldEndRow(turn, turn.ref.RefMgrworldEndTreasureLottery.getRefAll());
    const tlCmdGoods = give(turn, draw(turn, 'worldEndsTreasure', prizes, count));
    // Points come for each draw, whatever it won: at 10 points a draw, 5 draws bring 50.
    turn.role.treasures.points += count * setting(turn).getRef('key', 'worldEndDrawPoints').value;
    return { tlCmdGoods, count: drawnIn(turn, 'worldEndsTreasure').draws, integral: turn.role.treasures.points };
}

export function buyAtWorldEnd(turn: Turn, id: number) {
    const { serial } = needRun(turn, 'worldEndsTreasure');
    const rows = worldEndRow(turn, turn.ref.RefMgrworldEndTreasureShop.getRefAll());
    // The rows are already cut down to the present round, so an id of another round is refused as
    // not found.
    const row = rows.find((one) => one.id === id) ?? refuse('notFound');
    note(turn, 'worldEndsTreasure', serial, id, row.times);
    if (turn.role.treasures.points < row.priceValue) refuse('tooFewPoints');
    turn.role.treasures.points -= row.priceValue;
    return {
        tlCmdGoods: grant(turn, row.goods),
        integral: turn.role.treasures.points,
        tlCmdWorldEndsTreasureShopItem: itemsOf(turn, 'worldEndsTreasure'),
    };
}

/** Buys what the points that are left still buy, the dearest first. */
function spendPoints(turn: Turn): void {
    const { treasures } = turn.role;
    const rows = turn.ref.RefMgrworldEndTreasureShop.getRefAll();
    const run = runOf(turn, 'worldEndsTreasure');
    // When no run is on, the highest round in the table is used instead, and the serial last noted
    // for the player's shop leads to what he has already bought.
    const round = run?.run ?? Math.max(...rows.map((row) => row.round));
    const serial = run?.serial ?? turn.role.shops.worldEndsTreasure?.run ?? 0;
    const { bought } = visit(turn, 'worldEndsTreasure', serial);
    const goods = rows
        .filter((row) => row.round === round)
        .toSorted((a, b) => b.priceValue - a.priceValue)
        .flatMap((row) => {
            // A row is limited by what may still be bought of it and by the points that dearer
            // rows have left. From 450 points a row for 400 takes one, the 50 left buy one for 40,
            // and 10 remain. Each row lowers the points for the next, so the sorting has to come
            // first.
            const count = Math.min(row.times - (bought[row.id] ?? 0), Math.floor(treasures.points / row.priceValue));
            for (let i = 0; i < count; i++) note(turn, 'worldEndsTreasure', serial, row.id, row.times);
            treasures.points -= count * row.priceValue;
            return times(row.goods, count);
        });
    sendRewards(turn, goods, '末世珍宝收摊', '珍宝摊收了。\n你剩下的积分替你换成了这些，先挑贵的换。');
}

// ---- the casting of a suit

export const castInfo = (turn: Turn) => ({
    count: drawnIn(turn, 'castTreasure').draws,
    endTime: needRun(turn, 'castTreasure').endTime,
    tlCmdCastTreasureShopItem: itemsOf(turn, 'castTreasure'),
});

export function cast(turn: Turn, count: number): { count: number; tlCmdGoods: CmdGoods[] } {
    needRun(turn, 'castTreasure');
    if (count !== 1 && count !== 10) refuse('notFound');
    const { draws } = drawnIn(turn, 'castTreasure');
    // A batch that would pass the limit is refused whole, before diamonds are spent: with a limit
    // of 100 and 95 made, ten are refused, while five single ones still go.
    if (draws + count > setting(turn).getRef('key', 'castTreasureDraws').value) refuse('soldOut');
    payDiamonds(turn, drawPrice(count, turn.ref));
    const prizes = draw(turn, 'castTreasure', turn.ref.RefMgrcastTreasureLottery.getRefAll(), count);
    // `draws` was read before the new castings, hence the sum.
    return { count: draws + count, tlCmdGoods: give(turn, prizes) };
}

export function buyCast(turn: Turn, id: number) {
    const { serial } = needRun(turn, 'castTreasure');
    const row = turn.ref.RefMgrcastTreasureShop.getRef('id', id) ?? refuse('notFound');
    note(turn, 'castTreasure', serial, id, row.times);
    spend(turn, [{ resId: row.priceType, number: row.priceValue }]);
    return { tlCmdGoods: grant(turn, row.goods), tlCmdCastTreasureShopItem: itemsOf(turn, 'castTreasure') };
}

/** Rewards that wait, and draws that are paid. */
export function remindOfWheel(turn: Turn): void {
    const isOn = !!runOf(turn, 'endTreasure');
    // Outside a run the draws left aren't shown, as turnWheel would refuse them. During one, 1
    // reward that waits and 2 draws left make 3.
    const number = isOn ? countWaiting(turn, endTreasureRewards) + drawsLeft(turn) : 0;
    remind(turn, CmdRemindType.end_treasure, number);
}
