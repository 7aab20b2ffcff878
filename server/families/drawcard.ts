/*
 * Answers requests about card draws and about pods that can be opened until a deadline counted
 * from `registerTime`. A pod goes from closed to open to taken, and `role.pods` keeps that state
 * for the requests and the later collection alike. Opening and taking are two requests; a pod
 * still open when the deadline has passed is emptied by `openPods`. `remindOfPods` reads the same
 * state to set the number of the reminder.
 */
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { podSection, podsEnd, PodState } from '#app/game/model/hero/podRules';
import type { CmdDrawcardGuide, CmdDrawcardTypeEnum } from '#protobuf/messages';
import { grant } from '../player/goods';
import { draw, drawsPerDay, inPod, podCount } from '../player/recruiting';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Earning } from '../settling';
import type { Turn } from '../Turn';
import type { Family } from '.';

export const drawcard: Family = {
    DrawcardBaseInfo(turn) {
        const { draws } = turn.role;
        return {
            cmdDrawcardBase: turn.ref.RefMgrdrawcard.getRefAll().map(({ id }) => ({
                cmdDrawcardTypeEnum: id as CmdDrawcardTypeEnum,
                todayDrawNum: draws[id]?.today ?? 0,
                totalDrawNum: draws[id]?.total ?? 0,
                limitTimes: drawsPerDay(turn, id),
            })),
        };
    },

    DrawcardAction: (turn, { id }) => ({ cmdGoods: draw(turn, id) }),

    // ---- sleep pods

    DrawcardGuideInfo(turn) {
        const { registerTime, pods, line } = turn.role;
        return {
            endTime: podsEnd(registerTime),
            tlCmdDrawcardGuide: podsOf(turn),
            times: pods.filter(Boolean).length,
            pveSectionId: line.sectionId,
        };
    },

    /** Opens one; its goods are handed over by the next request, or on the next visit. */
    DrawcardGuideAction(turn, { order }) {
        const { role, ref, now } = turn;
        if (now >= podsEnd(role.registerTime)) refuse('activityOver');
        if (order < 0 || order >= podCount(turn)) refuse('notFound');
        // This needs `PodState.closed` to be falsy, as does the count in `times`: skipped pods are
        // stored as closed below and must still be openable later.
        if (role.pods[order]) refuse('podIsOpen');
        // The line must be past the pod's section, not merely at it: if `podSection` gives 12,
        // section 12 is refused and 13 passes.
        if (role.line.sectionId <= podSection(order, ref)) refuse('podNeedsLine');
        // Pods may be opened in any order. Opening pod 2 first stores pods 0 and 1 as closed, so
        // the array gets no holes.
        for (let pod = 0; pod <= order; pod++) role.pods[pod] ??= PodState.closed;
        role.pods[order] = PodState.open;
        return { tlCmdDrawcardGuide: podsOf(turn) };
    },

    DrawcardGuideReward(turn, { order }) {
        const { pods } = turn.role;
        if (pods[order] !== PodState.open) refuse('alreadyTaken');
        pods[order] = PodState.taken;
        return { tlCmdGoods: grant(turn, inPod(turn, order)) };
    },
};

const podsOf = (turn: Turn): CmdDrawcardGuide[] =>
    Array.from({ length: podCount(turn) }, (_, pod) => ({
        rate: turn.role.pods[pod] ?? PodState.closed,
        tlCmdGoods: inPod(turn, pod).map(({ resId, number }) => ({ id: resId, number: String(number) })),
        pool: pod,
    }));

/** The hero of a pod that was opened in its last hours, and not taken out. */
export const openPods: Earning = {
    title: '休眠仓',
    collect(turn) {
        const { registerTime, pods } = turn.role;
        if (turn.now < podsEnd(registerTime)) return [];
        return pods.flatMap((state, pod) => {
            if (state !== PodState.open) return [];
            // Marked in the same pass that pays, so the next collection finds nothing open here.
            pods[pod] = PodState.taken;
            return inPod(turn, pod);
        });
    },
};

/** Runs after every turn: tells of pods that can be opened. */
export function remindOfPods(turn: Turn): void {
    const { registerTime, pods, line } = turn.role;
    const isOver = turn.now >= podsEnd(registerTime);
    // A pod that is open but not yet taken still counts, so the number drops only when the goods
    // are out.
    const ready = Array.from({ length: podCount(turn) }, (_, pod) => pod).filter(
        (pod) => pods[pod] !== PodState.taken && line.sectionId > podSection(pod, turn.ref),
    );
    remind(turn, CmdRemindType.drawcard_guide, isOver ? 0 : ready.length);
}
