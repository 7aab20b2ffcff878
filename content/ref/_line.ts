import { armyOf } from './_army';
import { range, through } from './_curves';
import { item, power, supplies } from './_goods';
import type { LeaderName } from './_leaders';
import { BADGES, soldiers, steps } from './_soldiers';

/* The defence line: who comes in each section, and what it is worth. */

const LAST_SECTION = 1000;
/** From here on soldiers have the highest level. */
const FULL_GROWN = 500;

/** Every tenth section has somebody who comes alone. */
const isBossAt = (section: number): boolean => section % 10 === 0;
const dead: LeaderName[] = ['活死人', '异化人', '生化武者', '肥龙'];
const bosses: LeaderName[] = ['舔食者', '猎杀者', '生化飞龙'];

/** What a shot does by then, and how many it takes to end one of them. */
const shot = through(
    [1, 2],
    [5, 8],
    [8, 9],
    [10, 14],
    [15, 30],
    [30, 70],
    [50, 108],
    [80, 150],
    [100, 170],
    [200, 300],
    [500, 850],
);
const SHOTS = { many: 20, pair: 15, boss: 24 };

/**
 * How well they fight, in steps of `_soldiers.ts`: so that players who are as far as their chapter asks win four times
 * in five without the gun. Who comes alone has more soldiers and needs less of it.
 */
const fury = through(
    [1, 40],
    [10, 120],
    [15, 47],
    [22, 46],
    [30, 80],
    [50, 32],
    [80, 34],
    [100, 41],
    [150, 65],
    [500, 76],
);
const ALONE: Partial<Record<LeaderName, number>> = { 舔食者: 0.55, 猎杀者: 0.36, 生化飞龙: 0.34 };

interface Opponent {
    leader: LeaderName;
    /** How many end him. */
    shots: number;
    /** A share of how well others of his section fight. */
    fury: number;
}

const straggler: Opponent = { leader: '活死人', shots: 2, fury: 1 };
const horde: Opponent = { leader: '异化人', shots: 36, fury: 0.65 };
const brute: Opponent = { leader: '生化武者', shots: 22, fury: 1.1 };
const giant: Opponent = { leader: '肥龙', shots: 28, fury: 0.95 };
const loner: Opponent = { leader: '舔食者', shots: 44, fury: 0.55 };

/** On his first evening a player meets them all, and no section brings the same one three times. */
const firstEvening: Opponent[][] = [
    [straggler, brute, horde],
    [horde, straggler, brute],
    [straggler, giant, straggler, giant],
    [loner],
    [brute, straggler, horde],
    [giant, straggler, giant],
    [horde, brute, straggler],
    [giant, horde, straggler],
    [straggler, brute, giant],
];

/** Who comes in a section, in turn. Later on three of a kind, then two of a tougher one. */
function opponentsAt(section: number): Opponent[] {
    const first = firstEvening[section - 1];
    if (first) return first;
    const isBoss = isBossAt(section);
    const kinds = isBoss ? bosses : dead;
    const leader = kinds[Math.floor(section / (isBoss ? 10 : 3)) % kinds.length]!;
    if (isBoss) return [{ leader, shots: SHOTS.boss, fury: ALONE[leader]! }];
    const [number, shots] = section < 25 ? [3, SHOTS.many] : [2, SHOTS.pair];
    return Array<Opponent>(number).fill({ leader, shots, fury: 1 });
}

const line = range(1, LAST_SECTION).map((section) => ({ section, opponents: opponentsAt(section) }));

/** By the place where he comes first. */
const armyAt = (section: number, place: number): number => 10_000 + 1000 * place + section;

export const lineArmies = line.flatMap(({ section, opponents }) =>
    [...new Set(opponents)].map((opponent) => {
        const { leader, shots, fury: share } = opponent;
        const number = Math.round((shot(section) * shots) / 2);
        const { attack, defence } = steps(soldiers[0]!, fury(section) * share);
        return {
            ...armyOf(
                armyAt(section, opponents.indexOf(opponent)),
                leader,
                leader,
                Math.min(Math.ceil(section / 4), 200),
            ),
            soldierLevel: 1 + Math.floor((9 * Math.min(section, FULL_GROWN)) / FULL_GROWN),
            firstSoldierNum: number,
            secondSoldierNum: number,
            attackValue: attack,
            defenceValue: defence,
        };
    }),
);

/** Power for a section won: from the hundredth on each brings more than the last. */
const powerAt = (section: number): number => 5000 + 500 * Math.max(section - 100, 0);

/** For a section won. From the sixteenth on, what soldiers and heroes grow by. */
function dropsAt(section: number) {
    const box = isBossAt(section) ? [item(section < 50 ? '破旧宝箱' : section < 200 ? '青铜宝箱' : '白银宝箱', 1)] : [];
    if (section < 16) return [item('新兵手册', 1), supplies(500), ...box];
    return [
        item(BADGES[section % BADGES.length]!, 2),
        item('战术笔记', 1),
        power(powerAt(section)),
        supplies(2000),
        ...box,
    ];
}

export const sections = line.map(({ section, opponents }) => ({
    resId: section,
    armyId: opponents.map((opponent) => armyAt(section, opponents.indexOf(opponent))),
    heroNumber: opponents.length,
    dropGoods: dropsAt(section),
    hourProduce: [item('新兵手册', 10 + Math.floor(section / 10))],
    produce: [supplies(5 + Math.floor(section / 200)), power(5 + Math.floor(section / 200))],
}));
