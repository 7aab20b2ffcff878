/* How skills and bonuses work in battle. Tables hold these numbers; whoever fights goes by them. */

/** Where a hero carries a skill. */
export enum SkillType {
    hero = 1,
    front,
    rear,
    assist,
    /** Together with other heroes. */
    bond,
    /** Of a kind of soldiers, whoever leads them. */
    soldier,
}

/** What sets a skill off. */
export enum When {
    /** The battle begins. */
    battle = 1,
    round,
    /** Its own soldiers strike, or are struck. */
    strike,
    struck,
}

/** Who acts: a row of the army, or the hero in person. */
export enum By {
    front = 1,
    rear,
    hero,
    /** Each row with soldiers of the kind that the skill belongs to. */
    kind,
}

/** Whom an effect meets. */
export enum At {
    enemyFront = 1,
    enemyRear,
    enemies,
    /** The row with fewer soldiers. */
    weakEnemy,
    front,
    rear,
    own,
    weakOwn,
    /** Who acts, and whom he fights with. */
    self,
    rival,
}

/** What has to hold for a skill, or for one of its effects. Shares are in thousandths. */
export enum If {
    chance = 1,
    everyRounds,
    fromRound,
    /** Fewer soldiers are left than this share: of the row that is met, or of the own side. */
    targetBelow,
    ownBelow,
    /** Whoever is met bears this `attribute` as a state. */
    targetIs,
}

/** What a hero needs to learn a skill: to be some kind of person, or enough of one of the four attributes. */
export enum Needs {
    person = 1,
    strength,
    intelligence,
    charm,
    troops,
}

export enum Person {
    man = 1,
    woman,
    staff,
    soldier,
    allRound,
    soldierOrAllRound,
    soldierOrStaff,
    staffOrAllRound,
}

/** Whom alone a bonus is for, by its `type`: a kind of soldiers, in the order of `soldier`, or a row of the army. */
export const ONLY = ['', '步兵', '骑兵', '射手', '战车', '前军', '后军'] as const;
