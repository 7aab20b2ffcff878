/*
 * Serves forging, strengthening and refining of equipment. Forging runs over two requests: one
 * pays and sets an end time, the other rolls for success once that time has come. Strengthening
 * does both at once, and for both a failure adds progress that `riseChance` or `levelChance` takes
 * into account. Refining writes to `newResId` beside the old value, and `settle` later keeps one
 * of the two. The small functions at the end check the state first and hand out the player's own
 * record, which the callers change in place.
 */
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import {
    canRefine,
    leftOf,
    levelChance,
    nextLevel,
    nextRise,
    REFINE_LINES,
    riseChance,
    riseDiamonds,
    runningRise,
    SURE,
} from '#app/game/model/equip/equipRules';
import type { CmdEquip } from '#protobuf/messages';
import type { Family } from '.';
import { pick, roll } from '../chance';
import { count } from '../player/counts';
import { bareEquip, strengthenWearer } from '../player/equipment';
import { grant, spend, spendTime } from '../player/goods';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';

export const equip: Family = {
    /** Begins to forge a piece, or to break it through to its next star. Diamonds take the waiting away, not the risk. */
    EquipQualityUp(turn, { commonId, immediately }) {
        const { role, ref, now } = turn;
        needForge(turn);
        // Looks at all pieces, not just this one: the forge works on one at a time.
        if (runningRise(Object.values(role.CmdEquip))) refuse('isForging');
        const base = ref.RefMgrequip.getRef('resId', commonId);
        // A row whose `commonId` isn't its own resId is refused, so a piece can't be asked for by
        // the id of one of its higher stars.
        if (base?.commonId !== commonId) refuse('notFound');
        // A first forging starts from a bare piece. It becomes part of the role only at the end,
        // after every refusal and payment.
        const own = Object.hasOwn(role.CmdEquip, commonId) ? role.CmdEquip[commonId]! : bareEquip(commonId);
        const { time, consume } = nextRise(own.resId, ref) ?? refuse('equipAtTopStars');
        spend(turn, consume);
        if (immediately) spend(turn, [{ resId: roleProperty.diamond, number: riseDiamonds(time, ref) }]);
        // `time` is in seconds and the clock in milliseconds: 60 becomes 60,000. With diamonds the
        // end is now, so the piece can be completed at once, but the roll still takes place there.
        const endTime = immediately ? now : now + time * 1000;
        role.CmdEquip[commonId] = { ...own, isQualityUp: true, startTime: now, endTime };
    },

    EquipQualityUpSpeedUp(turn, { commonId, cmdGoods }) {
        const one = rising(turn, commonId);
        if (turn.hasCome(one.endTime!)) refuse('alreadyForged');
        if (!cmdGoods) refuse('wrongNumber');
        // The remaining time shrinks because the end moves nearer; `startTime` stays as it was.
        one.endTime! -= spendTime(turn, cmdGoods.id, Number(cmdGoods.number));
    },

    /** A failure gives back some of the material, and brings the next try nearer. */
    EquipQualityUpComplete(turn, { commonId }) {
        const { ref, role } = turn;
        const one = rising(turn, commonId);
        if (!turn.hasCome(one.endTime!)) refuse('notForgedYet');
        // Read before the piece changes: after a success its resId would lead to the rise after
        // this one, and a failure needs the costs of this one.
        const rise = nextRise(one.resId, ref)!;
        // Chances are measured against `SURE`, so the roll is scaled up to it before comparing.
        const success = roll(role) * SURE < riseChance(rise, one);
        // Cleared whatever the outcome, which frees the forge. After a failure the player has to
        // start and pay again.
        Object.assign(one, { isQualityUp: false, startTime: 0, endTime: 0 });
        if (!success) {
            const { hit, addProgress } = comeNearer(turn, 'quality');
            one.qualityProgress += addProgress;
            return { success, hit, addProgress, tlCmdGoods: grant(turn, leftOf(rise.consume, ref)) };
        }
        // Only the step from quality 0 counts as a made piece, so this has to come before the
        // quality is raised.
        if (!one.quality) count(turn, enumCondition.equipsMade);
        // The stars of a piece have consecutive ids, so both go up by one: 1_100_000 at quality 0
        // becomes 1_100_001 at quality 1. Progress starts over for the next star.
        Object.assign(one, { quality: one.quality + 1, resId: one.resId + 1, qualityProgress: 0 });
        return { success, hit: false, addProgress: 0, infactPower: strengthenWearer(turn, one), tlCmdGoods: [] };
    },

    EquipStrengthen(turn, { commonId }) {
        const { ref, role, rights } = turn;
        needForge(turn);
        if (!rights.equip_strengthen) refuse('strengthClosed');
        const one = forged(turn, commonId);
        const next = nextLevel(one, ref) ?? refuse('equipAtTopLevel');
        spend(turn, next.consume);
        const success = roll(role) * SURE < levelChance(next, one);
        if (!success) {
            // Progress per failure comes from the row of the level here, while forging takes it
            // from the general setting.
            const { hit, addProgress } = comeNearer(turn, 'level', next.addProgress);
            one.addPro += next.addPro;
            // Capped at `SURE`, as more could not help. Together with `addPro` it lasts until the
            // next success, which sets both to 0.
            one.levelProgress = Math.min(one.levelProgress + addProgress, SURE);
            return { success, hit, addProgress };
        }
        Object.assign(one, { level: next.level, levelProgress: 0, addPro: 0 });
        return { success, hit: false, addProgress: 0, infactPower: strengthenWearer(turn, one) };
    },

    // ---- refining: what it brings lies beside the old lines until the player has chosen

    /** New values for all lines that aren't locked. */
    EquipRefine(turn, { commonId }) {
        const one = refinable(turn, commonId);
        const open = one.tlCmdEquipRefine.filter(({ lock }) => !lock);
        if (!open.length) refuse('allLocked');
        spend(turn, turn.ref.RefMgrequipConfig.getRef('key', 'refineConsume').value);
        const rows = turn.ref.RefMgrequipRefine.getRefAll();
        // All lines are cleared first, so a second refining replaces values that nobody has saved.
        // `open` holds the same line objects, which then get their new values.
        for (const line of one.tlCmdEquipRefine) line.newResId = 0;
        for (const line of open) line.newResId = pick(turn.role, rows, ({ pro }) => pro).resId;
    },

    EquipRefineSave: (turn, { commonId }) => settle(turn, commonId, 'save'),
    EquipRefineGiveUp: (turn, { commonId }) => void settle(turn, commonId, 'give up'),

    EquipRefineLock(turn, { commonId, order, lock }) {
        const line = refinable(turn, commonId).tlCmdEquipRefine[order] ?? refuse('notFound');
        // A line that was never saved has resId 0 and nothing worth keeping.
        if (lock && !line.resId) refuse('nothingToLock');
        line.lock = lock;
        // A value that waits on the line is dropped, or a later save would overwrite what was just
        // locked.
        if (lock) line.newResId = 0;
    },

    /** Another value for one line, of its colour or a better one. The line is as the player has seen it. */
    EquipHighRefine(turn, { commonId, resId, index }) {
        const line = lineOf(turn, commonId, resId, index);
        const { ref, role } = turn;
        const { quality } = ref.RefMgrequipRefine.getRef('resId', resId)!;
        spend(turn, ref.RefMgrequipConfig.getRef('key', 'highRefineConsume').value);
        // The present value is left out, so the outcome always differs from it: a line of quality
        // 3 gets another row of 3 or higher. The old one stays until the player saves.
        const rows = ref.RefMgrequipRefine.getRefAll().filter((row) => row.quality >= quality && row.resId !== resId);
        line.newResId = pick(role, rows, ({ pro }) => pro).resId;
    },

    EquipHighRefineSave(turn, { commonId, resId, index }) {
        // Only a check that the line still shows what the player saw; `settle` finds it again by
        // its index.
        lineOf(turn, commonId, resId, index);
        return settle(turn, commonId, 'save', index);
    },
    EquipHighRefineGiveUp(turn, { commonId, resId, index }) {
        lineOf(turn, commonId, resId, index);
        settle(turn, commonId, 'give up', index);
    },
};

/** The forge has a lot of its own. */
function needForge({ ref, role }: Turn): void {
    const { value: forge } = ref.RefMgrgameConfig.getRef('key', 'forgingBuildingId');
    if (!role.lots.includes(ref.RefMgrbuildingLot.getRef('resId', forge)!.id)) refuse('lotClosed');
}

function rising(turn: Turn, commonId: number): CmdEquip {
    // The record itself is returned, not a copy, so callers can move its end time or finish it
    // directly.
    const one = turn.own('CmdEquip', commonId);
    return one.isQualityUp ? one : refuse('notForging');
}

function forged(turn: Turn, commonId: number): CmdEquip {
    const one = turn.own('CmdEquip', commonId);
    // Quality 0 marks a piece that was begun but has never been finished.
    return one.quality ? one : refuse('unforged');
}

/** What a failure is worth; sometimes it counts twice. */
function comeNearer({ role, ref }: Turn, what: 'quality' | 'level', progress?: number) {
    // The keys are built from `what`: 'quality' reads `qualityHitPro` for the chance of a hit and
    // `qualityHits` for its factor. A progress of 100 with a factor of 2 gives 200.
    const setting = (key: 'qualityAddProgress' | `${typeof what}Hit${'Pro' | 's'}`): number =>
        ref.RefMgrequipConfig.getRef('key', key).value;
    const hit = roll(role) * SURE < setting(`${what}HitPro`);
    return { hit, addProgress: (progress ?? setting('qualityAddProgress')) * (hit ? setting(`${what}Hits`) : 1) };
}

function refinable(turn: Turn, commonId: number): CmdEquip {
    needForge(turn);
    const one = forged(turn, commonId);
    if (!canRefine(one, turn.ref)) refuse('notRefinable');
    // Adds whatever lines are missing, usually on the first request for this piece. Each `index`
    // equals its position in the array, which `settle` relies on when it looks for one line.
    for (let index = one.tlCmdEquipRefine.length; index < REFINE_LINES; index++) {
        one.tlCmdEquipRefine.push({ resId: 0, newResId: 0, lock: false, index });
    }
    return one;
}

function lineOf(turn: Turn, commonId: number, resId: number, index: number) {
    const line = refinable(turn, commonId).tlCmdEquipRefine[index];
    // Refuses a missing line, an empty one with resId 0, and one whose value has changed since the
    // player saw it.
    return line && resId && line.resId === resId ? line : refuse('refinedMeanwhile');
}

/** The player takes the new values, or keeps the old ones. */
function settle(turn: Turn, commonId: number, how: 'save' | 'give up', index?: number): { infactPower: string } {
    const one = refinable(turn, commonId);
    // Without an index every line that has a value waiting is settled; with one, just that line.
    const lines = one.tlCmdEquipRefine.filter((line) => line.newResId && (index === undefined || line.index === index));
    if (!lines.length) refuse('nothingRefined');
    for (const line of lines) {
        if (how === 'save') line.resId = line.newResId;
        line.newResId = 0;
    }
    return { infactPower: strengthenWearer(turn, one) };
}
