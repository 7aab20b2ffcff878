/** The level of a season pass that has gathered so much experience, and what is left of it towards the next one. */
export function passLevel(
    exp: number,
    rows: readonly { readonly level: number; readonly bountyExp: number }[],
): { level: number; exp: number } {
    let level = 0;
    for (const row of rows) {
        if (exp < row.bountyExp) break;
        exp -= row.bountyExp;
        level = row.level;
    }
    return { level, exp };
}
