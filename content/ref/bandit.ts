import { goodsList, int, list, picture, ref, table, text } from '#tools/ref/table';
import { HIGHEST, powerOf } from './_army';
import { range } from './_curves';
import { achievement, power } from './_goods';

const KINDS = [
    { name: '活死人', weakness: '走得慢，但从不掉队。' },
    { name: '异化人', weakness: '还穿着婚纱。别提份子钱。' },
    { name: '生化武者', weakness: '生前是保安，现在也不放人。' },
    { name: '肥龙', weakness: '他走到哪，地先知道。' },
];

/** So many armies come with each of them; `army` has one of the dead for each level, from this id on. */
const [ARMIES, DEAD] = [12, 4000];

/** Dead of neighbouring levels, the weakest first, who are together as strong as that. */
function horde(npcPower: number): number[] {
    const from = (first: number): number[] => range(first, first + ARMIES - 1);
    const powerFrom = (first: number): number => from(first).reduce((sum, level) => sum + powerOf(level), 0);
    const first = range(1, HIGHEST - ARMIES).findLast((level) => powerFrom(level) <= npcPower)!;
    return from(first).map((level) => DEAD + level);
}

function boss(id: number, awaitTime: number, minPower: number, npcPower: number) {
    const { name, weakness } = KINDS[(id - 1) % KINDS.length]!;
    return {
        id,
        type: 1,
        name: `${id}级${name}`,
        weakness,
        headIcon: `ui://图标_丧尸/${name}`,
        icon: `ui://图标_丧尸/${name}_大`,
        awaitTime,
        minPower,
        npcPower,
        npcList: horde(npcPower),
        reward: [achievement(500 * id), power(5000 * id)],
        rewardOne: [{ resId: 210042 + Math.min(4, Math.floor(id / 3)), number: 1 }],
    };
}

/** The zombies that a force hunts together, by level. */
export default table({
    key: ['id', 'type'],
    columns: {
        id: int,
        type: int,
        name: text,
        weakness: text,
        headIcon: picture,
        icon: picture,
        /** Seconds for which a won box stays shut. */
        awaitTime: int,
        /** Only heroes with more power can join. */
        minPower: int,
        npcPower: int,
        npcList: list(ref('army')),
        /** What is in the box of a rally of several players, and in that of a player who won alone. */
        reward: goodsList,
        rewardOne: goodsList,
    },
    standsFor: ['name'],
    rows: [
        boss(1, 10800, 8653, 298000),
        boss(2, 10800, 25574, 380000),
        boss(3, 10800, 42346, 462000),
        boss(4, 10800, 66826, 544000),
        boss(5, 14400, 93800, 626000),
        boss(6, 14400, 126666, 708000),
        boss(7, 14400, 144800, 790000),
        boss(8, 14400, 165200, 872000),
        boss(9, 18000, 185600, 954000),
        boss(10, 18000, 206000, 1040000),
        boss(11, 18000, 226400, 1120000),
        boss(12, 18000, 267200, 1220000),
    ],
});
