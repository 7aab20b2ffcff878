import type { Role } from '../state';
import type { Turn } from '../Turn';
import type { Payment } from './state';

/* What a player has paid and spent. Whoever counts purchases asks here: each counts everywhere, whatever it brought. */

/** What was paid from one moment up to another: in yuan, and in the diamonds that the products usually are. */
export function paid(
    { payments }: Pick<Role, 'payments'>,
    from = 0,
    until = Infinity,
): Pick<Payment, 'rmb' | 'diamond'> {
    const sum = { rmb: 0, diamond: 0 };
    for (const { at, rmb, diamond } of payments) {
        if (at < from || at >= until) continue;
        sum.rmb += rmb;
        sum.diamond += diamond;
    }
    return sum;
}

/** The purchases of a screen's row. */
export const purchases = ({ payments }: Pick<Role, 'payments'>, fromType: string, id: number): Payment[] =>
    payments.filter((one) => one.fromType === fromType && one.id === id);

/** Diamonds spent from one day of the server to another, both included. */
export const spent = ({ diamondsSpent }: Pick<Role, 'diamondsSpent'>, firstDay: number, lastDay = firstDay): number =>
    Object.entries(diamondsSpent).reduce(
        (sum, [day, number]) => sum + (Number(day) >= firstDay && Number(day) <= lastDay ? number : 0),
        0,
    );

/** `number` is below 0 when diamonds come back for which there was nothing. */
export function countSpent({ role, day }: Turn, number: number): void {
    role.diamondsSpent[day] = (role.diamondsSpent[day] ?? 0) + number;
}
