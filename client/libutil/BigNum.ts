import { Big } from 'big.js';

/** Decimal text as the server writes it, or a number. Nothing and an empty text count as 0. */
export type Amount = string | number | null | undefined;

interface Unit {
    flag: string;
    minNum: Big;
    num: Big;
}

/** Quotients are cut after two places: a short text never shows more than there is. */
const Decimal = Big();
Decimal.DP = 2;
Decimal.RM = Big.roundDown;

let units: Unit[] = [];

/** Amounts of any size, compared and combined to the last digit. */
export const BigNum = {
    /** Takes the rows of the table "bigNum", from the smallest unit to the largest. Until then `shortNum` shows amounts in full. */
    setUnits(rows: readonly { flag: string; minNum: string; num: string }[]): void {
        units = rows.map(({ flag, minNum, num }) => ({ flag, minNum: decimal(minNum), num: decimal(num) }));
    },

    /** The amount as screens show it: 1234567 is 1.23M. */
    shortNum(amount: Amount): string {
        const value = decimal(amount);
        const unit = units.findLast(({ minNum }) => value.gte(minNum));
        return value.div(unit?.num ?? 1).toFixed() + (unit?.flag ?? '');
    },

    /** The same for narrow places: 123.45M is 123M. */
    narrowNum(amount: Amount): string {
        return BigNum.shortNum(amount).replace(/^(\d{3})\.\d+/, '$1');
    },

    isGreaterThanOrEqualTo(a: Amount, b: Amount): boolean {
        // Asked all the time, mostly for small amounts.
        if (typeof a === 'number' && typeof b === 'number') return a >= b;
        return decimal(a).gte(decimal(b));
    },

    isGreaterThan(a: Amount, b: Amount): boolean {
        return decimal(a).gt(decimal(b));
    },

    isEqualTo(a: Amount, b: Amount): boolean {
        return decimal(a).eq(decimal(b));
    },

    minus(a: Amount, b: Amount): string {
        return decimal(a).minus(decimal(b)).toFixed();
    },

    multipliedBy(a: Amount, b: Amount): string {
        return decimal(a).times(decimal(b)).toFixed();
    },

    sumToArray(list: readonly Amount[]): string {
        return list.reduce<Big>((sum, amount) => sum.plus(decimal(amount)), decimal(0)).toFixed();
    },
};

function decimal(amount: Amount): Big {
    return new Decimal(amount || 0);
}
