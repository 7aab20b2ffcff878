/** What is kept of a player as a customer. */
export interface CustomerState {
    /** What was paid for, in its order. */
    payments: Payment[];
    /** Diamonds spent, by the server's day. */
    diamondsSpent: Record<number, number>;
    /** The last day of the server whose reward of the permanent card was taken; -1 as long as it isn't activated. */
    permanentCardDay: number;
    hasFund: boolean;
    /** By the shop's name, what was bought there and how often it was refreshed, in the run that it is from. */
    shops: Record<string, ShopState>;
    /** Gifts that were offered for a short time, in their order. */
    triggerGifts: TriggeredGift[];
    /** Lost in a row at the defence line. */
    defeats: number;
    pass: SeasonPass;
    /** The day of the track that the player has taken last, and on which of the server's days. */
    signIn: { id: number; day: number };
    /** The tier of the first recharge whose diamonds have come. */
    firstRechargeGrade: number;
    /** Choices of the self-select gift. */
    choicesUsed: number;
    /** Orders that came free, by row of `shopFree`. */
    freeOrders: { id: number; time: number }[];
    treasures: TreasureState;
}

/** What a player has drawn in a treasure's run. */
export interface DrawState {
    run: number;
    draws: number;
    /** How often each prize was won that can't be won without end. */
    won: Record<number, number>;
}

export interface TreasureState {
    /** The run that the player was in last, by the offer's name. */
    runs: Partial<Record<'endTreasure' | 'worldEndsTreasure' | 'castTreasure', DrawState>>;
    /** The wheel of the end of days: the prizes that the player has chosen, draws of all runs, and what they brought. */
    chosen: number[];
    wheelDraws: number;
    wheelRecord: { time: number; resId: number }[];
    /** Points that he has left for the shop of the world's end. */
    points: number;
}

export interface SeasonPass {
    /** Which season it is from; 0 as long as the player has none. */
    season: number;
    /** All its experience. */
    exp: number;
    /** And since when. */
    level: number;
    since: number;
    /** What was reached in the season before. */
    before?: { season: number; level: number };
}

export interface TriggeredGift {
    id: number;
    at: number;
    endTime: number;
}

export interface ShopState {
    run: number;
    /** Purchases by row. */
    bought: Record<number, number>;
    refreshes: number;
}

export interface Payment {
    /** The product, its price, and how many diamonds it usually is. */
    key: string;
    rmb: number;
    diamond: number;
    /** What it brought: the screen that sold it, and the row there. */
    fromType: string;
    id: number;
    at: number;
    /** By which the client calls its order, and when that was begun if a publisher has collected the money. */
    orderKey?: string;
    orderedAt?: number;
}

export const newCustomer = (): CustomerState => ({
    payments: [],
    diamondsSpent: {},
    permanentCardDay: -1,
    hasFund: false,
    shops: {},
    triggerGifts: [],
    defeats: 0,
    pass: { season: 0, exp: 0, level: 0, since: 0 },
    signIn: { id: 0, day: 0 },
    firstRechargeGrade: 0,
    choicesUsed: 0,
    freeOrders: [],
    treasures: { runs: {}, chosen: [], wheelDraws: 0, wheelRecord: [], points: 0 },
});
