/* How a purchase is named: on its way through a publisher, to the server and back. */

/** Which screen sells, and which of its rows is bought. */
export interface PayExtra {
    fromType: string;
    id: number;
}

/** Reads it from the text that travels with a purchase. Nothing when that is missing or broken. */
export function readExtra(text = ''): PayExtra | undefined {
    try {
        const { fromType, id } = JSON.parse(text) as Partial<PayExtra>;
        return typeof fromType === 'string' && Number.isSafeInteger(id) ? { fromType, id: id! } : undefined;
    } catch {
        return undefined;
    }
}

/** The price in yuan, by which products are called. */
export const priceOf = (payKey: string): number => Number(/-?[1-9]\d*/.exec(payKey)?.[0] ?? 0);
