/*
 * Raises soldier techs level by level: studies fill the experience for a step, and then a roll
 * decides the rise, or diamonds do after a failure. Studies and rises draw on the same `times`,
 * which come back one by one through the studyBack timer. recoverTime is both the moment of the
 * next return and the sign that a timer is running, with 0 for none. waitForNext is the one place
 * that sets it.
 */
import { chanceOf, nextStep } from '#app/game/model/soldier/soldierTechRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { CmdSoldierTech } from '#protobuf/messages';
import type { Timers } from '../rooms';
import type { Family } from '.';
import { roll } from '../chance';
import { spend } from '../player/goods';
import { refuse } from '../Refusal';
import type { Turn } from '../Turn';

export const soldier: Family = {
    SoilierTechStudy(turn, { resId, isTen }) {
        const one = soldierTech(turn, resId);
        const { RefMgrsoldierConfig } = turn.ref;
        const { exp } = nextStep(one, turn.ref) ?? refuse('soldierTechAtTop');
        if (one.exp >= exp) refuse('studiesFull');
        const times = isTen ? 10 : 1;
        // Ten studies have a price of their own in the table, which need not be ten times the
        // single one.
        spend(turn, RefMgrsoldierConfig.getRef('key', isTen ? 'consumeTen' : 'consume').value);
        spendTimes(turn, one, times);
        // What goes beyond the step is lost: with 4100 of 4500, ten studies of 100 end at 4500.
        one.exp = Math.min(one.exp + times * RefMgrsoldierConfig.getRef('key', 'addExp').value, exp);
        return {};
    },

    /** A failure makes the next try likelier. */
    SoilierTechLevelUp(turn, { resId }) {
        const one = soldierTech(turn, resId);
        const { RefMgrsoldierConfig } = turn.ref;
        const step = readyStep(turn, one);
        spend(turn, RefMgrsoldierConfig.getRef('key', 'levelUpConsum').value);
        // Goods and tries are gone whichever way the roll falls; the experience is kept after a
        // failure, so the next try needs no new studies.
        spendTimes(turn, one, RefMgrsoldierConfig.getRef('key', 'levelUpCostTimes').value);
        // The chance is in thousandths: at 300 a roll of 0.25 succeeds, since 250 is less, while
        // 0.3 fails.
        const success = roll(turn.role) * 1000 < chanceOf(one, step);
        if (success) rise(one);
        else one.addPro += RefMgrsoldierConfig.getRef('key', 'failAddPro').value;
        return { success };
    },

    /** Turns a failure into a success. */
    SoilierTechUseDimond(turn, { resId }) {
        const one = soldierTech(turn, resId);
        // Called for its refusals only: the diamonds cannot replace missing studies.
        readyStep(turn, one);
        // addPro is above 0 only after a failure at this level, because `rise` clears it.
        if (!one.addPro) refuse('studiesAfterFailure');
        const number = turn.ref.RefMgrsoldierConfig.getRef('key', 'failCostDiamond').value;
        spend(turn, [{ resId: roleProperty.diamond, number }]);
        rise(one);
    },
};

export const soldierTimers = {
    /** A study has come back. */
    studyBack(turn, resId) {
        const one = turn.own('CmdSoldierTech', resId);
        // Adds the try before waitForNext looks, which then either plans the next return or stops
        // at the maximum.
        one.times++;
        waitForNext(turn, one);
    },
} satisfies Timers;

function soldierTech(turn: Turn, resId: number): CmdSoldierTech {
    if (!turn.rights.soldierTech) refuse('soldierTechClosed');
    return turn.own('CmdSoldierTech', resId);
}

/** The step to the next level, once everything for it has been studied. */
function readyStep({ ref }: Turn, one: CmdSoldierTech): NonNullable<ReturnType<typeof nextStep>> {
    const step = nextStep(one, ref) ?? refuse('soldierTechAtTop');
    return one.exp >= step.exp ? step : refuse('studyPointsShort');
}

function rise(one: CmdSoldierTech): void {
    one.level++;
    one.exp = 0;
    one.addPro = 0;
}

function spendTimes(turn: Turn, one: CmdSoldierTech, times: number): void {
    if (one.times < times) refuse('studiesShort');
    one.times -= times;
    // A wait that is already running goes on. Starting it anew with each study would push the next
    // return back and leave a second timer behind.
    if (!one.recoverTime) waitForNext(turn, one);
}

function waitForNext(turn: Turn, one: CmdSoldierTech): void {
    const { RefMgrsoldierConfig } = turn.ref;
    const isFull = one.times >= RefMgrsoldierConfig.getRef('key', 'maxTime').value;
    // The table gives seconds, while the turn counts in milliseconds.
    one.recoverTime = isFull ? 0 : turn.now + RefMgrsoldierConfig.getRef('key', 'recoverTime').value * 1000;
    if (one.recoverTime) turn.later('studyBack', one.recoverTime, one.resId);
}
