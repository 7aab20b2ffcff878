import { int, list, table } from '#tools/ref/table';
import { range } from './_curves';

const LAST = 115;

/** What each star adds to the four kinds of soldiers, a step at a time: these steps of the star bring it. */
const PER_STAR = {
    attack: { by: [25, 31, 31, 35], steps: [1, 1, 3, 3] },
    defence: { by: [17, 14, 12, 12], steps: [2, 2, 4, 4] },
    armyNumber: { by: [30, 30, 20, 20], steps: [5, 5, 5, 5] },
};
/** The last step brings everything at once, and a little more. */
const BEST = {
    attack: [600, 750, 750, 840],
    defence: [420, 340, 290, 290],
    armyNumber: [690, 690, 460, 460],
};

function bonus(kind: keyof typeof PER_STAR, grade: number): number[] {
    if (!grade) return [];
    if (grade === LAST) return BEST[kind];
    const { by, steps } = PER_STAR[kind];
    return by.map((one, i) => one * Math.floor((grade + 5 - steps[i]!) / 5));
}

/** The price of a step, which is the same for a whole star: fragments, and power for each of them. */
function price(grade: number): [fragments: number, power: number] {
    const star = Math.ceil(grade / 5);
    if (grade === LAST) return [40, 10_000];
    if (star > 12) return [star - 3, 10_000];
    if (star > 6) return [Math.max(star - 3, 5), 5000];
    return [Math.min(star, 5), 2000];
}

/** What heroes add to their soldiers by grade, and what the next grade costs. */
export default table({
    key: ['grade'],
    columns: {
        /** Five steps make a star, 30 a colour. */
        grade: int,
        armyNumber: list(int),
        /** The whole bonus at this grade, one value for each soldier in the order of `soldier`. */
        attack: list(int),
        defence: list(int),
        /** Fragments of the hero for this step. */
        expendHeroNumber: int,
        /** Power for this step. */
        number: int,
        qualityRate: list(int),
    },
    rows: range(0, LAST).map((grade) => {
        const [fragments, power] = price(grade);
        return {
            grade,
            armyNumber: bonus('armyNumber', grade),
            attack: bonus('attack', grade),
            defence: bonus('defence', grade),
            expendHeroNumber: fragments,
            number: fragments * power,
            qualityRate: grade ? [0, 0, 0, 0, 0] : [],
        };
    }),
});
