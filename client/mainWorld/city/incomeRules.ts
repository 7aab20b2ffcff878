/** What a city brings, by the pages of the four places in which it is shown. */
export enum Income {
    TAX,
    OCCUPATION,
    HOURLY,
    SALARY,
}

interface IncomeSlot {
    income: Income;
    isEmpty: boolean;
}

/** The four places, of which the first free one shows the salary. `diamond` is what a day brings to the force's treasury. */
export function incomeSlots(diamond: number, yieldsHourly: boolean): IncomeSlot[] {
    const isThere: Record<Income, boolean> = {
        [Income.TAX]: true,
        [Income.OCCUPATION]: diamond > 0,
        [Income.HOURLY]: diamond > 0 && yieldsHourly,
        [Income.SALARY]: false,
    };
    const slots = [Income.TAX, Income.OCCUPATION, Income.HOURLY, Income.SALARY].map((income) => ({
        income,
        isEmpty: !isThere[income],
    }));
    Object.assign(
        slots.find(({ isEmpty }) => isEmpty)!,
        { income: Income.SALARY, isEmpty: false },
    );
    return slots;
}
