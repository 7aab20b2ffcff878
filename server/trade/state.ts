/** What is kept of a player as a customer. */
export interface CustomerState {
    /** What was paid for, in its order. */
    payments: Payment[];
}

export interface Payment {
    /** The product. */
    key: string;
    rmb: number;
    at: number;
}

export const newCustomer = (): CustomerState => ({ payments: [] });
