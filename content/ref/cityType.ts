import { CityType } from '#app/game/model/world/cityRules';
import { type CityLook, cityIcon, cityPackage } from '#content/art/world/cities';
import { component, flag, goodsList, hour, int, list, picture, ref, table, text } from '#tools/ref/table';
import { achievement, diamond, power, supplies } from './_goods';
import cityBuild from './cityBuild';

const EVENING = [[20, 22]];
const FORCES = [1, 2, 3, 4];

interface Kind {
    type: CityType;
    name: string;
    /** Towns and strongholds have many: `city` tells each one's. A gate is part of the capital's. */
    look?: CityLook;
    /** Diamonds a day for its force, and once more for whoever takes it first. */
    diamond?: number;
    /** Supplies a day, and as much power. */
    tax?: number;
    /** Power for each player, once the zombies are gone. */
    reward?: number;
    attackTime?: number[][];
    /** On the large map. */
    size: [width: number, height: number];
    /** From its middle to the heads of the player's heroes. */
    headPos: [x: number, y: number];
    fire: '大' | '中' | '小';
}

const kind = ({
    type,
    name,
    look,
    diamond: daily = 0,
    tax = 0,
    reward = 0,
    attackTime = [],
    size,
    headPos,
    fire,
}: Kind) => {
    const icons = FORCES.map((force) => `ui://世界小地图/${name}_${force}`);
    return {
        type,
        desc: name,
        armyNumberLimit: 200,
        attackTime,
        build: reward ? cityBuild.rows.map(({ resId }) => resId) : [],
        diamond: daily,
        headPos,
        iconSize: size,
        initTax: daily ? [diamond(10 * daily)] : [],
        leidaIcon1: type < CityType.town && type !== CityType.depot ? [icons] : [],
        leidaIcon2: [icons],
        leidaIcon2Size: [size],
        makeDiamond: daily ? 1 : 0,
        monsterPos: [0, -60],
        npcLimit: 100,
        occupyReward: reward ? [power(reward), achievement(reward / 10)] : [],
        salary: daily ? [diamond(daily)] : [],
        tax: tax ? [supplies(tax), power(tax)] : [],
        // To the left, where neither the name nor heroes stand.
        zombiePos: [-10 - headPos[0], -10],
        icon: look ? cityIcon(look) : 'ui://世界城池/组件_城池_城门',
        icon1: look ? `ui://${cityPackage(look)}/${look}` : 'ui://世界小地图/城门_4',
        rewardBox: 'ui://世界/宝箱',
        warUrl: `ui://世界城池着火/组件_着火_${fire}`,
    };
};

/** What differs by the kind of a city. */
export default table({
    key: ['type'],
    columns: {
        type: int,
        desc: text,
        armyNumberLimit: int,
        /** First and last hour between which such cities can be attacked; none: always. */
        attackTime: list(list(hour)),
        build: list(ref('cityBuild')),
        diamond: int,
        headPos: list(int),
        iconSize: list(int),
        initTax: goodsList,
        /** On the small map, for each force. */
        leidaIcon1: list(list(picture)),
        /** On the large map, for each force. */
        leidaIcon2: list(list(picture)),
        leidaIcon2Size: list(list(int)),
        /** 1: the first occupation also gives `initTax`. */
        makeDiamond: flag,
        monsterPos: list(int),
        npcLimit: int,
        occupyReward: goodsList,
        salary: goodsList,
        tax: goodsList,
        zombiePos: list(int),
        icon: component,
        icon1: picture,
        rewardBox: picture,
        /** The fire over a city at war. */
        warUrl: component,
    },
    standsFor: ['desc'],
    rows: [
        kind({
            type: 1,
            name: '首府',
            look: '首府',
            diamond: 100,
            tax: 5000,
            attackTime: EVENING,
            size: [64, 56],
            headPos: [120, 150],
            fire: '大',
        }),
        kind({ type: 2, name: '主城', look: '主城', tax: 2000, size: [56, 50], headPos: [110, 120], fire: '大' }),
        kind({
            type: 3,
            name: '钻石城',
            look: '钻石城',
            diamond: 30,
            tax: 1000,
            reward: 20_000,
            attackTime: EVENING,
            size: [44, 40],
            headPos: [90, 100],
            fire: '中',
        }),
        kind({
            type: 4,
            name: '物资站',
            look: '物资站',
            diamond: 15,
            tax: 1500,
            reward: 15_000,
            size: [32, 30],
            headPos: [80, 80],
            fire: '中',
        }),
        kind({
            type: 5,
            name: '要塞',
            look: '要塞',
            diamond: 10,
            tax: 600,
            reward: 12_000,
            size: [32, 30],
            headPos: [70, 80],
            fire: '中',
        }),
        kind({
            type: 6,
            name: '城镇',
            look: '城镇_1',
            diamond: 5,
            tax: 400,
            reward: 10_000,
            size: [24, 22],
            headPos: [70, 70],
            fire: '中',
        }),
        kind({
            type: 7,
            name: '据点',
            look: '水塔',
            diamond: 2,
            tax: 200,
            reward: 5000,
            size: [18, 16],
            headPos: [60, 60],
            fire: '小',
        }),
        kind({ type: 8, name: '城门', attackTime: EVENING, size: [20, 18], headPos: [80, 150], fire: '小' }),
    ],
});
