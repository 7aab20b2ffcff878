/** A better value of an attribute, as the tables write it; `type` names whom alone it is for. */
export interface Bonus {
    readonly attribute: number;
    readonly value: number;
    readonly type?: number;
}

/** One of the two rows of soldiers that a hero leads. */
export interface FighterRow {
    /** The kind of soldiers. */
    readonly resId: number;
    readonly level: number;
    /** Of the whole row, with everything that its hero wears and knows. */
    readonly attack: number;
    readonly defence: number;
    readonly speed: number;
    /** Soldiers who are there, and how many there were when the row was full. */
    readonly life: number;
    readonly initLife: number;
    /** Rows of the table `skill`: those of this row, and those that its adjutant brings. */
    readonly skills: readonly number[];
    readonly assistSkills: readonly number[];
    /** The second general who leads the row; 0: nobody. */
    readonly assistantResId: number;
}

/** A hero with his soldiers as he enters a fight. Whoever makes line-ups fills it in; the fight only reads it. */
export interface Fighter {
    /** Heroes whom nobody plays have negative ones, each his own. */
    readonly roleId: number;
    /** '' when nobody plays him. */
    readonly roleName: string;
    readonly heroResId: number;
    readonly heroLevel: number;
    readonly force: number;
    readonly evolute: boolean;
    /** Might, wits, charm and command: what the hero's own record says. */
    readonly attributes: readonly [strength: number, intelligence: number, charm: number, troops: number];
    /** 0: none. */
    readonly titleId: number;
    /** The row of `army` or `duplicateArmy` that he comes from; 0: he is a player's. */
    readonly armyId: number;
    /** In front, and behind. */
    readonly rows: readonly [FighterRow, FighterRow];
    /** His own skills and his bonds: rows of the table `skill`. */
    readonly skills: readonly number[];
    /** What talents, tactics, equipment and research add in the fight itself: harm, resistance, crit, dodge, first... */
    readonly bonuses: readonly Bonus[];
    readonly tactics?: { readonly id: number; readonly level: number; readonly grade: number };
    /** The suit that his equipment belongs to, and whether it is whole. Only to be seen. */
    readonly sameType?: number;
    readonly super?: boolean;
}

/** The same hero with other rows. */
export function withRows(hero: Fighter, change: (row: FighterRow, place: number) => Partial<FighterRow>): Fighter {
    const [front, rear] = hero.rows;
    return {
        ...hero,
        rows: [
            { ...front, ...change(front, 0) },
            { ...rear, ...change(rear, 1) },
        ],
    };
}
