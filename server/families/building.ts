/*
 * Answers a player's requests about his buildings: lots, levels and stars, garrisoned heroes,
 * soldiers and gold. Handlers look up the building or table row, refuse what doesn't fit, take the
 * price and then change the records. Training is a cycle: train books the batch and sets a timer,
 * soldiersReady hands over the soldiers and clears the booking, and keepTraining may start the
 * next batch. Whoever changes a level, a star or a placement must call setAside first, while the
 * old values still stand.
 */
import { bankGold } from '#app/game/model/mainCity/buildingRules';
import { FILLED, KEPT, kindOf, readAutoTrain } from '#app/game/model/mainCity/autoTrainRules';
import {
    barracksHold,
    batchOf,
    trainingCost,
    trainingDiamonds,
    trainingTime,
} from '#app/game/model/mainCity/trainRules';
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import type { CmdBuilding } from '#protobuf/messages';
import type { Timers } from '../rooms';
import type { Family } from '.';
import { addBuilding } from '../player/buildings';
import { collect, growHall, openLot, setAside } from '../player/city';
import { count, countToday, today } from '../player/counts';
import { grant, held, spend, spendTime } from '../player/goods';
import { tellOnce } from '../player/news';
import { isTrainingOrdered } from '../world/orders';
import { capitalRate } from '../world/capitalWar';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';

/** Milliseconds after which barracks that train by themselves look for food again. */
const HUNGRY = 600_000;

export const building: Family = {
    // ---- lots

    BuildingUnlockLot(turn, { lot }) {
        const { role, ref } = turn;
        const { openCondition, consume } = ref.RefMgrbuildingLot.getRef('id', lot) ?? refuse('noSuchLot');
        // Without this check a player could pay a second time for a lot that he already has.
        if (role.lots.includes(lot)) refuse('lotIsOpen');
        for (const { functionLimit } of openCondition) turn.need(functionLimit);
        spend(turn, consume);
        openLot(turn, lot);
        return { tlLot: role.lots };
    },

    BuildingUpLot(turn, { buildingId, lot }) {
        const { role } = turn;
        if (!role.lots.includes(lot)) refuse('lotClosed');
        // A lot carries one building. place doesn't check this itself, because BuildingChange
        // calls it while the old building still stands there.
        if (Object.values(role.CmdBuilding).some((other) => other.lot === lot)) refuse('lotIsBuilt');
        place(turn, buildingId, lot);
    },

    // Swaps the building on a lot for another. place comes first since it can still refuse, for
    // instance a building of another group; only then does the old one pay out its gold and leave
    // the lot.
    BuildingChange(turn, { buildingId, targetBuildingId }) {
        const old = turn.own('CmdBuilding', buildingId);
        const { lot } = old;
        if (!lot) refuse('notOnLot');
        place(turn, targetBuildingId, lot);
        grant(turn, [{ resId: roleProperty.gold, number: old.gold ?? 0 }]);
        // The gold is emptied after it was granted, so that it can't be paid again. Lot 0 means
        // that the building stands nowhere.
        Object.assign(old, { lot: 0, gold: '0', lastCollectTime: 0 });
    },

    // ---- growth

    BuildingLevelUp(turn, { buildingId }) {
        const one = earner(turn, buildingId);
        // Price and rewards stand in the row of the level to be reached: from level 4 to 5, row 5
        // is read. The highest level has no next row and is refused.
        const { consume, rewards } =
            turn.ref.RefMgrbuildingLevel.getRef('level', one.level + 1) ?? refuse('buildingAtTopLevel');
        if (one.level >= turn.rights.maxBuildingLevel) refuse('buildingAtRankLevel');
        spend(turn, [{ resId: roleProperty.gold, number: consume }]);
        // setAside must run before the level rises and growHall after it, so that the first works
        // with the old level and the second with the new one.
        setAside(turn);
        one.level++;
        growHall(turn);
        grant(turn, rewards);
    },

    // Works like a level, but the row is found by building and star together, and its price is a
    // list of goods instead of an amount of gold.
    BuildingStarUp(turn, { buildingId }) {
        const one = earner(turn, buildingId);
        const { consume } =
            turn.ref.RefMgrbuildingStar.getRef(['resId', 'star'], buildingId, one.star + 1) ??
            refuse('buildingAtTopStars');
        if (one.star >= turn.rights.maxBuildingStar) refuse('buildingAtRankStars');
        spend(turn, consume);
        setAside(turn);
        one.star++;
    },

    BuildingCompose(turn, { fragmentId }) {
        const { role, ref } = turn;
        // Fragment ids lie a fixed distance above those of their buildings: if fragmentFormula
        // were 100000, fragment 410001 would belong to building 310001.
        const resId = fragmentId - ref.RefMgridConfig.getRef('key', 'buildFragment').fragmentFormula;
        // An id that leads to no building falls back to the empty object and so to compose 0, and
        // is refused like a building that can't be composed.
        const { compose = 0 } = ref.RefMgrbuilding.getRef('resId', resId) ?? {};
        if (!compose) refuse('notFound');
        if (role.CmdBuilding[resId]) refuse('hasBuilding');
        spend(turn, [{ resId: fragmentId, number: compose }]);
        addBuilding(turn, resId);
        tellOnce(turn, { name: 'CmdBuildingResIdBroMsg', message: { resId } });
    },

    // ---- heroes

    BuildingHeroGarrison(turn, { buildingId, heroId }) {
        const { role, ref } = turn;
        const one = turn.own('CmdBuilding', buildingId);
        const { heroMaxNum } = ref.RefMgrbuildingLevel.getRef('level', one.level)!;
        for (const id of heroId) {
            turn.own('CmdHero', id);
            // This looks through all buildings, this one included. As heroes are added one by one,
            // an id that is listed twice is refused the second time.
            if (Object.values(role.CmdBuilding).some((other) => other.heroId.includes(id))) refuse('isGarrisoned');
            // Checked before each hero: with heroMaxNum 2 and one hero inside, a list of two is
            // refused at its second.
            if (one.heroId.length >= heroMaxNum) refuse('garrisonFull');
            one.heroId.push(id);
        }
    },

    // Heroes who aren't in this building are passed over without a refusal.
    BuildingHeroOut(turn, { buildingId, heroId }) {
        const one = turn.own('CmdBuilding', buildingId);
        one.heroId = one.heroId.filter((id) => !heroId.includes(id));
    },

    // ---- soldiers

    BuildingSoldierProduce(turn, { buildingId, number, immediately }) {
        const { number: running } = turn.own('CmdBuilding', buildingId);
        const { batch, room } = barracksOf(turn, buildingId);
        if (running) refuse('isTraining');
        // Batch and room are separate limits: with a batch of 100 and room for 40, a request for
        // 60 passes here and fails at the next line.
        if (number < 1 || number > batch) refuse('batchTooLarge');
        if (number > room) refuse('barracksFull');
        train(turn, buildingId, number);
        // Even an immediate training is first booked as a normal one, so it costs supplies and
        // then diamonds for the whole time.
        if (immediately) finishForDiamonds(turn, buildingId);
    },

    BuildingSpeedUpProductSoldier(turn, { buildingId, itemId, number }) {
        // Refuses when nothing is being trained, before spendTime takes the item.
        const barracks = training(turn, buildingId);
        barracks.soldierProduceEndTime! -= spendTime(turn, itemId, number);
        // With 600,000 ms left, an item worth 300,000 sets a timer for the new end, while one
        // worth 900,000 finishes the training now. An end that equals now counts as reached.
        if (barracks.soldierProduceEndTime! > turn.now) {
            turn.later('soldiersReady', barracks.soldierProduceEndTime!, buildingId);
        } else soldiersReady(turn, buildingId);
    },

    BuildingUseDiamondSpeedUp(turn, { buildingId }) {
        // Called for its refusal alone: barracks at rest have an end time of 0, from which
        // finishForDiamonds would work out a negative time left.
        training(turn, buildingId);
        finishForDiamonds(turn, buildingId);
    },

    // ---- income

    BuildingCollect(turn) {
        const tlCmdBuildingCollect = collect(turn);
        // An attempt that brings nothing doesn't count as a collection.
        if (tlCmdBuildingCollect.length) count(turn, enumCondition.collections);
        return { tlCmdBuildingCollect };
    },

    /** Taps beyond those that the bank pays in a day bring nothing. */
    BuildingBankProduce(turn, { number }) {
        const { role, ref } = turn;
        const { id } = ref.RefMgrbuildingLot.getRef(
            'resId',
            ref.RefMgrgameConfig.getRef('key', 'bankBuildingId').value,
        )!;
        if (!role.lots.includes(id)) refuse('lotClosed');
        const left = ref.RefMgrgameConfig.getRef('key', 'maxCollectBank').value - today(turn, enumCondition.bankTaps);
        // With a maximum of 10, 8 taps already paid today and 5 asked for, 2 are paid. A number of
        // zero or less ends in the refusal below.
        const taps = Math.min(number, left);
        if (taps < 1) refuse('bankClosed');
        const gold = taps * bankGold(turn.rights.bankMoneyUp, Object.values(role.CmdTech), ref);
        grant(turn, [{ resId: roleProperty.gold, number: gold }]);
        count(turn, enumCondition.bankTaps, taps);
        // Today's count is what the limit above reads. Both counts grow by the taps paid, not by
        // those asked for.
        countToday(turn, enumCondition.bankTaps, taps);
    },
};

/**
 * The strings given to turn.later are the keys of this object, so a function renamed here must be
 * renamed in those calls too.
 */
export const buildingTimers = { soldiersReady, keepTraining } satisfies Timers;

/** A building that earns; others don't grow. */
function earner(turn: Turn, buildingId: number): CmdBuilding {
    const one = turn.own('CmdBuilding', buildingId);
    // A building whose table row has no time, or 0, counts as one that doesn't earn.
    return turn.ref.RefMgrbuilding.getRef('resId', buildingId)!.time ? one : refuse('cannotUpgrade');
}

/** Puts a building that stands nowhere on a lot of its group. */
function place(turn: Turn, buildingId: number, lot: number): void {
    const { ref, now } = turn;
    const one = turn.own('CmdBuilding', buildingId);
    if (one.lot) refuse('isOnLot');
    if (ref.RefMgrbuilding.getRef('resId', buildingId)!.type !== ref.RefMgrbuildingLot.getRef('id', lot)!.type) {
        refuse('wrongLot');
    }
    // Called before the lot is written, so the new building isn't yet standing when it runs.
    setAside(turn);
    one.lot = lot;
    one.lastProduceTime = now;
    // A collection time of 0 stays 0; only one that was already set moves to now.
    if (one.lastCollectTime) one.lastCollectTime = now;
}

/** The most soldiers of one training, those whom the barracks hold, and those for whom there is room. */
function barracksOf(turn: Turn, buildingId: number) {
    const barracks = turn.ref.RefMgrbuilding.getRef('resId', buildingId)!;
    const { soldierType } = barracks;
    if (!soldierType) refuse('cannotTrain');
    // Room is what remains after the soldiers of this type that the player holds: 500 less 420
    // leaves 80. If he holds more than the barracks allow, it is negative and no number passes.
    const most = barracksHold(barracks, turn.rights);
    return {
        batch: batchOf(barracks, turn.rights),
        most,
        room: most - Number(held(turn, soldierType)),
        soldierType,
    };
}

/** Barracks in which a training runs. */
function training(turn: Turn, buildingId: number): CmdBuilding {
    const barracks = turn.own('CmdBuilding', buildingId);
    return barracks.number ? barracks : refuse('notTraining');
}

/**
 * Doesn't check the number or whether a training runs; both callers do. The supplies are taken
 * first, then the end time is written to the record and given to the timer.
 */
function train(turn: Turn, buildingId: number, number: number): void {
    const { now } = turn;
    spend(turn, [{ resId: roleProperty.supplies, number: trainingCost(number) }]);
    // The order and the capital's rate are read once, at the start. One that begins later leaves
    // this end time as it is.
    const soldierProduceEndTime =
        now + trainingTime(number, turn.ref, isTrainingOrdered(turn), capitalRate(turn, 'soldierProduceAdd'));
    Object.assign(turn.own('CmdBuilding', buildingId), { number, soldierProduceStartTime: now, soldierProduceEndTime });
    turn.later('soldiersReady', soldierProduceEndTime, buildingId);
}

/**
 * The price follows from the time left, so what a speed-up item has already cut off isn't paid for
 * again.
 */
function finishForDiamonds(turn: Turn, buildingId: number): void {
    const left = turn.own('CmdBuilding', buildingId).soldierProduceEndTime! - turn.now;
    spend(turn, [{ resId: roleProperty.diamond, number: trainingDiamonds(left, turn.ref) }]);
    soldiersReady(turn, buildingId);
}

function soldiersReady(turn: Turn, buildingId: number): void {
    const barracks = turn.own('CmdBuilding', buildingId);
    const { number } = barracks;
    // The training was speeded up, and this is its first timer.
    if (!number) return;
    const { soldierType } = barracksOf(turn, buildingId);
    grant(turn, [{ resId: soldierType, number }]);
    count(turn, enumCondition.trained, number, soldierType);
    // number must be 0 before keepTraining runs, which returns at once while a training is booked.
    // It also keeps a later timer from granting the same soldiers twice.
    Object.assign(barracks, { number: 0, soldierProduceStartTime: 0, soldierProduceEndTime: 0 });
    keepTraining(turn, buildingId);
}

/** The player wants his barracks to train by themselves. */
export function startTraining(turn: Turn): void {
    for (const { resId } of Object.values(turn.role.CmdBuilding)) {
        // barracksOf refuses buildings without a soldierType, so they are skipped here. Barracks
        // that come earlier spend supplies first, and later ones reckon with what is left.
        if (turn.ref.RefMgrbuilding.getRef('resId', resId)!.soldierType) keepTraining(turn, resId);
    }
}

/** Barracks go on by themselves while the player wants it, as long as there are room and food. */
function keepTraining(turn: Turn, buildingId: number): void {
    const plan = readAutoTrain(turn.role.autoProduce);
    // A running training needs nothing here, because soldiersReady calls this again at its end.
    if (!plan || turn.own('CmdBuilding', buildingId).number) return;
    const { batch, most, soldierType } = barracksOf(turn, buildingId);
    if (plan.without.includes(kindOf(soldierType))) return;
    // The plan fills the barracks only to a percentage: with most 1000, 80 percent and 650
    // soldiers held, room is 150.
    const room = Math.floor((most * FILLED[plan.filled]!) / 100) - Number(held(turn, soldierType));
    const food = Number(held(turn, roleProperty.supplies)) - KEPT[plan.kept]!;
    // The tightest of three limits decides. With a batch of 100, room for 150 and food for 140,
    // 100 are trained. Food below the amount to be kept makes the number negative, so nothing
    // starts.
    const number = Math.min(batch, room, Math.floor(food / trainingCost(1)));
    if (number > 0) train(turn, buildingId, number);
    else turn.later('keepTraining', turn.now + HUNGRY, buildingId);
}
