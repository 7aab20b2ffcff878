/**
 * The four kinds of soldiers. Strengths are what one step of any growth adds: a grade, a level of soldier technology.
 * `harm` is what a blow between equals takes, in thousandths of those who strike: the faster ones strike a little less hard.
 */
export const soldiers = [
    { resId: 500001, name: '步兵', attack: 18, defence: 17, armyNumber: 24, harm: 260, speed: 40, dead: '感染者' },
    { resId: 500002, name: '骑兵', attack: 21, defence: 14, armyNumber: 22, harm: 236, speed: 80, dead: '刀锋' },
    { resId: 500003, name: '射手', attack: 25, defence: 11, armyNumber: 20, harm: 248, speed: 60, dead: '感染者' },
    { resId: 500004, name: '战车', attack: 23, defence: 18, armyNumber: 18, harm: 248, speed: 30, dead: '利爪' },
];

type Soldier = (typeof soldiers)[number];

/** What some steps of growth add up to. */
export const steps = ({ attack, defence, armyNumber }: Soldier, count: number) => ({
    attack: Math.round(attack * count),
    defence: Math.round(defence * count),
    armyNumber: Math.round(armyNumber * count),
});

/** What the grades of each kind are bought with. */
export const BADGES = soldiers.map(({ name }) => `${name}徽章`);
