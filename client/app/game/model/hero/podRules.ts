import type { RefBase } from '#app/generated/refGen/RefBase';
import { DAY } from '#app/utils/dayRules';

/* Sleep pods: each holds a hero. They are there for the first days of a player. */

/** Pools of `drawcardPool` from here on belong to pods, one each. */
export const FIRST_POD = 101;
const DAYS = 7;

/** What has become of a pod. */
export enum PodState {
    closed,
    /** Open, but its goods haven't been handed over yet. */
    open,
    taken,
}

export const podsEnd = (registerTime: number): number => registerTime + DAYS * DAY;

/** The section of the defence line that a pod asks for; 0 for none. Pods are counted from 0. */
export const podSection = (pod: number, ref: RefBase): number =>
    ref.RefMgrdrawcardCondition.getRef('times', pod + 1)?.value ?? 0;
