import type { Goods } from '#app/ref/goodsRules';

/** A row of a recharge activity, as the server's text has it. */
export interface RechargeRow {
    id: number;
    name: string;
    /** Yuan. */
    goal: number;
    /** How often it can be earned. */
    times: number;
    rewards: readonly Goods[];
}
